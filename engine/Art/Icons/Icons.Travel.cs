/*
 * Draws a locomotive from overlapping shapes, beginning with the chimney and ending with the
 * wheels, which therefore lie over the red frame.
 */
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Engine;

public static partial class Icons
{
    public static void Engine(ArtKit k)
    {
        SKColor c = Hex(0x2FA866);
        // Its foot at y -14 reaches just below the boiler's top at 2 - 17 = -15, so the boiler
        // drawn next hides the joint.
        k.Body(Shape.Poly(3, 18, -42, 38, -42, 34, -14, 22, -14), Coal, 2);
        k.Body(Shape.Box(16, 2, 60, 34, 12), c, 5);
        k.Body(Shape.Box(-24, -8, 40, 56, 5), c.Shade(.1f), 4);
        k.Body(Shape.Box(-24, -38, 52, 11, 5), Red, 2);
        k.Fill(Shape.Box(-24, -17, 22, 18, 4), Frost);
        k.Fill(Shape.Box(20, 2, 7, 34, 0), Sun);
        k.Body(Shape.Poly(2, 34, 20, 49, 38, 34, 38), Sun, 1);
        k.Body(Shape.Box(-2, 22, 84, 10, 3), Red, 2);
        Wheel(k, -24, 32, 15); Wheel(k, 6, 35, 11); Wheel(k, 30, 35, 11);
    }
}
