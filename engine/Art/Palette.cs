using SkiaSharp;

namespace Doravix.Engine;

/// <summary>The colours of the collection. Red and Blue belong to the two players, Sun to whatever both of them want.</summary>
public static class Palette
{
    public static readonly SKColor Red = Hex(0xFF4650), Blue = Hex(0x2389FF), Sun = Hex(0xFFC629);
    public static readonly SKColor Ink = Hex(0x2B1A4A), White = Hex(0xFFFFFF), Cream = Hex(0xFFF3DC), Paper = Hex(0xFFE6BF);

    // Actors and props: full colours for things that are neither player's.
    public static readonly SKColor
        Green = Hex(0x58C95B), Lime = Hex(0xB4DE46), Orange = Hex(0xFF9430), Pink = Hex(0xFF93BE), Grape = Hex(0x9A6BF5),
        Aqua = Hex(0x2FC7BC), Brown = Hex(0xA9673B), Tan = Hex(0xF0C48A), Steel = Hex(0xB7C3DA), Coal = Hex(0x4A4468);

    // Grounds: what a game is played on. Calm mid tones, so that both players' colours stand out on every one of them.
    public static readonly SKColor
        Sand = Hex(0xF0D09A), Clay = Hex(0xE2A27F), Rose = Hex(0xF0B0BE), Lilac = Hex(0xB9A5EA), Plum = Hex(0x6A4BAE), Night = Hex(0x3D2C70),
        Slate = Hex(0x66749C), Frost = Hex(0xC4E6EF), Lagoon = Hex(0x45B5AE), Mint = Hex(0x97D9B8), Meadow = Hex(0x7DC36F), Felt = Hex(0x2E8E73);

    private const float ShadowHue = 265, LightHue = 50, YellowHue = 42, MostShade = .62f;

    public static SKColor Hex(uint rgb) => new(0xFF000000 | rgb);
    public static SKColor Alpha(this SKColor c, float alpha) => c.WithAlpha((byte)(255 * Math.Clamp(alpha, 0, 1)));

    public static SKColor Mix(this SKColor a, SKColor b, float t) =>
        new((byte)(a.Red + (b.Red - a.Red) * t), (byte)(a.Green + (b.Green - a.Green) * t), (byte)(a.Blue + (b.Blue - a.Blue) * t), a.Alpha);

    /// <summary>Darker and a little towards violet: shadows in this world are never grey.</summary>
    public static SKColor Shade(this SKColor c, float t)
    {
        c.ToHsl(out float hue, out float saturation, out float light);
        // Yellows stay clean only if they darken through orange; the others would turn gaudy if they kept all their chroma.
        float yellow = Math.Clamp(1 - MathF.Abs(hue - YellowHue) / 34, 0, 1), darkening = t * MostShade, next = light * (1 - darkening);
        float most = MathF.Min(t * 40 * (.55f + yellow * .75f), 17 - yellow * 3);
        hue = Towards(hue, ShadowHue, most);
        if (saturation < 8) (hue, saturation) = (255, 24);
        float kept = saturation * (1 - darkening * (1.25f - yellow));
        saturation = MathF.Min(kept, saturation * Room(light) * 1.5f / MathF.Max(Room(next), 1) + 6);
        return SKColor.FromHsl(hue, saturation, next, c.Alpha);

        // How much chroma a lightness has room for.
        static float Room(float light) => 100 - MathF.Abs(2 * light - 100);
    }

    /// <summary>What the scene on a game's card and menu stands on: the ground in the shade. Dark grounds keep enough light to show their colour.</summary>
    public static SKColor Floor(this SKColor ground)
    {
        const float Usual = .72f, LeastLight = 25;
        ground.ToHsl(out _, out _, out float light);
        return ground.Shade(Math.Clamp((1 - LeastLight / light) / MostShade, 0, Usual));
    }

    /// <summary>Lighter and a little towards yellow: the light is warm.</summary>
    public static SKColor Tint(this SKColor c, float t)
    {
        c.ToHsl(out float hue, out float saturation, out float light);
        return SKColor.FromHsl(Towards(hue, LightHue, t * 18), saturation, light + (100 - light) * t, c.Alpha);
    }

    private static float Towards(float hue, float goal, float most)
    {
        float way = (goal - hue + 540) % 360 - 180;
        return (hue + Math.Clamp(way, -most, most) + 360) % 360;
    }
}
