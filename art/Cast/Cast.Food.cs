/*
 * Paints food as further extension methods of Cast, again from back to front at fixed coordinates.
 * Most of it belongs to no player and has fixed colours; the apple's skin and the donut's icing
 * can be chosen, and null gives the usual one.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Cast
{
    public static void Pizza(this ArtKit k)
    {
        k.Body(Shape.Svg("M-40 -26 L-4 44 Q0 49 4 44 L40 -26Z"), Hex(0xF2B04C));
        SKPath cheese = Shape.Svg("M-35 -28 L-3 37 Q0 41 3 37 L12 20 Q15 30 19 20 Q21 8 25 -4 L35 -28Z");
        k.Body(cheese, Hex(0xFFD95E), 0, line: 0);
        // Slice and seasoning share one centre: the two dark dots are offset from x and y, so a
        // slice can be moved by changing its pair alone.
        foreach ((float x, float y) in new[] { (-13f, -9f), (14f, -5f), (-1f, 16f) })
        {
            k.Body(Shape.Circle(x, y, 8.5f), Hex(0xE5533D), 1.5f, line: 1);
            k.Fill(Shape.Circle(x - 2, y - 2, 1.6f).Plus(Shape.Circle(x + 3, y + 2, 1.4f)), Hex(0xA8323A));
        }
        k.Fill(Shape.Limb(3.4f, 0, -16, 5, -12).Plus(Shape.Limb(3.4f, -12, 9, -8, 5)).Plus(Shape.Limb(3.4f, 5, 28, 3, 32)), Hex(0x4E9E48));
        // The crust comes after the cheese and covers its upper edge.
        k.Body(Shape.Limb(17, -37, -27, 0, -47, 37, -27), Hex(0xD98A3D));
        k.Fill(Shape.Limb(4, -32, -33, -16, -40), White.Alpha(.4f));
    }

    public static void Apple(this ArtKit k, SKColor? skin = null, Mood? mood = null)
    {
        SKColor c = skin ?? Hex(0xF2473F);
        k.Body(Shape.Limb(5.5f, 0, -22, 1, -36, 7, -43), Brown, 1);
        k.Body(Shape.Twin(0, -20, 18, -28, 38, -12, 34, 18, 14, 42, 0, 38), c);
        k.Fill(Shape.Oval(-19, -10, 6, 11).Turn(24, -19, -10), White.Alpha(.6f));
        k.Body(Shape.Svg("M4 -26 Q10 -46 34 -42 Q28 -24 4 -26Z"), Green, 2);
        // Without a mood the apple is a plain fruit and gets no face.
        if (mood is { } m) k.Face(0, 5, 24, m, lid: c);
    }

    public static void Melon(this ArtKit k)
    {
        // Rind, pale rim and flesh are the same shape at half widths of 47, 42 and 37, so each
        // leaves a border of 5 of the one before.
        k.Body(Shape.Svg("M-47 -18 H47 C47 54 -47 54 -47 -18Z"), Hex(0x3FA355));
        k.Fill(Shape.Svg("M-42 -18 H42 C42 45 -42 45 -42 -18Z"), Hex(0xDDF3A6));
        k.Fill(Shape.Svg("M-37 -18 H37 C37 38 -37 38 -37 -18Z"), Hex(0xFF5A63));
        k.Fill(Shape.Box(0, -16, 76, 4, 2), White.Alpha(.35f));
        // One seed is drawn round 0,0 and moved to each of the places below.
        SKPath seed = Shape.Svg("M0 -4 Q4 2 0 3.6 Q-4 2 0 -4Z");
        foreach ((float x, float y) in new[] { (-22f, -4f), (-8f, -6f), (8f, -6f), (22f, -4f), (-14f, 9f), (0f, 10f), (14f, 9f), (0, 22) })
            k.Fill(seed.Move(x, y), Ink);
    }

    public static void Cherries(this ArtKit k)
    {
        k.Body(Shape.Limb(4, -20, 10, -12, -20, 8, -42).Plus(Shape.Limb(4, 22, 14, 20, -16, 8, -42)), Hex(0x4E9E48), 1);
        k.Body(Shape.Svg("M8 -42 Q28 -54 46 -36 Q26 -24 8 -42Z"), Green, 2);
        // The fruits cover the lower ends of the stems: the left stem ends at y 10, its cherry
        // begins at 22 - 21 = 1.
        k.Ball(-20, 22, 21, Hex(0xE8324C)); k.Ball(22, 25, 19, Hex(0xE8324C));
    }

    public static void Donut(this ArtKit k, SKColor? icing = null)
    {
        k.Body(Shape.Ring(0, 2, 45, 16), Hex(0xE0A25C));
        SKPath coat = Shape.Blob(0, -40, 30, -30, 41, 0, 32, 22, 20, 32, 6, 30, -8, 38, -22, 28, -37, 20, -41, -4, -30, -29);
        // The icing has to be cut open in the middle, or it would fill the donut's hole.
        k.Body(coat.Minus(Shape.Circle(0, 1, 19)), icing ?? Pink);
        SKColor[] crumbs = [White, Sun, Aqua, Grape];
        for (int i = 0; i < 14; i++)
        {
            (float sin, float cos) = MathF.SinCos(i * 2.4f);
            // The distance goes through 26, 30.5 and 35 while the angle grows by 2.4 radians,
            // which scatters the crumbs without chance, so the picture is the same each time.
            // Crumb 4 lies at 30.5 and is white again, as 4 % 4 is 0.
            float away = 26 + i % 3 * 4.5f;
            k.Fill(Shape.Box(0, 0, 7, 3, 1.5f).Turn(i * 67).Move(cos * away, sin * away - 2), crumbs[i % 4]);
        }
    }
}
