namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>Gives a lonely free tile a partner by turning another lonely one into a wildcard.</summary>
public sealed class LevelUnsolvableWildcardsReplacer(Level level)
{
    /// <summary>Prepares the next replacement; none when there is nothing to replace.</summary>
    public TileReplacer? ReplaceNext()
    {
        List<PairTile> lonelyTiles = LonelyTilesFinder.FindLonelyTiles(level);
        if (lonelyTiles.Count < 2)
            return null;
        ListUtil.RemoveRandomItem(lonelyTiles);
        lonelyTiles.RemoveAll(tile => !LonelyTilesFinder.IsReplaceablePairTile(tile));
        if (lonelyTiles.Count == 0)
            return null;

        int number = ModelHost.Current.NextNumber("UNSOLVABLE_WILDCARDS_REPLACER_TILE");
        var wildcard = new WildcardTile { level = level, name = $"UNSOLVABLE_WILDCARDS_REPLACER_TILE_{number}" };
        return new(ListUtil.GetRandomItem(lonelyTiles), wildcard);
    }
}
