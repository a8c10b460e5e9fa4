namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>The row of slots that tapped tiles go to. Equal icons sit side by side; three of them match.</summary>
public sealed class LevelStack(Level level)
{
    /// <summary>This many unmatched tiles fill the stack.</summary>
    public const int SIZE = 7;

    private const int MATCH_SIZE = 3;

    private int stackedIndex;

    public Level level { get; } = level;

    /// <summary>In slot order. Matched tiles stay until their animation has ended and <see cref="Remove"/> is called.</summary>
    public List<Entry> entries { get; } = [];

    public IEnumerable<Tile> tiles => entries.Select(entry => entry.tile);

    public bool isFull => unmatchedCount >= SIZE;

    /// <summary>Tiles that wait for their partners.</summary>
    public int unmatchedCount
    {
        get
        {
            var count = 0;
            foreach (var entry in entries)
            {
                if (!entry.tile.solved)
                    count++;
            }

            return count;
        }
    }

    /// <summary>The next tile fills the stack whatever it is, since no two of the others are equal: no new deal can help.</summary>
    public bool isBeyondDealing =>
        unmatchedCount == SIZE - 1 && tiles.Where(tile => !tile.solved).DistinctBy(tile => tile.iconNumber).Count() == SIZE - 1;

    public bool isEmpty => entries.TrueForAll(entry => entry.tile.solved);

    /// <summary>How many tiles have ever entered the stack.</summary>
    public int useCount => stackedIndex;

    public bool notYetUsed => stackedIndex == 0;

    /// <summary>Returns the three matched tiles in slot order when the new one completed a triple.</summary>
    public List<Tile>? AddTileAndSolve(Tile newTile, int originalLayerIndex, bool allowOverProvision)
    {
        if (isFull && !allowOverProvision)
            throw new InvalidOperationException("Stack is full!");

        entries.Insert(FindSlot(newTile.iconNumber), new(newTile, originalLayerIndex, stackedIndex++));

        var equal = tiles.Where(tile => !tile.solved && tile.iconNumber == newTile.iconNumber).ToList();
        if (equal.Count != MATCH_SIZE)
            return null;
        equal.ForEach(tile => tile.solved = true);
        return equal;
    }

    /// <summary>Takes out the unmatched entry added last. Tiles in flight are passed over.</summary>
    public Entry? RemoveLastEntry()
    {
        var last = entries.Where(entry => !entry.tile.solved && !entry.tile.stacking).MaxBy(entry => entry.stackedIndex);
        if (last != null)
            entries.Remove(last);
        return last;
    }

    public void Remove(Tile tile) => entries.RemoveAll(entry => entry.tile == tile);

    public int IndexOf(Tile tile) => entries.FindIndex(entry => entry.tile == tile);

    /// <summary>Right after the first run of the same icon, otherwise the end.</summary>
    private int FindSlot(int iconNumber)
    {
        var slot = entries.FindIndex(entry => entry.tile.iconNumber == iconNumber);
        if (slot < 0)
            return entries.Count;
        while (slot < entries.Count && entries[slot].tile.iconNumber == iconNumber)
            slot++;
        return slot;
    }

    /// <param name="tile">The stacked tile.</param>
    /// <param name="originalLayerIndex">The layer that the tile came from and goes back to.</param>
    /// <param name="stackedIndex">Grows with every tile that enters the stack.</param>
    public sealed record Entry(Tile tile, int originalLayerIndex, int stackedIndex);
}
