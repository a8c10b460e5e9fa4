/*
 * Builds the tutorial menu once, for whichever game is set on it later. Names, words and scene are
 * left empty here and filled by the menu's Entra and ShowStep. Next and Done begin as bare boxes,
 * because the menu needs them when it is made, while their buttons need the menu for their taps.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>Lays out the pages that explain a game.</summary>
internal static class TutorialTemplate
{
    /// <summary>
    /// The number of dots made. StepMarks hides those beyond the game's pages, but adds none, so a
    /// longer tutorial needs a higher number here.
    /// </summary>
    private const int MostSteps = 5;
    /// <summary>
    /// The words begin at 696 and end at 906, which leaves 16 above the keys. Change one and the
    /// other has to follow.
    /// </summary>
    private const float WordsHeight = 210, KeysTop = 922;
    private static readonly Picture dot = new("tutorial/dot", 30, 30, k => k.Fill(Shape.Circle(0, 0, 14), Palette.White), 2);

    public static MenuTutorialVideo Build(UiBox pages)
    {
        UiBox page = MenuKit.Page(pages, "Tutorial");
        GameBanner ground = BannerTemplate.AddGround(page);
        UiBox column = MenuKit.Column(page);
        Label name = MenuKit.Title(column, MenuKit.At(160, 120, 760, 130), "", 88, Palette.Sun, arch: 16);

        UiBox leaf = column.Child("leaf", MenuKit.At(50, 320, 980, 1084));
        // Sits on the leaf, the object that Turn hides and brings back, so the banner, the name
        // and the buttons stay still while a page turns.
        leaf.GameObject.Add(Transitions.Snap());
        UiBox panel = MenuKit.Panel(leaf, new() { Size = leaf.Size }, Palette.Cream);
        Image scene = panel.Child("scene", MenuKit.At(50, 50, GamePictures.StepSize.X, GamePictures.StepSize.Y)).GameObject.Add(new Image());
        Label words = MenuKit.Text(panel, MenuKit.At(70, 696, 840, WordsHeight), "", 46, bold: true);
        UiBox keys = panel.Child("keys", new() { Size = panel.Size });
        keys.GameObject.Add(new KeysReminder());
        Image red = AddKeys(keys, 290, Palette.Red), blue = AddKeys(keys, 500, Palette.Blue);

        // Has no size and lies on the middle line of the column. StepMarks spreads the dots around
        // this point: three pages give -54, 0 and 54.
        UiBox dots = column.Child("marks", MenuKit.At(540, 1476, 0, 0));
        StepMarks marks = dots.GameObject.Add(new StepMarks { Dots = [.. Enumerable.Range(0, MostSteps).Select(_ => MenuKit.Image(dots, new() { Size = new(30) }, dot))] });
        // Both take the same place; ShowStep keeps one of them active at a time.
        GameObject next = column.Child("next", MenuKit.At(340, 1560, 400, 130)).GameObject, done = column.Child("done", MenuKit.At(340, 1560, 400, 130)).GameObject;
        var menu = new MenuTutorialVideo
        {
            immagineBanner = ground,
            gameName = name,
            Page = leaf.GameObject,
            Scene = scene,
            Explanation = words,
            RedKeys = red,
            BlueKeys = blue,
            Marks = marks,
            Next = next,
            Done = done,
        };
        UiButtons.Crea(next.Need<UiBox>(), new() { Size = new(400, 130) }, Palette.Green, MenuKit.Caption("menus.next"), onTap: () => menu.Turn(1));
        UiButtons.Crea(done.Need<UiBox>(), new() { Size = new(400, 130) }, Palette.Green, MenuKit.Caption("common.ok"), Glyph.Check, menu.Chiudi);
        MenuKit.Back(page, menu.Chiudi);
        return page.GameObject.Add(menu);
    }

    /// <summary>What one side presses, on a cushion of its colour.</summary>
    private static Image AddKeys(UiBox keys, float x, SkiaSharp.SKColor side)
    {
        // The cushion is 20 wider and 16 higher than the keys. They are set in by half of that, 10
        // and 8, which leaves an even rim.
        Vector2 cushion = MenuArt.KeysSize + new Vector2(20, 16);
        MenuKit.Image(keys, MenuKit.At(x, KeysTop, cushion.X, cushion.Y),
            new($"tutorial/cushion {side}", cushion.X, cushion.Y, k => k.Fill(Shape.Box(0, 0, cushion.X, cushion.Y, 34), side)));
        return MenuKit.Image(keys, MenuKit.At(x + 10, KeysTop + 8, MenuArt.KeysSize.X, MenuArt.KeysSize.Y), MenuArt.Keys(Giocatore.ROSSO, GameKeys.Pointer));
    }
}
