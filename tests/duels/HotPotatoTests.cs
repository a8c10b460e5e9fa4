/*
 * Checks who may throw and catch the potato, who gets the point for a drop, and how a round speeds
 * up. Begin returns once taps count, with a holder already chosen. The holder may be of either
 * colour, so the tests derive sides and positions from it instead of naming red or blue.
 */
using Harrowmint.Doravix.HotPotato;

namespace Doravix.Games.Duels.Tests;

public sealed class HotPotatoTests
{
    private readonly MatchTable table = new(HotPotatoGame.Gioco);

    [Fact]
    public void Only_the_next_in_the_ring_catches()
    {
        HotPotatoController game = Begin();
        Character first = game.holder, next = game.GetNextCharacter(first);
        table.Wait(3);
        // The first one waits for a tap of its own side.
        game.Throw(first.color.Inverso());
        Assert.True(first.hasBall);
        game.Throw(first.color);
        // Past everybody else, over their very places.
        foreach (Character other in game.characters.Where(each => each != first && each != next))
        {
            // The ball is set 60 percent of the way from the thrower to this character: between
            // (0, -5) and (0, 5) that is (0, 1).
            game.ball.Transform.Position2 = other.Transform.Position2 * .6f + first.Transform.Position2 * .4f;
            table.Wait(1 / 60f);
            Assert.Same(first, game.holder);
        }
        game.ball.Transform.Position2 = next.Transform.Position2;
        table.Until(() => next.hasBall);
        Assert.NotEqual(first.color, next.color);
    }

    [Fact]
    public void Whoever_never_taps_drops_it_and_a_new_round_begins()
    {
        HotPotatoController game = Begin();
        Giocatore starter = game.holder.color;
        game.Throw(starter);
        // The sum reaches 1 whichever side scores; the next check settles that the point goes to
        // the starter, whose throw was not answered.
        table.Until(() => game.punteggioRosso + game.punteggioBlu == 1);
        Assert.Equal(1, game.GetPunteggioGiocatore(starter));
        Assert.False(game.canTap);
        table.Until(() => game.canTap);
        Assert.True(game.holder is { hasBall: true, isFirst: true });
    }

    [Fact]
    public void A_round_gets_faster()
    {
        HotPotatoController game = Begin();
        game.ResetRoundTime();
        float slow = game.GetRotationSpeed();
        table.Wait(8);
        Assert.True(game.GetRotationSpeed() > slow * 1.4f);
    }

    [Fact]
    public void A_resting_finger_of_one_side_does_not_keep_the_other_from_throwing()
    {
        HotPotatoController game = Begin();
        // If ToForward gives 1 for the holder, own is -8: the first finger then rests at y 8, on
        // the other side, and the second at -8, on the holder's.
        float own = -game.holder.color.ToForward() * 8;
        table.Press(new(0, -own));
        table.Wait(.2f);
        Assert.True(game.holder.hasBall);
        table.Press(new(0, own));
        table.Wait(.05f);
        Assert.False(game.holder.hasBall);
    }

    private HotPotatoController Begin()
    {
        HotPotatoController game = table.Open<HotPotatoController>();
        table.Until(() => game.canTap);
        return game;
    }
}
