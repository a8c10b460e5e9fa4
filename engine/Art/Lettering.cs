using System.Collections.Concurrent;
using System.Numerics;
using System.Text;
using SkiaSharp;

namespace Doravix.Engine;

/// <summary>Turns text into outlines, and measures it before it is drawn.</summary>
public static class Lettering
{
    /// <summary>From one line to the next, as a part of the font's size.</summary>
    public const float LineHeight = 1.3f;

    /// <summary>Height of a capital as a part of the font's size.</summary>
    public const float CapitalHeight = .7272f;

    /// <summary>Letters with an outline need room between them.</summary>
    private const float TitleSpacing = .035f;

    // Layout is proportional: measured once at this size, then scaled.
    private const float DesignSize = 100;
    private static readonly ConcurrentDictionary<int, SKTypeface?> substitutes = new();

    public static float Width(ReadOnlySpan<char> text, TextStyle style, float size)
    {
        float width = 0;
        int letters = 0;
        while (text.Length > 0)
        {
            using SKFont font = FontFor(text, style, DesignSize, out int length);
            width += font.MeasureText(text[..length]);
            letters += font.CountGlyphs(text[..length]);
            text = text[length..];
        }
        return (width + Spacing(style) * DesignSize * Math.Max(letters - 1, 0)) * size / DesignSize;
    }

    /// <summary>Width of the longest line, and height from the first line's capitals down to the last line's foot.</summary>
    public static Vector2 Measure(string text, TextStyle style, float size, float maxWidth = float.PositiveInfinity)
    {
        string[] lines = text.Split('\n');
        float width = 0;
        foreach (string line in lines) width = MathF.Max(width, Width(line, style, size));
        float fit = width > maxWidth ? maxWidth / width : 1;
        return new Vector2(width, size * (CapitalHeight + LineHeight * (lines.Length - 1))) * fit;
    }

    /// <summary>One line around 0,0: the middle of the capitals, or their left or right end. A line that is too wide gets a smaller size.</summary>
    internal static SKPath Outline(string text, TextStyle style, ref float size, SKTextAlign align, float maxWidth = float.MaxValue, float arch = 0)
    {
        float width = Width(text, style, size);
        if (width > maxWidth) (size, width) = (size * maxWidth / width, maxWidth);
        float x = align switch { SKTextAlign.Left => 0, SKTextAlign.Right => -width, _ => -width / 2 }, down = size * CapitalHeight / 2;
        using var all = new SKPathBuilder();
        for (ReadOnlySpan<char> rest = text; rest.Length > 0;)
        {
            using SKFont font = FontFor(rest, style, size, out int length);
            ushort[] glyphs = font.GetGlyphs(rest[..length]);
            float[] widths = font.GetGlyphWidths(glyphs);
            for (int i = 0; i < glyphs.Length; i++)
            {
                using SKPath? letter = font.GetGlyphPath(glyphs[i]);
                if (letter is not null) all.AddPath(arch == 0 ? letter.Move(x, down) : OnHill(letter.Move(-widths[i] / 2, down), x + widths[i] / 2, width, arch));
                x += widths[i] + Spacing(style) * size;
            }
            rest = rest[length..];
        }
        return all.Detach();
    }

    private static SKPath OnHill(SKPath letter, float x, float width, float height)
    {
        float t = x / (width / 2), slope = t * height * 4 / width;
        return letter.Turn(MathF.Atan(slope) * 180 / MathF.PI).Move(x, t * t * height - height / 2);
    }

    /// <summary>The font of the first letters, and how many they are: the system lends a typeface for characters that ours lacks.</summary>
    private static SKFont FontFor(ReadOnlySpan<char> text, TextStyle style, float size, out int length)
    {
        SKTypeface own = style == TextStyle.Running ? Typefaces.Running : Typefaces.Display;
        SKFont font = new(own, size) { Hinting = SKFontHinting.None, Subpixel = true };
        SKTypeface? first = null;
        length = 0;
        foreach (Rune letter in text.EnumerateRunes())
        {
            SKTypeface needed = font.ContainsGlyph(letter.Value) ? own : substitutes.GetOrAdd(letter.Value, SKFontManager.Default.MatchCharacter) ?? own;
            if (needed != (first ??= needed)) break;
            length += letter.Utf16SequenceLength;
        }
        font.Typeface = first;
        return font;
    }

    private static float Spacing(TextStyle style) => style.HasOwnColors() ? TitleSpacing : 0;
}
