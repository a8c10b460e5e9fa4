/*
 * Draws three tutorial pages with the game's own art: the countdown, the choice of a button, and
 * each figure in blue beside what RPSRules.Beating gives for it in red.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.RockPaperScissors;

internal static class RockPaperScissorsTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-38, 2, 80, () => k.Hand(HandPose.Fist, Palette.Red));
            // Writes 3, 2 and 1 at x 6, 31 and 56, in sizes 34, 29 and 24.
            for (int i = 0; i < 3; i++) k.Title($"{3 - i}", 6 + i * 25, 0, 34 - i * 5, Palette.Sun);
        },
        k =>
        {
            for (int i = 0; i < 3; i++) Button(k, i * 43 - 43, -8, (RPSType)i);
            k.Tap(40, -2, 34);
        },
        k =>
        {
            for (int i = 0; i < 3; i++)
            {
                // Pairs stand around x -45, 0 and 45.
                float x = i * 45 - 45;
                k.Figure(x - 9, -12, 36, () => k.Hand(RockPaperScissorsArt.PoseOf(RPSRules.Beating((RPSType)i)), Palette.Red));
                k.Figure(x + 10, 22, 32, () => k.Hand(RockPaperScissorsArt.PoseOf((RPSType)i), Palette.Blue));
            }
        },
    ];

    private static void Button(ArtKit k, float x, float y, RPSType figure) => k.At(x, y, 42, () => RockPaperScissorsArt.Button(Giocatore.ROSSO, figure).Draw(k));
}
