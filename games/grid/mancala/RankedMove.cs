namespace Harrowmint.NPlayers.Mancala;

/// <summary>One of blue's moves with its value for blue.</summary>
public readonly record struct RankedMove(int Pit, int Value, bool GivesExtraTurn);
