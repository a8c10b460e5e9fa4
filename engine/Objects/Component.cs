using System.Collections;

namespace Doravix.Engine;

/// <summary>
/// A behaviour of a <see cref="Doravix.Engine.GameObject"/>. Override only the callbacks that are needed: the others cost nothing.
/// Order: <see cref="Created"/> (once, at the first activation), <see cref="OnEnabled"/>, <see cref="Started"/> (before the first frame),
/// then each frame <see cref="PhysicsStep"/> (none or several), <see cref="Frame"/>, routines, <see cref="LateFrame"/>;
/// at the end <see cref="OnDisabled"/> and <see cref="Destroyed"/>.
/// </summary>
public abstract class Component
{
    private bool enabled = true;

    public GameObject GameObject { get; internal set; } = null!;
    public Transform Transform => GameObject.Transform;
    public World World => GameObject.World;
    public string Name => GameObject.Name;

    /// <summary>False as soon as the component or its object is destroyed, though its memory lives on.</summary>
    public bool IsAlive { get; internal set; } = true;

    /// <summary>Lower numbers are started earlier among all that start in the same frame.</summary>
    public int StartOrder { get; init; }

    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (GameObject is { IsActive: true }) GameObject.World.Loop.Refresh(this);
        }
    }

    /// <summary>Alive, enabled, and its object active together with all parents.</summary>
    public bool IsRunning => enabled && IsAlive && GameObject.IsActive;

    internal bool WasCreated { get; set; }
    internal bool WasStarted { get; set; }
    internal bool IsListening { get; set; }

    /// <summary>It is on the list of those that start next.</summary>
    internal bool IsStarting { get; set; }

    /// <summary>How many of the world's routines are its own. Most components have none, which makes their end cheap.</summary>
    internal int RoutineCount { get; set; }

    protected internal virtual void Created() { }
    protected internal virtual void OnEnabled() { }
    protected internal virtual void Started() { }
    protected internal virtual void PhysicsStep() { }
    protected internal virtual void Frame() { }
    protected internal virtual void LateFrame() { }
    protected internal virtual void OnDisabled() { }
    protected internal virtual void Destroyed() { }

    /// <summary>The program goes to the background, comes back, or is about to close.</summary>
    protected internal virtual void Paused(bool paused) { }

    /// <summary>The object moved under another parent.</summary>
    internal virtual void ParentChanged(bool keptWorldPose) { }

    public T? Get<T>() where T : class => GameObject.Get<T>();

    /// <summary>Runs a routine that ends with this component's object. Its first step runs inside this call.</summary>
    public Routine Run(IEnumerator routine) => World.Routines.Start(this, routine);
    public void StopAllRoutines() => World.Routines.StopAll(this);

    /// <summary>Removes this component only. Takes effect at the end of the frame; it counts as gone at once.</summary>
    public void Destroy() => GameObject.Remove(this);

    public override string ToString() => $"{GetType().Name} of {GameObject?.Name}";
}
