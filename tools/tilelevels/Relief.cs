using Quillster.Mahjong.Game.Model.Levels;

namespace Doravix.TileLevels;

/// <summary>
/// Builds a layer on top of another. Every new tile rests on tiles with its whole area, and the layer keeps
/// the symmetry of the one below.
/// </summary>
internal static class Relief
{
    /// <summary>The ways to build, by the letters that recipes are written in.</summary>
    private static readonly Dictionary<char, Func<IReadOnlyList<TileSpot>, IEnumerable<TileSpot>>> steps = new()
    {
        ['='] = below => below,
        ['n'] = Narrow,
        ['h'] = HalfRows,
        ['c'] = Core,
        ['r'] = Rim,
    };

    /// <summary>The layers of a recipe from the bottom up; none when a step finds no room.</summary>
    public static List<List<TileSpot>>? Build(IReadOnlyList<TileSpot> bottom, string recipe)
    {
        List<List<TileSpot>> layers = [[.. bottom]];
        foreach (char step in recipe)
        {
            List<TileSpot> layer = [.. steps[step](layers[^1])];
            if (layer.Count == 0)
                return null;
            layers.Add(layer);
        }
        return layers;
    }

    /// <summary>Each row loses one tile and moves by half a tile, so that its tiles lie over the joints.</summary>
    private static IEnumerable<TileSpot> Narrow(IReadOnlyList<TileSpot> below)
    {
        var spots = below.ToHashSet();
        return below.Where(spot => spots.Contains(spot with { X = spot.X + Level.TILE_SIZE })).Select(spot => spot with { X = spot.X + 1 });
    }

    /// <summary>Rows lie half a tile lower, where two rows of the layer below meet.</summary>
    private static IEnumerable<TileSpot> HalfRows(IReadOnlyList<TileSpot> below)
    {
        HashSet<TileSpot> cells = CellsOf(below);
        foreach (int y in below.Select(spot => spot.Y + 1).Distinct())
        {
            int x = 0;
            while (x < Level.WIDTH * Level.TILE_SIZE)
            {
                int start = x;
                while (cells.Contains(new(x, y)) && cells.Contains(new(x, y + 1)))
                    x++;
                foreach (TileSpot spot in Fill(start, x, y))
                    yield return spot;
                x++;
            }
        }
    }

    /// <summary>Tiles along a run of cells. An odd cell stays free towards the middle of the board, on both halves alike.</summary>
    private static IEnumerable<TileSpot> Fill(int start, int end, int y)
    {
        int count = (end - start) / Level.TILE_SIZE;
        int first = start + end < Level.WIDTH * Level.TILE_SIZE ? start : end - count * Level.TILE_SIZE;
        return Enumerable.Range(0, count).Select(i => new TileSpot(first + i * Level.TILE_SIZE, y));
    }

    /// <summary>Only the tiles that lie inside, away from every edge.</summary>
    private static IEnumerable<TileSpot> Core(IReadOnlyList<TileSpot> below)
    {
        HashSet<TileSpot> cells = CellsOf(below);
        return below.Where(spot => IsInside(spot, cells));
    }

    /// <summary>Only the tiles along the edges.</summary>
    private static IEnumerable<TileSpot> Rim(IReadOnlyList<TileSpot> below) => below.Except(Core(below));

    private static bool IsInside(TileSpot spot, HashSet<TileSpot> cells)
    {
        for (int x = spot.X - 1; x <= spot.X + Level.TILE_SIZE; x++)
        {
            for (int y = spot.Y - 1; y <= spot.Y + Level.TILE_SIZE; y++)
            {
                if (!cells.Contains(new(x, y)))
                    return false;
            }
        }
        return true;
    }

    private static HashSet<TileSpot> CellsOf(IEnumerable<TileSpot> spots) =>
        [.. spots.SelectMany(spot => new TileSpot[] { spot, new(spot.X + 1, spot.Y), new(spot.X, spot.Y + 1), new(spot.X + 1, spot.Y + 1) })];
}
