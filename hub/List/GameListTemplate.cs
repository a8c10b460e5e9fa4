/*
 * Builds the list screen from the games and the hub's parts, and returns the card container with
 * the shortcut row, if there is one. Build fills one scrolled column: shortcuts, favourites, a
 * section for each family that has games, the section for one player, and last what the parts add.
 * The shortcut row is added early to stand on top but gets its buttons late, because they need the
 * scroll guide, and the guide needs the heading of the section for one.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Osmerith;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Menus;

/// <summary>Lays out the list of games: a bar that stays, and under it the cards, family by family and then those for one.</summary>
internal static class GameListTemplate
{
    /// <summary>
    /// A shortcut is as wide as a card in GamePictures, and both use the same Gap, so the two
    /// shortcuts match the two columns of cards.
    /// </summary>
    private const float BarHeight = 168, Gap = ListWidth.Gap, CardGap = 48, RowGap = 26, HeadingHeight = 116, ShortcutWidth = 486;

    private static readonly Picture heart = new("list/favourite", 64, 64, k => k.Badge(0, 0, 32, Palette.Pink, Glyph.Heart), 20);

    public readonly record struct Cards(BottoneGiocoContainer Container, GameObject? Tabs);

    public static Cards Build(Canvas canvas, IReadOnlyList<Gioco> games, IReadOnlyList<HubPart> parts)
    {
        WideGround.Add(canvas, Ground);
        ScrollView scroll = Widgets.List(canvas, new UiBox { AnchorMin = Vector2.Zero, AnchorMax = Vector2.One, Size = Vector2.Zero });
        UiBox rows = scroll.Content;
        // Starts the rows 168 + 26 = 194 units down, clear of the bar that covers the upper end.
        rows.GameObject.Add(new GridLayout { Columns = 1, Padding = new(0, BarHeight + RowGap), Spacing = new(0, RowGap) });
        // Only a mix of both kinds gives the shortcuts two places to lead to; otherwise there is
        // no row, and Tabs is null.
        UiBox? shortcuts = games.Any(game => game.isSingle) && games.Any(game => !game.isSingle) ? AddRow(rows, "shortcuts", 92) : null;
        BottoneGiocoContainer cards = AddSections(rows, games, out ListSection forOne);
        foreach (HubPart part in parts) part.BuildListEnd(rows);

        scroll.GameObject.Add(new ScrollViewAutoHide { scrollRect = scroll, scrollBar = scroll.GameObject.Find("bar")!.Need<UiBox>() });
        GamesListScroll guide = scroll.GameObject.Add(new GamesListScroll
        {
            _scrollRect = scroll,
            _topBarScrollTarget = rows,
            _singlePlayerScrollTarget = forOne.Heading.Need<UiBox>(),
            TopMargin = BarHeight,
        });
        if (shortcuts is not null) AddShortcuts(shortcuts, guide);
        UiBox topBar = ListBarTemplate.Build(canvas, BarHeight, parts);
        rows.GameObject.Add(new ListWidth
        {
            Around = scroll.GameObject.Need<UiBox>(),
            Cards = [cards.Favourites.Cards, .. cards.Families.Select(family => family.Section.Cards)],
            Changed = width => topBar.Size = new(width + 2 * ListWidth.Margin, BarHeight),
        });
        return new(cards, shortcuts?.GameObject);
    }

    private static BottoneGiocoContainer AddSections(UiBox rows, IReadOnlyList<Gioco> games, out ListSection forOne)
    {
        // Gets no cards here; the container's UpdateFavoriteGames moves them in.
        ListSection favourites = AddSection(rows, "menus.favourites", Glyph.Heart);
        var families = new List<(ListSection, IReadOnlyList<BottoneGioco>)>();
        // Sections follow the numbers of GameFamily, and games keep their given order within one.
        // Key 0 takes the title menus.family1.
        foreach (IGrouping<GameFamily, Gioco> family in games.Where(game => !game.isSingle).GroupBy(game => game.family).OrderBy(family => family.Key))
            Fill(AddSection(rows, $"menus.family{(int)family.Key + 1}", SignOf(family.Key)), family);
        // Made even if no game is for one, since Build needs its heading as a scroll target.
        forOne = AddSection(rows, "menus.forone", Glyph.Player);
        Fill(forOne, games.Where(game => game.isSingle));
        return rows.GameObject.Add(new BottoneGiocoContainer { Favourites = favourites, Families = families });

        // The spread makes the cards at once and only once; a lazy query would add new cards to
        // the row each time it was gone through.
        void Fill(ListSection section, IEnumerable<Gioco> its) => families.Add((section, [.. its.Select(game => AddCard(section.Cards.GameObject.Need<UiBox>(), game))]));
    }

    private static ListSection AddSection(UiBox rows, string title, Glyph sign)
    {
        UiBox heading = AddRow(rows, title, HeadingHeight);
        MenuKit.Image(heading, MenuKit.At(0, 24, 50, 50), Picture.Glyph(sign, Palette.Slate.Tint(.25f), edge: false));
        Label words = MenuKit.Text(heading, MenuKit.At(66, 18, 800, 64), MenuKit.Word(title), 42, TextAlign.Left, bold: true);
        words.Color = Palette.Slate;
        return new()
        {
            Heading = heading.GameObject,
            Cards = AddRow(rows, title + " cards", 0).GameObject.Add(new GridLayout { Columns = 2, Cell = GamePictures.CardSize, Spacing = new(Gap, CardGap) }),
        };
    }

    private static UiBox AddRow(UiBox rows, string name, float height) => rows.Child(name, new() { Size = new(Screen.Width, height) });

    private static Glyph SignOf(GameFamily family) => family switch
    {
        GameFamily.Duels => Glyph.Players,
        GameFamily.Sports => Glyph.Flag,
        GameFamily.Arcade => Glyph.Bolt,
        GameFamily.Board => Glyph.Crown,
        GameFamily.Dice => Glyph.Grid,
        _ => Glyph.Bulb,
    };

    /// <summary>
    /// The width is part of the name, so grounds of different widths are told apart, and the
    /// invariant format keeps the name the same whatever the culture.
    /// </summary>
    private static Picture Ground(float width) => new(FormattableString.Invariant($"list/ground {width}"), width, Screen.MaxHeight, k =>
        k.Ground(new(-width / 2, -Screen.MaxHeight / 2, width / 2, Screen.MaxHeight / 2), Palette.Cream.Mix(Palette.Paper, .5f), Pattern.Shapes, 170, .5f));

    private static BottoneGioco AddCard(UiBox row, Gioco gioco)
    {
        UiBox card = row.Child(gioco.nome.GetStringaTradotta(), new() { Size = GamePictures.CardSize });
        Image face = MenuKit.Image(card, new() { Size = GamePictures.CardSize }, GamePictures.Card(gioco));
        Image badge = MenuKit.Image(face.Get<UiBox>()!, new() { Anchor = Vector2.One, Offset = new(-34, -30), Size = new(64) }, heart);
        BottoneGioco button = card.GameObject.Add(new BottoneGioco { gioco = gioco, favoriteBadge = badge.GameObject });
        // Only the face shrinks to .96 when pressed, and the badge with it as its child; the card
        // keeps its size in the grid.
        var touch = new Bottone { elementi = [new(face.GameObject) { scala = new() { valorePremuto = new(.96f) } }] };
        // Press decides whether the tap will count, and tap reads that answer. Release clears it
        // only after .1 seconds, so a tap reported just after the release still finds it.
        touch.callback.onPress.Wire(button.OnButtonPress);
        touch.callback.onRelease.Wire(button.OnButtonRelease);
        touch.callback.onTap.Wire(button.OnButtonClicked);
        card.GameObject.Add(touch);
        return button;
    }

    private static void AddShortcuts(UiBox row, GamesListScroll guide)
    {
        Place(-1, "menus.fortwo", Glyph.Players, guide.ScrollToTop);
        Place(1, "menus.forone", Glyph.Player, guide.ScrollToSinglePlayer);

        // Each centre lies half a width and half a gap from the middle, to the left for -1, which
        // leaves exactly Gap between the two.
        void Place(int side, string text, Glyph sign, Action go) =>
            UiButtons.Crea(row, new() { Offset = new(side * (ShortcutWidth + Gap) / 2, 0), Size = new(ShortcutWidth, 92) }, Palette.Slate, MenuKit.Caption(text), sign, go);
    }
}
