using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Doravix.TapLevels;

/// <summary>
/// Plays a dealt level the way an ordinary player does: finishes triples, collects what already lies in the stack,
/// likes to uncover something useful, and plans no further than one tap.
/// </summary>
internal sealed class Player
{
    private readonly Tile[] tiles;
    private readonly int[][] below;
    private readonly int[] coversCount;
    private readonly Random random;

    public Player(Level level, Random random)
    {
        this.random = random;
        tiles = [.. level.allTiles];
        coversCount = new int[tiles.Length];
        below = new int[tiles.Length][];
        for (var i = 0; i < tiles.Length; i++)
        {
            below[i] = [.. Enumerable.Range(0, tiles.Length).Where(j => Covers(tiles[i], tiles[j]))];
            foreach (var j in below[i])
                coversCount[j]++;
        }
    }

    /// <summary>Plays once from the start.</summary>
    public bool Wins()
    {
        var covers = (int[])coversCount.Clone();
        var maxIcon = tiles.Max(tile => tile.iconNumber);
        var free = new int[maxIcon + 1];
        var stacked = new int[maxIcon + 1];
        List<int> open = [];
        for (var i = 0; i < tiles.Length; i++)
        {
            if (covers[i] == 0)
                Open(i);
        }

        var unmatched = 0;
        for (var left = tiles.Length; left > 0; left--)
        {
            if (unmatched == LevelStack.SIZE)
                return false;
            var index = Choose(open, covers, free, stacked);
            var tile = open[index];
            open.RemoveAt(index);
            var icon = tiles[tile].iconNumber;
            free[icon]--;
            unmatched++;
            if (++stacked[icon] == 3)
            {
                stacked[icon] = 0;
                unmatched -= 3;
            }

            foreach (var lower in below[tile])
            {
                if (--covers[lower] == 0)
                    Open(lower);
            }
        }

        return true;

        void Open(int tile)
        {
            open.Add(tile);
            free[tiles[tile].iconNumber]++;
        }
    }

    private static bool Covers(Tile upper, Tile lower) =>
        upper.layer!.index > lower.layer!.index
        && Math.Abs(upper.x - lower.x) < Level.TILE_SIZE
        && Math.Abs(upper.y - lower.y) < Level.TILE_SIZE;

    private int Choose(List<int> open, int[] covers, int[] free, int[] stacked)
    {
        var (best, bestValue) = (0, -1.0);
        for (var i = 0; i < open.Count; i++)
        {
            var icon = tiles[open[i]].iconNumber;
            var value = (3 * stacked[icon]) + free[icon] + random.NextDouble();
            if (stacked[icon] + free[icon] >= 3)
                value += 10;
            foreach (var lower in below[open[i]])
            {
                // Layers are shifted by half a tile, so what comes free next can be seen already.
                var lowerIcon = tiles[lower].iconNumber;
                if (covers[lower] == 1)
                    value += stacked[lowerIcon] > 0 || lowerIcon == icon ? 2 : 0.7;
            }

            if (value > bestValue)
                (best, bestValue) = (i, value);
        }

        return best;
    }
}
