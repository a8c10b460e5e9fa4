/*
 * Shows a shaded panel with two buttons: one runs the retry action given by the caller, the other
 * closes the menu. Build makes the retry button first, because the menu keeps its box, and the
 * back button after the menu, whose Chiudi it calls.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Menus;

/// <summary>A world match cannot begin without a connection.</summary>
public sealed class MenuOffline : MenuInterfaccia
{
    private UiBox Retry { get; init; } = null!;

    public override void Entra(Action? callback = null)
    {
        base.Entra(callback);
        // Chosen on each entry, after the base has opened the menu, so the selection starts on
        // retry and not on back.
        World.Ui.Choose(Retry);
    }

    internal static MenuOffline Build(UiBox pages, Action retry)
    {
        UiBox page = MenuKit.Page(pages, "No connection");
        page.Child("shade", new UiBox()).Span().GameObject.Add(new Image { Color = ((Color)Palette.Ink).WithAlpha(.6f) });
        UiBox panel = MenuKit.Panel(page, new() { Size = new(920, 1020) }, Palette.Cream);
        Online.OfflineArt.Fill(panel, "world.offline", "world.offlineline");
        // Nothing here closes the menu on a retry; that is left to the action.
        Bottone again = UiButtons.Crea(panel, MenuKit.At(110, 650, 700, 140), Palette.Green, MenuKit.Caption("common.retry"), Glyph.Restart, retry);
        var menu = new MenuOffline { coversAll = false, Retry = again.GameObject.Need<UiBox>() };
        UiButtons.Crea(panel, MenuKit.At(110, 830, 700, 130), Palette.Slate, MenuKit.Caption("common.back"), Glyph.Back, menu.Chiudi);
        return page.GameObject.Add(menu);
    }
}
