namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>One cell of the board. Column 0 is on the left, row 0 at the bottom.</summary>
public sealed class Slot(int x, int y)
{
    public (int x, int y) position { get; } = (x, y);

    /// <summary>No placed tile lies here.</summary>
    public bool isFree { get; private set; } = true;

    /// <summary>Closed from the start: it takes no tile, is never cleared, and counts as filled.</summary>
    public bool isBlocked { get; private set; }

    public bool IsFree() => isFree && !isBlocked;
    public void SetBlocked() => isBlocked = true;

    public void SetOccupied(bool state)
    {
        if (!isBlocked) isFree = !state;
    }
}
