using Quillster.Mahjong.Main.View.Common;
using SkiaSharp;

namespace Quillster.Mahjong.Main.View;

/// <summary>Builds the popups, each under a cover of its own.</summary>
internal static class PopupTemplate
{
    public const float CoverAlpha = .6f;
    private const int Order = 60;
    private static readonly Vector2 wide = new(620, 128);

    public static void Build(GameObject game)
    {
        Canvas canvas = Canvas.Create("Popups", game, Order);
        canvas.GameObject.Add(new PopupManager
        {
            coroutineQueueComponent = canvas.GameObject.Add(new CoroutineQueueComponent()),
            popupViews =
            [
                AddPause(canvas), AddQuit(canvas), AddWon(canvas), AddLost(canvas),
                AddStop(canvas, "OutOfMoves", SpecialArt.Footprint, (p, info) => new OutOfMovesPopupView { root = p.Root, coverImage = p.Cover, panel = p.Group, giveUpInfoView = info }),
                AddStop(canvas, "TimeOver", SpecialArt.Clock, (p, info) => new TimeOverPopupView { root = p.Root, coverImage = p.Cover, panel = p.Group, giveUpInfoView = info }),
                AddStop(canvas, "OutOfFreeTiles", SpecialArt.Single(isFree: false), (p, info) => new OutOfFreeTilesPopupView { root = p.Root, coverImage = p.Cover, panel = p.Group, giveUpInfoView = info }),
                AddStop(canvas, "NoMoreSolvableTiles", SpecialArt.Single(isFree: false), (p, info) => new NoMoreSolvableTilesPopupView
                {
                    root = p.Root, coverImage = p.Cover, panel = p.Group, giveUpInfoView = info, jokerButton = Ui.Button(p.Panel, new(0, -84), wide, Palette.Green, Words.Of("useJoker")).Button,
                }),
            ],
        });
    }

    private static PausePopupView AddPause(UiBox canvas)
    {
        Parts p = Panel(canvas, "Pause", new(820, 860), Palette.Plum);
        Label title = Ui.Text(p.Panel, "", new(0, 310), new(720, 130), 88, Palette.Sun, TextStyle.Title);
        Label name = Ui.Text(p.Panel, "", new(0, 208), new(720, 70), 46, Palette.White, TextStyle.Bold);
        GiveUpInfoView info = AddInfo(p.Panel, new(0, 96));
        (Bottone goOn, _) = Ui.Button(p.Panel, new(0, -70), wide, Palette.Green, Words.Of("continue"));
        (Bottone giveUp, _) = Ui.Button(p.Panel, new(0, -236), wide, Palette.Slate, Words.Of("toMap"));
        return p.Panel.GameObject.Add(new PausePopupView
        {
            root = p.Root,
            coverImage = p.Cover,
            panel = p.Group,
            titleText = title,
            levelNameText = name,
            giveUpInfoView = info,
            continueButton = goOn,
            giveUpButton = giveUp,
        });
    }

    private static QuitPopupView AddQuit(UiBox canvas)
    {
        Parts p = Panel(canvas, "Quit", new(820, 640), Palette.Plum);
        Ui.Text(p.Panel, Words.Of("quit"), new(0, 180), new(720, 150), 66, Palette.Sun, TextStyle.Title);
        (Bottone quit, _) = Ui.Button(p.Panel, new(0, 10), wide, Palette.Slate, Words.Of("leave"));
        (Bottone stay, _) = Ui.Button(p.Panel, new(0, -156), wide, Palette.Green, Words.Of("stay"));
        return p.Panel.GameObject.Add(new QuitPopupView { root = p.Root, coverImage = p.Cover, panel = p.Group, quitButton = quit, stayButton = stay });
    }

    private static WonPopupView AddWon(UiBox canvas)
    {
        Parts p = Panel(canvas, "Won", new(820, 860), Palette.Felt);
        UiBox figure = Ui.Art(p.Panel, Picture.Figure("mahjong/cat won", k => k.Cat(mood: Mood.Joy)), new(0, 210), 340);
        Ui.Text(p.Panel, Words.Of("wonAll", MapModel.LEVELS_COUNT), new(0, -50), new(720, 140), 72, Palette.Sun, TextStyle.Title, 16);
        (Bottone goOn, Label caption) = Ui.Button(p.Panel, new(0, -250), wide, Palette.Green);
        return p.Panel.GameObject.Add(new WonPopupView { root = p.Root, coverImage = p.Cover, panel = p.Group, figure = figure, continueButton = goOn, continueButtonText = caption });
    }

    private static LostPopupView AddLost(UiBox canvas)
    {
        Parts p = Panel(canvas, "Lost", new(820, 960), Palette.Slate);
        UiBox figure = Ui.Art(p.Panel, Picture.Figure("mahjong/cat lost", k => k.Cat(mood: Mood.Sad)), new(0, 260), 330);
        Ui.Text(p.Panel, Words.Of("lost"), new(0, 24), new(720, 130), 78, Palette.White, TextStyle.Title);
        (Bottone goOn, Label caption) = Ui.Button(p.Panel, new(0, -146), wide, Palette.Green);
        (Bottone map, _) = Ui.Button(p.Panel, new(0, -312), wide, Palette.Plum, Words.Of("toMap"));
        return p.Panel.GameObject.Add(new LostPopupView { root = p.Root, coverImage = p.Cover, panel = p.Group, figure = figure, continueButton = goOn, continueButtonText = caption, mapButton = map });
    }

    private static T AddStop<T>(UiBox canvas, string name, Picture sign, Func<Parts, GiveUpInfoView, T> create) where T : MissingGoalsEndPopupView
    {
        Parts p = Panel(canvas, name, new(820, 860), Palette.Slate);
        Ui.Art(p.Panel, sign, new(0, 270), 200);
        Ui.Text(p.Panel, Words.Of(char.ToLowerInvariant(name[0]) + name[1..]), new(0, 100), new(700, 130), 52, Palette.White, TextStyle.Bold);
        GiveUpInfoView info = AddInfo(p.Panel, new(0, -366));
        T made = create(p, info);
        (Bottone close, _) = Ui.Button(p.Panel, new(0, -246), wide, Palette.Plum, Words.Of("giveUp"));
        T view = p.Panel.GameObject.Add(made);
        close.callback.onTap.Wire(view.ClosePressed);
        return view;
    }

    private static GiveUpInfoView AddInfo(UiBox panel, Vector2 place)
    {
        UiBox box = panel.Child("GiveUpInfo", new() { Offset = place, Size = new(720, 110) });
        Label text = Ui.Text(box, "", Vector2.Zero, new(700, 110), 38, Palette.Sun);
        box.GameObject.SetActive(false);
        return box.GameObject.Add(new GiveUpInfoView { text = text });
    }

    private static Parts Panel(UiBox canvas, string name, Vector2 size, SKColor color)
    {
        UiBox root = canvas.GameObject.Child(name + "Popup", active: false).Add(new UiBox { Blocks = true }).Span();
        UiBox cover = root.Child("Cover", new UiBox()).Span();
        Image shade = cover.GameObject.Add(new Image { Color = ((Color)Palette.Ink).WithAlpha(CoverAlpha) });
        UiBox panel = Widgets.Panel(root, new() { Size = size }, color, 56);
        return new(root.GameObject, shade, panel, panel.GameObject.Add(new CanvasGroup()));
    }

    private sealed record Parts(GameObject Root, Image Cover, UiBox Panel, CanvasGroup Group);
}
