/*
 * Plays football in which one button makes all men of a side jump and kick, and checks fingers,
 * air, the boot, goals and lost balls. The constructor opens the game, collects the men on the
 * left as reds and waits until play is on. Tests of the men alone switch the ball's physics off so
 * that it cannot disturb them; the others place the ball or report goals directly.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.NPlayers.OneButtonFootball;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Physics.Tests;

public sealed class OneButtonFootballTests
{
    private readonly MatchTable table = new(OneButtonFootballGame.Gioco);
    private readonly OneButtonFootballController game;
    private readonly OneButtonFootballKicker[] reds;

    public OneButtonFootballTests()
    {
        game = table.Open<OneButtonFootballController>();
        reds = [.. game.GameObject.AllInChildren<OneButtonFootballKicker>().Where(man => man.isLeft)];
        table.Until(() => game.canTap);
    }

    [Fact]
    public void One_finger_makes_both_jump_and_swing_and_a_lost_finger_lets_go()
    {
        // Out of everybody's way.
        game.ball!.myRigidbody2D.Simulated = false;
        table.Wait(1);
        Finger finger = table.Press(new(0, -8));
        table.Wait(.25f);
        Assert.All(reds, man => Assert.True(man.myRigidbody.Position.Y > -4.7f && man.legAngle == -90));
        // Cancelled rather than released, as when the system takes the touch away; the legs must
        // still swing back to 0.
        table.World.Input.Cancel(finger);
        table.Wait(.4f);
        Assert.All(reds, man => Assert.Equal(0, man.legAngle));
    }

    [Fact]
    public void Whoever_drums_with_two_fingers_jumps_with_each()
    {
        game.ball!.myRigidbody2D.Simulated = false;
        table.Press(new(0, -8));
        table.Wait(1.5f);
        // The first finger is still down, yet the men are on the ground again: holding gives one
        // jump, and the next needs a new press.
        Assert.All(reds, man => Assert.True(man.myRigidbody.Position.Y < -5));
        table.Press(new(1, -8));
        table.Wait(.25f);
        Assert.All(reds, man => Assert.True(man.myRigidbody.Position.Y > -4.7f));
    }

    [Fact]
    public void Who_never_jumps_runs_out_of_air_and_is_full_again_after_a_jump()
    {
        game.ball!.myRigidbody2D.Simulated = false;
        // Holding on is no better than sleeping.
        Finger finger = table.Press(new(0, -8));
        table.Wait(1);
        Assert.All(reds, man => Assert.False(man.isLimp));
        table.Until(() => reds.All(man => man.isLimp));
        table.World.Input.Release(finger);
        table.Wait(.3f);
        // The held finger had to be lifted first, since only a new press makes them jump and fill
        // up again.
        table.Press(new(0, -8));
        table.Until(() => !reds.Any(man => man.isLimp));
    }

    [Fact]
    public void The_boot_hands_its_swing_on_to_the_ball()
    {
        OneButtonFootballKicker man = reds[0];
        Vector2 beforeTheBoot = man.Man.Leg.Position + new Vector2(1.1f, -.5f);
        game.ball!.myRigidbody2D.Position = beforeTheBoot;
        game.ball.myRigidbody2D.Velocity = Vector2.Zero;
        man.PressButton();
        // The ball starts at rest in front of the boot, so its forward speed can only come from
        // the swing.
        table.Until(() => game.ball.myRigidbody2D.Velocity.X > 6);
    }

    [Fact]
    public void A_goal_counts_once_slows_time_and_opens_another_arena()
    {
        GameMode first = game.gameMode;
        game.HandleGoal(first.rightGoal);
        // A second goal in the same moment, on the other side, must not count.
        game.HandleGoal(first.leftGoal);
        Assert.Equal((1, 0), (game.GetPlayerScore(Player.RED), game.GetPlayerScore(Player.BLUE)));
        Assert.True(table.World.Clock.TimeScale < .5f);
        table.Until(() => game.canTap && game.gameMode != first);
        // The slow motion after a goal has to be undone completely, the physics step as well as
        // the time scale.
        Assert.Equal((1, Clock.DefaultPhysicsStep), (table.World.Clock.TimeScale, table.World.Clock.PhysicsStep));
    }

    [Fact]
    public void A_lost_ball_comes_back_to_the_same_arena()
    {
        (GameMode arena, OneButtonFootballBall ball) = (game.gameMode, game.ball!);
        ball.myRigidbody2D.Position = new(game.ballXLimit + 1, 0);
        // Waits for a different ball object, which tells a replacement from the old ball merely
        // moved back.
        table.Until(() => game.canTap && game.ball != ball);
        Assert.Equal((arena, 0), (game.gameMode, game.GetPlayerScore(Player.RED) + game.GetPlayerScore(Player.BLUE)));
    }
}
