namespace Harrowmint.NPlayers.DotsBoxes;

/// <summary>One line of the grid, with the one or two boxes it borders.</summary>
public sealed class Line(int rowId, int columnId, bool isVertical)
{
    private readonly List<Box> boxes = [];
    private readonly List<Line> neighbours = [];

    public int RowId => rowId;

    public int ColumnId => columnId;

    public bool IsVertical => isVertical;

    public bool IsDrawn { get; internal set; }

    public IReadOnlyList<Box> Boxes => boxes;

    /// <summary>The other sides of the boxes it borders: where a chain may go on.</summary>
    public IReadOnlyList<Line> Neighbours => neighbours;

    internal void Border(Box box)
    {
        boxes.Add(box);
        neighbours.AddRange(box.Sides.Where(side => side != this));
    }
}
