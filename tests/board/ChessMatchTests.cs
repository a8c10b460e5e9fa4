/*
 * Plays chess by taps, drags and keys on a simulated table. Open sets up a position with Red to
 * move and waits until the turn is open; fingers then act on cells, and Wait or Until gives the
 * game the frames it needs to react. The results are read from the controller: whose turn it is
 * and what stands on a cell. Cells are column and row, both from 0, so the white king starts on
 * (4, 0).
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.Doravix.Chess2;
using Harrowmint.Doravix.Chess2.Engine;
using static Harrowmint.Shared.NPlayers.Player;

namespace Doravix.Games.Board.Tests;

/// <summary>Chess as fingers meet it.</summary>
public class ChessMatchTests
{
    /// <summary>
    /// The last cell is the one that is checked, and in the first two cases it is not one that was
    /// tapped: the rook must arrive on (5, 0), and the pawn on (3, 4) must be gone, which is
    /// written as null.
    /// </summary>
    [Theory]
    [InlineData("r3k3/8/8/8/8/8/8/4K2R w K - 0 1", 4, 0, 6, 0, "the rook jumps over the king", 5, 0, TipoPezzo.Torre)]
    [InlineData("4k3/8/8/3pP3/8/8/8/4K3 w - d6 0 1", 4, 4, 3, 5, "the pawn beside is taken", 3, 4, null)]
    [InlineData("8/P3k3/8/8/8/8/8/4K3 w - - 0 1", 0, 6, 0, 7, "the pawn becomes a queen", 0, 7, TipoPezzo.Regina)]
    public void Special_moves_are_played_by_two_taps(string position, int fromX, int fromY, int toX, int toY, string what, int x, int y, TipoPezzo? expected)
    {
        (MatchTable table, ControllerChess2 game) = Open(position);

        Tap(table, game, new(fromX, fromY));
        Tap(table, game, new(toX, toY));
        // Waiting for Blue's open turn makes sure that the whole move is done, the second piece
        // included.
        table.Until(() => game.player == BLUE && game.table.Turns.IsOpen);

        Assert.True(expected == game[new(x, y)]?.Kind, what);
    }

    [Fact]
    public void A_forbidden_field_keeps_the_piece_chosen()
    {
        (MatchTable table, ControllerChess2 game) = Open("4r1k1/8/8/8/8/8/4R3/4K3 w - - 0 1");

        // The rook stands between its king and the black rook on the same column. It could reach
        // (0, 1) by its own way of moving, but would expose the king.
        Tap(table, game, new(4, 1));
        Tap(table, game, new(0, 1));

        // The choice stays and the turn does not pass, so another field can be tapped at once.
        Assert.Equal((new Cell(4, 1), RED), (game.table.Selected, game.player));
    }

    /// <summary>
    /// From (0, 0) the rook can go up to (0, 6) but not to (1, 4). In the third case the field is
    /// allowed, but the finger is not lifted, so nothing may be played.
    /// </summary>
    [Theory]
    [InlineData(0, 6, true, true)]
    [InlineData(1, 4, true, false)]
    [InlineData(0, 6, false, false)]
    public void Pieces_can_be_dragged_to_where_they_may_go(int x, int y, bool isLifted, bool moves)
    {
        (MatchTable table, ControllerChess2 game) = Open("4k3/8/8/8/8/8/8/R3K3 w - - 0 1");
        Places<Cell> cells = game.table.Cells;

        table.Drag(cells.InWorld(new(0, 0)), cells.InWorld(new(x, y)), isLifted);
        table.Wait(1);

        Cell rook = moves ? new(x, y) : new(0, 0);
        Assert.Equal((moves ? BLUE : RED, TipoPezzo.Torre), (game.player, game[rook]?.Kind));
        // The piece on the table is checked too, not only the rules: after a drag that does not
        // count it must lie on its old cell again.
        Assert.Equal(cells[rook], game.table[rook].Transform.LocalPosition);
    }

    [Fact]
    public void Hands_that_lean_on_the_board_and_slip_keep_nobody_from_dragging()
    {
        (MatchTable table, ControllerChess2 game) = Open("4k3/8/8/8/8/8/8/R3K3 w - - 0 1");
        Places<Cell> cells = game.table.Cells;
        // One of them on the king.
        foreach (Cell cell in new Cell[] { new(5, 4), new(6, 4), new(4, 0) })
        {
            // These fingers are never released, so all three still rest on the board when the drag
            // begins.
            Finger leaning = table.Press(cells.InWorld(cell));
            table.Wait(.1f);
            // The slip is small, but it is a movement, and on the king's cell it could be taken
            // for the start of a drag.
            table.World.Input.Move(leaning, table.OnScreen(cells.InWorld(cell) + new Vector2(.3f, 0)));
            table.Wait(.1f);
        }

        table.Drag(cells.InWorld(new(0, 0)), cells.InWorld(new(0, 6)));
        table.Wait(1);

        Assert.Equal((BLUE, TipoPezzo.Torre), (game.player, game[new(0, 6)]?.Kind));
    }

    [Fact]
    public void A_palm_that_follows_the_finger_leaves_it_the_piece()
    {
        (MatchTable table, ControllerChess2 game) = Open("4k3/8/8/8/8/8/8/R3K3 w - - 0 1");
        Places<Cell> cells = game.table.Cells;
        Finger finger = table.Press(cells.InWorld(new(0, 0)));
        table.Wait(.1f);
        // The finger has gone only halfway to the next cell when the palm comes down, so the drag
        // has barely begun.
        table.World.Input.Move(finger, table.OnScreen(Vector2.Lerp(cells.InWorld(new(0, 0)), cells.InWorld(new(0, 1)), .5f)));
        // A step after each event puts finger and palm into separate frames, in this order.
        table.World.Step();
        table.Press(cells.InWorld(new(6, 2)));
        table.World.Step();
        table.World.Input.Move(finger, table.OnScreen(cells.InWorld(new(0, 6))));
        table.Wait(.1f);
        table.World.Input.Release(finger);
        table.Wait(1);

        Assert.Equal(TipoPezzo.Torre, game[new(0, 6)]?.Kind);
    }

    [Fact]
    public void Whoever_waits_for_the_turn_with_a_finger_on_a_piece_can_drag_it_then()
    {
        (MatchTable table, ControllerChess2 game) = Open("4k3/8/8/8/8/8/8/R3K3 w - - 0 1");
        Tap(table, game, new(0, 0));
        Tap(table, game, new(0, 6));
        // The finger goes down on Blue's king before Blue's turn is open, and is not lifted until
        // the move is made. The game must take up a touch that began too early.
        Finger finger = table.Press(game.table.Cells.InWorld(new(4, 7)));
        table.Until(() => game.player == BLUE && game.table.Turns.IsOpen);

        table.World.Input.Move(finger, table.OnScreen(game.table.Cells.InWorld(new(5, 7))));
        table.Wait(.1f);
        table.World.Input.Release(finger);
        table.Wait(1);

        Assert.Equal((RED, TipoPezzo.Re), (game.player, game[new(5, 7)]?.Kind));
    }

    /// <summary>
    /// (0, 3) is a field the rook could go to, so a tap there might play it; (5, 4) is out of its
    /// reach, so a tap there might drop it.
    /// </summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(5, 4)]
    public void A_touch_elsewhere_neither_plays_nor_drops_the_piece_that_is_dragged(int x, int y)
    {
        (MatchTable table, ControllerChess2 game) = Open("4k3/8/8/8/8/8/8/R3K3 w - - 0 1");
        Places<Cell> cells = game.table.Cells;
        Finger finger = table.Press(cells.InWorld(new(0, 0)));
        table.Wait(.1f);
        table.World.Input.Move(finger, table.OnScreen(cells.InWorld(new(0, 6))));
        table.Wait(.1f);
        // The second finger taps while the first still holds the rook over (0, 6), and only the
        // release of the first may decide the move.
        Tap(table, game, new(x, y));
        table.World.Input.Release(finger);
        table.Wait(1);

        Assert.Equal((BLUE, TipoPezzo.Torre), (game.player, game[new(0, 6)]?.Kind));
    }

    /// <summary>
    /// In the first case the rook gives mate on the last row. In the second the queen on (5, 6)
    /// leaves the king on (7, 7) without a move but not in check, which in ordinary chess is a
    /// draw; here it is a win as well.
    /// </summary>
    [Theory]
    [InlineData("6k1/5ppp/8/8/8/8/8/K2R4 w - - 0 1", 3, 0, 3, 7)]
    [InlineData("7k/8/6K1/8/8/8/8/5Q2 w - - 0 1", 5, 0, 5, 6)]
    public void Whoever_cannot_move_has_lost_in_check_or_not(string position, int fromX, int fromY, int toX, int toY)
    {
        (MatchTable table, ControllerChess2 game) = Open(position);
        Tap(table, game, new(fromX, fromY));
        Tap(table, game, new(toX, toY));

        table.Until(() => table.Match.vinto);

        Assert.Equal((1, 0), (game.GetPlayerScore(RED), game.GetPlayerScore(BLUE)));
    }

    [Fact]
    public void Whoever_has_beaten_the_bot_goes_on_with_the_keys()
    {
        (MatchTable table, ControllerChess2 game) = Open("6k1/5ppp/8/8/8/8/8/K2R4 w - - 0 1", Difficolta.Easy);
        Tap(table, game, new(3, 0));
        Tap(table, game, new(3, 7));
        // The key is pressed only once the popup is up, since it is the popup that has to be
        // answered by it.
        table.Until(() => game.gameOverPopup.GameObject.ActiveSelf);

        table.World.Input.Press(Key.Space);
        table.Wait(.1f);

        Assert.True(table.Match.vinto);
    }

    [Fact]
    public void A_slow_search_stops_the_game_but_not_the_frames()
    {
        var table = new MatchTable(ChessGame.Gioco);
        ControllerChess2 game = table.Open<ControllerChess2>(game => game.table.Turns.IsOpen, Difficolta.Easy);
        using var found = new ManualResetEventSlim();
        double? answered = null, asked = table.World.Clock.Time;
        // The search stands still until the event is set. The limit of a minute keeps its thread
        // from hanging if the test fails before that.
        game.table.Turns.Think((_, _) => found.Wait(TimeSpan.FromMinutes(1)), _ => answered = table.World.Clock.Time, pause: .1f);

        // That this wait returns at all shows that frames go on while the search is busy.
        table.Wait(1);
        Assert.Null(answered);
        found.Set();
        table.Until(() => answered is not null);

        // The test has waited a whole second, yet the clock shows only the pause of .1: the time
        // of the game stood still while the search was open.
        Assert.Equal(.1, (answered - asked)!.Value, .03);
    }

    [Fact]
    public void The_same_seed_gives_the_same_match()
    {
        // Both runs start from the same seed and build their own table, so they share nothing but
        // what is static.
        Assert.Equal(Play(), Play());

        static string Play()
        {
            var table = new MatchTable(ChessGame.Gioco, seed: 4);
            ControllerChess2 game = table.Open<ControllerChess2>(Difficolta.Medium);
            string moves = "";
            for (int i = 0; i < 5; i++)
            {
                table.Until(() => game.table.Turns.IsOpen);
                (Cell from, Cell to) = game.Suggest(.1f);
                Tap(table, game, from);
                Tap(table, game, to);
                // The clock goes into the text along with moves and pieces, so a bot that gives
                // the same answer at another time fails the test too.
                moves += FormattableString.Invariant($"{from} {to} {string.Join(' ', game.GetPiecesOfPlayer(BLUE))} {table.World.Clock.Time}\n");
            }

            return moves;
        }
    }

    /// <summary>
    /// Without an opponent given, both sides are played by the test, which is how most tests here
    /// move for Blue as well.
    /// </summary>
    private static (MatchTable Table, ControllerChess2 Game) Open(string position, Difficolta? against = null)
    {
        var table = new MatchTable(ChessGame.Create(PositionText.Read(position)));
        // It would be Blue's turn to begin.
        table.Match.GetNextStartingPlayer();
        ControllerChess2 game = table.Open<ControllerChess2>(game => game.table.Turns.IsOpen, against);
        return (table, game);
    }

    /// <summary>
    /// The short wait lets the game handle this tap before the next one comes.
    /// </summary>
    private static void Tap(MatchTable table, ControllerChess2 game, Cell cell)
    {
        table.Tap(game.table.Cells.InWorld(cell));
        table.Wait(.1f);
    }
}
