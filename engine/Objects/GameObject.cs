namespace Doravix.Engine;

/// <summary>A thing of the scene: a name, a pose, an ordered place among its siblings, and components that give it life.</summary>
public sealed class GameObject
{
    private readonly List<Component> components = [];
    private bool activeSelf;

    /// <summary>Makes an object in the current world, or in its parent's.</summary>
    public GameObject(string name, GameObject? parent = null, bool active = true)
    {
        Name = name;
        World = parent?.World ?? World.Current;
        Transform = new(this);
        Layer = parent?.Layer ?? 0;
        if (parent is null)
        {
            Scene = World.Scene;
            World.Roots.Add(this);
        }
        else Transform.Attach(parent.Transform);
        activeSelf = active;
        IsActive = active && parent is not { IsActive: false };
    }

    public string Name { get; set; }
    public string Tag { get; set; } = "";

    /// <summary>0 to 31; see <see cref="Layers"/>. Decides who collides with whom and which cameras see the object.</summary>
    public int Layer { get; set; }

    /// <summary>The scene that a root object belongs to and ends with. Empty: it survives every change of scenes.</summary>
    public string Scene { get; set; } = "";

    public World World { get; }
    public Transform Transform { get; }
    public IReadOnlyList<Component> Components => components;
    public GameObject? Parent => Transform.Parent?.GameObject;

    /// <summary>False from the moment of <see cref="Destroy()"/> on.</summary>
    public bool IsAlive { get; private set; } = true;

    /// <summary>Active itself and under active parents only.</summary>
    public bool IsActive { get; private set; }
    public bool ActiveSelf => activeSelf;

    public void SetActive(bool active)
    {
        if (!IsAlive || activeSelf == active) return;
        activeSelf = active;
        Propagate();
    }

    /// <summary>Adds a component, already tuned by its initialiser. On an active object it is created and enabled inside this call.</summary>
    public T Add<T>(T component) where T : Component
    {
        if (component.GameObject is not null) throw new InvalidOperationException($"{component} already belongs to an object.");
        if (!IsAlive) throw new InvalidOperationException($"{Name} is destroyed.");
        component.GameObject = this;
        components.Add(component);
        if (IsActive) World.Loop.Refresh(component);
        return component;
    }

    public T Add<T>() where T : Component, new() => Add(new T());

    /// <summary>Makes a child object and returns it.</summary>
    public GameObject Child(string name, bool active = true) => new(name, this, active);

    public T? Get<T>() where T : class
    {
        foreach (Component c in components)
            if (c.IsAlive && c is T found) return found;
        return null;
    }

    /// <summary>The component that a correct template must have given this object.</summary>
    public T Need<T>() where T : class => Get<T>() ?? throw new InvalidOperationException($"{Name} has no {typeof(T).Name}.");

    /// <summary>The first match on this object or its children, in order, inactive ones only if asked for.</summary>
    public T? GetInChildren<T>(bool includeInactive = false) where T : class
    {
        if (!includeInactive && !IsActive) return null;
        if (Get<T>() is { } own) return own;
        for (int i = 0; i < Transform.ChildCount; i++)
            if (Transform.Child(i).GameObject.GetInChildren<T>(includeInactive) is { } found) return found;
        return null;
    }

    /// <summary>What this object surely belongs to, such as the controller of its game.</summary>
    public T NeedInParents<T>() where T : class =>
        GetInParents<T>() ?? throw new InvalidOperationException($"No {typeof(T).Name} stands above {Name}.");

    public T? GetInParents<T>() where T : class
    {
        for (GameObject? o = this; o is not null; o = o.Parent)
            if (o.Get<T>() is { } found) return found;
        return null;
    }

    /// <summary>Adds every match on this object and all below it to the list.</summary>
    public void CollectInChildren<T>(List<T> into, bool includeInactive = false) where T : class
    {
        if (!includeInactive && !IsActive) return;
        foreach (Component c in components)
            if (c.IsAlive && c is T found) into.Add(found);
        for (int i = 0; i < Transform.ChildCount; i++) Transform.Child(i).GameObject.CollectInChildren(into, includeInactive);
    }

    public List<T> AllInChildren<T>(bool includeInactive = false) where T : class
    {
        var found = new List<T>();
        CollectInChildren(found, includeInactive);
        return found;
    }

    /// <summary>The child at a path such as "Board/Frame", or null.</summary>
    public GameObject? Find(string path)
    {
        GameObject? at = this;
        foreach (string part in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            GameObject? next = null;
            for (int i = 0; i < at.Transform.ChildCount && next is null; i++)
                if (at.Transform.Child(i).GameObject is { IsAlive: true } child && child.Name == part) next = child;
            if (next is null) return null;
            at = next;
        }
        return at;
    }

    /// <summary>Ends this object and all below it. It counts as gone at once and is taken apart at the end of the frame.</summary>
    public void Destroy()
    {
        if (!IsAlive) return;
        MarkDead();
        World.Loop.Bury(this);
    }

    /// <summary>Destroys the object after some seconds of game time.</summary>
    public void Destroy(float afterSeconds) => World.Loop.BuryLater(this, afterSeconds);

    public override string ToString() => Name;

    internal void Remove(Component component)
    {
        if (!component.IsAlive) return;
        component.IsAlive = false;
        World.Loop.Bury(component);
    }

    internal void Forget(Component component) => components.Remove(component);

    /// <summary>Brings the active state in line with the parents' and tells the components.</summary>
    internal void Propagate()
    {
        bool now = IsAlive && activeSelf && Parent is not { IsActive: false };
        if (now == IsActive) return;
        IsActive = now;
        // A callback may add or remove components and children: count anew each time.
        for (int i = 0; i < components.Count; i++) World.Loop.Refresh(components[i]);
        int order = Transform.Arrangement;
        for (int i = 0; i < Transform.ChildCount && IsActive == now; i++)
        {
            Transform.Child(i).GameObject.Propagate();
            // A callback moved some child: begin again. Those that are in line already cost nothing.
            if (order != Transform.Arrangement) (order, i) = (Transform.Arrangement, -1);
        }
    }

    private void MarkDead()
    {
        IsAlive = false;
        foreach (Component c in components) c.IsAlive = false;
        for (int i = 0; i < Transform.ChildCount; i++) Transform.Child(i).GameObject.MarkDead();
    }

    /// <summary>The end of the frame: disable, tell, detach. Children go first.</summary>
    internal void TakeApart()
    {
        // It may have come under a destroyed parent only afterwards.
        IsAlive = false;
        while (Transform.ChildCount > 0)
        {
            GameObject child = Transform.Child(Transform.ChildCount - 1).GameObject;
            child.TakeApart();
        }
        for (int i = components.Count - 1; i >= 0; i--) World.Loop.End(components[i]);
        components.Clear();
        IsActive = false;
        if (Transform.Parent is null) World.Roots.Remove(this);
        else Transform.Detach();
    }
}
