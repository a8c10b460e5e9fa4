/*
 * Holds the tutorial as a list of drawing steps, each a function that paints one picture with the
 * ArtKit it is given. In order they show a finger dragging the ball, a throw at the blue mouth,
 * and the number of baskets that wins.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Basket;

/// <summary>The game in three pictures.</summary>
internal static class BasketballTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Trail(8, -14, -42, 26, 40, Palette.Red, .6f);
            k.Figure(12, -16, 62, k.DrawBall);
            k.Tap(14, 14, 44);
        },
        k =>
        {
            k.Figure(48, -14, 84, () => k.DrawMouth(Palette.Blue, Mood.Shocked));
            k.Trail(-12, -4, -72, 34, 28, Palette.Red, .6f);
            k.Figure(-14, -4, 42, k.DrawBall);
            k.Arrow(4, -8, 20, -12);
        },
        k =>
        {
            k.Figure(0, -10, 70, () => k.DrawMouth(Palette.Blue, Mood.Dizzy));
            // Subtracting half of the last index centres the row for any count: five balls stand
            // at -48, -24, 0, 24 and 48.
            for (int i = 0; i < BasketballTemplate.Baskets; i++) k.Figure((i - (BasketballTemplate.Baskets - 1) / 2f) * 24, 38, 22, k.DrawBall);
        },
    ];
}
