/*
 * Plays four in a row through its controller with fingers and keys. Tests press, move and release
 * over the columns, then wait until the turn is open for the expected player before they read the
 * board. The board is indexed by column first and row second, and row 5 is where the first coin of
 * a column lands. Press and Tap take points on the table, while the world's input takes points on
 * the screen, which OnScreen converts.
 */
using Doravix.Engine;
using Harrowmint.NPlayers.FourInARow;

namespace Doravix.Games.Grid.Tests;

/// <summary>Four in a row as fingers meet it.</summary>
public class FourInARowMatchTests
{
    private readonly MatchTable table = new(FourInARowGame.Gioco);

    [Fact]
    public void A_coin_falls_where_the_finger_is_lifted_and_the_turn_passes()
    {
        var game = table.Open<ControllerFourInARow>(game => game.turns.IsOpen);
        var first = game.turns.Current;

        var finger = table.Press(game.columnPlaces.InWorld(1));
        table.Wait(.1f);
        table.World.Input.Move(finger, table.OnScreen(game.columnPlaces.InWorld(5)));
        table.Wait(.1f);
        table.World.Input.Release(finger);
        table.Until(() => game.turns.IsOpen && game.turns.Current != first);

        // Column 1, where the finger came down, is empty; the coin lies in column 5, where it was
        // lifted.
        Assert.Null(game.Board[1, 5]);
        Assert.Equal((int)first, game.Board[5, 5]);
    }

    [Fact]
    public void The_first_key_moves_the_coin_from_where_it_hovers()
    {
        var game = table.Open<ControllerFourInARow>(game => game.turns.IsOpen);
        var first = game.turns.Current;
        var (right, drop) = first == Player.RED ? (Key.D, Key.Space) : (Key.Right, Key.Enter);
        table.World.Strike(right);
        table.World.Strike(drop);
        table.Until(() => game.turns.IsOpen && game.turns.Current != first);
        // The coin hovers over the middle column 3, and one key press takes it to 3 + 1 = 4, so
        // the first press already counts as a move.
        Assert.Equal((int)first, game.Board[4, 5]);

        // The other side's coin is still in the middle.
        table.World.Strike(first == Player.RED ? Key.Enter : Key.Space);
        table.Until(() => game.turns.IsOpen && game.turns.Current == first);
        Assert.NotNull(game.Board[3, 5]);
    }

    [Fact]
    public void A_finger_that_is_taken_away_drops_nothing()
    {
        ControllerFourInARow game = table.Open<ControllerFourInARow>(game => game.turns.IsOpen);
        Player first = game.turns.Current;
        bool isForgotten = false;
        game.columnPlaces.Strayed += () => isForgotten = true;

        // The finger vanishes without being lifted. That raises Strayed and leaves the turn alone,
        // and a normal tap must work afterwards.
        table.Drag(game.columnPlaces.InWorld(1), game.columnPlaces.InWorld(5), isLifted: false);
        table.Wait(1);
        Assert.Equal((first, true), (game.turns.Current, isForgotten));

        table.Tap(game.columnPlaces.InWorld(2));
        table.Until(() => game.turns.IsOpen && game.turns.Current != first);
    }

    [Fact]
    public void Fingers_that_rest_on_the_table_neither_draw_the_coin_away_nor_stop_the_game()
    {
        ControllerFourInARow game = table.Open<ControllerFourInARow>(game => game.turns.IsOpen);
        Player first = game.turns.Current;
        (int pointed, bool hasStrayed) = (-1, false);
        game.columnPlaces.Pointed += column => pointed = column;
        game.columnPlaces.Strayed += () => hasStrayed = true;
        table.Press(new(5.2f, -5.2f));
        table.Press(new(-5.2f, -5.2f));
        // This finger rests on a column, unlike the two before it. The one pressed later takes the
        // lead, and lifting this one afterwards must not drop a coin into column 5.
        Finger leaning = table.Press(game.columnPlaces.InWorld(5));
        table.Wait(.1f);

        Finger finger = table.Press(game.columnPlaces.InWorld(1));
        table.Wait(.1f);
        Assert.Equal(1, pointed);
        table.World.Input.Release(finger);
        table.Until(() => game.turns.IsOpen && game.turns.Current != first);
        table.World.Input.Release(leaning);
        table.Wait(.1f);

        Assert.Equal(((int)first, null, false), (game.Board[1, 5], game.Board[5, 5], hasStrayed));
    }

    [Fact]
    public void Fingers_that_leave_the_frame_drop_nothing_and_full_columns_take_nothing()
    {
        var game = table.Open<ControllerFourInARow>(game => game.turns.IsOpen);
        var first = game.turns.Current;
        var finger = table.Press(game.columnPlaces.InWorld(1));
        table.Wait(.1f);
        // A point on the screen, near its corner and outside the frame, so it is not converted.
        table.World.Input.Move(finger, new(5, 5));
        table.Wait(.1f);
        table.World.Input.Release(finger);
        table.Wait(1);
        Assert.Equal(first, game.turns.Current);

        // A column holds six coins, so the seventh tap is refused. Six turns bring play back to
        // who began; a seventh coin would have passed the turn on. Colours alternate in the
        // column, so nobody wins meanwhile.
        for (var coin = 0; coin < 7; coin++)
        {
            table.Tap(game.columnPlaces.InWorld(3));
            table.Wait(.1f);
            table.Until(() => game.turns.IsOpen);
        }

        Assert.Equal(first, game.turns.Current);
        Assert.False(game.Board.ColumnFree(3));
    }

    [Fact]
    public void Who_runs_out_of_time_online_loses()
    {
        // Opening waits until the match is won. The test makes no move, so only the running out of
        // time can end it, and the point goes to BLUE.
        var game = table.Open<ControllerFourInARow>(game => game.gameWon, Difficolta.Online);

        Assert.Equal((0, 1), (game.GetPlayerScore(Player.RED), game.GetPlayerScore(Player.BLUE)));
    }
}
