using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>Lays out the pages that explain a game.</summary>
internal static class TutorialTemplate
{
    private const int MostSteps = 5;
    private static readonly Picture dot = new("tutorial/dot", 30, 30, k => k.Fill(Shape.Circle(0, 0, 14), Palette.White), 2);

    public static MenuTutorialVideo Build(UiBox pages)
    {
        UiBox page = MenuKit.Page(pages, "Tutorial");
        GameBanner ground = BannerTemplate.AddGround(page);
        UiBox column = MenuKit.Column(page);
        Label name = MenuKit.Title(column, MenuKit.At(160, 120, 760, 130), "", 88, Palette.Sun, arch: 16);

        UiBox leaf = column.Child("leaf", MenuKit.At(50, 330, 980, 1020));
        leaf.GameObject.Add(Transizioni.Scatto());
        UiBox panel = MenuKit.Panel(leaf, new() { Size = leaf.Size }, Palette.Cream);
        Image scene = panel.Child("scene", MenuKit.At(50, 50, GamePictures.StepSize.X, GamePictures.StepSize.Y)).GameObject.Add(new Image());
        Label words = MenuKit.Text(panel, MenuKit.At(70, 700, 840, 270), "", 46, bold: true);

        UiBox dots = column.Child("marks", MenuKit.At(540, 1430, 0, 0));
        StepMarks marks = dots.GameObject.Add(new StepMarks { Dots = [.. Enumerable.Range(0, MostSteps).Select(_ => MenuKit.Image(dots, new() { Size = new(30) }, dot))] });
        GameObject next = column.Child("next", MenuKit.At(340, 1530, 400, 130)).GameObject, done = column.Child("done", MenuKit.At(340, 1530, 400, 130)).GameObject;
        var menu = new MenuTutorialVideo
        {
            immagineBanner = ground,
            gameName = name,
            Page = leaf.GameObject,
            Scene = scene,
            Explanation = words,
            Marks = marks,
            Next = next,
            Done = done,
        };
        Bottoni.Crea(next.Need<UiBox>(), new() { Size = new(400, 130) }, Palette.Green, MenuKit.Caption("menus.next"), onTap: () => menu.Turn(1));
        Bottoni.Crea(done.Need<UiBox>(), new() { Size = new(400, 130) }, Palette.Green, MenuKit.Caption("common.ok"), Glyph.Check, menu.Chiudi);
        MenuKit.Back(page, menu);
        return page.GameObject.Add(menu);
    }
}
