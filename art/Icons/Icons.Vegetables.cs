/*
 * Draws the vegetables in the same way as the other pictures: shapes laid from back to front on
 * the ArtKit, with stalks and leaves placed before or after the body according to whether their
 * base should be hidden. Several bodies are built from overlapping lobes, coloured lighter towards
 * the front to look round. The shared leaf colour and the mirroring array sides come from the
 * common part of the class, as do Turned and Shine.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Carrot(ArtKit k) => k.Turned(32, () =>
    {
        // The outer leaves are joined into one shape and start at y -20, below the carrot's top at
        // -24, so the root hides where they begin.
        k.Body(Shape.Limb(11, 0, -20, -10, -36, -15, -44).Plus(Shape.Limb(11, 0, -20, 10, -36, 15, -44)), leaf, 2);
        k.Body(Shape.Limb(12, 0, -18, 0, -48), leaf.Tint(.2f), 2);
        k.Body(Shape.Twin(0, -24, 17, -22, 21, -8, 10, 28, 0, 49), Orange);
        k.Stroke(Shape.Svg("M-19 -6 H-8 M18 6 H8 M-12 20 H-3"), Orange.Shade(.3f), 4);
    });

    public static void Pumpkin(ArtKit k)
    {
        k.Body(Shape.Limb(11, 0, -20, 2, -36, 12, -42), leaf, 2);
        // The outer lobes come first, darkest and lowest; the next pair and the middle one overlap
        // them, growing in height from 29 to 33 to 35. The outermost edge is 28 + 19 = 47, within
        // the box.
        foreach (int s in sides) k.Body(Shape.Oval(s * 28, 10, 19, 29), Orange.Shade(.1f));
        foreach (int s in sides) k.Body(Shape.Oval(s * 14, 10, 18, 33), Orange);
        k.Body(Shape.Oval(0, 10, 14, 35), Orange.Tint(.12f));
    }

    public static void PeaPod(ArtKit k) => k.Turned(-36, () =>
    {
        k.Body(Shape.Svg("M-49 -4 Q-24 -26 0 -24 Q28 -24 49 -6 Q26 26 0 25 Q-28 24 -49 -4Z"), leaf);
        k.Fill(Shape.Svg("M-38 -3 Q0 -20 38 -4 Q0 22 -38 -3Z"), leaf.Shade(.5f));
        // Neighbours overlap by one unit: the left pea ends at -21 + 10 = -11, the middle one
        // starts at -12.
        foreach ((int x, int r) in new[] { (-21, 10), (0, 12), (21, 10) }) k.Ball(x, 0, r, Lime);
    });

    public static void Radish(ArtKit k)
    {
        foreach (int s in sides) k.Body(Shape.Blob(0, -12, s * 6, -34, s * 26, -46, s * 32, -30, s * 18, -16), leaf);
        k.Body(Shape.Svg("M0 -16 C46 -18 40 28 10 32 Q4 40 4 49 Q-4 42 -8 32 C-40 28 -46 -18 0 -16Z"), Hex(0xF04C8F));
        // Repeats the end of the root's outline, through 4 49 and -8 32, instead of cutting with
        // Within, so a change to the root's tip has to be made here too.
        k.Fill(Shape.Svg("M16 30 Q4 36 4 49 Q-4 42 -8 32 L-16 30 Q0 22 16 30Z"), White);
        k.Shine(-17, -1, 7, 5);
    }

    public static void Corn(ArtKit k)
    {
        SKPath cob = Shape.Twin(0, -48, 14, -42, 20, -8, 17, 30, 0, 40);
        k.Body(cob, Hex(0xFFCB2E));
        // Six rows, y -38 to 17 in steps of 11, by three columns make 18 grains. Cutting them to a
        // cob of nine tenths keeps a rim free where the cob narrows at the top.
        for (int y = -38; y < 20; y += 11) for (int x = -1; x <= 1; x++) k.Fill(Shape.Oval(x * 11.5f, y, 4.4f, 4.4f)
            .Within(cob.Scale(.9f)), Hex(0xFFEB8C));
        // Scale(-1, 1) mirrors the husk about x 0, and Scale(1, 1) leaves it as it is.
        foreach (int s in sides) k.Body(Shape.Svg("M0 46 Q4 16 34 -16 Q38 38 0 46Z").Scale(s, 1), leaf);
    }

    public static void Aubergine(ArtKit k) => k.Turned(34, () =>
    {
        SKColor c = Hex(0x7A3FB8);
        k.Body(Shape.Twin(0, -30, 15, -24, 18, -4, 27, 20, 18, 44, 0, 49), c);
        k.Shine(-12, 16, 5, 12, 10);
        k.Body(Shape.Limb(8, 0, -30, 3, -48), leaf, 1);
        k.Body(Shape.Poly(3, -10, -36, 10, -36, 21, -14, 9, -20, 0, -8, -9, -20, -21, -14), leaf, 3);
    });

    public static void Tomato(ArtKit k)
    {
        SKColor c = Hex(0xF4502F);
        k.Body(Shape.Twin(0, -18, 26, -25, 48, 0, 40, 28, 16, 39, 0, 36), c, 7);
        k.Stroke(Shape.Svg("M-30 12 Q-28 24 -18 30 M30 12 Q28 24 18 30"), c.Shade(.3f), 4);
        // The star is flattened while still centred on 0, 0 and then moved. The other way round,
        // the shift of -15 would shrink as well, to about -8.
        k.Body(Shape.Star(0, 0, 36, .34f, 5, 3).Scale(1, .55f).Move(0, -15), leaf, 3);
        k.Body(Shape.Limb(8, 0, -18, 5, -36), leaf, 1);
    }

    public static void Broccoli(ArtKit k)
    {
        k.Body(Shape.Svg("M-12 6 H12 L14 44 Q0 49 -14 44Z").Plus(Shape.Limb(12, 4, 24, 22, 8))
            .Plus(Shape.Limb(12, -4, 24, -22, 8)), Lime.Tint(.2f), 3);
        // The order matters: the last floret, at 0, -2, is the largest and overlaps the others,
        // and together they cover the ends of the branches.
        foreach ((int x, int y, int r) in new[] { (-28, -4, 17), (28, -4, 17), (-15, -22, 18), (15, -22, 18), (0, -2, 19) })
            k.Body(Shape.Circle(x, y, r), Hex(0x36994C), 5);
    }

    public static void Pepper(ArtKit k)
    {
        SKColor c = Hex(0xFFC21F);
        k.Body(Shape.Limb(10, 0, -24, 2, -36, 12, -44), leaf, 2);
        foreach (int s in sides) k.Body(Shape.Blob(0, -20, s * 16, -30, s * 38, -20, s * 34, 14, s * 26, 40, s * 6, 40), c);
        k.Body(Shape.Twin(0, -20, 13, -18, 16, 12, 12, 40, 0, 44), c.Tint(.14f));
        k.Body(Shape.Oval(0, -22, 17, 6), leaf, 2);
    }

    public static void Leek(ArtKit k) => k.Turned(24, () =>
    {
        k.Body(Shape.Svg("M-8 4 Q-16 -20 -36 -38 Q-26 -48 -12 -42 L0 -49 L12 -42 Q26 -48 36 -38 Q16 -20 8 4Z"), leaf);
        k.Stroke(Shape.Svg("M-2 -6 Q-8 -26 -18 -34 M2 -6 Q8 -26 18 -34"), leaf.Shade(.4f), 4);
        // The white shaft starts at y -2 and covers the leaves' lower end at 4; the lime strip on
        // top softens the change of colour.
        k.Body(Shape.Svg("M-12 -2 H12 L11 30 Q12 42 0 42 Q-12 42 -11 30Z"), White, 3);
        k.Fill(Shape.Svg("M-11 -2 H11 V12 H-11Z"), Lime);
        k.Stroke(Shape.Svg("M-6 42 V48 M0 43 V49 M6 42 V48"), Tan, 3);
    });
}
