/*
 * Holds a tile and a distance as one immutable value, compared by both.
 */
namespace Quillster.Mahjong.Game.Model.Tiles;

public readonly record struct TileAndDistance(Tile tile, int distance);
