namespace Harrowmint.NPlayers.Battleship;

/// <summary>A ship on a grid. It lies from its anchor in the direction of its heading: 0 degrees right, 90 up, 180 left, 270 down.</summary>
public sealed class Ship
{
    private readonly GridVector[] cells;
    private readonly bool[] hits;

    public Ship(ShipKind kind, int rotation, GridVector anchor)
    {
        Kind = kind;
        Rotation = rotation;
        cells = [.. CellsOf(ExtentOf(kind.Size, rotation), anchor)];
        hits = new bool[cells.Length];
    }

    public ShipKind Kind { get; }

    public int Rotation { get; }

    /// <summary>The cells covered, from the anchor outwards.</summary>
    public IReadOnlyList<GridVector> Cells => cells;

    public bool IsHorizontal => Rotation is 0 or 180;

    public int CellsHit { get; private set; }

    public int CellsLeft => cells.Length - CellsHit;

    public bool IsDestroyed => CellsLeft == 0;

    /// <summary>Size with signs: columns and rows covered, negative to the left and downwards.</summary>
    public static GridVector ExtentOf(int size, int rotation) => rotation switch
    {
        90 => new(1, size),
        180 => new(-size, 1),
        270 => new(1, -size),
        _ => new(size, 1),
    };

    /// <summary>The cells of a signed extent, beginning at the anchor.</summary>
    public static IEnumerable<GridVector> CellsOf(GridVector extent, GridVector anchor)
    {
        for (int i = 0; i < Math.Abs(extent.X); i++)
        {
            for (int j = 0; j < Math.Abs(extent.Y); j++)
            {
                yield return anchor + new GridVector(i * Math.Sign(extent.X), j * Math.Sign(extent.Y));
            }
        }
    }

    /// <summary>An intact cell of the ship beside one that was hit, the nearest to the anchor; none on an intact or sunk ship.</summary>
    public GridVector? GetCellAdjacentToHit()
    {
        for (int i = 0; i < cells.Length; i++)
        {
            if (!hits[i]) continue;
            if (i + 1 < cells.Length && !hits[i + 1]) return cells[i + 1];
            if (i > 0 && !hits[i - 1]) return cells[i - 1];
        }

        return null;
    }

    internal void Hit(GridVector cell)
    {
        hits[Array.IndexOf(cells, cell)] = true;
        CellsHit++;
    }
}
