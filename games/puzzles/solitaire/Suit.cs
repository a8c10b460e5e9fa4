/*
 * Names the four suits; their numeric order is also the foundations' order from left to right.
 */
namespace Harrowmint.Doravix.Solitaire;

public enum Suit
{
    HEARTS = 0,
    DIAMONDS = 1,
    CLUBS = 2,
    SPADES = 3,
}
