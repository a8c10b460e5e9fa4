/*
 * Draws the rules on an ArtKit, with places counted from a middle of 0,0. Steps shows a pump
 * press, a ball over the net, and a stray ball sent back by the other pump; Header draws the card.
 * The list is built once, but its delegates draw anew at each call.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.WaterGame;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class PumpsTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Arrow(-52, 10, -46, -28, Palette.White);
            k.Figure(-28, -26, 26, () => k.WaterBall(Giocatore.ROSSO, Mood.Shocked), turn: 20);
            k.Figure(-40, 32, 40, k.PumpButton);
            k.Figure(40, 32, 40, k.PumpButton, flip: true);
            // The tap lies 2 to the right of the button's centre, as it does in the last step.
            k.Tap(-38, 32, 36);
        },
        k =>
        {
            // The net is drawn before the ball, so the ball covers it.
            k.Figure(0, 10, 60, () => k.Net(90, 70));
            k.Figure(0, -26, 30, () => k.WaterBall(Giocatore.ROSSO, Mood.Joy));
            k.Arrow(34, -34, 34, 6, Palette.White);
        },
        k =>
        {
            k.Figure(-14, 14, 56, () => k.Net(90, 70));
            k.Figure(20, -30, 30, () => k.WaterBall(Giocatore.ROSSO, Mood.Shocked), turn: 24);
            k.Arrow(52, -10, 40, -34, Palette.White);
            k.Figure(52, 30, 38, k.PumpButton, flip: true);
            k.Tap(54, 30, 34);
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(0, 16, 84, () => k.Net(100, 84));
        k.Figure(-56, 4, 78, () => k.WaterBall(Giocatore.ROSSO, Mood.Cheeky), turn: -10);
        k.Figure(56, 4, 78, () => k.WaterBall(Giocatore.BLU, Mood.Shocked), turn: 12);
        foreach ((float x, float y, float size) in new[] { (-14f, -36f, 12f), (10f, -44f, 17f), (22f, -26f, 9f) }) k.At(x, y, size, () => PumpsArt.Bubble.Draw(k));
    }
}
