namespace Harrowmint.NPlayers.BrokenTiles;

/// <summary>A place in the grid, counted from the lower left.</summary>
public readonly record struct Cell(int Column, int Row)
{
    public static Cell operator +(Cell a, Cell b) => new(a.Column + b.Column, a.Row + b.Row);
}
