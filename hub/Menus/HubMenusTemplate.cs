/*
 * Creates the whole menu tree for a hub and can replace it while the program runs. Create labels
 * the keys, has Build fill three canvases (list, pages, toasts) and gives the resulting
 * ControllerMenu to the hub. Build passes a rebuild action to the options page; it destroys the
 * present tree and calls Create again, so texts and pictures are made in the new language. The
 * small Add methods make the veil over the list and the two toasts.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Tournaments;
using Harrowmint.Shared.Popups;

namespace Harrowmint.Doravix.Menus;

/// <summary>Builds the list of games and all menus over it.</summary>
public static class HubMenusTemplate
{
    /// <summary>
    /// A higher order lies in front: the pages cover the list, and the toasts stay readable over
    /// both.
    /// </summary>
    private const int ListOrder = 0, PagesOrder = 20, ToastOrder = 400;

    /// <summary>Adds the menus to a hub. The texts are those of the present language.</summary>
    public static ControllerMenu Create(Controller hub, IReadOnlyList<Gioco> games)
    {
        // Written again at each Create, so the names on these two keys change with the language as
        // well.
        foreach ((Key key, string print) in new[] { (Key.Space, "menus.space"), (Key.Enter, "menus.enter") }) hub.World.Input.Prints[key] = MenuKit.Word(print);
        // Only games marked for release reach the menus. Rebuild is given the unfiltered list,
        // since it comes back through this same filter.
        GameObject root = Templates.Create("Menus", root => Build(hub, root, [.. games.Where(game => game.includeInRelease)], () => Rebuild(hub, games)));
        ControllerMenu menus = root.Need<ControllerMenu>();
        // After a rebuild the hub would otherwise still hold the menus that were just destroyed.
        hub.menu = menus;
        PopupsTemplate.Create();
        hub.UpdateFavoriteGames();
        return menus;
    }

    /// <summary>The language has changed, and words are part of many pictures: everything is made anew, with the options open as before.</summary>
    private static void Rebuild(Controller hub, IReadOnlyList<Gioco> games)
    {
        // The old tree goes first, while Instance still refers to it. From here on the menus
        // returned by Create must be used, as the options are to open in the new tree.
        ControllerMenu.Instance!.GameObject.Destroy();
        ControllerMenu menus = Create(hub, games);
        hub.UpdateTabsAndTournament();
        menus.ApriMenuOpzioni();
    }

    private static void Build(Controller hub, GameObject root, IReadOnlyList<Gioco> games, Action rebuild)
    {
        Canvas list = root.Child("List").Add(new Canvas { Order = ListOrder, Spreads = true });
        Canvas pages = root.Child("Pages").Add(new Canvas { Order = PagesOrder, Spreads = true });
        Canvas notes = root.Child("Notes").Add(new Canvas { Order = ToastOrder });
        // Built ahead of the ControllerMenu, which takes the container and the tabs of the list
        // from it.
        GameListTemplate.Cards cards = GameListTemplate.Build(list, games, [.. HubParts.Of(hub)]);
        // The same component serves both play menus: one for games for two, which also gets the
        // hub's parts, and one for single games, which gets none.
        root.Add(new ControllerMenu
        {
            background = list.GameObject,
            container = cards.Container,
            gamesListTabs = cards.Tabs,
            tournamentButton = hub.GameObject.Get<Tournament>()?.BarButton,
            veil = AddVeil(list),
            pages = pages.GameObject,
            toastUscita = AddExitToast(notes),
            menuToast = AddToast(notes),
            menuGiocoSelezionato = PlayModeTemplate.Build(pages, isSingle: false, HubParts.Of(hub)),
            menuGiocoSingle = PlayModeTemplate.Build(pages, isSingle: true, []),
            menuSelettoreDifficolta = DifficultyTemplate.Build(pages, hub.GiocoPlayerVSCPU),
            menuSingleGameNextLevel = NextLevelTemplate.Build(pages),
            menuTutorialVideo = TutorialTemplate.Build(pages),
            menuOpzioni = OptionsTemplate.Build(pages, rebuild),
            menuRateApp = MenuRateAppV4.Build(pages),
            menuUpdateRequired = UpdateTemplate.Build(pages),
        });
        // The parts add their own menus to the same canvas, after the built-in ones and with the
        // ControllerMenu already on the root.
        foreach (HubPart part in HubParts.Of(hub)) part.BuildMenus(pages);
        // Comes last, when list and pages hold all that is built here, the menus of the parts
        // included.
        list.GameObject.Add(new ArtAhead { Roots = [list.GameObject, pages.GameObject] });
    }

    /// <summary>
    /// Starts inactive and spans the list. It blocks what lies under it, while an alpha of .72 lets
    /// the list shine through.
    /// </summary>
    private static GameObject AddVeil(Canvas list)
    {
        UiBox veil = list.GameObject.Child("veil", active: false).Add(new UiBox { Blocks = true }).Span();
        veil.GameObject.Add(new Image { Color = ((Color)Palette.Night).WithAlpha(.72f) });
        veil.GameObject.Add(Transitions.Fade(.14f));
        return veil.GameObject;
    }

    /// <summary>
    /// Its text is fixed when it is built, and it leaves by itself after 3 seconds. The other toast
    /// gets its text through MenuToast.
    /// </summary>
    private static GameObject AddExitToast(UiBox canvas)
    {
        UiBox plate = AddPlate(canvas, out Label text);
        text.Text = MenuKit.Word("menus.exit");
        plate.GameObject.Add(new GoesAway { Seconds = 3 });
        return plate.GameObject;
    }

    /// <summary>
    /// The component sits on the canvas and not on the plate, because the plate starts inactive and
    /// is what the component shows.
    /// </summary>
    private static MenuToast AddToast(UiBox canvas)
    {
        UiBox plate = AddPlate(canvas, out Label text);
        return canvas.GameObject.Add(new MenuToast { sign = plate.GameObject, toastText = text });
    }

    /// <summary>
    /// Both toasts get the same place and size. The text box is 80 narrower than the plate, which
    /// keeps 40 free on either side.
    /// </summary>
    private static UiBox AddPlate(UiBox canvas, out Label text)
    {
        UiBox plate = canvas.GameObject.Child("toast", active: false).Add(new UiBox { Anchor = new(.5f, 0), Offset = new(0, 190), Size = new(900, 130) });
        plate.GameObject.Add(new Image { Picture = Skin.Panel(900, 130, Palette.Night) });
        plate.GameObject.Add(Transitions.Snap());
        text = MenuKit.Text(plate, new UiBox { Size = new(820, 110), Offset = new(0, 7) }, "", 40, bold: true);
        text.Color = Color.White;
        return plate;
    }
}
