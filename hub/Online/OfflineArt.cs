/*
 * Draws the sad plug and, through Fill, puts it with a title and a line of text on a panel that
 * the caller made. The picture is held once and shared by both pages. Callers add their own
 * buttons below.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using SkiaSharp;

namespace Harrowmint.Doravix.Online;

/// <summary>What both pages about a missing connection show.</summary>
internal static class OfflineArt
{
    /// <summary>A plug that has come out, and does not like it.</summary>
    private static readonly Picture plug = Picture.Figure("world/plug", k =>
    {
        // Each cord ends at a point that a later shape covers: (-18, 12) lies within the orange
        // body, (26, -22) within the last box.
        k.Body(Shape.Limb(8, -50, 34, -38, 44, -24, 30, -18, 12), Palette.Coal, 2);
        k.Body(Shape.Limb(8, 50, -34, 40, -44, 30, -36, 26, -22), Palette.Coal, 2);
        // Both prongs turn about x = -4, midway between -12 and 4, so they tilt as a pair.
        foreach (float x in new[] { -12f, 4 }) k.Body(Shape.Box(x, -26, 6, 18, 3).Turn(30, -4, 0), Palette.Sun, 2);
        SKPath body = Shape.Box(-10, 4, 44, 36, 14).Turn(30, -10, 4);
        k.Body(body, Palette.Orange, 5);
        k.Face(-10, 4, 20, Mood.Sad, lid: Palette.Orange);
        k.Body(Shape.Box(27, -18, 28, 26, 10).Turn(30, 27, -18), Palette.Grape, 4);
    });

    /// <summary>
    /// Widths follow the panel: at 920 the title gets 840 and the text 780. The text ends at 520 +
    /// 110 = 630, so buttons must start below that.
    /// </summary>
    public static void Fill(UiBox panel, string title, string line)
    {
        float width = panel.Extent.X;
        MenuKit.Title(panel, MenuKit.At(40, 50, width - 80, 130), MenuKit.Caption(title), 88, Palette.Sun, arch: 16);
        MenuKit.Actor(panel, width / 2, 350, 300, plug);
        MenuKit.Text(panel, MenuKit.At(70, 520, width - 140, 110), MenuKit.Word(line), 42);
    }
}
