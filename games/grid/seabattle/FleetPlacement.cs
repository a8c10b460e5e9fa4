namespace Harrowmint.NPlayers.Battleship;

/// <summary>Places ships at random.</summary>
public static class FleetPlacement
{
    private const int MaxDeals = 1000;

    /// <summary>Lays the ship somewhere; none when it has no room. Each heading that fits is as likely as the others,
    /// however many places it offers.</summary>
    public static Ship? PlaceShipRandom(BattleshipGrid grid, ShipKind kind, Random random)
    {
        List<(int Rotation, List<GridVector> Anchors)> options = [];
        for (int rotation = 0; rotation < 360; rotation += 90)
        {
            GridVector extent = Ship.ExtentOf(kind.Size, rotation);
            List<GridVector> anchors = [.. grid.AllCells.Where(cell => grid.ValidateShip(extent, cell))];
            if (anchors.Count > 0) options.Add((rotation, anchors));
        }

        if (options.Count == 0) return null;

        (int heading, List<GridVector> places) = random.Element(options);
        return grid.AddShip(kind, heading, random.Element(places));
    }

    /// <summary>Adds the ships, the largest first, and leaves out those without room.</summary>
    public static void PlaceShipsAuto(BattleshipGrid grid, IEnumerable<ShipKind> fleet, Random random)
    {
        foreach (ShipKind kind in fleet.OrderByDescending(kind => kind.Size)) PlaceShipRandom(grid, kind, random);
    }

    /// <summary>Deals the whole fleet afresh until every ship has found room.</summary>
    public static void DealFleet(BattleshipGrid grid, IReadOnlyList<ShipKind> fleet, Random random)
    {
        for (int deal = 0; deal < MaxDeals; deal++)
        {
            foreach (Ship ship in grid.PlacedShips.ToArray()) grid.RemoveShip(ship);
            PlaceShipsAuto(grid, fleet, random);
            if (grid.PlacedShips.Count == fleet.Count) return;
        }

        throw new InvalidOperationException("The fleet does not fit on the grid!");
    }
}
