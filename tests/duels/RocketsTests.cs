/*
 * Fires rockets in the fireworks duel and checks points, neighbours, the gong's dragon and the end
 * of the match. Begin waits for canTap, and Fire waits until a wheel's rocket is ready and well
 * aimed before it presses. Where flight does not matter, a test moves the rocket to its target or
 * calls MuroColpito directly with the wheel whose wall is hit.
 */
using System.Numerics;
using Harrowmint.Doravix.Fireworks;

namespace Doravix.Games.Duels.Tests;

public sealed class RocketsTests
{
    private readonly MatchTable table = new(RocketsGame.Gioco);

    [Fact]
    public void A_rocket_turns_to_the_enemy_and_wakes_a_neighbour()
    {
        ControllerFireworks game = Begin();
        Fire(game.girandolaRossa);
        table.Until(() => game.punteggioBlu == 9);
        Assert.Equal((10, 1), (game.punteggioRosso, game.girandolaBlu.muro.neighbours.Count(each => each.ActiveSelf)));
        table.Until(() => game.girandolaRossa.isRazzoDisponibile);
    }

    [Fact]
    public void A_gong_calls_the_dragon_that_eats_a_rocket()
    {
        ControllerFireworks game = Begin();
        table.Until(() => game.powerUp.isAttivo);
        Fire(game.girandolaRossa);
        // Putting the rocket on the gong replaces aiming; the dragon that comes belongs to the
        // wheel that fired.
        game.girandolaRossa.razzo.Transform.Position2 = game.powerUp.Transform.Position2;
        table.Until(() => game.girandolaRossa.drago.GameObject.ActiveSelf);
        Assert.False(game.powerUp.isAttivo);
        Fire(game.girandolaBlu);
        Razzo eaten = game.girandolaBlu.razzo;
        eaten.Transform.Position2 = game.girandolaRossa.drago.testa.Position2 + new Vector2(0, 1);
        table.Wait(.1f);
        // The eaten rocket is no longer under way, and red has kept all ten points.
        Assert.Equal((false, 10), (eaten.isPartito, game.punteggioRosso));
    }

    [Fact]
    public void The_last_neighbour_decides()
    {
        ControllerFireworks game = Begin();
        game.punteggioRosso = 1;
        Fire(game.girandolaBlu);
        table.Until(() => game.vinto);
        // This hit comes after the end; red would gain from nothing here, and the result must stay
        // 0 to 10.
        game.MuroColpito(game.girandolaRossa, 0);
        Assert.Equal((0, 10, false), (game.punteggioRosso, game.punteggioBlu, game.canTap));
    }

    [Fact]
    public void When_both_streets_are_up_at_once_the_last_neighbours_sleep_on()
    {
        ControllerFireworks game = Begin();
        // Ten hits on each wall without any time between them would bring both sides to 0; both
        // stop at 1 and the match goes on.
        for (int i = 0; i < 10; i++)
            foreach (GirandolaRazzi wheel in new[] { game.girandolaRossa, game.girandolaBlu }) game.MuroColpito(wheel, i);
        table.Wait(.6f);
        Assert.Equal((false, 1, 1), (game.vinto, game.punteggioRosso, game.punteggioBlu));
        Assert.Equal(9, game.girandolaRossa.muro.neighbours.Count(each => each.ActiveSelf));
    }

    private void Fire(GirandolaRazzi wheel)
    {
        // For unit vectors, .95 means the rocket points within about 18 degrees of the wheel's
        // Forward.
        table.Until(() => wheel.isRazzoDisponibile && Vector2.Dot(wheel.razzo.Transform.Up.AsVector2(), wheel.Forward) > .95f);
        wheel.Premi();
        Assert.True(wheel.razzo.isPartito);
    }

    private ControllerFireworks Begin()
    {
        ControllerFireworks game = table.Open<ControllerFireworks>();
        table.Until(() => game.canTap);
        return game;
    }
}
