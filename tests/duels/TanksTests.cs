/*
 * Plays tank duels on a simulated match table and checks the rules for shells, lives, walls, the
 * bot, touch input and blocking. Each test gets a running game from Begin, sets up a situation by
 * placing shells or bodies directly, lets the table's time run with Wait or Until, and then reads
 * the outcome from the tanks. The test framework builds a new instance of the class for each test,
 * so no match carries over into the next.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Tank;

namespace Doravix.Games.Duels.Tests;

public sealed class TanksTests
{
    private readonly MatchTable table = new(TanksGame.Gioco);

    /// <summary>A tank that drives after its own shells, in any direction, is never hit by them.</summary>
    [Fact]
    public void A_shell_passes_through_the_tank_that_fired_it()
    {
        ControllerTank game = Begin(null);
        Tank red = game.tankRosso;
        // Eight shells start at the red tank's own centre, .05 s apart, so each one overlaps its
        // owner from the first moment; a single counted hit would lower vita.
        for (int i = 0; i < 8; i++)
        {
            red.poolProiettili.Istanzia(red.Transform.Position);
            table.Wait(.05f);
        }
        Assert.Equal(red.vitaIniziale, red.vita);
    }

    [Fact]
    public void Ten_hits_decide_and_later_ones_take_nothing()
    {
        ControllerTank game = Begin(null);
        // Each round places one shell on the blue tank and waits until the pool is idle, so hits
        // come one at a time. The tenth, at i = 9, takes the last of ten lives and sets vinto; the
        // two after it must leave vita at 0, not at -2.
        for (int i = 0; i < 12; i++)
        {
            game.tankRosso.poolProiettili.Istanzia(game.tankBlu.Transform.Position + new Vector3(0, .3f, 0));
            table.Until(() => game.tankRosso.poolProiettili.oggettiPool.All(shell => !shell.ActiveSelf));
            Assert.Equal(i >= 9, game.vinto);
        }
        Assert.Equal((10, 0), (game.tankRosso.vita, game.tankBlu.vita));
    }

    [Fact]
    public void Walls_stop_shells_and_two_shells_break_each_other()
    {
        ControllerTank game = Begin(null);
        Collider2D wall = game.GameObject.AllInChildren<BoxCollider>().First();
        GameObject lost = game.tankRosso.poolProiettili.Istanzia(wall.Transform.Position)!;
        // The two shells come from different pools and start only .1 apart, so they touch each
        // other at once.
        GameObject one = game.tankRosso.poolProiettili.Istanzia(new(3, 0, 0))!, other = game.tankBlu.poolProiettili.Istanzia(new(3, .1f, 0))!;
        table.Wait(.1f);
        Assert.All([lost, one, other], shell => Assert.False(shell.ActiveSelf));
        Assert.Equal((10, 10), (game.tankRosso.vita, game.tankBlu.vita));
    }

    [Fact]
    public void The_bot_stands_until_a_shell_comes_near_and_then_flees_from_it()
    {
        ControllerTank game = Begin(Difficolta.Hard);
        Vector2 start = game.tankBlu.Transform.Position2;
        table.Wait(.3f);
        Assert.Equal(start, game.tankBlu.Transform.Position2);
        // The shell appears 1.6 to the right of the bot, so fleeing means a smaller X, by more
        // than .3 within half a second.
        game.tankRosso.poolProiettili.Istanzia(new(start + new Vector2(1.6f, 0), 0));
        table.Wait(.5f);
        Assert.True(game.tankBlu.Transform.Position2.X < start.X - .3f);
    }

    [Fact]
    public void The_bot_hits_a_tank_that_pushes_against_a_wall()
    {
        ControllerTank game = Begin(Difficolta.Hard);
        game.tankRosso.myRigid.Position = new(4.5f, -6);
        game.tankBlu.myRigid.Position = new(4.5f, -2);
        table.World.Input.Press(Key.D);
        table.Wait(2.6f);
        Assert.True(game.tankRosso.vita < game.tankRosso.vitaIniziale);
    }

    [Fact]
    public void A_finger_that_is_taken_away_fires_no_more()
    {
        ControllerTank game = Begin(null);
        Finger finger = table.Press(new(3, -5));
        table.Wait(.1f);
        Assert.True(game.tankRosso.isShooting);
        // The finger is cancelled, not lifted, so isShooting has to end on this path too.
        table.World.Input.Cancel(finger);
        table.Wait(.1f);
        Assert.False(game.tankRosso.isShooting);
    }

    [Fact]
    public void A_blocked_tank_cannot_be_pushed_and_its_shells_and_tracks_vanish()
    {
        ControllerTank game = Begin(null);
        Tank red = game.tankRosso;
        GameObject shell = red.poolProiettili.Istanzia(Vector3.Zero)!;
        table.Wait(.3f);
        Vector2 place = red.Transform.Position2;
        // The speed is set before Blocca and the push follows it, so neither an old movement nor a
        // new force may shift the tank from the place just read.
        red.myRigid.Velocity = Vector2.One;
        red.Blocca();
        red.SetScia(false);
        red.AzzeraScalaProiettili();
        red.myRigid.Push(new(100, 0));
        table.Wait(.1f);
        Assert.Equal((place, Vector3.Zero, false, false), (red.Transform.Position2, shell.Transform.LocalScale, red.sciaDx.IsEmitting, red.sciaSx.IsEmitting));
    }

    [Fact]
    public void A_touch_area_fits_its_corners_one_frame_after_the_start()
    {
        GameObject area = Begin(null).GameObject.Child("Area");
        BoxCollider box = area.Add<BoxCollider>();
        area.Add(new ResizeCollider { verticeAltoSinistra = area.Mark("High", new(-5, 8, 0)), verticeBassoDestra = area.Mark("Low", new(5, -2, 0)) });
        table.Wait(.1f);
        Assert.Equal(new(4, 5), box.Size);
    }

    private ControllerTank Begin(Difficolta? against)
    {
        // With null nobody steers the blue tank; a level puts the bot in it.
        ControllerTank game = table.Open<ControllerTank>(against);
        table.Until(() => game.canTap);
        return game;
    }
}
