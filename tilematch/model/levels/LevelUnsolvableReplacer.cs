namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>
/// Makes two lonely free tiles a pair. Where none can be replaced it prepares a partner to be dropped onto the
/// board: a replacer without an existing tile.
/// </summary>
public sealed class LevelUnsolvableReplacer(Level level)
{
    private const int MAX_TRIES = 10;

    /// <summary>Prepares the next replacement; none when there is nothing to replace.</summary>
    public TileReplacer? ReplaceNext()
    {
        List<PairTile> lonelyTiles = LonelyTilesFinder.FindLonelyTiles(level);
        if (lonelyTiles.Count == 0)
            return null;
        PairTile toCopy = ListUtil.RemoveRandomItem(lonelyTiles);
        lonelyTiles.RemoveAll(tile => !LonelyTilesFinder.IsReplaceablePairTile(tile));
        if (lonelyTiles.Count == 0)
            return SpawnPartnerPairTile(toCopy);

        Tile partner = CreatePartner(toCopy);
        partner.name = NextName();
        return new(ListUtil.GetRandomItem(lonelyTiles), partner);
    }

    /// <summary>Looks for a place where the new partner and the tile are both free. The board is left as it was.</summary>
    public TileReplacer? SpawnPartnerPairTile(PairTile pairTile)
    {
        Tile partner = CreatePartner(pairTile);
        for (int tries = 0; tries < MAX_TRIES; tries++)
        {
            if (GetRandomFloorTile() is not { } place)
                continue;
            partner.x = place.x;
            partner.y = place.y;
            partner.name = NextName();
            if (TryPlace(partner, pairTile))
                return new(null, partner);
        }
        ModelLog.Debug("Didn't find position for partner after 10 tries");
        return null;
    }

    private static string NextName()
    {
        int number = ModelHost.Current.NextNumber("UNSOLVABLE_REPLACER_TILE");
        return $"UNSOLVABLE_REPLACER_TILE_{number}";
    }

    private Tile CreatePartner(PairTile pairTile)
    {
        Tile partner = pairTile.CreatePartner(true);
        partner.level = level;
        return partner;
    }

    private FloorTile? GetRandomFloorTile()
    {
        List<FloorTile> open = level.allFloorTiles.FindAll(tile => !tile.blocked);
        return open.Count == 0 ? null : ListUtil.GetRandomItem(open);
    }

    private bool TryPlace(Tile partner, PairTile pairTile)
    {
        partner.layer = level.GetFirstEmptyLayer();
        level.allTiles.Add(partner);
        partner.FallDownAfterAdd();
        level.Validate();
        bool bothFree = partner.isAccessible && pairTile.isAccessible;
        partner.layer = null;
        level.allTiles.Remove(partner);
        level.Validate();
        return bothFree;
    }
}
