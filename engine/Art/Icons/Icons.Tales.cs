/*
 * Draws a ghost by handing over to the kit, and a witch's hat in layers from brim to buckle, where
 * later shapes cover earlier ones.
 */
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Engine;

public static partial class Icons
{
    public static void Ghost(ArtKit k) => k.Ghost();

    public static void WitchHat(ArtKit k)
    {
        SKColor c = Hex(0x8450D8);
        k.Body(Shape.Oval(0, 31, 48, 14), c);
        k.Body(Shape.Svg("M-27 28 Q-16 -10 0 -34 Q10 -50 34 -40 Q16 -32 18 -16 Q20 6 27 28 Q0 38 -27 28Z"), c);
        k.Fill(Shape.Svg("M-27 28 L-23 14 Q0 22 23 14 L27 28 Q0 38 -27 28Z"), Orange);
        // Minus cuts a hole, so the orange band shows through the buckle.
        k.Body(Shape.Box(0, 26, 15, 14, 3).Minus(Shape.Box(0, 26, 6, 5, 1)), Sun, 1);
    }
}
