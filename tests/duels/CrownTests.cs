/*
 * Plays crown matches headless: a test opens a controller on the MatchTable, drops figures at
 * chosen places and steps the world until a condition holds. Begin returns once canTap is true, so
 * the tests that place figures start in a running match, and Put skips the walking. The seam test
 * opens the game itself, because it looks at the moments before canTap.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.KingYard;

namespace Doravix.Games.Duels.Tests;

public sealed class CrownTests
{
    private readonly MatchTable table = new(CrownGame.Gioco);

    [Fact]
    public void The_crown_gives_points_and_changes_heads_by_a_collision()
    {
        ControllerKingYard game = Begin();
        (GiocatoreKingYard red, GiocatoreKingYard blue) = (game.giocatoreRosso, game.giocatoreBlu);
        Put(red, game.corona.Transform.Position2);
        table.Until(() => red.hasCorona);
        // Red walks off with nobody near, so the two points can only come from wearing the crown.
        Put(red, new(0, -9));
        table.Until(() => game.punteggioRosso == 2);
        // One unit apart is close enough for the bodies to collide, which hands the crown over and
        // hurts red, the loser, but not blue.
        Put(blue, red.Transform.Position2 + new Vector2(1, 0));
        table.Until(() => blue.hasCorona);
        Assert.Equal((false, true, false), (red.hasCorona, red.isPrendendoDanno, blue.isPrendendoDanno));
        // Not back at once.
        Put(red, blue.Transform.Position2 + new Vector2(1, 0));
        table.Wait(.5f);
        Assert.True(blue.hasCorona);
    }

    [Fact]
    public void Mud_slows_and_a_drink_cures()
    {
        ControllerKingYard game = Begin();
        GiocatoreKingYard red = game.giocatoreRosso;
        Put(red, game.mud[0].Place);
        // A factor of 1 is normal speed: mud takes it below, and the drink has to lift it above
        // rather than just back to 1.
        table.Until(() => red.personaggio.modificatoreVelocita < 1);
        table.Until(() => game.isEnergyDrinkAttivo);
        Put(red, game.energyDrink.Transform.Position2);
        table.Until(() => red.personaggio.modificatoreVelocita > 1);
        Assert.False(game.isEnergyDrinkAttivo);
    }

    [Theory]
    [InlineData(-10, 3.4f, -4, 3.4f)]
    [InlineData(3.4f, 10, 3.4f, 5.5f)]
    [InlineData(-4.4f, 12, -4, 7)]
    public void The_bot_finds_its_way_round_what_stands_between(float fromX, float fromY, float toX, float toY)
    {
        ControllerKingYard game = Begin(Difficolta.Hard);
        // The mower is off and the drink is far below the garden, so neither can disturb the bot's
        // run.
        game.tagliaErba.GameObject.SetActive(false);
        game.energyDrink.Transform.Position2 = new(0, -50);
        Put(game.giocatoreRosso, new(toX, toY));
        Put(game.giocatoreBlu, new(fromX, fromY));
        game.giocatoreRosso.PrendiCorona();
        // Run tells whether the crown was taken within 6 seconds, so a failure can name the spot
        // where the bot got stuck.
        Assert.True(HeadlessHost.Run(table.World, () => game.giocatoreBlu.hasCorona, 6), $"It is still at {game.giocatoreBlu.Transform.Position2}.");
    }

    [Fact]
    public void The_line_between_the_views_grows_at_the_start()
    {
        ControllerKingYard game = table.Open<ControllerKingYard>();
        table.Wait(.1f);
        Assert.Equal(0, game.giocatoreRosso.half.Seam!.Transform.LocalScale.Y);
        table.Until(() => game.canTap);
        table.Wait(.6f);
        Assert.Equal(1, game.giocatoreRosso.half.Seam!.Transform.LocalScale.Y, .001f);
    }

    [Fact]
    public void Each_view_follows_its_figure_and_stays_in_the_garden()
    {
        ControllerKingYard game = Begin();
        Put(game.giocatoreRosso, new(4, 2));
        Put(game.giocatoreBlu, new(-10, 12));
        table.Wait(1.5f);
        (Camera red, Camera blue) = (game.giocatoreRosso.half.View!, game.giocatoreBlu.half.View!);
        Assert.True(Vector2.Distance(red.Transform.Position2, new(4, 2)) < .5f);
        // The figure stands at (-10, 12), yet the view may end only 1 to 2 units beyond it on
        // either side, so it has stopped at the border instead of centring on the figure.
        Assert.InRange(blue.VisibleArea.Max.Y, 13, 14);
        Assert.InRange(blue.VisibleArea.Min.X, -12, -11);
    }

    private static void Put(GiocatoreKingYard who, Vector2 place) => who.personaggio.myRigid.Position = place;

    private ControllerKingYard Begin(Difficolta? against = null)
    {
        ControllerKingYard game = table.Open<ControllerKingYard>(against);
        table.Until(() => game.canTap);
        return game;
    }
}
