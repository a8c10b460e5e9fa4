/*
 * Plays the water game on a MatchTable and checks red's score in two ways: over long play with a
 * fixed rule for choosing the pump, and with one ball set beside a basket. Begin opens the game
 * and waits for gameStarted, so both tests act only on a running match.
 */
using System.Numerics;
using Harrowmint.Doravix.WaterGame;

namespace Doravix.Games.Duels.Tests;

public sealed class PumpsTests
{
    private readonly MatchTable table = new(PumpsGame.Gioco);

    /// <summary>One pump lifts only its own half, and a steady change of pumps washes everything past the basket: who looks, scores.</summary>
    [Theory]
    [InlineData("left", .3f, 0, 1)]
    [InlineData("in turns", .3f, 0, 1)]
    [InlineData("fuller half", .3f, 3, 15)]
    public void Changing_sides_by_what_the_balls_do_wins(string who, float seconds, int least, int most)
    {
        ControllerWaterGame game = Begin();
        WaterContainer tank = game.redWaterContainer;
        // Stops at vinto or after 60 seconds of steps; at .3 a step that is about 200 choices.
        for (int i = 0; i * seconds < 60 && !game.vinto; i++)
        {
            // One ball near the middle and above the tank's own position is enough; only "fuller
            // half" then skips its press.
            bool isOver = tank.balls.Any(ball => MathF.Abs(ball.body.Position.X) < 3 && ball.body.Position.Y > tank.Transform.Position.Y);
            bool left = who switch { "left" => true, "in turns" => i % 2 == 0, _ => tank.balls.Count(ball => ball.body.Position.X < 0) >= 2 };
            if (who == "fuller half" && isOver) { }
            else if (left) game.PressLeftButton(Giocatore.ROSSO);
            else game.PressRightButton(Giocatore.ROSSO);
            table.Wait(seconds);
        }
        Assert.InRange(game.punteggioRosso, least, most);
    }

    [Theory]
    [InlineData(1.4f, 0, 1)]
    [InlineData(-1.4f, 5, 0)]
    public void A_basket_counts_only_what_comes_from_above(float height, float speed, int points)
    {
        ControllerWaterGame game = Begin();
        Vector2 basket = game.mediumBaskets.First(one => one.Transform.Parent == game.redWaterContainer.Transform).Transform.Position2;
        BallWaterGame ball = game.redWaterContainer.balls[0];
        // Set .5 further out than the ball, on the same side: 1.9 above the basket for 1.4, 1.9
        // below for -1.4.
        ball.gravitionalObject.Position = basket + new Vector2(0, height + (height > 0 ? .5f : -.5f));
        (ball.body.Position, ball.body.Velocity, ball.gravitionalObject.Velocity) = (basket + new Vector2(0, height), new(0, speed), new(0, speed));
        // The rising ball is judged early, before it could drop back in from above.
        table.Wait(height > 0 ? 4 : .25f);
        Assert.Equal(points, game.punteggioRosso);
    }

    private ControllerWaterGame Begin()
    {
        ControllerWaterGame game = table.Open<ControllerWaterGame>();
        table.Until(() => game.gameStarted);
        return game;
    }
}
