using System.Numerics;

namespace Harrowmint.NPlayers.Battleship;

/// <summary>Where the two basins and their cells lie, in world units. Red's is the lower one.</summary>
internal static class SeaLayout
{
    public const float Cell = .8f, Width = Cell * BattleshipTuning.Columns, Height = Cell * BattleshipTuning.Rows;
    private const float BasinPlace = 3.36f;

    public static Vector2 Basin(Player owner) => new(0, owner == Player.RED ? -BasinPlace : BasinPlace);

    public static Vector2 Place(Player owner, Vector2 cell) => Basin(owner) + (cell - new Vector2(BattleshipTuning.Columns - 1, BattleshipTuning.Rows - 1) / 2) * Cell;
    public static Vector2 Place(Player owner, GridVector cell) => Place(owner, new Vector2(cell.X, cell.Y));

    /// <summary>A place in cells of one side's basin, wherever it is.</summary>
    public static Vector2 ToCells(Player owner, Vector2 place) => (place - Place(owner, Vector2.Zero)) / Cell;

    /// <summary>The middle of a ship, seen from its middle cell, in cells.</summary>
    public static Vector2 Middle(PlacementShip ship) => new Vector2(ship.Direction.X, ship.Direction.Y) * ((ship.Kind.Size - 1) / 2f - ship.CellOffset);

    /// <summary>Where ships wait: on a towel over the other basin.</summary>
    /// <param name="row">From the middle of the table.</param>
    public static Vector2 Slot(Player owner, float column, float row) =>
        ToCells(owner, Basin(owner.Invert())
            + new Vector2((column - (BattleshipTuning.Columns - 1) / 2f) * Cell, (owner == Player.RED ? 1 : -1) * (row - (BattleshipTuning.Rows - 1) / 2f) * Cell));
}
