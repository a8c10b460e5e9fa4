/*
 * Holds the pinball tutorial as a list of drawing callbacks, one for each picture, which paint
 * onto the ArtKit they are given. The callbacks keep no state between calls, so a step can be
 * drawn again.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pinball;

/// <summary>The game in three pictures.</summary>
internal static class PinballTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.DrawTeam(0, 34, Palette.Red, Mood.Happy, 12);
            k.Trail(26, -26, 24, 6, 20, Palette.Sun);
            k.Figure(26, -28, 26, k.DrawBall);
            k.Tap(54, 22, 36);
        },
        k =>
        {
            // The point 0, -30 goes both to Opposite and to the team inside it, so move the two
            // together.
            k.Opposite(0, -30, () => k.DrawTeam(0, -30, Palette.Blue, Mood.Dizzy, -14));
            k.Trail(0, 14, 14, 50, 22, Palette.Sun);
            k.Figure(0, 12, 28, k.DrawBall);
        },
        k =>
        {
            k.Figure(-26, 0, 82, () => k.Ghost(mood: Mood.Angry));
            k.Burst(18, -4, 20, Palette.Sun);
            k.Figure(34, -8, 28, k.DrawBall);
            k.Arrow(50, -12, 72, -20);
        },
    ];
}
