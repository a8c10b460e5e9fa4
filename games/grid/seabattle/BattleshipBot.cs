namespace Harrowmint.NPlayers.Battleship;

/// <summary>An opponent that knows where the ships lie: its strength is the chance of aiming at one. Unless it plays
/// easy, it also follows a ship it has hit.</summary>
public sealed class BattleshipBot(bool followsHits, Random random)
{
    private GridVector? lastCellHit;
    private GridVector heading;

    /// <summary>The next cell to shoot at; the strength is between 0 and 1.</summary>
    public GridVector ChooseTarget(BattleshipGrid grid, float strength)
    {
        bool isFirstShot = !grid.AllCells.Any(grid.HasBeenHit);
        bool aimsAtWater = random.NextSingle() > strength;
        if (isFirstShot) return GetRandomCell(grid);

        return (followsHits ? FollowLastHit(grid, aimsAtWater) : null)
            ?? (aimsAtWater ? GetRandomWaterCell(grid) : GetRandomShipCell(grid))
            ?? GetRandomCell(grid);
    }

    /// <summary>Remembers how a shot went. On waters shared by several players it is
    /// told everybody's hits, but only its own misses.</summary>
    public void Remember(GridVector cell, ShotResult result)
    {
        if (result == ShotResult.Miss) heading = -heading;
        else lastCellHit = cell;

        if (result == ShotResult.Sunk) heading = GridVector.Zero;
    }

    /// <summary>Walks on from the last hit in one direction, even past the end of the ship; when the way is barred,
    /// goes on at the other end of what was hit.</summary>
    private GridVector? FollowLastHit(BattleshipGrid grid, bool aimsAtWater)
    {
        if (lastCellHit is not { } last) return null;

        Ship? ship = grid.FindShipWithCell(last);
        if (ship is null or { IsDestroyed: true })
        {
            lastCellHit = null;
            return null;
        }

        if (heading == GridVector.Zero) heading = ChooseDirection(grid, last, aimsAtWater);

        GridVector next = last + heading;
        return IsWorthShooting(grid, next) ? next : ship.GetCellAdjacentToHit();
    }

    private GridVector ChooseDirection(BattleshipGrid grid, GridVector from, bool towardsWater)
    {
        GridVector[] fitting = [.. GridVector.Ways.Where(direction =>
            grid.IsInside(from + direction)
            && grid.IsWater(from + direction) == towardsWater
            && !grid.HasBeenHit(from + direction))];
        return random.Element(fitting.Length > 0 ? fitting : GridVector.Ways);
    }

    private GridVector? GetRandomWaterCell(BattleshipGrid grid) =>
        Draw(grid.AllCells.Where(cell => grid.IsWater(cell) && IsWorthShooting(grid, cell)));

    /// <summary>Finishes the damaged ship with the fewest cells left, or aims at any ship.</summary>
    private GridVector? GetRandomShipCell(BattleshipGrid grid)
    {
        Ship? damaged = grid.PlacedShips.Where(ship => ship is { CellsHit: > 0, IsDestroyed: false }).MinBy(ship => ship.CellsLeft);
        return damaged is not null
            ? damaged.GetCellAdjacentToHit()
            : Draw(grid.AllCells.Where(cell => !grid.IsWater(cell) && !grid.HasBeenHit(cell)));
    }

    private GridVector GetRandomCell(BattleshipGrid grid) =>
        Draw(grid.AllCells.Where(cell => !grid.HasBeenHit(cell))) ?? throw new InvalidOperationException("Every cell has been hit!");

    private GridVector? Draw(IEnumerable<GridVector> cells)
    {
        GridVector[] options = [.. cells];
        return options.Length == 0 ? null : random.Element(options);
    }

    private static bool IsWorthShooting(BattleshipGrid grid, GridVector cell) =>
        grid.IsInside(cell) && !grid.HasBeenHit(cell) && !GridVector.Ways.Any(direction => IsRuledOut(grid, cell, direction));

    /// <summary>Where ships keep a gap, the sides of a ship that is sunk, or whose heading two hits betray, are water.</summary>
    private static bool IsRuledOut(BattleshipGrid grid, GridVector cell, GridVector direction)
    {
        GridVector neighbour = cell + direction;
        if (!grid.GapBetweenShips || !grid.IsInside(neighbour) || !grid.HasBeenHit(neighbour)) return false;
        if (grid.FindShipWithCell(neighbour) is not { CellsHit: >= 2 } ship || ship == grid.FindShipWithCell(cell)) return false;

        bool runsAcross = ship.IsHorizontal ? direction.X == 0 : direction.Y == 0;
        return ship.IsDestroyed || runsAcross;
    }
}
