/*
 * Tests air hockey with real physics: paddles led by fingers, mouse or keys, and a puck that
 * bounces, scores and is served again. Play opens a match, with a bot if a difficulty is given,
 * and waits for canTap. Tests then press at table positions, or set the position and velocity of
 * the puck to force a situation, and wait for the result. Red has the half with negative y and
 * blue the one with positive y.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.AirHockey;

namespace Doravix.Games.Physics.Tests;

public sealed class AirHockeyTests
{
    private static readonly Vector2 middleOfRed = new(0, -6), middleOfBlue = new(0, 6);
    private readonly MatchTable table = new(AirHockeyGame.Gioco);
    private ControllerHockey game = null!;

    [Fact]
    public void Two_play_at_once_with_a_mouse_and_keys_and_stay_in_their_halves()
    {
        Play();
        Finger mouse = table.Press(middleOfRed, FingerSource.Mouse);
        // The mouse asks for a place deep in blue's half. The paddle follows in x up to 3 but
        // stops short of the middle line.
        table.World.Input.Move(mouse, table.OnScreen(new(3, 8)));
        table.World.Input.Press(Key.Left);
        table.World.Input.Press(Key.Down);
        table.Wait(1.5f);
        Vector2 red = game.paddleRosso.myRigidbody.Position, blue = game.paddleBlu.myRigidbody.Position;
        // The centre of a paddle stays one and a half radii from the middle line, on either side.
        float border = game.paddleRosso.raggioPaddle * 1.5f;
        Assert.Equal(3, red.X, .05f);
        Assert.Equal(-border, red.Y, .05f);
        Assert.True(blue.X < -3);
        Assert.Equal(border, blue.Y, .05f);
    }

    [Fact]
    public void A_paddle_obeys_the_finger_that_moves_it_until_that_lifts_and_then_the_next()
    {
        Play();
        // A thumb that only rests there gives way, also if it slips.
        Finger thumb = table.Press(new(-5, -9));
        table.Wait(.5f);
        table.World.Input.Move(thumb, table.OnScreen(new(-5, -8.6f)));
        table.Wait(.1f);
        // This finger takes over by moving on purpose. The thumb before it slipped by just .4,
        // which does not count as leading the paddle.
        Finger first = table.Press(new(-3, -6));
        table.Wait(.1f);
        table.World.Input.Move(first, table.OnScreen(new(-2, -6)));
        table.Wait(.5f);
        table.Press(new(3, -6));
        table.Wait(.5f);
        // The third finger is down but must wait, so the paddle is still at -2, where the first
        // one led it.
        Assert.Equal(-2, game.paddleRosso.myRigidbody.Position.X, .05f);
        table.World.Input.Release(first);
        table.Wait(.7f);
        // Once the leading finger lifts, the paddle goes to the one still resting at 3.
        Assert.Equal(3, game.paddleRosso.myRigidbody.Position.X, .05f);
    }

    [Fact]
    public void A_paddle_that_is_held_still_does_not_jump_to_the_palm()
    {
        Play();
        // Pressed right on the paddle and never moved. It still holds the paddle, so the later
        // touch at (3, -9) must not pull it away.
        table.Press(game.paddleRosso.myRigidbody.Position);
        table.Wait(.1f);
        table.Press(new(3, -9));
        table.Wait(.5f);
        Assert.Equal(0, game.paddleRosso.myRigidbody.Position.X, .05f);
    }

    [Fact]
    public void Touching_the_screen_behind_the_puck_is_no_shot()
    {
        Play(Difficolta.Easy);
        table.Press(new(0, -2.1f));
        table.Until(() => game.puck.myRigidbody.Velocity != Vector2.Zero);
        table.Wait(.1f);
        // The paddle rushes to the touched place and meets the puck on the way. The puck may roll
        // off, but not faster than 25, and the contact is not counted as a hard hit.
        Assert.InRange(game.puck.myRigidbody.Velocity.Length(), 1, 25);
        Assert.Equal(0, game.collisioniMatch);
    }

    [Fact]
    public void A_goal_counts_for_the_other_side_and_the_serve_goes_round()
    {
        Play();
        Giocatore server = game.turno;
        for (int goal = 1; goal <= 2; goal++)
        {
            // Just before the goal in the upper half and moving into it, so the point is red's.
            game.puck.myRigidbody.Position = new(0, 9);
            game.puck.myRigidbody.Velocity = new(0, 20);
            // Moves the paddle out of the way of the shot. It also lets the check below see that
            // it is put back in the middle for the next serve.
            game.paddleBlu.myRigidbody.Position = new(3, 6);
            table.Until(() => !game.canTap);
            Assert.Equal((goal, 0), (game.punteggioRosso, game.punteggioBlu));
            table.Until(() => game.canTap);
            // The serve changes sides after each goal, although red scores both times.
            server = server.Inverso();
            Assert.Equal(server, game.turno);
            Assert.Equal(server == Giocatore.BLU, game.puck.myRigidbody.Position.Y > 0);
            Assert.Equal(0, game.paddleBlu.myRigidbody.Position.X);
        }
    }

    [Fact]
    public void Hard_hits_tire_the_bot_and_a_goal_wakes_it()
    {
        Play(Difficolta.Hard);
        Vector2 interval = game.PrendiIntervalloDifficolta();
        int most = game.collisioniMatchPerDifficoltaMinima;
        // Red serves first here, so the bot starts rested, at the upper end of its interval.
        Assert.Equal(Giocatore.ROSSO, game.turno);
        Assert.Equal(interval.Y, game.difficoltaCalcolata);
        for (int i = 0; i < most * 2; i++) game.PuckCollisione();
        // Twice as many hits as needed do not bring the bot down to the minimum: it stays one step
        // above. For an interval from .2 to 1 and 4 hits that is .2 + .8 / 4 = .4.
        Assert.Equal(interval.X + (interval.Y - interval.X) / most, game.difficoltaCalcolata, 4);
        game.Punto(Giocatore.BLU);
        table.Until(() => game.canTap);
        Assert.Equal(interval.Y, game.difficoltaCalcolata);
    }

    /// <summary>
    /// The same shot at the resting paddle with two speeds: 30 counts as a hard hit and 8 does not.
    /// </summary>
    [Theory]
    [InlineData(30, 1)]
    [InlineData(8, 0)]
    public void Only_hard_hits_of_a_paddle_count(float speed, int hits)
    {
        Play();
        game.puck.myRigidbody.Position = new(0, -2);
        game.puck.myRigidbody.Velocity = new(0, -speed);
        table.Until(() => game.puck.myRigidbody.Velocity.Y > 0);
        Assert.Equal(hits, game.collisioniMatch);
        // And none of the walls'.
        game.puck.myRigidbody.Position = new(3, -5);
        game.puck.myRigidbody.Velocity = new(30, 0);
        // A negative x means that the puck has come back from the side wall, at a speed that would
        // have counted on a paddle.
        table.Until(() => game.puck.myRigidbody.Velocity.X < 0);
        Assert.Equal(hits, game.collisioniMatch);
    }

    [Fact]
    public void Whoever_goes_away_loses_the_puck_and_cannot_close_the_goal()
    {
        Play(Difficolta.Hard);
        // Red never plays, so the puck has to leave red's half by itself. The two goals that
        // follow show that the idle paddle does not stand in the way for good.
        table.Until(() => game.puck.myRigidbody.Position.Y > 0);
        table.Until(() => game.punteggioBlu == 2);
    }

    /// <summary>Hands that squeeze it into walls and corners as hard as they can.</summary>
    [Fact]
    public void The_puck_never_leaves_the_table()
    {
        Play();
        // A fixed seed, so that a failure can be repeated.
        var random = new Random(1);
        Finger red = table.Press(middleOfRed), blue = table.Press(middleOfBlue);
        // Stops early once the match is decided, as the table is then no longer in play.
        for (int i = 0; i < 1500 && table.Match.outcome is null; i++)
        {
            Vector2 puck = game.puck.myRigidbody.Position;
            // Scales the place of the puck from the middle of the table. Factors above 1 aim
            // behind it and those below 1 in front: a puck at (4, -5) is chased to points between
            // (3.2, -4) and (5.6, -7).
            foreach (Finger finger in new[] { red, blue }) table.World.Input.Move(finger, table.OnScreen(puck * random.Between(.8f, 1.4f)));
            table.Wait(.1f);
            // Within 2.6 of the middle the puck may be inside a goal, so the limit in y does not
            // hold there; the one in x does.
            bool isInGoal = MathF.Abs(puck.X) < 2.6f;
            Assert.True(MathF.Abs(puck.X) < 5.3f && (isInGoal || MathF.Abs(puck.Y) < 9.85f), $"{puck}");
        }
    }

    private void Play(Difficolta? against = null)
    {
        game = table.Open<ControllerHockey>(against);
        table.Until(() => game.canTap);
    }
}
