/*
 * Casts, reels and steers rods through fingers, keys and direct calls, for both sides and for the
 * bot. A cast has phases that the tests wait on in order: isLanciando while the hook flies, isOut
 * when it is in the water, and isRitirando while it is reeled in. Red sits at negative Y and casts
 * upwards, blue the other way round, so forward mirrors the positions.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Fishing;

namespace Doravix.Games.Duels.Tests;

public sealed class FishingTests
{
    private readonly MatchTable table = new(FishingGame.Gioco);

    [Theory]
    [InlineData(Giocatore.ROSSO, 4)]
    [InlineData(Giocatore.BLU, 4)]
    [InlineData(Giocatore.ROSSO, .5f)] // ends on the other half
    public void A_flick_casts_and_a_held_finger_leads_the_fish_into_the_net(Giocatore side, float fromMiddle)
    {
        ControllerFishing game = Begin();
        CannaDaPesca rod = game.Di(side);
        float forward = side.ToForward();
        // The other person holds the screen with both thumbs.
        foreach (float thumb in new[] { -4, 4 }) table.Press(new(thumb, forward * 6));
        // One step with only the thumbs down makes them older than the flicking finger, which must
        // still be recognised.
        table.World.Step();
        // With 4, the hand starts at -4 for red and moves to -2. With .5 it goes from -.5 to 1.5
        // and so crosses the middle.
        Vector2 hand = new(0, -forward * fromMiddle);
        Finger finger = table.Press(hand);
        table.Wait(.05f);
        // Move takes screen coordinates, unlike table.Press, so the world position is converted
        // first.
        table.World.Input.Move(finger, table.OnScreen(hand + new Vector2(0, forward * 2)));
        table.Wait(.05f);
        table.World.Input.Release(finger);
        // Both waits are needed: the second alone would be true at once, before the cast has
        // begun.
        table.Until(() => rod.isLanciando);
        table.Until(() => !rod.isLanciando);
        Assert.True(rod.amo.Position.Y * forward > 0);

        // A jellyfish touching the hook would stun the rod and spoil the catch.
        game.medusa.GameObject.SetActive(false);
        Pesce fish = game.poolPesci.Istanzia(rod.amo.Position + new Vector3(1, 0, 0))!.Need<Pesce>();
        // The fish appears one unit to the right of the hook and is sent left, towards it.
        fish.Resetta(new(-1, 0), -50);
        table.Press(hand);
        table.Until(() => fish.isPescato);
        Assert.Equal(side, fish.ammaliatore);
        int before = game.GetPunteggioGiocatore(side);
        table.Until(() => game.GetPunteggioGiocatore(side) > before);
        Assert.Equal(0, game.GetPunteggioGiocatore(side.Inverso()));
    }

    [Theory]
    [InlineData(Giocatore.ROSSO, Key.W, .05f)]
    [InlineData(Giocatore.BLU, Key.Down, .4f)]
    [InlineData(Giocatore.ROSSO, Key.W, 1.2f)]
    public void A_key_flicks_too_even_a_slow_one(Giocatore side, Key key, float seconds)
    {
        CannaDaPesca rod = Begin().Di(side);
        table.World.Input.Press(key);
        table.Wait(seconds);
        // Holding the key does not cast, however long it lasts; the release does.
        Assert.False(rod.isLanciando);
        table.World.Input.Release(key);
        table.Until(() => rod.isOut);
    }

    [Fact]
    public void Only_own_fingers_reel_and_two_no_faster_than_one()
    {
        CannaDaPesca rod = Begin().cannaRossa;
        rod.Lancia(Vector2.UnitY);
        table.Until(() => !rod.isLanciando);
        table.Press(new(0, 4));
        // This finger lies on blue's half, so red's hook must stay where it is.
        Assert.Equal(0, Reel(), .1f);
        table.Press(new(0, -4));
        float one = Reel();
        Assert.True(one > 1);
        table.Press(new(1, -4));
        Assert.Equal(one, Reel(), .1f);
        // The match ends with two of red's fingers still down, and the reeling has to stop all the
        // same.
        rod.controller.Vittoria(null);
        table.Wait(.1f);
        Assert.False(rod.isRitirando);

        float Reel()
        {
            // The first wait lets a new finger take effect, so that only steady reeling is
            // measured. Red's hook comes home downwards, which makes the difference positive.
            table.Wait(.1f);
            float height = rod.amo.Position.Y;
            table.Wait(.5f);
            return height - rod.amo.Position.Y;
        }
    }

    [Fact]
    public void By_keys_a_way_aside_steers_and_casts_for_neither_side()
    {
        ControllerFishing game = Begin();
        // One sideways key from each side's set.
        Key[] aside = [Key.A, Key.Left];
        foreach (Key key in aside) table.World.Input.Press(key);
        table.Wait(.2f);
        foreach (Key key in aside) table.World.Input.Release(key);
        table.Wait(.1f);
        Assert.Equal((false, false), (game.cannaRossa.isLanciando, game.cannaBlu.isLanciando));
    }

    [Fact]
    public void A_jellyfish_stuns_a_rod_once_and_then_leaves_it_in_peace()
    {
        ControllerFishing game = Begin();
        CannaDaPesca rod = game.cannaRossa;
        game.medusa.Spawna(rod.amo.Position, new(1, 0), 50);
        int shocks = 0;
        bool was = false;
        // For 110 steps of a sixtieth, about 1.8 seconds, the jellyfish is put back on the hook,
        // so contact never really ends.
        for (int i = 0; i < 110; i++)
        {
            game.medusa.Transform.Position = rod.amo.Position;
            table.Wait(1 / 60f);
            // Counts only the change from free to stunned, so one long shock is one and a second
            // one would show.
            if (rod.isShocking && !was) shocks++;
            was = rod.isShocking;
            if (!was) continue;
            // A stunned rod must refuse to cast.
            rod.Lancia(Vector2.UnitY);
            Assert.False(rod.isLanciando);
        }
        Assert.Equal((1, false), (shocks, rod.isShocking));
    }

    [Fact]
    public void The_bot_leaves_its_hook_at_home_until_red_reels_in()
    {
        ControllerFishing game = Begin(Difficolta.Hard);
        game.cannaRossa.Lancia(Vector2.UnitY);
        table.Wait(5);
        Assert.False(game.cannaBlu.isOut);
        table.Press(new(0, -4));
        table.Until(() => game.cannaBlu.isOut);
    }

    [Fact]
    public void The_bot_fishes_for_itself_when_red_never_reels_in()
    {
        ControllerFishing game = Begin(Difficolta.Easy);
        table.Until(() => game.GetPunteggioGiocatore(Giocatore.BLU) > 0);
    }

    [Fact]
    public void The_bot_still_finds_fish_when_all_that_were_there_follow_a_hook_that_rests()
    {
        ControllerFishing game = Begin(Difficolta.Hard);
        CannaDaPesca rod = game.cannaRossa;
        rod.Lancia(Vector2.UnitY);
        table.Until(() => !rod.isLanciando);
        // Gathers fish round a hook that nobody reels in. The pool may have none left to give, and
        // then the call is skipped.
        for (int i = 0; i < 10; i++) game.poolPesci.Istanzia(rod.amo.Position)?.Need<Pesce>().Resetta(new(1, 0), 50);
        table.Until(() => game.GetPunteggioGiocatore(Giocatore.BLU) > 0);
    }

    private ControllerFishing Begin(Difficolta? against = null)
    {
        ControllerFishing game = table.Open<ControllerFishing>(against);
        table.Until(() => game.canTap);
        return game;
    }
}
