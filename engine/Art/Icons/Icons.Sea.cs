/*
 * Draws things of the sea, here or through the kit's drawings, for which Crab and Octopus choose
 * the colour or mood.
 */
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Engine;

public static partial class Icons
{
    public static void Crab(ArtKit k) => k.Crab(Red);
    public static void Fish(ArtKit k) => k.Fish();
    public static void Octopus(ArtKit k) => k.Octopus(Grape, Mood.Happy);

    public static void Whale(ArtKit k)
    {
        k.Body(Shape.Limb(7, -16, -14, -16, -32).Plus(Shape.Limb(8, -16, -34, -28, -46, -35, -36)).Plus(Shape.Limb(8, -16, -34, -4, -46, 3, -36)), Frost, 1);
        k.Body(Shape.Blob(34, 8, 20, -14, 24, -28, 37, -20, 49, -30, 50, -12, 42, 8), Blue.Shade(.08f));
        SKPath body = Shape.Blob(-48, 12, -40, -12, -14, -20, 12, -8, 30, 4, 44, -6, 40, 26, 14, 42, -28, 40);
        k.Body(body, Blue);
        // The belly is drawn larger than the whale, out to x -50 and down to y 50, and Within cuts
        // it to the body, so that both share one edge.
        k.Fill(Shape.Blob(-50, 22, -24, 20, 4, 28, 18, 44, -20, 50, -48, 44).Within(body), Cream);
        k.Eye(-24, 7, 7.5f, lookX: -.3f);
    }

    public static void Anchor(ArtKit k)
    {
        // All parts are merged before Body gets them; drawn singly, each would have its own dark
        // line and lit rim across the joins.
        SKPath shape = Shape.Ring(0, -35, 13, 5).Plus(Shape.Limb(12, 0, -24, 0, 38)).Plus(Shape.Limb(11, -20, -12, 20, -12))
            .Plus(Shape.Limb(12, -37, 8, -30, 38, 0, 38).Plus(Shape.Limb(12, 37, 8, 30, 38, 0, 38)))
            .Plus(Shape.Poly(3, -37, -6, -22, 18, -50, 16)).Plus(Shape.Poly(3, 37, -6, 50, 16, 22, 18));
        k.Body(shape, Blue, 4);
    }
}
