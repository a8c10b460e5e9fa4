/*
 * Draws the card and the steps of the tutorial as functions that paint on an ArtKit. Each picture
 * puts a trunk from the shared Trunk helper down first and the figures after it, so the figures
 * lie on top.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Lumberjack;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class LumberjackTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            // The first number is the trunk's place, the others its branches: a bare trunk of
            // three pieces at 26.
            Trunk(k, 26, 0, 0, 0);
            k.Figure(-16, 22, 54, () => k.Lumberjack(Giocatore.ROSSO, Mood.Happy, Stance.Struck));
            k.Tap(-56, 12, 36);
        },
        k =>
        {
            Trunk(k, 0, 0, -1, 0);
            k.Figure(42, 20, 56, () => k.Lumberjack(Giocatore.ROSSO, Mood.Happy, Stance.Ready), flip: true);
            k.Arrow(-40, 30, -18, 30, Palette.Cream);
        },
        k =>
        {
            // The branch lands at 10 - 38 = -28, close over the figure at -36 that it has hit.
            Trunk(k, 10, 0, -1, 0);
            k.Burst(-36, -8, 15, Palette.Sun);
            k.Figure(-36, 22, 54, () => k.Lumberjack(Giocatore.ROSSO, Mood.Dizzy, Stance.Startled), -13);
        },
    ];

    public static void Header(ArtKit k)
    {
        Trunk(k, 0, 0, 1, -1);
        k.Figure(-46, 4, 92, () => k.Lumberjack(Giocatore.ROSSO, Mood.Cheeky, Stance.Struck));
        k.Figure(46, 4, 92, () => k.Lumberjack(Giocatore.BLU, Mood.Happy, Stance.Ready), flip: true);
    }

    /// <summary>Pieces from the ground up, with a branch on the left (-1), on the right (1) or none.</summary>
    private static void Trunk(ArtKit k, float x, params int[] branches)
    {
        for (int i = 0; i < branches.Length; i++)
        {
            // Y grows downwards, so each piece further up takes 31 off: 34, 3, -28.
            float y = 34 - i * 31;
            int side = branches[i];
            // The bough goes first, so that the log covers its inner end.
            if (side != 0) k.Figure(x + side * 38, y, 52, k.Bough, flip: side < 0, line: 3);
            k.Figure(x, y, 42, k.DrawLog, line: 3);
        }
    }
}
