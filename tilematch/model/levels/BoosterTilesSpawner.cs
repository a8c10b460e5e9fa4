namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>Turns pairs of plain tiles into booster pairs, at most as many per level as the booster has levels.</summary>
public sealed class BoosterTilesSpawner(Level level)
{
    public int spawnedCount { get; private set; }

    /// <summary>There are two tiles that could become a booster pair.</summary>
    public bool hasPlace => ChooseTargets() is not null;

    /// <summary>The last pair's bomb was not thrown, so that another pair may come for it.</summary>
    public void TakeBack() => spawnedCount--;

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
        var pairs = new List<PairWithRating>();
        foreach (IGrouping<int, StandardTile> group in
            level.remainingTiles.OfType<StandardTile>().Where(tile => tile.addOn is null).GroupBy(tile => tile.iconNumber))
        {
            StandardTile[] tiles = [.. group];
            for (int i = 0; i < tiles.Length; i++)
            {
                for (int j = i + 1; j < tiles.Length; j++)
                    pairs.Add(PairWithRating.Rate(tiles[i], tiles[j]));
            }
        }
        // A reshuffle leaves booster tiles in place, so one that lies on its partner would never come off.
        return pairs.OrderByDescending(pair => pair.rating)
            .FirstOrDefault(pair => !LiesOn(pair.pairTile1, pair.pairTile2) && !LiesOn(pair.pairTile2, pair.pairTile1)) is { } best
            ? [best.pairTile1, best.pairTile2]
            : null;
    }

    /// <summary>Whether the upper tile rests on the lower one, over others too, or would once those in between are gone.</summary>
    private static bool LiesOn(Tile upper, Tile lower)
    {
        for (Layer? layer = lower.layer!.GetNext(); layer is not null && layer.index <= upper.layer!.index; layer = layer.GetNext())
        {
            for (int cell = 0; cell < Level.TILE_SIZE * Level.TILE_SIZE; cell++)
            {
                if (layer.GetTileAtPosition(lower.x + cell % Level.TILE_SIZE, lower.y + cell / Level.TILE_SIZE) is { } tile
                    && (tile == upper || LiesOn(upper, tile)))
                    return true;
            }
        }
        return false;
    }
}
