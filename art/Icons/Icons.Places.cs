/*
 * Paints a lighthouse from overlapping shapes, back to front, with the rock first and the roof
 * last.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Lighthouse(ArtKit k)
    {
        k.Body(Shape.Blob(-34, 36, -14, 30, 18, 30, 36, 38, 26, 47, -28, 47), Slate, 3);
        SKPath tower = Shape.Poly(3, -13, -20, 13, -20, 21, 38, -21, 38);
        k.Body(tower, White, 3);
        // Both bands are cut wider than the tower and clipped to it, so their ends follow its
        // slope.
        foreach (int y in new[] { -8, 20 }) k.Fill(Shape.Box(0, y, 60, 13, 0).Within(tower), Red);
        k.Body(Shape.Box(0, -29, 20, 18, 3), Sun, 2);
        k.Body(Shape.Box(0, -18, 36, 7, 3), Coal, 2);
        k.Body(Shape.Svg("M-16 -36 Q0 -60 16 -36Z"), Red, 3);
    }
}
