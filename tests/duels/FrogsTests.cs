/*
 * Tests frogs that jump between pads, by placing them with Point and calling Salta or pressing the
 * screen. A frog's ninfeaSopra is the pad it sits on and is null while it has none, so waiting for
 * it tells when a frog is back. Begin waits for both frogs to sit and then turns off the insects,
 * which would otherwise change the scores.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Rane;

namespace Doravix.Games.Duels.Tests;

public sealed class FrogsTests
{
    private readonly MatchTable table = new(FrogsGame.Gioco);

    [Fact]
    public void Every_pad_can_be_left_and_reached()
    {
        Rana frog = Begin().redFrog;
        // Pads are the colliders whose layer is in the frog's mask. The shift brings the layer's
        // bit to the lowest place: a mask of 8 with layer 3 gives 1.
        Transform[] pads = [.. frog.GameObject.Parent!.AllInChildren<Collider2D>().Where(c => (frog.layerMaskNinfee >> c.GameObject.Layer & 1) != 0).Select(c => c.Transform)];
        var reached = new HashSet<Transform>();
        foreach (Transform pad in pads)
        {
            frog.Transform.Position = pad.Position;
            // Tries 72 directions from each pad, and FindPad gives null where a jump would find
            // nothing.
            for (int angle = 0; angle < 360; angle += 5)
            {
                frog.Transform.LocalAngle = angle;
                if (frog.FindPad(pad) is { } next) reached.Add(next);
            }
            Assert.Contains(reached, next => next != pad);
        }
        // Taken together, the landings must cover the whole pond, with no pad out of reach.
        Assert.True(reached.SetEquals(pads));
    }

    [Fact]
    public void A_jump_without_a_pad_ends_in_the_water_and_costs_one_point()
    {
        ControllerRane game = Begin();
        // Starting above zero lets the loss show: 3 becomes 2 and is still 2 after the return.
        game.punteggioRosso = 3;
        Point(game.redFrog, -90, new(5, 1.7f));
        table.World.Input.Release(table.Press(new(0, -5)));
        table.Until(() => game.redFrog.isMorto);
        Assert.Equal(2, game.punteggioRosso);
        table.Until(() => game.redFrog.ninfeaSopra is not null);
        Assert.Equal(2, game.punteggioRosso);
    }

    [Fact]
    public void Who_meets_in_mid_air_falls_once_and_comes_back()
    {
        ControllerRane game = Begin();
        game.punteggioRosso = game.punteggioBlu = 5;
        // Angle 0 looks up and 180 down, so the two jump at each other from both ends.
        Point(game.redFrog, 0, new(0, -4));
        Point(game.ranaBlu, 180, new(0, 4));
        game.redFrog.Salta();
        game.ranaBlu.Salta();
        table.Until(() => game.redFrog.isMorto && game.ranaBlu.isMorto);
        table.Until(() => game.redFrog.ninfeaSopra is not null && game.ranaBlu.ninfeaSopra is not null);
        Assert.Equal((4, 4), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void A_resting_frog_is_knocked_along()
    {
        ControllerRane game = Begin();
        Point(game.ranaBlu, 90, Vector2.Zero);
        Point(game.redFrog, 0, new(0, -4));
        game.redFrog.Salta();
        table.Until(() => game.ranaBlu.isJumping);
        // Blue lay at 90 degrees and now points along red's jump, at 0.
        Assert.Equal(0, game.ranaBlu.Transform.LocalAngle, .01f);
    }

    [Fact]
    public void An_eaten_insect_takes_no_place()
    {
        // Opened without Begin, which would switch off the pools that this test needs.
        ControllerRane game = table.Open<ControllerRane>();
        // Searches again at each call, because insects come and go between the rounds.
        Insect[] Insects() => [.. game.GameObject.AllInChildren<Insect>()];
        for (int eaten = 0; eaten < 20; eaten++)
        {
            table.Until(() => Insects().Length > 1);
            Assert.Equal(Insects().Length, game.ContaMosche());
            Insects()[0].GameObject.SetActive(false);
        }
    }

    private ControllerRane Begin()
    {
        ControllerRane game = table.Open<ControllerRane>();
        table.Until(() => game.canTap && game.redFrog.ninfeaSopra is not null && game.ranaBlu.ninfeaSopra is not null);
        // Nobody eats by accident.
        game.poolMosche.GameObject.SetActive(false);
        game.poolLibellule.GameObject.SetActive(false);
        return game;
    }

    private static void Point(Rana frog, float angle, Vector2 place)
    {
        // The turning script keeps a rotation of its own, so it is cleared together with setting
        // the angle.
        frog.scriptRotazione.rotazione = Vector3.Zero;
        (frog.Transform.Position2, frog.Transform.LocalAngle) = (place, angle);
    }
}
