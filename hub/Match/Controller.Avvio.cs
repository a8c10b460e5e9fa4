using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Trackings;

// From the start of the program to the list of games, and what happens whenever people come back to it.
public sealed partial class Controller
{
    /// <summary>Preference that counts the starts of the program.</summary>
    public const string ACCENSIONI_PREF = "accensioni";

    private int previousSessionCountOnEnterGame;

    /// <summary>Starts of the program, this one included.</summary>
    public int accensioni { get; private set; }

    /// <summary>Brings the hub to life, when everything it needs is there. Nobody can press anything before it ends.</summary>
    public IEnumerator InitializeCo()
    {
        accensioni = World.Preferences.GetInt(ACCENSIONI_PREF);
        OnEnterGame();
        MusicManager.Instance.ImpostaVolumeMassimo(volumeMusica);
        if (menu is not null) MusicManager.Instance.Play(Music.MainMenu.Name, 1);
        accensioni++;
        World.Preferences.SetInt(ACCENSIONI_PREF, accensioni);
        World.Preferences.Flush();
        UpdateFavoriteGames();
        enteredMenuAt = World.Clock.UnscaledTime;
        DisattivaLoader();
        yield break;
    }

    /// <summary>Shows the favourites first.</summary>
    public void UpdateFavoriteGames() => menu?.UpdateFavoriteGames(FavoriteGames.instance.favoriteGameIDs);

    /// <summary>Ends the program.</summary>
    public void Esci() => World.Quit();

    /// <summary>People have come to the program, or back to it.</summary>
    public void OnEnterGame()
    {
        if (SessionTracking.instance is not { } session)
        {
            Log.Warning("OnEnterGame: SessionTracking not ready, yet");
            return;
        }
        if (session.sessionsCount == previousSessionCountOnEnterGame) return;
        previousSessionCountOnEnterGame = session.sessionsCount;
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
