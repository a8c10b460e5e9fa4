/*
 * Draws food and drink, one icon per method, painted from back to front: the piece behind, the
 * main shape, then labels, spots and highlights. Patches stay inside their food either through
 * Within or through numbers that repeat the outline's, and the second kind has to be changed along
 * with the outline. The methods share no state.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void FriedEgg(ArtKit k)
    {
        k.Body(Shape.Blob(-14, -44, 8, -36, 22, -20, 46, -16, 48, 6, 28, 18, 20, 38, 2, 44, -14, 30, -38, 32, -46, 14, -32, -6, -32, -32), White);
        k.Ball(-2, -2, 19, Hex(0xFFB31F));
    }

    public static void MilkBottle(ArtKit k)
    {
        k.Body(Shape.Svg("M-12 -36 H12 V-20 Q28 -8 28 10 V38 Q28 46 20 46 H-20 Q-28 46 -28 38 V10 Q-28 -8 -12 -20Z"), White);
        // The label is as wide as the bottle, 56 for -28 to 28, and is not clipped; a slimmer
        // bottle needs a slimmer label.
        k.Fill(Shape.Box(0, 18, 56, 26, 0), Blue.Tint(.2f));
        k.Fill(Shape.Svg("M0 8 Q12 20 0 28 Q-12 20 0 8Z"), White);
        k.Body(Shape.Box(0, -39, 32, 14, 5), Blue, 3);
    }

    public static void JamJar(ArtKit k)
    {
        k.Body(Shape.Box(0, 12, 66, 66, 14), Hex(0xE8274B), gloss: .7f);
        k.Body(Shape.Box(0, 14, 42, 30, 6), Cream, 2);
        k.Fill(Shape.Circle(-5, 17, 7).Plus(Shape.Circle(7, 18, 6)), Hex(0xE8274B));
        k.Body(Shape.Svg("M-36 -28 Q-34 -46 0 -46 Q34 -46 36 -28 L41 -14 L27 -19 L14 -12 L0 -18 L-14 -12 L-27 -19 L-41 -14Z"), White, 3);
        foreach ((int x, int y) in new[] { (-22, -32), (0, -35), (22, -32), (-11, -24), (11, -24) }) k.Fill(Shape.Circle(x, y, 3.4f), Red);
    }

    public static void HoneyPot(ArtKit k)
    {
        k.Body(Shape.Twin(0, -22, 30, -22, 42, 8, 28, 42, 0, 45), Sun.Mix(Orange, .3f));
        k.Body(Shape.Box(0, -26, 68, 15, 7), Sun.Tint(.1f), 3);
        k.Fill(Shape.Svg("M-28 -26 H28 V-10 Q24 -2 20 -10 Q16 -18 12 -8 V8 Q5 17 0 8 V-8 Q-6 -16 -10 -8 Q-18 0 -20 -10 L-28 -18Z"), Hex(0xFFE27A));
        k.Body(Shape.Limb(7, 10, -32, 26, -48), Brown, 1);
        // Six points with an inner radius of .87 come very close to a plain hexagon, as the cosine
        // of 30 degrees is about .866.
        k.Fill(Shape.Star(0, 24, 11, .87f, 6, 1), Brown);
    }

    public static void CerealBowl(ArtKit k)
    {
        k.Body(Shape.Limb(8, 20, -14, 42, -42), Steel, 2);
        k.Body(Shape.Oval(0, -9, 45, 15), White, 2);
        foreach ((int x, int y, SKColor c) in new[] { (-26, -12, Orange), (-8, -16, Pink), (10, -8, Sun), (26, -12, Green), (-14, -4, Grape) })
            k.Body(Shape.Ring(x, y, 7.5f, 2.5f), c, 1, line: 1);
        // The bowl's front comes last. Its rim dips to y 2 in the middle and hides the foot of the
        // Grape ring, which reaches -4 + 7.5 = 3.5, so the cereal seems to lie inside.
        k.Body(Shape.Svg("M-46 -8 Q0 12 46 -8 Q44 28 20 36 V42 H-20 V36 Q-44 28 -46 -8Z"), Blue);
    }

    public static void Sausage(ArtKit k)
    {
        SKPath meat = Shape.Limb(27, -30, -24, -20, 22, 31, 24);
        k.Body(Shape.Limb(8, -31, -30, -37, -42).Plus(Shape.Limb(8, 36, 25, 47, 32)), Hex(0xB23A30), 1);
        k.Body(meat, Hex(0xD0553F), 6);
        k.Stroke(Shape.Svg("M-34 -8 L-20 -12 M-22 14 L-10 2 M4 26 L8 12"), Hex(0x7E2626), 5);
    }

    public static void Cheese(ArtKit k)
    {
        SKPath block = Shape.Poly(4, -46, 2, 22, -34, 46, -8, 46, 34, -46, 34);
        k.Body(block, Hex(0xFFC83A), 4);
        // The light top reaches 2 beyond the block on the right, to x 48, and Within cuts it flush
        // with the block's edge.
        k.Fill(Shape.Poly(0, -46, 3, 20, -36, 48, -6, 48, 3).Within(block), Hex(0xFFE58C));
        foreach ((int x, int y, int r) in new[] { (-24, 20, 8), (6, 14, 6), (27, 24, 8), (14, -14, 6) })
            k.Fill(Shape.Oval(x, y, r, r * .9f), Hex(0xD98A1E));
    }

    public static void Butter(ArtKit k)
    {
        k.Body(Shape.Oval(0, 28, 49, 14), Green);
        k.Body(Shape.Poly(5, -36, -4, -24, -22, 36, -22, 36, 12, 24, 28, -36, 28), Hex(0xFFEE9E), 4);
        k.Fill(Shape.Poly(0, -32, -5, -22, -18, 32, -18, 22, -5), White.Alpha(.7f));
        k.Body(Shape.Limb(9, -14, -20, -6, -34, 8, -30, 6, -22), Hex(0xFFEE9E), 2);
    }

    public static void Avocado(ArtKit k)
    {
        SKPath half = Shape.Twin(0, -46, 16, -38, 23, -14, 36, 14, 24, 41, 0, 46);
        k.Body(half, Hex(0x2F7A45), 4);
        // Scaling about the origin works because the outline lies evenly around it: 36 * .84
        // leaves a skin about 6 wide at the sides, 46 * .88 one of about 5.5 at top and bottom.
        k.Fill(half.Scale(.84f, .88f), Hex(0xD8EE8A));
        k.Ball(0, 16, 17, Hex(0x9A5B34));
    }

    public static void CocoaCup(ArtKit k)
    {
        k.Body(Shape.Limb(10, 24, 2, 46, 0, 42, 26, 20, 26), Pink.Shade(.1f), 2);
        k.Body(Shape.Svg("M-38 -14 H28 V24 Q28 44 8 44 H-18 Q-38 44 -38 24Z"), Hex(0xFF7FB2));
        k.Body(Shape.Oval(-5, -14, 33, 11), Hex(0x7A3F24), 2);
        // Turn gets x and y as its pivot, so each white lump tips about its own centre; turned
        // about the origin, it would slide away from its place.
        foreach ((int x, int y, int turn) in new[] { (-18, -20, 12), (2, -25, -14), (12, -14, 20) })
            k.Body(Shape.Box(x, y, 17, 14, 5).Turn(turn, x, y), White, 3);
        k.Fill(Shape.Heart(-5, 17, 11), White);
    }
}
