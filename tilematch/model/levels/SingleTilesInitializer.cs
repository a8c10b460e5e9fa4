namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>
/// Chooses which pair tiles become single tiles: those that lost their partners, or whole pairs. It only
/// prepares the replacements; the caller carries them out.
/// </summary>
public sealed class SingleTilesInitializer(Level level, IEnumerable<Tile> lowPrioTiles)
{
    private const int LAST_LEVEL_WITHOUT_COUNTERS = 46;
    private const int LOW_PRIO_RATING = -1;

    private readonly HashSet<Tile> lowPrioTiles = [.. lowPrioTiles];

    /// <summary>One replacement for each group of matching tiles whose solves do not pair up.</summary>
    public List<TileReplacer> SpawnSingleTiles()
    {
        var replacers = new List<TileReplacer>();
        foreach (IGrouping<string, PairTile> group in GroupShuffled<PairTile>([]))
        {
            if (GetTileWithoutPartnerDeep(group) is not { } tile)
                continue;
            ModelLog.Debug($"=> Single tile: {tile}");
            replacers.Add(GetTileReplacer(tile));
        }
        return replacers;
    }

    public List<TileReplacer> SpawnSingleTiles(IEnumerable<Tile> tilesToReplace) => [.. tilesToReplace.Select(GetTileReplacer)];

    /// <summary>Splits the pairs best suited, until <paramref name="count"/> (an even number) or the pairs are used up.</summary>
    public List<TileReplacer> SpawnRandomSingleTiles(int count, IReadOnlyCollection<Tile> excludedTiles)
    {
        if (count % 2 != 0)
            throw new ArgumentException("count must be even!");
        if (count == 0)
            return [];

        var pairs = new List<PairWithRating>();
        foreach (IGrouping<string, IconTile> group in GroupShuffled<IconTile>(excludedTiles))
        {
            List<IconTile> ordered = Order(group, true);
            if (ordered.Count < 2)
            {
                ModelLog.Warning(FormattableString.Invariant(
                    $"SpawnRandomSingleTiles: Only {ordered.Count} icon tiles. level={level.number}"));
                continue;
            }
            pairs.Add(new(ordered[^1], ordered[^2], GetTileRating(ordered[^1], true) + GetTileRating(ordered[^2], true)));
        }
        return SpawnSingleTiles(pairs.OrderByDescending(pair => pair.rating).Take(count / 2)
            .SelectMany(pair => new Tile[] { pair.pairTile1, pair.pairTile2 }));
    }

    public TileReplacer GetTileReplacer(Tile tile)
    {
        var singleTile = new SingleTile
        {
            level = level,
            originalTile = tile,
            hasCounter = level.number > LAST_LEVEL_WITHOUT_COUNTERS,
        };
        if (tile.addOn is FogAddOn)
        {
            tile.addOn.CopyTo(singleTile);
            ModelLog.Debug("Added FogAddOn to SingleTile");
        }
        return new(tile, singleTile);
    }

    /// <summary>
    /// How well a tile is suited. Tiles blocked on both sides come first. Of the others, every second square of
    /// the board prefers hidden tiles, so that not all of them are solved at once.
    /// </summary>
    public int GetTileRating(PairTile pairTile, bool disableInstantSolve)
    {
        if (lowPrioTiles.Contains(pairTile) || pairTile is KeyTile or MovesChangerTile { movesModifier: < 0 })
            return LOW_PRIO_RATING;

        bool blocked = pairTile.isBlockedLeft && pairTile.isBlockedRight;
        bool isOddSquare = (pairTile.x / Level.TILE_SIZE + pairTile.y / Level.TILE_SIZE) % 2 != 0;
        return (disableInstantSolve || isOddSquare, blocked, pairTile.isFullyVisible) switch
        {
            (_, true, true) => 3,
            (true, true, false) => 2,
            (true, false, true) => 0,
            (true, false, false) => 1,
            (false, true, false) => 1,
            (false, false, true) => 2,
            (false, false, false) => 0,
        };
    }

    /// <summary>Lets the group's solves cancel each other out and returns the last tile when some are left.</summary>
    private PairTile? GetTileWithoutPartnerDeep(IEnumerable<PairTile> group)
    {
        List<PairTile> ordered = Order(group, false);
        int open = 0;
        foreach (PairTile tile in ordered)
            open = Math.Abs(open - tile.requiredSolveCount);
        if (open == 0)
            return null;
        ModelLog.Debug(ListUtil.ToString(ordered));
        return ordered[^1];
    }

    /// <summary>Of a group with an odd number of tiles, the one least suited whose own partner is gone.</summary>
    public PairTile? GetTileWithoutPartner(IReadOnlyCollection<PairTile> group) => group.Count % 2 == 0
        ? null
        : group.Where(tile => tile.partnerId >= 0).GroupBy(tile => tile.partnerId).Where(partners => partners.Count() % 2 != 0)
            .Select(partners => partners.MinBy(tile => GetTileRating(tile, false))!).MinBy(tile => GetTileRating(tile, false));

    private List<T> Order<T>(IEnumerable<T> group, bool disableInstantSolve) where T : PairTile =>
        [.. group.OrderByDescending(tile => tile.requiredSolveCount).ThenBy(tile => GetTileRating(tile, disableInstantSolve))];

    private IEnumerable<IGrouping<string, T>> GroupShuffled<T>(IReadOnlyCollection<Tile> excludedTiles) where T : PairTile
    {
        List<T> tiles = [.. level.remainingTiles.OfType<T>().Where(tile => !excludedTiles.Contains(tile))];
        ListUtil.Shuffle(tiles);
        return tiles.GroupBy(tile => tile.pairId);
    }
}
