/*
 * Paints sports icons, one per method, on the kit passed in. Several simply call a ready-made
 * drawing on the kit, with a colour where it takes one; the others stack shapes from back to front
 * around the origin. Tilted equipment is drawn upright inside Turned or At, and matching left and
 * right parts come from multiplying x by each value in sides.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Football(ArtKit k) => k.Football();
    public static void Basketball(ArtKit k) => k.Basketball();
    /// <summary>
    /// The inner Paddle belongs to the kit, so this is not recursion; At places and tilts what it
    /// draws.
    /// </summary>
    public static void Paddle(ArtKit k) => k.At(0, 0, 108, () => k.Paddle(Blue), 34);
    public static void Pin(ArtKit k) => k.Pin(Red);
    public static void BoxingGlove(ArtKit k) => k.Glove(Red);
    public static void Trophy(ArtKit k) => k.Trophy();

    public static void TennisRacket(ArtKit k) => k.Turned(40, () =>
    {
        k.Body(Shape.Box(0, 34, 11, 36, 5), Coal, 2);
        k.Body(Shape.Limb(7, -13, 4, 0, 20, 13, 4), Lime.Shade(.12f), 2);
        SKPath head = Shape.Oval(0, -20, 25, 30);
        k.Body(head, Lime, 3);
        k.Fill(Shape.Oval(0, -20, 17.5f, 22.5f), White);
        // The strings are drawn too long, from y -50 to 10, thickened into areas, then clipped to
        // the same oval as the white bed. Resize both ovals together.
        k.Fill(Shape.Svg("M-9 -50 V10 M0 -50 V10 M9 -50 V10 M-30 -30 H30 M-30 -20 H30 M-30 -10 H30").Thick(2.4f)
            .Within(Shape.Oval(0, -20, 17.5f, 22.5f)), Steel);
    });

    public static void Shuttlecock(ArtKit k) => k.Turned(32, () =>
    {
        k.Body(Shape.Svg("M-10 16 L-31 -36 Q-24 -46 -16 -38 Q-8 -50 0 -40 Q8 -50 16 -38 Q24 -46 31 -36 L10 16Z"), White, 4);
        k.Stroke(Shape.Svg("M-5 12 L-16 -30 M0 12 V-32 M5 12 L16 -30"), Steel, 4);
        k.Fill(Shape.Poly(1, -22, -12, 22, -12, 19, -3, -19, -3), Aqua);
        k.Body(Shape.Svg("M-15 16 H15 Q17 42 0 44 Q-17 42 -15 16Z"), Orange, 4);
    });

    public static void Dumbbell(ArtKit k) => k.Turned(-28, () =>
    {
        k.Body(Shape.Box(0, 0, 60, 11, 4), Steel, 2);
        // The large inner plate follows the small outer one and overlaps it by 2.5 units, from x
        // 30.5 to 33, so the pair shows no gap.
        foreach (int s in sides) { k.Body(Shape.Box(s * 38, 0, 15, 36, 5), Coal, 3); k.Body(Shape.Box(s * 25, 0, 16, 54, 6), Coal.Tint(.12f), 3); }
    });

    public static void Medal(ArtKit k)
    {
        // The side's sign picks the colour as well as the position. The ribbons cross near the
        // middle, where the disc painted next hides their lower ends.
        foreach (int s in sides) k.Body(Shape.Poly(2, s * 4, 6, s * 28, -48, s * 9, -48, s * -9, -4), s < 0 ? Blue : Red, 2);
        k.Body(Shape.Circle(0, 18, 29), Sun, 5);
        k.Fill(Shape.Star(0, 17, 18), Sun.Shade(.3f));
    }

    public static void Skateboard(ArtKit k)
    {
        k.Body(Shape.Limb(15, -46, -18, -34, -2, 34, -2, 46, -18), Hex(0xE65CA8), 4);
        foreach (int s in sides) { k.Body(Shape.Poly(2, s * 16, 6, s * 32, 6, s * 24, 20), Steel, 1); Wheel(k, s * 24, 21, 12); }
    }

    public static void RollerSkate(ArtKit k)
    {
        k.Body(Shape.Svg("M-32 -42 H2 V-14 Q8 -2 28 0 Q44 2 43 16 H-32Z"), Hex(0x9A6BF5));
        k.Body(Shape.Box(-15, -41, 42, 12, 5), White, 3);
        k.Stroke(Shape.Svg("M0 -22 H-11 M2 -10 H-9"), White, 5);
        k.Body(Shape.Box(6, 19, 78, 9, 4), Coal, 2);
        Wheel(k, -18, 33, 13); Wheel(k, 28, 33, 13);
    }

    public static void Helmet(ArtKit k)
    {
        k.Stroke(Shape.Svg("M-26 14 L-8 42 L14 14"), Coal, 6);
        SKPath shell = Shape.Svg("M-44 16 C-50 -52 42 -54 46 8 L34 16Z");
        k.Body(shell, Hex(0x23B9AE), 5);
        // Vents turn about their own centres and are then clipped, so none can spill over the edge
        // of the shell.
        foreach ((int x, int turn) in new[] { (-22, 24), (2, 6), (25, -16) }) k.Fill(Shape.Oval(x, -12, 6, 17).Turn(turn, x, -12).Within(shell), Ink);
        k.Body(Shape.Limb(9, -42, 17, 0, 19, 44, 12), Sun, 2);
    }

    public static void HockeyStick(ArtKit k)
    {
        k.Body(Shape.Svg("M34 -44 L2 26 Q-2 34 -12 34 H-34").Thick(15), Hex(0xC98A52), 3);
        // The grip retraces the start of the shaft. From (34, -44) to (2, 26) the line moves about
        // 9 left for 20 down, which gives (25, -24). Moving the shaft means recalculating this
        // point and keeping the same thickness.
        k.Fill(Shape.Svg("M34 -44 L25 -24").Thick(15), Red);
        k.Fill(Shape.Limb(12, -32, 34, -16, 34), Coal);
        k.Body(Shape.Oval(32, 34, 15, 9), Coal, 4);
    }

    public static void GolfFlag(ArtKit k)
    {
        k.Body(Shape.Blob(-46, 32, -20, 20, 22, 20, 46, 32, 24, 45, -24, 45), Green, 4);
        k.Fill(Shape.Oval(-4, 31, 13, 5), Ink);
        // The pole ends at (-4, 31), the centre of the hole, so it must follow the hole to look
        // planted in it.
        k.Body(Shape.Limb(6, -4, -46, -4, 31), White, 1);
        k.Body(Shape.Svg("M0 -47 L40 -30 L0 -10Z"), Hex(0xFF5A3C), 3);
        k.Ball(25, 27, 7, White);
    }

    public static void Dartboard(ArtKit k)
    {
        k.Body(Shape.Circle(0, 0, 46), Hex(0x2E9E58), 4);
        // Discs shrink from 46 to 12, and what stays visible of each is a ring. Reordering them
        // would hide the smaller ones.
        k.Fill(Shape.Circle(0, 0, 35), Cream);
        k.Fill(Shape.Circle(0, 0, 24), Hex(0x2E9E58));
        k.Fill(Shape.Circle(0, 0, 12), Red);
        k.Body(Shape.Limb(6, 2, -2, 26, -26), Steel, 1);
        k.Body(Shape.Poly(2, 20, -24, 28, -46, 34, -34, 46, -28, 24, -20), Sun, 2);
    }

    public static void Stopwatch(ArtKit k)
    {
        k.Body(Shape.Box(0, -40, 16, 16, 4), Coal, 2);
        // Turning about (0, 6), the centre of the case, slides the button round the rim by 42
        // degrees to roughly (29, -26).
        k.Body(Shape.Box(0, -37, 13, 13, 3).Turn(42, 0, 6), Coal, 2);
        k.Body(Shape.Circle(0, 6, 40), Red, 5);
        k.Fill(Shape.Circle(0, 5, 30), White);
        // This wedge is a slice of the dial: the arc's radius of 30 equals the dial's, and (27,
        // 18) lies 30 from its centre at (0, 5).
        k.Fill(Shape.Svg("M0 5 V-25 A30 30 0 0 1 27 18Z"), Pink);
        k.Stroke(Shape.Svg("M0 5 V-14"), Ink, 6);
        k.Fill(Shape.Circle(0, 5, 5), Ink);
    }

    public static void Trainer(ArtKit k)
    {
        k.Body(Shape.Svg("M-42 -22 Q-34 -12 -22 -18 L-6 -32 Q8 -8 30 -2 Q47 2 46 18 H-45 Q-48 -4 -42 -22Z"), Blue);
        k.Fill(Shape.Svg("M-40 2 Q-10 14 10 -6 L16 -3 Q2 20 -41 14Z"), Sun);
        k.Stroke(Shape.Svg("M-6 -16 L4 -24 M3 -8 L13 -16"), White, 5);
        // The sole starts at y 15.5 and covers the upper's bottom edge at 18.
        k.Body(Shape.Box(0, 23, 96, 15, 7), White, 3);
    }

    public static void Flippers(ArtKit k)
    {
        foreach (int s in sides)
            k.At(s * 20, 2, 98, () =>
            {
                k.Body(Shape.Svg("M-10 -30 H10 L21 40 Q14 48 7 42 Q0 50 -7 42 Q-14 48 -21 40Z"), Hex(0xF7D12B), 4);
                k.Stroke(Shape.Svg("M-5 0 L-9 32 M5 0 L9 32"), Hex(0xC98A12), 4);
                k.Body(Shape.Box(0, -28, 25, 34, 10), Coal, 3);
            }, s * -10);
    }
}
