namespace Harrowmint.NPlayers.Ludo;

/// <summary>A throw together with the pawn that plays it; no pawn when none can.</summary>
public readonly record struct BotOption(int Dice, Pawn? Pawn);
