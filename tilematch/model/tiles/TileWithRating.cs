/*
 * Couples a tile with its rating; Compare sorts lowest rating first.
 */
namespace Quillster.Mahjong.Game.Model.Tiles;

public readonly record struct TileWithRating(Tile tile, int rating)
{
    public static int Compare(TileWithRating a, TileWithRating b) => a.rating.CompareTo(b.rating);
}
