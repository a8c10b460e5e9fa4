/*
 * Paints the explaining pictures with the ArtKit extensions of ShurikenArt, so they follow changes
 * to the star and the canes. Steps holds one drawing action per step, in order, and Header paints
 * the card; both show canes through the private Cane.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Shuriken;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class ShurikenTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Trail(24, -22, -34, 30, 22, Palette.Sun);
            k.Figure(28, -26, 44, k.DrawStar, 20);
            k.Tap(-26, 18, 42);
        },
        k =>
        {
            // The canes stand at x -34, 0 and 34 with slid 8, 14 and 20, so the cut looks further
            // along from left to right.
            for (int i = -1; i <= 1; i++) Cane(k, i * 34, 4, 30, Palette.Blue, 14 + i * 6);
            k.Figure(-58, 2, 38, k.DrawStar, 12);
        },
        k =>
        {
            k.Stroke(Shape.Svg("M-60 34 Q44 30 34 -28"), Palette.White, 6);
            k.Figure(32, -28, 40, k.DrawStar, 30);
            k.Tap(-30, 10, 38);
            k.Arrow(-4, 22, 22, 22, Palette.Cream);
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(-50, -6, 92, () => k.Ninja(Palette.Red));
        k.Figure(54, -6, 88, () => k.Ninja(Palette.Blue, Mood.Shocked), flip: true);
        Cane(k, 30, 4, 38, Palette.Blue, 12);
        Cane(k, 78, 4, 38, Palette.Blue, 0);
        k.Trail(-2, -4, -50, 22, 26, Palette.Sun);
        k.Figure(2, -8, 54, k.DrawStar, 18);
    }

    /// <param name="slid">How far its upper part has slid off.</param>
    private static void Cane(ArtKit k, float x, float y, float size, SkiaSharp.SKColor team, float slid)
    {
        // The upper part is painted second, over the lower. A slid of 12 moves it 6 right and 3.6
        // down and tilts it as well; 0 leaves the halves joined like an uncut cane.
        k.At(x, y, size, () => k.Cane(team, CanePart.Lower));
        k.At(x + slid * .5f, y + slid * .3f, size, () => k.Cane(team, CanePart.Upper), slid);
    }
}
