/*
 * Paints the card and the three steps with the toucans and spikes of BirdsArt, so a change to
 * those drawings shows here too. BirdsGame hands both to its Gioco, and each callback paints on
 * the kit it gets.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.HappyBirds;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class BirdsTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-20, -6, 62, () => k.Toucan(Giocatore.ROSSO, Mood.Happy, 1), -14);
            k.Tap(40, 20, 42);
        },
        k =>
        {
            k.Figure(-34, 14, 54, () => k.Toucan(Giocatore.ROSSO, Mood.Happy, 0));
            k.Arrow(-34, 40, -34, 48);
            // Half a turn hangs blue upside down and facing left, and its arrow points up, the way
            // it falls.
            k.Figure(34, -14, 54, () => k.Toucan(Giocatore.BLU, Mood.Happy, 0), 180);
            k.Arrow(34, -40, 34, -48);
        },
        k =>
        {
            // The spikes stand above and below the middle, so the arrow leads through the gap.
            foreach (int y in new[] { -34, 34 }) k.Figure(62, y, 46, k.DrawSpike);
            k.Figure(0, 0, 56, () => k.Toucan(Giocatore.ROSSO, Mood.Happy, 1));
            k.Arrow(34, 0, 62, 0);
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(92, 26, 70, k.DrawSpike);
        // The spike is drawn pointing left, so the one at the left edge is flipped to point
        // inwards.
        k.Figure(-92, -22, 70, k.DrawSpike, flip: true);
        k.Figure(-34, 10, 92, () => k.Toucan(Giocatore.ROSSO, Mood.Happy, 1), -10);
        k.Figure(44, -12, 84, () => k.Toucan(Giocatore.BLU, Mood.Shocked, 0), 170);
    }
}
