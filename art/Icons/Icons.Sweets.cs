/*
 * Paints sweets and desserts, one icon per method, on the kit passed in. Shapes are stacked from
 * back to front around the origin, so sticks, cones and wrappers usually precede the food that
 * covers their ends. Stripes, lattices and swirls are drawn oversized and clipped to the outline,
 * while silhouettes with bumps or bites are built by adding and subtracting shapes before
 * painting. Cake also reuses another icon, and tilted sweets are written upright inside Turned.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Donut(ArtKit k) => k.Donut();

    public static void IceLolly(ArtKit k)
    {
        // The stick's top at y 21 tucks under the ice, which reaches down to 27.
        k.Body(Shape.Box(0, 36, 13, 30, 6), Tan, 2);
        // The two bite circles are joined first and removed in one go, so the bitten edge is part
        // of the outline that gets painted.
        SKPath ice = Shape.Svg("M-27 20 V-20 C-27 -58 27 -58 27 -20 V20 Q27 27 20 27 H-20 Q-27 27 -27 20Z").Minus(Shape.Circle(30, -38, 12)
            .Plus(Shape.Circle(19, -49, 10)));
        k.Body(ice, Hex(0xFF6FA8));
        k.Fill(Shape.Limb(8, -11, -18, -11, 8).Plus(Shape.Limb(8, 11, -14, 11, 8)), Pink.Tint(.4f));
    }

    public static void Lollipop(ArtKit k) => k.Turned(24, () =>
    {
        k.Body(Shape.Box(0, 26, 8, 48, 4), White, 1);
        k.Body(Shape.Circle(0, -14, 32), Grape, 5);
        SKPath sweet = Shape.Circle(0, -14, 30), swirl = Shape.Svg("M0 0 Q4 -18 -8 -34 L12 -34 Q14 -14 0 0Z");
        // Five blades at 72 degree steps fill the circle. They turn about the origin before moving
        // to the sweet's centre at (0, -14). The clip radius is 30 against 32 for the body, which
        // keeps a rim of 2 units in the base colour.
        for (int i = 0; i < 5; i++) k.Fill(swirl.Turn(i * 72).Move(0, -14).Within(sweet), White);
        k.Shine(-17, -30, 6, 4, -40);
    });

    public static void CandyCane(ArtKit k) => k.Turned(10, () =>
    {
        // Thick turns the hooked centre line into an area, which serves both as the body and as
        // the clip for the stripes.
        SKPath cane = Shape.Svg("M17 37 V-14 C17 -42 -25 -42 -25 -12").Thick(19);
        k.Body(cane, White, 4);
        k.Fill(Shape.Svg("M4 46 L30 30 M4 26 L30 10 M4 6 L30 -10 M0 -14 L26 -36 M-8 -24 L0 -50 M-20 -20 L-36 -38").Thick(9)
            .Within(cane), Hex(0xF23348));
    });

    public static void Cupcake(ArtKit k)
    {
        k.Body(Shape.Svg("M-32 10 H32 L23 46 H-23Z"), Hex(0xFFA63C), 4);
        k.Stroke(Shape.Svg("M-15 18 L-11 40 M0 18 V40 M15 18 L11 40"), Hex(0xC96A14), 5);
        SKColor cream = Hex(0x6FB4FF);
        // The swirls narrow from 22 to 20 to 17 and lighten as they rise. Painting upwards lets
        // each new one overlap the one beneath, and the cherry finishes the stack.
        k.Body(Shape.Limb(22, -28, 6, 28, 6), cream, 4);
        k.Body(Shape.Limb(20, -18, -10, 18, -10), cream.Tint(.14f), 4);
        k.Body(Shape.Limb(17, -7, -25, 7, -25), cream.Tint(.28f), 4);
        k.Ball(0, -40, 9, Hex(0xF23348));
    }

    public static void IceCream(ArtKit k)
    {
        SKPath cone = Shape.Poly(4, -26, 0, 26, 0, 0, 50);
        k.Body(cone, Hex(0xE9A753), 4);
        // Waffle lines run past the cone and are clipped to it; the scoop painted next hides the
        // cone's rim and their upper ends.
        k.Fill(Shape.Svg("M-30 6 L10 46 M-12 -2 L20 30 M30 6 L-10 46 M12 -2 L-20 30").Thick(3.6f).Within(cone), Hex(0xA9642A));
        k.Body(Shape.Svg("M-31 -14 C-31 -58 31 -58 31 -14 Q38 4 24 6 Q18 14 10 6 Q0 14 -8 6 Q-18 14 -24 6 Q-38 4 -31 -14Z"), Hex(0x7DDFB4), 6);
        foreach ((int x, int y) in new[] { (-14, -24), (4, -34), (16, -16), (-4, -10) })
            k.Fill(Shape.Box(x, y, 8, 6, 2).Turn(x * 5, x, y), Hex(0x7A3F24));
    }

    public static void Macaron(ArtKit k)
    {
        SKColor c = Hex(0xB9D94C);
        k.Body(Shape.Svg("M-46 14 H46 Q48 40 18 40 H-18 Q-48 40 -46 14Z"), c);
        // The filling spans y -2 to 14, meeting the lower shell's top edge. The upper shell comes
        // last so that its wavy hem hangs over the filling.
        k.Body(Shape.Box(0, 6, 86, 16, 7), Cream, 2);
        k.Body(Shape.Svg("M-46 0 C-46 -46 46 -46 46 0 Q38 7 31 0 Q23 7 15 0 Q8 7 0 0 Q-8 7 -15 0 Q-23 7 -31 0 Q-38 7 -46 0Z"), c);
        k.Shine(-20, -20, 10, 5);
    }

    public static void Chocolate(ArtKit k) => k.Turned(-12, () =>
    {
        SKColor c = Hex(0x7D4527);
        k.Body(Shape.Box(0, -6, 64, 84, 6), c, 3);
        // The centres fall at x -14.5 and 14.5, and at y -34, -9 and 16. The bottom row is partly
        // covered by the wrapper painted next, which makes the bar look half unwrapped.
        for (int x = 0; x < 2; x++) for (int y = 0; y < 3; y++) k.Body(Shape.Box(x * 29 - 14.5f, y * 25 - 34, 24, 20, 4), c.Tint(.12f), 4);
        k.Body(Shape.Svg("M-37 14 L-24 20 L-12 12 L0 20 L12 12 L24 20 L37 14 V46 H-37Z"), Hex(0xE23B4B), 4);
        k.Fill(Shape.Box(0, 34, 74, 8, 0), Sun);
    }, 98);

    public static void Jelly(ArtKit k)
    {
        SKColor c = Hex(0xFF7A2E);
        // The plate goes first so that the jelly stands on it.
        k.Body(Shape.Oval(0, 37, 48, 10), White, 3);
        k.Body(Shape.Svg("M-20 -36 Q-10 -44 0 -36 Q10 -44 20 -36 Q30 -34 30 -22 L40 30 Q28 40 20 32 Q10 42 0 33 Q-10 42 -20 32 Q-28 40 -40 30 L-30 -22 Q-30 -34 -20 -36Z"), c, 6);
        k.Fill(Shape.Limb(6, -18, -22, -24, 10), White.Alpha(.55f));
        // The lid takes the same variable as the body, so a new colour needs changing only once.
        k.Eyes(2, -2, 22, Mood.Shocked, lid: c);
        k.Mouth(2, 17, 9, Mood.Shocked);
    }

    public static void GingerbreadMan(ArtKit k)
    {
        // Head, arms, trunk and legs become one outline before painting. Painted separately, they
        // would show edges where they meet.
        SKPath man = Shape.Circle(0, -27, 20).Plus(Shape.Limb(20, -34, -2, 34, -2)).Plus(Shape.Limb(28, 0, -4, 0, 12))
            .Plus(Shape.Limb(20, -6, 10, -21, 37)).Plus(Shape.Limb(20, 6, 10, 21, 37));
        k.Body(man, Hex(0xC98243), 4);
        k.Stroke(Shape.Svg("M-36 -8 V4 M36 -8 V4 M-26 34 L-16 40 M26 34 L16 40"), White, 5);
        k.Fill(Shape.Circle(-7, -30, 3.4f).Plus(Shape.Circle(7, -30, 3.4f)), Ink);
        k.Stroke(Shape.Svg("M-8 -21 Q0 -14 8 -21"), White, 4);
        k.Fill(Shape.Circle(0, -2, 4.5f), Red); k.Fill(Shape.Circle(0, 12, 4.5f), Green);
    }

    public static void Cookie(ArtKit k)
    {
        // Three overlapping circles are taken from the upper right to form a bite. The chips are
        // not clipped to what remains, so keep their positions clear of it.
        SKPath cookie = Shape.Circle(0, 0, 45).Minus(Shape.Circle(38, -34, 13)).Minus(Shape.Circle(22, -44, 10)).Minus(Shape.Circle(46, -14, 9));
        k.Body(cookie, Hex(0xEDBE78), 6);
        foreach ((int x, int y, int r) in new[] { (-18, -20, 7), (8, -12, 8), (-24, 10, 6), (2, 20, 7), (26, 12, 6), (-4, 36, 4) })
            k.Body(Shape.Circle(x, y, r), Hex(0x6B3A22), 2, line: 0);
    }

    public static void LiquoriceWheel(ArtKit k)
    {
        // The loose end is joined to the coil before painting, so it appears to unroll from it
        // without a seam.
        k.Body(Shape.Circle(-2, 0, 42).Plus(Shape.Limb(13, -2, 35, 30, 36, 46, 40)), Coal, 5);
        k.Stroke(Shape.Svg("M-2 0 Q8 -10 12 4 Q8 18 -8 14 Q-24 4 -14 -14 Q2 -28 20 -12 Q32 8 16 26"), Coal.Tint(.45f), 5);
        k.Ball(-2, 1, 9, Hex(0xFF6FA8));
    }

    public static void Candyfloss(ArtKit k)
    {
        k.Body(Shape.Poly(3, -13, 14, 13, 14, 0, 50), White, 2);
        // Five circles make the puffy edge, and the sixth, radius 24 at the centre, fills the
        // space between them.
        SKPath cloud = Shape.Circle(-20, 2, 19).Plus(Shape.Circle(20, 2, 19)).Plus(Shape.Circle(-18, -20, 18)).Plus(Shape.Circle(18, -20, 18))
            .Plus(Shape.Circle(0, -30, 19)).Plus(Shape.Circle(0, 0, 24));
        k.Body(cloud, Hex(0xFFA3D0), 6);
        k.Stroke(Shape.Svg("M-22 -14 Q-8 -28 4 -16 M2 4 Q16 -8 26 4 M-20 8 Q-12 0 -6 8"), White, 5);
    }

    public static void Pie(ArtKit k)
    {
        k.Body(Shape.Svg("M-40 8 H40 L30 38 Q0 46 -30 38Z"), Steel, 4);
        SKPath top = Shape.Svg("M-48 8 C-40 -38 40 -38 48 8 Q0 20 -48 8Z");
        k.Body(top, Hex(0xC93A5C), 4);
        k.Fill(Shape.Svg("M-30 -30 L10 24 M-4 -36 L38 22 M30 -30 L-10 24 M4 -36 L-38 22").Thick(8).Within(top), Hex(0xF2B95A));
        // The crust rim comes last, covering the cut ends of the lattice and the line where
        // filling meets tin.
        k.Body(Shape.Limb(13, -43, 8, 0, 19, 43, 8), Hex(0xF2B95A), 3);
    }

    public static void Popcorn(ArtKit k)
    {
        // The kernels precede the box, whose front then hides their lower parts and makes them
        // look heaped inside.
        foreach ((int x, int y, int r) in new[] { (-22, -20, 13), (22, -20, 13), (-9, -34, 13), (11, -34, 13), (0, -18, 14) })
            k.Body(Shape.Circle(x, y, r), Hex(0xFFE58C), 4);
        SKPath box = Shape.Poly(3, -38, -14, 38, -14, 27, 46, -27, 46);
        k.Body(box, White, 4);
        // The stripes taper with the box and overshoot it at both ends, from y -20 to 50 against
        // -14 to 46, leaving the clip to trim them.
        foreach (int s in sides) k.Fill(Shape.Poly(0, s * 12, -20, s * 26, -20, s * 19, 50, s * 9, 50).Within(box), Hex(0xF23348));
        k.Fill(Shape.Poly(0, -4, -20, 4, -20, 3, 50, -3, 50).Within(box), Hex(0xF23348));
    }

    public static void Marshmallow(ArtKit k)
    {
        // The stick lies on the line y = -x, the direction the x axis takes after the -45 degree
        // turn below. That is why the marshmallows can be written level and still thread onto it;
        // changing either angle alone would break this.
        k.Body(Shape.Limb(7, -44, 44, 34, -34), Brown, 1);
        k.Turned(-45, () =>
        {
            k.Body(Shape.Box(-14, 0, 26, 42, 11), Hex(0xFFC6DC), 4);
            k.Body(Shape.Box(20, 0, 34, 46, 13), White, 5);
            k.Fill(Shape.Box(35, 0, 8, 32, 4), Hex(0xE9C08A));
        });
    }

    public static void Bonbon(ArtKit k) => k.Turned(-24, () =>
    {
        SKColor c = Hex(0x22BFC4);
        // The twisted ends start at x 18, inside the sweet's radius of 27, so the ball painted
        // next covers the joins.
        foreach (int s in sides) k.Body(Shape.Poly(3, s * 18, 0, s * 44, -24, s * 40, -8, s * 49, 0, s * 40, 8, s * 44, 24), c.Tint(.2f), 3);
        SKPath sweet = Shape.Circle(0, 0, 27);
        k.Body(sweet, c, 5);
        // Two bent bands are joined and clipped to the ball in one step; their ends at y -30 and
        // 30 would otherwise stick out.
        k.Fill(Shape.Limb(9, -16, -30, -4, 0, -16, 30).Plus(Shape.Limb(9, 12, -30, 24, 0, 12, 30)).Within(sweet), White);
    });

    public static void ToffeeApple(ArtKit k)
    {
        k.Body(Shape.Limb(8, 4, -20, 10, -48), Tan, 1);
        k.Body(Shape.Twin(0, -20, 20, -28, 41, -8, 36, 24, 16, 42, 0, 38), Hex(0xD6203E), 7);
        k.Fill(Shape.Svg("M-38 8 C-34 -30 34 -30 38 8 Q28 2 22 12 Q14 22 8 10 Q0 0 -8 12 Q-16 24 -22 10 Q-30 2 -38 8Z"), Hex(0xFF6A4A));
        k.Shine(-20, -8, 9, 5);
    }

    public static void Cake(ArtKit k)
    {
        k.Body(Shape.Poly(4, -46, 4, 46, -8, 46, 34, -46, 42), Hex(0xFFE2A0), 4);
        k.Fill(Shape.Poly(0, -46, 20, 46, 9, 46, 17, -46, 28), Hex(0xF2577A));
        // The icing follows the sponge because its drips have to hang over the front.
        k.Body(Shape.Svg("M-46 6 L26 -28 Q42 -26 46 -8 V2 Q38 10 32 0 Q22 12 14 3 Q4 16 -6 6 Q-16 18 -26 8 Q-38 20 -46 6Z"), White, 4);
        // Strawberry draws its full icon through the same kit while At places it on top of the
        // icing. Any change to that icon therefore shows up here too.
        k.At(12, -30, 34, () => Strawberry(k));
    }

    public static void GumBall(ArtKit k)
    {
        k.Body(Shape.Svg("M-20 14 H20 L29 46 H-29Z"), Blue, 4);
        k.Body(Shape.Circle(0, -12, 32), Hex(0xE3F4FA), 4);
        // Position and colour travel together in the tuple, so a ball can be added with one entry.
        // They follow the globe because they would vanish beneath it.
        foreach ((int x, int y, SKColor c) in new[] { (-17, -2, Sun), (0, 6, Hex(0xF23348)), (17, -2, Green), (-9, -17, Hex(0xFF6FA8)), (9, -17,
            Orange) }) k.Ball(x, y, 9, c);
        k.Body(Shape.Box(0, -42, 30, 11, 5), Blue, 2);
        k.Fill(Shape.Box(0, 34, 15, 12, 4), Ink);
    }

    public static void JellyBear(ArtKit k)
    {
        SKColor c = Hex(0x4CC65A);
        // Ears, head, belly and limbs are united so the bear reads as a single moulded piece. The
        // belly, eyes and muzzle are tints and shades of one colour, so changing c recolours the
        // whole bear.
        SKPath bear = Shape.Circle(-15, -37, 9).Plus(Shape.Circle(15, -37, 9)).Plus(Shape.Circle(0, -22, 21)).Plus(Shape.Oval(0, 15, 25, 26))
            .Plus(Shape.Limb(16, -16, 4, -31, 2)).Plus(Shape.Limb(16, 16, 4, 31, 2)).Plus(Shape.Limb(18, -14, 30, -23, 38))
                .Plus(Shape.Limb(18, 14, 30, 23, 38));
        k.Body(bear, c, 6);
        k.Fill(Shape.Oval(0, 18, 13, 15), c.Tint(.35f));
        k.Fill(Shape.Circle(-8, -24, 3.4f).Plus(Shape.Circle(8, -24, 3.4f)), c.Shade(.75f));
        k.Fill(Shape.Oval(0, -15, 6, 4), c.Tint(.5f));
        k.Shine(-12, -33, 5, 3);
    }
}
