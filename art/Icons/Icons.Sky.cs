/*
 * Paints sky and space icons, one per method, on the kit passed in. Shapes are laid down from back
 * to front around the origin, with y growing downwards, so a later part covers the loose ends of
 * an earlier one. Tilted subjects are written upright inside a lambda given to Turned, which lets
 * their coordinates stay simple and keeps the parts aligned. Faces go on after the surface they
 * sit on, and small repeated parts come from short loops over positions or the shared sides list.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Star(ArtKit k)
    {
        k.Body(Shape.Star(0, 5, 55, .57f, 5, 7), Sun, 6);
        // The lid colour repeats the body colour, so recolouring the star means changing both.
        k.Eyes(0, 0, 25, Mood.Happy, lid: Sun);
        k.Mouth(0, 15, 12, Mood.Happy);
    }

    public static void Saucer(ArtKit k)
    {
        k.Body(Shape.Svg("M-26 2 C-28 -58 28 -58 26 2Z"), Hex(0x9CEFE4), 4);
        k.Eyes(0, -21, 20, Mood.Happy, lid: Hex(0x9CEFE4));
        // The hull comes after the dome and face, because its top edge at y -12 has to cover the
        // dome's flat base at y 2.
        k.Body(Shape.Oval(0, 8, 49, 20), Hex(0xA77BF2), 6);
        k.Body(Shape.Oval(0, -1, 30, 8), Hex(0xA77BF2).Tint(.3f), 2);
        foreach ((int x, int y) in new[] { (-34, 9), (-12, 16), (12, 16), (34, 9) }) k.Ball(x, y, 5, Sun);
        foreach (int s in sides) k.Body(Shape.Limb(6, s * 20, 24, s * 28, 38), Coal, 1);
    }

    /// <summary>
    /// The ring has to pass behind the planet and in front of it, so it is painted twice: whole
    /// before the planet, then its near half again on top.
    /// </summary>
    public static void RingedPlanet(ArtKit k) => k.Turned(-18, () =>
    {
        // Subtracting the smaller oval leaves a band. The hole sits 2 units higher than the outer
        // oval, so the near side is thicker than the far side.
        SKPath ring = Shape.Oval(0, 2, 50, 17).Minus(Shape.Oval(0, 0, 36, 9));
        SKPath planet = Shape.Circle(0, 0, 30);
        k.Body(ring, Hex(0xFFD98A), 2);
        k.Body(planet, Hex(0xF28A3C), 6);
        k.Fill(Shape.Limb(7, -34, -15, 0, -10, 34, -15).Plus(Shape.Limb(6, -34, 18, 0, 24, 34, 18)).Within(planet), Hex(0xFFB870));
        // The clip box spans y 2 to 62, starting at the ring's own middle, so only the front half
        // is repeated. Its colour must match the first pass or the ring shows a break at the
        // sides.
        k.Body(ring.Within(Shape.Box(0, 32, 110, 60, 0)), Hex(0xFFD98A), 2);
    }, 100);

    public static void Moon(ArtKit k)
    {
        // Both arcs bulge left, radius 46 outside and 38 inside, which leaves a crescent open to
        // the right. Their end points are about 75.6 apart, just under the inner diameter of 76; a
        // smaller inner radius could not span them, and SVG would scale it up.
        k.Body(Shape.Svg("M14 -45 A46 46 0 1 0 40 26 A38 38 0 0 1 14 -45Z"), Hex(0xFFE27A), 6);
        k.Fill(Shape.Circle(-18, -14, 6).Plus(Shape.Circle(-4, 32, 5)).Plus(Shape.Circle(-34, 2, 3.6f)), Hex(0xE9B93F));
        k.Stroke(Shape.Svg("M-20 8 Q-15 14 -9 8"), Ink, 4.4f);
    }

    public static void Comet(ArtKit k)
    {
        k.Body(Shape.Svg("M44 -48 Q30 -10 8 34 L-34 -4 Q4 -24 44 -48Z"), Hex(0x6EC8FF), 3);
        k.Fill(Shape.Svg("M36 -40 Q18 -8 0 26 L-18 8 Q10 -12 36 -40Z"), White.Alpha(.7f));
        // The head follows both layers of the tail, hiding their blunt lower ends.
        k.Ball(-16, 18, 27, Blue);
        k.Eyes(-17, 16, 20, Mood.Joy);
        k.Mouth(-17, 28, 9, Mood.Happy);
    }

    public static void Astronaut(ArtKit k)
    {
        foreach (int s in sides)
        {
            k.Body(Shape.Limb(16, s * 18, 18, s * 36, 26), White, 4);
            k.Body(Shape.Limb(17, s * 11, 34, s * 13, 41), White, 4);
        }
        k.Body(Shape.Box(0, 24, 44, 36, 11), White, 4);
        k.Fill(Shape.Box(0, 24, 20, 12, 3), Aqua);
        k.Fill(Shape.Circle(5, 24, 3), Red);
        // The helmet reaches down to y 18 and the torso starts at y 6, so painting it later hides
        // the neck join.
        k.Body(Shape.Circle(0, -15, 33), White, 5);
        k.Body(Shape.Oval(0, -13, 24, 20), Hex(0x3A4A8C), 2);
        k.Eyes(0, -13, 19, Mood.Happy);
        k.Fill(Shape.Limb(4, -15, -24, -6, -28), White.Alpha(.7f));
    }

    public static void Telescope(ArtKit k)
    {
        // The legs share a top point at (0, 8) and spread to three feet at y 46.
        foreach (int x in new[] { -20, 0, 22 }) k.Body(Shape.Limb(7, 0, 8, x, 46), Brown, 2);
        // The tube sections overlap by a few units along x, so no gap opens between them when the
        // group tilts.
        k.Turned(-28, () =>
        {
            k.Body(Shape.Box(-32, -4, 24, 16, 4), Sun, 3);
            k.Body(Shape.Box(-4, -4, 44, 25, 5), Hex(0xD83F78), 4);
            k.Body(Shape.Box(28, -4, 28, 36, 6), Hex(0xD83F78), 4);
            k.Body(Shape.Box(42, -4, 8, 40, 3), Sun, 2);
        }, 104);
        // This pivot sits outside the tilted group at the legs' shared top point, covering the
        // place where legs and tube meet.
        k.Ball(0, 8, 7, Sun);
    }

    public static void Satellite(ArtKit k) => k.Turned(-34, () =>
    {
        // One strut runs through both panels; the panels and the central box then cover all but
        // the short stretches between them.
        k.Body(Shape.Limb(6, -36, 0, 36, 0), Steel, 1);
        foreach (int s in sides)
        {
            k.Body(Shape.Box(s * 35, 0, 28, 38, 3), Hex(0x3B6FE0), 2);
            // The grid is written for the right-hand panel, which spans x 21 to 49, and scaling x
            // by the side mirrors it onto the left.
            k.Stroke(Shape.Svg("M35 -17 V17 M23 -6 H47 M23 7 H47").Scale(s, 1), Hex(0x9CC4FF), 3);
        }
        k.Body(Shape.Box(0, 0, 27, 38, 6), Sun, 4);
        k.Body(Shape.Svg("M-15 -22 Q0 -14 15 -22 Q13 -38 0 -38 Q-13 -38 -15 -22Z"), White, 3);
        k.Ball(0, -42, 5, Red);
    }, 108);

    public static void Alien(ArtKit k)
    {
        SKColor c = Hex(0x7ED348);
        foreach (int s in sides) { k.Body(Shape.Limb(5, s * 12, -26, s * 20, -42), c, 1); k.Ball(s * 21, -43, 7, Hex(0xFF6FA8)); }
        k.Body(Shape.Twin(0, 20, 14, 24, 22, 46, 0, 48), Grape, 3);
        k.Body(Shape.Twin(0, -36, 28, -32, 42, -8, 24, 22, 0, 33), c);
        foreach (int s in sides)
        {
            // The eye turns about its own centre, so it tilts without leaving its place. The angle
            // takes its sign from the side, which makes the two lean in opposite directions.
            k.Fill(Shape.Oval(s * 17, -5, 10, 15).Turn(s * 28, s * 17, -5), Ink);
            // The offset of -3 is not multiplied by the side, so both glints sit left of centre,
            // as if lit from one direction.
            k.Fill(Shape.Circle(s * 17 - 3, -11, 3.6f), White);
        }
        k.Stroke(Shape.Svg("M-6 18 Q0 23 6 18"), Ink, 3.6f);
    }

    public static void SunFace(ArtKit k)
    {
        k.Body(Shape.Star(0, 0, 52, .7f, 10, 3), Orange, 3);
        k.Body(Shape.Circle(0, 0, 31), Sun, 5);
        k.Face(0, -5, 22, Mood.Joy, lid: Sun);
    }

    public static void Rover(ArtKit k)
    {
        k.Body(Shape.Limb(6, 16, -10, 16, -34), Steel, 1);
        k.Body(Shape.Box(20, -38, 28, 17, 5), Coal, 3);
        k.Ball(28, -38, 6, Hex(0x6EE0F2));
        k.Body(Shape.Poly(2, -46, -22, 0, -22, -6, -10, -40, -10), Blue, 2);
        k.Body(Shape.Box(-2, 4, 76, 26, 8), Hex(0xE8493C), 4);
        k.Fill(Shape.Box(-2, 3, 76, 7, 0), Cream);
        // Wheels go on last, in front of the chassis.
        foreach (int x in new[] { -31, 0, 31 }) Wheel(k, x, 29, 14);
    }

    public static void BlackHole(ArtKit k) => k.Turned(-16, () =>
    {
        // Three ovals shrink inwards to form the glowing bands. The dark disc is narrower but
        // taller than the innermost one, so yellow shows only at its left and right, 10 units on
        // either side.
        k.Body(Shape.Oval(0, 0, 50, 30), Hex(0xE83E8C), 4);
        k.Fill(Shape.Oval(0, -1, 41, 23), Hex(0xFF9A3C));
        k.Fill(Shape.Oval(0, -1, 33, 18), Sun);
        k.Body(Shape.Circle(0, -3, 23), Hex(0x241640), 3);
        k.Eyes(0, -5, 18, Mood.Sleepy);
        k.Stroke(Shape.Svg("M-12 -7 Q-8 -1 -4 -7 M4 -7 Q8 -1 12 -7"), White, 3.6f);
    }, 100);

    public static void Meteor(ArtKit k)
    {
        k.Body(Shape.Svg("M46 -48 Q40 -30 44 -18 Q32 -12 30 4 Q20 10 12 36 L-32 -8 Q-8 -14 -4 -28 Q10 -28 16 -40 Q30 -38 46 -48Z"), Hex(0xFF7A2A), 3);
        k.Fill(Shape.Svg("M30 -32 Q18 -4 4 24 L-18 2 Q8 -10 30 -32Z"), Sun);
        k.Body(Shape.Poly(7, -40, 0, -22, -12, 0, -4, 12, 16, 4, 38, -18, 46, -38, 36, -46, 16), Hex(0x7E5A50), 5);
        k.Fill(Shape.Circle(-24, 12, 7).Plus(Shape.Circle(-6, 26, 5.5f)).Plus(Shape.Circle(-28, 32, 4)), Hex(0x543840));
    }

    public static void Dish(ArtKit k)
    {
        k.Body(Shape.Poly(4, -8, 10, 8, 10, 22, 46, -22, 46), Slate, 4);
        // Only the bowl, its rim and the feed arm tilt; the stand above is painted upright first,
        // so the bowl covers its top.
        k.Turned(-40, () =>
        {
            k.Body(Shape.Svg("M-46 -12 H46 Q40 26 0 26 Q-40 26 -46 -12Z"), Steel.Tint(.3f), 5);
            k.Body(Shape.Oval(0, -12, 46, 12), Steel, 2);
            k.Body(Shape.Limb(5, 0, -12, 0, -36), Coal, 1);
            k.Ball(0, -38, 7, Red);
        }, 98);
    }

    public static void RayGun(ArtKit k) => k.Turned(-10, () =>
    {
        SKColor c = Hex(0x22BFB4);
        k.Body(Shape.Svg("M-30 6 H-8 L-14 42 H-36Z"), Orange, 4);
        k.Body(Shape.Box(28, -10, 30, 9, 3), Steel, 2);
        foreach (int x in new[] { 20, 31 }) k.Body(Shape.Box(x, -10, 6, 26, 3), Sun, 2);
        k.Ball(45, -10, 7, Red);
        // The body follows the grip and barrel because it hides both joins: the barrel starts at x
        // 13, inside the body's edge at 16, and the grip's top at y 6 lies above its lowest edge
        // at 12.
        k.Body(Shape.Svg("M-42 -10 Q-40 -32 -14 -32 Q10 -32 16 -10 Q10 12 -14 12 Q-40 12 -42 -10Z"), c, 5);
        k.Body(Shape.Circle(-13, -10, 11), Sun, 2);
        k.Body(Shape.Limb(6, -6, 14, 6, 18, 6, 8), Coal, 1);
    }, 100);

    public static void Lander(ArtKit k)
    {
        // Legs start at y 12, within the gold base that spans y 0 to 28 and is painted over them
        // later.
        foreach (int s in sides) { k.Body(Shape.Limb(6, s * 16, 12, s * 38, 38), Steel, 1); k.Body(Shape.Box(s * 39, 42, 19, 8, 4), Coal, 2); }
        k.Body(Shape.Poly(2, -8, 26, 8, 26, 14, 41, -14, 41), Coal, 2);
        k.Body(Shape.Box(0, 14, 62, 28, 6), Hex(0xE3A92B), 4);
        k.Stroke(Shape.Svg("M-16 4 L-8 24 M0 4 V24 M16 4 L8 24"), Hex(0xA8701A), 4);
        k.Body(Shape.Poly(8, -14, -40, 14, -40, 28, -22, 22, 2, -22, 2, -28, -22), White, 4);
        k.Ball(0, -18, 9, Hex(0x3B6FE0));
        k.Body(Shape.Limb(4, 12, -38, 20, -49), Red, 1);
    }

    public static void Galaxy(ArtKit k)
    {
        SKPath arm = Shape.Svg("M0 -10 C24 -16 40 4 30 24 C48 10 50 -24 26 -38 C4 -50 -22 -40 -22 -16Z");
        // The second arm is the first turned half a circle, and the central disc joins the two
        // into one silhouette.
        k.Body(arm.Plus(arm.Turn(180)).Plus(Shape.Circle(0, 0, 22)), Hex(0x6A4BE8), 4);
        // The second curve is the first with its signs reversed, matching that half turn. Edit the
        // pair together.
        k.Stroke(Shape.Svg("M-12 -18 C0 -34 30 -30 36 -6 M12 18 C0 34 -30 30 -36 6"), Hex(0xFF8FD0), 6);
        k.Ball(0, 0, 13, Cream);
        k.Fill(Shape.Star(-34, -32, 11, .35f, 4, 1), Sun); k.Fill(Shape.Star(34, 34, 11, .35f, 4, 1), Sun);
    }
}
