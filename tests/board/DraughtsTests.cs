/*
 * Checks the draughts rules without a running game: forced captures, chains, crowning, the end of
 * a game and the number of possible turns. Most tests arrange a few pieces, move through the
 * position and compare the step it returns; the counting test walks the tree of boards instead.
 * Red moves towards higher rows, blue towards lower ones.
 */
using Harrowmint.Doravix.Dama;
using static Harrowmint.Shared.NPlayers.Player;

namespace Doravix.Games.Board.Tests;

public class DraughtsTests
{
    [Fact]
    public void Captures_are_forced_and_go_on_with_the_same_piece()
    {
        // Red's man on (0, 0) can jump over (1, 1) to (2, 2) and from there over (3, 3) to (4, 4).
        // The man on (6, 0) has only a quiet move, which is refused while a capture is possible.
        DraughtsPosition position = Arrange(RED, (RED, 0, 0), (RED, 6, 0), (BLUE, 1, 1), (BLUE, 3, 3), (BLUE, 7, 7));

        Assert.Equal([new Cell(0, 0)], position.GetEligiblePieces());
        Assert.Throws<InvalidOperationException>(() => position.MuoviPezzo(new(6, 0), new(7, 1)));

        Assert.Equal(new DraughtsStep(new(1, 1), IsCrowned: false, ChainContinues: true), position.MuoviPezzo(new(0, 0), new(2, 2)));
        Assert.Equal([new Cell(2, 2)], position.GetEligiblePieces());
        Assert.False(position.MuoviPezzo(new(2, 2), new(4, 4)).ChainContinues);
        Assert.Equal(BLUE, position.Turno);
    }

    /// <summary>Well-known counts of the positions after so many turns, a chain of captures being one.</summary>
    [Theory]
    [InlineData(4, 1469)]
    [InlineData(6, 36768)]
    [InlineData(7, 179740)]
    public void The_first_turns_are_as_many_as_they_should_be(int turns, int expected) =>
        Assert.Equal(expected, CountTurns(new DraughtsPosition(RED).Board, turns));

    [Fact]
    public void A_man_is_crowned_on_the_far_row_and_then_moves_backwards_by_one()
    {
        DraughtsPosition position = Arrange(RED, (RED, 1, 5), (BLUE, 2, 6), (BLUE, 7, 7));

        Assert.Equal(new DraughtsStep(new(2, 6), IsCrowned: true, ChainContinues: false), position.MuoviPezzo(new(1, 5), new(3, 7)));
        // The captured man has left (2, 6), so that cell is open as well. The new king gets only
        // the two neighbouring cells behind it, and their order is part of the check.
        Assert.Equal([new(4, 6), new(2, 6)], position.PrendiCaselleInCuiPuoMuoversi(new(3, 7)));
    }

    [Fact]
    public void A_side_without_a_move_has_lost()
    {
        // After red's move to (1, 1) blue's man on (0, 2) can't step there, nor jump over it,
        // since (2, 0) is taken: blue still has a piece but no move.
        DraughtsPosition position = Arrange(RED, (RED, 0, 0), (RED, 2, 0), (BLUE, 0, 2));
        position.MuoviPezzo(new(0, 0), new(1, 1));

        Assert.Equal(RED, position.Winner);
    }

    /// <summary>
    /// Counts the lines of play of the given length. A board in the middle of a chain keeps the
    /// number of turns left, so a double jump goes two levels down but uses one turn. A side
    /// without moves adds nothing when turns are left.
    /// </summary>
    private static int CountTurns(DraughtsBoard board, int turns)
    {
        if (turns == 0)
            return 1;

        // Each call needs its own array, because it is read lazily while the deeper calls fill
        // theirs.
        DraughtsMove[] moves = new DraughtsMove[DraughtsBoard.MaxNumberOfMoves];
        return moves.Take(board.GenerateMoves(moves, out _)).Select(board.After)
            .Sum(next => CountTurns(next, next.Chaining != 0 ? turns : turns - 1));
    }

    private static DraughtsPosition Arrange(Player turn, params (Player Player, int X, int Y)[] pieces) =>
        new(turn, pieces.Select(piece => (new Cell(piece.X, piece.Y), new DraughtsPiece(piece.Player))));
}
