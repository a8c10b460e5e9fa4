/*
 * Draws what the archery range shows, from the ground to the arrows. Things with one look are
 * static fields; those that depend on a side or a mood come from methods, which put these values
 * into the name of the picture. The drawing itself is code that paints into an ArtKit from back to
 * front, with y growing downwards. DrawTarget and DrawArrow serve both the pictures and the
 * header, so a change to them shows in both.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Archery;

/// <summary>Bows with coloured feathers, and targets of straw that see it coming.</summary>
internal static class ArcheryArt
{
    /// <summary>
    /// Static fields are filled from top to bottom, so straw and flags stand above the pictures
    /// whose drawing code reads them.
    /// </summary>
    private static readonly SKColor straw = Palette.Hex(0xF2CF86);
    private static readonly SKColor[] flags = [Palette.Cream, Palette.Orange, Palette.Grape, Palette.Sun, Palette.Aqua];

    public static readonly Picture Target = Picture.Figure("archery/target", DrawTarget, spins: true);
    public static readonly Picture Bale = Picture.Figure("archery/bale", k =>
    {
        k.Body(Shape.Box(0, 0, 92, 66, 10), straw, 8);
        // The remainder scatters the stalks without chance, so the bale looks the same each time:
        // they start 5 apart, at heights -24, 5, -10, 19 and so on, which keeps them inside the
        // box of 92 by 66.
        for (int i = 0; i < 16; i++) k.Fill(Shape.Limb(2.2f, -38 + i * 5, -24 + i * 29 % 44, -28 + i * 5, -22 + i * 29 % 44), straw.Shade(.22f));
        foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Box(s * 35, 0, 6, 66, 2), Palette.Brown);
    });

    /// <summary>A range between two hills, with a target mown into it.</summary>
    public static readonly Picture Range = new("archery/range", 1400, 2600, k =>
    {
        SKColor lane = Palette.Meadow.Tint(.2f), hill = Palette.Meadow.Shade(.13f);
        k.Fill(Shape.Box(0, 0, 1400, 1100, 0), lane);
        // Whoever mowed this knew what for.
        for (int i = 0; i < 4; i++) k.Fill(Shape.Circle(0, 0, 500 - i * 125), i % 2 == 0 ? lane.Tint(.16f) : lane.Shade(.05f));
        // The same hills are painted twice, the second time turned by 180 degrees, so that both
        // ends of the range look alike to whoever sits there.
        foreach (int turn in new[] { 0, 180 })
            k.At(0, 0, 100, () =>
            {
                k.Fill(Shape.Oval(-60, 1060, 980, 600), Palette.Meadow.Shade(.05f));
                k.Fill(Shape.Oval(420, 1080, 560, 540), hill);
                k.Fill(Shape.Oval(0, 800, 260, 190), Palette.Meadow.Mix(Palette.Sand, .55f));
                k.Fill(Shape.Oval(0, 792, 236, 168), Palette.Meadow.Mix(Palette.Sand, .75f));
            }, turn);
    });

    /// <summary>A sheep, white or brown, that prefers to stand behind the rope.</summary>
    public static Picture Sheep(bool isWhite, Mood mood) => Picture.Figure($"archery/sheep-{isWhite}-{mood}", k =>
    {
        SKColor wool = isWhite ? Palette.White : Palette.Tan.Shade(.15f), skin = isWhite ? Palette.Coal.Tint(.25f) : Palette.Cream;
        SKPath fleece = Shape.Oval(0, 4, 34, 30);
        // Nine curls, 40 degrees apart, close the full circle. Each is turned about the origin
        // first and only then moved down by 4, to the centre of the oval; the other way round the
        // ring would sit askew.
        for (int i = 0; i < 9; i++) fleece = fleece.Plus(Shape.Circle(0, -29, 13).Turn(i * 40).Move(0, 4));
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Limb(8, s * 14, 34, s * 14, 47), skin, 1);
        k.Body(fleece, wool, 6);
        // The ear is turned about its own centre. Without the last two numbers it would swing
        // round the middle of the sheep.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Oval(s * 27, -5, 11, 6).Turn(s * 18, s * 27, -5), skin, 2);
        k.Body(Shape.Twin(0, -20, 18, -16, 21, 6, 13, 24, 0, 27), skin);
        k.Body(Shape.Oval(0, -19, 17, 9), wool, 3);
        k.Eyes(0, -1, 21, mood, 0, 0, skin);
        k.Fill(Shape.Oval(0, 15, 5, 3), Palette.Pink);
    });

    /// <summary>A fox under a hood with a feather, who holds the bow.</summary>
    public static Picture Archer(Giocatore side, Mood mood) => Picture.Figure($"archery/archer-{side}-{mood}", k =>
    {
        SKColor cloth = side.ToColor(), fur = Palette.Orange;
        k.Body(Shape.Twin(0, 18, 26, 22, 40, 40, 42, 50, 0, 50), cloth.Shade(.12f), 5);
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Poly(5, s * 14, -30, s * 38, -50, s * 42, -12), fur, 4);
            k.Fill(Shape.Poly(3, s * 24, -30, s * 34, -39, s * 36, -20), Palette.Plum.Shade(.2f));
        }
        k.Body(Shape.Twin(0, -34, 24, -30, 46, 4, 24, 26, 0, 33), fur, 5);
        foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Blob(s * 4, 8, s * 24, 4, s * 40, 7, s * 20, 24, s * 2, 29), Palette.Cream);
        k.Body(Shape.Svg("M-34 -14 Q-22 -50 14 -54 Q26 -40 34 -14 Q0 -26 -34 -14Z"), cloth, 6);
        k.Body(Shape.Limb(7, 16, -28, 30, -42, 46, -46), side == Giocatore.ROSSO ? Palette.Sun : Palette.White, 3);
        k.Eyes(0, 0, 30, mood, 0, side == Giocatore.ROSSO ? -.5f : .5f, fur);
        k.Body(Shape.Oval(0, 18, 6, 4.5f), Palette.Ink, 1);
    });

    /// <summary>Small flags on a rope across the field.</summary>
    public static readonly Picture Bunting = new("archery/bunting", 1000, 110, k =>
    {
        // The height of the rope at x. It repeats every 500: lowest with -4 at 0 and at both ends,
        // highest with -56 at 250 and -250. Flags and rope both ask here, so they stay together.
        static float Y(float x) => -30 + 26 * MathF.Cos(x / 500 * MathF.PI * 2);
        for (int i = 0; i < 16; i++)
        {
            float x = (i - 7.5f) * 62;
            // The flag is turned while its upper edge still lies at the origin, and moved to the
            // rope afterwards, so it hangs from its own point. It follows the slope only in part:
            // where the rope is steepest, at about 18 degrees, it turns by about 10.
            SKPath flag = Shape.Poly(3, -19, 0, 19, 0, 0, 42).Turn((Y(x + 20) - Y(x - 20)) * .8f).Move(x, Y(x) + 1);
            k.Shadow(flag, 9, .25f);
            k.Fill(flag, flags[i % flags.Length]);
        }
        // 21 points from -500 to 500, laid out as x, y, x, y for the limb. The rope comes last
        // because it has to cover the upper edges of the flags.
        k.Fill(Shape.Limb(5, [.. Enumerable.Range(-10, 21).SelectMany(i => new[] { i * 50f, Y(i * 50) })]), Palette.Brown);
    }, overhang: 20);

    /// <summary>Seen from above, pointing up.</summary>
    public static Picture Bow(Giocatore side) => Picture.Figure($"archery/bow-{side}", k => DrawBow(k, side), spins: true);
    public static Picture Arrow(Giocatore side) => Picture.Figure($"archery/arrow-{side}", k => DrawArrow(k, side), spins: true);

    /// <summary>An arrow in the quiver stands on its head.</summary>
    public static Picture Stored(Giocatore side) => Picture.Figure($"archery/stored-{side}", k => DrawArrow(k, side), turn: 180);

    public static Picture Quiver(Giocatore side) => Picture.Figure($"archery/quiver-{side}", k =>
    {
        k.Body(Shape.Poly(9, -30, -14, 30, -14, 22, 46, -22, 46), Palette.Brown, 7);
        k.Body(Shape.Box(0, -12, 68, 17, 7), side.ToColor(), 4);
        k.Fill(Shape.Box(0, 30, 46, 7, 2), side.ToColor());
    });

    /// <summary>
    /// The arrows are painted after the target and so lie over it. They use the same drawing code
    /// as in the game, each turned towards the middle from its own side.
    /// </summary>
    public static void Header(ArtKit k)
    {
        k.Figure(6, -8, 92, () =>
        {
            DrawTarget(k);
            k.Eyes(0, -2, 34, Mood.Shocked, -.9f, .5f, Palette.Sun);
        });
        k.Figure(-52, 24, 62, () => DrawArrow(k, Giocatore.ROSSO), 58);
        k.Figure(62, -18, 58, () => DrawArrow(k, Giocatore.BLU), -104);
    }

    public static void DrawTarget(ArtKit k)
    {
        SKPath rim = Shape.Circle(0, 0, 45);
        // 18 tufts, 20 degrees apart, lean left and right in turn, as their outer end is at -1.5
        // or 1.5. They begin at 40, inside the circle of 45, so that they grow together with it
        // into one outline.
        for (int i = 0; i < 18; i++) rim = rim.Plus(Shape.Limb(6, 0, -40, i % 2 * 3 - 1.5f, -48).Turn(i * 20));
        k.Body(rim, straw.Shade(.05f), 5);
        k.Fill(Shape.Circle(0, 0, 38), Palette.White);
        k.Fill(Shape.Circle(0, 0, 31), Palette.Green.Shade(.1f));
        k.Body(Shape.Circle(0, 0, 24), Palette.Sun, 3);
    }

    /// <summary>
    /// The arrow points up, with its tip at y = -50 and the ends of its feathers at 48. The game
    /// places the arrow's collider by these proportions, so a change of shape has to be checked
    /// there too.
    /// </summary>
    public static void DrawArrow(ArtKit k, Giocatore side)
    {
        k.Body(Shape.Box(0, 4, 6, 84, 2), Palette.Tan, 2);
        k.Body(Shape.Poly(2, 0, -50, 9, -30, 0, -34, -9, -30), Palette.Steel, 2);
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Poly(2, s * 2, 18, s * 13, 28, s * 13, 48, s * 2, 40), side.ToColor(), 3);
        // Blue's feathers are striped.
        if (side == Giocatore.BLU)
        {
            foreach (int s in new[] { -1, 1 }) k.Stroke(Shape.Svg($"M{s * 4} 29 L{s * 12} 36"), Palette.White, 3);
        }
    }

    /// <summary>
    /// The string is missing here because it moves: the level draws it as a line between marks on
    /// the bow. Those marks fit the ends of this limb, at 48 to either side and 17 down.
    /// </summary>
    private static void DrawBow(ArtKit k, Giocatore side)
    {
        SKColor team = side.ToColor();
        k.Body(Shape.Limb(7.5f, -48, 17, -38, 2, -20, -11, 0, -14, 20, -11, 38, 2, 48, 17), Palette.Brown.Tint(.08f), 3);
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Limb(9, s * 46, 14, s * 37, 1), team, 3);
            // Blue has two more bands than red, so that the bows differ in more than their colour.
            if (side == Giocatore.BLU) k.Body(Shape.Limb(9, s * 26, -8, s * 20, -11), team, 2);
        }
        k.Body(Shape.Box(0, -13, 22, 12, 5), team, 3);
    }
}
