/*
 * Lets beetles push a growing ball towards burrows, red's at the top and blue's at the bottom, and
 * checks growth, scoring, the bot and situations where bodies could get stuck. Begin opens the
 * game, waits until it can be played and, without a bot, takes both beetles off the field; tests
 * that need both open the game themselves. Most set bodies to chosen places and then let the world
 * run until a point or an escape.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Stercorari;

namespace Doravix.Games.Physics.Tests;

public sealed class DungBeetlesTests
{
    private readonly MatchTable table = new(DungBeetlesGame.Gioco);

    [Fact]
    public void The_ball_grows_as_it_rolls_and_is_new_after_a_point()
    {
        ControllerStercorari game = Begin();
        PallinaLetame ball = game.letame;
        float small = ball.raggio;
        ball.myRigidbody.Velocity = new(0, 9);
        table.Until(() => !game.canTap);
        Assert.Equal((0, 1), (game.punteggioRosso, game.punteggioBlu));
        // Read while the point is still being celebrated, since the ball is back to its first
        // radius once canTap is true again.
        Assert.True(ball.raggio > small * 1.15f && ball.myRigidbody.Mass > 1);
        table.Until(() => game.canTap);
        Assert.Equal((small, Vector2.Zero), (ball.raggio, ball.myRigidbody.Position));
    }

    /// <summary>From wherever it stands, it has to find the way round.</summary>
    [Theory]
    [InlineData(0, 3)]
    [InlineData(3, 2.5f)]
    [InlineData(-3, 0)]
    [InlineData(2, -3)]
    public void The_bot_goes_round_behind_the_ball_and_pushes_it_home(float x, float y)
    {
        ControllerStercorari game = Begin(Difficolta.Hard);
        // Without red, any point comes from the bot's own play. The wait below ends with a point
        // for either side, so an own goal fails the test rather than prolonging it.
        game.stercorarioRosso.GameObject.SetActive(false);
        game.stercorarioBlu.myRigid.Position = new(x, y);
        table.Until(() => game.punteggioBlu + game.punteggioRosso > 0);
        Assert.Equal(1, game.punteggioBlu);
    }

    [Fact]
    public void The_bot_runs_before_a_ball_that_rolls_to_its_own_burrow()
    {
        ControllerStercorari game = Begin(Difficolta.Hard);
        game.stercorarioRosso.GameObject.SetActive(false);
        game.stercorarioBlu.myRigid.Position = new(-1.2f, 1.2f);
        (game.letame.myRigidbody.Position, game.letame.myRigidbody.Velocity) = (new(1.7f, 2), new(0, -7.5f));
        table.Until(() => game.punteggioBlu + game.punteggioRosso > 0);
        Assert.Equal(1, game.punteggioBlu);
    }

    [Fact]
    public void A_ball_that_both_squeeze_into_a_corner_gets_away()
    {
        ControllerStercorari game = table.Open<ControllerStercorari>();
        table.Until(() => game.canTap);
        (Stercorario red, Stercorario blue, Body2D ball) = (game.stercorarioRosso, game.stercorarioBlu, game.letame.myRigidbody);
        // Shifting the ball between X 0 and 1 makes it cover ground and so grow to its full size,
        // the hardest case for the corner.
        for (int i = 0; game.letame.percentualeIngrandimento < 1; i++)
        {
            ball.Position = new(i % 2, 0);
            table.Wait(1 / 60f);
        }
        (ball.Position, red.myRigid.Position, blue.myRigid.Position) = (new(-3.8f, -5.5f), new(-4, -3.2f), new(-3.3f, -7.7f));
        // At most 25 rounds of .2 seconds, so the ball has 5 seconds to get above Y -3 while both
        // beetles keep steering at it.
        for (int i = 0; i < 25 && ball.Position.Y < -3; i++)
        {
            // They decide anew only now and then, and so wobble.
            foreach (Stercorario beetle in new[] { red, blue }) beetle.joystick.SetDirezione(Vector2.Normalize(ball.Position - beetle.myRigid.Position));
            table.Wait(.2f);
        }
        Assert.True(ball.Position.Y > -3);
    }

    [Fact]
    public void A_ladybird_bats_the_ball_away_even_if_it_is_held_against_her()
    {
        ControllerStercorari game = Begin();
        Transform bird = game.GameObject.AllInChildren<CoccinellaBumper>()[0].Transform;
        Body2D ball = game.letame.myRigidbody;
        for (int i = 0; i < 2; i++)
        {
            // Clears the speed of the first round; otherwise the check below -4 would pass at once
            // in the second.
            ball.Velocity = Vector2.Zero;
            table.Until(() =>
            {
                // Until the bird strikes, each check puts the ball back just below her, moving up
                // at 1. Only a downward speed above 4 ends the wait, so a ball that is merely
                // stopped does not pass.
                if (ball.Velocity.Y < -4) return true;
                (ball.Position, ball.Velocity) = (bird.Position2 - new Vector2(0, game.letame.raggio + .65f), new(0, 1));
                return false;
            });
        }
    }

    [Fact]
    public void Two_that_meet_nose_to_nose_get_past_each_other()
    {
        ControllerStercorari game = table.Open<ControllerStercorari>();
        table.Until(() => game.canTap);
        game.letame.GameObject.SetActive(false);
        (Stercorario red, Stercorario blue) = (game.stercorarioRosso, game.stercorarioBlu);
        // Red begins above.
        table.Until(() =>
        {
            // Both are steered anew on every check, straight at each other, until red is more than
            // 2 below blue.
            red.joystick.SetDirezione(-Vector2.UnitY);
            blue.joystick.SetDirezione(Vector2.UnitY);
            return red.Transform.Position.Y < blue.Transform.Position.Y - 2;
        });
    }

    private ControllerStercorari Begin(Difficolta? against = null)
    {
        ControllerStercorari game = table.Open<ControllerStercorari>(against);
        table.Until(() => game.canTap);
        // Nobody in the way.
        if (against is null) foreach (Stercorario beetle in new[] { game.stercorarioRosso, game.stercorarioBlu }) beetle.GameObject.SetActive(false);
        return game;
    }
}
