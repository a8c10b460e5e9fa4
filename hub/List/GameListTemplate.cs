using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;

namespace Harrowmint.Doravix.Menus;

/// <summary>Lays out the list of games: a bar that stays, and under it the cards, first the games for two, then those for one.</summary>
internal static class GameListTemplate
{
    private const float BarHeight = 168, Margin = 40, Gap = 28, RowGap = 48, HeadingHeight = 64;

    private static readonly Picture ground = new("list/ground", Screen.Width, Screen.MaxHeight, k =>
        k.Ground(new(-Screen.Width / 2, -Screen.MaxHeight / 2, Screen.Width / 2, Screen.MaxHeight / 2), Palette.Cream.Mix(Palette.Paper, .5f), Pattern.Shapes, 170, .5f));

    private static readonly Picture bar = new("list/bar", Screen.Width, BarHeight, k => k.Panel(new(-580, -300, 580, BarHeight / 2), Palette.Night, 40, 14), 40);
    private static readonly Picture heart = new("list/favourite", 64, 64, k => k.Badge(0, 0, 32, Palette.Pink, Glyph.Heart), 20);

    public readonly record struct Cards(IReadOnlyList<BottoneGiocoContainer> Containers, GameObject? Tabs);

    public static Cards Build(Canvas canvas, IReadOnlyList<Gioco> games, IEnumerable<HubPart> parts)
    {
        MenuKit.Image(canvas, new() { Size = new(Screen.Width, Screen.MaxHeight) }, ground);
        ScrollView scroll = Widgets.List(canvas, new UiBox { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, Size = Vector2.Zero });
        scroll.Content.GameObject.Add(new GridLayout { Columns = 1, Padding = new(0, BarHeight + RowGap), Spacing = new(0, RowGap) });
        UiBox? shortcuts = games.Any(game => game.isSingle) && games.Any(game => !game.isSingle) ? Row("shortcuts", 92) : null;
        BottoneGiocoContainer forTwo = AddCards(Row("for two", 0), games.Where(game => !game.isSingle));
        UiBox heading = Row("heading", HeadingHeight);
        BottoneGiocoContainer forOne = AddCards(Row("for one", 0), games.Where(game => game.isSingle));
        UiBox bar = scroll.GameObject.Find("bar")!.Need<UiBox>();
        scroll.GameObject.Add(new ScrollViewAutoHide { scrollRect = scroll, scrollBar = bar });
        GamesListScroll guide = scroll.GameObject.Add(new GamesListScroll { _scrollRect = scroll, _topBarScrollTarget = scroll.Content, _singlePlayerScrollTarget = heading });
        if (shortcuts is not null) AddShortcuts(shortcuts, guide);
        if (forOne.gameButtons.Count > 0) AddHeading(heading, Glyph.Player, "menus.forone");
        scroll.Content.GameObject.Need<GridLayout>().Arrange();
        AddBar(canvas, parts);
        return new([forTwo, forOne], shortcuts?.GameObject);

        UiBox Row(string name, float height) => scroll.Content.Child(name, new() { Size = new(Screen.Width, height) });
    }

    private static BottoneGiocoContainer AddCards(UiBox row, IEnumerable<Gioco> games)
    {
        GridLayout grid = row.GameObject.Add(new GridLayout { Columns = 2, Cell = GamePictures.CardSize, Spacing = new(Gap, RowGap), Padding = new(Margin, 0) });
        BottoneGioco[] cards = [.. games.Select(game => AddCard(row, game))];
        grid.Arrange();
        return row.GameObject.Add(new BottoneGiocoContainer { gameButtons = cards });
    }

    private static BottoneGioco AddCard(UiBox row, Gioco gioco)
    {
        UiBox card = row.Child(gioco.nome.GetStringaTradotta(), new() { Size = GamePictures.CardSize });
        Image face = MenuKit.Image(card, new() { Size = GamePictures.CardSize }, GamePictures.Card(gioco));
        Image badge = MenuKit.Image(face.Get<UiBox>()!, new() { Anchor = Vector2.One, Offset = new(-34, -30), Size = new(64) }, heart);
        BottoneGioco button = card.GameObject.Add(new BottoneGioco { gioco = gioco, favoriteBadge = badge.GameObject });
        var touch = new Bottone { elementi = [new(face.GameObject) { scala = new() { valorePremuto = new(.96f) } }] };
        touch.callback.onPress.Wire(button.OnButtonPress);
        touch.callback.onRelease.Wire(button.OnButtonRelease);
        touch.callback.onTap.Wire(button.OnButtonClicked);
        card.GameObject.Add(touch);
        return button;
    }

    private static void AddShortcuts(UiBox row, GamesListScroll guide)
    {
        const float width = (Screen.Width - 2 * Margin - Gap) / 2;
        Bottoni.Crea(row, MenuKit.At(Margin, 0, width, 92), Palette.Slate, MenuKit.Caption("menus.fortwo"), Glyph.Players, guide.ScrollToTop);
        Bottoni.Crea(row, MenuKit.At(Margin + width + Gap, 0, width, 92), Palette.Slate, MenuKit.Caption("menus.forone"), Glyph.Player, guide.ScrollToSinglePlayer);
    }

    private static void AddHeading(UiBox row, Glyph glyph, string text)
    {
        MenuKit.Image(row, MenuKit.At(Margin, 5, 54, 54), Picture.Glyph(glyph, Palette.Pink));
        MenuKit.Text(row, MenuKit.At(Margin + 70, 0, 800, HeadingHeight), MenuKit.Word(text), 44, TextAlign.Left, bold: true);
    }

    private static void AddBar(Canvas canvas, IEnumerable<HubPart> parts)
    {
        UiBox top = canvas.Child("bar", new() { Anchor = new(.5f, 1), Pivot = new(.5f, 1), Size = new(Screen.Width, BarHeight), Blocks = true });
        top.GameObject.Add(new Image { Picture = bar });
        FasciaPunteggi wins = top.GameObject.Add(new FasciaPunteggi { scrittaPuntiRosso = AddWins(top, 92, Palette.Red), scrittaPuntiBlu = AddWins(top, 170, Palette.Blue) });
        const float Side = 92, Edge = Screen.Width - 36, TitleLeft = 240;
        float left = Edge - Side;
        Bottoni.Crea(top, MenuKit.At(left, 32, Side, Side), Palette.Grape, glyph: Glyph.Gear, onTap: static () => ControllerMenu.Instance!.ApriMenuOpzioni());
        foreach (HubPart part in parts)
            if (part.BarSign is { } sign) Bottoni.Crea(top, MenuKit.At(left -= Side + 12, 32, Side, Side), Palette.Grape, glyph: sign, onTap: part.OpenFromBar);
        // In the middle of the screen while there is room.
        float right = MathF.Min(left - 20, Screen.Width - TitleLeft);
        MenuKit.Title(top, MenuKit.At(TitleLeft, 18, right - TitleLeft, 120), MenuKit.Caption("menus.pick"), 62, Palette.White);
    }

    private static Label AddWins(UiBox top, float x, SkiaSharp.SKColor side)
    {
        Image badge = MenuKit.Image(top, MenuKit.At(x - 48, 30, 96, 96), new($"list/wins {side}", 96, 96, k => k.Badge(0, 0, 48, side), 20));
        return MenuKit.Title(badge.Get<UiBox>()!, new() { Size = new(64, 60), Offset = new(0, 3) }, "0", 44, Palette.White);
    }
}
