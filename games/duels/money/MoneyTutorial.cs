/*
 * Draws the game's card and its three steps with the same safes, coins and notes as MoneyArt. Each
 * step is a lambda that gets an ArtKit and keeps no state, so it can be drawn again at will.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Rubasoldi;

/// <summary>The game in pictures: its card, and the steps that explain it.</summary>
internal static class MoneyTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            // A safe is 206 wide at its own scale, so it asks for more reach than a coin or a note
            // does.
            k.Figure(0, 26, 38, () => k.SafeWithEyes(Giocatore.ROSSO, Mood.Joy), reach: 150);
            k.Figure(-34, -24, 30, () => k.Coin());
            k.Arrow(-22, -12, -4, 8);
        },
        k =>
        {
            k.Figure(-38, 0, 38, () => k.Coin());
            k.Figure(32, 0, 66, () => k.Note());
        },
        k =>
        {
            // The two halves lean apart by 12 degrees each, to show a note that has torn.
            k.Figure(-30, -6, 72, () => k.Note(Mood.Sad, -1), -12);
            k.Figure(30, 6, 72, () => k.Note(Mood.Sad, 1), 12);
        },
    ];

    public static void Header(ArtKit k)
    {
        k.Figure(-44, 14, 62, () => k.SafeWithEyes(Giocatore.ROSSO, Mood.Cheeky), -6, reach: 150);
        k.Figure(48, -22, 54, () => k.SafeWithEyes(Giocatore.BLU, Mood.Angry), 6, reach: 150);
        k.Figure(14, 2, 76, () => k.Note(Mood.Shocked), -24);
        k.Figure(-24, -34, 30, () => k.Coin());
    }
}
