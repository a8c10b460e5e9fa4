using Harrowmint.Doravix;

namespace Doravix.Match.Tests;

/// <summary>A tournament that only remembers what the match asked of it.</summary>
internal sealed class TournamentLog : ITournament
{
    public int Questions { get; private set; }
    public bool isPlayingTournament => true;

    public void OpenAbortScreen(Action abortCallback) => Questions++;
    public void Score(Giocatore giocatore) { }
    public void ReturnToLobby() { }
}
