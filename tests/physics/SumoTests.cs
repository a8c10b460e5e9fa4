/*
 * Checks bouts between two wrestlers: when pushes count, who wins a bout, and that neither a long
 * bout nor an even one upsets the match. Unlike a fixture that waits for the start, the
 * constructor only opens the match, because one test needs the time before it. The others first
 * wait for canTap, which is true while a bout runs and false between bouts.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Sumo;

namespace Doravix.Games.Physics.Tests;

public sealed class SumoTests
{
    /// <summary>
    /// A distance from the centre beyond the edge of the ring; a wrestler placed there has lost the
    /// bout.
    /// </summary>
    private const float Outside = 7;
    private readonly MatchTable table = new(SumoGame.Gioco);
    private readonly ControllerSumo game;

    public SumoTests() => game = table.Open<ControllerSumo>();

    [Fact]
    public void Pushes_count_from_GO_on()
    {
        game.sumokaRosso.Avanza();
        // One step is run after the push so that its effect could show; the same sequence after
        // the start must give an upward speed.
        table.World.Step();
        Assert.Equal(0, game.sumokaRosso.myRigidbody.Velocity.Y);
        table.Until(() => game.canTap);
        game.sumokaRosso.Avanza();
        table.World.Step();
        Assert.True(game.sumokaRosso.myRigidbody.Velocity.Y > 0);
    }

    [Fact]
    public void A_hand_that_rests_on_the_button_keeps_nobody_from_pushing()
    {
        table.Until(() => game.canTap);
        // Five resting fingers cover x from 0 to 4. The tap at -2 must still get through as a
        // push, which shows as a change of posizione.
        for (int finger = 0; finger < 5; finger++) table.Press(new(finger, -8.4f));
        table.Wait(.3f);
        Sumoka.Posizione before = game.sumokaRosso.posizione;
        table.Tap(new(-2, -8.4f));
        table.Wait(.05f);
        Assert.NotEqual(before, game.sumokaRosso.posizione);
    }

    [Fact]
    public void Three_bouts_win_and_red_has_the_benefit_of_the_doubt()
    {
        for (int bout = 1; bout <= 3; bout++)
        {
            table.Until(() => game.canTap);
            game.sumokaBlu.myRigidbody.Position = new Vector2(0, Outside);
            // Both are put outside before time goes on, so they are out in the same step. Red gets
            // each of these bouts, and the third ends the match.
            game.sumokaRosso.myRigidbody.Position = new Vector2(0, -Outside);
            table.Until(() => !game.canTap);
            Assert.Equal((bout, 0), (game.punteggioRosso, game.punteggioBlu));
        }
        table.Until(() => table.Match.outcome is not null);
        Assert.Equal(Giocatore.ROSSO, table.Match.winner);
    }

    /// <summary>The sand hardly holds any more after such a time, and whoever is thrown out slides far.</summary>
    [Fact]
    public void After_a_long_bout_too_both_begin_at_their_places()
    {
        table.Until(() => game.canTap);
        Vector2 red = game.sumokaRosso.myRigidbody.Position, blue = game.sumokaBlu.myRigidbody.Position;
        table.Wait(30);
        // Only red pushes, one push every .15 seconds, until the bout is over. This gives the long
        // slide after which the starting places are compared, with .2 of tolerance.
        while (game.canTap)
        {
            game.sumokaRosso.Avanza();
            table.Wait(.15f);
        }
        table.Until(() => game.canTap);
        Assert.Equal(red.Y, game.sumokaRosso.myRigidbody.Position.Y, .2f);
        Assert.Equal(blue.Y, game.sumokaBlu.myRigidbody.Position.Y, .2f);
    }

    /// <summary>Nobody keeps a rhythm exactly, and in the end one push more is enough.</summary>
    [Fact]
    public void Two_who_push_equally_fast_do_not_push_for_ever()
    {
        const float Pause = .18f, Most = 20;
        table.Until(() => game.canTap);
        var chance = new Random(1);
        double begin = table.World.Clock.Time, red = begin, blue = begin;
        // The condition also plays both sides: whenever it is evaluated it makes the pushes that
        // are due. Run must report that the bout ended within 20 seconds.
        Assert.True(HeadlessHost.Run(table.World, () =>
        {
            double now = table.World.Clock.Time;
            if (now >= red) Push(game.sumokaRosso, ref red);
            if (now >= blue) Push(game.sumokaBlu, ref blue);
            return !game.canTap;
        }, Most));

        void Push(Sumoka one, ref double next)
        {
            one.Avanza();
            // The next push counts from the planned time and not from now, so late frames do not
            // add up. The gap varies between .153 and .207 seconds, with the same average for both
            // sides.
            next += Pause * chance.Between(.85f, 1.15f);
        }
    }
}
