/*
 * Draws the fairy-tale icons, one static method to a picture, by sending shapes to the ArtKit that
 * is passed in; no method returns or stores anything. Coordinates run from about -50 to 50 on both
 * axes, with 0, 0 in the middle and y growing downwards. Shapes are painted back to front, so the
 * order of calls decides what covers what, and many parts rely on a later one to hide their raw
 * ends. Paired parts come from looping over the shared sides and multiplying x or y by each value.
 * Ghost and Chest only pass the call on to the kit.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Ghost(ArtKit k) => k.Ghost();

    public static void WitchHat(ArtKit k)
    {
        SKColor c = Hex(0x8450D8);
        k.Body(Shape.Oval(0, 31, 48, 14), c);
        k.Body(Shape.Svg("M-27 28 Q-16 -10 0 -34 Q10 -50 34 -40 Q16 -32 18 -16 Q20 6 27 28 Q0 38 -27 28Z"), c);
        // The band repeats the lower edge of the cone, the curve from 27 28 through control point
        // 0 38 to -27 28. Change both paths together, or the band will stick out below the hat or
        // leave a strip of it bare.
        k.Fill(Shape.Svg("M-27 28 L-23 14 Q0 22 23 14 L27 28 Q0 38 -27 28Z"), Orange);
        // Minus cuts a real hole in the buckle, so the orange band shows through it.
        k.Body(Shape.Box(0, 26, 15, 14, 3).Minus(Shape.Box(0, 26, 6, 5, 1)), Sun, 1);
    }

    public static void Castle(ArtKit k)
    {
        SKColor c = Hex(0xB7A6E8), roof = Hex(0xE3589A);
        foreach (int s in sides)
        {
            // Each tower spans y -8 to 44 and its roof ends at -4, so the roof has to come second
            // to cover the top of the wall.
            k.Body(Shape.Box(s * 32, 18, 24, 52, 3), c, 4);
            k.Body(Shape.Poly(3, s * 32, -34, s * 32 + 17, -4, s * 32 - 17, -4), roof, 3);
        }
        // The keep spans x -23 to 23 while the towers begin 20 from the middle, so it overlaps
        // each by 3 units and must be painted after them.
        k.Body(Shape.Box(0, 16, 46, 58, 3), c.Tint(.2f), 4);
        k.Body(Shape.Poly(3, 0, -49, 27, -8, -27, -8), roof, 4);
        k.Fill(Shape.Svg("M-11 45 V24 Q0 8 11 24 V45Z"), Hex(0x5B3A78));
        k.Fill(Shape.Circle(0, 3, 5), Sun);
    }

    public static void Dragon(ArtKit k)
    {
        SKColor c = Hex(0x3CB371);
        foreach (int s in sides)
        {
            // Horns and wings come before the head, which hides the ends where they join it.
            k.Body(Shape.Limb(10, s * 18, -24, s * 26, -38, s * 22, -48), Cream, 2);
            k.Body(Shape.Poly(4, s * 28, -4, s * 49, -22, s * 48, 14, s * 30, 14), Orange, 3);
        }
        k.Body(Shape.Poly(3, 0, -48, 9, -30, -9, -30), Orange, 2);
        k.Body(Shape.Twin(0, -38, 24, -34, 34, -8, 26, 8, 0, 12), c);
        k.Body(Shape.Twin(0, 2, 24, 2, 37, 18, 28, 40, 0, 44), c.Tint(.2f));
        k.Fill(Shape.Oval(-14, 15, 4, 5.5f).Plus(Shape.Oval(14, 15, 4, 5.5f)), c.Shade(.6f));
        k.Stroke(Shape.Svg("M-21 28 Q0 38 21 28"), Ink, 3.6f);
        // The upper corners of the teeth follow the mouth line: at x = -15 the curve lies near y
        // 30.5 and at x = -7 near 32.4, against corners at 31 and 33. Moving the mouth means
        // moving these too.
        k.Fill(Shape.Poly(1, -15, 31, -7, 33, -11, 41).Plus(Shape.Poly(1, 15, 31, 7, 33, 11, 41)), White);
        k.Eyes(0, -13, 30, Mood.Happy, lid: c);
    }

    public static void Wand(ArtKit k)
    {
        k.Turned(34, () =>
        {
            k.Body(Shape.Box(0, 16, 12, 66, 5), Hex(0x7A4BD8), 3);
            k.Fill(Shape.Box(0, 42, 12, 9, 3), White);
            k.Body(Shape.Star(0, -24, 29, .52f, 5, 4), Sun, 4);
        });
        // The two sparkles are drawn outside the Turned callback, so they keep these positions
        // whatever the angle of the wand.
        k.Fill(Shape.Star(-28, -22, 12, .35f, 4, 1), Sun); k.Fill(Shape.Star(34, 18, 10, .35f, 4, 1), Sun);
    }

    public static void Potion(ArtKit k)
    {
        k.Body(Shape.Box(0, -40, 16, 17, 4), Tan, 2);
        // Bulb and neck are joined into one path before painting, so no outline runs across the
        // place where they meet.
        SKPath flask = Shape.Circle(0, 14, 33).Plus(Shape.Box(0, -20, 20, 30, 3));
        k.Body(flask, Hex(0xDDF3F7), 5);
        // Radius 27 inside a flask of 33 leaves 6 units of glass showing round the liquid.
        SKPath inner = Shape.Circle(0, 14, 27);
        // T mirrors the previous control point, so the surface rises on the left and dips on the
        // right. The shape runs far beyond the flask on the other sides and gets its round form
        // only from the clip to inner.
        k.Fill(Shape.Svg("M-40 6 Q-18 -4 0 6 T40 6 V60 H-40Z").Within(inner), Hex(0xF2409A));
        // The bubbles are not clipped, so their numbers must keep them in the liquid. The lowest
        // has its centre 16.8 from that of the flask and a radius of 4, which gives 20.8 of the 27
        // allowed.
        foreach ((int x, int y, int r) in new[] { (-9, 22, 6), (9, 15, 4), (5, 30, 4) }) k.Fill(Shape.Circle(x, y, r), Pink.Tint(.4f));
        k.Body(Shape.Box(0, -30, 30, 8, 4), Hex(0xDDF3F7), 2);
        k.Shine(-18, 2, 4, 9, 30);
    }

    public static void Sword(ArtKit k) => k.Turned(40, () =>
    {
        k.Body(Shape.Poly(2, 0, -50, 11, -36, 9, 20, -9, 20, -11, -36), Steel.Tint(.35f), 2);
        // Darkens the right half of the blade only, from the middle line at x = 0, and stops 2
        // units short of the edge at the shoulder so that a light rim remains.
        k.Fill(Shape.Poly(0, 0, -46, 0, 20, 8, 20, 9, -36), Steel.Shade(.1f));
        k.Body(Shape.Limb(10, -22, 18, 0, 23, 22, 18), Sun, 3);
        k.Body(Shape.Box(0, 34, 11, 20, 4), Blue, 2);
        k.Ball(0, 46, 7, Sun);
    });

    public static void Shield(ArtKit k)
    {
        SKPath all = Shape.Svg("M0 -46 Q20 -34 40 -36 Q46 26 0 48 Q-46 26 -40 -36 Q-20 -34 0 -46Z");
        k.Body(all, Steel, 5);
        // Scale works about 0, 0, so the tip at y 48 moves to about 37.4 and a steel rim is left
        // all round.
        SKPath field = all.Scale(.78f);
        k.Fill(field, Blue);
        // Two opposite quarters that meet at 0, 0: upper right and lower left. The boxes reach
        // past the field, to y -40 and 48, and Within trims them to its curved edge.
        k.Fill(Shape.Box(20, -20, 40, 40, 0).Plus(Shape.Box(-20, 24, 40, 48, 0)).Within(field), Sun);
    }

    public static void Mirror(ArtKit k)
    {
        k.Body(Shape.Box(0, 32, 14, 34, 6), Hex(0xF0662E), 3);
        k.Body(Shape.Oval(0, -13, 33, 35), Hex(0xF0662E), 4);
        k.Fill(Shape.Oval(0, -13, 24, 26), Hex(0xBFEAF7));
        // This clip repeats the oval of the glass above; resize both together or the reflections
        // will spill onto the frame or stop short.
        k.Fill(Shape.Svg("M-30 10 L10 -44 H20 L-20 14Z M-8 16 L24 -28 L28 -22 L0 18Z").Within(Shape.Oval(0, -13, 24, 26)), White);
        k.Body(Shape.Heart(0, -45, 8), Red, 1);
    }

    public static void Unicorn(ArtKit k)
    {
        k.Body(Shape.Poly(2, 6, -22, -6, -50, -10, -20), Sun, 2);
        // The mane goes under the head, so only the outer part of each circle stays visible; a
        // later circle overlaps the one before it.
        foreach ((int x, int y, SKColor c) in new[] { (12, -30, Pink), (27, -20, Grape), (35, -2, Aqua), (36, 18, Pink) })
            k.Body(Shape.Circle(x, y, 13), c, 4);
        k.Body(Shape.Poly(3, 2, -22, 16, -42, 18, -18), White, 2);
        k.Body(Shape.Blob(-8, -26, 16, -24, 28, -2, 30, 42, -4, 44, -2, 22, -22, 28, -42, 22, -40, 6, -22, -8), White);
        k.Fill(Shape.Oval(-34, 14, 3, 4), Hex(0x8E7AA8));
        k.Fill(Shape.Oval(-9, -4, 4.5f, 6), Ink);
        k.Fill(Shape.Oval(-6, 12, 6, 4), Pink);
        k.Body(Shape.Circle(0, -22, 9), Pink, 3);
    }

    public static void SpinningWheel(ArtKit k)
    {
        SKColor c = Hex(0xB5703C);
        k.Body(Shape.Limb(8, -38, 14, -42, 45).Plus(Shape.Limb(8, 34, 20, 40, 45)), c, 2);
        k.Body(Shape.Limb(9, -44, 10, 44, 24), c, 2);
        k.Body(Shape.Limb(7, -34, 10, -34, -28), c, 2);
        k.Body(Shape.Twin(0, -14, 10, -8, 10, 8, 0, 12).Move(-34, -26), Pink, 3);
        k.Body(Shape.Ring(12, -11, 35, 26), c.Tint(.1f), 3);
        // Each line is a full diameter, so four of them, at 0, 45, 90 and 135 degrees, make eight
        // spokes. Turn must come before Move: it turns about 0, 0, and after the move it would
        // swing the spokes away from the hub.
        for (int i = 0; i < 4; i++) k.Stroke(Shape.Limb(.1f, -27, 0, 27, 0).Turn(i * 45).Move(12, -11), c, 5);
        k.Ball(12, -11, 7, Sun);
    }

    public static void Chest(ArtKit k) => k.Chest();

    public static void Goblet(ArtKit k)
    {
        k.Body(Shape.Box(0, 24, 11, 28, 3), Sun.Shade(.1f), 2);
        k.Body(Shape.Svg("M-32 -40 H32 Q34 14 0 16 Q-34 14 -32 -40Z"), Sun, 5);
        k.Body(Shape.Oval(0, -39, 32, 8), Hex(0x9C2450), 1);
        k.Ball(0, -10, 8, Red); k.Ball(-18, -14, 5, Aqua); k.Ball(18, -14, 5, Aqua);
        // The foot comes last and starts at y 32, which covers the end of the stem at 38.
        k.Body(Shape.Svg("M-24 44 Q-22 34 0 32 Q22 34 24 44Z"), Sun, 3);
    }

    public static void Scroll(ArtKit k)
    {
        k.Body(Shape.Svg("M-26 -34 H26 V34 H-26Z"), Hex(0xFFEBC0), 2);
        // The third line of writing stops at x = 2 to leave room for the seal, whose left side is
        // at 7.
        k.Stroke(Shape.Svg("M-14 -14 H14 M-14 0 H14 M-14 14 H2"), Hex(0xB98A55), 5);
        foreach (int s in sides)
        {
            k.Body(Shape.Box(0, s * 35, 76, 17, 8), Hex(0xF5CF8F), 3);
            // The inner loop runs over sides again, which puts a knob on both ends of each roller.
            foreach (int e in sides) k.Ball(e * 40, s * 35, 7, Hex(0xC0392F));
        }
        k.Body(Shape.Circle(16, 18, 9), Hex(0xC0392F), 2);
    }

    public static void GlassSlipper(ArtKit k)
    {
        SKColor c = Hex(0x8FDDF7);
        k.Body(Shape.Svg("M-44 -28 Q-34 -32 -28 -20 Q-12 4 12 10 Q40 10 48 28 Q49 38 38 38 H8 Q-14 36 -26 14 L-34 42 H-42 Q-46 4 -44 -28Z"), c, 5);
        k.Fill(Shape.Limb(5, -34, -16, -20, 6, 2, 20), White.Alpha(.8f));
        k.Body(Shape.Heart(19, 12, 9), Hex(0xFF6FA8), 1);
        k.Fill(Shape.Star(34, -24, 13, .3f, 4, 1), White);
    }

    public static void Beanstalk(ArtKit k)
    {
        SKColor c = Hex(0x62BF3E);
        k.Body(Shape.Circle(-16, -34, 13).Plus(Shape.Circle(16, -34, 13)).Plus(Shape.Circle(0, -38, 14))
            .Plus(Shape.Box(0, -28, 44, 14, 7)), White, 4);
        k.Body(Shape.Limb(10, 0, 48, 18, 32, -16, 12, 14, -6, -2, -24), c.Shade(.14f), 2);
        // The leaf is drawn with its stalk at 0, 0, so Turn swings it about that point and Move
        // then sets it on the stem. Turns of 190 and 200 send it to the left: with 190, the tip at
        // 38, -12 goes to about -39.5, 5.2, and the move by -6, 20 brings it to -45.5, 25.2.
        foreach ((int x, int y, int turn) in new[] { (10, 34, 10), (-6, 20, 190), (6, 2, 10), (-4, -8, 200) })
            k.Body(Shape.Svg("M0 0 C4 -22 24 -24 38 -12 C32 6 12 14 0 0Z").Turn(turn).Move(x, y), c, 3);
    }
}
