/*
 * Reduces an icon to what two icons can be compared by: a mask of its solid pixels and the mean
 * colour of its largest colour family. The constructor does the drawing and counting;
 * SharedOutline and ColorDistance then only read its results.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Doravix.Art.Tests;

/// <summary>What is left of an icon at a glance on a small tile: its outline, and the colour that fills most of it.</summary>
internal sealed class IconLook
{
    private const int Pixels = 60;
    private readonly bool[] covered = new bool[Pixels * Pixels];

    public IconLook(Picture icon)
    {
        Name = icon.Name;
        using var bitmap = new SKBitmap(Pixels, Pixels);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Translate(Pixels / 2f, Pixels / 2f);
            // The origin lies in the middle, so a drawing from -58 to 58 on both axes fills the 60
            // pixels.
            canvas.Scale(Pixels / 116f);
            icon.Draw(new ArtKit(canvas));
        }
        SKColor[] pixels = bitmap.Pixels;
        for (int i = 0; i < pixels.Length; i++) covered[i] = pixels[i].Alpha > 200;
        // Contour pixels are left out, or a dark outline could outnumber the fill. An icon without
        // a solid pixel of another kind gives no group, and the constructor throws.
        SKColor[] most = pixels.Where((p, i) => covered[i] && !IsContour(p)).GroupBy(FamilyOf).MaxBy(g => g.Count())!.ToArray();
        Family = FamilyOf(most[0]);
        Color = new((byte)most.Average(p => p.Red), (byte)most.Average(p => p.Green), (byte)most.Average(p => p.Blue));
    }

    public string Name { get; }
    public SKColor Color { get; }

    /// <summary>Red, orange, yellow and so on round the circle; then brown, white, grey.</summary>
    public int Family { get; }

    /// <summary>From 0, nothing in common, to 1.</summary>
    public float SharedOutline(IconLook other)
    {
        // The constructor accepts no icon without solid pixels, so the divisor ends above zero.
        int both = 0, any = 0;
        for (int i = 0; i < covered.Length; i++)
        {
            if (covered[i] && other.covered[i]) both++;
            if (covered[i] || other.covered[i]) any++;
        }
        return (float)both / any;
    }

    public float ColorDistance(IconLook other)
    {
        int red = Color.Red - other.Color.Red, green = Color.Green - other.Color.Green, blue = Color.Blue - other.Color.Blue;
        return MathF.Sqrt(red * red + green * green + blue * blue);
    }

    private static bool IsContour(SKColor c) => Math.Max(c.Red, Math.Max(c.Green, c.Blue)) < 90;

    private static int FamilyOf(SKColor c)
    {
        // Hue runs to 360, saturation and light to 100. Pale and dull colours are sorted out
        // before hue is asked. Brown is dark orange: hue 30 gives 100 at light 40, but 1 at light
        // 60.
        c.ToHsl(out float hue, out float saturation, out float light);
        if (light > 90 || saturation < 25) return light > 80 ? 101 : 102;
        if (hue is > 10 and < 50 && light < 48) return 100;
        return hue switch { < 14 or > 345 => 0, < 38 => 1, < 65 => 2, < 155 => 3, < 195 => 4, < 240 => 5, < 300 => 6, _ => 7 };
    }
}
