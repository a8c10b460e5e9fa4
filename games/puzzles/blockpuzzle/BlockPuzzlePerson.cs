/*
 * Plays the puzzle through simulated finger input, so its moves go the same way as a player's. Act
 * does one thing per call: it taps the button of the result page, or carries the piece it holds,
 * or presses on a random piece that can be taken. The finger in hand links the press to the later
 * call that moves and releases it.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>Drops each piece where it clears most, or else where it finds company.</summary>
internal sealed class BlockPuzzlePerson : ScriptedPerson
{
    /// <summary>Seconds after which it only half looks.</summary>
    private const float Patience = 120;
    private BlockPuzzleController game = null!;
    private Finger? hand;
    private float attention;

    protected override (float Low, float High) Pace => (.2f, .34f);

    protected override void Created()
    {
        game = GameObject.Need<BlockPuzzleController>();
        attention = Random.Between(.4f, .9f);
    }

    protected override void Act()
    {
        // A finger that was lifted elsewhere is forgotten, or it would be used again to carry the
        // next piece.
        if (hand is { IsDown: false }) hand = null;
        if (game.gameOver is { IsOpen: true, Button: { IsRunning: true } button }) Tap(Eye.ToWorld(button.Get<UiBox>()!.ToScreen(Vector2.Zero)).AsVector2());
        else if (game.Dragged is { } piece && hand is not null) Carry(piece);
        else if (game.AlivePieces.Where(piece => piece.CanBeTaken).ToArray() is { Length: > 0 } pieces)
            hand = World.Input.Press(Eye.ToScreen(pieces[Random.Next(pieces.Length)].Origin), FingerSource.Bot, Seat);
    }

    private Camera Eye => Camera.Main(World)!;

    private void Carry(PieceView piece)
    {
        (Slot Slot, float Worth)[] places = [.. from slot in game.Board.GetSlots().Cast<Slot>()
                                                let drop = game.Board.CheckPiece(slot, piece.Piece)
                                                where drop is not null
                                                select (slot, Worth(drop))];
        // If nothing fits any more, the finger is released where it is. Otherwise it goes to where
        // it must be for the piece to lie on the slot, which is not the slot's own middle.
        if (places.Length > 0) World.Input.Move(hand!, Eye.ToScreen(piece.FingerFor(game.boardView.PlaceOf(places.MaxBy(place => place.Worth).Slot))));
        World.Input.Release(hand!);
        hand = null;
    }

    private float Worth(Drop drop)
    {
        // Counts touching sides, with the board's rim as a neighbour: a single tile in the corner
        // of an empty board scores 2.
        int neighbours = 0;
        foreach (Slot slot in drop.covered)
            foreach ((int x, int y) in new[] { (1, 0), (-1, 0), (0, 1), (0, -1) })
                if (slot.position.x + x is < 0 or >= BlockBoard.Size || slot.position.y + y is < 0 or >= BlockBoard.Size
                    || !game.Board[slot.position.x + x, slot.position.y + y].IsFree()) neighbours++;
        // Care halves after 120 seconds while the random part stays below 5, so chance weighs more
        // and more. With attention .8, nine cleared slots and 4 neighbours are worth .8 * 22 =
        // 17.6 at the start and 8.8 after two minutes, plus chance.
        float care = attention / (1 + (float)World.Clock.Time / Patience);
        return care * (drop.cleared.Count * 2 + neighbours) + Random.NextSingle() * 5;
    }
}
