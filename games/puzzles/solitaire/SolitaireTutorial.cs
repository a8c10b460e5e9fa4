/*
 * Holds the drawings that teach the game, in the order of the list: a red eight goes on a black
 * nine, a foundation grows from the ace, a card is turned from the face-down stock, and a king
 * fills an empty column.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Solitaire;

/// <summary>The game in four pictures.</summary>
internal static class SolitaireTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            SolitaireArt.Card(k, new(9, Suit.CLUBS), -30, -4, 72);
            // Drawn after the nine, so that it lies on top.
            SolitaireArt.Card(k, new(8, Suit.HEARTS), 34, 6, 72, 6);
            k.Arrow(16, -30, -14, -8, width: 5);
        },
        k =>
        {
            // Ace, two and three stand at -42, 0 and 42, turned by -6, 0 and 6.
            for (int i = 0; i < 3; i++) SolitaireArt.Card(k, new(1 + i, Suit.SPADES), -42 + i * 42, 0, 70, i * 6 - 6);
        },
        k =>
        {
            k.At(34, 0, 36, () => SolitaireArt.Back.Draw(k));
            SolitaireArt.Card(k, new(5, Suit.DIAMONDS), -34, 0, 72);
            k.Tap(38, 8, 32);
        },
        k =>
        {
            k.At(0, 0, 36, () => SolitaireArt.Slot.Draw(k));
            SolitaireArt.Card(k, new(CardInfo.KING, Suit.SPADES), 8, -6, 72, 8);
        },
    ];
}
