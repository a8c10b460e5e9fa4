namespace Doravix.TileLevels;

/// <summary>Where a tile stands on its layer: its top-left cell. A tile covers two by two cells.</summary>
internal readonly record struct TileSpot(int X, int Y);
