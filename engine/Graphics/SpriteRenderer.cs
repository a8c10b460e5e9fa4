using System.Numerics;

namespace Doravix.Engine;

/// <summary>Shows a picture, or a plain rectangle of its colour where there is only an <see cref="Area"/>.</summary>
public class SpriteRenderer : Visual
{
    private readonly PictureUse art = new();
    private ArtPlace place;
    private int placedAt = -1, rest;
    private bool stale = true;

    public Picture? Picture { get; set { field = value; stale = true; } }

    /// <summary>Shows what a camera draws, in place of a picture. Needs an <see cref="Area"/>.</summary>
    public RenderTarget? View { get; set; }

    /// <summary>Units of the object's space that 100 art units take.</summary>
    public float Size { get; set { field = value; stale = true; } } = 1;

    /// <summary>Width and height in units of the object's space, in place of the picture's own.</summary>
    public Vector2? Area { get; set { field = value; stale = true; } }

    /// <summary>The point of the picture that lies on the object, from 0,0 at the lower left to 1,1.</summary>
    public Vector2 Pivot { get; set { field = value; stale = true; } } = new(.5f);

    /// <summary>Width of a border, in art units, that keeps its size when an <see cref="Area"/> stretches the rest.</summary>
    public float Slice { get; set; }

    public Vector2 Stretch { get; set { field = value; stale = true; } } = Vector2.One;
    public bool FlipX { get; set { field = value; stale = true; } }
    public bool FlipY { get; set { field = value; stale = true; } }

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
            return new Bounds(low, low + size).Under(Transform.Matrix);
        }
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        art.Release();
    }

    internal override void Draw(Painter painter)
    {
        int version = Transform.Version;
        if (stale || version != placedAt)
        {
            place = Place();
            (placedAt, stale, rest) = (version, false, 0);
        }
        else rest++;
        if (Fill <= 0 || !painter.Sight.Sees(place.Middle, place.Radius)) return;
        if (Picture is null)
        {
            if (Area is not null) DrawPlain(painter);
            return;
        }

        if (art.Get(painter, Picture, place, Transform) is not { } image) return;
        uint color = Color.Pack(painter.Alpha * art.Presence);
        if (Slice > 0 && Area is { } area) SpriteShapes.Sliced(painter, image, place, Slice, area * Stretch * (100 / Size), color);
        else if (Fill < 1) SpriteShapes.Filled(painter, image, place, Fill, FillMode, FillsBackwards, color);
        else SpriteShapes.Whole(painter, image, place, art.Scale, rest > Painter.RestFrames, color);
    }

    internal override void Foresee(in Foresight foresight)
    {
        if (Picture is { } picture) Foresee(foresight, picture);
    }

    internal virtual void Foresee(in Foresight foresight, Picture picture) =>
        foresight.Ask(picture, Transform, Slice > 0 ? new(Size / 100) : Stretch * (Area / new Vector2(picture.Width, picture.Height) ?? new(Size / 100)));

    private void DrawPlain(Painter painter)
    {
        uint color = Color.Pack(painter.Alpha);
        if (View is { } view)
        {
            if (view.Texture is { } drawn) SpriteShapes.Plate(painter.Quad(drawn), place, color, new(Vector2.Zero, Vector2.One));
            return;
        }
        AtlasPage page = painter.Plain;
        if (Fill < 1) SpriteShapes.Filled(painter, page, place, Fill, FillMode, FillsBackwards, color);
        else if (painter.Sight.IsUpright(place.Right)) SpriteShapes.Plate(painter.Quad(page), place, color, new(page.White, page.White));
        else SpriteShapes.SoftPlate(painter, place, color);
    }

    private ArtPlace Place()
    {
        Vector2 size = LocalSize, middle = size * (new Vector2(.5f) - Pivot);
        Vector2 art = Picture is { } p ? new(p.Width, p.Height) : Vector2.One, unit = size / art;
        if (Slice > 0 && Area is not null) (unit, art) = (new(Size / 100), size * 100 / Size);
        (Vector3 x, Vector3 y) = Transform.Units;
        return new(
            Vector3.Transform(new Vector3(middle, 0), Transform.Matrix), x * (FlipX ? -unit.X : unit.X), y * (FlipY ? unit.Y : -unit.Y), art / 2, Picture?.Overhang ?? 0);
    }
}
