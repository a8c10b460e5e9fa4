/*
 * Builds the page, hands its widgets to a new menu and attaches that menu to the page last.
 * BannerTemplate supplies both the banner and the column on which the rest hangs. No game is known
 * here, so the caller must still call Initialize on the result.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>Lays out the menu between two levels.</summary>
internal static class NextLevelTemplate
{
    public static MenuSingleGameNextLevel Build(UiBox pages)
    {
        UiBox page = MenuKit.Page(pages, "Next level"), column;
        GameBanner banner = BannerTemplate.Add(page, out column);
        Label title = BannerTemplate.AddTitle(column);
        MenuKit.Title(column, MenuKit.At(90, 720, 900, 110), MenuKit.Caption("menus.won"), 76, Palette.White);
        (GameObject level, Label levelText) = BannerTemplate.AddLevel(column);
        // Made before the two buttons below, because their callbacks are methods of this object.
        var menu = new MenuSingleGameNextLevel { immagineBanner = banner, scrittaTitolo = title, levelNumber = level, levelNumberText = levelText };
        BannerTemplate.AddFan(column);
        UiBox play = column.Child("next", MenuKit.At(240, 1040, 600, 190)).Pops(1);
        UiButtons.Crea(play, new() { Size = new(600, 170) }, Palette.Green, MenuKit.Caption("common.play"), Glyph.Play, menu.PlayPressed);
        MenuKit.Back(page, menu.Chiudi);
        return page.GameObject.Add(menu);
    }
}
