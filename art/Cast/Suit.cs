namespace Doravix.Art;

/// <summary>The suits of playing cards.</summary>
public enum Suit { Clubs, Diamonds, Hearts, Spades }
