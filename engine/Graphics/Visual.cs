namespace Doravix.Engine;

/// <summary>A component that cameras see.</summary>
public abstract class Visual : Component, ITinted
{
    public virtual Color Color { get; set; } = Color.White;

    /// <summary>Higher is in front. Among equals the one further down in the tree of objects is in front.</summary>
    public int Order
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (GameObject is not null) World.Visuals.Rearrange();
        }
    }

    /// <summary>The area it covers in the world's plane.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Whether any camera shows it, or would if nothing stood before it.</summary>
    public bool IsInView
    {
        get
        {
            if (!IsRunning) return false;
            World.Visuals.Arrange();
            foreach (Camera camera in World.Visuals.Cameras)
                if (camera.Shows(this)) return true;
            return false;
        }
    }

    /// <summary>Solids hide each other as they lie in space; everything else covers what was drawn before it.</summary>
    internal virtual bool IsSolid => false;

    /// <summary>Hands its triangles to the painter, for one camera. Called for every drawn frame: allocate nothing.</summary>
    internal abstract void Draw(Painter painter);

    /// <summary>Asks for the art that it will show, whether it is active or not.</summary>
    internal virtual void Foresee(in Foresight foresight) { }

    protected internal override void OnEnabled() => World.Visuals.Rearrange();
    protected internal override void OnDisabled() => World.Visuals.Rearrange();
}
