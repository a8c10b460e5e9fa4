namespace Harrowmint.NPlayers.Battleship;

/// <summary>One side's waters: which cells a ship covers and which were shot at. With a gap between ships they may
/// touch at corners only.</summary>
public sealed class BattleshipGrid(int columns, int rows, bool gapBetweenShips)
{
    private readonly Ship?[,] ships = new Ship?[columns, rows];
    private readonly bool[,] hits = new bool[columns, rows];
    private readonly List<Ship> placedShips = [];

    public int Columns => columns;

    public int Rows => rows;

    public bool GapBetweenShips => gapBetweenShips;

    /// <summary>The ships in the order in which they were placed.</summary>
    public IReadOnlyList<Ship> PlacedShips => placedShips;

    public bool IsFleetDestroyed => placedShips.TrueForAll(ship => ship.IsDestroyed);

    /// <summary>Every cell, column by column from the left, each from the bottom up.</summary>
    public IEnumerable<GridVector> AllCells
    {
        get
        {
            for (int x = 0; x < Columns; x++)
            {
                for (int y = 0; y < Rows; y++) yield return new(x, y);
            }
        }
    }

    public bool IsInside(GridVector cell) => cell.X >= 0 && cell.X < Columns && cell.Y >= 0 && cell.Y < Rows;

    public bool IsWater(GridVector cell) => FindShipWithCell(cell) is null;

    public bool HasBeenHit(GridVector cell) => hits[cell.X, cell.Y];

    public Ship? FindShipWithCell(GridVector cell) => ships[cell.X, cell.Y];

    /// <summary>Whether a ship may cover this cell.</summary>
    public bool ValidatePosition(GridVector cell)
    {
        if (!IsInside(cell) || !IsWater(cell)) return false;
        if (!GapBetweenShips) return true;

        foreach (GridVector step in GridVector.Ways)
        {
            if (IsInside(cell + step) && !IsWater(cell + step)) return false;
        }

        return true;
    }

    /// <summary>Whether a ship of this signed extent may lie from the anchor.</summary>
    public bool ValidateShip(GridVector extent, GridVector anchor) => Ship.CellsOf(extent, anchor).All(ValidatePosition);

    public Ship AddShip(ShipKind kind, int rotation, GridVector anchor)
    {
        if (!ValidateShip(Ship.ExtentOf(kind.Size, rotation), anchor)) throw new InvalidOperationException("The ship cannot lie here!");

        var ship = new Ship(kind, rotation, anchor);
        foreach (GridVector cell in ship.Cells) ships[cell.X, cell.Y] = ship;
        placedShips.Add(ship);
        return ship;
    }

    public void RemoveShip(Ship ship)
    {
        if (!placedShips.Remove(ship)) return;

        foreach (GridVector cell in ship.Cells) ships[cell.X, cell.Y] = null;
    }

    public ShotResult Shoot(GridVector cell)
    {
        if (HasBeenHit(cell)) throw new InvalidOperationException("This cell has already been hit!");

        hits[cell.X, cell.Y] = true;
        if (FindShipWithCell(cell) is not { } ship) return ShotResult.Miss;

        ship.Hit(cell);
        return ship.IsDestroyed ? ShotResult.Sunk : ShotResult.Hit;
    }
}
