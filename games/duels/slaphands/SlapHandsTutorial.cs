/*
 * Draws the three tutorial pictures: red pulls away, red slaps blue, and the two wait for each
 * other. Steps only places the hands; Red and Blue turn them to face one another.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.RedHands;

internal static class SlapHandsTutorial
{
    /// <summary>How far behind the hand more of the arm follows.</summary>
    private const float Sleeve = 50;

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Blue(k, 40);
            Red(k, -28);
            k.Arrow(-26, -34, 14, -34);
            k.Tap(-46, 20, 36);
        },
        k =>
        {
            k.Burst(6, 2, 26, Palette.Cream);
            Red(k, -6);
            Blue(k, 62);
            k.Arrow(22, -34, 60, -34);
        },
        k =>
        {
            Red(k, -46);
            Blue(k, 58);
            k.Title("!?", 4, -6, 56, Palette.Sun);
        },
    ];

    private static void Red(ArtKit k, float x)
    {
        // Drawn first, so that the hand lies over its end. With the hand at -28 the sleeve sits at
        // -78.
        k.Figure(x - Sleeve, 2, 62, () => k.Sleeve(Palette.Red), 90);
        k.Figure(x, 2, 62, () => k.Hand(HandPose.Flat, Palette.Red), 90);
    }

    private static void Blue(ArtKit k, float x) => k.Figure(x, 2, 62, () => k.Hand(HandPose.Flat, Palette.Blue, ring: true), -90);
}
