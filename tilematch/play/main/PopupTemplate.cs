/*
 * Builds the popups, hidden, under one canvas that also carries the PopupManager and its coroutine
 * queue. AddPause to AddStop each take a cover and panel from Panel, place art, words and buttons
 * on it and add the view that runs them. AddStop serves the four popups of a level that is stuck
 * and sizes the panel by its buttons. The views look up some parts later by type or name, such as
 * the cover, the CanvasGroup and the warning, so these have to stay where they are built.
 */
using Quillster.Mahjong.Main.View.Common;
using SkiaSharp;

namespace Quillster.Mahjong.Main.View;

/// <summary>Builds the popups, each under a cover of its own.</summary>
internal static class PopupTemplate
{
    /// <summary>
    /// PopupView.Fade multiplies by it too: when a panel reaches alpha 1, its cover reaches .6.
    /// </summary>
    public const float CoverAlpha = .6f;
    public static readonly Picture WorriedCat = Picture.Figure("mahjong/cat worried", k => k.Cat(mood: Mood.Shocked));
    private const int Order = 60;
    /// <summary>
    /// Buttons are 128 high, so 34 stay free between two of them.
    /// </summary>
    private const float ButtonStep = 162;
    private static readonly Vector2 wide = new(620, 128);
    private static readonly Picture
        gem = Picture.Figure("mahjong/gem", Icons.Gem),
        stuckTile = new("mahjong/stuck tile", 100, 100, k => DrawTile(k, 0, 0, 78, 8, k => k.Icon(Glyph.Lock, 0, 0, 70, Palette.Plum)), 20),
        unequalTiles = new("mahjong/unequal tiles", 100, 100, k =>
        {
            DrawTile(k, -25, -4, 58, -10, Icons.Apple);
            DrawTile(k, 25, 4, 58, 10, Icons.Whale);
        }, 20);

    public static void Build(GameObject game)
    {
        Canvas canvas = Canvas.Create("Popups", game, Order);
        // PopupManager needs the queue on its own object. It also keeps the list of popups from
        // its first look, so one built after that would not be found.
        canvas.GameObject.Add(new CoroutineQueueComponent());
        canvas.GameObject.Add(new PopupManager());
        AddPause(canvas);
        AddQuit(canvas);
        AddWon(canvas);
        AddLost(canvas);
        AddStop(canvas, "OutOfMoves", SpecialArt.Footprint, SpecialArt.Footprint, static b => new OutOfMovesPopupView { buttons = b.All, payButton = b.Pay });
        AddStop(canvas, "TimeOver", SpecialArt.Clock, SpecialArt.Clock, static b => new TimeOverPopupView { buttons = b.All, payButton = b.Pay });
        AddStop(canvas, "OutOfFreeTiles", stuckTile, Picture.Glyph(Glyph.Shuffle, Palette.Sun), static b => new OutOfFreeTilesPopupView { buttons = b.All, payButton = b.Pay });
        // The help words put the joker button first, so All[0] is right with or without a pay
        // button. They also give the view the two buttons it measures when nothing is sold.
        AddStop(canvas, "NoMoreSolvableTiles", unequalTiles, BoosterArt.Bomb(BoosterName.Joker),
            static b => new NoMoreSolvableTilesPopupView { buttons = b.All, payButton = b.Pay, jokerButton = b.All[0] }, Words.Of("useJoker"));
    }

    private static void AddPause(UiBox canvas)
    {
        UiBox panel = Panel(canvas, "Pause", new(820, 740), Palette.Plum);
        UiBox character = Ui.Art(panel, WorriedCat, new(270, 380), 230);
        character.GameObject.SetActive(false);
        character.GameObject.Add(new LevelGroupTypeCharacterView());
        panel.GameObject.Add(new PausePopupView
        {
            titleText = Ui.Text(panel, "", new(0, 252), new(720, 130), 88, Palette.Sun, TextStyle.Title),
            levelNameText = Ui.Text(panel, "", new(0, 152), new(720, 70), 46, Palette.White, TextStyle.Bold),
            continueButton = Ui.Button(panel, new(0, -64), wide, Palette.Green, Words.Of("continue")).Button,
            giveUpButton = Ui.Button(panel, new(0, -228), wide, Palette.Slate, Words.Of("toMap")).Button,
        });
        // May follow the view, which looks for the warning only when it first uses it.
        AddInfo(panel, new(0, 70));
    }

    private static void AddQuit(UiBox canvas)
    {
        UiBox panel = Panel(canvas, "Quit", new(820, 640), Palette.Plum);
        Ui.Text(panel, Words.Of("quit"), new(0, 180), new(720, 150), 66, Palette.Sun, TextStyle.Title);
        panel.GameObject.Add(new QuitPopupView
        {
            quitButton = Ui.Button(panel, new(0, 10), wide, Palette.Slate, Words.Of("leave")).Button,
            stayButton = Ui.Button(panel, new(0, -156), wide, Palette.Green, Words.Of("stay")).Button,
        });
    }

    private static void AddWon(UiBox canvas)
    {
        UiBox panel = Panel(canvas, "Won", new(820, 860), Palette.Felt);
        UiBox figure = Ui.Art(panel, Picture.Figure("mahjong/cat won", k => k.Cat(mood: Mood.Joy)), new(0, 210), 340);
        Ui.Text(panel, Words.Of("wonAll", MapModel.LEVELS_COUNT), new(0, -50), new(720, 140), 72, Palette.Sun, TextStyle.Title, 16);
        (Bottone goOn, Label caption) = Ui.Button(panel, new(0, -250), wide, Palette.Green);
        panel.GameObject.Add(new WonPopupView { figure = figure, continueButton = goOn, continueButtonText = caption });
    }

    private static void AddLost(UiBox canvas)
    {
        UiBox panel = Panel(canvas, "Lost", new(820, 960), Palette.Slate);
        UiBox figure = Ui.Art(panel, Picture.Figure("mahjong/cat lost", k => k.Cat(mood: Mood.Sad)), new(0, 260), 330);
        Ui.Text(panel, Words.Of("lost"), new(0, 24), new(720, 130), 78, Palette.White, TextStyle.Title);
        (Bottone goOn, Label caption) = Ui.Button(panel, new(0, -146), wide, Palette.Green);
        Bottone map = Ui.Button(panel, new(0, -312), wide, Palette.Plum, Words.Of("toMap")).Button;
        // The green button has no words until ShowButtons picks them.
        panel.GameObject.Add(new LostPopupView { figure = figure, continueButton = goOn, continueButtonText = caption, mapButton = map });
    }

    /// <summary>A face that feels for the player, a sign of what is wrong, and the ways on: help first.</summary>
    /// <param name="gain">What could be bought.</param>
    /// <param name="help">The words on a button that helps for nothing.</param>
    private static void AddStop(UiBox canvas, string name, Picture sign, Picture gain, Func<StopButtons, MissingGoalsEndPopupView> create, string? help = null)
    {
        // Asked while building: without a Take there is no pay button, and the view gets null for
        // it.
        bool isPaid = canvas.World.Service<DiamondPurse>().Take is not null;
        int more = (isPaid ? 1 : 0) + (help is null ? 0 : 1);
        // Each button above the last adds 162 to the height. With two more, the panel is 1104
        // high, top is 552 and the buttons sit at -110, -272 and -434, the last one 118 above the
        // lower edge. The first is always 662 below the upper edge, so the words and the warning
        // keep their room.
        float top = (780 + more * ButtonStep) / 2, at = 118 - top + more * ButtonStep;
        UiBox panel = Panel(canvas, name, new(820, 2 * top), Palette.Slate);
        Ui.Art(panel, WorriedCat, new(-40, top - 192), 310);
        Ui.Art(panel, sign, new(132, top - 268), 168);
        // "OutOfMoves" asks for the words "outOfMoves".
        Ui.Text(panel, Words.Of(char.ToLowerInvariant(name[0]) + name[1..]), new(0, top - 404), new(740, 110), 60, Palette.White, TextStyle.Title);
        AddInfo(panel, new(0, top - 506));

        var buttons = new List<Bottone>();
        if (help is not null) Add(Palette.Green, help);
        Bottone? pay = isPaid ? Add(Palette.Orange, "") : null;
        if (pay is not null) AddPrice(pay, gain);
        // Has to come last: the view wires the last button to giving up.
        Add(Palette.Plum, Words.Of("giveUp"));
        // Has to wait until the buttons are placed, because NoMoreSolvableTilesPopupView reads the
        // offsets of the two lowest when it is created.
        panel.GameObject.Add(create(new(buttons, pay)));

        // Uses the shared height and then lowers it, so the order of the calls is the order from
        // the top down.
        Bottone Add(SKColor color, string caption)
        {
            buttons.Add(Ui.Button(panel, new(0, at), wide, color, caption).Button);
            at -= ButtonStep;
            return buttons[^1];
        }
    }

    private static void AddPrice(Bottone button, Picture gain)
    {
        UiBox face = button.GameObject.Find("face")!.Need<UiBox>();
        Ui.Art(face, gain, new(-150, 0), 92);
        // ButtonPayPressed charges the same constant, which keeps the shown price and the taken
        // one equal.
        Ui.Text(face, FormattableString.Invariant($"{MissingGoalsEndPopupView.DIAMONDS_PRICE}"), new(60, 0), new(140, 90), 62, Palette.White, TextStyle.Title);
        Ui.Art(face, gem, new(160, 0), 76);
    }

    private static void DrawTile(ArtKit k, float x, float y, float size, float turn, Action<ArtKit> icon) => k.At(x, y, size, () =>
    {
        TileArt.DrawSlab(k, TileArt.Ivory, TileArt.Back);
        k.Figure(0, 0, 76, () => icon(k));
    }, turn);

    /// <summary>
    /// Has to hold a Label, which GiveUpInfoView looks up when it first warns. Being inactive means
    /// to the popups that no warning has been given.
    /// </summary>
    private static void AddInfo(UiBox panel, Vector2 place)
    {
        UiBox box = panel.Child("GiveUpInfo", new() { Offset = place, Size = new(720, 110) });
        Ui.Text(box, "", Vector2.Zero, new(720, 110), 34, Palette.Sun);
        box.GameObject.SetActive(false);
        box.GameObject.Add(new GiveUpInfoView());
    }

    private static UiBox Panel(UiBox canvas, string name, Vector2 size, SKColor color)
    {
        // PopupManager hands this name to the tutorial: "Pause" becomes "PausePopup". The root
        // stays inactive until PopupView.Open.
        UiBox root = canvas.GameObject.Child(name + "Popup", active: false).Add(new UiBox { Blocks = true }).Span();
        // Comes before the panel so as to lie behind it. PopupView finds it by this name.
        root.Child("Cover", new UiBox()).Span().GameObject.Add(new Image { Color = ((Color)Palette.Ink).WithAlpha(CoverAlpha) });
        UiBox panel = Widgets.Panel(root, new() { Size = size }, color, 56);
        // PopupView needs it on the panel itself, to fade it and to hold back presses during
        // opening and closing.
        panel.GameObject.Add(new CanvasGroup());
        return panel;
    }

    /// <param name="All">From the top down.</param>
    /// <param name="Pay">One of them, if anything is sold here.</param>
    private sealed record StopButtons(IReadOnlyList<Bottone> All, Bottone? Pay);
}
