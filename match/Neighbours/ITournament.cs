namespace Harrowmint.Doravix;

/// <summary>Several games in a row, played one after the other.</summary>
public interface ITournament
{
    bool isPlayingTournament { get; }

    /// <summary>Who won the present game. A draw is not told: the game comes again.</summary>
    void Score(Giocatore giocatore);

    /// <summary>A game is over and the menus may show again.</summary>
    void ReturnToLobby();

    /// <summary>Asks whether to give up, and runs the action if so.</summary>
    void OpenAbortScreen(Action abortCallback);
}
