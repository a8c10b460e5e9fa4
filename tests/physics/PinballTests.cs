/*
 * Sets up situations on a pinball table by writing the ball's position and velocity, then lets
 * time pass and checks arms, scoring, bot and ghost. Each test first calls Play, which opens the
 * match and waits until it takes input; until then the game field is null. Arms go by index: 0 and
 * 1 lie at the lower end, 2 and 3 at the upper one, and the even ones are on the left. Red scores
 * at the upper end and blue at the lower.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Pinball;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Physics.Tests;

public sealed class PinballTests
{
    private readonly MatchTable table = new(PinballGame.Gioco);
    private ControllerPinball game = null!;

    [Fact]
    public void Nothing_passes_through_an_arm_at_rest_raised_or_striking()
    {
        Play();
        // The fixed seed repeats the same 400 throws in each run, so the number in a failure
        // message leads back to the same throw.
        var random = new Random(3);
        for (int i = 0; i < 400; i++)
        {
            // The arm's number yields its place: 2 gives x = -1 and end = 1, the upper left, and 1
            // gives x = 1 and end = -1, the lower right.
            int number = random.Next(4), x = number % 2 == 0 ? -1 : 1, end = number < 2 ? -1 : 1;
            // An earlier throw may have left this arm raised, so it is let go first. The remainder
            // of i by 3 then picks the case: 0 stays at rest, 1 is raised beforehand, 2 strikes as
            // the ball arrives.
            game.LasciaBraccio(number);
            if (i % 3 == 1) game.PremiBraccio(number);
            table.Wait(.15f);
            // Straight at the middle of the arm, from before it.
            game.pallina.Position = new(x * (1.05f + random.NextSingle() * .6f), end * 3.3f);
            game.pallina.Velocity = new(0, end * (2 + random.NextSingle() * 11));
            bool strikes = i % 3 == 2;
            for (int step = 0; step < 25; step++)
            {
                // The strike waits until the ball is past 3.9, so that the arm swings while the
                // ball is close to it.
                if (strikes && MathF.Abs(game.pallina.Position.Y) > 3.9f) game.PremiBraccio(number);
                table.Wait(.01f);
                Vector2 ball = game.pallina.Position;
                // Behind the arm is where only the gap in the middle leads.
                Assert.False(MathF.Abs(ball.X) > .95f && MathF.Abs(ball.Y) > 5.1f, $"Throw {i} at arm {number} is at {ball}.");
                // The throw is over once the ball is in the middle gap, where it may pass, or has
                // been thrown back to less than 3 from the centre line.
                if (MathF.Abs(ball.X) < .95f || ball.Y * end < 3) break;
            }
        }
    }

    [Fact]
    public void Each_end_is_a_point_for_the_other_side_and_every_ball_starts_aslant()
    {
        Play();
        ExpectSlant();
        game.pallina.Position = new(0, 5.7f);
        table.Until(() => game.GetPlayerScore(Player.RED) == 1);
        ExpectSlant();
        game.pallina.Position = new(0, -5.7f);
        table.Until(() => game.GetPlayerScore(Player.BLUE) == 1);

        // Rounding accepts speeds between .5 and 1.5 on both axes, in either direction. The ball
        // must still be within .1 of the centre, so this has to run right after a start, before
        // the ball has rolled away.
        void ExpectSlant()
        {
            Assert.Equal((1, 1), (MathF.Round(MathF.Abs(game.pallina.Velocity.X)), MathF.Round(MathF.Abs(game.pallina.Velocity.Y))));
            Assert.True(game.pallina.Position.Length() < .1f);
        }
    }

    [Fact]
    public void The_newest_finger_holds_an_arm()
    {
        Play();
        Finger first = Press();
        Press();
        // The second finger is still down, so the arm must stay up although the first one is gone.
        table.World.Input.Release(first);
        table.Wait(.05f);
        Assert.True(game.bracciPinball[0].alzato);
        // It rests there now, and the next one strikes all the same.
        Finger third = Press();
        // Releasing the newest finger lowers the arm even though the second still rests on it;
        // control does not fall back to an older finger.
        table.World.Input.Release(third);
        table.Wait(.05f);
        Assert.False(game.bracciPinball[0].alzato);
        Press();
        Assert.True(game.bracciPinball[0].alzato);

        Finger Press()
        {
            Finger finger = table.Press(new(-2, -5));
            table.Wait(.05f);
            return finger;
        }
    }

    [Fact]
    public void The_ball_rolls_to_the_nearer_end()
    {
        Play();
        foreach (int end in new[] { -1, 1 })
        {
            game.pallina.Position = new(2.6f, end * .2f);
            game.pallina.Velocity = Vector2.Zero;
            // The ball starts without speed, so only a pull away from the centre line can carry it
            // from .2 to beyond .5.
            table.Wait(.4f);
            Assert.True(game.pallina.Position.Y * end > .5f);
        }
    }

    [Fact]
    public void No_ball_rests_on_arms_that_stay_raised()
    {
        Play();
        for (int i = 0; i < 4; i++) game.PremiBraccio(i);
        foreach (float x in new[] { -1.7f, -1, 1.2f, 1.8f })
        {
            // Scores add up over the four drops, so each drop is measured against the score just
            // before it.
            long before = game.GetPlayerScore(Player.BLUE);
            game.pallina.Position = new(x, -3.5f);
            game.pallina.Velocity = Vector2.Zero;
            table.Until(() => game.GetPlayerScore(Player.BLUE) > before);
        }
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void The_bot_strikes_as_often_as_it_is_strong(float strength, bool strikes)
    {
        Play(Difficolta.Medium);
        game.SetDifficulty(strength);
        // The ball lies just .05 beyond the bot's limit and right of the middle, so arm 3 is the
        // one to strike and arm 2 must stay down.
        game.pallina.Position = new(1, game.limiteCPU.Position.Y + .05f);
        game.pallina.Velocity = Vector2.Zero;
        table.Wait(.05f);
        Assert.Equal(strikes, game.bracciPinball[3].alzato);
        Assert.False(game.bracciPinball[2].alzato);
        game.pallina.Position = Vector2.Zero;
        table.Wait(.05f);
        Assert.False(game.bracciPinball[3].alzato);
    }

    [Fact]
    public void The_ghost_throws_the_ball_back_where_it_came_from()
    {
        Play();
        table.Until(() => game.bumper.IsActive);
        table.Wait(.5f);
        Vector2 ghost = game.bumper.Transform.Position2;
        game.pallina.Position = ghost + new Vector2(0, 1.5f);
        game.pallina.Velocity = new(0, -6);
        table.Until(() => game.pallina.Velocity.Y > 4);
        Assert.True(game.pallina.Position.Y > ghost.Y);
    }

    [Fact]
    public void The_ghost_goes_after_a_while_and_haunts_the_other_side_next()
    {
        Play();
        game.pallina.Kind = BodyKind.Kinematic;
        table.Until(() => game.bumper.IsActive);
        Vector2 first = game.bumper.Transform.Position2;
        table.Until(() => !game.bumper.IsActive);
        table.Until(() => game.bumper.IsActive);
        // Both coordinates change sign: a ghost at (1, 2) would next appear at (-1, -2).
        Assert.Equal(-first, game.bumper.Transform.Position2);
    }

    private void Play(Difficolta? against = null)
    {
        game = table.Open<ControllerPinball>(against);
        table.Until(() => game.canTap);
    }
}
