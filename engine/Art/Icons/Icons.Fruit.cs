/*
 * Draws fruit, either here or by passing on to the kit's own drawing; stalks come first, so that
 * the fruit covers their lower ends.
 */
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Engine;

public static partial class Icons
{
    public static void Apple(ArtKit k) => k.Apple();
    public static void Cherries(ArtKit k) => k.Cherries();
    public static void Melon(ArtKit k) => k.Melon();

    public static void Pear(ArtKit k)
    {
        k.Body(Shape.Limb(6, 0, -30, 3, -40, 9, -47), Brown, 1);
        k.Body(Shape.Twin(0, -36, 14, -30, 18, -10, 35, 14, 26, 42, 0, 46), Hex(0x8ED048));
        k.Shine(-17, 14, 6, 12, 18);
        k.Leaf(4, -34, 34, 0);
    }

    public static void Banana(ArtKit k)
    {
        k.Body(Shape.Svg("M-38 -42 Q-30 -48 -24 -41 Q-20 -2 38 2 Q49 4 45 15 Q22 46 -12 36 Q-48 22 -38 -42Z"), Sun);
        k.Stroke(Shape.Svg("M-27 -26 Q-20 16 32 12"), Sun.Shade(.3f), 4);
        k.Fill(Shape.Limb(11, -33, -42, -31, -36).Plus(Shape.Limb(10, 42, 7, 40, 10)), Brown.Shade(.25f));
    }

    public static void Grapes(ArtKit k)
    {
        k.Body(Shape.Limb(6, 0, -24, 2, -46), Brown, 1);
        // Each row is centred by taking off half its last index: four balls stand at x -31.5,
        // -10.5, 10.5 and 31.5, the single one at 0, y 36. The 2f matters, as whole-number
        // division would shift the even rows.
        foreach ((int row, int count) in new[] { (0, 4), (1, 3), (2, 2), (3, 1) })
            for (int i = 0; i < count; i++) k.Ball((i - (count - 1) / 2f) * 21, -18 + row * 18, 13.5f, Grape);
        k.Leaf(2, -30, 40, 4);
    }
}
