namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>Tiles that are dropped together.</summary>
/// <param name="positions">Offsets from the pivot tile, which is one of them and lies at (0, 0).</param>
public sealed record Piece(IReadOnlyList<(int x, int y)> positions)
{
    /// <summary>Reads a drawing: rows from the top, "@" the pivot, "#" the other tiles.</summary>
    public static Piece Parse(string drawing)
    {
        string[] rows = drawing.Split('/');
        int pivotRow = Array.FindIndex(rows, row => row.Contains('@'));
        int pivotColumn = rows[pivotRow].IndexOf('@');
        List<(int x, int y)> positions = [];
        for (int row = 0; row < rows.Length; row++)
            for (int column = 0; column < rows[row].Length; column++)
                if (rows[row][column] is '#' or '@') positions.Add((column - pivotColumn, pivotRow - row));
        return new(positions);
    }

    public Piece Mirror(bool leftRight, bool upDown) =>
        new([.. positions.Select(offset => (leftRight ? -offset.x : offset.x, upDown ? -offset.y : offset.y))]);
}
