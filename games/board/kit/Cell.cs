namespace Doravix.Games.Board;

/// <summary>A cell of an 8 by 8 board. Red starts at the rows from y = 0 and moves upwards.</summary>
public readonly record struct Cell(int X, int Y)
{
    public const int BoardSize = 8;

    public bool IsOnBoard => X is >= 0 and < BoardSize && Y is >= 0 and < BoardSize;

    /// <summary>Every cell, column by column from the left, each from below.</summary>
    public static IReadOnlyList<Cell> All { get; } =
        [.. from x in Enumerable.Range(0, BoardSize) from y in Enumerable.Range(0, BoardSize) select new Cell(x, y)];

    public Cell Offset(int x, int y) => new(X + x, Y + y);

    public int SquaredDistanceTo(Cell other) => (X - other.X) * (X - other.X) + (Y - other.Y) * (Y - other.Y);
}
