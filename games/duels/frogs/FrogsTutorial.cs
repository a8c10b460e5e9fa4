/*
 * Draws the header card and the three tutorial steps, which FrogsGame hands to the engine. Each
 * entry is a function that paints on the kit it is given, so nothing is drawn when the list is
 * made. The steps go from a jump between pads, over what the insects are worth, to two frogs that
 * collide.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Rane;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class FrogsTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-44, 8, 62, () => k.LilyPad(0), 60);
            k.Figure(46, 8, 62, () => k.LilyPad(2));
            k.Figure(-44, 6, 52, () => k.FrogAbove(Giocatore.ROSSO, Mood.Happy), 90);
            k.Arrow(-12, 6, 18, 6);
            k.Tap(-44, 32, 36);
        },
        k =>
        {
            // The numbers are plain text and must match FlyPoints and DragonflyPoints in Rana,
            // which set the real score.
            k.Figure(-42, 0, 44, () => k.Fly());
            k.Text("1", -42, 36, 24, Palette.White, bold: true);
            k.Figure(38, -6, 66, () => k.Dragonfly(null, Palette.Sun));
            k.Text("5", 38, 36, 24, Palette.White, bold: true);
        },
        k =>
        {
            k.Burst(0, 0, 24, Palette.Sun);
            k.Figure(-34, 0, 58, () => k.FrogAbove(Giocatore.ROSSO, Mood.Shocked, .5f, 14), 90);
            k.Figure(34, 0, 58, () => k.FrogAbove(Giocatore.BLU, Mood.Shocked, .5f, 14), -90);
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(-62, 34, 84, () => k.LilyPad(0), 40);
        k.Figure(66, 36, 84, () => k.LilyPad(2), -100);
        k.Figure(-44, 6, 98, () => k.FrogAbove(Giocatore.ROSSO, Mood.Happy, 1), 58);
        k.Figure(50, 10, 92, () => k.FrogAbove(Giocatore.BLU, Mood.Shocked, .5f, 10), -58);
        k.Figure(4, -32, 40, () => k.Fly(1, Mood.Shocked));
    }
}
