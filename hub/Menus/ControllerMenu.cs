using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Utils;

/// <summary>
/// Knows which menus lie over the list of games and in which order. The back key closes the topmost one; on the bare list it asks first and
/// then ends the program.
/// </summary>
public sealed class ControllerMenu : Singleton<ControllerMenu>, IHubMenus
{
    private readonly List<MenuInterfaccia> open = [];

    /// <summary>When a menu was last open, or the back key still hammered after it.</summary>
    private double busyAt;

    /// <summary>The list of games.</summary>
    public required GameObject background { get; init; }

    /// <summary>Dims what a wide window still shows of the list beside a menu.</summary>
    public required GameObject veil { get; init; }

    /// <summary>Its cards.</summary>
    public required BottoneGiocoContainer container { get; init; }

    /// <summary>Holds all menus.</summary>
    public required GameObject pages { get; init; }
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

    /// <summary>The cup in the bar over the list.</summary>
    public GameObject? tournamentButton { get; init; }

    public MenuInterfaccia? menuAperto => open is [.., var top] ? top : null;
    public TipoMenu tipoMenuAperto => menuAperto?.tipoMenu ?? TipoMenu.ScrollView;
    private bool IsWide => World.Screen.Beside > 0;
    public bool interazioneAttiva => !World.Input.Blocked;

    /// <summary>A game runs, or is about to.</summary>
    public bool isInGioco { get; private set; }

    /// <summary>A menu by its kind, also one that a part of the hub has added.</summary>
    public T Find<T>() where T : MenuInterfaccia => pages.GetInChildren<T>(includeInactive: true) ?? throw new InvalidOperationException($"There is no {typeof(T).Name}.");

    public void ApriMenuOpzioni() => menuOpzioni.Entra();

    /// <summary>Begins a mail to the makers, who have to have an address for that.</summary>
    public void ApriMenuSuggerimenti() => ApplicationUtil.OpenURL($"mailto:{World.Service<Platform>().Addresses.Mail}?subject={Uri.EscapeDataString("Game suggestion")}");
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
        CloseAll();
        background.SetActive(false);
    }

    void IMatchMenus.Show()
    {
        isInGioco = false;
        CloseAll();
        background.SetActive(true);
        // Whoever wants another match of it needs only one press.
        if (Controller.Instance?.giocoSelezionato is { } played && container.gameButtons.FirstOrDefault(card => card.gioco.id == played.id) is { } last)
            World.Ui.Choose(last.GameObject.Need<UiBox>());
    }

    void IHubMenus.OpenUpdateRequired() => menuUpdateRequired?.Entra();

    void IHubMenus.ShowShortcuts(bool visible)
    {
        gamesListTabs?.SetActive(visible);
        tournamentButton?.SetActive(visible);
    }

    void IMatchMenus.OpenNextLevel(Gioco gioco)
    {
        menuSingleGameNextLevel.Initialize(gioco);
        menuSingleGameNextLevel.Entra();
    }

    void IHubMenus.UpdateFavoriteGames(IReadOnlyList<string> ids) => container.UpdateFavoriteGames(ids);

    bool IMatchMenus.TriggerRating() => menuRateApp is not null && RateApp.instance.Trigger();
    void IMatchMenus.OpenRating() => menuRateApp?.Entra();

    /// <summary>Puts a menu on top of those that are open.</summary>
    internal void ImpostaMenuAperto(MenuInterfaccia menu)
    {
        toastUscita.SetActive(false);
        open.Remove(menu);
        open.Add(menu);
        menu.Transform.SetAsLastSibling();
        if (IsWide && !veil.IsActive) veil.Appari();
    }

    /// <summary>Takes a menu that leaves out of the order. What it covered shows again.</summary>
    internal void RemoveOpenMenu(MenuInterfaccia menu)
    {
        if (!open.Remove(menu)) return;
        for (int i = open.Count - 1; i >= 0; i--)
        {
            open[i].GameObject.SetActive(true);
            if (open[i].coversAll) return;
        }
        background.SetActive(!isInGioco);
        // It lies on the list, which may have been away until now.
        if (open.Count == 0 && veil.IsActive) veil.Scompari();
    }

    /// <summary>Switches off what nobody can see under a menu.</summary>
    internal void HideBelow(MenuInterfaccia menu)
    {
        int place = open.IndexOf(menu);
        if (place < 0 || !menu.coversAll) return;
        for (int i = 0; i < place; i++) open[i].GameObject.SetActive(false);
        if (!IsWide) background.SetActive(false);
    }

    protected override void Frame()
    {
        double now = World.Clock.UnscaledTime;
        bool goesBack = World.Input.BackPressed && !World.Input.IsLent, isHammered = now < busyAt + Finger.DoubleTapSeconds;
        if (menuAperto is not null || World.Input.Blocked || (goesBack && isHammered)) busyAt = now;
        if (!goesBack) return;
        if (menuAperto is { } top)
        {
            if (top.canUseBackButton) top.Chiudi();
        }
        // Whoever hammers their way back to the list has not read the question there.
        else if (!isInGioco && !(isHammered && IsToastUscitaAttivo())) CompariToastUscita();
    }

    private void CloseAll()
    {
        open.Clear();
        veil.SetActive(false);
        toastUscita.SetActive(false);
        for (int i = 0; i < pages.Transform.ChildCount; i++) pages.Transform.Child(i).GameObject.SetActive(false);
    }
}
