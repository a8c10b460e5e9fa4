/*
 * Checks how cannonballs meet lids, ships and walls, and how fingers, mouse and keys lead a lid.
 * Fire takes a ball from the game's own pool and starts it at a chosen place and direction, so
 * each hit can be worked out beforehand. Each ship begins with 20 points and loses them by being
 * hit.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Pirati;

namespace Doravix.Games.Duels.Tests;

public sealed class PiratesTests
{
    private readonly MatchTable table = new(PiratesGame.Gioco);

    [Fact]
    public void A_lid_sends_a_ball_back_by_where_it_was_hit()
    {
        ControllerPirati game = Begin();
        // The ball meets the lid .8 right of its centre, so it returns upwards and leans to the
        // right by about half.
        PallaCannone ball = Fire(game, new(.8f, -3), new(0, -1));
        table.Until(() => ball.direzione.Y > 0);
        Assert.InRange(ball.direzione.X, .4f, .6f);
        Assert.Equal(20, game.punteggioRosso);
    }

    [Fact]
    public void A_ball_beside_the_lid_makes_a_hole()
    {
        ControllerPirati game = Begin();
        PallaCannone ball = Fire(game, new(4, -3), new(0, -1));
        table.Until(() => game.punteggioRosso == 19);
        Assert.False(ball.GameObject.ActiveSelf);
        Assert.Single(game.naveRossa.holes, hole => hole.ActiveSelf);
    }

    [Fact]
    public void A_ball_gets_faster_after_many_walls()
    {
        ControllerPirati game = Begin();
        // The way is almost level, so the ball keeps striking the side walls and hardly drifts
        // towards a ship.
        PallaCannone ball = Fire(game, Vector2.Zero, new(4, .001f));
        table.Until(() => ball.velocita > ball.velocitaIniziale);
        table.Wait(6);
        Assert.Equal(ball.velocitaMassima, ball.velocita);
    }

    [Fact]
    public void A_finger_anywhere_in_the_half_leads_the_lid_to_its_limit()
    {
        ControllerPirati game = Begin();
        // A thumb that rests there does not hold it, though it slips a little.
        Finger thumb = table.Press(new(-4, -9));
        table.Wait(.1f);
        table.World.Input.Move(thumb, table.OnScreen(new(-4, -8.5f)));
        table.Wait(.1f);
        Finger finger = table.Press(new(1, -3));
        table.Wait(.5f);
        Assert.Equal(1, game.naveRossa.scudo.Position2.X, .1f);
        // The finger crosses into blue's half and past the lid's range. It still leads red's lid,
        // which stops at shieldConstraint, and blue's stays at 0.
        table.World.Input.Move(finger, table.OnScreen(new(5.5f, 4)));
        table.Wait(.7f);
        Assert.Equal(game.naveRossa.shieldConstraint, game.naveRossa.scudo.Position2.X, .1f);
        Assert.Equal(0, game.naveBlu.scudo.Position2.X, .1f);
    }

    [Fact]
    public void A_mouse_that_comes_right_after_the_keys_has_the_lid()
    {
        ControllerPirati game = Begin();
        // The key moves the lid first; the mouse pressed straight afterwards must take over and
        // bring it to x 3.
        table.World.Hold(.3f, Key.A);
        table.Press(new(3, -7), FingerSource.Mouse);
        table.Wait(2);
        Assert.Equal(3, game.naveRossa.scudo.Position2.X, .1f);
    }

    private static PallaCannone Fire(ControllerPirati game, Vector2 place, Vector2 way)
    {
        PallaCannone ball = game.poolPalleCannone.Istanzia(new(place, 0))!.Need<PallaCannone>();
        ball.Parti(way);
        return ball;
    }

    private ControllerPirati Begin()
    {
        ControllerPirati game = table.Open<ControllerPirati>();
        table.Until(() => game.canTap);
        return game;
    }
}
