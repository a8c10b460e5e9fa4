/*
 * Paints baked goods as icons around the point 0, 0, each method on its own and from the back to
 * the front. The outline is kept in a variable where it serves twice, first as the body and then
 * to cut or shape what lies on it. Croissant and Pancakes share the colour bread, so a new value
 * changes both.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Toast(ArtKit k)
    {
        SKPath slice = Shape.Svg("M-30 -8 C-56 -20 -44 -44 -20 -42 H20 C44 -44 56 -20 30 -8 L32 34 Q32 42 24 42 H-24 Q-32 42 -32 34Z");
        k.Body(slice, Hex(0xC57B3A));
        // Scaling about 0, 0 shrinks the slice evenly towards the middle and leaves the crust as a
        // border: the lower edge moves from 42 to about 34.
        k.Fill(slice.Scale(.82f), Hex(0xFFDFA0));
        k.Body(Shape.Box(2, 4, 26, 20, 5).Turn(-12, 2, 4), Sun, 3);
    }

    public static void Croissant(ArtKit k)
    {
        SKPath roll = Shape.Svg("M-47 26 C-54 -16 -30 -40 0 -40 C30 -40 54 -16 47 26 Q38 38 29 24 Q18 4 0 4 Q-18 4 -29 24 Q-38 38 -47 26Z");
        k.Body(roll, bread, 6);
        k.Fill(Shape.Svg("M-15 -50 Q-13 -12 -10 10 H10 Q13 -12 15 -50Z").Within(roll), bread.Tint(.3f));
        k.Fill(Shape.Svg("M-15 -46 Q-13 -12 -10 10 M15 -46 Q13 -12 10 10 M-41 -22 L-22 14 M41 -22 L22 14").Thick(4.5f).Within(roll), Hex(0xA85E28));
    }

    public static void Pancakes(ArtKit k)
    {
        k.Body(Shape.Oval(0, 34, 48, 12), Aqua);
        // The stack is painted from the bottom up, at y 26, 13, 0 and -13, so each pancake covers
        // the one below. The term i % 2 * 4 - 2 shifts them by -2 and 2 in turn, which makes the
        // pile uneven.
        for (int i = 0; i < 4; i++) k.Body(Shape.Oval(i % 2 * 4 - 2, 26 - i * 13, 38, 13), bread.Shade(.05f), 6);
        k.Fill(Shape.Blob(-28, -16, 0, -22, 28, -14, 32, 0, 26, 12, 22, -2, 8, -2, 4, 18, -3, 4, -14, 0, -20, 10, -26, -2), Hex(0x9C4A22));
        k.Body(Shape.Poly(3, -12, -22, 3, -29, 14, -20, 14, -13, 0, -7, -12, -14), Sun, 3);
    }

    public static void Waffle(ArtKit k)
    {
        SKPath all = Shape.Heart(0, 2, 45);
        k.Body(all, Hex(0xF2B04C), 6);
        SKPath cell = Shape.Box(0, 0, 12, 12, 3);
        // Cells of 12 units every 17 leave bars of 5 between them. Cutting them to a heart of .84
        // the size keeps a plain rim and drops what falls outside.
        for (int x = -2; x <= 2; x++) for (int y = -2; y <= 2; y++) k.Fill(cell.Move(x * 17, y * 17 - 1).Within(all.Scale(.84f)), Hex(0xB86B24));
    }

    public static void Muffin(ArtKit k)
    {
        k.Body(Shape.Svg("M-30 4 H30 L22 44 H-22Z"), Grape, 4);
        k.Stroke(Shape.Svg("M-14 14 L-11 38 M0 14 V38 M14 14 L11 38"), Grape.Shade(.35f), 5);
        k.Body(Shape.Blob(0, -44, 26, -36, 34, -16, 44, -2, 30, 12, -30, 12, -44, -2, -34, -16, -26, -36), Hex(0xD08A48));
        foreach ((int x, int y) in new[] { (-16, -22), (8, -30), (22, -8), (-4, -6), (-28, -2) }) k.Ball(x, y, 6, Hex(0x5A4BC8));
    }

    public static void Pretzel(ArtKit k)
    {
        SKPath rope = Shape.Svg("M-26 36 C-10 10 34 10 36 -14 C38 -40 8 -42 0 -20 C-8 -42 -38 -40 -36 -14 C-34 10 10 10 26 36").Thick(15);
        k.Body(rope, Hex(0xA95A2A), 4);
        foreach ((int x, int y) in new[] { (-34, -18), (-20, -33), (20, -33), (34, -18), (-16, 12), (16, 12) })
            k.Fill(Shape.Box(x, y, 6, 6, 2).Turn(30, x, y), White);
    }
}
