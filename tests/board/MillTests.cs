/*
 * Checks the game of mill from its layout and rules up to the bot and the fingers on the screen.
 * Sets of points are uint masks with one bit for each point, so bit 4 stands for point 4. The
 * first tests work on matches and positions directly; the last ones open a whole game, touch it
 * and read the masks afterwards. There a touch counts only while turns are open, so they wait for
 * that first.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.NPlayers.Mill;
using static Harrowmint.Shared.NPlayers.Player;

namespace Doravix.Games.Board.Tests;

public class MillTests
{
    [Fact]
    public void Board_has_sixteen_lines_of_three()
    {
        Assert.Equal(16, MillLayout.Lines.Count);
        Assert.All(MillLayout.Lines, line => Assert.Equal(3u, uint.PopCount(line)));
        // Each path is seen from both of its ends, so the sum of neighbours is halved.
        Assert.Equal(32, Enumerable.Range(0, MillLayout.PointCount).Sum(point => (int)uint.PopCount(MillLayout.Adjacent(point))) / 2);
    }

    [Fact]
    public void Closing_a_mill_takes_a_stone_outside_every_mill()
    {
        MillMatch game = new(RED);
        // On the 24 points of the board this is 32, and a uint shifted by 32 wraps round to bit 0;
        // the number has to be refused before it is used as a shift.
        Assert.False(game.Place(MillLayout.PointCount + 8));
        // The players alternate, so red gets 0, 1 and 4 and blue gets 8, 9 and 10.
        foreach (int point in new[] { 0, 8, 1, 9, 4, 10 })
            Assert.True(game.Place(point));

        // RED has only loose stones: blue, who has closed 8-9-10, must take one of them.
        Assert.True(game.RemoveMode);
        Assert.Equal((BLUE, 1), (game.CurrentPlayer, game.MillsMade(BLUE)));
        // Until a stone is taken blue can neither place another nor remove one of its own.
        Assert.False(game.Place(20));
        Assert.False(game.Remove(8));
        Assert.True(game.Remove(4));

        // Every blue stone stands in a mill, so red's own mill takes nothing and the turn passes.
        Assert.True(game.Place(2));
        Assert.False(game.RemoveMode);
        Assert.Equal((BLUE, 1), (game.CurrentPlayer, game.MillsMade(RED)));
    }

    [Fact]
    public void Three_stones_fly_and_two_have_lost()
    {
        // Red stands on 4, 5 and 6, blue on 0, 1 and 3, and no stones are waiting. With three
        // stones left blue may go to any empty point; with two, as in both changed positions
        // below, it has lost.
        MillPosition position = new(RedStones: 0b111_0000, BlueStones: 0b1011, 0, 0, BLUE);

        Assert.Equal(1u << 2, position.Targets(1, BLUE) & 0b100);
        Assert.Equal(position.EmptyPoints, position.Targets(0, BLUE));
        Assert.Null(position.Winner);
        Assert.Equal(RED, (position with { BlueStones = 0b11 }).Winner);
        Assert.Equal(RED, (position with { BlueStones = 0b1011 & ~1u }).Winner);
    }

    [Fact]
    public void A_turn_that_closes_a_mill_is_listed_once_for_each_stone_to_take()
    {
        MillMove[] moves = new MillMove[MillPosition.MaxNumberOfMoves];
        MillPosition position = new(RedStones: 0b11, BlueStones: 1u << 20 | 1u << 12, 7, 7, RED);

        int count = position.GenerateMoves(moves);

        // Four stones leave 20 empty points. Point 2 completes 0-1-2 and is listed twice, once for
        // taking 12 and once for 20; the other 19 are listed once, which makes 21.
        Assert.Equal(21, count);
        Assert.Equal([new(2, -1, 12), new(2, -1, 20), new(3)], moves[..3]);
    }

    [Fact]
    public void Bot_closes_its_mill_or_prevents_the_opponents()
    {
        MillBot bot = new(MillBot.Iterations(Difficulty.Hard), new(1));
        // Blue can complete 16-17-18 itself and should do so although red threatens 0-1-2. In the
        // second position blue has no such line and must block point 2.
        MillPosition position = new(RedStones: 0b11, BlueStones: 1u << 16 | 1u << 17, 7, 7, BLUE);

        Assert.Equal(18, bot.GetMove(position).To);
        Assert.Equal(2, bot.GetMove(position with { BlueStones = 1u << 16 | 1u << 11 }).To);
    }

    [Theory]
    [InlineData(-1.2f, 3.3f, -1.2f, 3, 1, "along the path, past its middle")]
    [InlineData(-2.6f, 3, -2.6f, 3, -1, "not far enough")]
    [InlineData(-3, .5f, -3, 3, -1, "the point below is taken")]
    [InlineData(-3.9f, 3, -3, 3, -1, "there is no path")]
    public void A_dragged_stone_keeps_to_the_paths(float x, float y, float expectedX, float expectedY, int target, string why)
    {
        // Red has four stones, so the dragged one can't fly and must follow the paths. It starts
        // at (-3, 3); point 1 lies to its right at (0, 3), and the point below is occupied by
        // blue's stone on 7.
        MillDrag drag = new(new(RedStones: 1 | 0b111u << 16, BlueStones: 1u << 7 | 0b111u << 12, 0, 0, RED), from: 0);

        // The stone is put on the nearest place of an open path, so (-1.2, 3.3) becomes (-1.2, 3).
        // Target takes no argument and depends on the last Follow, so it is read afterwards.
        Assert.Equal((expectedX, expectedY), (drag.Follow(new(x, y)).X, drag.Follow(new(x, y)).Y));
        Assert.True(drag.Target == target, why);
    }

    [Fact]
    public void Fingers_drag_a_waiting_stone_onto_the_board_and_only_their_own()
    {
        MatchTable table = new(MillGame.Gioco);
        ControllerMill game = table.Open<ControllerMill>(game => game.turns.IsOpen);
        Player first = game.Match.CurrentPlayer;

        Drag(first.Invert(), 4);
        // The or of both masks is zero only if neither side has a stone on the board.
        Assert.Equal(0u, game.Match.Position.RedStones | game.Match.Position.BlueStones);
        Drag(first, 4);
        Assert.Equal(1u << 4, game.Match.Position.Stones(first));

        void Drag(Player player, int point)
        {
            table.Wait(.5f);
            table.Drag(game.panels[player].WaitingPlace.AsVector2(), game.punti.InWorld(point));
            table.Wait(.1f);
        }
    }

    [Fact]
    public void A_touch_elsewhere_does_not_play_the_stone_that_is_dragged()
    {
        MatchTable table = new(MillGame.Gioco);
        ControllerMill game = table.Open<ControllerMill>(game => game.turns.IsOpen);
        Player first = game.Match.CurrentPlayer;
        table.Wait(.5f);

        Finger finger = table.Press(game.panels[first].WaitingPlace.AsVector2());
        table.Wait(.1f);
        // Input works in screen coordinates, unlike Press and Tap of the table, so the point is
        // converted.
        table.World.Input.Move(finger, table.OnScreen(game.punti.InWorld(4)));
        table.Wait(.1f);
        // A second finger touches point 8 while the first still holds the stone over 4; on release
        // the stone must land on 4 and nothing may stand on 8.
        table.Tap(game.punti.InWorld(8));
        table.Wait(1);
        table.World.Input.Release(finger);
        table.Wait(.1f);

        Assert.Equal((1u << 4, 0u), (game.Match.Position.Stones(first), game.Match.Position.Stones(first.Invert())));
    }

    [Fact]
    public void A_stroke_beside_the_board_moves_no_sheep()
    {
        MatchTable table = new(MillGame.Gioco);
        ControllerMill game = table.Open<ControllerMill>(game => game.turns.IsOpen);
        // Nobody closes a mill, and whoever began can leave the middle of both edges.
        foreach (int point in new[] { 1, 3, 5, 9, 7, 12, 8, 13, 10, 15, 11, 19, 14, 20, 17, 22, 21, 23 })
        {
            table.Tap(game.punti.InWorld(point));
            // Turns must be seen closed before they are seen open, or the next tap would come
            // while the last one is still being carried out.
            table.Until(() => !game.turns.IsOpen);
            table.Until(() => game.turns.IsOpen);
        }
        MillPosition before = game.Match.Position;
        // Makes sure that the player to move has a stone with somewhere to go, so an unchanged
        // position isn't merely due to a lack of moves.
        Assert.NotEqual(0u, before.Targets(5, before.CurrentPlayer));

        Vector2 gate = game.panels[RED].WaitingPlace.AsVector2();
        table.Drag(gate, gate + 3 * Vector2.UnitX);
        table.Wait(.1f);

        Assert.Equal(before, game.Match.Position);
    }
}
