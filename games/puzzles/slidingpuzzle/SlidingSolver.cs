namespace Harrowmint.Doravix.SlidingPuzzle;

/// <summary>
/// Finds a way to the solved picture as people do: one or two tiles at a time, first the upper rows, then the last two column by column. It
/// is a sure way, not the shortest.
/// </summary>
public static class SlidingSolver
{
    /// <summary>The cells to tap, each next to the gap.</summary>
    public static IReadOnlyList<int> Solve(SlidingBoard board)
    {
        int count = board.size * board.size;
        int[] cells = [.. Enumerable.Range(0, count).Select(cell => board[cell])];
        var taps = new List<int>();
        var done = new HashSet<int>();
        foreach (int[] tiles in Stages(board.size))
        {
            foreach (int cell in Search(cells, tiles, done, board.size))
            {
                int gap = Array.IndexOf(cells, count - 1);
                (cells[gap], cells[cell]) = (cells[cell], cells[gap]);
                taps.Add(cell);
            }
            done.UnionWith(tiles);
        }
        return taps;
    }

    /// <summary>Tiles that come home together. The two that end a row or a column need each other's room.</summary>
    private static IEnumerable<int[]> Stages(int size)
    {
        for (int row = 0; row < size - 2; row++)
        {
            for (int column = 0; column < size - 2; column++) yield return [row * size + column];
            yield return [row * size + size - 2, row * size + size - 1];
        }
        int upper = (size - 2) * size, lower = upper + size;
        for (int column = 0; column < size - 2; column++) yield return [upper + column, lower + column];
        yield return [upper + size - 2, upper + size - 1, lower + size - 2];
    }

    /// <summary>The shortest way for these tiles, whatever becomes of the others that may still move.</summary>
    private static List<int> Search(int[] cells, int[] tiles, HashSet<int> done, int size)
    {
        int[] start = [.. tiles.Select(tile => Array.IndexOf(cells, tile)), Array.IndexOf(cells, cells.Length - 1)];
        var cameFrom = new Dictionary<long, (long Before, int Cell)> { [Key(start)] = (-1, -1) };
        var open = new Queue<int[]>([start]);
        while (open.TryDequeue(out int[]? now))
        {
            long key = Key(now);
            if (now.AsSpan(0, tiles.Length).SequenceEqual(tiles)) return Way(cameFrom, key);
            int gap = now[^1];
            foreach (int step in new[] { 1, -1, size, -size })
            {
                int cell = gap + step;
                if (cell < 0 || cell >= cells.Length || done.Contains(cell) || (Math.Abs(step) == 1 && cell / size != gap / size)) continue;
                int[] next = [.. now.Select(place => place == cell ? gap : place)];
                next[^1] = cell;
                if (cameFrom.TryAdd(Key(next), (key, cell))) open.Enqueue(next);
            }
        }
        throw new ArgumentException("These tiles cannot come home.");
    }

    private static List<int> Way(Dictionary<long, (long Before, int Cell)> cameFrom, long key)
    {
        var way = new List<int>();
        for ((long before, int cell) = cameFrom[key]; cell >= 0; (before, cell) = cameFrom[before]) way.Add(cell);
        way.Reverse();
        return way;
    }

    private static long Key(int[] places) => places.Aggregate(0L, (key, place) => key * 64 + place);
}
