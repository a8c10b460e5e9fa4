using System.Collections;
using Doravix.Engine;
using Doravix.Games;
using Doravix.Lab.Playing;
using Harrowmint.Doravix.Tournaments;

namespace Doravix.Lab.Gallery;

/// <summary>A tournament without its games: the lobby, then every four seconds another win, the question whether to stop, and the champion.</summary>
internal sealed class TournamentPage : IGalleryPage
{
    private const float Seconds = 4;

    public string Name => "tournament";

    public void Build(World world)
    {
        Controller hub = HubAlone.Open(GameCollection.All);
        hub.Run(Show(hub.GameObject.Need<Tournament>()));
    }

    private static IEnumerator Show(Tournament tournament)
    {
        Giocatore[] winners = [Giocatore.ROSSO, Giocatore.BLU, Giocatore.BLU, Giocatore.ROSSO, Giocatore.ROSSO];
        tournament.OpenFromBar();
        yield return Wait.RealSeconds(Seconds);
        tournament.SetPlayerVsPlayer();
        foreach (Giocatore winner in winners)
        {
            yield return Wait.RealSeconds(Seconds);
            tournament.Score(winner);
            tournament.ReturnToLobby();
        }
    }
}
