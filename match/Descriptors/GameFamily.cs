namespace Harrowmint.Doravix;

/// <summary>The parts of the list, in their order. Games for one person have a part of their own at its end.</summary>
public enum GameFamily { Duels, Sports, Arcade, Board, Dice, Brain }
