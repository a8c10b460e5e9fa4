using System.Numerics;

namespace Doravix.Engine;

/// <summary>A line through points, with round ends. Change the points freely: the line is drawn as they are.</summary>
public sealed class LineRenderer : Visual
{
    public List<Vector2> Points { get; } = [];

    /// <summary>The points are places in the world instead of the object's space.</summary>
    public bool InWorld { get; set; }
    public float StartWidth { get; set; } = .1f;
    public float EndWidth { get; set; } = .1f;

    /// <summary>Both are multiplied by <see cref="Visual.Color"/>.</summary>
    public Color StartColor { get; set; } = Color.White;
    public Color EndColor { get; set; } = Color.White;
    public bool Loop { get; set; }

    public float Width { set => StartWidth = EndWidth = value; }

    public void SetPoints(params ReadOnlySpan<Vector2> points)
    {
        Points.Clear();
        Points.AddRange(points);
    }

    public override Bounds Bounds
    {
        get
        {
            Matrix4x4 m = InWorld ? Matrix4x4.Identity : Transform.Matrix;
            Bounds all = Bounds.Empty;
            foreach (Vector2 p in Points) all = all.Include(Vector2.Transform(p, m));
            return all.Grow(MathF.Max(StartWidth, EndWidth) / 2);
        }
    }

    internal override void Draw(Painter painter) { }
}
