using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// The place of an object in the interface: a rectangle held by its parent's. Units are the canvas's, y points up. The pose of the object
/// stays free, so tweens may move it: layout only shifts it when the point moves on which the anchors hold it.
/// </summary>
public class UiBox : Component
{
    private Vector2 offset, home, extent;
    private bool isPlaced;

    /// <summary>The points of the parent's box, 0,0 at its lower left to 1,1, on which the own lower left and upper right depend.</summary>
    public Vector2 AnchorMin { get; set { field = value; Arrange(); } } = new(.5f);
    public Vector2 AnchorMax { get; set { field = value; Arrange(); } } = new(.5f);

    /// <summary>Both anchors at once, for a box that keeps its size.</summary>
    public Vector2 Anchor { get => AnchorMin; set => (AnchorMin, AnchorMax) = (value, value); }

    /// <summary>The point of the box that lies on its object, and around which it turns and grows.</summary>
    public Vector2 Pivot { get; set { field = value; Arrange(reshape: true); } } = new(.5f);

    /// <summary>Width and height; where the anchors lie apart, what is added to the distance between them.</summary>
    public Vector2 Size { get; set { field = value; Arrange(); } } = new(100);

    /// <summary>From the anchor to the pivot.</summary>
    public Vector2 Offset
    {
        get => isPlaced ? Transform.LocalPosition.AsVector2() - home : offset;
        set
        {
            offset = value;
            Arrange();
            if (isPlaced) Transform.LocalPosition = new(home + value, Transform.LocalPosition.Z);
        }
    }

    /// <summary>The real width and height.</summary>
    public Vector2 Extent
    {
        get
        {
            if (!isPlaced) Arrange();
            return extent;
        }
    }

    /// <summary>The box in the space of its own object.</summary>
    public Bounds Area => new(-Pivot * Extent, (Vector2.One - Pivot) * Extent);

    /// <summary>Takes presses although nothing on the object reacts to them, so that they reach nothing behind it.</summary>
    public bool Blocks { get; set; }

    /// <summary>Presses this far beside the box still count: for what shows parts that reach over it.</summary>
    public float Reach { get; set; }

    /// <summary>Raised after the width, the height or the pivot changed.</summary>
    public event Action? Resized;

    public Canvas? Canvas => GameObject.GetInParents<Canvas>();

    /// <summary>Lower left, upper left, upper right, lower right.</summary>
    public (Vector2 LowerLeft, Vector2 UpperLeft, Vector2 UpperRight, Vector2 LowerRight) WorldCorners
    {
        get
        {
            (Bounds a, Matrix4x4 m) = (Area, Transform.Matrix);
            return (Vector2.Transform(a.Min, m), Vector2.Transform(new(a.Min.X, a.Max.Y), m), Vector2.Transform(a.Max, m), Vector2.Transform(new(a.Max.X, a.Min.Y), m));
        }
    }

    /// <summary>Spans the parent's box, less these margins.</summary>
    public UiBox Span(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        (AnchorMin, AnchorMax) = (Vector2.Zero, Vector2.One);
        Size = new(-left - right, -bottom - top);
        Offset = new Vector2(left, bottom) * (Vector2.One - Pivot) - new Vector2(right, top) * Pivot;
        return this;
    }

    /// <summary>Makes an object with a box inside this one.</summary>
    public UiBox Child(string name, UiBox box) => GameObject.Child(name).Add(box);

    public bool Contains(Vector2 screen) => ToLocal(screen) is { } at && Area.Grow(Reach).Contains(at);

    /// <summary>Whether a finger there is on the box: also beside the screen if the box fills that.</summary>
    internal bool IsUnder(Vector2 finger) => Contains(finger) || (World.Screen.FindEdge(finger) is { } near && Contains(near.Edge) && Contains(near.Inside));

    /// <summary>A point of the screen in the space of this object. Null for an object squeezed to nothing.</summary>
    public Vector2? ToLocal(Vector2 screen)
    {
        if (Canvas?.View is not { } view || !Matrix4x4.Invert(Transform.Matrix, out Matrix4x4 back)) return null;
        return Vector3.Transform(view.ToWorld(screen, Transform.Position.Z), back).AsVector2();
    }

    /// <summary>Where a point of this object's space is on the screen.</summary>
    public Vector2 ToScreen(Vector2 local) => Canvas?.View is { } view ? view.ToScreen(Transform.ToWorld(new(local, 0))) : Vector2.Zero;

    protected internal override void Created() => Arrange();

    internal override void ParentChanged(bool keptWorldPose)
    {
        if (!isPlaced) return;
        Vector3 now = Transform.LocalPosition;
        Arrange();
        if (keptWorldPose) Transform.LocalPosition = now;
    }

    /// <summary>Brings this box and those inside in line with the parent's. Cheap when nothing changed.</summary>
    internal void Arrange(bool reshape = false)
    {
        if (GameObject is null) return;
        (Vector2 size, Vector2 point) = Measure();
        if (!isPlaced || point != home)
        {
            Vector3 at = Transform.LocalPosition;
            Transform.LocalPosition = new(isPlaced ? at.AsVector2() + point - home : point + offset, at.Z);
            home = point;
        }
        bool resized = size != extent || !isPlaced;
        isPlaced = true;
        if (!resized && !reshape) return;
        extent = size;
        for (int i = 0; i < Transform.ChildCount; i++)
            if (Transform.Child(i).GameObject.Get<UiBox>() is { isPlaced: true } inner) inner.Arrange();
        foreach (Action listener in Delegate.EnumerateInvocationList(Resized))
            try { listener(); }
            catch (Exception fault) { EngineLog.Exception(fault, ToString()); }
    }

    /// <summary>The extent, and the anchored point in the parent's space.</summary>
    private protected virtual (Vector2 Extent, Vector2 Home) Measure()
    {
        // A parent without a box is a point.
        UiBox? parent = Transform.Parent?.GameObject.Get<UiBox>();
        Vector2 around = parent?.Extent ?? Vector2.Zero, pivot = parent?.Pivot ?? Vector2.Zero;
        return (Vector2.Max(around * (AnchorMax - AnchorMin) + Size, Vector2.Zero), around * (Vector2.Lerp(AnchorMin, AnchorMax, Pivot) - pivot));
    }
}
