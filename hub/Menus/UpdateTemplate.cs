/*
 * Builds a page with a rocket, a title, a line of text and, where possible, a way to the store. It
 * adds no back button, in keeping with MenuUpdateRequired, which switches the back key off in its
 * constructor. The menu needs no widgets, only the page it is attached to.
 */
using Doravix.Engine;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix.Menus;

/// <summary>Lays out the page that a version sees when it is too old to go on.</summary>
internal static class UpdateTemplate
{
    public static MenuUpdateRequired Build(UiBox pages)
    {
        UiBox page = MenuKit.Page(pages, "Update", isWide: true);
        WideGround.Add(page, Loader.CoverTemplate.Ground);
        UiBox column = MenuKit.Column(page);
        MenuKit.Actor(column, Screen.Width / 2, 640, 760, Picture.Figure("update/rocket", k => k.Rocket(Palette.Sun)));
        MenuKit.Title(column, MenuKit.At(40, 1060, 1000, 170), MenuKit.Caption("start.updatetitle"), 120, Palette.Sun, arch: 24);
        MenuKit.Text(column, MenuKit.At(140, 1270, 800, 160), MenuKit.Word("start.updateline"), 48, bold: true);
        var menu = new MenuUpdateRequired();
        // Without a store address the button would lead nowhere, so it is left out and the page
        // shows only its message.
        if (page.GameObject.World.Service<Platform>().Addresses.Store != "")
            UiButtons.Crea(column, MenuKit.At(290, 1500, 500, 150), Palette.Green, MenuKit.Caption("start.updateget"), onTap: menu.StorePressed);
        return page.GameObject.Add(menu);
    }
}
