using System.Numerics;
using Harrowmint.Doravix.WaterGame;

namespace Doravix.Games.Duels.Tests;

public sealed class PumpsTests
{
    private readonly MatchTable table = new(PumpsGame.Gioco);

    /// <summary>Baskets can be hit with feeling: too many presses wash the balls past them, too few never lift them.</summary>
    [Theory]
    [InlineData(.1f, 0, 4)]
    [InlineData(.4f, 6, 25)]
    [InlineData(1.5f, 0, 0)]
    public void Rhythm_wins_and_haste_does_not(float seconds, int least, int most)
    {
        ControllerWaterGame game = Begin();
        for (float t = 0; t < 30 && !game.vinto; t += seconds)
        {
            game.PressLeftButton(Giocatore.ROSSO);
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
        ball.gravitionalObject.Position = basket + new Vector2(0, height + (height > 0 ? .5f : -.5f));
        (ball.body.Position, ball.body.Velocity, ball.gravitionalObject.Velocity) = (basket + new Vector2(0, height), new(0, speed), new(0, speed));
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
