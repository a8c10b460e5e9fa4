using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// Shows the world on the logical screen, or on a part of it. It looks along its object's z and turns with it: by 180 degrees for the
/// player at the upper edge. All mapping is plain arithmetic and works without a window.
/// </summary>
public sealed class Camera : Component
{
    public const string MainTag = "MainCamera";
    private const float Radians = MathF.PI / 180;
    public bool Orthographic { get; set; } = true;

    /// <summary>World units from the middle of the view to its upper edge.</summary>
    public float HalfHeight { get; set; } = 5;

    /// <summary>From the lower to the upper edge, in degrees, where the view is not orthographic.</summary>
    public float FieldOfView { get; set; } = 60;

    /// <summary>Orthographic cameras see behind themselves too, so that flat scenes need no distance.</summary>
    public float Near { get; set; } = -1000;
    public float Far { get; set; } = 1000;

    /// <summary>The part of the logical screen that is drawn on, from 0,0 at the lower left to 1,1.</summary>
    public Bounds Viewport { get; set; } = new(Vector2.Zero, Vector2.One);

    /// <summary>Null draws over what other cameras left.</summary>
    public Color? Background { get; set; }

    /// <summary>Cameras with a higher depth draw later.</summary>
    public int Depth
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            if (GameObject is not null) World.Visuals.Rearrange();
        }
    }

    /// <summary>The layers that are seen, a bit for each.</summary>
    public int Mask { get; set; } = ~0;
    public RenderTarget? Target { get; set; }

    /// <summary>Draws only what lies below this object, which no other camera draws then.</summary>
    public GameObject? Scope { get; init; }

    /// <summary>Half the view's width and height, in world units at distance 1 where it is not orthographic.</summary>
    public Vector2 HalfSize
    {
        get
        {
            float high = Orthographic ? HalfHeight : MathF.Tan(FieldOfView * Radians / 2);
            Vector2 size = Viewport.Size * (Target is null ? World.Screen.Size : new(Target.Width, Target.Height));
            return new(high * size.X / size.Y, high);
        }
    }

    /// <summary>The first enabled camera tagged "MainCamera".</summary>
    public static Camera? Main(World world)
    {
        foreach (GameObject root in world.Roots)
            if (Find(root) is { } found) return found;
        return null;

        static Camera? Find(GameObject o)
        {
            if (!o.IsActive) return null;
            if (o.Tag == MainTag && o.Get<Camera>() is { IsRunning: true } own) return own;
            for (int i = 0; i < o.Transform.ChildCount; i++)
                if (Find(o.Transform.Child(i).GameObject) is { } found) return found;
            return null;
        }
    }

    /// <summary>From 0,0 at the lower left of this camera's view to 1,1.</summary>
    public Vector2 ToViewport(Vector3 world)
    {
        Vector3 seen = Vector3.Transform(world - Transform.Position, Quaternion.Conjugate(Transform.Rotation));
        Vector2 flat = new Vector2(seen.X, seen.Y) / HalfSize;
        return (Orthographic ? flat : flat / seen.Z) / 2 + new Vector2(.5f);
    }

    public Vector2 ToScreen(Vector3 world) => (Viewport.Min + ToViewport(world) * Viewport.Size) * World.Screen.Size;
    public Vector2 ToScreen(Vector2 world) => ToScreen(new Vector3(world, 0));

    public Ray RayThrough(Vector2 screen)
    {
        Vector2 inView = (screen / World.Screen.Size - Viewport.Min) / Viewport.Size;
        Vector2 side = (inView * 2 - Vector2.One) * HalfSize;
        Quaternion turn = Transform.Rotation;
        return Orthographic
            ? new(Transform.Position + Vector3.Transform(new(side, 0), turn), Vector3.Transform(Vector3.UnitZ, turn))
            : new(Transform.Position, Vector3.Transform(Vector3.Normalize(new(side, 1)), turn));
    }

    /// <summary>The point under a screen position in the plane at the given z.</summary>
    public Vector3 ToWorld(Vector2 screen, float z = 0)
    {
        Ray ray = RayThrough(screen);
        return ray.At(ray.To(new(0, 0, z), Vector3.UnitZ) ?? 0) with { Z = z };
    }

    /// <summary>The part of the plane at z = 0 that is visible.</summary>
    public Bounds VisibleArea
    {
        get
        {
            Vector2 low = Viewport.Min * World.Screen.Size, high = Viewport.Max * World.Screen.Size;
            return Bounds.Empty.Include(Flat(low)).Include(Flat(high)).Include(Flat(new(low.X, high.Y))).Include(Flat(new(high.X, low.Y)));
        }
    }

    /// <summary>All that this camera draws if it is in view, from back to front.</summary>
    public List<Visual> InOrder()
    {
        World.Visuals.Arrange();
        var all = new List<Visual>();
        foreach ((Visual visual, _) in World.Visuals.ListOf(this).Visuals)
            if (Sees(visual.GameObject.Layer)) all.Add(visual);
        return all;
    }

    internal bool Sees(int layer) => (Mask & 1 << layer) != 0;

    internal bool Shows(Visual visual)
    {
        if (!Sees(visual.GameObject.Layer) || !VisibleArea.Overlaps(visual.Bounds)) return false;
        foreach ((Visual one, _) in World.Visuals.ListOf(this).Visuals)
            if (one == visual) return true;
        return false;
    }

    /// <summary>The projection of the last drawn frame, to see whether the camera rests.</summary>
    internal Matrix4x4 LastView { get; set; }

    protected internal override void OnEnabled() => World.Visuals.Add(this);
    protected internal override void OnDisabled() => World.Visuals.Remove(this);

    private Vector2 Flat(Vector2 screen)
    {
        Vector3 p = ToWorld(screen);
        return new(p.X, p.Y);
    }
}
