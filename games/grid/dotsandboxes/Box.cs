namespace Harrowmint.NPlayers.DotsBoxes;

/// <summary>A box with its four sides; whoever draws the last one takes it.</summary>
public sealed class Box
{
    internal Box(int rowId, int columnId, params Line[] sides)
    {
        RowId = rowId;
        ColumnId = columnId;
        Sides = sides;
        foreach (Line side in sides) side.Border(this);
    }

    public int RowId { get; }

    public int ColumnId { get; }

    public IReadOnlyList<Line> Sides { get; }

    public int NumberOfLinesCompleted => Sides.Count(side => side.IsDrawn);

    public bool IsCompleted => NumberOfLinesCompleted == Sides.Count;
}
