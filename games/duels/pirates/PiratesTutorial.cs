/*
 * Paints the game's card and its explanatory steps by code, as drawing calls on an ArtKit. Steps
 * holds delegates, so a step draws nothing until it is invoked with a kit. Header paints the card
 * straight away.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pirati;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class PiratesTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(0, 12, 74, () => k.Lid(Palette.Red));
            k.Arrow(-52, 12, -74, 12, Palette.Cream);
            k.Arrow(52, 12, 74, 12, Palette.Cream);
            k.Tap(14, 26, 36);
        },
        k =>
        {
            k.Trail(34, -34, 4, 12, 16, Palette.Sun);
            k.Figure(36, -36, 24, () => k.Ball(0, 0, 46, Palette.Coal));
            k.Figure(-10, 24, 78, () => k.Lid(Palette.Red), -8);
        },
        k =>
        {
            k.Figure(-14, 0, 84, () => k.PirateShip(Palette.Blue));
            k.Burst(6, 24, 16, Palette.Sun);
        },
    ];

    public static void Header(ArtKit k)
    {
        // Both ships are one drawing in two colours; the flip mirrors this one, so that they
        // oppose each other across the ball and its trail.
        k.Figure(56, -8, 92, () => k.PirateShip(Palette.Blue), flip: true);
        k.Figure(-54, -4, 98, () => k.PirateShip(Palette.Red));
        k.Trail(18, -28, -6, 18, 20, Palette.Sun);
        k.Figure(20, -30, 24, () => k.Ball(0, 0, 46, Palette.Coal));
        k.Figure(-8, 26, 70, () => k.Lid(Palette.Red), -6);
    }
}
