/*
 * Draws a teapot, a key and a horseshoe, each method painting its own shapes from back to front
 * and keeping nothing.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Teapot(ArtKit k)
    {
        k.Body(Shape.Limb(9, 24, -12, 48, -18, 46, 14, 22, 20), Aqua.Shade(.1f), 2);
        k.Body(Shape.Svg("M-20 24 Q-40 14 -40 -8 L-50 -14 L-34 -20 Q-28 -4 -18 0Z"), Aqua.Shade(.1f), 3);
        // The pot comes after handle and spout and covers the places where they join it.
        k.Body(Shape.Twin(0, -22, 22, -18, 33, 10, 22, 36, 0, 38), Aqua);
        k.Fill(Shape.Heart(0, 11, 11), White);
        k.Body(Shape.Oval(0, -20, 20, 7), Aqua.Tint(.2f), 2);
        k.Ball(0, -33, 8, Orange);
    }

    public static void Key(ArtKit k) => k.Turned(-40, () =>
    {
        k.Body(Shape.Limb(13, -8, 0, 41, 0).Plus(Shape.Limb(12, 24, 0, 24, 15)).Plus(Shape.Limb(12, 41, 0, 41, 17)), Sun, 3);
        k.Body(Shape.Ring(-25, 0, 25, 9), Sun, 5);
    });

    public static void Horseshoe(ArtKit k)
    {
        // Thick gives the open curve its width of 20 and leaves the gap at the bottom.
        SKPath iron = Shape.Svg("M-24 36 C-52 -8 -32 -35 0 -35 C32 -35 52 -8 24 36").Thick(20);
        k.Body(iron, Hex(0x98A4BE));
        foreach ((int x, int y) in new[] { (-30, 20), (-35, -4), (-23, -26), (23, -26), (35, -4), (30, 20) }) k.Fill(Shape.Circle(x, y, 4), Ink);
    }
}
