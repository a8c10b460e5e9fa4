using System.Collections;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Menus;
using Harrowmint.Doravix.Models;
using Harrowmint.Shared;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Trackings;
using Harrowmint.Shared.Utils;

/// <summary>The hub: the program around the matches, from its start to the choice of a game, and whenever people come back to it.</summary>
public sealed class Controller : MatchController
{
    /// <summary>Preference that counts the starts of the program.</summary>
    public const string STARTS_PREF = "accensioni";

    private const int LoadingOrder = 900;

    private int previousSessionCountOnEnterGame;
    private Loader? loading;
    private IDisposable? loadingBlock;

    public static new Controller? Instance => (Controller?)MatchController.Instance;

    private IHubMenus? Menus => (IHubMenus?)menu;

    /// <summary>Starts of the program, this one included.</summary>
    public int accensioni { get; private set; }

    /// <summary>Brings the hub to life, when everything it needs is there. Nobody can press anything before it ends.</summary>
    public IEnumerator InitializeCo()
    {
        accensioni = World.Preferences.GetInt(STARTS_PREF);
        OnEnterGame();
        MusicManager.Instance.ImpostaVolumeMassimo(volumeMusica);
        if (menu is not null) MusicManager.Instance.Play(Music.MainMenu.Name, 1);
        accensioni++;
        World.Preferences.SetInt(STARTS_PREF, accensioni);
        World.Preferences.Flush();
        if (RemoteConfigModel.instance.isAppVersionExpired)
        {
            Log.Error($"App version expired: {World.Service<AppInfo>().Version}");
            DisattivaLoader();
            Menus?.OpenUpdateRequired();
            yield break;
        }
        UpdateFavoriteGames();
        DisattivaLoader();
        EnterMenus();
        // A part may add others to the hub.
        foreach (HubPart part in HubParts.Of(this).ToArray()) part.Begin(accensioni);
    }

    /// <summary>A game was chosen from the list or by the tournament.</summary>
    public void SelezionaScena(Gioco gioco)
    {
        giocoSelezionato = gioco;
        OpenMenuPlayMode();
    }

    public void OpenMenuPlayMode()
    {
        if (tournament is not { isPlayingTournament: true } && giocoSelezionato is { } gioco) Menus?.OpenMenuPlayMode(gioco);
    }

    /// <summary>Shows the favourites first.</summary>
    public void UpdateFavoriteGames() => Menus?.UpdateFavoriteGames(FavoriteGames.instance.favoriteGameIDs);

    /// <summary>Where the program comes from, if there is such a place.</summary>
    public void OpenAppStore()
    {
        if (World.Service<Platform>().Addresses.Store is { Length: > 0 } store) ApplicationUtil.OpenURL(store);
    }

    /// <summary>Shows the house's other products.</summary>
    public void MostraMoreGames() => ControllerMenu.Instance!.Find<MenuMoreGames>().Entra();

    /// <summary>Shows that something takes a while. Nobody can press anything meanwhile.</summary>
    public void ActivateLoading()
    {
        if (!loading.Exists()) loading = Loader.Add(new GameObject("Loading").Add(new Canvas { Order = LoadingOrder, Spreads = true }));
        loading.SetActive(true);
        loadingBlock ??= World.Input.Block();
    }

    public void DeactivateLoading()
    {
        if (loading.Exists()) loading.SetActive(false);
        loadingBlock?.Dispose();
        loadingBlock = null;
    }

    /// <summary>Ends the program.</summary>
    public void Esci() => ApplicationUtil.SafeQuit();

    /// <summary>People have come to the program, or back to it.</summary>
    public void OnEnterGame()
    {
        if (SessionTracking.instance is not { } session)
        {
            Log.Warning("OnEnterGame: SessionTracking not ready, yet");
            return;
        }
        UpdateTabsAndTournament();
        if (session.sessionsCount == previousSessionCountOnEnterGame) return;
        previousSessionCountOnEnterGame = session.sessionsCount;
        ads?.SessionStarted(session.sessionsCount);
    }

    /// <summary>One group of people, with whom this is tried out, meets the shortcuts only in its second session.</summary>
    internal void UpdateTabsAndTournament()
    {
        string testGroup = RemoteConfigModel.instance.testGroup;
        Log.Info($"UpdateTabsAndTournament testGroup: {testGroup}");
        if (testGroup != "first_session_buttons") return;
        bool visible = SessionTracking.instance?.sessionsCount > 1;
        Log.Info($"UpdateTabsAndTournament visible={visible}");
        Menus?.ShowShortcuts(visible);
    }

    protected override void Paused(bool paused)
    {
        try
        {
            SharedTracking.instance.TrackApplicationPause(paused);
            if (!paused) OnEnterGame();
        }
        catch (Exception fault) { Log.Exception(fault); }
    }
}
