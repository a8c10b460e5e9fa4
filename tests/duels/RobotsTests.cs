/*
 * Tries the arena's blades, cannon balls, round end and shoves one at a time and checks lives,
 * points and pools. Begin switches the controller itself off, so a test creates each danger by its
 * own call and nothing else gets in the way. It then waits for canTap before handing the arena
 * over.
 */
using System.Numerics;
using Harrowmint.Doravix.Robot;

namespace Doravix.Games.Duels.Tests;

public sealed class RobotsTests
{
    private readonly MatchTable table = new(RobotsGame.Gioco);

    [Fact]
    public void A_blade_warns_first_and_then_takes_ten_lives_a_second()
    {
        ControllerRobotArena arena = Begin();
        // The robot stands at the blade's place before the blade exists, so the warning time is
        // measured from its first moment.
        arena.robotRosso.myRigid.Position = arena.PosizioneLama(TipoLamaRotante.Centrale).AsVector2();
        arena.CreaLama(TipoLamaRotante.Centrale);
        table.Wait(.4f);
        Assert.Equal(100, arena.robotRosso.vita);
        table.Wait(.5f);
        int before = arena.robotRosso.vita;
        table.Wait(1);
        // One second should cost about ten lives; the range allows for hits that fall just outside
        // the measured second.
        Assert.InRange(before - arena.robotRosso.vita, 7, 11);
        Assert.Equal(arena.robotRosso.vita, arena.punteggioRosso);
    }

    [Fact]
    public void Cannon_balls_always_count_and_the_last_one_decides_once()
    {
        ControllerRobotArena arena = Begin();
        // The balls are taken straight from the pool of the first turret, so no cannon has to be
        // created or aimed.
        PoolSystem balls = arena.poolCannoni.oggettiPool[0].Need<TorrettaCannone>().poolProiettili;
        for (int i = 0; i < 11; i++)
        {
            balls.Istanzia(arena.robotBlu.Transform.Position);
            table.Until(() => balls.oggettiPool.All(ball => !ball.ActiveSelf));
            // The tenth ball, i = 9, ends the match; the eleventh still hits, but must change
            // neither vinto nor the points.
            Assert.Equal(i >= 9, arena.vinto);
        }
        Assert.Equal((100, 0), (arena.punteggioRosso, arena.punteggioBlu));
    }

    [Fact]
    public void A_round_puts_everything_away_again()
    {
        ControllerRobotArena arena = Begin();
        foreach (TipoLamaRotante blade in Enum.GetValues<TipoLamaRotante>()) arena.CreaLama(blade);
        arena.CreaLaser(TipoLaser.DiagonaleAlto);
        arena.CreaCannone(TipoLaser.DiagonaleAltoDestra);
        Assert.All(arena.listaSafeZone, zone => Assert.False(zone.sicura));
        table.Wait(1.3f);
        arena.FinisciRound();
        // Things may take a moment to leave, so the pools are looked at 1.15 seconds after the
        // round's end.
        table.Wait(1.15f);
        PoolSystem[] pools = [arena.poolLameRotanti, arena.poolLaser, arena.poolCannoni];
        Assert.All(pools.SelectMany(pool => pool.oggettiPool), thing => Assert.False(thing.ActiveSelf));
    }

    [Fact]
    public void Only_who_drives_at_the_other_shoves_it()
    {
        ControllerRobotArena arena = Begin();
        (Robot red, Robot blue) = (arena.robotRosso, arena.robotBlu);
        (red.myRigid.Position, blue.myRigid.Position) = (new(0, -2), Vector2.Zero);
        // Red comes from two units below at speed 5 while blue rests, so only blue may count as
        // pushed.
        red.myRigid.Velocity = new(0, 5);
        table.Until(() => blue.isPushed);
        Assert.False(red.isPushed);
        table.Wait(.1f);
        Assert.True(blue.Transform.Position2.Y > .2f);
    }

    /// <summary>The arena's own clock stands still.</summary>
    private ControllerRobotArena Begin()
    {
        ControllerRobotArena arena = table.Open<ControllerRobotArena>();
        arena.Enabled = false;
        table.Until(() => arena.canTap);
        return arena;
    }
}
