/*
 * Makes sudoku puzzles by filling an empty grid at random with backtracking and then digging holes
 * in copies of it. Make drops a solved grid whose pattern was used before, and moves on to a new
 * grid when no try reaches the wanted number of holes. The patterns and the random source live as
 * long as the maker, so each puzzle depends on those made before it.
 */
namespace Harrowmint.Doravix.Sudoku;

/// <summary>Makes puzzles with a given number of holes, each on a solved grid of its own.</summary>
internal sealed class PuzzleMaker(int holes, int triesPerPuzzle, Random random)
{
    private readonly HoleGenerator holeGenerator = new(random);
    private readonly HashSet<string> patterns = [];

    /// <summary>The digits, renamed in the order in which they appear: equal for grids that differ only in names.</summary>
    public static string GetPattern(int[,] solved)
    {
        // The position in this list is the new name: 5 3 5 7 becomes 0 1 0 2, and so does 8 1 8 4.
        List<int> names = [];
        return string.Concat(solved.Cast<int>().Select(digit =>
        {
            if (!names.Contains(digit))
                names.Add(digit);
            return names.IndexOf(digit);
        }));
    }

    public SudokuPuzzle Make()
    {
        while (true)
        {
            var solved = MakeSolvedGrid();
            if (!patterns.Add(GetPattern(solved)))
                continue;
            for (var tries = 0; tries < triesPerPuzzle; tries++)
            {
                // Digging changes the grid, so each try gets a copy; the full solution is still
                // needed for packing and for the next try.
                var dug = (int[,])solved.Clone();
                if (holeGenerator.FastClearance(dug, holes) >= holes)
                    return SudokuPuzzle.Pack(solved, dug);
            }
        }
    }

    private int[,] MakeSolvedGrid()
    {
        var grid = new int[SudokuPuzzle.Size, SudokuPuzzle.Size];
        Fill(grid, new(grid));
        return grid;
    }

    private bool Fill(int[,] grid, Candidates candidates)
    {
        if (candidates.FindTightest(grid) is not var (row, column))
            return true;

        // Bit d of the mask stands for digit d, so a mask of 36 (4 + 32) allows 2 and 5. An empty
        // array skips the loop and sends the caller back to its next digit.
        int[] digits = [.. Enumerable.Range(1, SudokuPuzzle.Size).Where(digit => (candidates[row, column] & (1 << digit)) != 0)];
        random.Shuffle(digits);
        foreach (var digit in digits)
        {
            grid[row, column] = digit;
            candidates.Toggle(row, column, digit);
            if (Fill(grid, candidates))
                return true;
            // The second toggle undoes the first, so the candidates match the grid again before
            // another digit is tried.
            candidates.Toggle(row, column, digit);
        }

        grid[row, column] = 0;
        return false;
    }
}
