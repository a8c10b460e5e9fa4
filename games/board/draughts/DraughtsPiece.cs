using Doravix.Games.Board;

namespace Harrowmint.Doravix.Dama;

/// <summary>What stands on a cell.</summary>
public readonly record struct DraughtsPiece(Seat Player, bool IsKing = false);
