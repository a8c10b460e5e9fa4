using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Doravix.TapLevels;

/// <summary>Lays a storey of tiles on the one below, so that every tile rests on tiles with all of its area.</summary>
internal static class Storey
{
    private const int Columns = Level.WIDTH * Level.TILE_SIZE;
    private const int Rows = Level.HEIGHT * Level.TILE_SIZE;

    /// <param name="below">The storey that carries the new one.</param>
    /// <param name="up">Half-cells by which the rows are shifted against the rows below: 0 or 1.</param>
    /// <param name="inset">Half-cells that stay free at both ends of every row.</param>
    public static List<Spot> Pack(IReadOnlyCollection<Spot> below, int up, int inset)
    {
        var covered = new bool[Columns, Rows];
        foreach (var (x, y) in below)
            covered[x, y] = covered[x + 1, y] = covered[x, y + 1] = covered[x + 1, y + 1] = true;

        List<Spot> spots = [];
        for (var y = (below.First().Y + up) % Level.TILE_SIZE; y + 1 < Rows; y += Level.TILE_SIZE)
        {
            var start = 0;
            for (var x = 0; x <= Columns; x++)
            {
                if (x < Columns && covered[x, y] && covered[x, y + 1])
                    continue;
                PackRun(spots, start + inset, x - inset, y);
                start = x + 1;
            }
        }

        return spots;
    }

    /// <summary>The storey supports all four half-cells of a tile at the spot.</summary>
    public static bool Carries(IReadOnlyCollection<Spot> storey, Spot spot)
    {
        // Tiles of a storey do not overlap, so the areas they share with the spot add up.
        var area = storey.Sum(tile => Overlap(tile.X, spot.X) * Overlap(tile.Y, spot.Y));
        return area == Level.TILE_SIZE * Level.TILE_SIZE;

        static int Overlap(int a, int b) => Math.Max(0, Level.TILE_SIZE - Math.Abs(a - b));
    }

    /// <summary>Runs left of the middle are filled from the left, the others from the right: symmetry survives.</summary>
    private static void PackRun(List<Spot> spots, int start, int end, int y)
    {
        var count = (end - start) / Level.TILE_SIZE;
        if (start + end > Columns)
            start = end - (count * Level.TILE_SIZE);
        for (var i = 0; i < count; i++)
            spots.Add(new(start + (i * Level.TILE_SIZE), y));
    }
}
