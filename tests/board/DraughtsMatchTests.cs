/*
 * Plays draughts through the running game instead of its rules alone: taps land on cells in the
 * world, time is let pass, and then the chosen cell and the position are read. A tap counts only
 * while turns are open, so the tests wait for that before touching a piece and again after a move.
 */
using Harrowmint.Doravix.Dama;
using static Harrowmint.Shared.NPlayers.Player;

namespace Doravix.Games.Board.Tests;

/// <summary>Draughts as fingers and keys meet it.</summary>
public class DraughtsMatchTests
{
    private readonly MatchTable table = new(DraughtsGame.Gioco);

    [Fact]
    public void Only_the_side_to_move_moves_and_only_after_GO()
    {
        ControllerDama game = table.Open<ControllerDama>();
        // Comes before the turns are open, so even a piece of the side that will begin must not be
        // chosen.
        Tap(game, new(0, 2));
        Assert.Null(game.ChosenCell);

        table.Until(() => game.turns.IsOpen);
        Player first = game.Position.Turno;
        // Taps a piece of the side that is not to move: blue's on (1, 5) if red begins, otherwise
        // red's on (0, 2).
        Tap(game, first == RED ? new(1, 5) : new(0, 2));
        Assert.Null(game.ChosenCell);

        (Cell from, Cell to) = first == RED ? (new Cell(0, 2), new Cell(1, 3)) : (new(1, 5), new Cell(0, 4));
        Tap(game, from);
        Assert.Equal(from, game.ChosenCell);
        Tap(game, to);
        table.Until(() => game.turns.IsOpen);

        Assert.Equal(first.Invert(), game.Position.Turno);
        // An empty cell gives null here, which differs from the player and fails the test.
        Assert.Equal(first, game.Position[to]?.Player);
    }

    [Fact]
    public void A_match_against_the_bot_is_the_same_for_the_same_seed()
    {
        Assert.Equal(Play(), Play());

        // Being static, it can't reach the shared table; each run builds its own with seed 5, so
        // nothing carries over from the first to the second.
        static string Play()
        {
            MatchTable table = new(DraughtsGame.Gioco, seed: 5);
            ControllerDama game = table.Open<ControllerDama>(Difficolta.Hard);
            string moves = "";
            for (int i = 0; i < 6; i++)
            {
                table.Until(() => game.turns.IsOpen);
                // Taking the first piece and its first target leaves no choice to the test, so a
                // difference can only come from the game.
                Cell from = game.Position.GetEligiblePieces()[0];
                Tap(table, game, from);
                Tap(table, game, game.Position.PrendiCaselleInCuiPuoMuoversi(from)[0]);
                // The clock is recorded along with the board, so the bot's moves must also come at
                // the same times.
                moves += FormattableString.Invariant($"{game.Position.Board} {table.World.Clock.Time}\n");
            }

            return moves;
        }
    }

    private void Tap(ControllerDama game, Cell cell) => Tap(table, game, cell);

    /// <summary>
    /// The short wait lets the game handle the tap before the caller looks at the result or taps
    /// again.
    /// </summary>
    private static void Tap(MatchTable table, ControllerDama game, Cell cell)
    {
        table.Tap(game.squares.InWorld(cell));
        table.Wait(.1f);
    }
}
