namespace Harrowmint.Doravix.Dama;

/// <summary>What stands on an occupied cell.</summary>
public readonly record struct DraughtsPiece(Player Player, bool IsKing = false);
