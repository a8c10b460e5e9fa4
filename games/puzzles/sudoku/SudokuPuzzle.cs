namespace Harrowmint.Doravix.Sudoku;

/// <summary>
/// One packed puzzle. Cells are stored column by column, each from the bottom up: cell (x, y) is number 9x + y. Low bits
/// come first.
/// </summary>
/// <param name="solution">Four bits for each cell, eight cells in a word.</param>
/// <param name="given">One bit for each cell; set when the cell is shown at the start.</param>
public readonly record struct SudokuPuzzle(int[] solution, int[] given)
{
    public const int Size = 9, SolutionWords = 11, GivenWords = 3;
    private const int BitsPerCell = 4, CellsPerWord = 8, BitsPerWord = 32, BoxSize = 3, AllDigits = 0b11_1111_1110;

    /// <summary>Every row, column and box of the solution holds each digit.</summary>
    public bool isSound
    {
        get
        {
            Span<int> seen = stackalloc int[3 * Size];
            seen.Clear();
            for (int cell = 0; cell < Size * Size; cell++)
            {
                (int x, int y) = (cell / Size, cell % Size);
                int digit = 1 << GetDigit(solution, cell);
                seen[x] |= digit;
                seen[Size + y] |= digit;
                seen[2 * Size + x / BoxSize * BoxSize + y / BoxSize] |= digit;
            }
            return !seen.ContainsAnyExcept(AllDigits);
        }
    }

    /// <summary>Packs a solved grid and the same grid with its holes as zeros.</summary>
    public static SudokuPuzzle Pack(int[,] solved, int[,] dug) => new(GridToBits(solved), BinarizeGivens(dug));

    public static int[,] BitsToGrid(ReadOnlySpan<int> solution)
    {
        int[,] grid = new int[Size, Size];
        for (int cell = 0; cell < grid.Length; cell++) grid[cell / Size, cell % Size] = GetDigit(solution, cell);
        return grid;
    }

    public static int[] GridToBits(int[,] grid)
    {
        int[] solution = new int[SolutionWords];
        for (int cell = 0; cell < grid.Length; cell++)
            solution[cell / CellsPerWord] |= grid[cell / Size, cell % Size] << (cell % CellsPerWord * BitsPerCell);
        return solution;
    }

    /// <summary>Turns the cells that are not given into holes.</summary>
    public static void ApplyGivens(int[,] grid, ReadOnlySpan<int> givens)
    {
        for (int cell = 0; cell < grid.Length; cell++) grid[cell / Size, cell % Size] *= (givens[cell / BitsPerWord] >> (cell % BitsPerWord)) & 1;
    }

    public static int[] BinarizeGivens(int[,] grid)
    {
        int[] given = new int[GivenWords];
        for (int cell = 0; cell < grid.Length; cell++)
            if (grid[cell / Size, cell % Size] != 0) given[cell / BitsPerWord] |= 1 << (cell % BitsPerWord);
        return given;
    }

    private static int GetDigit(ReadOnlySpan<int> solution, int cell) => (solution[cell / CellsPerWord] >> (cell % CellsPerWord * BitsPerCell)) & 0xF;
}
