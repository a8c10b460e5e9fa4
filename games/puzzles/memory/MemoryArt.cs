/*
 * Draws the memory game's pictures: the cloth, a card's shadow, its two sides and the eyes that
 * look over its edge. The sides are drawn about a middle at 0 in a square of 100 units, and Card
 * enlarges them to Size, so table, header and tutorial show the same card. Front stays blank,
 * because on the table the icon has a renderer of its own; FrontFace draws side and icon together
 * for the header and the tutorial.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Memory;

/// <summary>Cards that sleep with one eye on their backs, on a round cloth with a scalloped hem. 100 art units are one of the world.</summary>
internal static class MemoryArt
{
    /// <summary>Of a card, in art units.</summary>
    public const float Size = 186;
    private const float ClothWidth = 1070, ClothHeight = 1240, Scallop = 47;
    private static readonly SKColor cover = Palette.Grape;

    public static readonly Picture Cloth = new("memory/cloth", ClothWidth, ClothHeight, k =>
    {
        const float Corner = 480;
        // The hem is inset by Scallop on every side, so circles of radius 47 centred on it reach
        // the full 1070 by 1240. cloth starts as the same path and grows with each Plus, while
        // measure keeps to the plain hem.
        SKPath hem = Shape.Box(0, 0, ClothWidth - 2 * Scallop, ClothHeight - 2 * Scallop, Corner), cloth = hem;
        using var measure = new SKPathMeasure(hem);
        // Rounding down makes the steps between centres at least 79.9, and with dozens of them
        // hardly more, so circles 94 across still overlap.
        int scallops = (int)(measure.Length / (Scallop * 1.7f));
        for (int i = 0; i < scallops; i++)
        {
            SKPoint place = measure.GetPosition(measure.Length * i / scallops);
            cloth = cloth.Plus(Shape.Circle(place.X, place.Y, Scallop));
        }
        k.Shadow(cloth, 16);
        k.Fill(cloth, Palette.Cream);
        k.Inside(cloth, () =>
        {
            // Woven stripes both ways: where they cross, it is darker.
            for (float at = -600; at <= 600; at += 120)
            {
                // The stripes reach from -630 to 630, past the cloth's half sizes of 535 and 620,
                // and Inside cuts them off at the scallops.
                k.Fill(Shape.Box(at, 0, 60, ClothHeight, 0), Palette.Mint.Alpha(.32f));
                k.Fill(Shape.Box(0, at, ClothWidth, 60, 0), Palette.Mint.Alpha(.32f));
            }
        });
        k.Stroke(Shape.Box(0, 0, ClothWidth - 2.3f * Scallop, ClothHeight - 2.3f * Scallop, Corner), Palette.White, 8);
    }, overhang: 20);

    public static readonly Picture Shadow = new("memory/shadow", Size, Size, k => k.Fill(Shape.Box(0, 0, Size, Size, 34), Palette.Ink.Alpha(.28f)), overhang: 4);
    public static readonly Picture Back = Card("back", BackFace);
    public static readonly Picture Front = Card("front", k => Face(k, Palette.White));

    /// <summary>A pair of eyes over the edge of a card.</summary>
    /// <param name="way">-1 looks to the left, 1 to the right; 0 laughs.</param>
    public static Picture Eyes(int way) => Picture.Figure($"memory/eyes{way}", k => Look(k, way));

    public static void BackFace(ArtKit k)
    {
        Face(k, cover);
        k.Stroke(Shape.Box(0, 0, 78, 78, 12), cover.Tint(.35f), 3);
        k.Stroke(Shape.Svg("M-27 -5 Q0 24 27 -5"), Palette.Cream, 7);
        // These are whole numbers, so the SVG text holds no decimal point, which some cultures
        // would write as a comma.
        foreach ((float x, float y, float toX, float toY) in new[] { (-19f, 4f, -26f, 15f), (0f, 10f, 0f, 24f), (19f, 4f, 26f, 15f) })
            k.Stroke(Shape.Svg($"M{x} {y} L{toX} {toY}"), Palette.Cream, 6);
    }

    public static void FrontFace(ArtKit k, Action<ArtKit> icon)
    {
        Face(k, Palette.White);
        k.At(0, 0, 72, () => icon(k));
    }

    public static void Header(ArtKit k)
    {
        k.Figure(52, -4, 84, () => BackFace(k), 13);
        k.Figure(-52, -4, 84, () => FrontFace(k, Icons.Pear), -12);
        k.Figure(0, 10, 96, () => FrontFace(k, Icons.Pear), 3);
        k.Figure(-58, -44, 42, () => Look(k, 1));
        k.Figure(4, -40, 46, () => Look(k, -1));
    }

    private static void Look(ArtKit k, int way)
    {
        // The circles overlap by 4, so Plus joins them to one shape with a single outline.
        k.Body(Shape.Circle(-21, 0, 23).Plus(Shape.Circle(21, 0, 23)), Palette.White, 3);
        k.Eyes(0, 0, 42, way == 0 ? Mood.Joy : Mood.Happy, way, 0, Palette.White);
    }

    private static void Face(ArtKit k, SKColor color) => k.Body(Shape.Box(0, 0, 96, 96, 18), color, 4);

    private static Picture Card(string name, Action<ArtKit> draw) => new($"memory/{name}", Size, Size, k => k.Figure(0, 0, Size, () => draw(k), spins: true), overhang: 16, draw);
}
