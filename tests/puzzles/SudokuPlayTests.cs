/*
 * Plays sudoku through its controller on a MatchTable, partly with simulated keys and partly by
 * direct calls. The constructor opens an easy game with canTap as the condition, and the test
 * runner builds a new instance for every test, so no board is shared. A typical test picks a cell
 * from Holes, selects it, enters digits or notes, lets time pass on the table, and then checks the
 * cell, the lives or the match. Lives start at 2, which several expected numbers rest on.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Sudoku;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Puzzles.Tests;

public sealed class SudokuPlayTests
{
    private readonly MatchTable table = new(SudokuGame.Gioco);
    private readonly SudokuController game;

    public SudokuPlayTests()
    {
        game = table.Open<SudokuController>(game => game.canTap, Difficolta.Easy);
    }

    [Fact]
    public void Digits_are_typed_and_the_last_one_wins()
    {
        // Holes returns an array made before the loop, so filling cells does not change what is
        // walked over.
        foreach (Cell cell in Holes())
        {
            game.SelectCell(cell);
            Type((char)('0' + cell.correctValue));
        }

        Assert.Equal(0, table.World.FindAll<GameView>().Single().scores.Get(Player.RED));
        // Tapping is off as soon as the last digit is in, while the match outcome follows later
        // and has to be waited for.
        Assert.False(game.canTap);
        table.Until(() => table.Match.outcome == GameFinishedState.SINGLE_WIN);
        table.World.Close();
    }

    [Fact]
    public void The_harder_the_more_is_left_to_fill()
    {
        int[] holes = [.. new[] { Difficolta.Easy, Difficolta.Medium, Difficolta.Hard }.Select(difficulty =>
            new MatchTable(SudokuGame.Gioco).Open<SudokuController>(difficulty).board.cells.Count(cell => !cell.HasCorrectValue()))];

        Assert.True(holes[0] < holes[1] && holes[1] < holes[2], string.Join(' ', holes));
    }

    [Fact]
    public void Keys_alone_fill_any_cell()
    {
        // W is struck until the selection has y above 1 and still lacks its right digit. A missing
        // selection fails the pattern too, so the loop goes on and selected is not read.
        do Strike(Key.W);
        while (game.selectedCell is not { y: > 1 } selected || selected.HasCorrectValue());
        Cell cell = game.selectedCell;

        Strike(Key.Space); // down to the digits
        Strike(Key.Space);
        // Which digit the pointer lands on is left open; it may be right or wrong, so the test
        // asks merely that something was entered.
        Assert.NotEqual(0, cell.value);
        game.SetValue(cell.correctValue); // back up
        table.Wait(.3f);
        Strike(Key.A);

        Assert.Equal((cell.x - 1, cell.y), (game.selectedCell.x, game.selectedCell.y));
        table.World.Close();
    }

    [Fact]
    public void Three_mistakes_end_the_game_until_there_is_a_new_life()
    {
        // From now on the keys' pointer is there.
        Strike(Key.Space);
        Cell cell = Holes()[0];
        game.SelectCell(cell);
        // Eight digits are wrong for any cell. Three of them use up the game, and the fourth shows
        // that input is ignored while gameOver is open.
        int[] wrong = [.. Enumerable.Range(1, 9).Where(digit => digit != cell.correctValue).Take(4)];
        foreach (int digit in wrong[..3]) game.SetValue(digit);
        Assert.True(game.gameOver.GameObject.IsActive);
        game.SetValue(wrong[3]);
        Assert.Equal(wrong[2], cell.value);

        // A key that trembles must not answer what nobody has read yet.
        table.Wait(.1f);
        Strike(Key.Space);
        Assert.True(game.gameOver.GameObject.IsActive);
        table.Wait(.5f);
        Strike(Key.Space);
        Assert.False(game.gameOver.GameObject.IsActive);
        game.SelectCell(cell);
        game.Undo();
        // Undo brings back the second wrong digit but no life. Play goes on with lives at 0, so 0
        // means that the next mistake ends the game.
        Assert.Equal((wrong[1], 0), (cell.value, game.lives));
        game.SetValue(cell.correctValue);
        Assert.True(cell.HasCorrectValue());
        table.World.Close();
    }

    [Fact]
    public void A_note_takes_a_wrong_digits_place_until_undo()
    {
        Cell cell = Holes()[0];
        game.SelectCell(cell);
        // Gives a digit from 1 to 9 that differs from the right one: 4 becomes 5, and 9 wraps
        // round to 1.
        int wrong = cell.correctValue % 9 + 1;
        game.SetValue(wrong);
        game.SetNotes();
        game.SelectCell(cell);
        // A trembling finger does not take the note back.
        game.SetValue(cell.correctValue);
        game.SetValue(cell.correctValue);
        Assert.Equal((0, true), (cell.value, cell.HasNote(cell.correctValue)));

        // A single Undo takes the note away and restores the wrong digit, although SetValue was
        // called twice in notes mode.
        game.Undo();
        Assert.Equal((wrong, false), (cell.value, cell.hasActiveNotes));
        Assert.True(game.isInNotesMode);
        // The first cell holds a wrong digit again and so still counts as a hole at index 0, which
        // makes index 1 a different cell.
        game.SelectCell(Holes()[1]);
        Assert.False(game.isInNotesMode);
        table.World.Close();
    }

    [Fact]
    public void A_right_digit_clears_its_notes_around_it()
    {
        Cell cell = Holes().First(cell => cell.GetRow(false).Exists(other => !other.cellState.isGiven)), neighbour = cell.GetRow(false).First(other => !other.cellState.isGiven);
        neighbour.SetNote(cell.correctValue);
        game.SelectCell(cell);

        game.SetValue(cell.correctValue);

        Assert.False(neighbour.hasActiveNotes);
        table.World.Close();
    }

    [Fact]
    public void A_card_buys_the_digit_of_the_selected_cell()
    {
        table.Match.ads = new Cards(1);
        Cell[] holes = Holes();
        game.SelectCell(holes[0]);
        game.Hint();
        // The digit does not arrive within Hint itself, so both it and the return of canTap are
        // waited for.
        table.Until(() => holes[0].HasCorrectValue() && game.canTap);

        game.SelectCell(holes[1]);
        game.Hint();
        // The only card is spent. The second of waiting gives a digit that comes late the chance
        // to show up and fail the test.
        table.Wait(1);

        Assert.Equal(0, holes[1].value);
        table.World.Close();
    }

    [Fact]
    public void What_is_typed_at_a_card_costs_no_life()
    {
        Cell cell = Holes()[0];
        game.SelectCell(cell);
        // Type also steps the world, so the key is handled while the input is still lent and does
        // not reach the board.
        using (table.World.Input.Lend()) Type((char)('0' + cell.correctValue % 9 + 1));
        Assert.Equal((0, 2), (cell.value, game.lives));
        table.World.Close();
    }

    [Fact]
    public void A_digit_whose_key_is_held_costs_one_life()
    {
        Cell cell = Holes()[0];
        game.SelectCell(cell);
        char wrong = (char)('0' + cell.correctValue % 9 + 1);
        Type(wrong);
        table.Wait(.5f);
        // The same key arrives again, this time marked as held. Counting it as a fresh press would
        // bring lives down to 0 instead of 1.
        table.World.Input.Type(wrong, isHeldOn: true);
        table.World.Step();
        Assert.Equal(1, game.lives);
        table.World.Close();
    }

    [Theory]
    [InlineData(true, 4, 4, 3, 5, 8, 8)]
    [InlineData(false, 0, 0, 0, 2, 8, 8)]
    public void The_walk_over_the_solved_board_misses_no_cell(bool isSpiral, int firstX, int firstY, int thirdX, int thirdY, int lastX, int lastY)
    {
        (int x, int y)[] way = [.. isSpiral ? WinAnimation.Spiral() : WinAnimation.Snake()];

        // 81 steps with 81 different positions mean that no position is repeated.
        Assert.Equal((81, 81), (way.Length, way.Distinct().Count()));
        Assert.Equal(((firstX, firstY), (thirdX, thirdY), (lastX, lastY)), (way[0], way[2], way[^1]));
        table.World.Close();
    }

    /// <summary>
    /// Goes by the right value and not by emptiness, so wrongly filled cells are included. The
    /// array is built anew on every call, and indices shift once a cell is solved.
    /// </summary>
    private Cell[] Holes() => [.. game.board.cells.Where(cell => !cell.HasCorrectValue())];

    private void Strike(Key key) => table.World.Strike(key, then: .3f);

    private void Type(char key)
    {
        // Input is merely queued here; the step after it lets the game react before the caller
        // checks anything.
        table.World.Input.Type(key);
        table.World.Step();
    }
}
