/*
 * Plays the block puzzle through real input, with fingers and keys, and checks the tray, the board
 * and the record afterwards. Begin opens a game and returns once a piece can be taken; Drop then
 * drags the first living piece to the first slot that accepts it. The time between press, move and
 * release matters, because a piece has to be held before it can be moved and short presses are
 * treated differently from long ones. One test sets the slots directly to reach a nearly full
 * board.
 */
using Doravix.Engine;
using Harrowmint.Doravix.BlockPuzzle;
using Harrowmint.Shared.Models;

namespace Doravix.Games.Puzzles.Tests;

public sealed class BlockPuzzlePlayTests
{
    /// <summary>
    /// The test framework creates a new instance for every test case, so no table is shared between
    /// them.
    /// </summary>
    private readonly MatchTable table = new(BlockPuzzleGame.Gioco);

    /// <summary>
    /// The numbers are the pieces left after one and after two drops. Easy stays at 3, while hard
    /// goes 3, 2, 1 and is only refilled to 3 by the third drop.
    /// </summary>
    [Theory]
    [InlineData(Difficolta.Easy, 3, 3)]
    [InlineData(Difficolta.Hard, 2, 1)]
    public void Only_in_easy_games_a_piece_is_replaced_at_once(Difficolta difficulty, int afterOne, int afterTwo)
    {
        BlockPuzzleController game = Begin(difficulty);

        Drop(game);
        Assert.Equal(afterOne, game.AlivePieces.Count);
        Drop(game);
        Assert.Equal(afterTwo, game.AlivePieces.Count);
        Drop(game);
        Assert.Equal(3, game.AlivePieces.Count);
        // Whoever leaves now keeps the record.
        Assert.Equal(game.scoreController.Score, TemporalHighscores.FindOrInitialize(BlockPuzzleGame.Gioco.id, (int)difficulty).GetAllTime());
        table.World.Close();
    }

    [Fact]
    public void A_piece_that_is_dropped_beside_the_tray_goes_back()
    {
        BlockPuzzleController game = Begin(Difficolta.Medium);
        PieceView piece = game.AlivePieces[0];
        Finger finger = table.Press(piece.Origin);
        table.Wait(.5f);
        Assert.True(piece.IsHeld);

        // The finger has not moved since it pressed, so the piece is let go over its own origin
        // and no slot may be filled.
        table.World.Input.Release(finger);
        table.Until(() => piece.CanBeTaken);

        Assert.Equal(piece.Origin, piece.Transform.Position2);
        Assert.Empty(Filled(game));
        table.World.Close();
    }

    /// <summary>Somebody quick drops the only piece that fits before it was asked whether the new ones do.</summary>
    [Fact]
    public void Nothing_is_over_while_lines_still_melt()
    {
        BlockPuzzleController game = Begin(Difficolta.Medium);
        for (int i = 0; i < 3; i++) Drop(game);
        // The piece with the fewest positions leaves the smallest gap, which makes it likely that
        // none of the others fits there.
        PieceView piece = game.AlivePieces.MinBy(piece => piece.Piece.positions.Count)!;
        Slot place = game.Board.GetSlots().Cast<Slot>().First(slot => game.Board.Fits(piece.Piece, slot));
        IReadOnlyList<Slot> room = game.Board.CheckPiece(place, piece.Piece)!.covered;
        // Everything is filled except the slots this piece would cover, so dropping it there fills
        // the whole board and every line has to clear.
        foreach (Slot slot in game.Board.GetSlots()) slot.SetOccupied(!room.Contains(slot));
        // The slots were changed without placing a piece, so whether each piece is available has
        // to be worked out again here.
        foreach (PieceView other in game.AlivePieces) other.SetAvailable(game.Board.Fits(other.Piece));
        // A precondition of the test: if a second piece fitted the gap, the dangerous moment would
        // not arise.
        Assert.Single(game.AlivePieces, other => other.IsAvailable);

        table.Until(() => piece.CanBeTaken);
        Finger finger = table.Press(piece.Origin);
        table.Wait(.2f);
        table.World.Input.Move(finger, table.OnScreen(piece.FingerFor(game.boardView.PlaceOf(place))));
        // The release follows the move after only .03 seconds, which is the quick drop this test
        // is about.
        table.Wait(.03f);
        table.World.Input.Release(finger);
        table.Wait(2);

        Assert.All(room, slot => Assert.True(slot.isFree));
        Assert.Contains(game.AlivePieces, other => game.Board.Fits(other.Piece));
        Assert.False(game.gameOver.IsOpen);
        table.World.Close();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Keys_carry_a_piece_from_place_to_place_held_or_tapped(bool byTaps)
    {
        BlockPuzzleController game = Begin(Difficolta.Medium);
        InputStream input = table.World.Input;
        Strike(Key.Left);
        input.Press(Key.Space);
        // Space is down for .05 seconds in the tapped case and for .4 seconds in the held one.
        // That length decides whether the piece stays carried after the key is let go.
        table.Wait(byTaps ? .05f : .4f);
        if (byTaps)
        {
            // Quick hands go on before they have let go.
            Strike(Key.Up);
            input.Release(Key.Space);
        }
        table.Wait(.4f);
        // Dragged has to be set in both cases, even though the tapped case has already released
        // Space. The size is kept because the piece is no longer dragged after the drop.
        int size = game.Dragged!.Piece.positions.Count;
        Strike(Key.Up);
        Strike(Key.Up);
        table.Wait(.4f);
        if (byTaps) Strike(Key.Space);
        else input.Release(Key.Space);
        table.Wait(.4f);

        // As many slots are filled as the piece has positions, so it landed whole and cleared
        // nothing.
        Assert.Equal((2, size), (game.AlivePieces.Count, Filled(game).Count()));
        table.World.Close();

        void Strike(Key key) => table.World.Strike(key, .05f, .05f);
    }

    private BlockPuzzleController Begin(Difficolta difficulty) =>
        table.Open<BlockPuzzleController>(game => game.AlivePieces.Any(piece => piece.CanBeTaken), difficulty);

    /// <summary>Drags the first piece to the first place where it fits.</summary>
    private void Drop(BlockPuzzleController game)
    {
        // Index 0 may be a different piece after each drop, and a new one cannot be taken at once,
        // so the wait looks it up again each time.
        table.Until(() => game.AlivePieces[0].CanBeTaken);
        PieceView piece = game.AlivePieces[0];
        Finger finger = table.Press(piece.Origin);
        table.Wait(.3f);
        Slot slot = game.Board.GetSlots().Cast<Slot>().First(slot => game.Board.Fits(piece.Piece, slot));
        // The finger does not go to the slot itself: FingerFor turns the place the piece should
        // take into the place the finger must be.
        table.World.Input.Move(finger, table.OnScreen(piece.FingerFor(game.boardView.PlaceOf(slot))));
        table.Wait(.1f);
        table.World.Input.Release(finger);
        table.Wait(.1f);
    }

    private static IEnumerable<Slot> Filled(BlockPuzzleController game) => game.Board.GetSlots().Cast<Slot>().Where(slot => !slot.isFree);
}
