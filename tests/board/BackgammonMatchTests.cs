/*
 * Plays backgammon through a simulated table: MatchTable opens the controller, taps and keys go
 * in, and Until and Wait let the world run until the game is ready for more. The tests then
 * compare the controller's Position, buttons and turns with what the input should have caused. The
 * seed is fixed, so that the dice, and with them the course of each match, can be repeated.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.NPlayers.Backgammon;
using static Harrowmint.Shared.NPlayers.Player;

namespace Doravix.Games.Board.Tests;

/// <summary>Backgammon as fingers meet it.</summary>
public class BackgammonMatchTests
{
    [Fact]
    public void Pieces_lie_where_the_rules_have_them_whatever_is_taken_back()
    {
        MatchTable table = new(BackgammonGame.Gioco, seed: 1);
        BackgammonController game = table.Open<BackgammonController>();
        // Nobody taps in this test, so the personas seated here have to play the whole match,
        // taking back included.
        foreach (Seat seat in new[] { Seat.Red, Seat.Blue }) BackgammonGame.Gioco.persona!().SitDown(game.GameObject, seat, (int)seat);

        int undone = 0, hits = 0;
        foreach (BackgammonButtons buttons in game.buttons.Values) buttons.Undone += () => undone++;
        while (!table.Match.vinto)
        {
            // The wait also ends when the match is won, so that is asked again before the pieces
            // on the table are compared with the position.
            table.Until(() => game.turns.IsOpen || table.Match.vinto);
            if (!table.Match.vinto)
                Assert.All(Enumerable.Range(0, BackgammonPosition.NumberOfPilons), point =>
                    Assert.Equal(game.Position.Count(point, RED) + game.Position.Count(point, BLUE), game.table.Count(point)));
            // This counts pieces seen on the bar at each look, so one that stays there counts more
            // than once.
            hits += game.Position.CountOnBar(RED) + game.Position.CountOnBar(BLUE);
            table.Wait(.3f);
        }

        // Without any undoing or hits the comparison above would pass and prove little.
        Assert.True(undone > 2 && hits > 2, "The match did not try what it was to try.");
    }

    [Fact]
    public void A_turn_is_thrown_played_and_handed_over()
    {
        MatchTable table = new(BackgammonGame.Gioco, seed: 1);
        BackgammonController game = table.Open<BackgammonController>(game => game.turns.IsOpen);
        Player first = game.turns.Current;
        BackgammonButtons buttons = game.buttons[first];

        Tap(buttons.Roll.Transform.Position2);
        while (!buttons.Complete.IsOn)
        {
            table.Until(() => game.turns.IsOpen);
            // The button may have come on during the wait, so it is asked again before a play is
            // taken.
            if (buttons.Complete.IsOn) break;
            BackgammonPlay play = game.Position.LoadPlays()[0];
            Tap(game.punti.InWorld(play.OriginIndex));
            Tap(game.punti.InWorld(play.DestinationIndex));
        }

        // The second of the two taps falls when the turn may already have passed on, and must not
        // pass it back.
        Tap(buttons.Complete.Transform.Position2);
        Assert.Equal(first.Invert(), game.turns.Current);

        // Many people double every tap.
        void Tap(Vector2 place)
        {
            for (int i = 0; i < 2; i++)
            {
                table.Tap(place);
                table.Wait(.1f);
            }
        }
    }

    [Fact]
    public void Keys_go_on_with_a_piece_and_then_end_the_turn_though_the_button_that_takes_back_is_nearer()
    {
        MatchTable table = new(BackgammonGame.Gioco, seed: 1);
        BackgammonController game = table.Open<BackgammonController>(game => game.turns.IsOpen);
        BackgammonButtons buttons = game.buttons[game.turns.Current];
        // Single makes the test fail unless exactly one seat has its pointer enabled at this
        // moment.
        SeatControl pointer = game.punti.GameObject.AllInChildren<SeatControl>().Single(control => control.Enabled);
        (Key key, int plays) = (pointer.Seat == Seat.Red ? Key.Space : Key.Enter, 0);
        // Nothing else here throws the dice; the loop waits for HasRolled.
        table.World.Hold(.1f, key);
        while (true)
        {
            table.Until(() => game.HasRolled && game.turns.IsOpen);
            table.Wait(.4f);
            if (buttons.Complete.IsOn) break;
            // The first round is left out, because the pointer has not yet been put on the button
            // that takes back.
            if (plays++ > 0) Assert.True(DistanceTo(buttons.Undo) > 50);
            BackgammonPlay play = game.Position.LoadPlays()[0];
            table.Tap(game.punti.InWorld(play.OriginIndex));
            table.Wait(.1f);
            table.Tap(game.punti.InWorld(play.DestinationIndex));
            table.Wait(.1f);
            // This is the worst place for the pointer: the button is right under it, and the aim
            // must still go elsewhere by the next round.
            pointer.GoTo(pointer.Transform.ToLocal(buttons.Undo.Transform.Position).AsVector2());
        }
        // With a single play the distance to the button that takes back would never have been
        // checked.
        Assert.True(plays > 1);
        Assert.True(DistanceTo(buttons.Complete) < 5);

        float DistanceTo(Games.Tabletop.TableButton button) => Vector2.Distance(pointer.Aim!.Value, table.OnScreen(button.Transform.Position2));
    }

    [Fact]
    public void The_chosen_piece_is_borne_off()
    {
        MatchTable table = new(BackgammonGame.Gioco, seed: 1);
        BackgammonController game = table.Open<BackgammonController>();
        // Plays on until two different points can bear off, then takes the last of them. If the
        // ways start at 20 and 22, the piece on 22 is tapped, and a game that simply took the
        // first way would leave the count there unchanged.
        while (true)
        {
            table.Until(() => game.turns.IsOpen);
            BackgammonButtons buttons = game.buttons[game.turns.Current];
            List<BackgammonPlay> plays = game.HasRolled ? game.Position.LoadPlays() : [];
            List<BackgammonPlay> ways = plays.FindAll(play => play.IsBearOff);
            // No plays means either that the dice are still to be thrown or that the turn is done;
            // the state of the button tells which.
            if (plays.Count == 0)
            {
                Tap((buttons.Complete.IsOn ? buttons.Complete : buttons.Roll).Transform.Position2);
                continue;
            }
            BackgammonPlay next = ways.Count > 0 ? ways[^1] : plays[0];
            int before = game.Position.Count(next.OriginIndex, game.turns.Current);
            // A piece on the bar needs no choosing, so only its destination is tapped.
            if (!next.IsFromBar) Tap(game.punti.InWorld(next.OriginIndex));
            Tap(next.IsBearOff ? buttons.Out.Transform.Position2 : game.punti.InWorld(next.DestinationIndex));
            // One way, or several from the same point, would not show whether the choice was
            // heeded.
            if (ways.Count < 2 || ways[0].OriginIndex == next.OriginIndex) continue;
            Assert.Equal(before - 1, game.Position.Count(next.OriginIndex, game.turns.Current));
            return;
        }

        void Tap(Vector2 place)
        {
            table.Tap(place);
            table.Wait(.1f);
        }
    }
}
