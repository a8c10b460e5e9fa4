/*
 * Throws, holds and drops swords by finger, key or direct call and checks jugs, points and which
 * sword each side has. Begin waits for canTap. A thrown or broken sword is replaced by a new
 * object, so tests keep the first one and compare it with spadaRossa to learn whether it was used
 * up or only put back.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Spade;

namespace Doravix.Games.Duels.Tests;

public sealed class SwordsTests
{
    private readonly MatchTable table = new(SwordsGame.Gioco);

    [Theory]
    [InlineData(0)]
    [InlineData(.08f)]
    public void A_swipe_throws_the_sword_at_a_jug_and_a_new_one_comes(float pause)
    {
        ControllerSpade game = Begin();
        Spada first = game.spadaRossa!;
        Finger finger = table.Press(new(0, -13));
        table.Wait(.05f);
        // The heel of the hand follows.
        table.Press(new(3, -15));
        // Aims from the first touch towards (5.9, 13.1); ten steps of .3 make a swipe of 3 units
        // in a sixth of a second.
        Vector2 way = Vector2.Normalize(new Vector2(5.9f, 13.1f) - new Vector2(0, -13)), place = new(0, -13);
        for (int i = 0; i < 10; i++)
        {
            table.World.Input.Move(finger, table.OnScreen(place += way * .3f));
            table.Wait(1 / 60f);
        }
        // A short rest between the last movement and letting go must not turn the throw into a
        // drop.
        table.Wait(pause);
        table.World.Input.Release(finger);
        table.Until(() => game.punteggioRosso == 1);
        table.Until(() => !first.IsAlive);
        Assert.NotSame(first, game.spadaRossa);
        table.Until(() => game.jugs.All(jug => !jug.isBroken));
    }

    [Fact]
    public void A_finger_that_rests_puts_the_sword_back_and_may_reach_for_one_before_it_can_be_taken()
    {
        ControllerSpade game = table.Open<ControllerSpade>();
        Finger finger = table.Press(new(0, -13));
        table.Until(() => game.canTap);
        Spada first = game.spadaRossa!;
        table.Wait(.3f);
        // The newer one has it now.
        Finger newer = table.Press(new(1, -13));
        table.Wait(.1f);
        // The older finger no longer has the sword, so lifting it must not let the sword go.
        table.World.Input.Release(finger);
        table.Wait(.1f);
        Assert.True(first.presa);
        table.World.Input.Release(newer);
        table.Wait(.1f);
        table.Press(new(0, -13));
        table.Until(() => !first.IsAlive);
        // One press is enough: once the first sword has gone, the one in its place is already
        // held, and nobody has scored.
        Assert.True(game.spadaRossa!.presa);
        Assert.Equal((0, 0), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void Whoever_swings_right_across_the_court_leaves_the_other_sword_alone()
    {
        ControllerSpade game = Begin();
        Spada red = game.spadaRossa!;
        // The drag starts on blue's side and ends near red's sword, which must still be the same
        // object afterwards.
        table.Drag(new(0, 13), new(0, -11));
        table.Wait(.1f);
        Assert.Same(red, game.spadaRossa);
    }

    [Fact]
    public void A_sword_whose_finger_is_taken_away_goes_home_and_keys_find_it_there()
    {
        ControllerSpade game = Begin();
        Spada sword = game.spadaRossa!;
        Finger finger = table.Press(new(0, -13));
        table.Wait(.1f);
        table.World.Input.Move(finger, table.OnScreen(new(6, -2)));
        table.Wait(.5f);
        table.World.Input.Cancel(finger);
        // A cancelled touch is no throw: the sword travels back to exactly its waiting place and
        // stays in play.
        table.Until(() => !sword.presa && sword.Transform.Position2 == new Vector2(0, -sword.wait));
        Assert.Same(sword, game.spadaRossa);
        table.World.Input.Press(Key.Space);
        table.Until(() => sword.presa);
    }

    [Fact]
    public void A_held_blade_stops_a_thrown_one_and_both_break()
    {
        ControllerSpade game = Begin();
        (Spada red, Spada blue) = (game.spadaRossa!, game.spadaBlu!);
        Assert.True(red.Prendi() && blue.Prendi());
        // Porta is called at each look, as a sword needs time to arrive; red's X within .1 of -5.9
        // ends the wait.
        table.Until(() =>
        {
            red.Porta(new(-5.9f, -5));
            blue.Porta(new(-5.9f, 5));
            return red.Transform.Position2.X < -5.8f;
        });
        // Blue's sword comes straight down the line on which red's blade is held.
        blue.Release(new(0, -1));
        table.Until(() => red.isRotta && blue.isRotta);
        table.Wait(1);
        Assert.Equal(0, game.punteggioBlu);
        // Letting go of a sword that is already broken must not score either.
        red.Release(new(0, 1));
        table.Wait(1);
        Assert.Equal(0, game.punteggioRosso);
    }

    [Fact]
    public void Keys_throw_too()
    {
        ControllerSpade game = Begin();
        table.World.Input.Press(Key.Space);
        table.Wait(.2f);
        Assert.True(game.spadaRossa!.presa);
        Spada first = game.spadaRossa;
        table.World.Input.Press(Key.W);
        table.Wait(.2f);
        // W is still down here and gives the direction; letting go of Space throws.
        table.World.Input.Release(Key.Space);
        table.Wait(.1f);
        Assert.True(first.isFlying);
    }

    private ControllerSpade Begin()
    {
        ControllerSpade game = table.Open<ControllerSpade>();
        table.Until(() => game.canTap);
        return game;
    }
}
