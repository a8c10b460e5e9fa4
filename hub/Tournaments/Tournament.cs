using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Shared;
using Harrowmint.Shared.NPlayers;

namespace Harrowmint.Doravix.Tournaments;

/// <summary>Several games in a row, drawn from the list. The hub plays each of them as usual; in between, the score is shown.</summary>
public sealed class Tournament : HubPart, ITournament
{
    private TournamentStart startScreen = null!;
    private MenuSelettoreDifficolta difficultyScreen = null!;
    private TournamentInterval interScreen = null!;
    private TournamentResult resultScreen = null!;
    private TournamentAbort? abortScreen;

    /// <summary>Odd, so that somebody wins.</summary>
    public int numberOfGames { get; init; } = 5;

    /// <summary>Who won each game so far, by its id.</summary>
    public Dictionary<string, Giocatore> score { get; private set; } = [];

    /// <summary>In the order of play.</summary>
    public IReadOnlyList<Gioco> chosenGames { get; private set; } = [];
    public Difficolta difficulty { get; private set; } = Difficolta.Medium;
    public bool againstCPU { get; private set; }
    public bool isPlayingTournament { get; private set; }

    public override Glyph? BarSign => Glyph.Trophy;
    private IEnumerable<MenuInterfaccia> Screens => [startScreen, difficultyScreen, interScreen, resultScreen];

    public override void BuildMenus(UiBox pages)
    {
        startScreen = TournamentStart.Build(pages, this);
        difficultyScreen = DifficultyTemplate.Build(pages, UpdateDifficulty);
        interScreen = TournamentInterval.Build(pages, this);
        resultScreen = TournamentResult.Build(pages, this);
    }

    public override void OpenFromBar() => EnableStartScreen(true);

    public void EnableStartScreen(bool state)
    {
        isPlayingTournament = false;
        if (state) Open(startScreen);
        else startScreen.Esci();
    }

    public void SetPlayerVsPlayer()
    {
        ResetTournament(vsCPU: false);
        UpdateIntervalScreen();
    }

    public void SetPlayerVsCPU() => difficultyScreen.Entra();

    /// <summary>The bot's strength is chosen: a tournament against it begins.</summary>
    public void UpdateDifficulty(Difficolta chosen)
    {
        ResetTournament(vsCPU: true);
        difficulty = chosen;
        UpdateIntervalScreen();
    }

    public void BackFromInterval()
    {
        if (score.Count > 0)
        {
            OpenAbortScreen(null);
            return;
        }
        EnableStartScreen(true);
    }

    public void PlayNextGame()
    {
        if (Next("PlayNextGame()") is not { } game) return;
        interScreen.UpdateWithoutAnimating(GetRealScore());
        Hub.SelezionaScena(game);
        if (againstCPU) Hub.GiocoPlayerVSCPU(difficulty);
        else Hub.GiocoPlayerVSPlayer();
    }

    public void Score(Giocatore giocatore)
    {
        if (!isPlayingTournament) return;
        Log.Info($"Just finished game {GetGameIndex()}, winner is {giocatore}");
        if (Next("Score(Giocatore)") is { } game) score[game.id] = giocatore;
    }

    public void ReturnToLobby()
    {
        if (!isPlayingTournament) return;
        if (GetGameIndex() == 0) Log.Info($"Starting tournament with games {GetChosenGameNames()}'.");
        if (GetGameIndex() < chosenGames.Count) UpdateIntervalScreen(isAgain: Hub.outcome == GameFinishedState.TIE);
        else
        {
            resultScreen.UpdateResult(GetRealScore());
            Open(resultScreen);
        }
    }

    void ITournament.OpenAbortScreen(Action abortCallback) => OpenAbortScreen(abortCallback);

    /// <param name="abortCallback">What else ends with the tournament, such as the running game.</param>
    public void OpenAbortScreen(Action? abortCallback)
    {
        if (!abortScreen.Exists()) abortScreen = TournamentAbort.Open(Hub, this, abortCallback);
    }

    public void AbortTournament()
    {
        isPlayingTournament = false;
        foreach (MenuInterfaccia screen in Screens) screen.Esci();
    }

    public void ReturnToMainMenu() => AbortTournament();

    /// <summary>The number of games that are decided.</summary>
    public int GetGameIndex() => chosenGames.TakeWhile(game => score.ContainsKey(game.id)).Count();

    /// <summary>The winners so far, in the order of play.</summary>
    public IReadOnlyList<Giocatore> GetRealScore() => [.. chosenGames.Take(GetGameIndex()).Select(game => score[game.id])];

    protected override void Created() => Hub.tournament = this;

    private void ResetTournament(bool vsCPU)
    {
        (isPlayingTournament, againstCPU, score, chosenGames) = (true, vsCPU, [], GetGameList());
        interScreen.ResetScore();
    }

    /// <param name="isAgain">Nobody has won the last game, so it is the next one too.</param>
    private void UpdateIntervalScreen(bool isAgain = false)
    {
        if (Next("UpdateIntervalScreen()") is null) return;
        interScreen.UpdateDescription(chosenGames, GetGameIndex(), GetRealScore(), isAgain);
        Open(interScreen);
    }

    /// <summary>Too few games are played again in the same order.</summary>
    private IReadOnlyList<Gioco> GetGameList()
    {
        Gioco[] games = [.. ControllerMenu.Instance!.container.gameButtons.Select(card => card.gioco).Where(game => game is { excludeFromTournament: false, isSingle: false })];
        World.Random.Shuffle(games);
        return games.Length == 0 ? [] : [.. Enumerable.Range(0, numberOfGames).Select(i => games[i % games.Length])];
    }

    private string GetChosenGameNames() => string.Join(", ", chosenGames.Select(game => game.id));

    /// <summary>One screen takes the place of another, without the list between them.</summary>
    private void Open(MenuInterfaccia screen) => screen.Entra(() =>
    {
        foreach (MenuInterfaccia other in Screens)
            if (other != screen) other.Esci();
    });

    /// <summary>The game whose turn it is. If there is none, something went wrong, and the tournament ends.</summary>
    private Gioco? Next(string caller)
    {
        int index = GetGameIndex();
        if (index < chosenGames.Count) return chosenGames[index];
        Log.Error($"""
            Tournament forced to quit from {caller}\n
                        Number of games: {chosenGames.Count}\n
                        Game Index: {index}\n
                        Games: {GetChosenGameNames()}\n
                        Current Score: {string.Concat(GetRealScore().Select(winner => $"{winner} "))}
            """);
        AbortTournament();
        if (abortScreen.Exists()) abortScreen.Abort();
        return null;
    }
}
