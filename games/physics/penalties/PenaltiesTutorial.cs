/*
 * Explains the game in three drawings, shot, dive and save, each a function that paints on the kit
 * it is given and keeps no state.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Rigori;

/// <summary>The game in three pictures.</summary>
internal static class PenaltiesTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(0, 18, 42, k.Football);
            // Fans out from the ball: ends at x -46, 0 and 46, and upwards, since y grows
            // downwards in drawings.
            foreach (int s in new[] { -1, 0, 1 }) k.Arrow(s * 12, -6, s * 46, -40);
            k.Tap(8, 30, 44);
        },
        k =>
        {
            k.Figure(0, 6, 84, () => k.Octopus(Palette.Blue, Mood.Cheeky, reaches: true));
            foreach (int s in new[] { -1, 1 }) k.Arrow(s * 46, 8, s * 78, 8);
        },
        k =>
        {
            k.Figure(30, 8, 80, () => k.Octopus(Palette.Blue, Mood.Shocked, reaches: true), 20);
            k.Trail(-38, -18, 0, 44, 26, Palette.Sun, .7f);
            k.Figure(-40, -20, 40, k.Football);
        },
    ];
}
