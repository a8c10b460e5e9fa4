/*
 * Tests the sudoku data and board rules without a running game: the packed form of the puzzles,
 * the text list they are read from, the two solution counters, and the behaviour of cells. Most
 * tests take the first puzzle of the loaded list, which is read once and shared. Those that change
 * cells build their own SudokuBoard from it, so their changes stay apart.
 */
using Harrowmint.Doravix.Sudoku;

namespace Doravix.Games.Puzzles.Tests;

public class SudokuTests
{
    private static readonly SudokuPuzzle puzzle = SudokuList.Load().puzzles[0];

    [Fact]
    public void Every_shipped_puzzle_has_one_solution_and_no_twin()
    {
        var puzzles = SudokuList.Load().puzzles;

        HashSet<string> patterns = [];
        foreach (var (solution, given) in puzzles)
        {
            var grid = SudokuPuzzle.BitsToGrid(solution);
            // The pattern must be taken from the full solution, because ApplyGivens then turns
            // this same grid into the puzzle with its holes. Add returns false for a pattern
            // already seen.
            Assert.True(patterns.Add(PuzzleMaker.GetPattern(grid)));
            SudokuPuzzle.ApplyGivens(grid, given);
            Assert.Equal(1, ExactCoverSolver.CountSolutions(grid));
        }

        Assert.True(puzzles.Length >= 3000);
    }

    [Theory]
    [InlineData(0, 8, 1, 0)]
    [InlineData(0, 7, 0, 28)]
    [InlineData(1, 0, 1, 4)]
    [InlineData(8, 8, 10, 0)]
    public void Cells_are_packed_column_by_column(int x, int y, int word, int bit)
    {
        var grid = new int[9, 9];
        grid[x, y] = 9;

        var bits = SudokuPuzzle.GridToBits(grid);

        // A cell has index 9 * x + y and takes four bits, eight cells to a word. For (1, 0) the
        // index is 9, which gives word 1, bit 4; for (8, 8) it is 80, word 10, bit 0.
        Assert.Equal(9, (bits[word] >> bit) & 0xF);
        Assert.Equal(grid, SudokuPuzzle.BitsToGrid(bits));
        // Givens need one bit per cell, 32 to a word, so index 80 lands in word 2 at bit 16.
        Assert.Equal(1, (SudokuPuzzle.BinarizeGivens(grid)[((9 * x) + y) / 32] >> (((9 * x) + y) % 32)) & 1);
    }

    [Fact]
    public void Counting_stops_at_two_solutions()
    {
        var solved = SudokuPuzzle.BitsToGrid(puzzle.solution);
        var unsolvable = new int[9, 9];
        for (var y = 0; y < 8; y++)
            unsolvable[0, y] = y + 1;
        // The first column holds 1 to 8 and leaves 9 for its last cell, but this 9 in the same row
        // forbids it, so there is no solution.
        unsolvable[1, 8] = 9;

        // The empty grid has a great many solutions, yet the expected count is 2: both counters
        // stop once uniqueness is disproved.
        foreach (var count in new[] { HoleGenerator.CountSolutions, ExactCoverSolver.CountSolutions })
            Assert.Equal((1, 2, 0), (count(solved), count(new int[9, 9]), count(unsolvable)));
    }

    [Theory]
    [InlineData("", 1)]
    [InlineData("12345678", 1)]
    [InlineData("{0}\n{1}", 2)]
    [InlineData("{0}\n{0}\n{2}", 3)]
    public void A_damaged_list_names_the_line(string text, int line)
    {
        var sound = SudokuList.ToLine(puzzle);
        // The g at the end is no hexadecimal digit. The next variant stays readable but has its
        // first digit changed.
        var illegible = sound.Replace(' ', 'x')[..^1] + "g";
        var wrongDigit = (sound[0] == '1' ? '2' : '1') + sound[1..];

        var exception = Assert.Throws<InvalidDataException>(() => SudokuList.Parse(string.Format(text, sound, illegible, wrongDigit)));

        Assert.Contains($"line {line}:", exception.Message);
    }

    [Fact]
    public void Extra_givens_stay_in_their_range()
    {
        var holes = new SudokuBoard(puzzle).cells.Count(cell => cell.value == 0);

        var added = Enumerable.Range(0, 50).Select(seed =>
        {
            SudokuBoard board = new(puzzle);
            board.AddGivens(3, 5, new(seed));
            return holes - board.cells.Count(cell => cell.value == 0);
        });
        SudokuBoard full = new(puzzle);
        // Asking for more givens than there are holes fills the board and stops there.
        full.AddGivens(81, 81, new(1));

        // Both bounds are inclusive, and the fixed seeds make the outcome repeatable.
        Assert.Equal([3, 4, 5], added.Distinct().Order());
        Assert.True(full.IsFinished());
    }

    [Fact]
    public void Notes_and_digits_displace_each_other()
    {
        SudokuBoard board = new(puzzle);
        var cell = board.cells.First(cell => !cell.cellState.isGiven);
        var wrong = (cell.correctValue % 9) + 1;

        Assert.False(cell.SetValue(wrong, true));
        // Even a wrong digit takes itself out of the notes on offer in its row.
        Assert.DoesNotContain(wrong, cell.GetRow(false)[0].GetAvailableNotesValues());
        cell.SetNote(4);
        cell.SetNote(7);
        cell.SetNote(4);
        Assert.Equal((0, true), (cell.value, cell.GetCellInformation().hasNotes));
        // SetNote toggles, so the second 4 removes the first and 7 remains. Notes are reported
        // counting from zero, hence 6, while a digit is reported as it is.
        Assert.Equal([6], cell.GetCellInformation().values);

        Assert.True(cell.SetValue(cell.correctValue, true));
        Assert.False(cell.hasActiveNotes);
        Assert.Equal([cell.correctValue], cell.GetCellInformation().values);
    }

    [Fact]
    public void Given_cells_cannot_be_erased()
    {
        var given = new SudokuBoard(puzzle).cells.First(cell => cell.cellState.isGiven);

        given.Erase();

        Assert.True(given.HasCorrectValue());
    }

    [Fact]
    public void The_selected_cell_marks_its_relatives_and_equals()
    {
        SudokuBoard board = new(puzzle);
        board.AddGivens(81, 81, new(1));
        var selected = board[4, 4];

        board.UpdateCells(selected);

        Assert.Equal([selected], board.cells.Where(cell => cell.cellState.isSelected));
        // On a full board every digit stands nine times, which leaves eight equals besides the
        // selected cell.
        Assert.Equal(8, board.cells.Count(cell => cell.cellState.isFocused && cell.value == selected.value));
        // 8 in the row, 8 in the column and the 4 others of the box make 20.
        Assert.Equal(20, board.cells.Count(cell => cell.cellState.isHighlighted && cell.IsRelated(selected)));
    }
}
