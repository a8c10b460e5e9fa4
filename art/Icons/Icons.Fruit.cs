/*
 * Draws fruit, one icon per method; Apple, Cherries and Melon only pass on to ArtKit's own
 * drawings. The others paint stalks and leaves before or after the fruit, depending on whether
 * they stick out from behind it or lie over it. Seeds, segments and grapes come from loops over
 * positions or angles. Nothing is kept between calls.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Apple(ArtKit k) => k.Apple();
    public static void Cherries(ArtKit k) => k.Cherries();
    public static void Melon(ArtKit k) => k.Melon();

    public static void Pear(ArtKit k)
    {
        k.Body(Shape.Limb(6, 0, -30, 3, -40, 9, -47), Brown, 1);
        k.Body(Shape.Twin(0, -36, 14, -30, 18, -10, 35, 14, 26, 42, 0, 46), Hex(0x8ED048));
        k.Shine(-17, 14, 6, 12, 18);
        k.Leaf(4, -34, 34, 0);
    }

    public static void Banana(ArtKit k)
    {
        k.Body(Shape.Svg("M-38 -42 Q-30 -48 -24 -41 Q-20 -2 38 2 Q49 4 45 15 Q22 46 -12 36 Q-48 22 -38 -42Z"), Sun);
        k.Stroke(Shape.Svg("M-27 -26 Q-20 16 32 12"), Sun.Shade(.3f), 4);
        k.Fill(Shape.Limb(11, -33, -42, -31, -36).Plus(Shape.Limb(10, 42, 7, 40, 10)), Brown.Shade(.25f));
    }

    public static void Grapes(ArtKit k)
    {
        k.Body(Shape.Limb(6, 0, -24, 2, -46), Brown, 1);
        // The rows shrink from 4 grapes to 1, and subtracting (count - 1) / 2f centres each: 4
        // grapes stand at x -31.5, -10.5, 10.5 and 31.5. Without the f, 3 / 2 would give 1 and
        // push that row to the right.
        foreach ((int row, int count) in new[] { (0, 4), (1, 3), (2, 2), (3, 1) })
            for (int i = 0; i < count; i++) k.Ball((i - (count - 1) / 2f) * 21, -18 + row * 18, 13.5f, Grape);
        k.Leaf(2, -30, 40, 4);
    }

    public static void OrangeHalf(ArtKit k)
    {
        k.Body(Shape.Circle(0, 0, 46), Orange, 6);
        k.Fill(Shape.Circle(0, -2, 37), Cream);
        // Each segment is turned about the origin first and then moved to the pith's centre at (0,
        // -2); 8 steps of 45 degrees fill the circle.
        for (int i = 0; i < 8; i++) k.Fill(Shape.Poly(4, 0, -4, 11, -32, -11, -32).Turn(i * 45).Move(0, -2), Hex(0xFFA63C));
    }

    public static void Strawberry(ArtKit k)
    {
        k.Body(Shape.Twin(0, -24, 24, -30, 39, -12, 24, 26, 0, 48), Hex(0xF23B55));
        foreach ((int x, int y) in new[] { (-20, -6), (0, 2), (20, -6), (-11, 14), (11, 14), (0, 28) })
            k.Fill(Shape.Oval(x, y, 2.8f, 4), Hex(0xFFE08A));
        // Flatten first, then move: the other way round the -26 would shrink too, to -14.3.
        k.Body(Shape.Star(0, 0, 31, .46f, 6, 4).Scale(1, .55f).Move(0, -26), leaf, 3);
        k.Body(Shape.Limb(7, 0, -28, 4, -44), leaf, 1);
    }

    public static void Lemon(ArtKit k) => k.Turned(-28, () =>
    {
        k.Body(Shape.Blob(-46, 0, -34, -10, -14, -29, 14, -29, 34, -10, 46, 0, 34, 10, 14, 29, -14, 29, -34, 10), Hex(0xFFDD2E));
        k.Shine(-12, -15, 12, 6, -10);
        k.Leaf(34, -8, 24, -20);
    }, 104);

    public static void Plum(ArtKit k)
    {
        SKColor c = Hex(0x5B5BD6);
        k.Body(Shape.Limb(6, 2, -30, 4, -46), Brown, 1);
        k.Leaf(4, -30, 36, 8);
        k.Body(Shape.Oval(0, 8, 37, 38), c);
        k.Stroke(Shape.Svg("M4 -29 Q18 6 4 44"), c.Shade(.4f), 4);
        k.Shine(-17, -8, 7, 12, 24);
    }

    public static void Pineapple(ArtKit k)
    {
        foreach (int s in sides) k.Body(Shape.Svg("M0 -14 Q4 -34 30 -38 Q26 -16 0 -10Z").Scale(s, 1), leaf, 2);
        // The inner, lighter leaves overlap the outer ones, and the fruit, painted next, covers
        // the roots.
        foreach (int s in sides) k.Body(Shape.Svg("M0 -14 Q2 -38 16 -49 Q20 -24 0 -10Z").Scale(s, 1), leaf.Tint(.12f), 2);
        SKPath fruit = Shape.Twin(0, -18, 20, -16, 29, 14, 18, 43, 0, 47);
        k.Body(fruit, Hex(0xF7A823));
        // Bare lines have no area to clip, so Thick turns them into strips before Within cuts the
        // lattice to the fruit.
        k.Fill(Shape.Svg("M-40 -10 L20 50 M-24 -22 L36 38 M-6 -30 L46 22 M40 -10 L-20 50 M24 -22 L-36 38 M6 -30 L-46 22").Thick(4)
            .Within(fruit), Hex(0xB86414));
    }

    public static void Coconut(ArtKit k)
    {
        SKColor shell = Hex(0x8A5334);
        k.Body(Shape.Circle(0, 2, 44), shell, 7);
        k.Stroke(Shape.Svg("M-34 22 Q-20 36 -4 36 M34 16 Q28 28 16 34"), shell.Tint(.35f), 4);
        k.Body(Shape.Oval(0, -11, 37, 24), White, 2);
        k.Fill(Shape.Oval(0, -8, 26, 15), Hex(0xCFE9EE));
        k.Body(Shape.Limb(6, 8, -8, 20, -38, 32, -46), Pink, 1);
    }
}
