/*
 * Draws the three steps that explain the hammer duel: a tap on the swinging dial, the hammer
 * sending red's capsule up, and two tickets whose higher number wins. Each step is a delegate that
 * paints only when it is invoked with an ArtKit, later calls lying over earlier ones.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.HammerHit;

internal static class HighStrikerTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.At(-14, 0, 66, () => HighStrikerArt.Dial.Draw(k));
            k.At(-14, -2, 62, () => HighStrikerArt.Pendulum.Draw(k));
            k.Tap(40, 6, 44);
        },
        k =>
        {
            k.At(32, 28, 50, () => HighStrikerArt.Pad.Draw(k));
            k.At(32, -14, 44, () => HighStrikerArt.Pill(Giocatore.ROSSO, Mood.Joy).Draw(k));
            // Up is negative y here, so this arrow climbs from 20 to -34.
            k.Arrow(58, 20, 58, -34);
            k.At(-22, 6, 82, () => HighStrikerArt.Hammer(Giocatore.ROSSO).Draw(k));
        },
        k =>
        {
            k.At(-34, 0, 70, () => HighStrikerArt.Ticket.Draw(k));
            k.At(34, 0, 70, () => HighStrikerArt.Ticket.Draw(k));
            k.Text("97", -34, 0, 24, Palette.Red, bold: true);
            k.Text("84", 34, 0, 24, Palette.Blue, bold: true);
            k.Figure(-34, -32, 30, () => k.Crown());
        },
    ];
}
