using Doravix.Engine;
using Doravix.Games;
using Harrowmint.Doravix;

namespace Doravix.Hub.Tests;

public sealed class AfterMatchTests
{
    /// <summary>Neither the next match nor the way out of the program, until the key has rested.</summary>
    [Theory]
    [InlineData(Key.Space)]
    [InlineData(Key.Enter)]
    [InlineData(Key.Escape)]
    public void Keys_hammered_past_the_end_of_a_match_open_nothing(Key key)
    {
        var world = new World(1);
        Controller hub = Hub.Open(world);
        hub.giocoSelezionato = GameCollection.All.First(game => game.id == "13_SUMO");
        hub.GiocoPlayerVSCPU(Difficolta.Easy);
        Assert.True(HeadlessHost.Run(world, () => hub.phase == MatchPhase.Playing, 5));
        hub.Vittoria(Giocatore.ROSSO);
        for (int i = 0; i < 40; i++)
        {
            Strike(key);
            Assert.True(hub.phase != MatchPhase.Loading && ControllerMenu.Instance!.menuAperto is null && !ControllerMenu.Instance.IsToastUscitaAttivo());
        }
        Assert.Equal(MatchPhase.None, hub.phase);

        HeadlessHost.Run(world, .4);
        Strike(Key.Space);
        Assert.NotNull(ControllerMenu.Instance!.menuAperto);
        world.Close();

        void Strike(Key key)
        {
            world.Input.Press(key);
            HeadlessHost.Run(world, .08);
            world.Input.Release(key);
            HeadlessHost.Run(world, .1);
        }
    }
}
