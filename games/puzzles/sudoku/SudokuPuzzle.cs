namespace Harrowmint.Doravix.Sudoku;

/// <summary>
/// One packed puzzle. Cells are stored column by column, each from the bottom up: cell (x, y) is number 9x + y. Low bits
/// come first.
/// </summary>
/// <param name="solution">Four bits for each cell, eight cells in a word.</param>
/// <param name="given">One bit for each cell; set when the cell is shown at the start.</param>
public readonly record struct SudokuPuzzle(int[] solution, int[] given)
{
    public const int SIZE = 9;
    public const int SOLUTION_WORDS = 11;
    public const int GIVEN_WORDS = 3;

    private const int BITS_PER_CELL = 4;
    private const int CELLS_PER_WORD = 8;
    private const int BITS_PER_WORD = 32;

    private const int BOX_SIZE = 3;
    private const int ALL_DIGITS = 0b11_1111_1110;

    /// <summary>Every row, column and box of the solution holds each digit.</summary>
    public bool isSound
    {
        get
        {
            Span<int> seen = stackalloc int[3 * SIZE];
            seen.Clear();
            for (var cell = 0; cell < SIZE * SIZE; cell++)
            {
                var (x, y) = (cell / SIZE, cell % SIZE);
                var digit = 1 << GetDigit(solution, cell);
                seen[x] |= digit;
                seen[SIZE + y] |= digit;
                seen[(2 * SIZE) + (x / BOX_SIZE * BOX_SIZE) + (y / BOX_SIZE)] |= digit;
            }

            return !seen.ContainsAnyExcept(ALL_DIGITS);
        }
    }

    /// <summary>Packs a solved grid and the same grid with its holes as zeros.</summary>
    public static SudokuPuzzle Pack(int[,] solved, int[,] dug) => new(GridToBits(solved), BinarizeGivens(dug));

    public static int[,] BitsToGrid(ReadOnlySpan<int> solution)
    {
        var grid = new int[SIZE, SIZE];
        for (var cell = 0; cell < grid.Length; cell++)
            grid[cell / SIZE, cell % SIZE] = GetDigit(solution, cell);
        return grid;
    }

    public static int[] GridToBits(int[,] grid)
    {
        var solution = new int[SOLUTION_WORDS];
        for (var cell = 0; cell < grid.Length; cell++)
            solution[cell / CELLS_PER_WORD] |= grid[cell / SIZE, cell % SIZE] << (cell % CELLS_PER_WORD * BITS_PER_CELL);
        return solution;
    }

    /// <summary>Turns the cells that are not given into holes.</summary>
    public static void ApplyGivens(int[,] grid, ReadOnlySpan<int> givens)
    {
        for (var cell = 0; cell < grid.Length; cell++)
            grid[cell / SIZE, cell % SIZE] *= (givens[cell / BITS_PER_WORD] >> (cell % BITS_PER_WORD)) & 1;
    }

    public static int[] BinarizeGivens(int[,] grid)
    {
        var given = new int[GIVEN_WORDS];
        for (var cell = 0; cell < grid.Length; cell++)
        {
            if (grid[cell / SIZE, cell % SIZE] != 0)
                given[cell / BITS_PER_WORD] |= 1 << (cell % BITS_PER_WORD);
        }

        return given;
    }

    private static int GetDigit(ReadOnlySpan<int> solution, int cell) =>
        (solution[cell / CELLS_PER_WORD] >> (cell % CELLS_PER_WORD * BITS_PER_CELL)) & 0xF;
}
