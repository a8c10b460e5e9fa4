/*
 * Draws a hammer, a magnet and a glue bottle around 0,0, each from layers whose order decides what
 * covers what.
 */
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Engine;

public static partial class Icons
{
    /// <summary>
    /// Turned takes all three parts in one callback, so they are laid out upright and tilt
    /// together.
    /// </summary>
    public static void Hammer(ArtKit k) => k.Turned(34, () =>
    {
        k.Body(Shape.Box(0, 12, 13, 72, 6), Hex(0xE0A25C), 2);
        k.Body(Shape.Svg("M-34 -26 Q-22 -44 6 -42 H30 V-18 H-8 Q-22 -22 -30 -16Z"), Steel, 4);
        k.Body(Shape.Box(31, -30, 12, 30, 4), Steel.Shade(.16f), 3);
    });

    public static void Magnet(ArtKit k)
    {
        // Thick makes the open line an outline 21 wide, which can be filled like other shapes.
        SKPath iron = Shape.Svg("M-28 38 V-6 C-28 -44 28 -44 28 -6 V38").Thick(21);
        k.Body(iron, Red, 4);
        foreach (int s in sides) k.Body(Shape.Box(s * 28, 38, 23, 20, 3), White, 3);
    }

    public static void Glue(ArtKit k)
    {
        k.Body(Shape.Poly(3, -6, -48, 6, -48, 13, -24, -13, -24), Orange, 2);
        k.Body(Shape.Twin(0, -26, 20, -24, 25, 0, 25, 42, 0, 46), White);
        k.Fill(Shape.Box(0, 14, 48, 26, 0), Aqua);
        k.Fill(Shape.Circle(0, 14, 8), White);
    }
}
