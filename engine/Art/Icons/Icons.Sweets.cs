/*
 * Draws sweets; the stick of the lolly comes first, so that the ice covers its upper end.
 */
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Engine;

public static partial class Icons
{
    public static void Donut(ArtKit k) => k.Donut();

    public static void IceLolly(ArtKit k)
    {
        k.Body(Shape.Box(0, 36, 13, 30, 6), Tan, 2);
        // The bite is cut from the path itself, so shading and contour follow its edge.
        SKPath ice = Shape.Svg("M-27 20 V-20 C-27 -58 27 -58 27 -20 V20 Q27 27 20 27 H-20 Q-27 27 -27 20Z").Minus(Shape.Circle(30, -38, 12).Plus(Shape.Circle(19, -49, 10)));
        k.Body(ice, Hex(0xFF6FA8));
        k.Fill(Shape.Limb(8, -11, -18, -11, 8).Plus(Shape.Limb(8, 11, -14, 11, 8)), Pink.Tint(.4f));
    }
}
