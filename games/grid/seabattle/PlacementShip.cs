using System.Numerics;

namespace Harrowmint.NPlayers.Battleship;

/// <summary>A ship while its owner finds a place for it. It turns about its middle cell. Places are in cells of the waters.</summary>
public sealed class PlacementShip
{
    private readonly Vector2 start;

    /// <param name="start">Where it waits beside the waters.</param>
    public PlacementShip(ShipKind kind, Vector2 start)
    {
        (Kind, this.start) = (kind, start);
        Reset();
    }

    public ShipKind Kind { get; }

    /// <summary>Where its middle cell is, which is also the one that a finger holds.</summary>
    public Vector2 Pivot { get; internal set; }
    public int Rotation { get; internal set; }

    /// <summary>The ship that it has become, while it lies well.</summary>
    public Ship? Placed { get; internal set; }

    /// <summary>It is over the waters, even if it cannot stay there.</summary>
    public bool IsInside { get; internal set; }
    public bool IsHeld { get; internal set; }

    /// <summary>From one cell to the next.</summary>
    public GridVector Direction => Rotation switch { 90 => GridVector.Up, 180 => GridVector.Left, 270 => GridVector.Down, _ => GridVector.Right };

    public GridVector Extent => Ship.ExtentOf(Kind.Size, Rotation);

    /// <summary>Cells between the first one and the middle one.</summary>
    public int CellOffset => (Kind.Size - 1) / 2;

    /// <summary>The first cell, if it were let go now.</summary>
    public GridVector Anchor => new((int)MathF.Round(Pivot.X) - CellOffset * Direction.X, (int)MathF.Round(Pivot.Y) - CellOffset * Direction.Y);
    public IEnumerable<GridVector> Cells => Ship.CellsOf(Extent, Anchor);

    /// <summary>Back beside the waters.</summary>
    internal void Reset() => (Pivot, Rotation, IsInside) = (start, 0, false);
}
