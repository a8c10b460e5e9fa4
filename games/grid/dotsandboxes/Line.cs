namespace Harrowmint.NPlayers.DotsBoxes;

/// <summary>One line of the grid, with the one or two boxes it borders.</summary>
public sealed class Line(int rowId, int columnId, bool isVertical)
{
    private readonly List<Box> _boxes = [];
    private readonly List<Line> _neighbours = [];

    public int RowId => rowId;

    public int ColumnId => columnId;

    public bool IsVertical => isVertical;

    public bool IsDrawn { get; internal set; }

    public IReadOnlyList<Box> Boxes => _boxes;

    /// <summary>The other sides of the boxes it borders: where a chain may go on.</summary>
    public IReadOnlyList<Line> Neighbours => _neighbours;

    internal void Border(Box box)
    {
        _boxes.Add(box);
        _neighbours.AddRange(box.Sides.Where(side => side != this));
    }
}
