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
        below = [.. tiles.Select(upper => Enumerable.Range(0, tiles.Length).Where(lower => Covers(upper, tiles[lower])).ToArray())];
        coversCount = new int[tiles.Length];
        foreach (int lower in below.SelectMany(all => all)) coversCount[lower]++;
    }

    /// <summary>Plays once from the start.</summary>
    public bool Wins()
    {
        Round round = new(this);
        for (int left = tiles.Length; left > 0; left--)
        {
            if (round.IsLost) return false;
            round.TakeBest();
        }
        return true;
    }

    private static bool Covers(Tile upper, Tile lower) =>
        upper.layer!.index > lower.layer!.index && Math.Abs(upper.x - lower.x) < Level.TILE_SIZE && Math.Abs(upper.y - lower.y) < Level.TILE_SIZE;

    /// <summary>What lies on the table and in the stack while the level is played once.</summary>
    private sealed class Round
    {
        private const int Alike = 3;
        private readonly Player player;
        private readonly List<int> open = [];

        /// <summary>How many tiles still lie on each tile.</summary>
        private readonly int[] covers;

        /// <summary>How many tiles of each icon can be taken, and how many wait in the stack.</summary>
        private readonly int[] free, stacked;
        private int unmatched;

        public Round(Player player)
        {
            this.player = player;
            covers = [.. player.coversCount];
            int icons = player.tiles.Max(tile => tile.iconNumber) + 1;
            (free, stacked) = (new int[icons], new int[icons]);
            for (int tile = 0; tile < covers.Length; tile++)
                if (covers[tile] == 0) Open(tile);
        }

        public bool IsLost => unmatched == LevelStack.SIZE;

        public void TakeBest()
        {
            int place = FindBest(), tile = open[place];
            open.RemoveAt(place);
            Stack(IconOf(tile));
            foreach (int lower in player.below[tile])
                if (--covers[lower] == 0) Open(lower);
        }

        private int IconOf(int tile) => player.tiles[tile].iconNumber;

        private void Open(int tile)
        {
            open.Add(tile);
            free[IconOf(tile)]++;
        }

        private void Stack(int icon)
        {
            free[icon]--;
            unmatched++;
            if (++stacked[icon] < Alike) return;
            stacked[icon] = 0;
            unmatched -= Alike;
        }

        private int FindBest()
        {
            (int best, double bestValue) = (0, -1);
            for (int i = 0; i < open.Count; i++)
            {
                double value = ValueOf(open[i]);
                if (value > bestValue) (best, bestValue) = (i, value);
            }
            return best;
        }

        private double ValueOf(int tile)
        {
            int icon = IconOf(tile);
            double value = 3 * stacked[icon] + free[icon] + player.random.NextDouble();
            if (stacked[icon] + free[icon] >= Alike) value += 10;
            // Layers are shifted by half a tile, so what comes free next can be seen already.
            foreach (int lower in player.below[tile])
                if (covers[lower] == 1) value += stacked[IconOf(lower)] > 0 || IconOf(lower) == icon ? 2 : .7;
            return value;
        }
    }
}
