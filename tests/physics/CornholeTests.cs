/*
 * Plays whole throws of a cornhole match in a simulated world and checks which bags count. The
 * constructor opens the game and waits for the first bag; each test then gets its bag from Ready,
 * acts through keys, a finger or the bag itself, and lets time run until the bag lands or the next
 * one is ready. Turns alternate, so a test that needs the player who threw must read Thrower
 * before the next bag appears.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Cornhole;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Physics.Tests;

public sealed class CornholeTests
{
    private readonly MatchTable table = new(CornholeGame.Gioco);
    private readonly ControllerCornhole game;

    public CornholeTests()
    {
        game = table.Open<ControllerCornhole>();
        Ready();
    }

    private Player Thrower => game.currentPlayer;

    [Fact]
    public void Keys_throw_as_far_as_they_pull_or_swing()
    {
        float Throw(float seconds, bool swings = false)
        {
            CornBag bag = Ready();
            // An exclusive or: swinging means up for a player who reads at angle 0 and down for
            // one whose reading angle is turned, and pulling is the reverse.
            bool isUp = swings != (Thrower.ToReadingAngle() != 0);
            (Key take, Key back) = Thrower == Player.RED ? (Key.Space, isUp ? Key.W : Key.S) : (Key.Enter, isUp ? Key.Up : Key.Down);
            table.World.Hold(seconds, take, back);
            table.Until(() => bag.landed);
            return bag.Position.Y;
        }
        float near = Throw(.75f), far = Throw(1.1f, swings: true);
        Assert.True(far > near + 4 && near > CornholeTable.Launch.Y + 10, $"{near} {far}");
    }

    [Fact]
    public void A_bag_that_is_let_go_slowly_is_not_thrown()
    {
        CornBag bag = Ready();
        Finger finger = table.Press(bag.Position);
        table.Wait(.2f);
        table.World.Input.Release(finger);
        table.Wait(.3f);
        Assert.True(!bag.thrown && bag.IsReady && Vector2.Distance(bag.Position, CornholeTable.Launch) < .1f);
    }

    /// <summary>
    /// Hands differ in how far and how quickly they swing, where they take the bag, and how soon after it they let go. Meanwhile the other person
    /// rests a finger on the blanket.
    /// </summary>
    [Theory]
    [InlineData(8, .1f, 0)]
    [InlineData(8, .2f, .1f)]
    [InlineData(12, .15f, .06f)]
    [InlineData(14, .3f, 0)]
    [InlineData(20, .3f, .1f)]
    [InlineData(24, .45f, .2f)]
    public void A_natural_fling_reaches_the_board(float length, float seconds, float pause)
    {
        const float Step = 1 / 60f;
        CornBag bag = Ready();
        // Kept now, because Thrower names the other player once Ready has returned below.
        Player thrower = Thrower;
        table.Press(new(-11, 15));
        table.World.Step();
        Vector2 from = bag.Position + new Vector2(1, -2);
        Finger finger = table.Press(from);
        // The finger follows a smooth curve that starts and ends at rest: with length 8 it has
        // moved 4 at t = .5. A fling of .1 seconds takes about six steps, each adding 1/6 to t.
        for (float t = 0; t < 1; t += Step / seconds)
        {
            table.World.Input.Move(finger, table.OnScreen(from + new Vector2(0, length * t * t * (3 - 2 * t))));
            table.Wait(Step);
        }
        table.Wait(pause);
        table.World.Input.Release(finger);
        table.Until(() => bag.thrown);
        Ready();
        Assert.True(game.GetPlayerScore(thrower) > 0, $"{bag.Position}");
    }

    [Fact]
    public void Pulling_a_bag_back_or_tapping_beside_it_throws_nothing()
    {
        CornBag bag = Ready();
        table.Drag(bag.Position, bag.Position - new Vector2(0, 9));
        table.Wait(.3f);
        Assert.True(!bag.thrown && bag.IsReady);
        Finger finger = table.Press(bag.Position + new Vector2(0, 2.8f));
        table.Wait(.1f);
        table.World.Input.Release(finger);
        table.Wait(.3f);
        Assert.True(!bag.thrown && bag.IsReady);
    }

    [Fact]
    public void The_board_counts_one_the_hole_three_and_a_bag_knocked_off_nothing()
    {
        Player first = Thrower, second = first.Invert();
        CornBag onBoard = Throw(CornholeTable.Board.Center - new Vector2(0, 4));
        Assert.Equal((1L, 0L), (game.GetPlayerScore(first), game.GetPlayerScore(second)));
        Throw(CornholeTable.Hole);
        Assert.Equal((1L, 3L), (game.GetPlayerScore(first), game.GetPlayerScore(second)));
        // The bag that had scored is moved sideways and sent off at speed 18. The next throw lays
        // its own bag beside the board, so only the knocked-off bag can change the score, from 1
        // to 0.
        onBoard.rigid.Position += new Vector2(4, 0);
        onBoard.rigid.Velocity = new(18, 0);
        Throw(new(-12, 0));
        Assert.Equal((0L, 3L), (game.GetPlayerScore(first), game.GetPlayerScore(second)));
    }

    [Fact]
    public void A_bag_that_still_slides_off_the_board_after_the_last_throw_counts_no_more()
    {
        Player first = Thrower;
        CornBag pushed = Throw(CornholeTable.Board.Center - new Vector2(0, 4));
        // With the pushed bag before the loop and the last one after it, this makes 2 *
        // numberOfBags throws; for 4 bags each that is 1 + 6 + 1.
        for (int i = 1; i < 2 * game.numberOfBags - 1; i++) Throw(new(-12, 0));
        // Lay instead of Throw, because Throw would go on to wait for another ready bag, while
        // here the match is about to end.
        CornBag last = Lay(new(-12, 0));
        table.Until(() => last.landed);
        (pushed.rigid.Position, pushed.rigid.Velocity) = (new(CornholeTable.Board.Max.X - .2f, pushed.Position.Y), new(4, 0));
        table.Until(() => game.gameWon);
        Assert.Equal(0, game.GetPlayerScore(first));
    }

    private CornBag Ready()
    {
        table.Until(() => game.ReadyBag is not null);
        return game.ReadyBag!;
    }

    /// <summary>
    /// Returns only when the next bag is ready, so the turn has passed and the score can be read.
    /// </summary>
    private CornBag Throw(Vector2 place)
    {
        CornBag bag = Lay(place);
        Ready();
        return bag;
    }

    /// <summary>Throws a bag, and lays it somewhere before it has come far.</summary>
    private CornBag Lay(Vector2 place)
    {
        CornBag bag = Ready();
        bag.Swing(new(0, 14));
        // The place is set only after the swing has become a throw; the new velocity replaces the
        // swing's, which would carry the bag away.
        table.Until(() => bag.thrown);
        (bag.rigid.Position, bag.rigid.Velocity) = (place, new(0, .2f));
        return bag;
    }
}
