using Doravix.Engine;
using Doravix.Games;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Menus;

namespace Doravix.Hub.Tests;

public sealed class AfterMatchTests
{
    /// <summary>Neither the next match nor the way out of the program, nor do they answer what is asked then, until the key has rested.</summary>
    [Theory]
    [InlineData(Key.Space, false)]
    [InlineData(Key.Enter, false)]
    [InlineData(Key.Escape, false)]
    [InlineData(Key.Space, true)]
    [InlineData(Key.Escape, true)]
    public void Keys_hammered_past_the_end_of_a_match_open_and_close_nothing(Key key, bool isAsked)
    {
        var world = new World(1);
        if (isAsked)
        {
            // The second win of the second session brings a question.
            world.Preferences.SetInt("SessionTracking.sessionsCount", 1);
            world.Preferences.SetInt("RateApp.lastTriggerInSession", 2);
            world.Preferences.SetInt("RateApp.triggersInSessionCount", 1);
        }
        Controller hub = Hub.Open(world);
        hub.giocoSelezionato = GameCollection.All.First(game => game.id == "13_SUMO");
        hub.GiocoPlayerVSCPU(Difficolta.Easy);
        Assert.True(HeadlessHost.Run(world, () => hub.phase == MatchPhase.Playing, 5));
        hub.Vittoria(Giocatore.ROSSO);
        for (int i = 0; i < 40; i++)
        {
            Strike(key);
            Assert.True(hub.phase != MatchPhase.Loading && ControllerMenu.Instance!.menuAperto is null or MenuRateAppV4 && !ControllerMenu.Instance.IsToastUscitaAttivo());
        }
        Assert.Equal((MatchPhase.None, isAsked), (hub.phase, ControllerMenu.Instance!.menuAperto is not null));

        HeadlessHost.Run(world, .4);
        Strike(Key.Space);
        Assert.Equal(isAsked, ControllerMenu.Instance.menuAperto is null);
        world.Close();

        void Strike(Key key) => world.Strike(key, .08f, .15f);
    }
}
