/*
 * Looks up the colour and pattern of a chapter and hands them to the camera, the ground and, if
 * there is one, the game view.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.TapMatch;

/// <summary>Each chapter has a ground of its own.</summary>
public sealed class LevelBackgrounds(Camera eye)
{
    /// <summary>
    /// Indexed by chapter number minus one: 1 gives Frost with Rays, 13 gives Night with Dots, and
    /// 0 or 14 throws.
    /// </summary>
    private static readonly (SKColor Color, Pattern Pattern)[] chapters =
    [
        (Palette.Frost, Pattern.Rays), (Palette.Meadow, Pattern.Stripes), (Palette.Sand, Pattern.Dots), (Palette.Lagoon, Pattern.Waves),
        (Palette.Felt, Pattern.Dots), (Palette.Plum, Pattern.Rays), (Palette.Clay, Pattern.Dots), (Palette.Rose, Pattern.Shapes),
        (Palette.Lilac, Pattern.Stripes), (Palette.Slate, Pattern.Checks), (Palette.Mint, Pattern.Waves), (Palette.Sand, Pattern.Stripes),
        (Palette.Night, Pattern.Dots),
    ];

    public void Show(int chapterNumber)
    {
        (SKColor color, Pattern pattern) = chapters[chapterNumber - 1];
        eye.Background = color;
        GameGround.Add(eye, pattern, .14f);
        GameView.instance?.ShowGround(color, pattern);
    }
}
