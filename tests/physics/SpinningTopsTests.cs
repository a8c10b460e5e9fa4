/*
 * Throws spinning tops about by setting the velocity of their bodies and checks falls, points,
 * spin and draws. The constructor opens a match and waits until it takes input. The flag morto is
 * true from a top's fall until its return, so tests wait for it to be set and then cleared before
 * they look at the new round.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.SpinningTops;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.Physics.Tests;

public sealed class SpinningTopsTests
{
    private readonly MatchTable table = new(SpinningTopsGame.Gioco);
    private readonly ControllerTrottole game;

    public SpinningTopsTests()
    {
        game = table.Open<ControllerTrottole>();
        table.Until(() => game.canTap);
    }

    [Fact]
    public void Whoever_goes_over_the_rim_gives_one_point_and_comes_back_to_the_middle()
    {
        Trottola red = game.giocatoreSUD;
        red.myRigidbody.Velocity = new(12, 0, 0);
        table.Until(() => red.morto);
        Assert.Equal((0, 1), (game.punteggioRosso, game.punteggioBlu));
        table.Until(() => !red.morto);
        // Height is left out of the distance. The small vertical speed shows that the fall does
        // not carry on after the return.
        Assert.True(TopLook.Flat(red.myRigidbody.Position).Length() < .2f && MathF.Abs(red.myRigidbody.Velocity.Y) < .1f);
        // One more second proves that a single fall is not counted twice.
        table.Wait(1);
        Assert.Equal((0, 1), (game.punteggioRosso, game.punteggioBlu));
    }

    [Theory]
    [InlineData(5, 6)]
    [InlineData(6, 6)]
    public void Tops_that_fall_together_give_a_point_each_but_never_the_last_one(int before, int after)
    {
        Trottola[] tops = [game.giocatoreSUD, game.giocatoreNORD];
        game.punteggioRosso = game.punteggioBlu = before;
        // Each top is centred and sent backwards, away from its opponent, at the same speed, so
        // both go over opposite rims together.
        foreach (Trottola top in tops) (top.myRigidbody.Position, top.myRigidbody.Velocity) = (top.myRigidbody.Position with { X = 0 }, new(0, 0, -top.giocatore.ToForward() * 12));
        table.Until(() => tops.Any(top => top.morto));
        Assert.All(tops, top => Assert.True(top.morto));
        table.Until(() => !tops.Any(top => top.morto));
        table.Wait(.5f);
        // From 5 both rise to 6, but from 6 neither gets another point and nobody wins.
        Assert.Equal((after, after, false), (game.punteggioRosso, game.punteggioBlu, game.vinto));
        // Tops that return together need places of their own, or they would stand inside each
        // other.
        Assert.True(Vector3.Distance(tops[0].myRigidbody.Position, tops[1].myRigidbody.Position) > .5f);
    }

    [Fact]
    public void Tops_that_strike_nobody_wind_down_and_slide_over_the_rim()
    {
        Trottola red = game.giocatoreSUD;
        table.Wait(4);
        // Some spin must be lost after 4 seconds, but not all of it; after the fall it has to be
        // nearly full again.
        Assert.InRange(red.Spin, .1f, .9f);
        table.Until(() => red.morto);
        table.Until(() => !red.morto);
        Assert.InRange(red.Spin, .9f, 1);
    }

    [Fact]
    public void Tops_that_nobody_moves_end_in_a_draw()
    {
        // At 6 each, falling together brings no further point, so the match has to end another
        // way, as a draw.
        game.punteggioRosso = game.punteggioBlu = 6;
        table.Until(() => table.Match.outcome == GameFinishedState.TIE);
    }

    [Fact]
    public void In_a_clash_the_slower_one_is_thrown_further()
    {
        (Body3D red, Body3D blue) = (game.giocatoreSUD.myRigidbody, game.giocatoreNORD.myRigidbody);
        (red.Position, blue.Position) = (new(0, red.Position.Y, -1.4f), new(0, blue.Position.Y, 0));
        (red.Velocity, blue.Velocity) = (new(0, 0, 6), Vector3.Zero);
        // Blue starts at rest, so a forward speed above 1 means that red has struck it. The speeds
        // are compared .1 seconds later, when the blow has taken effect.
        table.Until(() => blue.Velocity.Z > 1);
        table.Wait(.1f);
        Assert.True(blue.Velocity.Length() > red.Velocity.Length());
    }
}
