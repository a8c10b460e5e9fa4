/*
 * Draws the tutorial as a list of three pictures, each a function that paints on the ArtKit it is
 * given: tapping the button, pushing blue back, and the coins for a won match. Nothing is kept
 * between the steps.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Sumo;

/// <summary>The game in three pictures.</summary>
internal static class SumoTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-34, -2, 92, () => k.Sumo(Palette.Red), 6);
            k.Figure(34, 8, 54, () =>
            {
                k.Body(Shape.Circle(0, 0, 47), Palette.Red, 9);
                k.Stroke(Shape.Circle(0, -4, 34), Palette.Red.Tint(.4f), 4);
            });
            k.Tap(34, 6, 44);
        },
        k =>
        {
            k.Figure(0, 0, 100, () => k.Body(Shape.Limb(6, 16, -50, 24, -16, 26, 16, 20, 50), Palette.Cream, 2));
            k.Figure(48, 2, 74, () => k.Sumo(Palette.Blue), 24, flip: true);
            k.Figure(-26, 2, 90, () => k.Sumo(Palette.Red), 10);
            k.Arrow(-24, -41, 46, -41);
        },
        k =>
        {
            k.Figure(0, -6, 90, () => k.Sumo(Palette.Red));
            // Taking 1 from i centres three coins, at -30, 0 and 30.
            for (int i = 0; i < SumoTemplate.BoutsToWin; i++) k.Figure((i - 1) * 30, 36, 30, () => k.Coin());
        },
    ];
}
