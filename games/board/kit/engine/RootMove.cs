namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>A move of the position that is searched, with what the search thinks of it.</summary>
public readonly record struct RootMove(ushort Move, int Score);
