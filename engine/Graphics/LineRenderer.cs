using System.Numerics;

namespace Doravix.Engine;

/// <summary>A line through points, with round ends. Change the points freely: the line is drawn as they are.</summary>
public sealed class LineRenderer : Visual
{
    public List<Vector3> Points { get; } = [];

    /// <summary>The points are places in the world instead of the object's space.</summary>
    public bool InWorld { get; set; }
    public float StartWidth { get; set; } = .1f;
    public float EndWidth { get; set; } = .1f;

    /// <summary>Both are multiplied by <see cref="Visual.Color"/>.</summary>
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.White;
    public bool Loop { get; set; }

    public float Width { set => StartWidth = EndWidth = value; }

    /// <summary>Replaces all points by these, in the plane of the object or of the world.</summary>
    public void SetPoints(params ReadOnlySpan<Vector2> points)
    {
        Points.Clear();
        float z = InWorld ? Transform.Position.Z : 0;
        foreach (Vector2 point in points) Points.Add(new(point, z));
    }

    public override Bounds Bounds
    {
        get
        {
            Matrix4x4 m = InWorld ? Matrix4x4.Identity : Transform.Matrix;
            Bounds all = Bounds.Empty;
            foreach (Vector3 p in Points) all = all.Include(Vector3.Transform(p, m).AsVector2());
            return all.Grow(MathF.Max(StartWidth, EndWidth) / 2);
        }
    }

    internal override void Draw(Painter painter)
    {
        if (Points.Count == 0) return;
        Matrix4x4 m = InWorld ? Matrix4x4.Identity : Transform.Matrix;
        float scale = InWorld ? 1 : MathF.Abs(Transform.WorldScale.X), length = 0, done = 0;
        for (int i = 1; i < Points.Count; i++) length += Vector3.Distance(Points[i - 1], Points[i]);
        painter.Ribbon.Begin(painter.Sight);
        for (int i = 0; i < Points.Count; i++)
        {
            if (i > 0) done += Vector3.Distance(Points[i - 1], Points[i]);
            float t = length > 0 ? done / length : 0, width = StartWidth + (EndWidth - StartWidth) * t;
            painter.Ribbon.Add(Vector3.Transform(Points[i], m), width * scale, Color.Lerp(StartColor, EndColor, t) * Color);
        }
        painter.Ribbon.Draw(painter, Loop);
    }
}
