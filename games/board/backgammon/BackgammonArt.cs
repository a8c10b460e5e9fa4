/*
 * Draws the backgammon board, cup, discs and signs from code, in art units of which 100 make one
 * unit of the table. A picture is a name with a drawing routine: Board calls Point for each point,
 * while the discs, the header and the bear-off button share DentedDisc. What is drawn later covers
 * what was drawn before, so the order of the calls is part of the look.
 */
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.NPlayers.Backgammon;

/// <summary>An open case with hinges, lined with felt, and thick discs with a dent.</summary>
internal static class BackgammonArt
{
    /// <summary>Width and height of the case, in art units.</summary>
    public const float Width = 1060, Height = 960;
    private const float Frame = 34;
    private static readonly SKColor lining = Palette.Hex(0xC98F62), green = Palette.Felt, cream = Palette.Cream;

    public static readonly Picture Board = new("backgammon/board", Width, Height, k =>
    {
        SKPath box = Shape.Box(0, 0, Width - 16, Height - 16, 46);
        k.Shadow(box, 28);
        k.Stroke(box, Palette.Ink, 14);
        k.Surface(box, Material.DarkWood);
        foreach (int half in new[] { -1, 1 })
        {
            // BarWidth is in table units, so times 50 it is half the bar in art units. The left
            // tray runs from -496 to the bar and the right one from the bar to 496, which is 1060
            // / 2 - 34.
            SKRect tray = SKRect.Create(half < 0 ? -Width / 2 + Frame : BackgammonTemplate.BarWidth * 50, -Height / 2 + Frame, Width / 2 - Frame - BackgammonTemplate.BarWidth * 50,
                Height - 2 * Frame);
            // Drawn 6 units larger on each side and then covered by the lining, which leaves an
            // ink outline.
            k.Fill(Shape.Box(SKRect.Inflate(tray, 6, 6), 20), Palette.Ink);
            k.Fill(Shape.Box(tray, 16), lining);
            k.Inside(Shape.Box(tray, 16), () => k.Fill(Shape.Box(new SKRect(tray.Left, tray.Top, tray.Right, tray.Top + 14), 0), lining.Shade(.25f)));
        }
        for (int point = 0; point < BackgammonPosition.NumberOfPilons; point++) Point(k, point);
        // Each side's home has its colour at the rim.
        foreach ((SKColor team, int side) in new[] { (Palette.Red, 1), (Palette.Blue, -1) })
            k.Fill(Shape.Box((Width / 2 - Frame + BackgammonTemplate.BarWidth * 50) / 2, side * (Height / 2 - Frame / 2 - 6), 440, 16, 8), team);
        foreach (float y in new[] { -300f, 300f })
        {
            k.Fill(Shape.Box(0, y, 54, 92, 12), Palette.Ink);
            k.Fill(Shape.Box(0, y, 44, 82, 9), Palette.Sun.Mix(Palette.Brown, .2f));
            foreach (int dx in new[] { -1, 1 })
                foreach (int dy in new[] { -1, 1 }) k.Fill(Shape.Circle(dx * 12, y + dy * 27, 5), Palette.Brown.Shade(.3f));
        }
    }, overhang: 50);

    public static readonly Picture Cup = Picture.Figure("backgammon/cup", k =>
    {
        k.Body(Shape.Svg("M-30 -30 H30 L24 38 Q0 46 -24 38Z"), Palette.Brown, 6);
        k.Body(Shape.Oval(0, -30, 34, 11), Palette.Brown.Tint(.2f), 2);
        k.Fill(Shape.Oval(0, -30, 26, 7), Palette.Brown.Shade(.6f));
        k.Stroke(Shape.Svg("M-27 4 Q0 12 27 4"), Palette.Sun, 6);
    }, spins: true);

    public static Picture Disc(Player player, bool isDizzy = false) => Picture.Figure($"backgammon/{player}-{isDizzy}", k => k.DentedDisc(player.ToColor(), isDizzy));

    /// <summary>Points up.</summary>
    public static readonly Picture Way = Picture.Figure("backgammon/way", k => k.Stroke(Shape.Svg("M-30 14 L0 -18 L30 14"), Palette.White, 22), spins: true);

    /// <summary>Small dice that a play would use.</summary>
    public static Picture DiceSign(params int[] values) => new($"backgammon/dice {string.Join('-', values)}", 100, 100, k =>
    {
        float side = values.Length == 1 ? 70 : 48;
        for (int i = 0; i < values.Length; i++)
        {
            // One die sits in the middle, two lie side by side at x -26 and 26. From three on they
            // fill rows of two, as i / 2 is a whole number: the third gets y 26 and, having no
            // neighbour, moves to x 0.
            float x = values.Length == 1 ? 0 : (i % 2 - .5f) * 52, y = values.Length < 3 ? 0 : (i / 2 - .5f) * 52;
            if (values.Length == 3 && i == 2) x = 0;
            k.Figure(x, y, side, () => Face(k, values[i]));
        }
    }, overhang: 14);

    public static void Header(ArtKit k)
    {
        k.Figure(-50, 4, 92, () => k.DentedDisc(Palette.Red));
        k.Figure(50, 8, 92, () => k.DentedDisc(Palette.Blue, isDizzy: true));
        k.Figure(-4, -22, 58, () => k.Die());
        k.Figure(6, 26, 52, () => k.Die());
    }

    public static void DentedDisc(this ArtKit k, SKColor team, bool isDizzy = false)
    {
        k.Body(Shape.Circle(0, 5, 45), team.Shade(.35f), 0);
        k.Body(Shape.Circle(0, -4, 44), team, 3);
        // The dark circle is one unit larger and sits 3 higher than the lighter one drawn over it,
        // so a dark crescent stays at the top and the disc looks hollow.
        k.Fill(Shape.Circle(0, -5, 29), team.Shade(.36f));
        k.Fill(Shape.Circle(0, -2, 28), team.Shade(.14f));
        if (isDizzy) k.Face(0, -6, 26, Mood.Dizzy, lid: team);
    }

    /// <summary>One side of a die, seen straight on.</summary>
    private static void Face(ArtKit k, int value)
    {
        k.Body(Shape.Box(0, 0, 88, 88, 20), Palette.Cream, 5);
        foreach ((int x, int y) in Pips(value)) k.Fill(Shape.Circle(x * 25, y * 25, value == 1 ? 14 : 10.5f), Palette.Ink);
    }

    /// <summary>
    /// Adds up the pips by rules: 5 is odd, above 1 and above 3, which gives the centre and two
    /// pairs of corners. Only 6 adds the middle pair. Face scales the places by 25.
    /// </summary>
    private static IEnumerable<(int X, int Y)> Pips(int value)
    {
        if (value % 2 == 1) yield return (0, 0);
        if (value > 1) { yield return (-1, -1); yield return (1, 1); }
        if (value > 3) { yield return (1, -1); yield return (-1, 1); }
        if (value == 6) { yield return (-1, 0); yield return (1, 0); }
    }

    private static void Point(ArtKit k, int point)
    {
        Vector2 root = BackgammonTable.Root(point) * 100;
        // The table's y runs up and the picture's runs down, hence the changed signs. For a root
        // below the middle, inward is 1 and edge -446, so the base lies at y 446 and the tip at
        // 446 - 372 = 74.
        float inward = root.Y < 0 ? 1 : -1, half = BackgammonTemplate.PointWidth * 46, edge = -inward * (Height / 2 - Frame);
        SKPath spike = Shape.Poly(8, root.X - half, -edge, root.X + half, -edge, root.X, -edge - inward * 372);
        k.Fill(spike, point % 2 == 0 ? green : cream);
    }
}
