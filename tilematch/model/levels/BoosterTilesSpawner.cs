namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>Turns pairs of plain tiles into booster pairs, at most as many per level as the booster has levels.</summary>
public sealed class BoosterTilesSpawner(Level level)
{
    public int spawnedCount { get; private set; }

    /// <summary>Prepares one booster pair, on the given two tiles or on the best two. The caller carries it out.</summary>
    public List<TileReplacer> Spawn(Booster? booster, Tile[]? targetTiles)
    {
        if (booster is null)
        {
            ModelLog.Debug("No booster to spawn");
            return [];
        }
        if (spawnedCount >= level.userBoosterLevel)
        {
            ModelLog.Debug("All booster tiles where spawned");
            return [];
        }
        targetTiles ??= ChooseTargets();
        if (targetTiles is null)
        {
            ModelLog.Debug("No more tiles to spawn booster");
            return [];
        }

        int partnerId = level.GetNextPartnerId();
        spawnedCount++;
        return [.. targetTiles.Select(target => new TileReplacer(target, CreateBoosterTile(booster, partnerId)))];
    }

    private static Tile CreateBoosterTile(Booster booster, int partnerId)
    {
        Tile tile = TileFactory.NewInstance(booster.spawnBoosterTileTypeName);
        tile.partnerId = partnerId;
        return tile;
    }

    private Tile[]? ChooseTargets()
    {
        PairWithRating? best = null;
        foreach (IGrouping<int, StandardTile> group in
            level.remainingTiles.OfType<StandardTile>().Where(tile => tile.addOn is null).GroupBy(tile => tile.iconNumber))
        {
            StandardTile[] tiles = [.. group];
            for (int i = 0; i < tiles.Length; i++)
            {
                for (int j = i + 1; j < tiles.Length; j++)
                {
                    PairWithRating pair = PairWithRating.Rate(tiles[i], tiles[j]);
                    if (best is null || pair.rating > best.rating)
                        best = pair;
                }
            }
        }
        return best is null ? null : [best.pairTile1, best.pairTile2];
    }
}
