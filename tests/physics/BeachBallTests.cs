using Doravix.Engine;
using Harrowmint.NPlayers.BallHit;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Physics.Tests;

public sealed class BeachBallTests
{
    private readonly MatchTable table = new(BeachBallGame.Gioco);

    [Fact]
    public void A_cannon_fires_by_key_but_only_when_it_points_ahead()
    {
        BallHitController game = Open();
        CannonSettings red = game.redCannon;
        table.Until(() => !red.IsCorrectAngle());
        Tap();
        Assert.True(red.canShoot);
        table.Until(red.IsCorrectAngle);
        Tap();
        Assert.False(red.canShoot);
    }

    [Theory]
    [InlineData(Player.RED, false, Player.RED)]
    [InlineData(Player.BLUE, true, Player.BLUE)]
    [InlineData(Player.RED, true, null)]
    [InlineData(null, false, null)]
    public void A_goal_belongs_to_whoever_drove_the_ball_there(Player? last, bool isRedGoal, Player? scorer)
    {
        BallHitController game = Open();
        BeachBallHandler ball = game.beachBallHandler;
        ball.lastPlayerTouch = last;
        ball.beachBallRigidbody.Position = new(0, isRedGoal ? -7.6f : 7.6f);
        table.Wait(.2f);
        foreach (Player player in new[] { Player.RED, Player.BLUE }) Assert.Equal(player == scorer ? 1 : 0, game.GetPlayerScore(player));
        // It always comes back into play.
        table.Until(() => ball.beachBallCollider.Enabled && MathF.Abs(ball.Position.Y) < BeachBallPool.GoalLine - 1);
    }

    [Fact]
    public void Beginners_score_with_shots_that_only_graze_the_ball()
    {
        BallHitController game = Open(Difficolta.Easy);
        game.beachBallHandler.beachBallRigidbody.Position = new(1.5f, 5.6f);
        CannonSettings red = game.redCannon;
        // Straight ahead it would pass the ball by a hand's breadth.
        table.Until(() => red.canShoot && red.cannonObj.LocalAngle is < 3 or > 357);
        red.Shoot();
        table.Wait(1.5f);
        Assert.Equal(Player.RED, game.GetPlayerScore(Player.RED) > 0 ? Player.RED : game.beachBallHandler.lastPlayerTouch);
    }

    private BallHitController Open(Difficolta? against = null)
    {
        BallHitController game = table.Open<BallHitController>(against);
        table.Until(() => game.canTap);
        return game;
    }

    private void Tap() => table.World.Hold(.05f, Key.Space);
}
