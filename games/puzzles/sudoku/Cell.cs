namespace Harrowmint.Doravix.Sudoku;

/// <summary>One square: its digit, its pencil notes and how it relates to the selected one.</summary>
public sealed class Cell
{
    private const int BoxSize = 3;
    private readonly SudokuBoard board;
    private readonly bool[] notes = new bool[SudokuPuzzle.Size];

    internal Cell(SudokuBoard board, int x, int y, int solution)
    {
        this.board = board;
        (this.x, this.y) = (x, y);
        correctValue = solution;
        SetAsGiven();
    }

    /// <summary>Column, from the left.</summary>
    public int x { get; }

    /// <summary>Row, from the bottom.</summary>
    public int y { get; }

    public int id => x + (SudokuPuzzle.Size * y);

    /// <summary>0 is empty.</summary>
    public int value { get; private set; }

    public int correctValue { get; }
    public CellState cellState { get; private set; }

    public (int x, int y) origin3x3 => (x / BoxSize * BoxSize, y / BoxSize * BoxSize);
    public bool hasActiveNotes => notes.Contains(true);
    public bool HasCorrectValue() => value == correctValue;
    public bool IsRelated(Cell other) => x == other.x || y == other.y || origin3x3 == other.origin3x3;

    /// <summary>Shows the solution's digit for good.</summary>
    public void SetAsGiven()
    {
        Array.Clear(notes);
        value = correctValue;
        cellState = cellState with { isGiven = true };
    }

    public void SetAsHole()
    {
        cellState = cellState with { isGiven = false };
        Erase();
    }

    /// <summary>Has no effect on a given cell.</summary>
    public void Erase()
    {
        if (!cellState.isGiven) SetValue(0, true);
    }

    /// <summary>Returns whether the digit is the right one.</summary>
    public bool SetValue(int digit, bool disableNotes)
    {
        if (disableNotes) Array.Clear(notes);
        value = digit;
        return HasCorrectValue();
    }

    public void Reveal() => SetValue(correctValue, true);
    public bool HasNote(int digit) => notes[digit - 1];

    /// <summary>Puts the note there or takes it away; a digit in the cell makes room for it.</summary>
    public void SetNote(int digit)
    {
        SetValue(0, false);
        notes[digit - 1] ^= true;
    }

    public void SetNote(int digit, bool state) => notes[digit - 1] = state;

    /// <summary>Note indices count from 0: index k is the note for digit k + 1.</summary>
    public void SetNotes(IEnumerable<int> indices)
    {
        SetValue(0, true);
        foreach (int index in indices) notes[index] = true;
    }

    public List<int> GetCurrentNotes() => [.. Enumerable.Range(0, notes.Length).Where(index => notes[index])];
    public List<Cell> GetRow(bool includeSelf) => GetArea(0, y, SudokuPuzzle.Size, 1, includeSelf);
    public List<Cell> GetColumn(bool includeSelf) => GetArea(x, 0, 1, SudokuPuzzle.Size, includeSelf);

    public List<Cell> Get3x3(bool includeSelf) => GetArea(origin3x3.x, origin3x3.y, BoxSize, BoxSize, includeSelf);

    /// <summary>The cells of its row, column and box, each of them only where that is finished. None twice.</summary>
    public List<Cell> GetFinishedLines() => [.. new[] { GetRow(true), GetColumn(true), Get3x3(true) }
            .Where(line => line.TrueForAll(cell => cell.HasCorrectValue())).SelectMany(line => line).Distinct()];

    /// <summary>A right digit leaves no room for its notes in the row, column and box.</summary>
    public void RemoveNotesOfValue(int digit)
    {
        foreach (Cell cell in GetRow(false).Concat(GetColumn(false)).Concat(Get3x3(false))) cell.SetNote(digit, false);
    }

    /// <summary>The digits that no other cell of the row, column or box shows, right or wrong.</summary>
    public List<int> GetAvailableNotesValues()
    {
        HashSet<int> taken = GetRow(false).Concat(GetColumn(false)).Concat(Get3x3(false)).Select(cell => cell.value).ToHashSet();
        return [.. Enumerable.Range(1, SudokuPuzzle.Size).Where(digit => !taken.Contains(digit))];
    }

    public int GetEmptyCellCountInRow() => GetRow(true).Count(cell => cell.value == 0);
    public int GetEmptyCellCountInColumn() => GetColumn(true).Count(cell => cell.value == 0);
    public int GetEmptyCellCountIn3x3() => Get3x3(true).Count(cell => cell.value == 0);
    public Information GetCellInformation() => hasActiveNotes ? new(true, GetCurrentNotes()) : new(false, [value]);

    public void UpdateState(Cell selected)
    {
        bool isSelected = this == selected;
        bool isFocused = !isSelected && value != 0 && value == selected.value;
        cellState = new(
            cellState.isGiven,
            isSelected,
            isHighlighted: !isSelected && !isFocused && IsRelated(selected),
            isFocused,
            isWrong: value != 0 && !HasCorrectValue());
    }

    /// <summary>The board is finished: no cell stands out any more.</summary>
    public void UpdateFinishState() => cellState = cellState with { isSelected = false, isHighlighted = false, isFocused = false };

    private List<Cell> GetArea(int left, int bottom, int width, int height, bool includeSelf)
    {
        List<Cell> cells = new(SudokuPuzzle.Size);
        for (int cellX = left; cellX < left + width; cellX++)
            for (int cellY = bottom; cellY < bottom + height; cellY++)
                if (includeSelf || cellX != x || cellY != y) cells.Add(board[cellX, cellY]);
        return cells;
    }

    /// <summary>A cell's content in an undo step: the indices of its notes, or else its digit alone.</summary>
    public readonly record struct Information(bool hasNotes, List<int> values);
}
