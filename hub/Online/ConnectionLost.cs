/*
 * Covers a running match with a shaded page whose back key and single button both call
 * LeaveCurrentGame. Pages already open on the overlay are closed first, so none is left beneath to
 * return to.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Menus;

namespace Harrowmint.Doravix.Online;

/// <summary>Ends a world match in the middle. There is no way but back.</summary>
internal static class ConnectionLost
{
    public static void Open(Controller hub)
    {
        if (hub.Overlay.Pages.IsOpen) hub.Overlay.Pages.CloseAll();
        UiBox page = hub.Overlay.Pages.Open("Connection lost", back: hub.LeaveCurrentGame);
        page.Child("shade", new UiBox()).Span().GameObject.Add(new Image { Color = ((Color)Palette.Ink).WithAlpha(.6f) });
        UiBox panel = MenuKit.Panel(page, new() { Size = new(920, 860) }, Palette.Cream).Pops(0);
        OfflineArt.Fill(panel, "world.lost", "world.lostline");
        Bottone leave = UiButtons.Crea(panel, MenuKit.At(110, 660, 700, 140), Palette.Slate, MenuKit.Caption("world.leave"), Glyph.Back, hub.LeaveCurrentGame);
        // Preselects the button, so that it can be pressed without pointing at it first.
        page.World.Ui.Choose(leave.GameObject.Need<UiBox>());
    }
}
