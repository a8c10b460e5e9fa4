/*
 * Plays the shuriken duel with fingers, keys and the bot, and checks who may hold the star, how it
 * flies and when canes fall. Begin opens the game, with a bot level if one is given, and waits for
 * canTap. Most tests then set the star's position or velocity themselves and let a little time
 * pass, so that the game has taken the new state in before a finger goes down. Red's half lies
 * below zero and blue's above, and each side starts with 13 canes.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Shuriken;

namespace Doravix.Games.Duels.Tests;

public sealed class ShurikenTests
{
    private readonly MatchTable table = new(ShurikenGame.Gioco);

    [Fact]
    public void A_flung_star_cuts_a_cane_and_comes_back_on_the_other_side()
    {
        ControllerShuriken game = Begin();
        Body2D star = game.shuriken.myRigid;
        // The star may start on either side, so its first height is kept to find the mirrored one
        // later.
        float first = star.Position.Y;
        star.Position = new(0, 2);
        star.Velocity = new(0, 25);
        table.Until(() => game.punteggioBlu < 13);
        table.Wait(.3f);
        // The points are compared with the canes still standing, as one flight may cut more than
        // one.
        Assert.Equal(game.listaCanneBlu.Count(cane => !cane.tagliata), game.punteggioBlu);
        Assert.Equal(-first, star.Position.Y);
        Assert.Equal(13, game.punteggioRosso);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(1)]
    public void A_drag_bends_the_flight(int way)
    {
        ControllerShuriken game = Begin();
        game.shuriken.myRigid.Position = new(0, -2);
        table.Wait(.05f);
        game.shuriken.myRigid.Velocity = new(0, 20);
        Vector2 place = new(0, -6);
        Finger finger = table.Press(place);
        // Sixteen steps of .25 take the finger 4 units sideways in about .27 seconds while the
        // star flies up.
        for (int i = 0; i < 16; i++)
        {
            table.World.Input.Move(finger, table.OnScreen(place += new Vector2(way * .25f, 0)));
            table.Wait(1 / 60f);
        }
        // Multiplying by way makes a bend to the finger's side positive in both cases, so one
        // range serves both.
        Assert.InRange(game.shuriken.myRigid.Velocity.X * way, 1, 10);
    }

    [Fact]
    public void A_finger_stops_a_flying_star_at_once()
    {
        ControllerShuriken game = Begin();
        Body2D star = game.shuriken.myRigid;
        star.Position = new(-4, -6);
        table.Wait(.05f);
        // Another one only lies where it comes by.
        table.Press(new(1, -4));
        table.Wait(.05f);
        (star.Position, star.Velocity) = (new(0, -4), new(9, 0));
        // At speed 9 the star moves about .18 in this time and has not reached the finger resting
        // at x = 1.
        table.Wait(.02f);
        table.Press(star.Position);
        table.Wait(.02f);
        Assert.True(game.shuriken.isRaccolto);
        Assert.True(star.Velocity.Length() < 3);
    }

    [Fact]
    public void A_finger_that_waits_on_the_star_has_it_at_GO_and_not_before()
    {
        ControllerShuriken game = table.Open<ControllerShuriken>();
        Body2D star = game.shuriken.myRigid;
        Vector2 place = star.Position;
        table.Wait(1.5f);
        Finger finger = table.Press(place);
        table.Wait(.1f);
        table.World.Input.Move(finger, table.OnScreen(place / 2));
        table.Wait(.1f);
        // The finger has already moved halfway to the middle, yet the star must lie exactly where
        // it was until canTap.
        Assert.Equal((false, place), (game.canTap, star.Position));
        table.Until(() => game.canTap);
        // The view has come nearer meanwhile.
        table.World.Input.Move(finger, table.OnScreen(place / 2));
        table.Wait(.5f);
        Assert.Equal(place.Y / 2, star.Position.Y, .1f);
    }

    [Fact]
    public void Nobody_carries_the_star_over_the_middle()
    {
        ControllerShuriken game = Begin();
        game.shuriken.myRigid.Position = new(0, -1);
        table.Wait(.1f);
        Finger finger = table.Press(new(0, -1));
        table.Wait(.1f);
        Assert.True(game.shuriken.isRaccolto);
        table.World.Input.Move(finger, table.OnScreen(new(0, 4)));
        // The finger asks for a height of 4, but the star must be let go soon after it crosses
        // zero.
        table.Until(() => game.shuriken.myRigid.Position.Y > 0);
        table.Wait(.05f);
        Assert.False(game.shuriken.isRaccolto);
    }

    [Fact]
    public void Keys_take_the_star_and_fling_it()
    {
        ControllerShuriken game = Begin();
        game.shuriken.myRigid.Position = new(0, -5);
        table.Wait(.1f);
        table.World.Input.Press(Key.Space);
        table.Wait(.1f);
        Assert.True(game.shuriken.isRaccolto);
        // The direction key goes down while Space still holds the star; letting go of Space is
        // what flings it.
        table.World.Input.Press(Key.W);
        table.Wait(.3f);
        table.World.Input.Release(Key.Space);
        table.Until(() => game.punteggioBlu < 13);
    }

    [Fact]
    public void Against_the_bot_a_person_cannot_reach_the_upper_half()
    {
        ControllerShuriken game = Begin(Difficolta.Easy);
        // With the bot's script off, only the finger could pick the star up, so isRaccolto speaks
        // for the finger alone.
        game.scriptCPU.Enabled = false;
        game.shuriken.myRigid.Position = new(0, 4);
        table.Wait(.1f);
        table.Press(new(0, 4));
        table.Wait(.1f);
        Assert.False(game.shuriken.isRaccolto);
    }

    [Fact]
    public void The_bot_lets_go_of_a_star_that_comes_back_elsewhere()
    {
        ControllerShuriken game = Begin(Difficolta.Easy);
        game.shuriken.myRigid.Position = new(0, 4);
        table.Until(() => game.shuriken.heldByCPU);
        game.shuriken.Rinasci();
        // The test needs the star in the lower half, so if the first return put it in the upper
        // one, it is sent back once more.
        if (game.shuriken.myRigid.Position.Y > 0) game.shuriken.Rinasci();
        table.Wait(2);
        // A bot that still held the star would have pulled it up to its own half within these two
        // seconds.
        Assert.True(game.shuriken.myRigid.Position.Y < 0);
    }

    [Fact]
    public void Whoever_keeps_the_star_loses_canes_and_the_match_in_the_end()
    {
        ControllerShuriken game = Begin();
        float first = game.shuriken.myRigid.Position.Y;
        // Whoever has the star in their half at the start, red below zero or blue above, is the
        // one who does nothing.
        Giocatore lazy = first < 0 ? Giocatore.ROSSO : Giocatore.BLU;
        table.Until(() => game.GetPunteggioGiocatore(lazy) < 13);
        table.Wait(.1f);
        Assert.Equal((-first, 13), (game.shuriken.myRigid.Position.Y, game.GetPunteggioGiocatore(lazy.Inverso())));
        // Allows up to 300 seconds of table time, in steps of ten, for doing nothing to end the
        // match.
        for (int i = 0; i < 30 && !game.vinto; i++) table.Wait(10);
        Assert.True(game.vinto);
    }

    [Fact]
    public void A_star_that_is_flung_in_the_last_moment_flies_on()
    {
        ControllerShuriken game = Begin();
        Body2D star = game.shuriken.myRigid;
        float first = star.Position.Y;
        table.Wait(7.9f);
        // The speed is five times the distance to the middle, so the star crosses it after about
        // .2 of the .3 seconds waited.
        star.Velocity = new(0, -first * 5);
        table.Wait(.3f);
        Assert.True(star.Position.Y * first < 0 && star.Velocity.Length() > 10);
        Assert.Equal((13, 13), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void Nobody_takes_the_star_after_the_last_cane()
    {
        ControllerShuriken game = Begin();
        // All red canes are cut in one go, which ends the match while the star still lies within
        // reach.
        foreach (CannaBamboo cane in game.listaCanneRosse) game.Taglia(cane);
        table.Wait(.3f);
        table.Press(game.shuriken.myRigid.Position);
        table.Wait(.05f);
        Assert.False(game.shuriken.isRaccolto);
    }

    private ControllerShuriken Begin(Difficolta? against = null)
    {
        ControllerShuriken game = table.Open<ControllerShuriken>(against);
        table.Until(() => game.canTap);
        return game;
    }
}
