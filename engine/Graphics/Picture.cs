using System.Numerics;
using SkiaSharp;

namespace Doravix.Engine;

/// <summary>
/// A piece of vector art, drawn with the art kit around 0,0 with y down. It is rasterised in the background at the size at which it is
/// shown, on any thread, so the drawing must not touch what a running game changes. The name is its identity: two pictures with one name
/// must be the same art.
/// </summary>
public sealed class Picture
{
    /// <param name="width">Art units from left to right. What a picture shows is as large as this box.</param>
    /// <param name="overhang">
    /// How far contours and shadows may reach over the box, in art units. Without it the box is filled to its very edge, so that
    /// neighbouring tiles meet without a seam.
    /// </param>
    /// <param name="art">The drawing itself, where <paramref name="draw"/> only frames what somebody else has drawn.</param>
    public Picture(string name, float width, float height, Action<ArtKit> draw, float overhang = 0, Delegate? art = null)
    {
        if (!(width > 0 && height > 0)) throw new ArgumentException($"The picture '{name}' needs a size.");
        (Name, Width, Height, Draw, Overhang, Art) = (name, width, height, draw, overhang, art ?? draw);
    }

    public string Name { get; }
    public float Width { get; }
    public float Height { get; }
    public float Overhang { get; }
    public Action<ArtKit> Draw { get; }

    /// <summary>Kept pixels are outdated when its code changes.</summary>
    internal Delegate Art { get; }

    /// <summary>A height in the art that should fall between two rows of pixels: what letters stand on.</summary>
    internal float? CrispLine { get; private init; }

    /// <summary>
    /// A contoured piece, drawn in a box of 100 units. Use <paramref name="spins"/> for sprites that turn: their light and contour are
    /// even, and they have no shadow.
    /// </summary>
    public static Picture Figure(string name, Action<ArtKit> draw, float turn = 0, bool spins = false, bool flip = false) =>
        new(name, 100, 100, k => k.Figure(0, 0, 100, () => draw(k), turn, spins: spins, flip: flip), overhang: 40, draw);

    /// <summary>An interface glyph in a box of 100 units.</summary>
    public static Picture Glyph(Glyph glyph, Color? color = null, bool edge = true)
    {
        Color c = color ?? Color.White;
        return new($"glyph/{glyph}/{c.Hex}/{edge}", 100, 100, k => k.Icon(glyph, 0, 0, 100, c.ToSkia(), edge), overhang: 20);
    }

    /// <summary>
    /// Lines of text around 0,0 with a font of 100 units. Plain text is white and takes its colour from what shows it; titles and
    /// painted text have to be drawn in theirs.
    /// </summary>
    public static Picture Text(string text, TextStyle style = TextStyle.Title, Color? color = null, float arch = 0)
    {
        const float Line = Lettering.LineHeight * 100;
        SKColor c = style.HasOwnColors() ? (color ?? Color.White).ToSkia().WithAlpha(255) : Palette.White;
        string[] lines = text.Split('\n');
        Vector2 size = Vector2.Max(Lettering.Measure(text, style, 100), Vector2.One);
        return new(FormattableString.Invariant($"text/{style}/{c}/{arch}/{text}"), size.X, size.Y, Draw, 50 + arch)
        {
            CrispLine = (Lettering.CapitalHeight * 100 + (lines.Length - 1) * Line) / 2,
        };

        void Draw(ArtKit k)
        {
            for (int i = 0; i < lines.Length; i++)
            {
                float y = (i - (lines.Length - 1) / 2f) * Line;
                if (style == TextStyle.Title) k.Title(lines[i], 0, y, 100, c, arch: arch);
                else if (style == TextStyle.Painted) k.Painted(lines[i], 0, y, 100, c);
                else k.Text(lines[i], 0, y, 100, c, bold: style == TextStyle.Bold);
            }
        }
    }

    public override string ToString() => Name;
}
