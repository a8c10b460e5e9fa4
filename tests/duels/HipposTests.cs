/*
 * Plays the hippo duel on a simulated table and checks its scoring, the sickness after a wrong
 * ball, the resting state and the end of the match. xUnit builds the class anew for each test, so
 * no table is shared. Begin waits until the game runs with balls of both colours, because Keep
 * then looks for one colour with First, which throws when there is none. Keep leaves that one ball
 * within a hippo's reach, so a single snap decides the outcome.
 */
using System.Numerics;
using Harrowmint.Doravix.HippoPool;

namespace Doravix.Games.Duels.Tests;

public sealed class HipposTests
{
    private readonly MatchTable table = new(HipposGame.Gioco);

    /// <summary>
    /// From 3 points a red ball gives 4 and a blue one 2; at 0 a blue ball leaves 0, so the score
    /// does not go negative.
    /// </summary>
    [Theory]
    [InlineData(Giocatore.ROSSO, 3, 4)]
    [InlineData(Giocatore.BLU, 3, 2)]
    [InlineData(Giocatore.BLU, 0, 0)]
    public void Red_gains_by_red_balls_and_loses_by_blue_ones(Giocatore ball, int before, int after)
    {
        ControllerHippoPool game = Begin();
        game.punteggioRosso = before;
        Keep(game, ball, new(0, -2.6f));
        table.World.Input.Release(table.Press(new(3, -5)));
        table.Until(() => game._balls.Count == 0);
        Assert.Equal((after, 0), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void A_wrong_ball_makes_a_hippo_too_sick_to_snap_again_at_once()
    {
        ControllerHippoPool game = Begin();
        Keep(game, Giocatore.BLU, new(0, -2.6f));
        game.MoveHippo(Giocatore.ROSSO);
        table.Until(() => game._balls.All(ball => ball.color == Giocatore.ROSSO));
        // Recovery falls between .6 and 1.2 seconds after the ball is gone: the first check must
        // still find the hippo unable to reach, the second able.
        table.Wait(.6f);
        Assert.False(game._hippos[0]._canReach);
        table.Wait(.6f);
        Assert.True(game._hippos[0]._canReach);
    }

    [Fact]
    public void A_resting_hippo_eats_nothing_and_balls_stay_in_the_pool_moving()
    {
        ControllerHippoPool game = table.Open<ControllerHippoPool>();
        table.Until(() => game._balls.Count == game.maxBallCount);
        table.Wait(20);
        Assert.Equal((0, 0, game.maxBallCount), (game.punteggioRosso, game.punteggioBlu, game._balls.Count));
        Assert.All(game._balls, ball => Assert.True(ball.body.Position.Length() < game.poolRadius + .1f));
        Assert.Contains(game._balls, ball => ball.body.Velocity.Length() > 1);
        Assert.InRange(game._balls.Count(ball => ball.color == Giocatore.ROSSO), game.maxBallCount / 2 - 1, game.maxBallCount / 2 + 1);
    }

    [Fact]
    public void The_last_point_ends_the_match()
    {
        ControllerHippoPool game = Begin();
        game.punteggioBlu = game.maxScore - 1;
        Keep(game, Giocatore.BLU, new(0, 2.6f));
        game.MoveHippo(Giocatore.BLU);
        table.Until(() => table.Match.winner == Giocatore.BLU);
        Assert.False(game._isGameRunning);
    }

    private ControllerHippoPool Begin()
    {
        ControllerHippoPool game = table.Open<ControllerHippoPool>();
        table.Until(() => game._isGameRunning && game._balls.Select(b => b.color).Distinct().Count() == 2);
        return game;
    }

    /// <summary>Leaves one ball of a colour in the pool, at rest.</summary>
    private static void Keep(ControllerHippoPool game, Giocatore color, Vector2 place)
    {
        PoolBall kept = game._balls.First(b => b.color == color);
        // The query reads _balls lazily, so the objects are destroyed before the list is cut down.
        // After RemoveAll it would find nothing left to destroy.
        foreach (PoolBall other in game._balls.Where(b => b != kept)) other.GameObject.Destroy();
        game._balls.RemoveAll(b => b != kept);
        (kept.body.Position, kept.body.Velocity) = (place, Vector2.Zero);
    }
}
