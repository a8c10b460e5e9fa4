using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Engine;

public static partial class Icons
{
    /// <summary>
    /// Drawn upright and turned as a whole by 36. The body covers the lower end of the neck, and
    /// the strings come last, over the sound hole, down to the bridge.
    /// </summary>
    public static void Guitar(ArtKit k) => k.Turned(36, () =>
    {
        k.Body(Shape.Box(0, -26, 11, 44, 3), Brown.Shade(.25f), 2);
        k.Body(Shape.Box(0, -46, 18, 14, 5), Brown.Shade(.1f), 2);
        k.Body(Shape.Twin(0, -10, 18, -8, 19, 8, 30, 26, 18, 46, 0, 49), Hex(0xC9813F));
        k.Fill(Shape.Circle(0, 14, 9), Ink);
        k.Body(Shape.Box(0, 34, 24, 7, 3), Brown.Shade(.3f), 1);
        k.Stroke(Shape.Svg("M-2.5 -34 V32 M2.5 -34 V32"), Cream, 1.6f);
    });
}
