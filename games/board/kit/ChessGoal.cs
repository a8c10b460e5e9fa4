namespace Doravix.Games.Board;

/// <summary>A cell that a chess piece could go to.</summary>
/// <param name="Takes">It takes something with that.</param>
/// <param name="IsAllowed">False where only the rules forbid it.</param>
public readonly record struct ChessGoal(Cell To, bool Takes, bool IsAllowed = true);
