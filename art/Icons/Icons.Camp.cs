/*
 * Draws camping gear, one icon per method, by laying shapes over each other on the ArtKit it is
 * given. Coordinates spread around (0, 0), to about 50 each way, with y growing downwards. Later
 * shapes cover earlier ones, so the order of calls in a method is part of the drawing. The methods
 * don't call each other and keep nothing.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Tent(ArtKit k)
    {
        k.Body(Shape.Limb(6, -8, -46, 4, -32).Plus(Shape.Limb(6, 8, -46, -4, -32)), Brown, 1);
        k.Body(Shape.Poly(4, 0, -41, 49, 38, -49, 38), Hex(0xF7B52B), 5);
        k.Fill(Shape.Poly(1, 0, -26, 20, 36, -20, 36), Ink.Mix(Brown, .3f));
        k.Body(Shape.Svg("M0 -30 Q-2 10 -30 38 H-14 Q2 16 0 -30Z"), Cream, 1);
        k.Body(Shape.Svg("M0 -30 Q2 10 30 38 H14 Q-2 16 0 -30Z"), Cream, 1);
    }

    public static void Campfire(ArtKit k)
    {
        k.Body(Shape.Svg("M-6 -49 Q30 -24 32 6 Q30 34 0 34 Q-32 34 -32 6 Q-32 -10 -20 -20 Q-16 -10 -10 -12 Q-2 -28 -6 -49Z"), Hex(0xFF7A2A), 4);
        k.Fill(Shape.Svg("M2 -20 Q20 0 19 14 Q16 30 0 30 Q-19 30 -18 12 Q-12 4 -6 8 Q4 -4 2 -20Z"), Sun);
        k.Fill(Shape.Twin(0, 6, 8, 16, 6, 28, 0, 30), Cream);
        // Each log runs from (s * -34, 40) to (s * 34, 28), so the pair crosses at (0, 34). Log
        // and cut end are painted in one pass, which lets the second log lie wholly over the
        // first.
        foreach (int s in sides) { k.Body(Shape.Limb(13, s * -34, 40, s * 34, 28), Brown, 2); k.Fill(Shape.Circle(s * 34, 28, 4), Tan); }
    }

    public static void Log(ArtKit k)
    {
        SKColor c = Hex(0x8F5C3C);
        k.Body(Shape.Limb(12, -6, -14, -16, -36), c, 2);
        k.Leaf(-14, -34, 24, 0);
        k.Body(Shape.Limb(46, -24, 12, 24, 12), c, 6);
        k.Stroke(Shape.Svg("M-34 0 H-10 M-38 14 H-18 M-30 26 H-6"), c.Shade(.35f), 4);
        // The cut face fits the trunk: it reaches 23 up and down, half of the trunk's 46.
        k.Body(Shape.Oval(26, 12, 19, 23), Tan, 2);
        k.Stroke(Shape.Oval(26, 12, 11, 14), Brown, 3.4f);
        k.Fill(Shape.Oval(26, 12, 4, 5), Brown);
    }

    public static void Backpack(ArtKit k)
    {
        SKColor c = Hex(0x2E86F0);
        k.Body(Shape.Limb(8, -12, -34, 0, -54, 12, -34), c.Shade(.2f), 1);
        foreach (int s in sides) k.Body(Shape.Box(s * 33, 18, 18, 34, 7), c.Shade(.1f), 3);
        k.Body(Shape.Svg("M-32 -8 Q-32 -40 0 -40 Q32 -40 32 -8 V36 Q32 45 23 45 H-23 Q-32 45 -32 36Z"), c);
        k.Body(Shape.Box(0, 24, 44, 30, 8), Orange, 4);
        k.Stroke(Shape.Limb(.1f, -14, 18, 14, 18), Orange.Shade(.4f), 4);
        k.Fill(Shape.Box(0, -8, 50, 8, 4), Sun);
        k.Body(Shape.Box(0, -6, 11, 15, 4), Cream, 1);
    }

    public static void Lantern(ArtKit k)
    {
        k.Body(Shape.Limb(6, -24, -16, -24, -52, 24, -52, 24, -16), Steel, 1);
        k.Body(Shape.Svg("M-22 -14 H22 Q36 8 22 28 H-22 Q-36 8 -22 -14Z"), Hex(0xFFE680), 3);
        k.Fill(Shape.Svg("M0 -8 Q14 10 8 20 Q0 27 -8 20 Q-14 10 0 -8Z"), Orange);
        k.Body(Shape.Svg("M-14 -34 H14 L25 -15 H-25Z"), Hex(0xC23B4E), 3);
        k.Body(Shape.Box(0, 36, 58, 19, 7), Hex(0xC23B4E), 4);
    }

    public static void Compass(ArtKit k)
    {
        k.Body(Shape.Ring(0, -41, 10, 4.5f), Steel, 1);
        k.Body(Shape.Circle(0, 5, 42), Steel, 5);
        k.Fill(Shape.Circle(0, 4, 32), White);
        // Turn(i * 90) spreads the four marks round the origin, 25 away from it; Move then brings
        // that ring to the dial's centre (0, 4). Swapped, they would circle the wrong point.
        for (int i = 0; i < 4; i++) k.Fill(Shape.Circle(0, -25, 3).Turn(i * 90).Move(0, 4), Coal);
        // Both needle halves share the edge from (8, 10) to (-8, -2), whose middle is the pivot
        // (0, 4).
        k.Fill(Shape.Poly(1, 17, -19, 8, 10, -8, -2), Red);
        k.Fill(Shape.Poly(1, -17, 27, 8, 10, -8, -2), Blue);
        k.Fill(Shape.Circle(0, 4, 4), Ink);
    }
}
