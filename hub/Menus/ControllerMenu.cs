using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Models;

/// <summary>
/// Knows which menus lie over the list of games and in which order. The back key closes the topmost one; on the bare list it asks first and
/// then ends the program.
/// </summary>
public sealed class ControllerMenu : Singleton<ControllerMenu>, IHubMenus
{
    private readonly List<MenuInterfaccia> aperti = [];

    /// <summary>The list of games.</summary>
    public required GameObject sfondo { get; init; }

    /// <summary>Dims what a wide window still shows of the list beside a menu.</summary>
    public required GameObject velo { get; init; }

    /// <summary>Its cards.</summary>
    public required BottoneGiocoContainer contenitore { get; init; }

    /// <summary>Holds all menus.</summary>
    public required GameObject pagine { get; init; }
    public required GameObject toastUscita { get; init; }
    public required MenuToast menuToast { get; init; }
    public required MenuGiocoSelezionato menuGiocoSelezionato { get; init; }

    /// <summary>The same menu for games that one person plays alone.</summary>
    public required MenuGiocoSelezionato menuGiocoSingle { get; init; }
    public required MenuSelettoreDifficolta menuSelettoreDifficolta { get; init; }
    public required MenuSingleGameNextLevel menuSingleGameNextLevel { get; init; }
    public required MenuTutorialVideo menuTutorialVideo { get; init; }
    public required MenuOpzioni menuOpzioni { get; init; }

    /// <summary>Asks what people think of the program. Without it nobody is asked.</summary>
    public MenuInterfaccia? menuRateApp { get; init; }

    /// <summary>Leads to the new version and nowhere else.</summary>
    public MenuInterfaccia? menuUpdateRequired { get; init; }

    /// <summary>The shortcuts to the parts of the list, if it has several.</summary>
    public GameObject? gamesListTabs { get; init; }

    public MenuInterfaccia? menuAperto => aperti is [.., var top] ? top : null;
    public TipoMenu tipoMenuAperto => menuAperto?.tipoMenu ?? TipoMenu.ScrollView;
    private bool IsWide => World.Screen.Beside > 0;
    public bool interazioneAttiva => !World.Input.Blocked;

    /// <summary>A game runs, or is about to.</summary>
    public bool isInGioco { get; private set; }

    /// <summary>A menu by its kind, also one that a part of the hub has added.</summary>
    public T Trova<T>() where T : MenuInterfaccia => pagine.GetInChildren<T>(includeInactive: true) ?? throw new InvalidOperationException($"There is no {typeof(T).Name}.");

    public void ApriMenuOpzioni() => menuOpzioni.Entra();
    public void OpenMenuTutorialVideo() => menuTutorialVideo.Entra();
    public void OpenMenuToast(StringaTradotta message) => menuToast.Open(message, 5);

    /// <summary>The first call asks, the second one while the question shows ends the program.</summary>
    public void CompariToastUscita()
    {
        if (IsToastUscitaAttivo()) Controller.Instance?.Esci();
        else toastUscita.Appari();
    }

    public bool IsToastUscitaAttivo() => toastUscita.IsActive;

    void IHubMenus.OpenMenuPlayMode(Gioco gioco)
    {
        MenuGiocoSelezionato menu = MenuGiocoSelezionato.GetInstanceByGameInfo(gioco);
        menu.Initialize(gioco);
        menu.Entra();
    }

    void IMatchMenus.Hide()
    {
        isInGioco = true;
        ChiudiTutto();
        sfondo.SetActive(false);
    }

    void IMatchMenus.Show()
    {
        isInGioco = false;
        ChiudiTutto();
        sfondo.SetActive(true);
        // Whoever wants another match of it needs only one press.
        if (Controller.Instance?.giocoSelezionato is { } played && contenitore.gameButtons.FirstOrDefault(card => card.gioco.id == played.id) is { } last)
            World.Ui.Choose(last.GameObject.Need<UiBox>());
    }

    void IHubMenus.OpenUpdateRequired() => menuUpdateRequired?.Entra();
    void IHubMenus.ShowTabs(bool visible) => gamesListTabs?.SetActive(visible);

    void IMatchMenus.OpenNextLevel(Gioco gioco)
    {
        menuSingleGameNextLevel.Initialize(gioco);
        menuSingleGameNextLevel.Entra();
    }

    void IHubMenus.UpdateFavoriteGames(IReadOnlyList<string> ids) => contenitore.UpdateFavoriteGames(ids);

    bool IMatchMenus.TriggerRating() => menuRateApp is not null && RateApp.instance.Trigger();
    void IMatchMenus.OpenRating() => menuRateApp?.Entra();

    /// <summary>Puts a menu on top of those that are open.</summary>
    internal void ImpostaMenuAperto(MenuInterfaccia menu)
    {
        toastUscita.SetActive(false);
        aperti.Remove(menu);
        aperti.Add(menu);
        menu.Transform.SetAsLastSibling();
        if (IsWide && !velo.IsActive) velo.Appari();
    }

    /// <summary>Takes a menu that leaves out of the order. What it covered shows again.</summary>
    internal void TogliMenuAperto(MenuInterfaccia menu)
    {
        if (!aperti.Remove(menu)) return;
        if (aperti.Count == 0 && velo.IsActive) velo.Scompari();
        for (int i = aperti.Count - 1; i >= 0; i--)
        {
            aperti[i].GameObject.SetActive(true);
            if (aperti[i].copreTutto) return;
        }
        sfondo.SetActive(!isInGioco);
    }

    /// <summary>Switches off what nobody can see under a menu.</summary>
    internal void NascondiSotto(MenuInterfaccia menu)
    {
        int place = aperti.IndexOf(menu);
        if (place < 0 || !menu.copreTutto) return;
        for (int i = 0; i < place; i++) aperti[i].GameObject.SetActive(false);
        if (!IsWide) sfondo.SetActive(false);
    }

    protected override void Frame()
    {
        if (!World.Input.BackPressed || World.Input.IsLent) return;
        if (menuAperto is { } top)
        {
            if (top.canUseBackButton) top.Chiudi();
        }
        else if (!isInGioco) CompariToastUscita();
    }

    private void ChiudiTutto()
    {
        aperti.Clear();
        velo.SetActive(false);
        toastUscita.SetActive(false);
        for (int i = 0; i < pagine.Transform.ChildCount; i++) pagine.Transform.Child(i).GameObject.SetActive(false);
    }
}
