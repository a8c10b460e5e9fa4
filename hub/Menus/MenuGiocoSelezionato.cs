/*
 * Fills a game's page and passes the player's choice of mode on to the Controller. Initialize has
 * to run first for each game: it sets the texts, keys, star and level, and remembers the id that
 * the favourite button works with. The same class serves single games and games for two, so parts
 * that a page may lack are nullable and are skipped when null. Playing against the CPU leads
 * through the difficulty menu unless the game skips it.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Shared.Models;

/// <summary>Shows one game and offers the ways to play it.</summary>
public sealed class MenuGiocoSelezionato : MenuInterfaccia
{
    /// <summary>
    /// Empty until Initialize has run; PressFavoriteButton stores and removes this id.
    /// </summary>
    private string gameID = "";

    public required GameBanner immagineBanner { get; init; }
    public required Label scrittaTitolo { get; init; }
    public required Label scrittaDescrizione { get; init; }
    public required GameObject pulsanteTutorial { get; init; }
    public GameObject? playOnlineButton { get; init; }

    /// <summary>How far the way to the tutorial moves down while the online mode is offered.</summary>
    public float onlineRoom { get; init; }
    public required GameObject favoriteStar { get; init; }
    public required ParticleEmitter favoriteEffect { get; init; }
    public GameObject? levelNumber { get; init; }
    public Label? levelNumberText { get; init; }

    /// <summary>Each side's keys, in the menu of games for two.</summary>
    public Image? redKeys { get; set; }
    public Image? blueKeys { get; set; }

    /// <summary>The one of the two menus that fits a game.</summary>
    public static MenuGiocoSelezionato GetInstanceByGameInfo(Gioco giocoSelezionato)
    {
        ControllerMenu menus = ControllerMenu.Instance!;
        return giocoSelezionato.isSingle ? menus.menuGiocoSingle : menus.menuGiocoSelezionato;
    }

    /// <summary>
    /// Needs an existing ControllerMenu, because the tutorial menu is told its game at the end.
    /// </summary>
    public void Initialize(Gioco gioco)
    {
        gameID = gioco.id;
        immagineBanner.Show(gioco);
        scrittaTitolo.Text = gioco.nome.GetStringaTradotta().ToUpperInvariant();
        scrittaDescrizione.Text = gioco.descrizione.GetStringaTradotta();
        if (redKeys is not null) redKeys.Picture = MenuArt.Keys(Giocatore.ROSSO, gioco.keys);
        if (blueKeys is not null) blueKeys.Picture = MenuArt.Keys(Giocatore.BLU, gioco.keys);
        favoriteStar.SetActive(FavoriteGames.instance.ContainsFavoriteGameID(gameID));
        // The page is used again for other games, so particles left from the last one have to go.
        favoriteEffect.Clear();
        // The level shown never exceeds what the game has: a stored 41 in a game of 40 levels
        // shows 40. With 0 the number is hidden.
        int level = Math.Min(GameUser.FindOrInitialize(gameID).levelNumber, gioco.levels);
        levelNumber?.SetActive(level > 0);
        if (levelNumberText is not null) levelNumberText.Text = FormattableString.Invariant($"{level}");
        if (playOnlineButton is not null) ShowOnline(playOnlineButton, gioco.supportsOnlineMode);
        pulsanteTutorial.SetActive(gioco.tutorial.Count > 0);
        // Set even when the game has no tutorial, so the tutorial menu does not keep the game
        // shown before.
        controllerMenu!.menuTutorialVideo.gioco = gioco;
    }

    private void ShowOnline(GameObject button, bool isOffered)
    {
        // The shift below is relative, so it may happen only when the state changes. Without this,
        // two online games in a row would move the tutorial button down twice.
        if (button.ActiveSelf == isOffered) return;
        button.SetActive(isOffered);
        // Offsets grow upwards, so the negative value moves it down. The button's place as built
        // has to match whether the online button starts active.
        pulsanteTutorial.Need<UiBox>().Offset += new Vector2(0, isOffered ? -onlineRoom : onlineRoom);
    }

    public void PremiPulsanteVSHuman() => Controller.Instance!.GiocoPlayerVSPlayer();

    public void PremiPulsanteVSCPU()
    {
        Controller hub = Controller.Instance!;
        hub.SetCPU(true);
        // If no game is selected the pattern does not match, and the difficulty is asked for.
        if (hub.giocoSelezionato is { skipDifficulty: true }) hub.GiocoPlayerVSCPU(Difficolta.Easy);
        else
        {
            // Has to come before Entra, so the menu appears with the right question and figure
            // already in place.
            controllerMenu!.menuSelettoreDifficolta.isPuzzle = hub.giocoSelezionato is { isSingle: true };
            controllerMenu.menuSelettoreDifficolta.Entra();
        }
    }

    public void PressFavoriteButton()
    {
        // The star itself holds the state: Initialize sets it from FavoriteGames, and each press
        // turns it round and brings the stored list into line.
        bool becomes = !favoriteStar.ActiveSelf;
        favoriteStar.SetActive(becomes);
        if (becomes)
        {
            FavoriteGames.instance.AddFavoriteGameID(gameID);
            favoriteStar.Appari();
            favoriteEffect.Play();
        }
        else
        {
            FavoriteGames.instance.RemoveFavoriteGameID(gameID);
            favoriteEffect.Clear();
        }
        (becomes ? Sounds.FavouriteOn : Sounds.FavouriteOff).Play();
        // Only after the stored favourites have changed, so the hub works with the new list.
        Controller.Instance!.UpdateFavoriteGames();
    }
}
