using Quillster.Mahjong.Game.Model.Levels;

namespace Doravix.TileLevels;

/// <summary>Where a tile stands on its layer: its top-left cell. A tile covers two by two cells.</summary>
internal readonly record struct TileSpot(int X, int Y)
{
    public bool Overlaps(TileSpot other) => Math.Abs(X - other.X) < Level.TILE_SIZE && Math.Abs(Y - other.Y) < Level.TILE_SIZE;
}
