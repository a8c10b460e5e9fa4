/*
 * Builds the object tree of a match in code and wires the views to the widgets they drive. Build
 * calls an Add method for each area and leaves popups, tutorials and shows to their own templates.
 * Views receive their labels, images and buttons through initializers, so a view and its widgets
 * are made together. Parts that show only at times start inactive.
 */
using Quillster.Mahjong.Game.View.Characters;
using Quillster.Mahjong.Shared.Model.PowerUps;

namespace Harrowmint.NPlayers.Mahjong;

/// <summary>Puts the whole game together: board, panels, map, popups, tutorials and controllers.</summary>
internal static class MahjongTemplate
{
    /// <summary>What must be in view, in units of the board: seven tiles and the height of a pile.</summary>
    private static readonly Vector2 field = new(752, 1330);

    /// <summary>Where the keys are shown, below the countdown.</summary>
    private const float KeysHeight = -300;
    private const float UsedUp = .5f;
    /// <summary>
    /// Higher orders lie on top: the map at 20 covers the panels at 10, and the hint at 45 covers
    /// both.
    /// </summary>
    private const int PanelOrder = 10, MapOrder = 20, InfoOrder = 45;

    /// <summary>
    /// The bridge controller goes in first: its Created makes the model host current and brings up
    /// MapModel. The level comes last, after the controllers and the map that it works with.
    /// </summary>
    public static void Build(GameObject game)
    {
        game.Add(new MahjongController { scoreToWin = 1, Eye = GameCamera.Add(game, field, Palette.Night) });
        game.Add(new SessionTrackerView());
        AddSounds(game);
        AddControllers(game);
        PopupTemplate.Build(game);
        TutorialTemplate.Build(game);
        ShowsTemplate.Build(game);
        AddInfo(game);
        AddMap(game);
        AddLevel(game);
    }

    private static void AddLevel(GameObject game)
    {
        GameObject all = game.Child("Game and UI"), board = all.Child("Level");
        AddPanels(all);
        board.Add(new SortingGroup { SortsByDepth = true });
        // Starts disabled and without choices; BoardKeys holds it, along with the object that
        // contains the panels.
        SeatControl pointer = board.Add(new SeatControl { Seat = Seat.Red, Kind = ControlKind.Pointer, Choices = [], Start = new(0, KeysHeight), IsCalm = true, Enabled = false });
        board.Add(new BoardKeys { pointer = pointer, panels = all });
        board.Add(new LevelView { canvasGameAndUi = all, coroutineQueueComponent = board.Add(new CoroutineQueueComponent()) });
    }

    private static void AddControllers(GameObject game)
    {
        GameObject place = game.Child("Controllers");
        // BaseController.Created enters each one in the world's registry. BombController finds the
        // partner of a bomb tile by the name of the tile's class, so a new kind of bomb needs its
        // controller here, or there is nothing to highlight and explode its targets.
        BaseController[] controllers =
        [
            new IconTileController(), new KeyTileController(), new SingleTileController(), new SingleTilesController(), new BlastWaveController(), new ReshuffleController(),
            new GoalController(), new BoosterController(), new BombController(), new FloorTilesSpawnerController(), new UnsolvableReplacerController(),
            new ViralSpawnTileController(), new BoosterTileController(),
            new HorizontalBombTileController(), new Horizontal2BombTileController(), new VerticalBombTileController(), new Vertical2BombTileController(),
            new MagnetBombTileController(),
            new RainBombTileController(), new MovesBombTileController(), new TimeBombTileController(), new FixerBombTileController(), new SwitchBombTileController(),
            new BreakerBombTileController(), new HammerBombTileController(), new JokerBombTileController(),
        ];
        foreach (BaseController controller in controllers) place.Add(controller);
    }

    private static void AddSounds(GameObject game)
    {
        GameObject place = game.Child("Audio");
        // The source without a sound is the one for effects and does not count as music. All of
        // them loop, which suits the fuse that BombController plays while a bomb waits.
        AudioSource Source(Sound? sound, float volume) => place.Add(new AudioSource { Sound = sound, Volume = volume, Loop = true, IsMusic = sound is not null });
        place.Add(new Quillster.Mahjong.Shared.View.AudioManager
        {
            loopingEffectAudioSource = Source(null, .5f),
            mapBackgroundAudioSource = Source(MahjongMusic.Map, .4f),
            gameBackgroundAudioSource = Source(MahjongMusic.Game, .4f),
        });
    }

    private static void AddMap(GameObject game)
    {
        Canvas canvas = new GameObject("Map", game).Add(new Canvas { Order = MapOrder, Spreads = true });
        // Only the page is hidden at first. The canvas stays active, as MapView sits on it and has
        // to be there to show the page.
        UiBox page = canvas.GameObject.Child("Page", active: false).Add(new UiBox { Blocks = true }).Span();
        page.GameObject.Add(new Image { Color = Palette.Night });
        ScrollView scroll = Widgets.List(page, new UiBox());
        scroll.GameObject.Need<UiBox>().Span();
        canvas.GameObject.Add(new MapView { page = page.GameObject, scroll = scroll });
    }

    private static void AddInfo(GameObject game)
    {
        Canvas canvas = Canvas.Create("Info", game, InfoOrder);
        // The hint must not take taps meant for the game beneath it.
        canvas.Interactable = false;
        UiBox bubble = canvas.GameObject.Child("InfoHintText", active: false).Add(new UiBox { Size = new(880, 124) });
        bubble.GameObject.Add(new Image { Picture = Skin.Panel(880, 124, Palette.Plum, 44, 10) });
        Label text = Ui.Text(bubble, "", new(0, 5), new(820, 100), 38, Palette.White, TextStyle.Bold);
        text.Wraps = true;
        canvas.GameObject.Add(new InfoHintView { bubble = bubble.GameObject, text = text });
    }

    private static void AddPanels(GameObject all)
    {
        Canvas canvas = Canvas.Create("Panels", all, PanelOrder, staysAboveFooter: true);
        AddTop(canvas);
        AddBottom(canvas);
    }

    private static void AddTop(UiBox canvas)
    {
        UiBox panel = canvas.Child("TopPanel", new() { Anchor = new(.5f, 1), Offset = new(0, -84), Size = new(1080, 120) });
        // The three counters share this chip, one for each mode of play. AddWarning draws its ring
        // at the same 216 by 96, so a change of size has to be made in both.
        UiBox chip = panel.Child("Counter", new() { Offset = new(-412, 0), Size = new(216, 96) });
        chip.GameObject.Add(new Image { Picture = Skin.Panel(216, 96, Palette.Plum, 34, 10) });
        Label number = Ui.Text(panel, "", new(0, 2), new(360, 90), 58, Palette.White, TextStyle.Title);
        panel.GameObject.Add(new LevelTopPanelView { levelNumber = number, modeViews = [AddTiles(chip), AddMoves(chip), AddTime(chip)] });
        // Has no size of its own and only gives the goal boxes a common centre below the panel.
        UiBox goals = panel.Child("Goals", new() { Offset = new(0, -120), Size = Vector2.Zero });
        goals.GameObject.Add(new LevelGoalContainerView { goalViews = [.. Enumerable.Range(0, 3).Select(i => AddGoal(goals, i))] });
        UiButtons.Crea(panel, new() { Offset = new(372, 0), Size = new(88, 96) }, Palette.Slate, glyph: Glyph.Pause, onTap: static () => LevelView.instance?.Pause());
    }

    /// <summary>
    /// Makes what AddTiles, AddMoves and AddTime have in common: a box the size of the chip, with
    /// the sign on the left and an empty label on the right. The label goes out through text, so
    /// that the caller can give it to its view.
    /// </summary>
    private static UiBox Mode(UiBox chip, string name, Picture sign, out Label text)
    {
        UiBox mode = chip.Child(name, new() { Size = chip.Size });
        // A sign taller than 100 is drawn 48 by 58 to stay slender; one of 100 or less becomes a
        // square of 62.
        Ui.Art(mode, sign, new(-58, 6), sign.Height > 100 ? new Vector2(48, 58) : new Vector2(62));
        text = Ui.Text(mode, "", new(34, 6), new(120, 80), 54, Palette.White, TextStyle.Title);
        return mode;
    }

    private static LevelFreePairsCounterView AddTiles(UiBox chip)
    {
        UiBox mode = Mode(chip, "SolveMode", Quillster.Mahjong.Game.View.Art.TileArt.Free, out Label text);
        return mode.GameObject.Add(new LevelFreePairsCounterView { text = text, checkIcon = Ui.Art(mode, Picture.Glyph(Glyph.Check, Palette.Green), new(34, 6), 62).GameObject });
    }

    private static LevelMovesCounterView AddMoves(UiBox chip)
    {
        UiBox mode = Mode(chip, "MovesMode", Quillster.Mahjong.Game.View.Art.SpecialArt.Footprint, out Label text);
        return mode.GameObject.Add(new LevelMovesCounterView { text = text, movesEndInfo = AddWarning(mode), moveAdded = AddRising(mode) });
    }

    /// <summary>
    /// The disc of used time is added after the clock and at the same place, so it lies over it.
    /// Its radial fill starts at 0, which leaves the whole clock to be seen at first.
    /// </summary>
    private static LevelTimerView AddTime(UiBox chip)
    {
        UiBox mode = Mode(chip, "TimeMode", Quillster.Mahjong.Game.View.Art.SpecialArt.Clock, out Label text);
        Image filled = Ui.Art(mode, new Picture("mahjong/time used", 100, 100, k => k.Fill(Shape.Circle(0, 0, 32), Palette.Plum.Alpha(.7f))), new(-58, 6), 62).Get<Image>()!;
        (filled.FillMode, filled.Fill) = (FillMode.Radial, 0);
        return mode.GameObject.Add(new LevelTimerView { text = text, filledContent = filled, timerEndInfo = AddWarning(mode), timeAdded = AddRising(mode) });
    }

    /// <summary>
    /// The moves and the time counter each get such a ring. Its line fits just inside the chip, 214
    /// by 94 within 216 by 96, and swells by 6 percent, to about 229 wide. It starts inactive and
    /// is handed to the view.
    /// </summary>
    private static GameObject AddWarning(UiBox mode)
    {
        var warning = new Picture("mahjong/warning", 216, 96, k => k.Stroke(Shape.Box(0, 0, 214, 94, 34), Palette.Orange, 9), 10);
        GameObject ring = Ui.Art(mode, warning, Vector2.Zero, new Vector2(216, 96)).GameObject;
        ring.Add(new Scala { velocita = 2, tipoScala = Scala.TipoScala.Relativa, scalaFinale = new(1.06f, 1.06f, 1) });
        ring.SetActive(false);
        return ring;
    }

    private static Label AddRising(UiBox mode)
    {
        Label label = Ui.Text(mode, "", new(34, -60), new(160, 80), 56, Palette.Sun, TextStyle.Title);
        label.GameObject.SetActive(false);
        return label;
    }

    /// <summary>
    /// The box starts inactive and its icon without a picture, since both depend on the goals of
    /// the level; number is its place from 0 to 2.
    /// </summary>
    private static LevelGoalView AddGoal(UiBox goals, int number)
    {
        UiBox goal = goals.GameObject.Child("Goal", active: false).Add(new UiBox { Size = new(92) });
        goal.GameObject.Add(new Image { Picture = Skin.Panel(92, 92, Palette.Plum, 30, 8) });
        Image icon = Ui.Art(goal, null, new(0, 6), 64).Get<Image>()!;
        return goal.GameObject.Add(new LevelGoalView
        {
            goalNumber = number,
            iconChild = icon,
            textChild = Ui.Text(goal, "", new(30, -26), new(70, 50), 40, Palette.White, TextStyle.Title),
            checkChild = Ui.Art(goal, Picture.Glyph(Glyph.Check, Palette.Green), new(28, -24), 46).GameObject,
        });
    }

    private static void AddBottom(UiBox canvas)
    {
        UiBox panel = canvas.Child("BottomPanel", new() { Anchor = new(.5f, 0), Offset = new(0, 112), Size = new(1080, 180) });
        UiBox holder = panel.Child("BombHolder", new() { Size = new(10), Offset = new(0, 60) });
        AddBooster(panel);
        // Stock and aiming take turns in one place: the power-up buttons and the cancel and
        // activate buttons both stand at 250 and 420. A second quick tap would therefore meet
        // another button, which is why BombController keeps input blocked for a moment when a bomb
        // comes or goes.
        UiBox stock = panel.Child("Stock", new() { Size = Vector2.Zero }), aiming = panel.GameObject.Child("Aiming", active: false).Add(new UiBox { Size = Vector2.Zero });
        stock.GameObject.Add(Transitions.Snap());
        aiming.GameObject.Add(Transitions.Snap());
        AddPowerUp(stock, PowerUp.Type.Hammer, BoosterName.Hammer, 250);
        AddPowerUp(stock, PowerUp.Type.Joker, BoosterName.Joker, 420);
        panel.GameObject.Add(new LevelBottomPanelView
        {
            stock = stock.GameObject,
            aiming = aiming.GameObject,
            bombHolder = holder,
            cancelButton = UiButtons.Crea(aiming, new() { Offset = new(250, 0), Size = new(140, 124) }, Palette.Slate, glyph: Glyph.Close),
            activateButton = UiButtons.Crea(aiming, new() { Offset = new(420, 0), Size = new(140, 124) }, Palette.Green, glyph: Glyph.Check),
        });
    }

    /// <summary>
    /// The container stays active and keeps the booster's view, whose own object is hidden at
    /// first. BombController sets the counter to the booster level less the bombs spawned, so level
    /// 3 after one bomb reads 2.
    /// </summary>
    private static void AddBooster(UiBox panel)
    {
        UiBox container = panel.Child("Boosters", new() { Offset = new(-400, 6), Size = new(180) });
        UiBox booster = container.GameObject.Child("Booster", active: false).Add(new UiBox { Size = new(180) });
        UiBox animal = Ui.Art(booster, null, Vector2.Zero, 170);
        CharacterView character = animal.GameObject.Add(new CharacterView { figure = animal.Get<Image>()! });
        Image bomb = Ui.Art(booster, null, new(96, -22), 84).Get<Image>()!;
        Label counter = Ui.Text(booster, "", new(128, -56), new(70, 60), 46, Palette.White, TextStyle.Title);
        LevelBoosterView view = booster.GameObject.Add(new LevelBoosterView { character = character, bomb = bomb, counter = counter });
        container.GameObject.Add(new LevelBoosterContainerView { boosterView = view });
    }

    /// <summary>
    /// A button has two plates, face and off, and each gets its own icon and number. Only the
    /// number on the face goes to the view and can change; the one on the off plate stays at a
    /// faded 0.
    /// </summary>
    private static void AddPowerUp(UiBox stock, PowerUp.Type type, BoosterName name, float x)
    {
        Bottone button = UiButtons.Crea(stock, new() { Offset = new(x, 0), Size = new(140, 124) }, Palette.Plum);
        (Label counter, _) = AddBomb(button.GameObject.Find("face")!, name);
        // What is used up stays there to be known again.
        (Label none, Image faded) = AddBomb(button.GameObject.Find("off")!, name);
        (none.Text, none.Color, faded.Color) = ("0", none.Color.WithAlpha(UsedUp), faded.Color.WithAlpha(UsedUp));
        button.GameObject.Add(new LevelPowerUpButtonView { type = type, button = button, counter = counter });
    }

    private static (Label Counter, Image Bomb) AddBomb(GameObject plate, BoosterName name)
    {
        UiBox box = plate.Need<UiBox>();
        Image bomb = Ui.Art(box, Quillster.Mahjong.Game.View.Art.BoosterArt.Bomb(name), new(-6, 4), 92).Get<Image>()!;
        return (Ui.Text(box, "", new(46, -36), new(70, 60), 46, Palette.White, TextStyle.Title), bomb);
    }
}
