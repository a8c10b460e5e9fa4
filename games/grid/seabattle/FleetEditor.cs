using System.Numerics;

namespace Harrowmint.NPlayers.Battleship;

/// <summary>
/// One side lays out its fleet. A ship that is let go where it cannot stay keeps lying there, and places itself as soon as there is room.
/// </summary>
public sealed class FleetEditor(BattleshipGrid grid, IReadOnlyList<PlacementShip> ships)
{
    private static readonly GridVector[] snaps = [GridVector.Right, GridVector.Left, GridVector.Up, GridVector.Down];

    public BattleshipGrid Grid => grid;
    public IReadOnlyList<PlacementShip> Ships => ships;
    public bool IsComplete => ships.All(ship => ship.Placed is not null);

    public void Lift(PlacementShip ship)
    {
        ship.IsHeld = true;
        Remove(ship);
    }

    /// <summary>Follows a finger. Once that has been over the waters, the ship stays on them.</summary>
    public void Carry(PlacementShip ship, Vector2 finger)
    {
        ship.IsInside |= grid.IsInside(new((int)MathF.Round(finger.X), (int)MathF.Round(finger.Y)));
        ship.Pivot = ship.IsInside ? KeepInside(ship, finger) : finger;
    }

    public void Drop(PlacementShip ship)
    {
        ship.IsHeld = false;
        if (ship.IsInside || ship.Cells.Any(grid.IsInside)) Settle(ship);
        else ship.Reset();
        PlaceWaiting();
    }

    /// <summary>A quarter turn; near an edge the ship slides back onto the waters.</summary>
    public void Rotate(PlacementShip ship)
    {
        Remove(ship);
        ship.Rotation = (ship.Rotation + 90) % 360;
        Settle(ship);
        PlaceWaiting();
    }

    /// <summary>Lays the next ship that waits beside the waters at a cell, or at the nearest place where it fits.</summary>
    public bool PlaceInCell(GridVector cell)
    {
        if (!grid.ValidatePosition(cell) || ships.FirstOrDefault(ship => !ship.IsInside) is not { } ship) return false;
        ship.Pivot = new(cell.X, cell.Y);
        ship.Pivot = FindRoom(ship);
        Settle(ship);
        return true;
    }

    public void Clear()
    {
        foreach (PlacementShip ship in ships)
        {
            Remove(ship);
            ship.IsHeld = false;
            ship.Reset();
        }
    }

    /// <summary>Lays the largest ship that is missing somewhere. If it has no room, the whole fleet is dealt again.</summary>
    public void DealNext(Random random)
    {
        if (ships.Where(ship => ship.Placed is null).MaxBy(ship => ship.Kind.Size) is not { } missing) return;
        if (FleetPlacement.PlaceShipRandom(grid, missing.Kind, random) is { } placed) Take(missing, placed);
        else DealAll(random);
    }

    public void DealAll(Random random)
    {
        Clear();
        FleetPlacement.DealFleet(grid, [.. ships.Select(ship => ship.Kind)], random);
        List<Ship> dealt = [.. grid.PlacedShips];
        foreach (PlacementShip ship in ships)
        {
            Ship own = dealt.First(other => other.Kind == ship.Kind);
            dealt.Remove(own);
            Take(ship, own);
        }
    }

    private static void Take(PlacementShip ship, Ship placed)
    {
        (ship.Placed, ship.Rotation, ship.IsInside, ship.IsHeld) = (placed, placed.Rotation, true, false);
        GridVector anchor = placed.Cells[0];
        ship.Pivot = new(anchor.X + ship.CellOffset * ship.Direction.X, anchor.Y + ship.CellOffset * ship.Direction.Y);
    }

    private void Remove(PlacementShip ship)
    {
        if (ship.Placed is { } placed) grid.RemoveShip(placed);
        ship.Placed = null;
    }

    private void Settle(PlacementShip ship)
    {
        ship.IsInside = true;
        Vector2 place = KeepInside(ship, ship.Pivot);
        ship.Pivot = new(MathF.Round(place.X), MathF.Round(place.Y));
        TryPlace(ship);
    }

    private void PlaceWaiting()
    {
        foreach (PlacementShip ship in ships)
            if (ship is { Placed: null, IsInside: true, IsHeld: false }) TryPlace(ship);
    }

    private void TryPlace(PlacementShip ship)
    {
        if (grid.ValidateShip(ship.Extent, ship.Anchor)) ship.Placed = grid.AddShip(ship.Kind, ship.Rotation, ship.Anchor);
    }

    private Vector2 KeepInside(PlacementShip ship, Vector2 pivot)
    {
        Vector2 way = new(ship.Direction.X, ship.Direction.Y), first = -ship.CellOffset * way, last = (ship.Kind.Size - 1 - ship.CellOffset) * way;
        return Vector2.Clamp(pivot, -Vector2.Min(first, last), new Vector2(grid.Columns - 1, grid.Rows - 1) - Vector2.Max(first, last));
    }

    /// <summary>Looks to the right, to the left, above and below, not further than half the ship's size.</summary>
    private Vector2 FindRoom(PlacementShip ship)
    {
        GridVector anchor = ship.Anchor;
        foreach (GridVector way in snaps)
        {
            int most = (Math.Abs(way.X != 0 ? ship.Extent.X : ship.Extent.Y) + 1) / 2;
            for (int i = 0; i <= most; i++)
                if (grid.ValidateShip(ship.Extent, anchor + new GridVector(way.X * i, way.Y * i))) return ship.Pivot + new Vector2(way.X, way.Y) * i;
        }
        return ship.Pivot;
    }
}
