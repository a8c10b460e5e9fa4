/*
 * Supplies the tutorial pictures as a list of drawing actions, each painting one scene onto the
 * ArtKit it is handed. A scene starts with Points, which lays the triangles, and then puts discs,
 * arrows and signs over them, so the calls must stay in that order.
 */
using Doravix.Engine;
using Harrowmint.Doravix;
using SkiaSharp;

namespace Harrowmint.NPlayers.Backgammon;

/// <summary>The game in four pictures.</summary>
internal static class BackgammonTutorial
{
    /// <summary>
    /// Points and Disc both multiply a column by this, so a disc stands in line with its triangle:
    /// column 2 lies at x = 48.
    /// </summary>
    private const float Step = 24;

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Points(k);
            // The same path is stroked twice, and the narrower second stroke leaves 3 units of ink
            // showing on either side.
            k.Stroke(Shape.Svg("M52 -28 H-40 Q-58 -28 -58 0 Q-58 28 -40 28 H40"), Palette.Ink, 12);
            k.Stroke(Shape.Svg("M52 -28 H-40 Q-58 -28 -58 0 Q-58 28 -40 28 H40"), Palette.Sun, 6);
            k.Arrow(30, 28, 56, 28, width: 5);
            Disc(k, 2, -28, Palette.Red);
        },
        k =>
        {
            Points(k);
            Disc(k, -2, 34, Palette.Red);
            Disc(k, 1, 34, Palette.Sun.Alpha(.7f));
            k.Figure(18, -22, 40, () => k.Die());
            k.Tap(Step, 34);
        },
        k =>
        {
            Points(k);
            Disc(k, -1, 34, Palette.Red);
            k.Arrow(-12, 22, 12, -8, width: 4);
            k.Figure(24, -18, 38, () => k.DentedDisc(Palette.Blue, isDizzy: true));
        },
        k =>
        {
            Points(k);
            for (int i = 0; i < 3; i++) Disc(k, i - 2, 34, Palette.Red);
            k.Arrow(10, 30, 34, 30, width: 5);
            k.Icon(Glyph.Check, 50, 28, 24);
        },
    ];

    private static void Points(ArtKit k)
    {
        for (int i = -3; i <= 3; i++)
        {
            // The remainder of a negative odd number is -1, so compare with 0 to keep the colours
            // alternating left of the middle.
            SKColor color = i % 2 == 0 ? Palette.Felt : Palette.Cream;
            k.Fill(Shape.Poly(2, i * Step - 10, 50, i * Step + 10, 50, i * Step, 4), color);
            k.Fill(Shape.Poly(2, i * Step - 10, -50, i * Step + 10, -50, i * Step, -4), i % 2 == 0 ? Palette.Cream : Palette.Felt);
        }
    }

    private static void Disc(ArtKit k, int column, float y, SKColor color) => k.Figure(column * Step, y, 24, () => k.DentedDisc(color));
}
