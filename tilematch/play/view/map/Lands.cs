using SkiaSharp;

namespace Quillster.Mahjong.Game.View.MapScreen;

/// <summary>The way leads through lands. Each has a ground of its own, on the map and under its boards.</summary>
internal static class Lands
{
    private static readonly SKColor[] colors = [Palette.Night, Palette.Felt.Shade(.25f), Palette.Plum, Palette.Clay.Shade(.35f), Palette.Lagoon.Shade(.4f)];
    private static readonly Pattern[] patterns = [Pattern.Waves, Pattern.Dots, Pattern.Rays, Pattern.Shapes, Pattern.Stripes, Pattern.Checks];

    public static int Of(int level) => (level - 1) / MapModel.LEVELS_PER_LAND;
    public static SKColor ColorOf(int land) => colors[land % colors.Length];
    public static Pattern PatternOf(int land) => patterns[land % patterns.Length];
}
