/*
 * Plays the two-player broken tiles match headless and checks tile cracking, stopping, draws and
 * path finding. xUnit builds a new instance per test case, so the constructor opens a fresh match
 * and waits until it can be played. The tests then place penguins or fingers by hand and let the
 * table run until a condition holds. The path test uses the path finder directly on small maps
 * drawn as text.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.NPlayers.BrokenTiles;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.NPlayers.Tests;

public sealed class IceTilesTests
{
    private static readonly Cell size = new(5, 3);
    private readonly MatchTable table = new(IceTilesGame.Gioco);
    private readonly BrokenTilesController game;

    public IceTilesTests()
    {
        game = table.Open<BrokenTilesController>();
        // Waiting for canTap alone is not enough, because the tests move the penguins at once and
        // none may still be spawning.
        table.Until(() => game.canTap && !game.players.Exists(p => p.isSpawning));
    }

    [Fact]
    public void A_tile_cracks_under_a_standing_penguin_until_it_falls_and_the_other_gets_the_point_and_fresh_ice()
    {
        BrokenTilesTile tile = game.TileAt(new(1, 1));
        BrokenTilesEntity blue = game.players[1];
        table.Until(() => tile.state == 2 && tile.isBreaking);
        // Blue steps aside in time; red does not.
        blue.penguin.myRigidbody.Position = game.TileAt(new(3, 4)).startPos;
        table.Until(() => tile.isBroken);
        table.Until(() => game.roundHasWinner);
        Assert.Equal((0, 1), (game.GetPlayerScore(Player.RED), game.GetPlayerScore(Player.BLUE)));
        table.Until(() => game.TileAt(new(1, 1)).state == 0);
        Assert.False(game.canTap || game.players[0].isDead, "They stand on the fresh ice before the countdown.");
    }

    [Fact]
    public void A_penguin_stops_when_its_finger_is_taken_away()
    {
        SeatControl stick = game.GameObject.AllInChildren<SeatControl>().First(control => control.Seat == Seat.Red);
        Finger finger = table.World.Input.Press(stick.ScreenPosition, FingerSource.Touch);
        table.World.Input.Move(finger, stick.ScreenPosition + new Vector2(stick.ScreenRadius, 0));
        table.Wait(.2f);
        Assert.True(game.players[0].penguin.myRigidbody.Velocity.X > 1);
        table.World.Input.Cancel(finger);
        table.Wait(.05f);
        Assert.Equal(Vector2.Zero, game.players[0].penguin.myRigidbody.Velocity);
    }

    [Theory]
    [InlineData(.5f, 0)]
    [InlineData(1.5f, 1)]
    public void Who_goes_down_together_plays_the_round_again(float apart, int points)
    {
        Vector2 outside = game.TileAt(new(0, 0)).startPos - new Vector2(3, 0);
        game.players[0].penguin.myRigidbody.Position = outside;
        game.players[1].penguin.myRigidbody.Position = outside - new Vector2(apart, 0);
        // The input must close first. Without this wait the next one would return immediately and
        // the scores would be read before the round was decided.
        table.Until(() => !game.canTap);
        table.Until(() => game.canTap);
        Assert.Equal((0, points), (game.GetPlayerScore(Player.RED), game.GetPlayerScore(Player.BLUE)));
    }

    [Theory]
    [InlineData("..... ..#.. .....", false, 4)]
    [InlineData("..#.. ..#.. .....", false, 4)]
    [InlineData("..#.. ..#.. ..#..", false, 1)] // no way: it stays
    [InlineData("..#.. ..#.. ..#..", true, 4)]
    public void Ways_lead_around_holes_unless_they_are_overlooked(string rows, bool overlooks, int steps)
    {
        string[] ice = rows.Split(' ');
        // Each word of the text is a row and each character a column, so '#' in the second word at
        // index 2 blocks Cell(2, 1). Four cells cover the four columns between start and goal, so
        // the start is not in the list and the detour runs diagonally, for example (1, 1), (2, 0),
        // (3, 1), (4, 1).
        List<Cell> path = new BrokenTilesPaths(size, cell => ice[cell.Row][cell.Column] == '#').Find(new(0, 1), new(4, 1), overlooks);
        Assert.Equal(steps, path.Count);
        // A blocked way gives a list with just the start in it, not an empty one, so the last
        // element can be read in both cases.
        Assert.Equal(steps == 1 ? new(0, 1) : new Cell(4, 1), path[^1]);
        Assert.True(overlooks || path.TrueForAll(cell => ice[cell.Row][cell.Column] == '.'));
    }
}
