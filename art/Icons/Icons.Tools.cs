/*
 * Draws the icons of tools and garden gear, each as a stack of shapes painted from back to front
 * on the given ArtKit. Long tools are laid out upright round x = 0 and tilted as a whole by
 * Turned, so their numbers stay symmetrical and easy to edit; some also give Turned a last number,
 * and the others use its default. Bent rods are open SVG paths that Thick turns into solid shapes,
 * which can then be painted like any other. The wheelbarrow borrows its wheel from the helper
 * Wheel, which the toy car uses too.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Hammer(ArtKit k) => k.Turned(28, () =>
    {
        // The handle reaches up to y -25, well inside the head, which is painted next and hides
        // its end.
        k.Body(Shape.Box(-3, 12, 14, 74, 6), Hex(0xE0A25C), 2);
        k.Body(Shape.Svg("M-39 -22 Q-27 -41 2 -40 H24 V-15 H-12 Q-26 -19 -35 -12Z"), Steel, 4);
        k.Body(Shape.Box(26, -27, 13, 32, 4), Steel.Shade(.16f), 3);
    }, 104);

    public static void Magnet(ArtKit k)
    {
        SKPath iron = Shape.Svg("M-28 38 V-6 C-28 -44 28 -44 28 -6 V38").Thick(21);
        k.Body(iron, Red, 4);
        // The tips are 23 wide on legs of 21, so they cover the red by a unit on each side.
        foreach (int s in sides) k.Body(Shape.Box(s * 28, 38, 23, 20, 3), White, 3);
    }

    public static void Glue(ArtKit k)
    {
        k.Body(Shape.Poly(3, -6, -48, 6, -48, 13, -24, -13, -24), Orange, 2);
        k.Body(Shape.Twin(0, -26, 20, -24, 25, 0, 25, 42, 0, 46), White);
        // At 48 wide the label stays a unit inside the bottle, whose sides are at 25 from the
        // middle, so it needs no clip.
        k.Fill(Shape.Box(0, 14, 48, 26, 0), Aqua);
        k.Fill(Shape.Circle(0, 14, 8), White);
    }

    public static void Saw(ArtKit k) => k.Turned(-24, () =>
    {
        // The teeth are the points that step left by 7 while y switches between high and low. Both
        // rows also drop by 1 from tooth to tooth, which makes the blade deeper towards the
        // handle. Its square end at x = -18 lies under the handle.
        k.Body(Shape.Poly(1, -18, -18, 50, -4, 50, 10, 43, 4, 36, 12, 29, 5, 22, 13, 15, 6, 8, 14, 1, 7, -6, 15, -18, 14), Steel.Tint(.2f), 3);
        k.Body(Shape.Svg("M-14 -20 L-18 20 H-40 Q-50 20 -48 8 L-44 -12 Q-42 -20 -32 -20Z")
            .Minus(Shape.Box(-31, 0, 12, 18, 5).Turn(8, -31, 0)), Orange, 4);
    });

    public static void Screwdriver(ArtKit k) => k.Turned(44, () =>
    {
        // The shaft starts at y 0 and the handle ends at 6, so the handle has to be painted after
        // it.
        k.Body(Shape.Poly(1, -4, 0, 4, 0, 4, 36, 8, 49, -8, 49, -4, 36), Steel, 2);
        k.Body(Shape.Twin(0, -49, 14, -46, 16, -28, 11, -14, 14, 2, 0, 6), Hex(0xFFD02E), 4);
        k.Stroke(Shape.Svg("M-6 -36 V-18 M6 -36 V-18"), Hex(0xB87712), 4.5f);
    }, 116);

    public static void Spanner(ArtKit k) => k.Turned(40, () =>
    {
        SKPath iron = Shape.Box(0, 4, 15, 70, 4).Plus(Shape.Circle(0, -32, 20)).Plus(Shape.Circle(0, 36, 14))
            .Minus(Shape.Poly(2, -8, -60, 8, -60, 8, -32, 0, -27, -8, -32)).Minus(Shape.Circle(0, 36, 6));
        k.Body(iron, Hex(0x4E9AE8), 4);
    });

    public static void PaintPot(ArtKit k)
    {
        k.Body(Shape.Svg("M-33 -18 C-34 -58 34 -58 33 -18").Thick(5), Coal, 1);
        k.Body(Shape.Svg("M-34 -18 H34 V36 Q0 52 -34 36Z"), Steel.Tint(.3f), 5);
        k.Body(Shape.Oval(0, -18, 35, 11), Steel, 2);
        k.Fill(Shape.Oval(0, -17, 28, 7.5f), Grape);
        // The paint runs over the front of the rim in three drips. A Q curve only goes halfway to
        // its control point here, so the middle one, with ends at y 20 and control at 30, reaches
        // 25; those at the sides reach 11 and 13.
        k.Body(Shape.Svg("M-32 -16 Q-20 -6 0 -6 Q20 -6 32 -16 V6 Q28 16 22 6 Q18 0 14 10 V20 Q8 30 2 20 V8 Q-4 2 -8 8 Q-14 18 -20 8 Q-26 2 -32 4Z"), Grape, 3);
    }

    public static void Brush(ArtKit k) => k.Turned(36, () =>
    {
        k.Body(Shape.Twin(0, -49, 7, -46, 7, -20, 14, -8, 0, -4), Hex(0xD9823B), 3);
        k.Body(Shape.Box(0, 2, 38, 18, 3), Steel, 3);
        // The bristles begin at y 11 and 19 to each side, exactly the lower edge of the metal
        // band, so the two have to be moved or resized together.
        k.Body(Shape.Svg("M-19 11 H19 L21 40 Q14 34 10 46 Q4 38 -2 48 Q-8 38 -13 45 Q-16 36 -21 40Z"), Hex(0xFF6FA8), 4);
    }, 108);

    public static void Bolt(ArtKit k) => k.Turned(28, () =>
    {
        SKPath shaft = Shape.Box(0, 18, 24, 60, 5);
        k.Body(shaft, Steel, 3);
        // Each thread slopes by 8 units; the first goes from y 8 on the left to 0 on the right.
        // They run to 14 on both sides of a shaft that is 12 to a side, and the clip gives them
        // clean ends.
        foreach (int y in new[] { 4, 17, 30, 43 }) k.Fill(Shape.Limb(5, -14, y + 4, 14, y - 4).Within(shaft), Steel.Shade(.45f));
        k.Body(Shape.Poly(5, -34, -30, -20, -46, 20, -46, 34, -30, 22, -12, -22, -12), Steel.Tint(.2f), 5);
        k.Stroke(Shape.Svg("M-12 -42 V-16 M12 -42 V-16"), Steel.Shade(.3f), 3.6f);
    });

    public static void TapeMeasure(ArtKit k)
    {
        // The tape starts at x = 0 beneath the case, whose right side is at 28 and which hides the
        // start. The last 6 units drop from y 38 to 44 to form the hook.
        k.Body(Shape.Svg("M0 26 H48 V44 H42 V38 H0Z"), White, 2);
        k.Stroke(Shape.Svg("M12 29 V34 M22 29 V34 M32 29 V34"), Ink, 3);
        k.Body(Shape.Box(-9, 0, 74, 76, 20), Hex(0xFFC21F), 6);
        k.Body(Shape.Circle(-9, -2, 24), Coal, 3);
        k.Fill(Shape.Circle(-9, -2, 11), Hex(0xFFC21F));
    }

    public static void Drill(ArtKit k)
    {
        // Goes from the tip inwards: the chuck covers the back of the bit, and the housing, which
        // ends at x = 24, covers the back of the chuck at 22 and the top of the handle.
        k.Body(Shape.Limb(7, 30, -21, 49, -21), Steel, 1);
        k.Body(Shape.Poly(3, 22, -32, 36, -27, 36, -15, 22, -10), Coal, 2);
        k.Body(Shape.Svg("M-32 -8 H-6 L-10 36 H-32Z"), Hex(0x3FB968), 4);
        k.Body(Shape.Box(-12, -21, 72, 32, 11), Hex(0x3FB968), 5);
        k.Body(Shape.Box(-21, 38, 44, 17, 5), Coal, 3);
        k.Body(Shape.Box(-3, 0, 9, 14, 4), Orange, 1);
        k.Fill(Shape.Limb(5, -38, -21, -18, -21), Ink);
    }

    public static void Ladder(ArtKit k) => k.Turned(12, () =>
    {
        // Rungs come first: they end 23 from the middle, and the rails, which begin at 18.5, cover
        // the ends.
        foreach (int y in new[] { -32, -11, 10, 31 }) k.Body(Shape.Box(0, y, 46, 9, 3), Hex(0xF2994A), 2);
        foreach (int s in sides) k.Body(Shape.Box(s * 24, 0, 11, 96, 5), Hex(0xE07B2E), 3);
    }, 100);

    public static void WateringCan(ArtKit k)
    {
        SKColor c = Hex(0x22B8B0);
        // Handle and spout both run into the can, so they must be painted before it. All their
        // shades derive from c, so one colour changes the whole can.
        k.Body(Shape.Svg("M14 -12 C50 -40 60 22 26 26").Thick(8), c.Shade(.1f), 2);
        k.Body(Shape.Poly(2, -14, 26, -34, -18, -26, -20, -4, 6), c.Shade(.06f), 3);
        k.Body(Shape.Poly(3, -49, -20, -22, -36, -18, -26, -42, -10), Sun, 2);
        k.Body(Shape.Svg("M-18 -10 H26 L30 40 H-22Z"), c, 5);
        k.Body(Shape.Box(4, -10, 50, 10, 4), c.Tint(.25f), 2);
        k.Fill(Shape.Svg("M4 4 Q16 18 4 28 Q-8 18 4 4Z"), White);
    }

    public static void Spade(ArtKit k) => k.Turned(-34, () =>
    {
        // The ring is centred on x = 0, so stretching it by 1.2 widens the grip to 15.6 on each
        // side without moving it.
        k.Body(Shape.Ring(0, -39, 13, 6).Scale(1.2f, 1), Hex(0xD93F3F), 2);
        k.Body(Shape.Box(0, -10, 9, 42, 3), Hex(0xC98A52), 2);
        k.Body(Shape.Svg("M-21 4 H21 V24 Q20 42 0 50 Q-20 42 -21 24Z"), Steel, 5);
        k.Stroke(Shape.Svg("M0 12 V32"), Steel.Shade(.3f), 5);
    }, 108);

    public static void Rake(ArtKit k) => k.Turned(24, () =>
    {
        k.Body(Shape.Box(0, 14, 9, 72, 4), Hex(0xC98A52), 2);
        SKPath head = Shape.Box(0, -24, 64, 10, 4);
        // Adds five prongs to the bar as one path, so that a single outline goes round the whole
        // head. They spread slightly: the outer ones start 28 from the middle and end at 29.
        for (int i = -2; i <= 2; i++) head = head.Plus(Shape.Limb(7, i * 14, -24, i * 14.5f, -45));
        k.Body(head, Hex(0xE8453C), 3);
    }, 108);

    public static void Wheelbarrow(ArtKit k)
    {
        k.Body(Shape.Limb(8, 48, -12, -22, 22), Brown, 2);
        k.Body(Shape.Limb(7, 18, 8, 24, 38), Coal, 2);
        // The load is painted before the tray, whose upper edge at y -16 hides its base at -14.
        k.Body(Shape.Blob(-30, -14, -14, -32, 8, -34, 26, -14), Hex(0x7A4B30), 3);
        k.Body(Shape.Svg("M-44 -16 H34 L16 18 H-24Z"), Hex(0x6CC644), 5);
        Wheel(k, -24, 30, 16);
    }

    public static void Torch(ArtKit k) => k.Turned(42, () =>
    {
        // The beam widens from 14 to 26 on each side as it goes up. It is painted first, so the
        // lamp head covers its narrow end.
        k.Fill(Shape.Poly(3, -14, -30, 14, -30, 26, -50, -26, -50), Hex(0xFFE680));
        k.Body(Shape.Svg("M-21 -32 H21 L13 -8 H-13Z"), Grape.Shade(.15f), 4);
        k.Body(Shape.Box(0, 18, 24, 58, 6), Grape, 4);
        k.Body(Shape.Box(0, 6, 9, 15, 4), Sun, 2);
        k.Fill(Shape.Box(0, 38, 24, 5, 0), Grape.Shade(.45f));
    });

    public static void Padlock(ArtKit k)
    {
        // The shackle ends at y 0, inside the body that begins at -9 and is painted over it.
        k.Body(Shape.Svg("M-20 0 V-18 C-20 -46 20 -46 20 -18 V0").Thick(11), Steel, 3);
        k.Body(Shape.Box(0, 18, 68, 54, 11), Hex(0xC9814A), 6);
        k.Fill(Shape.Circle(0, 12, 8).Plus(Shape.Poly(2, -4, 12, 4, 12, 7, 32, -7, 32)), Ink);
    }
}
