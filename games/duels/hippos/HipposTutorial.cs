/*
 * Draws the pictures that explain the hippo game. Each step is a lambda that places its figures on
 * the ArtKit it is given, so building the list draws nothing; a step draws when it is called with
 * a kit. Header draws the card in the same way.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.HippoPool;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class HipposTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-34, 6, 56, () => k.HippoAbove(Giocatore.ROSSO, Mood.Angry, isOpen: true), 90);
            k.Figure(40, 6, 24, () => k.PoolBall(Giocatore.ROSSO));
            k.Tap(-46, 26, 38);
        },
        k =>
        {
            foreach ((Giocatore side, int x) in new[] { (Giocatore.ROSSO, -40), (Giocatore.BLU, 40) })
            {
                k.Figure(x, 12, 50, () => k.HippoAbove(side, Mood.Joy, cheeks: 1));
                k.Figure(x, -34, 20, () => k.PoolBall(side));
            }
        },
        k =>
        {
            // The step before gives each hippo a ball of its own colour; here the red one is dizzy
            // and greenish beside a blue ball.
            k.Figure(-14, 10, 62, () => k.HippoAbove(Giocatore.ROSSO, Mood.Dizzy, cheeks: .6f, face: Palette.Lime.Mix(Palette.Green, .45f)));
            k.Figure(34, -24, 26, () => k.PoolBall(Giocatore.BLU));
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(-52, 18, 82, () => k.HippoAbove(Giocatore.ROSSO, Mood.Angry, isOpen: true), 74);
        k.Figure(54, 18, 82, () => k.HippoAbove(Giocatore.BLU, Mood.Shocked), -74);
        k.Figure(2, 14, 28, () => k.PoolBall(Giocatore.ROSSO));
        k.Figure(8, -34, 28, () => k.PoolBall(Giocatore.BLU));
    }
}
