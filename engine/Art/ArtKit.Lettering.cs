using SkiaSharp;

namespace Doravix.Engine;

public sealed partial class ArtKit
{
    /// <summary>
    /// Display lettering: ink outline, heavier at the bottom. (x, y) is the middle of the capitals, or their left or right end.
    /// With an arch the letters stand on a hill of that height.
    /// </summary>
    public void Title(
        string text, float x, float y, float size, SKColor? color = null, SKTextAlign align = SKTextAlign.Center, float maxWidth = float.MaxValue, float arch = 0)
    {
        SKColor c = color ?? Palette.White;
        using SKPath letters = Lettering.Outline(text, TextStyle.Title, ref size, align, maxWidth, arch).Move(x, y);
        if (letters.IsEmpty) return;
        Shadow(letters.Thick(size * .2f), size * .13f, .28f);
        for (int i = 0; i <= 4; i++) Stroke(letters.Move(0, size * .085f * i / 4), Palette.Ink, size * .25f);
        using SKPaint paint = Pen(c.Shade(.2f), size * .065f);
        paint.Style = SKPaintStyle.StrokeAndFill;
        canvas.DrawPath(letters, paint);
        SKRect box = letters.TightBounds;
        Inside(letters.Thick(size * .065f).Plus(letters), () =>
        {
            // The face of the letters lies a little higher than their sides.
            canvas.Translate(0, -size * .045f);
            paint.Shader = SKShader.CreateLinearGradient(new(0, box.Top), new(0, box.Bottom), [c.Tint(.3f), c, c], SKShaderTileMode.Clamp);
            canvas.DrawPath(letters, paint);
        });
    }

    /// <summary>Flat lettering with a pale rim that parts it from any ground. It lies on the ground, so it has no ink.</summary>
    public void Painted(string text, float x, float y, float size, SKColor color)
    {
        using SKPath letters = Lettering.Outline(text, TextStyle.Painted, ref size, SKTextAlign.Center).Move(x, y);
        if (letters.IsEmpty) return;
        Stroke(letters, Palette.White, size * .2f);
        Fill(letters, color);
    }

    /// <summary>Running text: flat, no outline.</summary>
    public void Text(
        string text, float x, float y, float size, SKColor? color = null, SKTextAlign align = SKTextAlign.Center, float maxWidth = float.MaxValue, bool bold = false)
    {
        using SKPath letters = Lettering.Outline(text, bold ? TextStyle.Bold : TextStyle.Running, ref size, align, maxWidth).Move(x, y);
        Fill(letters, color ?? Palette.Ink);
    }
}
