/*
 * Checks that traffic leaves a way through and that hits, falls and ties of the two cars are
 * judged rightly. The first tests call TrafficGap.Remains with hand-made vehicles; a later one
 * applies the same check to the obstacles of a running game. The others start a match through
 * Begin, damage or displace the cars directly, and wait for the game's reaction.
 */
using Harrowmint.Doravix.Traffico;

namespace Doravix.Games.Duels.Tests;

public sealed class TrafficTests
{
    private readonly MatchTable table = new(TrafficGame.Gioco);

    [Theory]
    [InlineData("three abreast leave the fourth lane", true, 0, 0, 0, float.NaN)]
    [InlineData("four abreast bar the road", false, 0, 0, 0, 0)]
    [InlineData("a staircase without room between its steps bars it too", false, 0, 4, 8, 12)]
    [InlineData("a staircase with one wide step does not", true, 0, 4, 11, 15)]
    public void The_road_is_barred_by_a_chain_from_verge_to_verge(string _, bool isOpen, float a, float b, float c, float d)
    {
        // The index in the array is the lane, and NaN leaves that lane empty. Vehicles are 3 long
        // and 2 is the room needed: steps of 4 leave a gap of only 1 and bar the road, while the
        // step from 4 to 11 leaves 4 and opens it.
        Vehicle[] vehicles = [.. new[] { a, b, c, d }.Select((x, lane) => new Vehicle(new(x, lane), 3, 1)).Where(each => !float.IsNaN(each.Place.X))];
        Assert.Equal(isOpen, TrafficGap.Remains(vehicles, [0, 1, 2, 3], 2, 30));
    }

    [Fact]
    public void A_faster_vehicle_that_would_close_the_road_later_is_noticed()
    {
        // The third vehicle is 12 behind and gains .5 per unit of time, so it draws level after
        // 24, when the slower two have reached 12. That lies within the limit of 30 but beyond 6,
        // so only the first call counts the road as closed.
        Vehicle[] vehicles = [new(new(0, 0), 3, .5f), new(new(0, 1), 3, .5f), new(new(-12, 2), 3, 1)];
        Assert.False(TrafficGap.Remains(vehicles, [0, 1, 2], 2, 30));
        Assert.True(TrafficGap.Remains(vehicles, [0, 1, 2], 2, 6));
    }

    [Fact]
    public void Traffic_keeps_coming_and_never_closes_the_road()
    {
        ControllerTraffico game = Begin();
        game.velocitaCorsa = game.maxRunSpeed;
        float[] lanes = [.. game.ostacoli.Select(each => each.Transform.Position.Y).Distinct().Order()];
        // The cars are switched off so that no crash can end the run during its 60 seconds.
        foreach (MacchininaTraffico car in game.macchinine) car.GameObject.SetActive(false);
        for (int i = 0; i < 120; i++)
        {
            table.Wait(.5f);
            Vehicle[] now = [.. game.ostacoli.Where(each => each.attivo).Select(each => each.Vehicle)];
            // The room asked for is .5 less than the game's own roomToPass, which leaves some
            // tolerance.
            Assert.True(TrafficGap.Remains(now, lanes, game.roomToPass - .5f, game.sogliaResetOstacoli));
            // The first 20 looks, about ten seconds, may find the road nearly empty.
            Assert.True(i < 20 || now.Length >= 2);
        }
    }

    [Fact]
    public void The_third_hit_destroys_a_car_and_the_protection_ignores_what_comes_at_once()
    {
        ControllerTraffico game = Begin();
        MacchininaTraffico red = game.Of(Giocatore.ROSSO);
        red.Danno();
        Assert.True(red.invincibile);
        // The second hit has to wait for the protection to end, or it would not bring vite down to
        // 0.
        table.Until(() => !red.invincibile);
        red.Danno();
        Assert.Equal(0, red.vite);
        red.Esplodi();
        table.Wait(.02f);
        Assert.True(game.velocitaCorsa == 0 && !game.canTap);
        table.Until(() => game.vinto);
    }

    [Fact]
    public void Whoever_is_lost_first_has_lost()
    {
        ControllerTraffico game = Begin();
        game.Of(Giocatore.BLU).myRigid.Position = new(0, 6);
        // Blue must already be falling before red explodes; the late explosion is then refused.
        table.Until(() => game.Of(Giocatore.BLU).isCadendo);
        game.Of(Giocatore.ROSSO).Esplodi();
        Assert.False(game.Of(Giocatore.ROSSO).isEsplodendo);
    }

    [Fact]
    public void Two_who_leave_the_road_in_the_same_step_drive_on()
    {
        // Both bodies are moved before time runs again, so both cars are found off the road in the
        // same step and neither is lost first.
        ControllerTraffico game = Begin();
        (game.Of(Giocatore.ROSSO).myRigid.Position, game.Of(Giocatore.BLU).myRigid.Position) = (new(0, -6), new(0, 6));
        table.Until(() => table.Match.cooldown.isTie);
        table.Wait(.5f);
        Assert.True(game.canTap && game.macchinine.All(car => !car.isCadendo && MathF.Abs(car.Transform.Position.Y) < 5));
    }

    private ControllerTraffico Begin()
    {
        ControllerTraffico game = table.Open<ControllerTraffico>();
        table.Until(() => game.canTap);
        return game;
    }
}
