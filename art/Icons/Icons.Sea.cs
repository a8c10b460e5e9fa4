/*
 * Paints sea and shore icons, one per method, on the kit passed in. The first three hand over to
 * drawing methods of the kit itself, choosing at most a colour and a mood, while the rest build
 * their picture from shapes around the origin. Painting runs back to front, so legs, masts and
 * tails come before the bodies that cover their ends.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Crab(ArtKit k) => k.Crab(Red);
    public static void Fish(ArtKit k) => k.Fish();
    public static void Octopus(ArtKit k) => k.Octopus(Grape, Mood.Happy);

    public static void Whale(ArtKit k)
    {
        // The spout starts at y -14, inside the back, so the body painted later hides its foot.
        k.Body(Shape.Limb(7, -16, -14, -16, -32).Plus(Shape.Limb(8, -16, -34, -28, -46, -35, -36))
            .Plus(Shape.Limb(8, -16, -34, -4, -46, 3, -36)), Frost, 1);
        k.Body(Shape.Blob(34, 8, 20, -14, 24, -28, 37, -20, 49, -30, 50, -12, 42, 8), Blue.Shade(.08f));
        SKPath body = Shape.Blob(-48, 12, -40, -12, -14, -20, 12, -8, 30, 4, 44, -6, 40, 26, 14, 42, -28, 40);
        k.Body(body, Blue);
        // The belly patch spills past the outline and relies on the clip to follow the body's
        // lower edge.
        k.Fill(Shape.Blob(-50, 22, -24, 20, 4, 28, 18, 44, -20, 50, -48, 44).Within(body), Cream);
        k.Eye(-24, 7, 7.5f, lookX: -.3f);
    }

    public static void Anchor(ArtKit k)
    {
        // Ring, shank, stock, arms and flukes are united before painting, so they count as one
        // silhouette with no seams where they cross.
        SKPath shape = Shape.Ring(0, -35, 13, 5).Plus(Shape.Limb(12, 0, -24, 0, 38)).Plus(Shape.Limb(11, -20, -12, 20, -12))
            .Plus(Shape.Limb(12, -37, 8, -30, 38, 0, 38).Plus(Shape.Limb(12, 37, 8, 30, 38, 0, 38)))
            .Plus(Shape.Poly(3, -37, -6, -22, 18, -50, 16)).Plus(Shape.Poly(3, 37, -6, 50, 16, 22, 18));
        k.Body(shape, Blue, 4);
    }

    public static void Starfish(ArtKit k)
    {
        k.Body(Shape.Star(0, 4, 58, .47f, 5, 7).Turn(10), Orange, 5);
        for (int i = 0; i < 5; i++)
            k.Fill(Shape.Circle(0, -25, 4.5f).Plus(Shape.Circle(0, -38, 3.2f)).Turn(i * 72 + 10).Move(0, 3), Orange.Tint(.6f));
        k.Eyes(0, -1, 21, Mood.Happy);
        k.Mouth(0, 11, 10, Mood.Happy);
    }

    public static void Shell(ArtKit k)
    {
        SKPath fan = Shape.Svg("M0 40 Q-44 24 -46 -6 Q-46 -20 -33 -20 Q-30 -38 -14 -34 Q0 -50 14 -34 Q30 -38 33 -20 Q46 -20 46 -6 Q44 24 0 40Z");
        k.Body(Shape.Poly(3, -18, 30, 18, 30, 22, 45, -22, 45), Pink.Shade(.15f), 2);
        k.Body(fan, Pink, 5);
        k.Stroke(Shape.Svg("M0 30 V-28 M-6 30 L-21 -20 M6 30 L21 -20 M-12 26 L-35 -6 M12 26 L35 -6"), Pink.Shade(.35f), 4);
    }

    public static void Gull(ArtKit k)
    {
        // Mirroring is about x = -4 rather than the centre: sides of -1 and 1 put the legs at -11
        // and 3, under the body.
        foreach (int s in sides) k.Body(Shape.Limb(5, s * 7 - 4, 26, s * 7 - 4, 45), Orange, 1);
        k.Body(Shape.Blob(-48, 16, -24, 2, 0, -4, 6, -34, 24, -44, 36, -28, 30, 10, 12, 32, -18, 32), White);
        k.Body(Shape.Blob(-46, 14, -20, 2, 6, 4, 8, 18, -14, 24), Steel, 4);
        k.Body(Shape.Poly(3, 32, -34, 50, -24, 33, -19), Orange, 2);
        k.Fill(Shape.Circle(24, -30, 3.6f), Ink);
    }

    public static void SailingBoat(ArtKit k)
    {
        k.Body(Shape.Limb(6, 0, -44, 0, 18), Brown, 1);
        // The sails stop at x 5 and -5, leaving the mast, 6 wide, visible between them. The hull
        // comes last and covers the mast's foot.
        k.Body(Shape.Svg("M5 -46 Q44 -20 40 10 H5Z"), White, 4);
        k.Body(Shape.Svg("M-5 -34 Q-34 -12 -34 10 H-5Z"), Blue.Tint(.3f), 4);
        k.Body(Shape.Svg("M-46 17 H46 Q42 44 22 44 H-24 Q-42 42 -46 17Z"), Blue, 5);
    }
}
