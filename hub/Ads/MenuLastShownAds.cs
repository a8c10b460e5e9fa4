/*
 * Builds a page with one text field and an OK button, and fills the field with AdsManager's dump
 * whenever the page is opened.
 */
using Doravix.Engine;
using Harrowmint.Shared.Ads;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Menus;

/// <summary>Lists what was advertised last, for whoever looks for a fault. Only its button closes it.</summary>
public sealed class MenuLastShownAds : MenuInterfaccia
{
    public required Label text { get; init; }

    public static MenuLastShownAds Build(UiBox pages)
    {
        UiBox page = MenuKit.Page(pages, "Last shown ads", isWide: true);
        WideGround.Add(page, Loader.CoverTemplate.Ground);
        UiBox column = MenuKit.Column(page);
        UiBox card = MenuKit.Panel(column, MenuKit.At(50, 120, 980, 1440), Palette.Cream);
        Label text = MenuKit.Text(card, MenuKit.At(60, 60, 860, 1320), "", 40, TextAlign.Left);
        text.Height = 1;
        // The menu exists before the button, whose tap is bound to its OkPressed, and joins the
        // page last.
        var menu = new MenuLastShownAds { text = text, canUseBackButton = false };
        UiButtons.Crea(column, MenuKit.At(340, 1640, 400, 140), Palette.Green, MenuKit.Caption("common.ok"), onTap: menu.OkPressed);
        return page.GameObject.Add(menu);
    }

    /// <summary>
    /// The text is fetched once per opening, so what happens while the page is open shows only the
    /// next time.
    /// </summary>
    public void Open()
    {
        text.Text = AdsManager.instance.DumpLastShownAds();
        Entra();
    }

    public void OkPressed() => Esci();
}
