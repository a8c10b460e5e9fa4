/*
 * Plays the sliding puzzle on a table and tests its solver on boards of other sizes. The
 * constructor opens a medium game for every test case, so each one starts with a board that
 * accepts a move. Moves go either straight to game.Tap or through fingers on the screen, and
 * punteggioRosso is read as the number of moves made.
 */
using Doravix.Engine;
using Harrowmint.Doravix.SlidingPuzzle;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Puzzles.Tests;

public sealed class SlidingPuzzlePlayTests
{
    private readonly MatchTable table = new(SlidingPuzzleGame.Gioco);
    private readonly SlidingPuzzleGameController game;

    public SlidingPuzzlePlayTests()
    {
        game = table.Open<SlidingPuzzleGameController>(game => game.CanMove, Difficolta.Medium);
    }

    [Fact]
    public void The_picture_in_order_wins()
    {
        foreach (int cell in SlidingSolver.Solve(game.Board))
        {
            // The solver must not return cells beyond the solution.
            Assert.False(game.Board.isSolved);
            game.Tap(cell);
            // The winning move ends the game, so the wait also accepts vinto in place of a new
            // chance to move.
            table.Until(() => game.CanMove || game.vinto);
        }

        table.Until(() => table.Match.outcome == GameFinishedState.SINGLE_WIN);
        Assert.Equal(game.Board.movesCount, game.punteggioRosso);
        table.World.Close();
    }

    [Fact]
    public void A_tile_that_cannot_move_costs_nothing()
    {
        SlidingBoard board = game.Board;
        int stuck = Enumerable.Range(0, 16).First(cell => cell != board.emptyCell && !board.CanTap(cell)), free = Enumerable.Range(0, 16).First(board.CanTap);

        game.Tap(stuck);
        Assert.Equal((0, true), (game.punteggioRosso, game.CanMove));
        game.Tap(free);
        // No time passes after the first tap, so this one must not add a second move.
        game.Tap(board.emptyCell == 0 ? 1 : 0);

        Assert.Equal(1, game.punteggioRosso);
        table.World.Close();
    }

    /// <summary>
    /// With no delay both fingers arrive together and nothing moves. After .2 seconds the first
    /// finger counts as resting and the second one makes its move.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(.2f, 1)]
    public void Two_fingers_at_once_move_nothing_but_a_thumb_may_rest(float seconds, int moves)
    {
        int free = Enumerable.Range(0, 16).First(game.Board.CanTap);
        table.World.Input.Press(new(20, 600), FingerSource.Touch);
        table.Wait(seconds);
        table.Press(game.layout.InWorld(free));
        table.Wait(.1f);

        Assert.Equal(moves, game.punteggioRosso);
        table.World.Close();
    }

    [Theory]
    [InlineData(3)]
    [InlineData(5)]
    public void Every_shuffled_board_can_be_solved(int size)
    {
        SlidingBoard board = new(size);
        // One random source serves all five rounds, so each shuffle differs. Every round starts
        // from the board the previous one solved.
        Random random = new(2);
        for (int round = 0; round < 5; round++)
        {
            for (int i = 0; i < 200; i++) board.ShuffleStep(random);
            foreach (int cell in SlidingSolver.Solve(board)) board.Tap(cell);
            Assert.True(board.isSolved);
        }
        table.World.Close();
    }
}
