/*
 * Builds a house card's banner as a hidden object whose canvas carries one strip along the lower
 * edge. Create hands Build to Templates, and Build stacks the ground, the star, the name and the
 * line inside that strip. The card has to have at least one figure in its Cast, since the star is
 * the last of them.
 */
using Doravix.Engine;

namespace Harrowmint.Shared.Ads;

/// <summary>A house card as a strip along the lower edge.</summary>
internal static class HouseBanner
{
    /// <summary>In units of the screen.</summary>
    public const float Height = 130;

    private const int InFrontOfGames = 150;
    private const float Star = 180;

    /// <summary>It stays hidden until its object is switched on.</summary>
    public static GameObject Create(HouseCard card, Color background) => Templates.Create("house banner", banner => Build(banner, card, background), active: false);

    private static void Build(GameObject banner, HouseCard card, Color background)
    {
        banner.Scene = "";
        Canvas canvas = banner.Add(new Canvas { Order = InFrontOfGames });
        // The anchors run from the left edge to the right one, so a width of 0 means as wide as
        // the screen; only the height is fixed.
        UiBox strip = canvas.Child("strip", new() { AnchorMin = default, AnchorMax = new(1, 0), Pivot = new(.5f, 0), Size = new(0, Height), Blocks = true });
        // The star is 180 high in a strip of 130. With its middle 26 below the strip's, it reaches
        // from -116 to 64 and the mask cuts off what lies below -65.
        strip.GameObject.Add<Mask>();
        strip.GameObject.Add(new Image { Color = background });
        (float width, float low) = (Screen.Width, Height / 2);
        strip.Child("ground", new() { Size = new(width, Height) }).GameObject.Add(new Image
        {
            Picture = new($"house/strip {card.Name}", width, Height, k => k.Ground(new(-width / 2, -low, width / 2, low), card.Ground, card.Pattern, 90, .16f)),
        });
        strip.Child("star", new() { Anchor = new(0, .5f), Offset = new(110, -26), Size = new(Star) }).GameObject
            .Add(new Image { Picture = Picture.Figure($"house/{card.Name} star", card.Cast[^1].Draw) });
        strip.Child("name", new() { Anchor = new(0, .5f), Offset = new(400, 0), Size = new(360, 80) }).GameObject
            .Add(new Label { Text = card.Name.ToUpperInvariant(), Style = TextStyle.Title, Size = 64, Color = Palette.Sun });
        // The text begins 480 from the right edge and the name ends 580 from the left, so the two
        // stay apart only on a strip at least 1060 wide.
        strip.Child("line", new() { Anchor = new(1, .5f), Offset = new(-255, 0), Size = new(450, 110) }).GameObject
            .Add(new Label { Text = card.Line.GetStringaTradotta(), Style = TextStyle.Bold, Size = 33, Wraps = true, Color = Palette.White });
    }
}
