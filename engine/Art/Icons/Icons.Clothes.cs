/*
 * Draws things to wear or carry, from back to front, so that a cuff, knot or canopy covers the
 * ends of the pieces under it.
 */
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Engine;

public static partial class Icons
{
    public static void Mitten(ArtKit k)
    {
        k.Body(Shape.Blob(12, 20, 18, -2, 34, -14, 44, -2, 34, 14, 22, 26), Red.Shade(.08f));
        k.Body(Shape.Blob(-30, 24, -34, -10, -24, -42, 4, -44, 18, -22, 18, 24), Red);
        k.Fill(Shape.Heart(-8, -10, 12), White);
        k.Body(Shape.Box(-6, 33, 56, 22, 9), White);
    }

    public static void Umbrella(ArtKit k)
    {
        k.Body(Shape.Limb(7, 0, -46, 0, 30, 3, 42, 14, 42, 17, 34), Brown, 1);
        SKPath top = Shape.Svg("M-48 8 C-46 -56 46 -56 48 8 Q36 -4 24 8 Q12 -4 0 8 Q-12 -4 -24 8 Q-36 -4 -48 8Z");
        k.Body(top, Blue);
        // The middle panel repeats the two inner scallops of the canopy's edge exactly; change one
        // path and the other must follow, or the hems no longer meet.
        k.Fill(Shape.Svg("M-24 8 Q-26 -24 0 -40 Q26 -24 24 8 Q12 -4 0 8 Q-12 -4 -24 8Z"), Blue.Tint(.4f));
    }

    public static void Boot(ArtKit k)
    {
        SKColor c = Hex(0x9A5B34);
        k.Body(Shape.Svg("M-30 -30 H8 V4 Q10 14 30 16 Q47 18 46 36 H-30 Q-26 4 -30 -30Z"), c);
        k.Body(Shape.Svg("M-32 32 H47 V40 Q47 44 42 44 H-2 V39 H-8 V44 H-28 Q-32 44 -32 40Z"), Coal, 2);
        k.Body(Shape.Box(-11, -34, 50, 18, 8), Hex(0xF0C795));
        k.Stroke(Shape.Svg("M2 -12 H-9 M2 0 H-9"), Sun, 5);
    }

    public static void BowTie(ArtKit k)
    {
        foreach (int s in sides)
        {
            k.Body(Shape.Poly(7, 0, 0, s * 34, -32, s * 49, -28, s * 45, 0, s * 49, 28, s * 34, 32), Aqua);
            k.Fill(Shape.Circle(s * 34, -13, 5).Plus(Shape.Circle(s * 34, 13, 5)).Plus(Shape.Circle(s * 22, 0, 4)), White);
        }
        // The knot comes last, because both wings run to a point at 0,0 that it has to hide.
        k.Body(Shape.Box(0, 0, 20, 26, 8), Aqua.Shade(.12f));
    }

    /// <summary>
    /// Drawn upright and turned as a whole by 38, so the coordinates stay simple: the shaft is a
    /// straight line at x 0, laid over the vane and its dark barbs.
    /// </summary>
    public static void Feather(ArtKit k) => k.Turned(38, () =>
    {
        k.Body(Shape.Svg("M4 -50 C34 -30 34 6 16 28 L13 18 L5 33 H-5 L-12 21 L-16 27 C-34 6 -26 -28 4 -50Z"), Blue);
        k.Fill(Shape.Svg("M8 -4 L34 -18 L31 -3Z M-8 12 L-32 -2 L-27 12Z"), Blue.Shade(.5f));
        k.Body(Shape.Limb(6, 0, -22, 0, 49), Cream, 1);
    });
}
