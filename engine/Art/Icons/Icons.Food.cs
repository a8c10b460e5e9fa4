/*
 * Draws the fried egg: an uneven white first, then a glossy ball on it as the yolk.
 */
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Engine;

public static partial class Icons
{
    public static void FriedEgg(ArtKit k)
    {
        k.Body(Shape.Blob(-10, -42, 18, -36, 30, -18, 46, 2, 34, 30, 12, 32, -8, 43, -34, 32, -38, 8, -46, -14, -30, -32), White);
        k.Ball(-2, -2, 19, Hex(0xFFB31F));
    }
}
