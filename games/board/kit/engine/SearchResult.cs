namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>The chosen move, the depth of the last complete iteration, and the move's score for the side that plays it.</summary>
public readonly record struct SearchResult(ushort Move, int Depth, long ElapsedMilliseconds, int Score);
