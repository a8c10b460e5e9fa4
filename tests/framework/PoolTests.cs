/*
 * Follows a PoolSystem from filling to handing out, taking back and growing. A copy counts as free
 * when it is inactive, so SetActive(false) is how a caller returns it. Nothing can be had before
 * the pool is filled, which takes steps of the world.
 */
using System.Numerics;
using Doravix.Engine;

namespace Doravix.Framework.Tests;

public sealed class PoolTests
{
    private readonly World world = new();
    private readonly GameObject home = new("pool");

    [Fact]
    public void Gives_the_first_free_copy_and_grows_only_when_all_are_taken()
    {
        PoolSystem pool = home.Add(new PoolSystem { modello = static copy => copy.Tag = "coin", numeroOggetti = 2 });
        Assert.Null(pool.Istanzia(Vector3.Zero));
        world.Step();
        GameObject first = pool.Istanzia(1, 2, 3)!, second = pool.Istanzia(Vector3.Zero)!;
        Assert.Equal((new Vector3(1, 2, 3), "coin", true), (first.Transform.Position, first.Tag, first.IsActive));
        first.SetActive(false);
        // The freed copy comes back before a new one is made, with its position and rotation set
        // afresh.
        Assert.Same(first, pool.Istanzia(Vector3.One, new Vector3(0, 0, 90)));
        Assert.Equal(90, first.Transform.LocalAngle, 3);
        GameObject third = pool.Istanzia(Vector3.Zero)!;
        Assert.Equal([first, second, third], pool.oggettiPool);
        // numeroOggetti grows along with the list when a third copy has to be made.
        Assert.Equal(3, pool.numeroOggetti);
        pool.DisattivaTutti();
        Assert.DoesNotContain(pool.oggettiPool, copy => copy.IsActive);
    }

    [Fact]
    public void Gives_none_while_it_fills_and_when_it_may_not_grow()
    {
        PoolSystem pool = home.Add(new PoolSystem { modello = static _ => { }, numeroOggetti = 2, canExpand = false, onStart = false, tempoYieldCiclo = .1f });
        bool told = false;
        world.Clock.TimeScale = 0;
        pool.Inizializza(() => told = true);
        // Filling waits .1 s between copies in unscaled time: after 10 frames, about .17 s, it is
        // still under way, and 20 are enough.
        for (int i = 0; i < 10; i++) world.Step();
        Assert.Null(pool.Istanzia(Vector3.Zero));
        for (int i = 0; i < 10; i++) world.Step();
        Assert.True(told);
        pool.Istanzia(Vector3.Zero);
        pool.Istanzia(Vector3.Zero)!.Destroy();
        // One copy is taken and the other destroyed; the dead one is neither handed out nor
        // replaced.
        Assert.Null(pool.Istanzia(Vector3.Zero));
    }
}
