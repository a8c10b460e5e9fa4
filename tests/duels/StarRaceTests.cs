/*
 * Sets the ships of the star race in place by hand and checks the field's edges, the stars, the
 * steering finger and the black hole. Begin waits for canTap. Because ships drift and are pulled,
 * tests that need one in a certain spot put it there again at each look inside Until, or reset its
 * velocity first.
 */
using Doravix.Engine;
using System.Numerics;
using Harrowmint.Doravix.Astronavi;

namespace Doravix.Games.Duels.Tests;

public sealed class StarRaceTests
{
    private readonly MatchTable table = new(StarRaceGame.Gioco);

    /// <summary>
    /// Only the coordinate that crossed an edge changes: 12 comes back as -10 and 7 as -5.625,
    /// while the other one is kept.
    /// </summary>
    [Theory]
    [InlineData(2, 12, 2, -10)]
    [InlineData(-2, -12, -2, 10)]
    [InlineData(7, 3, -5.625f, 3)]
    [InlineData(-7, 3, 5.625f, 3)]
    public void What_leaves_the_field_comes_back_at_the_opposite_edge_and_stays(float x, float y, float backX, float backY)
    {
        Astronave ship = Begin().astronaveRosso;
        ship.rigid.Position = new(x, y);
        table.Wait(.2f);
        // After .2 seconds the ship must still be there; a return place that counted as outside
        // would send it back again.
        Assert.True(Vector2.Distance(new(backX, backY), ship.Transform.Position2) < .05f);
    }

    [Fact]
    public void Stars_come_one_after_the_other_and_count_once_they_are_grown()
    {
        ControllerAstronavi game = Begin();
        for (int points = 1; points <= 3; points++)
        {
            table.Until(() => game.stella.ActiveSelf);
            game.astronaveRosso.rigid.Position = game.stella.Transform.Position2;
            // Half of the growing time has passed with the ship on the star, and it must not have
            // counted yet.
            table.Wait(game.velocitaEntrata / 2);
            Assert.Equal(points - 1, game.punteggioRosso);
            table.Until(() =>
            {
                game.astronaveRosso.rigid.Position = game.stella.Transform.Position2;
                return game.punteggioRosso == points;
            });
            game.astronaveRosso.rigid.Position = new(5, 9);
            // Waits for the old star to go, or the next round would take it for the new one.
            table.Until(() => !game.stella.ActiveSelf);
        }
    }

    [Theory]
    [InlineData(.2f, .5f, 1, 0)]
    [InlineData(.5f, .2f, 0, 1)]
    public void Of_two_who_wait_where_a_star_appears_the_nearer_one_has_it(float red, float blue, int redPoints, int bluePoints)
    {
        ControllerAstronavi game = Begin();
        table.Until(() =>
        {
            Vector2 star = game.stella.Transform.Position2;
            (game.astronaveRosso.rigid.Position, game.astronaveBlu.rigid.Position) = (star - new Vector2(red, 0), star + new Vector2(blue, 0));
            return game.punteggioRosso + game.punteggioBlu > 0;
        });
        Assert.Equal((redPoints, bluePoints), (game.punteggioRosso, game.punteggioBlu));
    }

    [Fact]
    public void A_finger_that_is_taken_away_stops_the_engine()
    {
        ControllerAstronavi game = Begin();
        Finger finger = table.Press(new(0, -5));
        table.World.Input.Move(finger, table.OnScreen(new(3, -5)));
        // The engine must run and have a direction first, or the check after the cancel would
        // prove nothing.
        table.Until(() => game.astronaveRosso.motoreAcceso && game.astronaveRosso.direzione != Vector2.Zero);
        table.World.Input.Cancel(finger);
        table.Wait(.1f);
        Assert.Equal((false, Vector2.Zero), (game.astronaveRosso.motoreAcceso, game.astronaveRosso.direzione));
    }

    [Fact]
    public void The_black_hole_pulls_only_while_it_is_there()
    {
        ControllerAstronavi game = Begin();
        Assert.Equal(0, Pulled());
        table.Until(() => game.bucoNero.ActiveSelf);
        // Gives the hole its full growing time and a little more before its pull is measured.
        table.Wait(game.velocitaEntrata + .1f);
        Assert.True(Pulled() > .1f);
        table.Until(() => !game.bucoNero.ActiveSelf);
        Assert.Equal(0, Pulled());

        // Puts the ship at rest 1.8 to the right of limiteBox1 and returns how far it was drawn
        // left in .2 seconds; 0 means no pull.
        float Pulled()
        {
            Vector2 beside = game.limiteBox1 + new Vector2(1.8f, 0);
            game.astronaveRosso.rigid.Position = beside;
            game.astronaveRosso.rigid.Velocity = Vector2.Zero;
            table.Wait(.2f);
            return beside.X - game.astronaveRosso.Transform.Position.X;
        }
    }

    private ControllerAstronavi Begin()
    {
        ControllerAstronavi game = table.Open<ControllerAstronavi>();
        table.Until(() => game.canTap);
        return game;
    }
}
