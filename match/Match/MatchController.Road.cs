using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared;
using Harrowmint.Shared.NPlayers;
using Harrowmint.Shared.Osmerith;
using Harrowmint.Shared.Trackings;
using Harrowmint.Shared.View;

namespace Harrowmint.Doravix;

// The road of one match: load, play, end, close. Its waits take real time, so that no game can hold it up by stopping the clock.
public partial class MatchController
{
    private const float CoverSeconds = .2f, RestSeconds = .3f;
    private double playStartedAt, enteredMenuAt;
    private IDisposable? inputBlock;

    public MatchPhase phase { get; private set; }

    /// <summary>The match is decided: it cannot be left any more.</summary>
    public bool vinto
    {
        get;
        set
        {
            // The results are big: they are drawn while the last point still sinks in.
            if (value && !field)
            {
                victoryScreen.Prepare(CPU);
                StopCooldown();
            }
            field = value;
        }
    }

    /// <summary>How the last match ended; null while it runs and if somebody left.</summary>
    public GameFinishedState? outcome { get; private set; }

    /// <summary>Who won the last match, if somebody did.</summary>
    public Giocatore? winner { get; private set; }

    /// <summary>Wins since the program started.</summary>
    public int redWinsCount { get; private set; }
    public int blueWinsCount { get; private set; }

    /// <summary>Raised when a game has been taken apart.</summary>
    public EventoWrapped callbackScenaChiusa { get; } = new();

    private Gioco Gioco => giocoSelezionato ?? throw new InvalidOperationException("No game is chosen.");
    private string PlayType => playingOnlineMode ? "OnlineMode" : CPU ? "SinglePlayer" : "MultiPlayer";
    private string TrackedDifficulty => CPU ? impostazioneDifficolta.ToString() : "";
    private float PlayTime => (float)(ActiveTime - playStartedAt);

    /// <summary>Seconds that people have spent with the program; none pass while it rests in the background.</summary>
    private double ActiveTime => SessionTracking.instance?.activeSecondsSinceStartup ?? World.Clock.UnscaledTime;

    /// <summary>People see the menus from now on; how long they look is told with the next match.</summary>
    protected void EnterMenus() => enteredMenuAt = ActiveTime;

    /// <summary>Plays the chosen game in the chosen way.</summary>
    public void AttivaScenaSelezionata() => Run(ActivateSelectedSceneCo());

    /// <summary>Ends a match between two, once. Nobody as the winner is a draw.</summary>
    public void Vittoria(Giocatore? giocatore)
    {
        if (phase == MatchPhase.Ending) Log.Error($"Duplicate Vittoria({giocatore}) from game {Gioco.id}");
        if (phase != MatchPhase.Playing) return;
        winner = giocatore;
        Finish(giocatore is null ? GameFinishedState.TIE : giocatore == Giocatore.BLU && CPU ? GameFinishedState.BOT_WIN : GameFinishedState.PLAYER_WIN);
    }

    /// <summary>Ends a game for one, once.</summary>
    public void GameFinishedSingle(GameFinishedState gameFinishedState)
    {
        if (phase == MatchPhase.Ending) Log.Error($"Duplicate GameFinishedSingle({gameFinishedState}) from game {Gioco.id}");
        if (phase != MatchPhase.Playing) return;
        winner = gameFinishedState == GameFinishedState.SINGLE_WIN ? Giocatore.ROSSO : null;
        Finish(gameFinishedState);
    }

    /// <summary>Somebody wants to leave the running game.</summary>
    public void ChiudiScena()
    {
        Log.Info("Home button pressed");
        if (vinto || phase != MatchPhase.Playing) return;
        if (tournament is { isPlayingTournament: true }) tournament.OpenAbortScreen(LeaveCurrentGame);
        else LeaveCurrentGame();
    }

    public void LeaveCurrentGame()
    {
        if (phase != MatchPhase.Playing) return;
        tracking?.TrackLevelQuit(Gioco.id, PlayType, TrackedDifficulty, PlayTime);
        Run(CloseSceneCo(canShowAd: true));
    }

    private void Finish(GameFinishedState stato)
    {
        (phase, vinto, outcome) = (MatchPhase.Ending, true, stato);
        Overlay.Pages.CloseAll();
        Run(FinishCo(stato));
    }

    private IEnumerator ActivateSelectedSceneCo()
    {
        Gioco gioco = Gioco;
        (phase, vinto, outcome, winner) = (MatchPhase.Loading, false, null, null);
        playStartedAt = ActiveTime;
        World.Service<Facing>().Settle(World.Input);
        MusicManager.Instance.Stop(1);
        AttivaLoader();
        tracking?.TrackLevelBegin(gioco.id, PlayType, TrackedDifficulty, (float)(playStartedAt - enteredMenuAt));
        Log.Info($"Starting game {gioco.id}");
        yield return Wait.RealSeconds(CoverSeconds);

        menu?.Hide();
        View.scores.Reset();
        Overlay.Open(gioco, CPU);
        // Whatever the game leaves lying about belongs to its scene and ends with it.
        World.Scene = gioco.id;
        World.Input.OnlySeat = CPU || gioco.isSingle ? Seat.Red : Seat.None;
        World.Input.KeysBelongToSeats = !gioco.isSingle;
        if (!Crea(gioco))
        {
            yield return CloseSceneCo(canShowAd: false);
            yield break;
        }
        phase = MatchPhase.Playing;
        DisattivaLoader();
        if (gioco.musica is { } musica) MusicManager.Instance.Play(musica.Name, 1);
        // By then everything has started, and the countdown gives time to draw what only comes later.
        yield return null;
        if (!scenaAttiva.Exists()) yield break;
        World.Pictures.Warm(scenaAttiva);
        foreach (Sound sound in GameSounds.Of(gioco)) World.Audio.Prepare(sound);
    }

    private IEnumerator FinishCo(GameFinishedState stato)
    {
        Gioco gioco = Gioco;
        ChiudiTurni();
        StopTurnTimer();
        MusicManager.Instance.Stop(.3f);
        if (winner is { } giocatore) tournament?.Score(giocatore);
        if (!gioco.skipWinAnimation) ShowResult(stato, gioco.supportsOnlineMode && playingOnlineMode);
        // A game for one that shows its end itself has done so already.
        bool hasShown = gioco.skipWinAnimation && stato >= GameFinishedState.SINGLE_WIN;
        if (!hasShown) yield return victoryScreen.GetScreenDuration(playingOnlineMode);

        tracking?.TrackLevelFinished(gioco.id, PlayType, TrackedDifficulty, PlayTime, stato.ToString().ToLowerInvariant());
        bool rates = stato is GameFinishedState.PLAYER_WIN or GameFinishedState.SINGLE_WIN && menu?.TriggerRating() == true;
        yield return CloseSceneCo(canShowAd: !rates);
        if (stato == GameFinishedState.SINGLE_WIN && gioco.showMenuNextLevel) menu?.OpenNextLevel(gioco);
        if (rates) menu?.OpenRating();
    }

    private void ShowResult(GameFinishedState stato, bool isOnline)
    {
        bool isLost = stato is GameFinishedState.BOT_WIN or GameFinishedState.SINGLE_LOSE or GameFinishedState.SINGLE_GAME_OVER;
        (stato == GameFinishedState.TIE ? Sounds.Draw : isLost ? Sounds.Defeat : Sounds.Victory).Play();
        if (winner == Giocatore.ROSSO) redWinsCount++;
        if (winner == Giocatore.BLU) blueWinsCount++;
        // Engines, reels and winds of the game would go on under it.
        foreach (AudioSource source in scenaAttiva!.AllInChildren<AudioSource>())
            if (source.Loop) source.Stop();
        victoryScreen.Activate(winner, isOnline);
    }

    private bool Crea(Gioco gioco)
    {
        if (gioco.template is { } template) World.Templates.Register(gioco.id, template);
        string? name = new[] { gioco.id, "Scene/" + gioco.id }.FirstOrDefault(World.Templates.Has);
        if (name is null)
        {
            Log.Error($"Game cannot be loaded: {gioco.id}");
            return false;
        }
        try
        {
            scenaAttiva = World.Templates.Create(name);
            return true;
        }
        catch (Exception fault)
        {
            Log.Exception(fault);
            return false;
        }
    }

    private IEnumerator CloseSceneCo(bool canShowAd)
    {
        phase = MatchPhase.Closing;
        Log.Info("Closing scene");
        ads?.DestroyBannerAd();
        ChiudiTurni();
        StopCooldown();
        AttivaLoader();
        // What the game plays goes out behind the curtain, while the menu's music comes in.
        if (menu is null) MusicManager.Instance.Stop(CoverSeconds);
        else MusicManager.Instance.Play(Music.MainMenu.Name, 1);
        if (scenaAttiva.Exists())
            foreach (AudioSource source in scenaAttiva.AllInChildren<AudioSource>()) VelmaroTween.Audio(source, 0, CoverSeconds).SetIgnoreTimeScale(true);
        yield return Wait.RealSeconds(CoverSeconds);
        Overlay.Pages.CloseAll();
        victoryScreen.Deactivate();

        StopTurnTimer();
        if (VFXManager.IsCreato) VFXManager.Instance.ResettaEsplosioni();
        ButtonExtension.RestoreAllButtons();
        World.Unload(World.Scene);
        (World.Scene, scenaAttiva) = ("", null);
        // The game's parts get their last word at the end of this frame.
        yield return null;
        World.ResetAfterGame();
        // The reset has let everybody's input in.
        inputBlock = World.Input.Block();
        Overlay.Close();
        GC.Collect();
        vinto = false;
        callbackScenaChiusa.Invoke();
        menu?.Show();
        yield return Wait.RealSeconds(RestSeconds);
        if (ads is not null) yield return ads.TryShowAdCo(canShowAd);
        phase = MatchPhase.None;
        EnterMenus();
        Log.Info("Closing scene finished");
        // The curtain opens on the tournament, not on the list under it.
        tournament?.ReturnToLobby();
        World.Input.AwaitRest();
        DisattivaLoader();
    }
}
