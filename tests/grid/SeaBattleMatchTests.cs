/*
 * Plays sea battle through taps, drags and keys, from laying out the fleets to the first shots.
 * Red lays out first behind a curtain, then blue, and only after both is there a Match. LayOut and
 * OpenCurtain bring a game to the stage a test needs, always by way of the buttons on the table.
 * Most steps wait for a visible state, because curtain, desk and turn change over time.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games.Tabletop;
using Harrowmint.NPlayers.Battleship;

namespace Doravix.Games.Grid.Tests;

/// <summary>Sea battle as fingers meet it.</summary>
public class SeaBattleMatchTests
{
    private readonly MatchTable table = new(SeaBattleGame.Gioco);

    [Fact]
    public void Nobody_sees_the_other_fleet_from_the_moment_it_is_done_until_its_boats_sink()
    {
        var game = table.Open<ControllerBattleship>();
        LayOut(game, Player.RED);

        // Checked at once and again two seconds later, so a boat that shows only briefly at the
        // start or comes back later would fail.
        Assert.Empty(BoatsInSight(game));
        Assert.True(game.curtain.IsClosed);
        table.Wait(2);
        Assert.Empty(BoatsInSight(game));
        Assert.DoesNotContain(game.scoreSigns, sign => sign.IsActive);
        LayOut(game, Player.BLUE);
        // The turn can be open before there is a match, so both are needed.
        table.Until(() => game.turns.IsOpen && game.Match is not null);
        Assert.All(game.scoreSigns, sign => Assert.True(sign.IsActive));

        // What is in sight now are the small boats that count the fleets.
        Assert.All(BoatsInSight(game), boat => Assert.True(boat.Size < .5f));
    }

    [Fact]
    public void When_the_time_is_over_the_rest_is_dealt_and_the_next_one_hides_a_fleet()
    {
        var game = table.Open<ControllerBattleship>();
        OpenCurtain(game);
        table.Wait(29);
        // Halfway through, nothing has been dealt yet, so the later dealing is down to the clock.
        Assert.False(game.desks[Player.RED].Editor.IsComplete);

        table.Wait(29);
        table.Until(() => game.turns.Current == Player.BLUE && game.curtain.IsClosed);

        Assert.True(game.desks[Player.RED].Editor.IsComplete);
    }

    [Fact]
    public void Nobody_moves_a_boat_any_more_when_the_time_runs_out_while_the_rest_is_dealt()
    {
        var game = table.Open<ControllerBattleship>();
        OpenCurtain(game);
        var desk = game.desks[Player.RED];
        var (isOver, wasOpen) = (false, false);
        desk.TimeRanOut += () => isOver = true;
        // Reopens the desk with only .3 seconds left, so that time runs out while the boats are
        // still being dealt.
        desk.Open(.3f);
        Press(desk.Random);

        table.Until(() =>
        {
            // Until runs this again and again, so it catches even a short moment in which the desk
            // is open after time ran out. The isOver flag shows that the event came at all.
            wasOpen |= isOver && desk.IsOpen;
            return game.turns.Current == Player.BLUE;
        });

        Assert.Equal((true, false), (isOver, wasOpen));
    }

    [Fact]
    public void Keys_open_the_curtain_for_the_second_person_too()
    {
        var game = table.Open<ControllerBattleship>();
        LayOut(game, Player.RED);
        table.Until(() => game.curtain.Button.GameObject.IsActive);
        table.Wait(.5f);
        // The button is struck by key only, with no tap on the curtain.
        for (int i = 0; i < 2; i++) table.World.Strike(Key.Enter);
        table.Until(() => game.desks[Player.BLUE].IsOpen);
    }

    [Theory]
    [InlineData(Player.RED)]
    [InlineData(Player.BLUE)]
    public void A_double_tap_lays_no_boat_behind_the_curtain_turns_none_that_it_has_just_laid_and_deals_only_what_is_missing(Player owner)
    {
        var game = table.Open<ControllerBattleship>();
        var desk = game.desks[owner];
        // Blue's desk has its turn only after red has finished.
        if (owner == Player.BLUE) LayOut(game, Player.RED);
        table.Until(() => game.curtain.Button.GameObject.IsActive);
        table.Wait(.5f);
        var boats = desk.Editor.Ships;
        DoubleTap(game.curtain.Button.Transform.Position2);
        // The second tap arrives where the curtain button was and must not reach the grid behind
        // it.
        Assert.DoesNotContain(boats, boat => boat.IsInside);

        DoubleTap(game.celle.InWorld((owner, new(3, 3))));
        // A tap on a laid boat can turn it, so the second tap on the same cell must be ignored.
        Assert.Equal(0, boats.Single(boat => boat.IsInside).Rotation);

        foreach (GridVector cell in new[] { new GridVector(3, 1), new(3, 5), new(7, 1) }) DoubleTap(game.celle.InWorld((owner, cell)));
        Ship?[] laid = [.. boats.Select(boat => boat.Placed)];
        // Four cells were tapped and exactly one boat is still missing.
        Assert.Single(laid, ship => ship is null);
        DoubleTap(desk.Random.Transform.Position2);
        // A boat laid before must keep its place. The missing one is compared with itself, so only
        // the check of IsComplete covers it.
        Assert.All(boats.Zip(laid), pair => Assert.Equal(pair.Second ?? pair.First.Placed, pair.First.Placed));
        Assert.True(desk.Editor.IsComplete);

        void DoubleTap(Vector2 place)
        {
            table.Tap(place);
            table.Wait(.2f);
            table.Tap(place);
            table.Wait(.4f);
        }
    }

    [Fact]
    public void A_tap_that_slips_turns_a_boat_and_a_hand_that_leans_on_it_is_in_nobodys_way()
    {
        var game = table.Open<ControllerBattleship>(game => game.desks[Player.RED].IsOpen, Difficolta.Easy);
        table.Wait(.5f);
        table.Tap(game.celle.InWorld((Player.RED, new(4, 3))));
        table.Wait(.5f);
        var boat = game.desks[Player.RED].Editor.Ships.Single(boat => boat.IsInside);
        var (middle, end) = (boat.Pivot, game.celle.InWorld((Player.RED, boat.Cells.Last())));

        // The finger slips a little while on the boat's last cell. That must still count as a tap,
        // turning the boat about its pivot instead of moving it.
        table.Drag(end, end + new Vector2(.15f, 0));
        table.Wait(.1f);

        Assert.Equal((middle, 90), (boat.Pivot, boat.Rotation));

        // A hand that leans on it and slips further keeps nobody from laying the next one.
        var place = game.celle.InWorld((Player.RED, boat.Cells.First()));
        // This finger stays down to the end of the test, so the next tap comes from a second one.
        Finger hand = table.Press(place);
        table.Wait(.1f);
        table.World.Input.Move(hand, table.OnScreen(place + new Vector2(.3f, 0)));
        table.Wait(.1f);
        table.Tap(game.celle.InWorld((Player.RED, new(1, 1))));
        table.Wait(.1f);
        Assert.Equal(2, game.desks[Player.RED].Editor.Ships.Count(boat => boat.IsInside));
    }

    [Fact]
    public void A_hit_fires_again_and_a_miss_passes_the_turn()
    {
        var game = table.Open<ControllerBattleship>();
        LayOut(game, Player.RED);
        LayOut(game, Player.BLUE);
        table.Until(() => game.Match is not null && game.turns.IsOpen);
        var grid = game.GridOf(Player.BLUE);

        // Red fires first, and a hit must leave the turn with red and count one point.
        Fire(grid.AllCells.First(cell => !grid.IsWater(cell)));
        Assert.Equal(Player.RED, game.turns.Current);
        Assert.Equal(1, game.GetPlayerScore(Player.RED));

        Fire(grid.AllCells.First(grid.IsWater));
        Assert.Equal(Player.BLUE, game.turns.Current);

        void Fire(GridVector cell)
        {
            table.Tap(game.celle.InWorld((Player.BLUE, cell)));
            table.Until(() => !game.turns.IsOpen);
            // Somebody leans on the water meanwhile.
            Finger resting = table.Press(game.celle.InWorld((Player.BLUE, new(0, 0))));
            table.Wait(.1f);
            Assert.True(game.crosshair.GameObject.IsActive);
            table.World.Input.Release(resting);
            table.Until(() => game.turns.IsOpen);
        }
    }

    /// <summary>
    /// Looks only beneath the grid for sprites with "boat" in their picture's name, and takes fully
    /// transparent ones as hidden.
    /// </summary>
    private static IEnumerable<SpriteRenderer> BoatsInSight(ControllerBattleship game) =>
        game.celle.GameObject.AllInChildren<SpriteRenderer>().Where(sprite => sprite.Picture!.Name.Contains("boat") && sprite.Color.A > 0);

    private void LayOut(ControllerBattleship game, Player owner)
    {
        OpenCurtain(game);
        var desk = game.desks[owner];
        Press(desk.Random);
        // Ok comes on only after the dealing, so pressing it earlier would not finish the layout.
        table.Until(() => desk.Ok.IsOn);
        Press(desk.Ok);
    }

    private void OpenCurtain(ControllerBattleship game)
    {
        table.Until(() => game.curtain.Button.GameObject.IsActive);
        table.Wait(.5f);
        Press(game.curtain.Button);
        table.Until(() => !game.curtain.IsClosed);
    }

    private void Press(TableButton button)
    {
        table.Tap(button.Transform.Position2);
        // Gives the table time to handle the tap before the next step.
        table.Wait(.1f);
    }
}
