/*
 * Builds the page for either kind of game: Build makes what both share, then AddSolo adds one play
 * button, or AddDuel and AddBot add one way to play each. The HubPart objects may fill a third
 * place. The menu object is created midway, since it needs the widgets made before it and the
 * later buttons need its methods. It joins the page at the very end.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>Lays out the menu of one game: its scene and name on top, below them the ways to play.</summary>
internal static class PlayModeTemplate
{
    /// <summary>
    /// The rows for two players are 28 apart: the duel ends at 850 + 376 = 1226 and the bot starts
    /// at 1254, ends at 1494, and the third way starts at 1522. Change one height and the places
    /// below it must move too.
    /// </summary>
    private const float Left = 50, Width = 980, DuelHeight = 376, BotHeight = 240, BotPlace = 1254, OtherPlace = 1522;

    /// <summary>Where the way to the tutorial is, with a third way to play above it and without.</summary>
    private const float LowHelp = 1790, HighHelp = 1580, SoloHelp = 1232;

    /// <summary>
    /// The result has no game in it yet: the title and description are placeholders for the menu to
    /// fill.
    /// </summary>
    public static MenuGiocoSelezionato Build(UiBox pages, bool isSingle, IEnumerable<HubPart> parts)
    {
        UiBox page = MenuKit.Page(pages, isSingle ? "Game for one" : "Game for two"), column;
        GameBanner banner = BannerTemplate.Add(page, out column);
        Label title = BannerTemplate.AddTitle(column);
        Label description = MenuKit.Text(column, MenuKit.At(60, 706, 960, 126), "", 38);
        description.Color = Palette.White;
        (GameObject level, Label levelText) = isSingle ? BannerTemplate.AddLevel(column) : (null!, null!);
        // Hangs on the page and not on the column, so its place is counted from the page's corner.
        // Its tap is wired further down, once there is a menu.
        Bottone favourite = UiButtons.Crea(page, new() { Anchor = new(1, 1), Offset = new(-86, -86), Size = new(100) }, Palette.Slate, glyph: Glyph.Heart);
        (GameObject star, ParticleEmitter effect) = AddStar(favourite);
        // For two players this starts at the higher place, as if there were no third way, even
        // when a part offers one.
        UiBox tutorial = column.Child("tutorial", MenuKit.At(300, isSingle ? SoloHelp : HighHelp, 480, 100));
        UiBox other = column.Child("third way", MenuKit.At(Left, OtherPlace, Width, BotHeight));
        // Parts are asked in order, and the first to return true ends the search. Each gets the
        // same box, so a part that declines must leave it empty for the next.
        bool isOffered = parts.Any(part => part.BuildPlayMode(other));
        // An unclaimed box is removed. A claimed one stays inactive, and nothing in this class
        // shows it: the menu receives it as playOnlineButton, which is null when no part took the
        // place.
        if (!isOffered) other.GameObject.Destroy();
        else other.GameObject.SetActive(false);
        // For two players levelNumber and levelNumberText are null despite the null! above, so the
        // menu must not touch them then. onlineRoom is 1790 - 1580 = 210, the distance between the
        // two tutorial places.
        var menu = new MenuGiocoSelezionato
        {
            tipoMenu = TipoMenu.GiocoSelezionato,
            immagineBanner = banner,
            scrittaTitolo = title,
            scrittaDescrizione = description,
            pulsanteTutorial = tutorial.GameObject,
            favoriteStar = star,
            favoriteEffect = effect,
            levelNumber = level,
            levelNumberText = levelText,
            playOnlineButton = isOffered ? other.GameObject : null,
            onlineRoom = LowHelp - HighHelp,
        };
        if (isSingle) AddSolo(column, menu);
        else
        {
            AddDuel(column, menu);
            AddBot(column, menu);
        }
        // The controller is looked up at the tap, so it need not exist while the page is built.
        UiButtons.Crea(tutorial, new() { Size = new(480, 100) }, Palette.Slate, MenuKit.Caption("menus.howto"), Glyph.Bulb,
            static () => ControllerMenu.Instance!.OpenMenuTutorialVideo());
        tutorial.Pops(3);
        // The lock set next lasts as long as a double tap may take, so that two quick taps count
        // as one press.
        favourite.callback.onTap.Wire(menu.PressFavoriteButton);
        (favourite.lockButtonAfterInteraction, favourite.lockButtonDuration) = (true, Finger.DoubleTapSeconds);
        MenuKit.Back(page, menu.Chiudi);
        return page.GameObject.Add(menu);
    }

    /// <summary>
    /// Also sets redKeys and blueKeys on the menu, which a game for one leaves unset.
    /// </summary>
    private static void AddDuel(UiBox column, MenuGiocoSelezionato menu)
    {
        UiBox duel = column.Child("two players", MenuKit.At(Left, 850, Width, DuelHeight)).Pops(1);
        MenuKit.Image(duel, new() { Size = duel.Size }, MenuArt.Duel(Width, DuelHeight));
        // The two players mirror each other, each 130 from its own edge: at 130 and at 980 - 130 =
        // 850. Red stays left, as its keys do below.
        MenuKit.Actor(duel, 130, 198, 265, MenuArt.Player(Palette.Red, faces: false));
        MenuKit.Actor(duel, Width - 130, 198, 265, MenuArt.Player(Palette.Blue, faces: true), .4f);
        MenuKit.Title(duel, MenuKit.At(290, 8, 400, 110), MenuKit.Caption("menus.fortwo"), 84, Palette.White);
        UiButtons.Crea(duel, MenuKit.At(370, 124, 240, 104), Palette.Green, MenuKit.Caption("common.play"), onTap: menu.PremiPulsanteVSHuman);
        // As large as the duel box, so the key pictures keep the same coordinates, while
        // KeysReminder sits on the one parent of both.
        UiBox keys = duel.Child("keys", MenuKit.At(0, 0, Width, DuelHeight));
        keys.GameObject.Add(new KeysReminder());
        menu.redKeys = MenuKit.Image(keys, MenuKit.At(310, 260, MenuArt.KeysSize.X, MenuArt.KeysSize.Y), MenuArt.Keys(Giocatore.ROSSO, GameKeys.Pointer));
        menu.blueKeys = MenuKit.Image(keys, MenuKit.At(500, 260, MenuArt.KeysSize.X, MenuArt.KeysSize.Y), MenuArt.Keys(Giocatore.BLU, GameKeys.Pointer));
    }

    private static void AddBot(UiBox column, MenuGiocoSelezionato menu)
    {
        UiBox panel = AddPanel(column, "bot", BotPlace, BotHeight).Pops(2);
        MenuKit.Actor(panel, 160, 106, 250, MenuArt.Bot, .2f);
        MenuKit.Title(panel, MenuKit.At(320, 24, 380, 100), MenuKit.Caption("menus.vsbot"), 80, Palette.Aqua, align: TextAlign.Left);
        MenuKit.Text(panel, MenuKit.At(324, 122, 390, 90), MenuKit.Word("menus.alone"), 36, TextAlign.Left);
        UiButtons.Crea(panel, MenuKit.At(720, 60, 214, 110), Palette.Green, MenuKit.Caption("common.play"), onTap: menu.PremiPulsanteVSCPU);
    }

    private static void AddSolo(UiBox column, MenuGiocoSelezionato menu)
    {
        BannerTemplate.AddFan(column);
        UiBox play = column.Child("solo", MenuKit.At(240, 1000, 600, 190)).Pops(1);
        UiButtons.Crea(play, new() { Size = new(600, 170) }, Palette.Green, MenuKit.Caption("common.play"), Glyph.Play, menu.PremiPulsanteVSCPU);
    }

    /// <summary>
    /// Returns the parent of the box that MenuKit.Panel makes. What the caller adds, and its pop,
    /// therefore apply to that parent.
    /// </summary>
    private static UiBox AddPanel(UiBox column, string name, float y, float height)
    {
        UiBox holder = column.Child(name, MenuKit.At(Left, y, Width, height));
        return MenuKit.Panel(holder, new() { Size = holder.Size }, Palette.Cream).GameObject.Parent!.Need<UiBox>();
    }

    /// <summary>The heart that lies over the button while the game is a favourite, and the hearts that fly when it becomes one.</summary>
    private static (GameObject Star, ParticleEmitter Effect) AddStar(Bottone button)
    {
        // Relies on the button having a child named "face". The star becomes a child of it with
        // the same size, so it covers the face and moves with it.
        UiBox face = button.GameObject.Find("face")!.Need<UiBox>();
        UiBox star = face.Child("favourite", new() { Size = face.Size });
        star.GameObject.Add(new Image { Picture = MenuArt.FavouriteFace(face.Size) });
        star.GameObject.Add(Transitions.Snap());
        // Hangs on the button itself, beside the face, so that hiding the star does not hide
        // hearts still in flight.
        ParticleEmitter hearts = button.GameObject.Child("hearts").Add(new ParticleEmitter
        {
            Particles = new()
            {
                Pictures = [Picture.Glyph(Glyph.Heart, Palette.Pink)],
                Burst = 12,
                Speed = (260, 520),
                Size = (26, 52),
                Gravity = new(0, -500),
                Life = (.5f, .9f),
                Spin = (-90, 90),
                Duration = .1f,
            },
        });
        return (star.GameObject, hearts);
    }
}
