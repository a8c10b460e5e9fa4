using System.Numerics;

namespace Doravix.Engine;

/// <summary>One or more lines of text. The object stands at the middle of the capitals, or at their left or right end.</summary>
public class TextRenderer : Visual
{
    private const float DesignSize = 100;
    private readonly PictureUse art = new();
    private Picture? picture;
    private ArtPlace place;
    private int placedAt = -1, rest;
    private bool changed = true, moved = true;

    public string Text
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            changed = true;
        }
    } = "";

    /// <summary>Font size in units of the object's space; capitals are .73 of it high.</summary>
    public float Size { get; set { field = value; changed |= Arch != 0; moved = true; } } = 1;
    public TextStyle Style { get; set { field = value; changed = true; } } = TextStyle.Running;
    public TextAlign Align { get; set { field = value; moved = true; } } = TextAlign.Center;

    /// <summary>Longer text is made smaller until it fits.</summary>
    public float MaxWidth { get; set { field = value; moved = true; } } = float.PositiveInfinity;

    /// <summary>Height of the hill that the letters of a title stand on.</summary>
    public float Arch { get; set { field = value; changed = true; } }

    /// <summary>Titles and painted text are drawn anew for every colour, so only fade them; other text may change its colour in every frame.</summary>
    public override Color Color
    {
        get => base.Color;
        set
        {
            changed |= Style.HasOwnColors() && base.Color.WithAlpha(1) != value.WithAlpha(1);
            base.Color = value;
        }
    }

    /// <summary>Width and height of the text in units of the object's space.</summary>
    public Vector2 LocalSize => Lettering.Measure(Text, Style, Size, MaxWidth);

    public override Bounds Bounds
    {
        get
        {
            Vector2 size = LocalSize, low = new(-size.X * Start, -size.Y / 2);
            return new Bounds(low, low + size).Under(Transform.Matrix);
        }
    }

    /// <summary>The part of the text's width that lies left of the object.</summary>
    private float Start => Align switch { TextAlign.Left => 0, TextAlign.Right => 1, _ => .5f };

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        art.Release();
    }

    internal override void Draw(Painter painter)
    {
        if (string.IsNullOrWhiteSpace(Text) || Size <= 0) return;
        if (changed || picture is null)
        {
            picture = Picture.Text(Text, Style, Color, Arch * DesignSize / Size);
            (changed, moved) = (false, true);
        }
        if (moved || Transform.Version != placedAt)
        {
            place = Place(picture);
            (placedAt, moved, rest) = (Transform.Version, false, 0);
        }
        else rest++;
        if (!painter.Sight.Sees(place.Middle, place.Radius)) return;
        if (art.Get(painter, picture, place, Transform) is not { } image) return;
        Color tint = Style.HasOwnColors() ? Color.White.WithAlpha(Color.A) : Color;
        SpriteShapes.Whole(painter, image, place, art.Scale, rest > Painter.RestFrames, tint.Pack(painter.Alpha * art.Presence));
    }

    private ArtPlace Place(Picture text)
    {
        float unit = Size / DesignSize;
        if (text.Width * unit > MaxWidth) unit = MaxWidth / text.Width;
        (Vector3 x, Vector3 y) = Transform.Units;
        Vector3 middle = Vector3.Transform(new Vector3((.5f - Start) * text.Width * unit, 0, 0), Transform.Matrix);
        return new(middle, x * unit, y * -unit, new Vector2(text.Width, text.Height) / 2, text.Overhang);
    }
}
