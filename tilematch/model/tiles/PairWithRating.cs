namespace Quillster.Mahjong.Game.Model.Tiles;

public sealed record PairWithRating(PairTile pairTile1, PairTile pairTile2, int rating)
{
    /// <summary>Rates a pair for being changed: partners first, then a pair that is half free, then high layers.</summary>
    public static PairWithRating Rate(PairTile tile1, PairTile tile2)
    {
        int rating = tile1.layer!.index + tile2.layer!.index;
        if (tile1.partnerId >= 0 && tile1.partnerId == tile2.partnerId)
            rating += 100;
        if (tile1.isAccessible != tile2.isAccessible)
            rating += 100;
        else if (tile1.isAccessible)
            rating += 10;
        return new(tile1, tile2, rating);
    }
}
