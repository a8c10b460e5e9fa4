using System.Numerics;
using SkiaSharp;

namespace Doravix.Engine;

/// <summary>Measures and breaks text before it is drawn.</summary>
public static class Lettering
{
    public const float LineHeight = 1.3f;

    /// <summary>Height of a capital as a part of the font's size.</summary>
    public const float CapitalHeight = .7272f;

    public static float Width(ReadOnlySpan<char> text, TextStyle style, float size)
    {
        using var font = new SKFont(style == TextStyle.Running ? Typefaces.Running : Typefaces.Display, 100) { Subpixel = true };
        return font.MeasureText(text) * size / 100;
    }

    /// <summary>Width of the longest line and height from the first line's capitals down to the last baseline.</summary>
    public static Vector2 Measure(string text, TextStyle style, float size, float maxWidth = float.PositiveInfinity)
    {
        float width = 0;
        int lines = 0;
        foreach (ReadOnlySpan<char> line in text.AsSpan().EnumerateLines())
        {
            width = MathF.Max(width, Width(line, style, size));
            lines++;
        }
        float fit = width > maxWidth ? maxWidth / width : 1;
        return new Vector2(width, size * (CapitalHeight + LineHeight * (lines - 1))) * fit;
    }
}
