using System.Numerics;

namespace Doravix.Engine;

/// <summary>An upright rectangle in the plane.</summary>
public readonly record struct Bounds(Vector2 Min, Vector2 Max)
{
    /// <summary>Contains nothing; the start for <see cref="Include(Vector2)"/>.</summary>
    public static readonly Bounds Empty = new(new(float.PositiveInfinity), new(float.NegativeInfinity));

    public Vector2 Center => (Min + Max) / 2;
    public Vector2 Size => Max - Min;
    public float Width => Max.X - Min.X;
    public float Height => Max.Y - Min.Y;

    public static Bounds Around(Vector2 center, Vector2 size) => new(center - size / 2, center + size / 2);
    public bool Contains(Vector2 p) => p.X >= Min.X && p.X <= Max.X && p.Y >= Min.Y && p.Y <= Max.Y;
    public bool Overlaps(in Bounds other) => Min.X <= other.Max.X && Max.X >= other.Min.X && Min.Y <= other.Max.Y && Max.Y >= other.Min.Y;
    public Bounds Include(Vector2 p) => new(Vector2.Min(Min, p), Vector2.Max(Max, p));
    public Bounds Grow(float margin) => new(Min - new Vector2(margin), Max + new Vector2(margin));

    /// <summary>The upright rectangle around this one after a matrix moved and turned it.</summary>
    public Bounds Under(in Matrix4x4 m) =>
        Empty.Include(Vector2.Transform(Min, m)).Include(Vector2.Transform(Max, m))
            .Include(Vector2.Transform(new(Min.X, Max.Y), m)).Include(Vector2.Transform(new(Max.X, Min.Y), m));
}
