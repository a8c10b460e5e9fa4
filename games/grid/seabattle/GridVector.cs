namespace Harrowmint.NPlayers.Battleship;

/// <summary>A cell (column from the left, row from the bottom), or a step or extent in cells.</summary>
public readonly record struct GridVector(int X, int Y)
{
    public static readonly GridVector Zero = new(0, 0);
    public static readonly GridVector Left = new(-1, 0);
    public static readonly GridVector Right = new(1, 0);
    public static readonly GridVector Down = new(0, -1);
    public static readonly GridVector Up = new(0, 1);

    /// <summary>The steps to the four neighbours of a cell.</summary>
    public static readonly GridVector[] Ways = [Left, Right, Down, Up];

    public static GridVector operator +(GridVector a, GridVector b) => new(a.X + b.X, a.Y + b.Y);

    public static GridVector operator -(GridVector a) => new(-a.X, -a.Y);
}
