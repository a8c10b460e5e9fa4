using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Sumo;
using Harrowmint.Shared.Utils;

namespace Doravix.Games.Physics.Tests;

public sealed class SumoTests
{
    private const float Outside = 7;
    private readonly World world = new(1);
    private readonly Controller hub;
    private readonly ControllerSumo game;

    public SumoTests()
    {
        ThreadUtil.Initialize();
        hub = HubTemplate.Create();
        hub.giocoSelezionato = SumoGame.Gioco;
        hub.GiocoPlayerVSPlayer();
        Until(() => hub.cooldown.isPlaying);
        game = hub.scenaAttiva!.Need<ControllerSumo>();
    }

    [Fact]
    public void Pushes_count_from_GO_on()
    {
        game.sumokaRosso.Avanza();
        world.Step();
        Assert.Equal(0, game.sumokaRosso.myRigidbody.Velocity.Y);
        Until(() => game.canTap);
        game.sumokaRosso.Avanza();
        world.Step();
        Assert.True(game.sumokaRosso.myRigidbody.Velocity.Y > 0);
    }

    [Fact]
    public void Three_bouts_win_and_red_has_the_benefit_of_the_doubt()
    {
        for (int bout = 1; bout <= 3; bout++)
        {
            Until(() => game.canTap);
            game.sumokaBlu.myRigidbody.Position = new Vector2(0, Outside);
            game.sumokaRosso.myRigidbody.Position = new Vector2(0, -Outside);
            Until(() => !game.canTap);
            Assert.Equal((bout, 0), (game.punteggioRosso, game.punteggioBlu));
        }
        Until(() => hub.esito is not null);
        Assert.Equal(Giocatore.ROSSO, hub.vincitore);
    }

    /// <summary>The sand hardly holds any more after such a time, and whoever is thrown out slides far.</summary>
    [Fact]
    public void After_a_long_bout_too_both_begin_at_their_places()
    {
        Until(() => game.canTap);
        Vector2 red = game.sumokaRosso.myRigidbody.Position, blue = game.sumokaBlu.myRigidbody.Position;
        HeadlessHost.Run(world, 30);
        while (game.canTap)
        {
            game.sumokaRosso.Avanza();
            HeadlessHost.Run(world, .15);
        }
        Until(() => game.canTap);
        Assert.Equal(red.Y, game.sumokaRosso.myRigidbody.Position.Y, .2f);
        Assert.Equal(blue.Y, game.sumokaBlu.myRigidbody.Position.Y, .2f);
    }

    private void Until(Func<bool> condition) => Assert.True(HeadlessHost.Run(world, condition, 20));
}
