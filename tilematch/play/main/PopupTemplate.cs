using Quillster.Mahjong.Main.View.Common;
using SkiaSharp;

namespace Quillster.Mahjong.Main.View;

/// <summary>Builds the popups, each under a cover of its own.</summary>
internal static class PopupTemplate
{
    public const float CoverAlpha = .6f;
    private const int Order = 60;
    private const float ButtonStep = 162;
    private static readonly Vector2 wide = new(620, 128);
    private static readonly Picture
        worriedCat = Picture.Figure("mahjong/cat worried", k => k.Cat(mood: Mood.Shocked)),
        stuckTile = new("mahjong/stuck tile", 100, 100, k => DrawTile(k, 0, 0, 78, 8, k => k.Icon(Glyph.Lock, 0, 0, 70, Palette.Plum)), 20),
        unequalTiles = new("mahjong/unequal tiles", 100, 100, k =>
        {
            DrawTile(k, -25, -4, 58, -10, Icons.Apple);
            DrawTile(k, 25, 4, 58, 10, Icons.Whale);
        }, 20);

    public static void Build(GameObject game)
    {
        Canvas canvas = Canvas.Create("Popups", game, Order);
        canvas.GameObject.Add(new PopupManager
        {
            coroutineQueueComponent = canvas.GameObject.Add(new CoroutineQueueComponent()),
            popupViews =
            [
                AddPause(canvas), AddQuit(canvas), AddWon(canvas), AddLost(canvas),
                AddStop(canvas, "OutOfMoves", SpecialArt.Footprint, (p, s) => new OutOfMovesPopupView { root = p.Root, coverImage = p.Cover, panel = p.Group, giveUpInfoView = s.Info, giveUpButton = s.GiveUp }),
                AddStop(canvas, "TimeOver", SpecialArt.Clock, (p, s) => new TimeOverPopupView { root = p.Root, coverImage = p.Cover, panel = p.Group, giveUpInfoView = s.Info, giveUpButton = s.GiveUp }),
                AddStop(canvas, "OutOfFreeTiles", stuckTile, (p, s) => new OutOfFreeTilesPopupView { root = p.Root, coverImage = p.Cover, panel = p.Group, giveUpInfoView = s.Info, giveUpButton = s.GiveUp }),
                AddStop(canvas, "NoMoreSolvableTiles", unequalTiles, (p, s) => new NoMoreSolvableTilesPopupView
                {
                    root = p.Root, coverImage = p.Cover, panel = p.Group, giveUpInfoView = s.Info, giveUpButton = s.GiveUp, jokerButton = Ui.Button(p.Panel, s.HelpPlace, wide, Palette.Green, Words.Of("useJoker")).Button,
                }, ButtonStep),
            ],
        });
    }

    private static PausePopupView AddPause(UiBox canvas)
    {
        Parts p = Panel(canvas, "Pause", new(820, 740), Palette.Plum);
        Label title = Ui.Text(p.Panel, "", new(0, 252), new(720, 130), 88, Palette.Sun, TextStyle.Title);
        Label name = Ui.Text(p.Panel, "", new(0, 152), new(720, 70), 46, Palette.White, TextStyle.Bold);
        GiveUpInfoView info = AddInfo(p.Panel, new(0, 70));
        (Bottone goOn, _) = Ui.Button(p.Panel, new(0, -64), wide, Palette.Green, Words.Of("continue"));
        (Bottone giveUp, _) = Ui.Button(p.Panel, new(0, -228), wide, Palette.Slate, Words.Of("toMap"));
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

    /// <summary>A face that feels for the player, and a sign of what is wrong.</summary>
    /// <param name="help">Room for a button that helps.</param>
    private static T AddStop<T>(UiBox canvas, string name, Picture sign, Func<Parts, Stop, T> create, float help = 0) where T : MissingGoalsEndPopupView
    {
        float top = (780 + help) / 2, giveUpAt = 118 - top;
        Parts p = Panel(canvas, name, new(820, 2 * top), Palette.Slate);
        Ui.Art(p.Panel, worriedCat, new(-40, top - 192), 310);
        Ui.Art(p.Panel, sign, new(132, top - 268), 168);
        Ui.Text(p.Panel, Words.Of(char.ToLowerInvariant(name[0]) + name[1..]), new(0, top - 404), new(740, 110), 60, Palette.White, TextStyle.Title);
        GiveUpInfoView info = AddInfo(p.Panel, new(0, top - 506));
        (Bottone giveUp, _) = Ui.Button(p.Panel, new(0, giveUpAt), wide, Palette.Plum, Words.Of("giveUp"));
        T view = p.Panel.GameObject.Add(create(p, new(info, giveUp, new(0, giveUpAt + help))));
        // Help comes first.
        giveUp.Transform.SetAsLastSibling();
        return view;
    }

    private static void DrawTile(ArtKit k, float x, float y, float size, float turn, Action<ArtKit> icon) => k.At(x, y, size, () =>
    {
        TileArt.DrawSlab(k, TileArt.Ivory, TileArt.Back);
        k.Figure(0, 0, 76, () => icon(k));
    }, turn);

    private static GiveUpInfoView AddInfo(UiBox panel, Vector2 place)
    {
        UiBox box = panel.Child("GiveUpInfo", new() { Offset = place, Size = new(720, 110) });
        Label text = Ui.Text(box, "", Vector2.Zero, new(720, 110), 34, Palette.Sun);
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

    private sealed record Stop(GiveUpInfoView Info, Bottone GiveUp, Vector2 HelpPlace);

    private sealed record Parts(GameObject Root, Image Cover, UiBox Panel, CanvasGroup Group);
}
