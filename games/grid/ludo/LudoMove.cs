namespace Harrowmint.NPlayers.Ludo;

/// <summary>What a move did: every square that the pawn stepped on, the pawns that it sent home, and what follows.</summary>
public sealed record LudoMove(IReadOnlyList<Square> Path, IReadOnlyList<Pawn> Killed, TurnOutcome Outcome);
