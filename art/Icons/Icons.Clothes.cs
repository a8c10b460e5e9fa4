/*
 * Draws things to wear or carry, one icon per method, from ArtKit shapes around (0, 0). Pieces
 * that must look tucked in, such as straps, handles and fringes, are painted before the piece that
 * covers them. Loops over sides build pairs by multiplying or scaling with s, and Within trims
 * stripes and patches to an outline. Umbrella is also called by RainPenguin as a prop.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Mitten(ArtKit k)
    {
        k.Body(Shape.Blob(12, 20, 18, -2, 34, -14, 44, -2, 34, 14, 22, 26), Red.Shade(.08f));
        k.Body(Shape.Blob(-30, 24, -34, -10, -24, -42, 4, -44, 18, -22, 18, 24), Red);
        k.Fill(Shape.Heart(-8, -10, 12), White);
        k.Body(Shape.Box(-6, 33, 56, 22, 9), White);
    }

    public static void Umbrella(ArtKit k)
    {
        k.Body(Shape.Limb(7, 0, -46, 0, 30, 3, 42, 14, 42, 17, 34), Brown, 1);
        SKPath top = Shape.Svg("M-48 8 C-46 -56 46 -56 48 8 Q36 -4 24 8 Q12 -4 0 8 Q-12 -4 -24 8 Q-36 -4 -48 8Z");
        k.Body(top, Blue);
        // The light panel repeats the two middle scallops of the canopy's hem, from x 24 to -24;
        // reshape one and the other must follow.
        k.Fill(Shape.Svg("M-24 8 Q-26 -24 0 -40 Q26 -24 24 8 Q12 -4 0 8 Q-12 -4 -24 8Z"), Blue.Tint(.4f));
    }

    public static void Boot(ArtKit k)
    {
        SKColor c = Hex(0x9A5B34);
        k.Body(Shape.Svg("M-30 -30 H8 V4 Q10 14 30 16 Q47 18 46 36 H-30 Q-26 4 -30 -30Z"), c);
        k.Body(Shape.Svg("M-32 32 H47 V40 Q47 44 42 44 H-2 V39 H-8 V44 H-28 Q-32 44 -32 40Z"), Coal, 2);
        k.Body(Shape.Box(-11, -34, 50, 18, 8), Hex(0xF0C795));
        k.Stroke(Shape.Svg("M2 -12 H-9 M2 0 H-9"), Sun, 5);
    }

    public static void BowTie(ArtKit k)
    {
        foreach (int s in sides)
        {
            k.Body(Shape.Poly(7, 0, 0, s * 34, -32, s * 49, -28, s * 45, 0, s * 49, 28, s * 34, 32), Aqua);
            k.Fill(Shape.Circle(s * 34, -13, 5).Plus(Shape.Circle(s * 34, 13, 5)).Plus(Shape.Circle(s * 22, 0, 4)), White);
        }
        // The knot comes after the loop to hide the point (0, 0), where both wings meet.
        k.Body(Shape.Box(0, 0, 20, 26, 8), Aqua.Shade(.12f));
    }

    public static void Feather(ArtKit k) => k.Turned(38, () =>
    {
        k.Body(Shape.Svg("M4 -50 C34 -30 34 6 16 28 L13 18 L5 33 H-5 L-12 21 L-16 27 C-34 6 -26 -28 4 -50Z"), Blue);
        k.Fill(Shape.Svg("M8 -4 L34 -18 L31 -3Z M-8 12 L-32 -2 L-27 12Z"), Blue.Shade(.5f));
        k.Body(Shape.Limb(6, 0, -22, 0, 49), Cream, 1);
    });

    public static void Sunglasses(ArtKit k)
    {
        k.Body(Shape.Limb(9, -14, -10, 0, -16, 14, -10), Coal, 1);
        foreach (int s in sides)
        {
            k.Body(Shape.Limb(8, s * 42, -13, s * 49, -20), Coal, 1);
            k.Body(Shape.Svg("M5 -18 Q26 -24 47 -18 Q50 26 26 26 Q4 26 5 -18Z").Scale(s, 1), Coal, 3);
        }
        foreach (int x in new[] { -26, 26 }) k.Fill(Shape.Svg("M-15 -10 Q0 -15 15 -10 Q16 17 0 17 Q-16 17 -15 -10Z").Move(x, 0), Hex(0x7B5CF0));
        // The glints are moved, not mirrored: -30 and 22 both lie 4 left of the lens centres -26
        // and 26, so the light falls from one side.
        foreach (int x in new[] { -30, 22 }) k.Fill(Shape.Limb(5, x - 3, 4, x + 7, -7), White.Alpha(.75f));
    }

    public static void FlipFlop(ArtKit k) => k.Turned(18, () =>
    {
        k.Body(Shape.Blob(0, -49, 20, -40, 22, -16, 14, 8, 19, 32, 0, 49, -19, 32, -14, 8, -22, -16, -18, -40), Aqua);
        k.Body(Shape.Limb(8, 0, -28, 8, -14, 17, 6).Plus(Shape.Limb(8, 0, -28, -8, -14, -17, 6)), Hex(0xFF5C9E), 2);
        k.Ball(0, -28, 6, Sun);
    }, 104);

    public static void Sock(ArtKit k)
    {
        SKPath sock = Shape.Svg("M-16 -38 H20 V6 Q20 18 10 26 L-12 42 Q-28 50 -38 38 Q-48 24 -34 14 L-16 2Z");
        k.Body(sock, Hex(0xFF8A3C));
        // The stripes are 60 wide, more than the leg, and Within cuts them to the sock's outline;
        // heel and toe are trimmed the same way.
        foreach (int y in new[] { -18, -2 }) k.Fill(Shape.Box(0, y, 60, 8, 0).Within(sock), Cream);
        k.Fill(Shape.Circle(-34, 34, 15).Plus(Shape.Circle(21, 17, 12)).Within(sock), Hex(0xC9442E));
        k.Body(Shape.Box(2, -38, 44, 16, 6), Cream, 3);
    }

    public static void TopHat(ArtKit k)
    {
        k.Body(Shape.Oval(0, 31, 48, 13), Coal);
        k.Body(Shape.Svg("M-33 -40 Q0 -48 33 -40 Q25 -8 28 28 Q0 38 -28 28 Q-25 -8 -33 -40Z"), Coal);
        k.Fill(Shape.Svg("M-28 10 Q0 20 28 10 V28 Q0 38 -28 28Z"), Red);
    }

    public static void Scarf(ArtKit k)
    {
        SKColor c = Hex(0xE8354F);
        SKPath end = Shape.Limb(23, 8, -6, 16, 14, 14, 34), other = Shape.Limb(23, -2, -6, -16, 8, -20, 24);
        // Three threads for each end: x 6, 14 and 22 on one, -30, -22 and -14 on the other. They
        // are painted before the ends, so they seem to hang out from under them.
        for (int i = 0; i < 3; i++)
        {
            k.Body(Shape.Limb(5, i * 8 + 6, 36, i * 8 + 6, 48), White, 1);
            k.Body(Shape.Limb(5, i * 8 - 30, 28, i * 8 - 31, 39), White, 1);
        }
        k.Body(other, c.Shade(.14f)); k.Body(end, c);
        k.Fill(Shape.Box(14, 24, 40, 8, 0).Within(end), White);
        // Scale also shrinks the distance from the origin: the loop's centre goes from y -20 to
        // -20 * .62 = -12.4, and Move then sets it at -22.4.
        k.Body(Shape.Ring(0, -20, 42, 22).Scale(1, .62f).Move(0, -10), c);
        k.Body(Shape.Box(6, -2, 28, 24, 8), c.Tint(.12f), 3);
    }

    public static void Dress(ArtKit k)
    {
        foreach (int s in sides) k.Body(Shape.Limb(7, s * 13, -28, s * 14, -44), Hex(0xFF7FB2), 1);
        k.Body(Shape.Svg("M-18 -34 Q0 -22 18 -34 L13 -4 L43 38 Q30 48 21 41 Q11 50 0 42 Q-11 50 -21 41 Q-30 48 -43 38 L-13 -4Z"), Hex(0xFF7FB2));
        foreach ((int x, int y) in new[] { (-16, 22), (4, 14), (22, 28), (-2, 32) }) k.Fill(Shape.Circle(x, y, 4.5f), White);
        k.Body(Shape.Box(0, -4, 32, 9, 4), Grape, 2);
    }

    public static void Jumper(ArtKit k)
    {
        SKColor c = Hex(0x3FB968);
        foreach (int s in sides)
        {
            k.Body(Shape.Limb(20, s * 20, -24, s * 38, 0, s * 38, 26), c.Shade(.08f));
            k.Body(Shape.Box(s * 38, 32, 24, 11, 4), Cream, 2);
        }
        SKPath body = Shape.Svg("M-26 -36 Q0 -26 26 -36 V36 H-26Z");
        k.Body(body, c);
        // The zigzag is not clipped; it ends at x -24 and 24, just inside the jumper's edges at
        // -26 and 26.
        k.Stroke(Shape.Svg("M-24 2 L-16 -8 L-8 2 L0 -8 L8 2 L16 -8 L24 2"), Cream, 5);
        k.Body(Shape.Box(0, 36, 56, 12, 5), Cream, 2);
        k.Body(Shape.Limb(9, -14, -36, 0, -26, 14, -36), Cream, 2);
    }

    public static void Cap(ArtKit k)
    {
        k.Body(Shape.Svg("M0 12 Q34 0 49 16 Q52 28 38 28 Q16 20 -4 26Z"), Hex(0x6B48D0), 4);
        k.Body(Shape.Svg("M-42 22 C-50 -48 26 -50 30 16 Q-8 12 -42 22Z"), Grape);
        k.Stroke(Shape.Svg("M-10 -30 Q-18 -6 -14 14"), Grape.Shade(.3f), 4);
        k.Fill(Shape.Star(8, -6, 12), Sun);
        k.Ball(-8, -33, 6, Sun);
    }

    public static void Glasses(ArtKit k)
    {
        SKColor c = Hex(0xFF6B4A);
        k.Body(Shape.Limb(8, -8, -4, 0, -10, 8, -4), c, 1);
        foreach (int s in sides) k.Body(Shape.Limb(8, s * 42, -6, s * 49, -18), c, 1);
        foreach (int x in new[] { -25, 25 })
        {
            k.Body(Shape.Circle(x, 4, 23), c, 3);
            // A circle of 15 on one of 23 leaves a rim 8 wide.
            k.Fill(Shape.Circle(x, 4, 15), Hex(0xD8F1F8));
            k.Fill(Shape.Limb(5, x - 6, 6, x + 4, -4), White);
        }
    }

    public static void Handbag(ArtKit k)
    {
        SKColor c = Hex(0xD8439A);
        // Thick makes a solid shape of the open handle line, so Body can paint it like the other
        // pieces. The bag then covers its feet, which reach y -8, below the bag's top edge at -12.
        k.Body(Shape.Svg("M-20 -8 V-22 C-20 -46 20 -46 20 -22 V-8").Thick(8), Sun, 2);
        k.Body(Shape.Svg("M-32 -12 H32 Q40 -12 42 -2 L46 32 Q46 42 36 42 H-36 Q-46 42 -46 32 L-42 -2 Q-40 -12 -32 -12Z"), c);
        k.Body(Shape.Svg("M-36 -12 H36 Q36 16 0 20 Q-36 16 -36 -12Z"), c.Tint(.18f), 4);
        k.Ball(0, 18, 8, Sun);
    }

    public static void GemRing(ArtKit k)
    {
        k.Body(Shape.Ring(0, 16, 32, 20), Sun, 4);
        // The gem is ArtKit's own drawing, made smaller and lifted to y -24 to sit over the ring's
        // top at 16 - 32 = -16.
        k.At(0, -24, 52, () => k.Gem(Hex(0x4FD0F0)));
    }

    public static void Button(ArtKit k)
    {
        SKColor c = Hex(0x3D8BF2);
        k.Body(Shape.Circle(0, 0, 45), c, 6);
        k.Fill(Shape.Circle(0, 0, 33), c.Shade(.25f));
        // This disc is smaller by 1 and lower by 2.5, so 3.5 of the dark one shows at the top (-33
        // against -29.5) and the middle looks sunken.
        k.Fill(Shape.Circle(0, 2.5f, 32), c.Tint(.1f));
        foreach ((int x, int y) in new[] { (-11, -11), (11, -11), (-11, 11), (11, 11) }) k.Fill(Shape.Circle(x, y, 6), Ink);
        k.Stroke(Shape.Svg("M-11 -11 L11 11 M11 -11 L-11 11"), Cream, 4.5f);
    }

    /// <summary>
    /// Passes on to the same ArtKit crown that Wear puts on helpers from level 4.
    /// </summary>
    public static void Crown(ArtKit k) => k.Crown();

    public static void Jeans(ArtKit k)
    {
        SKColor c = Hex(0x4A72C4);
        k.Body(Shape.Svg("M-28 -42 H28 L36 40 Q24 46 10 42 L0 -4 L-10 42 Q-24 46 -36 40Z"), c);
        k.Fill(Shape.Svg("M-35 32 L-8 34 L-10 43 Q-24 46 -36 40Z M35 32 L8 34 L10 43 Q24 46 36 40Z"), c.Tint(.5f));
        k.Stroke(Shape.Svg("M-26 -20 Q-12 -18 -12 -28 M26 -20 Q12 -18 12 -28 M0 -26 V-8"), Sun, 3.6f);
        k.Body(Shape.Box(0, -38, 60, 12, 4), Brown, 2);
        k.Body(Shape.Box(0, -38, 13, 13, 3), Sun, 2);
    }

    public static void Watch(ArtKit k)
    {
        // Here s flips top and bottom, giving a strap piece above and below the case.
        foreach (int s in sides) k.Body(Shape.Poly(4, -15, s * 14, 15, s * 14, 11, s * 49, -11, s * 49), Coal, 3);
        k.Body(Shape.Circle(0, 0, 30), Steel, 4);
        k.Fill(Shape.Circle(0, 0, 21), White);
        k.Stroke(Shape.Svg("M0 1 V-12 M0 1 L9 7"), Ink, 5);
        k.Body(Shape.Box(32, 0, 8, 12, 3), Steel, 1);
    }

    public static void Fan(ArtKit k)
    {
        // In this method leaf is the fan's outline and hides the colour of that name used by the
        // fruit icons.
        SKPath leaf = Shape.Svg("M0 34 L-48 -4 Q-32 -42 0 -42 Q32 -42 48 -4Z");
        k.Body(leaf, Hex(0x20B8B0), 3);
        // Five ribs spread from (0, 32). The square of i lowers the outer tips along the curve: i
        // 0 ends at (0, -34), 1 at (20, -29), 2 at (40, -14).
        for (int i = -2; i <= 2; i++) k.Stroke(Shape.Limb(.1f, 0, 32, i * 20, -34 + i * i * 5), Hex(0x20B8B0).Shade(.4f), 3.6f);
        k.Fill(Shape.Svg("M-46 -2 Q-30 -40 0 -40 Q30 -40 46 -2 L37 4 Q24 -26 0 -27 Q-24 -26 -37 4Z"), Cream);
        k.Ball(0, 36, 9, Red);
    }

    public static void Slipper(ArtKit k)
    {
        SKColor c = Hex(0xF2C4E0);
        foreach ((int x, int tip) in new[] { (10, -8), (26, 20) })
        {
            k.Body(Shape.Limb(15, x, -4, x - 4, -24, tip, -40), c, 3);
            // x and tip are whole numbers, so this division drops halves: (10 - 8) / 2 - 1 = 0 and
            // (26 + 20) / 2 - 1 = 22 come out exact, but an odd sum would shift the line's end by
            // half a unit.
            k.Stroke(Shape.Limb(.1f, x - 2, -16, (x + tip) / 2 - 1, -30), Hex(0xFF7FB2), 5);
        }
        k.Body(Shape.Blob(-46, 14, -30, 10, -12, 18, -4, -4, 20, -14, 44, 0, 47, 24, 20, 32, -40, 30), c);
        k.Fill(Shape.Oval(-25, 16, 15, 5), Hex(0xC77FC0));
        k.Body(Shape.Box(0, 32, 94, 12, 6), Hex(0xB98AE8), 3);
        k.Eyes(25, 3, 19, Mood.Sleepy);
        k.Fill(Shape.Oval(26, 12, 4, 3), Hex(0xE5587A));
    }
}
