/*
 * Builds the bar over the list and returns its inner box, which holds the scores, the title and
 * the buttons. Build stretches the bar and its ground across the canvas, while the inner box
 * starts at the screen's standard width. Buttons come before the title, because they are laid
 * inwards from the right edge and the title gets what they leave.
 */
using Doravix.Engine;
using Harrowmint.Shared.Views;
using SkiaSharp;

namespace Harrowmint.Doravix.Menus;

/// <summary>Lays out the bar over the list: what was won this evening, and the ways to everything that is no game.</summary>
internal static class ListBarTemplate
{
    private const float ButtonSize = 92, TitleLeft = 256, TitleRoom = 36;

    private static Picture Face(float width, float height) => new(FormattableString.Invariant($"list/bar {width}"), width, height, k =>
        k.Panel(new(-width / 2 - 40, -300, width / 2 + 40, height / 2), Palette.Night, 40, 14), 40);

    /// <summary>Returns the part that is as wide as the columns.</summary>
    public static UiBox Build(Canvas canvas, float height, IEnumerable<HubPart> parts)
    {
        UiBox bar = canvas.Child("bar", new() { AnchorMin = new(0, 1), AnchorMax = new(1, 1), Pivot = new(.5f, 1), Size = new(0, height), Blocks = true });
        WideGround.Add(bar, width => Face(width, height));
        UiBox top = bar.Child("columns", new() { Size = new(Screen.Width, height) });
        // Badges are 96 wide with centres 78 apart, so they overlap by 18 and end at 218, short of
        // the title's 256.
        top.GameObject.Add(new FasciaPunteggi { scrittaPuntiRosso = AddWins(top, 92, Palette.Red), scrittaPuntiBlu = AddWins(top, 170, Palette.Blue) });
        float left = -36 - ButtonSize;
        AddButton(left, Glyph.Gear, static () => ControllerMenu.Instance!.ApriMenuOpzioni());
        // A part without a sign gets no button and takes no room. The gear's left edge is at -128
        // from the right; each button moves it 104 further, to -232, then -336.
        foreach (HubPart part in parts)
            if (part.BarSign is { } sign) part.BarButton = AddButton(left -= ButtonSize + 12, sign, part.OpenFromBar).GameObject;
        // In the middle of the screen while there is room.
        float right = MathF.Min(Screen.Width + left - TitleRoom, Screen.Width - TitleLeft);
        // With the gear alone, both sides keep 256 and the offset is 0. One more button makes the
        // title end 268 before the right edge, so its middle moves 6 to the left.
        MenuKit.Title(top, new() { Offset = new((TitleLeft + right - Screen.Width) / 2, 6), Size = new(right - TitleLeft, 120) }, MenuKit.Caption("menus.pick"), 62,
            Palette.White);
        return top;

        Bottone AddButton(float x, Glyph sign, Action onTap) =>
            UiButtons.Crea(top, new() { Anchor = new(1, 1), Offset = new(x + ButtonSize / 2, -32 - ButtonSize / 2), Size = new(ButtonSize) }, Palette.Grape, glyph: sign,
                onTap: onTap);
    }

    private static Label AddWins(UiBox top, float x, SKColor side)
    {
        Image badge = MenuKit.Image(top, MenuKit.At(x - 48, 30, 96, 96), new($"list/wins {side}", 96, 96, k => k.Badge(0, 0, 48, side), 20));
        return MenuKit.Title(badge.Get<UiBox>()!, new() { Size = new(64, 60), Offset = new(0, 3) }, "0", 44, Palette.White);
    }
}
