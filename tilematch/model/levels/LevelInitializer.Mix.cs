namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>Mixing icons after the simulated solve, so that its pairs are not obvious.</summary>
public sealed partial class LevelInitializer
{
    private const int MAX_SWAP_FAILURES = 10;

    /// <summary>The bottom shuffle draws from this many of the most covered tiles.</summary>
    private const int BOTTOM_CANDIDATES = 10;

    /// <summary>The tiles whose icons may be changed.</summary>
    private List<IconTile> GetValidIconTiles(bool coveredOnly)
    {
        var valid = new List<IconTile>();
        foreach (Tile tile in level.remainingTiles)
        {
            if (tile is IconTile { iconNumber: >= 0, fixedIconNumber: false } and not MultiTile && (!coveredOnly || tile.isFullyCovered))
                valid.Add((IconTile)tile);
        }
        return valid;
    }

    /// <summary>Swaps the icon of every n-th tile with a random one. The interval follows the emptying board.</summary>
    private void ShuffleIconsRandomly(bool coveredOnly)
    {
        int initialCount = level.initialRemainingTilesCount;
        int interval = level.iconShuffleIntervalEnd + (initialCount == 0
            ? 0
            : (level.iconShuffleIntervalStart - level.iconShuffleIntervalEnd) * level.remainingTiles.Count / initialCount);
        ModelLog.Debug($"shuffleInterval = {interval}");
        if (interval <= 0)
            return;

        List<IconTile> tiles = GetValidIconTiles(coveredOnly);
        if (tiles.Count < 2)
            return;
        for (int i = 0; i < tiles.Count / interval; i++)
        {
            int index = i * interval;
            int failures = 0;
            while (!SwapIcons(tiles[index], tiles[DrawOther(tiles.Count, index)], false) && failures < MAX_SWAP_FAILURES)
            {
                failures++;
                ModelLog.Debug($"Not switching icon at shuffledCount {i} try {failures}");
            }
        }
    }

    private static int DrawOther(int count, int excluded)
    {
        int index = Random.Next(count - 1);
        return index < excluded ? index : index + 1;
    }

    /// <summary>Swaps icons among the most covered tiles.</summary>
    private void ShuffleBottom()
    {
        if (level.bottomShuffleCount <= 0)
            return;

        List<TileWithRating> tiles = RateByTilesAbove();
        tiles.Sort(TileWithRating.Compare);
        for (int i = 0; i < level.bottomShuffleCount; i++)
        {
            if (tiles.Count < 2)
            {
                ModelLog.Warning("Not enougth tiles to shuffle at bottom?!?");
                return;
            }
            var first = (IconTile)TakeFromBottom(tiles, BOTTOM_CANDIDATES).tile;
            var second = (IconTile)TakeFromBottom(tiles, BOTTOM_CANDIDATES - 1).tile;
            bool swapped = SwapIcons(first, second, false);
            ModelLog.Debug($"ShuffleBottom {(swapped ? "swapped" : "didn't swap")} {first} and {second}");
        }
    }

    private static TileWithRating TakeFromBottom(List<TileWithRating> tiles, int candidates)
    {
        int index = Random.Next(Math.Max(0, tiles.Count - candidates), tiles.Count);
        TileWithRating taken = tiles[index];
        tiles.RemoveAt(index);
        return taken;
    }

    /// <summary>Rates each icon tile by the height of the highest stack of tiles on top of it.</summary>
    private List<TileWithRating> RateByTilesAbove()
    {
        var heights = new Dictionary<Tile, int>();
        // From the top down, so that the tiles above are rated first.
        foreach (Tile tile in level.remainingTiles.OrderByDescending(tile => tile.layer!.index))
        {
            heights[tile] = tile.layer!.GetNext() is { } above
                ? 1 + TilesOver(tile, above).Select(upper => heights.GetValueOrDefault(upper)).DefaultIfEmpty().Max()
                : 0;
        }
        return [.. level.remainingTiles.OfType<IconTile>().Select(tile => new TileWithRating(tile, heights[tile]))];
    }

    /// <summary>Exchanges two icons; without <paramref name="allowTowers"/> not when equal icons would then lie on each other.</summary>
    internal static bool SwapIcons(IconTile tile1, IconTile tile2, bool allowTowers)
    {
        if (!allowTowers && (IsIconAbove(tile1, tile2.iconNumber) || IsIconAbove(tile2, tile1.iconNumber)))
            return false;
        (tile1.iconNumber, tile2.iconNumber) = (tile2.iconNumber, tile1.iconNumber);
        tile1.partnerId = -1;
        tile2.partnerId = -1;
        return true;
    }

    private static bool IsIconAbove(Tile tile, int iconNumber) =>
        tile.layer!.GetNext() is { } above && TilesOver(tile, above).Any(upper => upper is IconTile iconTile && iconTile.iconNumber == iconNumber);

    private static IEnumerable<Tile> TilesOver(Tile tile, Layer above)
    {
        for (int x = tile.x; x < tile.x + Level.TILE_SIZE; x++)
        {
            for (int y = tile.y; y < tile.y + Level.TILE_SIZE; y++)
            {
                if (above.GetTileAtPosition(x, y) is { } upper)
                    yield return upper;
            }
        }
    }
}
