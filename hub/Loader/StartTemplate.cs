/*
 * Builds the two pages that a first start may show: the welcome with its consent, and the choice
 * about advertising. Both begin with Page, which makes an inactive page and returns the column for
 * its content. The menu component is created before the buttons, which need its methods, and is
 * put on the page last. StartMenu.Open then shows the page, and an answer saves the user and
 * switches the page off again.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Shared.Views;
using SkiaSharp;

namespace Harrowmint.Doravix.Loader;

/// <summary>Lays out the questions of a first start, on the cover's own ground and with its two friends.</summary>
internal static class StartTemplate
{
    private const float CardWidth = 960, RowHeight = 150, Friend = 400;

    public static MenuStart BuildStart(UiBox pages)
    {
        UiBox column = Page(pages, "Start");
        CoverTemplate.AddName(column, 660);
        AddFriends(column, 330);
        UiBox card = Widgets.Panel(column, new() { Offset = new(0, -250), Size = new(CardWidth, 800) }, Palette.Cream);
        MenuKit.Title(card, MenuKit.At(40, 40, CardWidth - 80, 110), MenuKit.Caption("start.welcome"), 84, Palette.Sun);
        AddRow(card, 0, Glyph.Lock, Palette.Green, "start.stays");
        AddRow(card, 1, Glyph.Heart, Palette.Pink, "start.cards");
        AddRow(card, 2, Glyph.Globe, Palette.Aqua, "start.figures");
        // Links in this text may only carry the ids t and p, since the handler throws on others.
        Label terms = MenuKit.Text(card, MenuKit.At(140, 640, CardWidth - 280, 120), MenuKit.Word("start.terms"), 36);
        terms.GameObject.Add(new TermsHyperlinkHandler());
        var menu = new MenuStart();
        UiBox place = new() { Offset = new(0, -780), Size = new(560, 150) };
        // Open reads First to place the keys, so it has to be set before the page is opened.
        menu.First = UiButtons.Crea(column, place, Palette.Green, MenuKit.Caption("common.play"), Glyph.Play, menu.PlayPressed).GameObject.Need<UiBox>();
        // Page returned only the column, so the page is found by the name given above. The menu
        // must sit on the page itself: closing switches off the menu's own object, ground
        // included.
        return pages.GameObject.Find("Start")!.Add(menu);
    }

    public static MenuTargetedAds BuildTargetedAds(UiBox pages)
    {
        UiBox column = Page(pages, "TargetedAds");
        AddFriends(column, 350);
        UiBox card = Widgets.Panel(column, new() { Offset = new(0, -150), Size = new(CardWidth, 640) }, Palette.Cream);
        MenuKit.Title(card, MenuKit.At(40, 44, CardWidth - 80, 110), MenuKit.Caption("start.adstitle"), 84, Palette.Sun);
        MenuKit.Text(card, MenuKit.At(70, 180, CardWidth - 140, 230), MenuKit.Word("start.adsline"), 44, bold: true);
        // First stays unset here, so Open selects neither answer in advance.
        var menu = new MenuTargetedAds();
        // Both answers are as easy to give.
        UiButtons.Crea(card, MenuKit.At(50, 450, 415, 130), Palette.Slate, MenuKit.Caption("start.adsno"), onTap: menu.PlayRejectPressed);
        // Two buttons of 415 with 30 between them leave 50 on either side of the 960 card.
        UiButtons.Crea(card, MenuKit.At(495, 450, 415, 130), Palette.Green, MenuKit.Caption("start.adsyes"), onTap: menu.PlayPressed);
        return pages.GameObject.Find("TargetedAds")!.Add(menu);
    }

    private static UiBox Page(UiBox pages, string name)
    {
        UiBox page = pages.GameObject.Child(name, active: false).Add(new UiBox { Blocks = true }).Span();
        page.GameObject.Add(new CanvasGroup());
        WideGround.Add(page, CoverTemplate.Ground);
        return MenuKit.Column(page);
    }

    /// <summary>
    /// Call this before adding the card: the friends reach 20 below its upper edge (130 against
    /// 150, or 150 against 170), and the card has to cover that.
    /// </summary>
    private static void AddFriends(UiBox column, float y)
    {
        CoverTemplate.AddFriend(column, Palette.Red, new(-230, y), Friend);
        CoverTemplate.AddFriend(column, Palette.Blue, new(230, y), Friend);
    }

    private static void AddRow(UiBox card, int row, Glyph sign, SKColor color, string text)
    {
        // Row 2 starts at 480 and its text ends at 610, just above the terms at 640; a fourth row
        // would run into them.
        float y = 180 + row * RowHeight;
        MenuKit.Image(card, MenuKit.At(64, y + 10, 110, 110), new($"start/{sign}", 100, 100, k => k.Badge(0, 0, 46, color, sign), 12));
        MenuKit.Text(card, MenuKit.At(210, y, CardWidth - 270, 130), MenuKit.Word(text), 42, TextAlign.Left, bold: true);
    }
}
