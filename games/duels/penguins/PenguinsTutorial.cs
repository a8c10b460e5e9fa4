/*
 * Paints the header and the three steps of the explanation: walking with the stick, sliding at a
 * fish, and flapping over the hole. They use the game's own drawing code, so a change to the
 * penguin or the hole shows here as well.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pinguini;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class PenguinsTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-40, -4, 66, () => k.PenguinAbove(Giocatore.ROSSO, Mood.Happy), 55);
            k.Steer(22, 8);
        },
        k =>
        {
            // The track comes first, so that the penguin lies on top of its near end.
            k.Trail(-20, 4, -84, 4, 30, Palette.White);
            k.Figure(-20, 4, 66, () => k.PenguinAbove(Giocatore.ROSSO, Mood.Joy, wings: -1), 90);
            k.Figure(52, 2, 44, () => k.Fish(null, Mood.Shocked), flip: true);
        },
        k =>
        {
            // Painted before the penguin, which has to hang above the hole.
            k.At(0, 16, 92, () => PenguinsArt.Hole.Draw(k));
            k.Figure(0, -6, 62, () => k.PenguinAbove(Giocatore.BLU, Mood.Shocked, wings: 1));
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Trail(-46, 14, -110, 44, 44, Palette.White);
        k.Trail(50, 16, 110, 46, 44, Palette.White);
        k.Figure(-44, 12, 92, () => k.PenguinAbove(Giocatore.ROSSO, Mood.Joy, wings: -1), 64);
        k.Figure(48, 14, 88, () => k.PenguinAbove(Giocatore.BLU, Mood.Shocked, wings: 1), -62);
        k.Figure(4, -30, 48, () => k.Fish(null, Mood.Shocked), -30);
    }
}
