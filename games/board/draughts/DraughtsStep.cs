using Doravix.Games.Board;

namespace Harrowmint.Doravix.Dama;

/// <summary>What a step did: the cell of a captured piece, a crowning, and whether the same piece must capture again.</summary>
public readonly record struct DraughtsStep(Cell? Captured, bool IsCrowned, bool ChainContinues);
