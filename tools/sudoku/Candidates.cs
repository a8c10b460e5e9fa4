using System.Numerics;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>Which digits a grid's rows, columns and boxes hold, one bit for each digit.</summary>
internal sealed class Candidates
{
    private const int AllDigits = 0b11_1111_1110;

    private readonly int[] rows = new int[SudokuPuzzle.Size];
    private readonly int[] columns = new int[SudokuPuzzle.Size];
    private readonly int[] boxes = new int[SudokuPuzzle.Size];

    public Candidates(int[,] grid)
    {
        for (var row = 0; row < SudokuPuzzle.Size; row++)
        {
            for (var column = 0; column < SudokuPuzzle.Size; column++)
            {
                if (grid[row, column] != 0)
                    Toggle(row, column, grid[row, column]);
            }
        }
    }

    public int this[int row, int column] => AllDigits & ~(rows[row] | columns[column] | boxes[Box(row, column)]);

    /// <summary>Notes a digit that is written into the cell, or forgets one that is taken out.</summary>
    public void Toggle(int row, int column, int digit)
    {
        rows[row] ^= 1 << digit;
        columns[column] ^= 1 << digit;
        boxes[Box(row, column)] ^= 1 << digit;
    }

    /// <summary>The empty cell with the fewest candidates; none when the grid is full.</summary>
    public (int Row, int Column)? FindTightest(int[,] grid)
    {
        (int, int)? tightest = null;
        var fewest = int.MaxValue;
        for (var row = 0; row < SudokuPuzzle.Size; row++)
        {
            for (var column = 0; column < SudokuPuzzle.Size; column++)
            {
                if (grid[row, column] != 0 || BitOperations.PopCount((uint)this[row, column]) is var count && count >= fewest)
                    continue;
                (tightest, fewest) = ((row, column), count);
                if (count <= 1)
                    return tightest;
            }
        }

        return tightest;
    }

    private static int Box(int row, int column) => (row / 3 * 3) + (column / 3);
}
