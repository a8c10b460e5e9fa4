namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>A move of the dealer: this entry of its stack onto this tile.</summary>
internal readonly record struct TilePlacement(UndealtTile target, int stackIndex);
