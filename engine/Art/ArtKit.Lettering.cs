using SkiaSharp;

namespace Doravix.Engine;

public sealed partial class ArtKit
{
    /// <summary>Typefaces.Display lettering: ink outline, heavier at the bottom. (x, y) is the middle of the capitals, or their left or right end.</summary>
    public void Title(string text, float x, float y, float size, SKColor? color = null, SKTextAlign align = SKTextAlign.Center, float maxWidth = float.MaxValue, float arch = 0)
    {
        SKColor c = color ?? Palette.White;
        using SKPath letters = Letters(text, Typefaces.Display, ref size, size * .035f, maxWidth, align, arch).Move(x, y);
        SKRect b = letters.TightBounds;
        Shadow(letters.Thick(size * .2f), size * .13f, .28f);
        for (int i = 0; i <= 4; i++) Stroke(letters.Move(0, size * .085f * i / 4), Palette.Ink, size * .25f);
        using var paint = new SKPaint { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = size * .065f, StrokeJoin = SKStrokeJoin.Round, Color = c.Shade(.2f) };
        canvas.DrawPath(letters, paint);
        canvas.Save();
        canvas.ClipPath(letters.Thick(size * .065f).Plus(letters), antialias: true);
        canvas.Translate(0, -size * .045f);
        paint.Shader = Down(b.Top, b.Bottom, c.Tint(.3f), c, c);
        canvas.DrawPath(letters, paint);
        canvas.Restore();
    }

    /// <summary>Typefaces.Running text: flat, no outline.</summary>
    public void Text(string text, float x, float y, float size, SKColor? color = null, SKTextAlign align = SKTextAlign.Center, float maxWidth = float.MaxValue, bool bold = false) =>
        Fill(Letters(text, bold ? Typefaces.Display : Typefaces.Running, ref size, 0, maxWidth, align, 0).Move(x, y), color ?? Palette.Ink);

    public static float Width(string text, float size, bool bold = true) { using var f = new SKFont(bold ? Typefaces.Display : Typefaces.Running, size); return f.MeasureText(text); }

    private static SKPath Letters(string text, SKTypeface face, ref float size, float spacing, float maxWidth, SKTextAlign align, float arch)
    {
        using var font = new SKFont(face, size) { Hinting = SKFontHinting.None, Subpixel = true };
        float width = font.MeasureText(text) + spacing * (text.Length - 1);
        if (width > maxWidth) { float fit = maxWidth / width; size *= fit; font.Size = size; spacing *= fit; width = maxWidth; }
        float start = align switch { SKTextAlign.Left => 0, SKTextAlign.Right => -width, _ => -width / 2 };
        SKPoint[] at = [.. font.GetGlyphOffsets(text, start).Select((ox, i) => new SKPoint(ox + spacing * i, 0))];
        if (arch == 0) return font.GetTextPath(text, at).Move(0, size * .3636f);
        using var all = new SKPathBuilder(); // each letter stands on a hill of height `arch`
        ushort[] glyphs = font.GetGlyphs(text);
        float[] widths = font.GetGlyphWidths(text);
        for (int i = 0; i < glyphs.Length; i++)
        {
            if (font.GetGlyphPath(glyphs[i]) is not { } letter) continue;
            float middle = at[i].X + widths[i] / 2, t = middle / (width / 2);
            all.AddPath(letter.Move(-widths[i] / 2, size * .3636f).Turn(MathF.Atan(t * arch * 4 / width) * 57.3f).Move(middle, t * t * arch - arch / 2));
        }
        return all.Detach();
    }
}
