using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>The upper part that all menus about one game share.</summary>
internal static class BannerTemplate
{
    /// <summary>Where the scene ends, and how far its floor goes on beside a column that has shrunk.</summary>
    private const float FloorTop = 690, Beyond = 600;

    private static readonly Picture glow = new("menus/glow", 1240, 1240, k => k.Glow(0, 0, 620, Palette.Cream, .55f));

    /// <summary>The game's ground over the whole page.</summary>
    public static GameBanner AddGround(UiBox page)
    {
        Image mask = page.Child("colour", new UiBox()).Span().GameObject.Add(new Image());
        Image veil = page.Child("pattern", new() { Size = new(Screen.Width, Screen.MaxHeight) }).GameObject.Add(new Image());
        return page.GameObject.Add(new GameBanner { immagineMaschera = mask, Veil = veil });
    }

    /// <param name="column">Where the rest of the menu goes.</param>
    public static GameBanner Add(UiBox page, out UiBox column)
    {
        GameBanner banner = AddGround(page);
        column = MenuKit.Column(page);
        MenuKit.Image(column, MenuKit.At(-80, -290, 1240, 1240), glow);
        UiBox stage = column.Child("scene", MenuKit.At(50, 90, GamePictures.HeaderSize.X, GamePictures.HeaderSize.Y)).Pops(0);
        banner.Scene = stage.GameObject.Add(new Image());
        // What the scene's lower edge cuts off stands behind it, as on the game's card.
        banner.Floor = column.Child("floor", MenuKit.At(-Beyond, FloorTop, Screen.Width + 2 * Beyond, Screen.MaxHeight)).GameObject.Add(new Image());
        column.Child("edge", MenuKit.At(-Beyond, FloorTop, Screen.Width + 2 * Beyond, 10)).GameObject.Add(new Image { Color = Palette.Ink });
        return banner;
    }

    public static Label AddTitle(UiBox column) => MenuKit.Title(column, MenuKit.At(40, 530, 1000, 150), "", 104, Palette.Sun, arch: 26);

    /// <summary>Red alone, who looks in from below.</summary>
    public static void AddFan(UiBox column) => MenuKit.Actor(column, Screen.Width / 2, 1740, 660, MenuArt.Player(Palette.Red, faces: false));

    /// <summary>The level that is next in a game with levels.</summary>
    public static (GameObject Badge, Label Text) AddLevel(UiBox column)
    {
        UiBox ribbon = column.Child("level", MenuKit.At(340, 850, 400, 110));
        Image band = MenuKit.Image(ribbon, new() { Size = ribbon.Size }, new("menus/level", 400, 110, k => k.Ribbon(0, 0, 300, 86, Palette.Sun.Shade(.06f)), 30));
        MenuKit.Title(band.Get<UiBox>()!, MenuKit.At(60, 5, 190, 96), MenuKit.Caption("menus.level"), 44, Palette.White);
        return (ribbon.GameObject, MenuKit.Title(band.Get<UiBox>()!, MenuKit.At(250, 5, 90, 96), "", 50, Palette.White));
    }
}
