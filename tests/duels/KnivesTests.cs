/*
 * Checks the trunk's rotation by itself, then knife throws in a running game. Rotator is stepped
 * by hand at 60 frames a second, while the other tests wait on the table until the trunk stands at
 * a useful angle. Both sides must use up their five knives before the trunk is exchanged.
 */
using Harrowmint.Doravix.KnifeTrunk;

namespace Doravix.Games.Duels.Tests;

public sealed class KnivesTests
{
    private readonly MatchTable table = new(KnivesGame.Gioco);

    [Fact]
    public void A_trunk_turns_by_its_pattern_and_comes_to_rest()
    {
        var rotator = new Rotator(.5f, new(100, 1), new(-50, 1));
        rotator.Begin();
        float angle = 0;
        void Turn(float seconds)
        {
            for (int i = 0; i < seconds * 60; i++) angle += rotator.Turn(1 / 60f);
        }

        // A steady rise to 100 within .5 seconds turns 25 degrees and the remaining .9 seconds add
        // 90, which makes the expected 115.
        Turn(1.4f);
        Assert.Equal(100, rotator.speed);
        Assert.Equal(115, angle, 2f);
        Turn(1);
        Assert.Equal(-50, rotator.speed);
        rotator.End();
        Turn(.6f);
        Assert.True(rotator.isStill);
    }

    [Fact]
    public void A_knife_sticks_in_free_wood_and_bounces_off_another_one()
    {
        KnifeTrunkController game = Begin();
        // The angle is taken ahead by .2 seconds of rotation, as the trunk turns on while the
        // knife flies: at speed 100 it is -110, not -90.
        table.Until(() => game.trunk.IsFree(-90 - game.currentRotator.speed * .2f, 25));
        // Two throws in a row cost one knife, from 5 to 4, since the second comes before red can
        // throw again.
        game.ThrowRed();
        game.ThrowRed();
        Assert.Equal(4, game.red.throws);
        table.Until(() => game.punteggioRosso == 1);
        // The next one is thrown when the first, or another, comes round again.
        table.Until(() => game.red.canThrow && !game.trunk.IsFree(-90 - game.currentRotator.speed * .16f, 3));
        game.ThrowRed();
        table.Wait(.5f);
        Assert.Equal((1, 3), (game.punteggioRosso, game.red.throws));
    }

    [Fact]
    public void When_all_knives_are_thrown_a_new_trunk_comes_with_new_ones()
    {
        KnifeTrunkController game = Begin();
        Trunk first = game.trunk;
        table.Until(() =>
        {
            game.ThrowRed();
            return game.red.throws == 0;
        });
        table.Wait(3);
        Assert.Same(first, game.trunk);
        // The condition itself throws at each check, so blue's knives run out while it waits.
        table.Until(() =>
        {
            game.ThrowBlue();
            return game.trunk != first;
        });
        table.Until(() => game.inizializzato && game.red.canThrow);
        Assert.Equal((5, 5, false), (game.red.throws, game.blue.throws, first.IsAlive));
    }

    [Fact]
    public void Whoever_plays_alone_may_press_anywhere()
    {
        KnifeTrunkController game = Begin(Difficolta.Easy);
        table.Until(() => game.red.canThrow);
        table.World.Input.Release(table.Press(new(2, 8)));
        table.Wait(.1f);
        Assert.Equal(4, game.red.throws);
    }

    private KnifeTrunkController Begin(Difficolta? against = null)
    {
        KnifeTrunkController game = table.Open<KnifeTrunkController>(against);
        table.Until(() => game.canTap);
        return game;
    }
}
