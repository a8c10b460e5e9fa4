namespace Harrowmint.Doravix.Solitaire;

/// <param name="number">1 is the ace, 11 to 13 are jack, queen and king.</param>
/// <param name="suit">Hearts and diamonds are red, clubs and spades black.</param>
public sealed record CardInfo(int number, Suit suit)
{
    public const int ACE = 1;
    public const int KING = 13;

    /// <summary>One of the suits is red, the other black.</summary>
    public static bool OppositeSuit(Suit a, Suit b) => IsRed(a) != IsRed(b);

    public override string ToString() => $"{number} {suit}";

    public static bool IsRed(Suit suit) => suit is Suit.HEARTS or Suit.DIAMONDS;
}
