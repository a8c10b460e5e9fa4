using System.Numerics;

namespace Doravix.Engine;

/// <summary>Shows a picture, or a plain rectangle of its colour where there is only an <see cref="Area"/>.</summary>
public class SpriteRenderer : Visual
{
    public Picture? Picture { get; set; }

    /// <summary>Shows what a camera draws, in place of a picture. Needs an <see cref="Area"/>.</summary>
    public RenderTarget? View { get; set; }

    /// <summary>Units of the object's space that 100 art units take.</summary>
    public float Size { get; set; } = 1;

    /// <summary>Width and height in units of the object's space, in place of the picture's own.</summary>
    public Vector2? Area { get; set; }

    /// <summary>The point of the picture that lies on the object, from 0,0 at the lower left to 1,1.</summary>
    public Vector2 Pivot { get; set; } = new(.5f);

    /// <summary>Width of a border, in art units, that keeps its size when an <see cref="Area"/> stretches the rest.</summary>
    public float Slice { get; set; }

    public Vector2 Stretch { get; set; } = Vector2.One;
    public bool FlipX { get; set; }
    public bool FlipY { get; set; }

    /// <summary>The part that is shown, from 0 to 1.</summary>
    public float Fill { get; set; } = 1;
    public FillMode FillMode { get; set; }

    /// <summary>Fills from the other end: from the right, from above, or counter-clockwise.</summary>
    public bool FillsBackwards { get; set; }

    /// <summary>Width and height in units of the object's space, its scale aside.</summary>
    public Vector2 LocalSize => Stretch * (Area ?? (Picture is { } p ? new Vector2(p.Width, p.Height) * (Size / 100) : Vector2.Zero));

    /// <summary>The area of the picture's box; contours and shadows may reach over it.</summary>
    public override Bounds Bounds
    {
        get
        {
            Vector2 size = LocalSize, low = -size * Pivot;
            Matrix4x4 m = Transform.Matrix;
            return Bounds.Empty.Include(Vector2.Transform(low, m)).Include(Vector2.Transform(low + size, m))
                .Include(Vector2.Transform(low + size with { X = 0 }, m)).Include(Vector2.Transform(low + size with { Y = 0 }, m));
        }
    }
}
