/*
 * Checks how the penguins walk, slide, fall into the hole in the middle and eat fish. Holding the
 * stick or key makes a penguin walk and letting go makes it slide, so both input tests depend on
 * when the release is noticed. A fall passes through isCadendo and isRinascendo before canTap may
 * return. The tests place bodies or set velocities directly where the way there does not matter.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Pinguini;

namespace Doravix.Games.Duels.Tests;

public sealed class PenguinsTests
{
    private readonly MatchTable table = new(PenguinsGame.Gioco);

    [Fact]
    public void It_walks_while_the_stick_is_held_and_slides_when_it_is_let_go()
    {
        Pinguino red = Begin().giocatoreRosso;
        SeatControl stick = red.controller.GameObject.AllInChildren<SeatControl>().Single(c => c.Seat == Seat.Red);
        Finger finger = table.World.Input.Press(stick.ScreenPosition, FingerSource.Touch);
        table.Wait(.05f);
        table.World.Input.Move(finger, stick.ScreenPosition + new Vector2(stick.ScreenRadius, 0));
        table.Wait(.4f);
        Assert.Equal(Stato.Camminata, red.stato);
        float walked = red.Transform.Position.X;
        Assert.InRange(walked, .3f, 1.5f);
        table.World.Input.Release(finger);
        table.Wait(.3f);
        Assert.Equal(Stato.Scivolata, red.stato);
        // The slide is far quicker than the walk: at most 1.5 units in .4 seconds on foot, but
        // over 2 more in the .3 seconds after the release.
        Assert.True(red.Transform.Position.X > walked + 2);
    }

    /// <summary>The clock holds still for a moment when somebody eats a fish.</summary>
    [Fact]
    public void It_also_slides_when_it_is_let_go_while_the_other_one_eats()
    {
        Pinguino red = Begin().giocatoreRosso;
        table.World.Input.Press(Key.D);
        table.Wait(.4f);
        Moment.Point(new(0, 5), Giocatore.BLU);
        table.Wait(.03f);
        // The key goes up only .03 seconds after blue's point, while the clock still stands, so
        // the release must not be lost.
        table.World.Input.Release(Key.D);
        table.Wait(.3f);
        Assert.Equal(Stato.Scivolata, red.stato);
        Assert.True(red.Transform.Position.X > 2);
    }

    [Fact]
    public void Who_slides_into_the_hole_comes_back_to_its_place_and_may_play_again()
    {
        ControllerPinguini game = Begin();
        Pinguino red = game.giocatoreRosso;
        Vector3 start = red.Transform.Position;
        red.myRigid.Velocity = new(0, 10);
        table.Until(() => red.isCadendo);
        Assert.False(red.canTap);
        table.Until(() => red.canTap);
        Assert.True(Vector3.Distance(start, red.Transform.Position) < .01f);
        Assert.Equal(BodyKind.Dynamic, red.myRigid.Kind);
    }

    [Fact]
    public void Nobody_who_is_in_the_hole_plays_on_after_the_end()
    {
        ControllerPinguini game = Begin();
        game.giocatoreRosso.Cadi();
        game.Vittoria(Giocatore.BLU, 20);
        // The rebirth has not begun while the penguin is still falling. Without this wait the next
        // one would pass at once and check too early.
        table.Until(() => game.giocatoreRosso.isRinascendo);
        table.Until(() => !game.giocatoreRosso.isRinascendo);
        Assert.False(game.giocatoreRosso.canTap);
    }

    [Fact]
    public void A_bot_that_is_stuck_on_its_way_round_the_hole_goes_the_other_way()
    {
        ControllerPinguini game = table.Open<ControllerPinguini>(Difficolta.Hard);
        table.Until(() => game.canTap);
        // The game is switched off so that the fish thrown by hand is the one the bot goes for.
        game.Enabled = false;
        // The straight line from here to the fish passes about 1.8 units from the centre, within
        // the 2.5 that the fish test below keeps away from, so the bot has to go round.
        game.giocatoreBlu.myRigid.Position = new(4.47f, 1.43f);
        game.poolPesci.Istanzia(default)!.Need<PescePinguni>().Lancia(new(-1.6f, -3.7f, 0), .1f, game);
        table.Until(() => game.punteggioBlu == 1);
    }

    [Fact]
    public void A_fish_is_eaten_once_and_only_when_it_has_landed()
    {
        ControllerPinguini game = Begin();
        table.Until(() => game.listaPesci.Any(f => f.isLanciando));
        PescePinguni fish = game.listaPesci.First(f => f.isLanciando);
        // Red is kept on the flying fish in steps of .02 seconds, and the score must stay 0 all
        // the way.
        while (fish.isLanciando)
        {
            // Not over the hole.
            if (fish.Transform.Position2.Length() > 2.5f) game.giocatoreRosso.myRigid.Position = fish.Transform.Position2;
            Assert.Equal(0, game.punteggioRosso);
            table.Wait(.02f);
        }
        table.Until(() => game.punteggioRosso == 1);
        // The extra time would reveal a second point for the same fish.
        table.Wait(.3f);
        Assert.Equal((1, false), (game.punteggioRosso, fish.isEdibile));
    }

    private ControllerPinguini Begin()
    {
        ControllerPinguini game = table.Open<ControllerPinguini>();
        table.Until(() => game.canTap);
        return game;
    }
}
