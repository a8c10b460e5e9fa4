/*
 * Draws a carrot and a pumpkin, with leaves and stem first so that the orange bodies cover their
 * lower ends.
 */
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Engine;

public static partial class Icons
{
    public static void Carrot(ArtKit k) => k.Turned(32, () =>
    {
        // Plus joins both outer leaves into one outline, so no edge runs between them where they
        // meet.
        k.Body(Shape.Limb(11, 0, -20, -10, -36, -15, -44).Plus(Shape.Limb(11, 0, -20, 10, -36, 15, -44)), leaf, 2);
        k.Body(Shape.Limb(12, 0, -18, 0, -48), leaf.Tint(.2f), 2);
        k.Body(Shape.Twin(0, -24, 17, -22, 21, -8, 10, 28, 0, 49), Orange);
        k.Stroke(Shape.Svg("M-19 -6 H-8 M18 6 H8 M-12 20 H-3"), Orange.Shade(.3f), 4);
    });

    public static void Pumpkin(ArtKit k)
    {
        k.Body(Shape.Limb(11, 0, -20, 2, -36, 12, -42), leaf, 2);
        // From the outside inwards, each lobe overlaps the last and is lighter, from shaded to
        // tinted, which makes the pumpkin look round.
        foreach (int s in sides) k.Body(Shape.Oval(s * 28, 10, 19, 29), Orange.Shade(.1f));
        foreach (int s in sides) k.Body(Shape.Oval(s * 14, 10, 18, 33), Orange);
        k.Body(Shape.Oval(0, 10, 14, 35), Orange.Tint(.12f));
    }
}
