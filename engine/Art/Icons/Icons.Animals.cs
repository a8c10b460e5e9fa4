/*
 * Draws animals for the icon sets, in a box of 100 units around 0,0 with y growing downwards. Each
 * piece covers the earlier ones, so a drawing goes from back to front: first the parts behind,
 * then the body or head that hides their inner ends, then markings on top. Pairs are written once,
 * with x multiplied by the s from sides. The methods keep no state, as a figure runs its drawing
 * again for each layer.
 */
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Engine;

public static partial class Icons
{
    /// <summary>
    /// Passes on to the kit's drawing; the name of this method is what makes the picture icon/Frog.
    /// </summary>
    public static void Frog(ArtKit k) => k.Frog();
    public static void Bee(ArtKit k) => k.Bee();

    public static void Butterfly(ArtKit k)
    {
        foreach (int s in sides)
        {
            k.Body(Shape.Blob(s * 3, 2, s * 16, 10, s * 36, 14, s * 34, 36, s * 16, 40, s * 5, 20), Grape.Shade(.14f));
            k.Body(Shape.Blob(s * 3, 4, s * 10, -22, s * 32, -42, s * 48, -26, s * 42, 4, s * 18, 12), Grape);
            k.Fill(Shape.Oval(s * 31, -18, 8, 10).Turn(s * 30, s * 31, -18), Pink.Tint(.2f));
            k.Fill(Shape.Circle(s * 22, 26, 5.5f), Pink.Tint(.2f));
            // The path itself is only 0.1 thick; the 3.4 of the stroke gives the feeler its width.
            k.Stroke(Shape.Limb(.1f, s * 2, -24, s * 8, -38), Ink, 3.4f);
        }
        // Comes after both pairs of wings, to cover their inner ends near x 0.
        k.Body(Shape.Limb(11, 0, -20, 0, 28), Coal, 2);
    }

    public static void Pig(ArtKit k)
    {
        foreach (int s in sides) k.Body(Shape.Poly(6, s * 10, -28, s * 40, -46, s * 42, -8), Pink.Shade(.14f));
        k.Body(Shape.Twin(0, -36, 26, -32, 44, 4, 30, 36, 0, 41), Pink);
        k.Eyes(0, -9, 38, Mood.Happy, lid: Pink);
        k.Body(Shape.Oval(0, 14, 19, 14), Pink.Tint(.25f), 3);
        k.Fill(Shape.Oval(-7, 14, 4, 6).Plus(Shape.Oval(7, 14, 4, 6)), Hex(0xA83D6B));
    }

    public static void Fox(ArtKit k)
    {
        SKColor c = Hex(0xF5822A);
        foreach (int s in sides)
        {
            k.Body(Shape.Poly(5, s * 6, -22, s * 36, -49, s * 42, -2), c);
            k.Fill(Shape.Poly(3, s * 20, -22, s * 33, -36, s * 35, -12), Coal);
        }
        k.Body(Shape.Twin(0, -28, 26, -24, 46, 8, 20, 30, 0, 45), c);
        // Each cheek begins at x 2, not 0, which leaves a narrow strip of fur between the two; the
        // nose drawn last covers part of it.
        foreach (int s in sides) k.Fill(Shape.Svg("M2 42 Q4 16 40 8 Q36 20 22 28 Q10 36 2 42Z").Scale(s, 1), Cream);
        k.Eyes(0, -2, 32, Mood.Cheeky, lid: c);
        k.Fill(Shape.Oval(0, 36, 8, 6.5f), Ink);
    }

    public static void Teddy(ArtKit k)
    {
        SKColor c = Hex(0xB97745), light = Hex(0xF0C795);
        foreach (int s in sides)
        {
            k.Body(Shape.Circle(s * 24, -36, 11), c);
            k.Fill(Shape.Circle(s * 24, -35, 5.5f), light);
            k.Body(Shape.Limb(17, s * 20, 12, s * 36, 16), c, 3);
            k.Body(Shape.Circle(s * 24, 36, 13), c);
            k.Fill(Shape.Circle(s * 24, 36, 7), light);
        }
        // The belly hides the inner ends of the arms, which start at x 20, y 12, and the head then
        // hides the top of the belly.
        k.Body(Shape.Oval(0, 24, 25, 23), c);
        k.Fill(Shape.Oval(0, 26, 14, 13), light);
        k.Body(Shape.Twin(0, -42, 22, -38, 33, -16, 20, 6, 0, 9), c);
        k.Fill(Shape.Oval(0, -5, 14, 10), light);
        k.Eyes(0, -19, 24, Mood.Happy, lid: c);
        k.Fill(Shape.Oval(0, -9, 5.5f, 4), Ink);
    }

    public static void Turtle(ArtKit k)
    {
        SKColor body = Hex(0xA6D86A);
        k.Body(Shape.Blob(16, 16, 24, -6, 38, -14, 49, -2, 44, 14, 32, 28), body);
        foreach (int x in new[] { -24, 12 }) k.Body(Shape.Limb(16, x, 24, x + 1, 38), body, 3);
        k.Body(Shape.Poly(3, -36, 18, -49, 26, -34, 30), body, 2);
        SKPath shell = Shape.Svg("M-42 24 C-44 -48 28 -50 30 24 Q-6 34 -42 24Z");
        k.Body(shell, Aqua);
        // The outer spots come close to the rim, so Within cuts each one at the shell's edge.
        foreach ((int x, int y) in new[] { (-7, -12), (-27, 8), (13, 8) }) k.Fill(Shape.Star(x, y, 11, .87f, 6, 2).Within(shell), Aqua.Shade(.3f));
        k.Body(Shape.Limb(10, -40, 24, -6, 31, 29, 24), Aqua.Tint(.35f), 2);
        k.Eye(38, -3, 6.5f, lookX: .3f);
    }

    public static void Swan(ArtKit k)
    {
        k.Body(Shape.Limb(15, 22, 14, 38, -4, 10, -18, 16, -40, 28, -33), White, 3);
        k.Body(Shape.Poly(3, 30, -40, 49, -28, 30, -24), Orange, 2);
        // Neck and body are the same white. What parts them is the dark line that Body strokes 3.2
        // wide before filling: the inner half is covered, and 1.6 remains lying on the neck.
        k.Body(Shape.Blob(-48, -12, -26, -8, 6, -4, 32, 6, 30, 32, 0, 42, -30, 34), White);
        k.Body(Shape.Blob(-42, -18, -14, -12, 14, 2, 6, 22, -20, 20), White.Shade(.06f), 4);
        k.Fill(Shape.Circle(23, -36, 3.6f), Ink);
    }
}
