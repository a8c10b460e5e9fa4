namespace Harrowmint.Doravix.Sudoku;

/// <summary>The 81 cells of a game. Column 0 is on the left, row 0 at the bottom.</summary>
public sealed class SudokuBoard
{
    private readonly Cell[,] board = new Cell[SudokuPuzzle.Size, SudokuPuzzle.Size];

    public SudokuBoard(SudokuPuzzle puzzle)
    {
        int[,] grid = SudokuPuzzle.BitsToGrid(puzzle.solution);
        for (int x = 0; x < SudokuPuzzle.Size; x++)
            for (int y = 0; y < SudokuPuzzle.Size; y++) board[x, y] = new(this, x, y, grid[x, y]);
        SudokuPuzzle.ApplyGivens(grid, puzzle.given);
        foreach (Cell cell in board)
            if (grid[cell.x, cell.y] == 0) cell.SetAsHole();
    }

    /// <summary>Column by column, each from the bottom up.</summary>
    public IEnumerable<Cell> cells => board.Cast<Cell>();

    public Cell this[int x, int y] => board[x, y];

    /// <summary>Shows between <paramref name="least"/> and <paramref name="greatest"/> of the holes, both included.</summary>
    public void AddGivens(int least, int greatest, Random random)
    {
        Cell[] holes = cells.Where(cell => !cell.cellState.isGiven).ToArray();
        random.Shuffle(holes);
        foreach (Cell cell in holes.Take(random.Next(least, greatest + 1))) cell.SetAsGiven();
    }

    public void UpdateCells(Cell selected)
    {
        foreach (Cell cell in board) cell.UpdateState(selected);
    }

    public bool IsFinished() => GetIncorrectCellCount() == 0;

    /// <summary>Empty cells count as incorrect.</summary>
    public int GetIncorrectCellCount() => cells.Count(cell => !cell.HasCorrectValue());

    /// <summary>How many cells rightly hold a digit.</summary>
    public int Count(int digit) => cells.Count(cell => cell.value == digit && cell.HasCorrectValue());

    /// <summary>What every cell holds, to come back to.</summary>
    public Cell.Information[,] GetSudokuState()
    {
        Cell.Information[,] state = new Cell.Information[SudokuPuzzle.Size, SudokuPuzzle.Size];
        foreach (Cell cell in board) state[cell.x, cell.y] = cell.GetCellInformation();
        return state;
    }

    public void Restore(Cell.Information[,] state)
    {
        foreach (Cell cell in board)
        {
            (bool hasNotes, List<int> values) = state[cell.x, cell.y];
            if (hasNotes) cell.SetNotes(values);
            else cell.SetValue(values[0], true);
        }
    }
}
