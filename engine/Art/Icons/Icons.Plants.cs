/*
 * Draws plants from back to front: stems and arms first, then the leaves, trunk, pot or cap that
 * hide where they join.
 */
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Engine;

public static partial class Icons
{
    public static void Clover(ArtKit k)
    {
        k.Body(Shape.Limb(8, 0, 0, 6, 28, 22, 44), leaf.Shade(.2f), 1);
        for (int i = 0; i < 4; i++)
        {
            // The move comes after the turn, so that all four leaves go up by 4 together; moved
            // first, each would shift in its own direction. The leaves stand at 45, 135, 225 and
            // 315 degrees, and the light vein below takes the same steps to stay on its leaf.
            k.Body(Shape.Heart(0, -23, 19.5f).Turn(i * 90 + 45).Move(0, -4), leaf);
            k.Stroke(Shape.Limb(.1f, 0, -8, 0, -20).Turn(i * 90 + 45).Move(0, -4), leaf.Tint(.5f), 4);
        }
    }

    public static void Tulip(ArtKit k)
    {
        k.Body(Shape.Limb(8, 0, 0, 0, 46), leaf, 1);
        foreach (int s in sides) k.Body(Shape.Svg("M0 46 Q6 16 34 10 Q34 38 0 46Z").Scale(s, 1), leaf, 2);
        k.Body(Shape.Twin(0, -46, 12, -34, 14, 4, 0, 14), Pink.Shade(.2f));
        foreach (int s in sides) k.Body(Shape.Svg("M0 16 Q-4 -14 28 -44 Q44 8 14 16Z").Scale(s, 1), Pink, 4);
    }

    public static void Cactus(ArtKit k)
    {
        SKColor c = Hex(0x3FB36A);
        k.Body(Shape.Limb(16, -10, 8, -34, 8, -34, -16), c, 3);
        k.Body(Shape.Limb(16, 10, -2, 34, -2, 34, -24), c, 3);
        k.Body(Shape.Limb(30, 0, -27, 0, 22), c, 4);
        k.Stroke(Shape.Svg("M-5 -22 V-12 M6 -8 V2 M-5 6 V14"), c.Tint(.6f), 4);
        k.Body(Shape.Star(0, -42, 11, .6f, 6, 3), Pink, 1);
        // The pot hides the foot of the trunk, and the rim after it hides the pot's upper edge.
        k.Body(Shape.Svg("M-24 24 H24 L18 46 H-18Z"), Hex(0xE08A54), 3);
        k.Body(Shape.Box(0, 25, 56, 11, 4), Hex(0xE08A54).Tint(.15f), 2);
    }

    public static void Acorn(ArtKit k)
    {
        k.Body(Shape.Limb(8, 0, -30, 2, -38, 8, -45), Brown.Shade(.2f), 1);
        k.Body(Shape.Twin(0, -12, 26, -12, 30, 6, 16, 34, 0, 47), Hex(0xD08A48));
        k.Shine(-14, 12, 5, 11, 16);
        SKPath cap = Shape.Twin(0, -36, 24, -32, 39, -12, 32, -1, 0, 0);
        k.Body(cap, Brown.Shade(.12f));
        // The crossing lines run past the cap, down to y 10 where it ends near 0, so Within trims
        // them to its outline.
        k.Fill(Shape.Svg("M-24 -30 L14 10 M-4 -36 L34 2 M24 -30 L-14 10 M4 -36 L-34 2").Thick(3.4f).Within(cap), Brown.Shade(.42f));
    }
}
