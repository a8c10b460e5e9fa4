using System.Numerics;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>Digs holes into a solved grid, in symmetric groups where it can, and keeps its solution the only one.</summary>
internal sealed class HoleGenerator(Random random)
{
    private const int GroupsPerPhase = 5;
    private const int Last = SudokuPuzzle.Size - 1;

    /// <summary>0, 1 or 2, where 2 stands for any larger number.</summary>
    public static int CountSolutions(int[,] cells) => CountSolutions(cells, new(cells), 0);

    /// <summary>
    /// Returns the number of holes. Groups of four and pairs come first, whatever the number wished for; single cells
    /// make up the rest.
    /// </summary>
    public int FastClearance(int[,] grid, int desiredHoles)
    {
        var positions = new (int Row, int Column)[grid.Length];
        for (var i = 0; i < positions.Length; i++)
            positions[i] = (i / SudokuPuzzle.Size, i % SudokuPuzzle.Size);
        random.Shuffle(positions);

        Dig(positions, TryClearQuad);
        Dig(positions.Reverse(), TryClearPair);
        foreach (var (row, column) in positions)
        {
            if (CountHoles(grid) >= desiredHoles)
                break;
            TryClearSingle(grid, row, column);
        }

        return CountHoles(grid);

        void Dig(IEnumerable<(int Row, int Column)> order, Func<int[,], int, int, bool> tryClear)
        {
            var groups = 0;
            foreach (var (row, column) in order)
            {
                if (grid[row, column] != 0 && tryClear(grid, row, column) && ++groups == GroupsPerPhase)
                    return;
            }
        }
    }

    private static bool TryClearSingle(int[,] grid, int row, int column) =>
        grid[row, column] != 0 && TryClear(grid, [(row, column)]);

    private static bool TryClearPair(int[,] grid, int row, int column) =>
        TryClear(grid, [(row, column), (Last - row, Last - column)]);

    private static bool TryClearQuad(int[,] grid, int row, int column) =>
        TryClear(grid, [(row, column), (row, Last - column), (Last - row, column), (Last - row, Last - column)]);

    private static bool TryClear(int[,] grid, (int Row, int Column)[] group)
    {
        var digits = Array.ConvertAll(group, cell => grid[cell.Row, cell.Column]);
        foreach (var (row, column) in group)
            grid[row, column] = 0;
        if (CountSolutions(grid) == 1)
            return true;

        for (var i = 0; i < group.Length; i++)
            grid[group[i].Row, group[i].Column] = digits[i];
        return false;
    }

    private static int CountHoles(int[,] grid) => grid.Cast<int>().Count(digit => digit == 0);

    /// <summary>Tries the cell with the fewest candidates first: the order does not change the count, only the time.</summary>
    private static int CountSolutions(int[,] cells, Candidates candidates, int count)
    {
        if (candidates.FindTightest(cells) is not var (row, column))
            return count + 1;

        for (var left = candidates[row, column]; left != 0 && count < 2; left &= left - 1)
        {
            var digit = BitOperations.TrailingZeroCount(left);
            cells[row, column] = digit;
            candidates.Toggle(row, column, digit);
            count = CountSolutions(cells, candidates, count);
            candidates.Toggle(row, column, digit);
        }

        cells[row, column] = 0;
        return count;
    }
}
