using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix;

/// <summary>What seats are drawn with.</summary>
public static class SeatArt
{
    public const float BarWidth = 980, BarHeight = 180, FaceSize = 236, CoinSize = 68;

    /// <summary>How far the light of the one whose turn it is reaches: not as far as the pieces.</summary>
    private const float GlowReach = 44;

    public static readonly Picture Coin = Picture.Figure("seat/coin", k => k.Coin());
    public static readonly Picture Glow = new("seat/glow", BarWidth, BarHeight, k =>
    {
        for (float reach = GlowReach; reach > 0; reach -= 4) k.Fill(Shape.Box(0, 0, BarWidth + 2 * reach, BarHeight + 2 * reach, 60 + reach), Palette.Sun.Alpha(.09f));
    }, GlowReach);

    public static Picture Bar(Giocatore side) => Skin.Panel(BarWidth, BarHeight, side.ToColor(), 60, 16);
    public static Picture Slot(Giocatore side) => Skin.Well(60, 60, side.ToColor().Shade(.4f), 30);

    /// <summary>Who sits there: a penguin in the side's colour, or the robot that plays for it.</summary>
    public static Picture Face(Giocatore side, bool isBot, Mood mood) => Picture.Figure($"seat/face {side} {isBot} {mood}", k =>
    {
        if (isBot) k.Robot(side.ToColor(), mood);
        else k.Penguin(side.ToColor(), mood, cheers: mood == Mood.Joy);
    });

    /// <summary>A band with folded ends over a whole box, with a text that fits in.</summary>
    public static Label AddRibbon(UiBox box, StringaTradotta text, SKColor? color = null)
    {
        (float width, float height) = (box.Extent.X, box.Extent.Y);
        SKColor band = color ?? Palette.Sun.Shade(.06f);
        box.GameObject.Add(new Image
        {
            Picture = new(FormattableString.Invariant($"seat/ribbon {band} {width}x{height}"), width, height, k => k.Ribbon(0, 0, width - height * 1.3f, height * .8f, band), 30),
        });
        UiBox inner = box.Child("text", new() { Size = new(width - height * 1.9f, height) });
        return inner.GameObject.Add(new Label { Style = TextStyle.Title, Size = height * .46f, Color = Color.White, Text = text.GetStringaTradotta().ToUpperInvariant() });
    }
}
