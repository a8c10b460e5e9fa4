namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>What a piece does at a place where it fits.</summary>
/// <param name="covered">The slots under the piece, in the order of its tiles.</param>
/// <param name="cleared">All slots of the columns, rows and boxes that the piece completes, each once.</param>
public sealed record Drop(IReadOnlyList<Slot> covered, IReadOnlySet<Slot> cleared)
{
    /// <summary>A single unit has this many slots.</summary>
    private const int UnitSize = BlockBoard.Size;

    public bool isCombo => cleared.Count > UnitSize;

    /// <summary>The piece's tiles that stay on the board.</summary>
    public int remainingTilesCount => covered.Count(slot => !cleared.Contains(slot));

    /// <summary>
    /// The cleared slots in the order in which they burst: first those under the piece, then outwards by their distance
    /// in steps.
    /// </summary>
    public IEnumerable<IGrouping<int, Slot>> GetWaves()
    {
        List<Slot> origins = covered.Where(cleared.Contains).ToList();
        return cleared.GroupBy(slot => origins.Min(origin => GetDistance(slot, origin))).OrderBy(wave => wave.Key);
    }

    private static int GetDistance(Slot a, Slot b) => Math.Abs(a.position.x - b.position.x) + Math.Abs(a.position.y - b.position.y);
}
