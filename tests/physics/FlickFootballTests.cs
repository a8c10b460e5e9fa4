/*
 * Flicks caps at a ball in table football and checks input, kick-off, turn changes and the bot's
 * choice of shots. The constructor waits until a flick is allowed. Several tests give a cap a tiny
 * push merely to use up the turn, then place the ball or caps by hand and wait for CanFlick, which
 * is true again once the move is settled. Shooter and Own follow the current turn, so after a
 * change they mean the other side.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Mirvenza.FlickFootball;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Physics.Tests;

public sealed class FlickFootballTests
{
    private readonly MatchTable table = new(FlickFootballGame.Gioco);
    private readonly SoccerController game;

    public FlickFootballTests()
    {
        game = table.Open<SoccerController>();
        table.Until(() => game.CanFlick);
        table.Wait(.1f);
    }

    private Player Shooter => game.currentPlayer;
    /// <summary>
    /// Filtered anew at each use, in the order of game.players; an index refers to the same cap
    /// only while the turn lasts.
    /// </summary>
    private SoccerPlayer[] Own => [.. game.players.Where(p => p.player == Shooter)];

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Keys_choose_a_cap_and_flick_it_held_or_tapped(bool byTaps)
    {
        (Key take, Key left, Key back) = Shooter == Player.RED ? (Key.Space, Key.A, Key.S) : (Key.Enter, Key.Left, Key.Up);
        // The first touch shows the pointer, the second one goes on to the next cap.
        table.World.Hold(.05f, left);
        table.World.Hold(.05f, left);
        table.Wait(.2f);
        if (byTaps)
        {
            table.World.Hold(.05f, take);
            table.World.Hold(1, back);
            table.World.Hold(.05f, take);
        }
        else table.World.Hold(1, take, back);
        table.Wait(.1f);
        // Exactly one cap may move faster than 1, so a key that also flicks a neighbour fails.
        SoccerPlayer flicked = Assert.Single(game.players, p => p.myRigidbody2D.Velocity.Length() > 1);
        Vector2 speed = flicked.myRigidbody2D.Velocity;
        // Pulling back must flick forward, nearly straight: at a forward speed of 20 the sideways
        // speed has to stay below 2.
        Assert.True(flicked.player == Shooter && speed.Y * Shooter.ToForward() > 10 * MathF.Abs(speed.X), $"{speed}");
    }

    [Fact]
    public void Fingers_that_rest_on_the_field_keep_nobody_from_flicking()
    {
        table.Press(new(7, 0));
        table.Press(new(-7, 0));
        table.Press(Own[1].position);
        table.Wait(.1f);
        SoccerPlayer cap = Own[0];
        Finger finger = table.Press(cap.position);
        table.Wait(.1f);
        // Before the pull a thumb comes to rest, too.
        table.Press(Own[2].position);
        table.Wait(.1f);
        // Pulled 3 units against the shooter's forward direction; the flick follows on release,
        // although three other fingers still rest.
        table.World.Input.Move(finger, table.OnScreen(cap.position - new Vector2(0, 3 * Shooter.ToForward())));
        table.Wait(.1f);
        table.World.Input.Release(finger);
        table.Wait(.1f);
        Assert.NotEqual(Vector2.Zero, cap.myRigidbody2D.Velocity);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_did_not_score_kicks_off(bool isOwnGoal)
    {
        // The ball goes into the goal of the scorer's opponent. For an own goal the scorer is the
        // other player, so the shooter conceded and kicks off again.
        Player shooter = Shooter, scorer = isOwnGoal ? shooter.Invert() : shooter;
        Own[0].Throw(Vector2.UnitX, 1);
        Place(game.ball.myRigidbody2D, game.GoalOf(scorer.Invert()).Middle * 1.12f);
        table.Wait(.1f);
        Assert.Equal((1L, 0L), (game.GetPlayerScore(scorer), game.GetPlayerScore(scorer.Invert())));
        table.Until(() => game.CanFlick);
        Assert.Equal(scorer.Invert(), Shooter);
        Assert.Equal(Vector2.Zero, game.ball.position);
        Assert.All(game.players, p => Assert.Equal(p.initialPosition, p.position));
    }

    [Fact]
    public void Caps_in_a_goal_are_put_before_it()
    {
        Player shooter = Shooter;
        SoccerPlayer[] inside = [game.players[1], game.players[7]];
        Own[0].Throw(Vector2.UnitX, 1);
        Place(inside[0].myRigidbody2D, game.goalTop.Middle + new Vector2(-1.5f, 1.2f));
        Place(inside[1].myRigidbody2D, game.goalTop.Middle + new Vector2(1.5f, 1.2f));
        table.Until(() => game.CanFlick);
        Assert.Equal(shooter.Invert(), Shooter);
        Assert.Empty(game.goalTop.GetPlayersBehindEdge());
        // Both caps came from the same goal and must not be put back overlapping, so their centres
        // lie more than two radii apart.
        Assert.True(Vector2.Distance(inside[0].position, inside[1].position) > 2 * inside[0].radius);
        Assert.All(inside, p => Assert.True(game.goalTop.area.Contains(p.position)));
    }

    [Fact]
    public void The_turn_passes_when_the_ball_has_come_back_from_the_rim()
    {
        // Clears the middle by moving each cap to Y 10 or -10 on its own side, for example from -3
        // to -10, keeping its X.
        foreach (SoccerPlayer cap in game.players) Place(cap.myRigidbody2D, new(cap.position.X, MathF.CopySign(10, cap.position.Y)));
        Own[0].Throw(Vector2.UnitX, 1);
        (game.ball.myRigidbody2D.Position, game.ball.myRigidbody2D.Velocity) = (new(4.5f, 0), new(8, 0));
        table.Until(() => game.CanFlick);
        // If the turn had passed while the ball was still rolling, its X would change by more than
        // .1 in the next second.
        Vector2 place = game.ball.position;
        table.Wait(1);
        Assert.Equal(place.X, game.ball.position.X, .1f);
    }

    [Fact]
    public void The_bot_shoots_around_a_corner_if_the_straight_way_is_blocked()
    {
        SoccerBot bot = game.bot;
        // Parks all caps in two staggered rows at the far end: number 0 at (-7, 11.4), number 1 at
        // (-5.6, 9.3). The wall and the shooting cap are then taken from there.
        foreach ((SoccerPlayer cap, int i) in game.players.Select((p, i) => (p, i))) Place(cap.myRigidbody2D, new(-7 + i * 1.4f, 11.4f - i % 2 * 2.1f));
        // A wall before the goal, and the cap that knows the trick behind the ball.
        foreach (int i in new[] { 0, 1, 2, 3 }) Place(game.players[i].myRigidbody2D, new(-3.1f + i * 2.05f, -6));
        Place(game.players[5].myRigidbody2D, new(-2, 4));
        table.Wait(.1f);
        Assert.Empty(bot.GetDirectKickList());
        Assert.NotEmpty(bot.GetWallKickList());
        (Kick kick, float force) = bot.Choose();
        kick.player.Throw(kick.direction, force);
        // Also ends when the shot misses, so that the score check fails instead of the wait.
        table.Until(() => game.isHandlingGoal || game.CanFlick);
        Assert.Equal(1, game.GetPlayerScore(Player.BLUE));
    }

    /// <summary>
    /// Clears the velocity as well, so a placed body does not drift on with its earlier speed.
    /// </summary>
    private static void Place(Body2D body, Vector2 place) => (body.Velocity, body.Position) = (Vector2.Zero, place);
}
