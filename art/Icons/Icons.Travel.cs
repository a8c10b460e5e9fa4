/*
 * Draws the travel pictures; a public method paints one of them on the ArtKit it is given and
 * stores nothing. Coordinates are centred on 0, 0 with y growing downwards, and a box is given by
 * its centre and size, so the bus body Box(0, -2, 96, 64, 11) runs from -48 to 48. Later calls
 * paint over earlier ones, so their order is part of the drawing: what lies behind comes first.
 * Shapes that would spill over their ground are cut with Within before they are filled. Tilted
 * pictures hand their drawing to Turned as a lambda, and many mirrored details loop over sides,
 * which holds -1 and 1.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Engine(ArtKit k)
    {
        SKColor c = Hex(0x2FA866);
        k.Body(Shape.Poly(3, 18, -42, 38, -42, 34, -14, 22, -14), Coal, 2);
        k.Body(Shape.Box(16, 2, 60, 34, 12), c, 5);
        // The cab runs from x -44 to -4 and so hides the back end of the boiler, which starts at
        // -14; drawn the other way round, the boiler would cut into the cab.
        k.Body(Shape.Box(-24, -8, 40, 56, 5), c.Shade(.1f), 4);
        k.Body(Shape.Box(-24, -38, 52, 11, 5), Red, 2);
        k.Fill(Shape.Box(-24, -17, 22, 18, 4), Frost);
        k.Fill(Shape.Box(20, 2, 7, 34, 0), Sun);
        k.Body(Shape.Poly(2, 34, 20, 49, 38, 34, 38), Sun, 1);
        k.Body(Shape.Box(-2, 22, 84, 10, 3), Red, 2);
        // Wheels come last, over the red frame. The sizes differ but the ground is nearly the
        // same: 32 + 15 = 47 and 35 + 11 = 46.
        Wheel(k, -24, 32, 15); Wheel(k, 6, 35, 11); Wheel(k, 30, 35, 11);
    }

    public static void Bus(ArtKit k)
    {
        k.Body(Shape.Box(0, -2, 96, 64, 11), Hex(0xF0403C), 5);
        // Window centres fall at -31, -6 and 19. At 20 wide and 25 apart they leave gaps of 5, and
        // the narrow pane that follows begins at 34, again 5 after the last window ends at 29.
        for (int i = 0; i < 3; i++) k.Fill(Shape.Box(i * 25 - 31, -14, 20, 20, 4), Frost);
        k.Fill(Shape.Box(39, -8, 10, 32, 4), Frost);
        k.Fill(Shape.Box(0, 9, 96, 7, 0), Cream);
        k.Ball(44, 20, 4, Sun);
        Wheel(k, -26, 31, 13); Wheel(k, 24, 31, 13);
    }

    /// <summary>
    /// The tail fin and the far wing go down before the fuselage, which covers their roots, while
    /// the near wing comes last and lies across it.
    /// </summary>
    public static void Plane(ArtKit k) => k.Turned(-16, () =>
    {
        k.Body(Shape.Poly(4, -48, -30, -34, -30, -20, -6, -42, -6), Blue, 3);
        k.Body(Shape.Poly(3, 8, -10, -2, -38, -14, -38, -12, -10), Blue.Tint(.2f), 2);
        k.Body(Shape.Svg("M-46 -4 Q-42 -14 -22 -14 H18 Q46 -12 49 4 Q44 18 16 18 H-16 Q-40 14 -46 -4Z"), White);
        foreach (int x in new[] { -16, -2, 12 }) k.Fill(Shape.Circle(x, -3, 4.4f), Blue);
        k.Fill(Shape.Svg("M26 -9 Q38 -6 42 1 H26Z"), Blue.Tint(.4f));
        k.Body(Shape.Poly(4, 10, 6, -20, 40, -34, 40, -18, 6), Blue, 3);
    }, 104);

    public static void HotAirBalloon(ArtKit k)
    {
        k.Stroke(Shape.Svg("M-16 12 L-9 32 M16 12 L9 32"), Brown, 5);
        // The outline is kept because the stripe and the band below are cut to it; reshape the
        // balloon here and both follow. The ropes are already drawn, so their upper ends at y 12
        // vanish behind it.
        SKPath envelope = Shape.Twin(0, -49, 26, -42, 37, -18, 20, 12, 0, 18);
        k.Body(envelope, Orange, 5);
        k.Fill(Shape.Twin(0, -50, 12, -40, 14, -16, 8, 14, 0, 18).Within(envelope), Sun);
        // Runs from -60 to 60, well past the envelope's 37 on either side, so that Within gives
        // its ends the curve of the balloon.
        k.Fill(Shape.Svg("M-60 -10 H60 V-22 H-60Z").Within(envelope), Hex(0xFF6FA8));
        k.Body(Shape.Box(0, 39, 26, 18, 5), Brown, 3);
    }

    public static void Suitcase(ArtKit k)
    {
        SKColor c = Hex(0x9A5F38);
        // The handle ends at y -22, just inside the case, whose top edge is at 10 - 33 = -23.
        // Thick turns the line into a shape, so that Body can draw it like the others.
        k.Body(Shape.Svg("M-14 -22 V-32 Q-14 -38 -8 -38 H8 Q14 -38 14 -32 V-22").Thick(8), Coal, 2);
        k.Body(Shape.Box(0, 10, 94, 66, 12), c);
        foreach (int s in sides) k.Fill(Shape.Box(s * 27, 10, 10, 66, 0), Hex(0xF0C48A));
        k.Body(Shape.Circle(0, 12, 13), Aqua, 2);
        k.Fill(Shape.Star(0, 12, 8), White);
    }

    public static void Map(ArtKit k)
    {
        SKPath sheet = Shape.Poly(2, -47, -28, -16, -38, 16, -28, 47, -38, 47, 28, 16, 38, -16, 28, -47, 38);
        k.Body(sheet, Hex(0xBFE58A), 3);
        // Uses the same four fold points as the sheet, at x -16 and 16, so the lighter panel meets
        // the folds exactly. Move a fold in both places.
        k.Fill(Shape.Poly(0, -16, -38, 16, -28, 16, 38, -16, 28), Hex(0xDFF3B4));
        k.Fill(Shape.Blob(30, -44, 60, -44, 60, 0, 36, -6).Within(sheet), Hex(0x62C4EE));
        foreach ((int x, int y) in new[] { (-34, 18), (-22, 10), (-10, 12), (2, 6) }) k.Fill(Shape.Circle(x, y, 3.6f), Hex(0xE8453C));
        k.Body(Shape.Svg("M18 14 C2 -8 4 -28 18 -28 C32 -28 34 -8 18 14Z"), Hex(0xE8453C), 2);
        k.Fill(Shape.Circle(18, -14, 5), White);
    }

    public static void Camera(ArtKit k)
    {
        k.Body(Shape.Poly(4, -16, -22, -10, -38, 12, -38, 18, -22), Coal, 2);
        k.Body(Shape.Box(-31, -27, 16, 10, 3), Red, 2);
        k.Body(Shape.Box(0, 6, 94, 60, 11), Coal);
        k.Fill(Shape.Box(0, 7, 94, 26, 0), Coal.Tint(.2f));
        k.Body(Shape.Circle(0, 7, 25), Steel, 4);
        k.Ball(0, 7, 16, Hex(0x4B62C8));
        k.Fill(Shape.Box(34, -13, 13, 8, 3), Sun);
    }

    public static void Passport(ArtKit k) => k.Turned(-8, () =>
    {
        k.Body(Shape.Box(4, 2, 66, 88, 7), Cream, 3);
        // The cover has the size of the pages but sits 5 further left and 2 higher, which leaves a
        // cream edge showing on the right and below.
        k.Body(Shape.Box(-1, 0, 66, 88, 7), Hex(0x7A3FB8), 4);
        k.Stroke(Shape.Circle(-1, -8, 17).Plus(Shape.Oval(-1, -8, 7.5f, 17)), Sun, 4.5f);
        // The line spans the circle exactly: its centre -1 with radius 17 gives -18 to 16.
        k.Stroke(Shape.Svg("M-18 -8 H16"), Sun, 4.5f);
        k.Fill(Shape.Box(-1, 25, 34, 6, 3), Sun);
    }, 100);

    public static void Taxi(ArtKit k)
    {
        k.Body(Shape.Box(0, -39, 24, 11, 3), Cream, 2);
        k.Body(Shape.Svg("M-30 -4 L-20 -28 Q-18 -33 -12 -33 H14 Q20 -33 24 -27 L34 -4Z"), Sun);
        k.Fill(Shape.Svg("M-19 -6 L-12 -24 H0 V-6Z M6 -6 V-24 H13 L23 -6Z"), Frost);
        k.Body(Shape.Svg("M-48 6 Q-47 -8 -34 -8 H33 Q48 -6 48 10 V22 Q48 26 43 26 H-43 Q-48 26 -48 22Z"), Sun);
        // Nine tiles, 8 wide and 10 apart, make two rows of a chequered band: even ones cover y -1
        // to 5, odd ones 5 to 11, so the rows touch without overlapping.
        for (int i = 0; i < 9; i++) k.Fill(Shape.Box(i * 10 - 40, i % 2 == 0 ? 2 : 8, 8, 6, 0), Ink);
        foreach (int x in new[] { -25, 25 }) Wheel(k, x, 25, 15);
    }

    public static void Bicycle(ArtKit k)
    {
        foreach (int s in sides) { k.Body(Shape.Ring(s * 28, 18, 21, 13), Coal, 1); k.Fill(Shape.Circle(s * 28, 18, 4), Steel); }
        SKColor c = Hex(0xFF5C9E);
        // The tubes are one path, so they get one common outline. They end at the wheel centres, x
        // -28 and 28 at y 18, and must move with the wheels.
        k.Body(Shape.Svg("M-28 18 L-12 -16 H16 L-2 18 H-28 M-2 18 L-16 -24 M28 18 L12 -30").Thick(7), c, 1);
        k.Body(Shape.Limb(8, -25, -26, -8, -26), Brown, 2);
        k.Body(Shape.Limb(7, 12, -31, 26, -34, 28, -24), Coal, 1);
    }

    public static void Scooter(ArtKit k)
    {
        SKColor c = Hex(0x26C2B0);
        k.Body(Shape.Limb(7, 33, 24, 24, -34), Steel, 1);
        k.Body(Shape.Limb(7, 12, -38, 30, -36), Coal, 1);
        Wheel(k, -26, 31, 14); Wheel(k, 35, 31, 14);
        // The shell goes over the steering column and leaves its top showing; its rear part arches
        // over the back wheel.
        k.Body(Shape.Svg("M-48 22 Q-48 -8 -26 -8 H-4 Q2 12 14 12 Q16 -14 18 -24 H32 Q34 0 46 16 L32 18 Q28 28 16 28 H-8 Q-12 12 -26 12 Q-40 12 -42 26Z"), c, 5);
        k.Body(Shape.Limb(11, -36, -12, -6, -12), Brown, 3);
        k.Ball(31, -20, 6, Sun);
    }

    public static void TrafficLight(ArtKit k)
    {
        // Six hoods, two beside each lamp. Multiplying x by s mirrors them, and their inner edges
        // at 18 and 20 disappear under the housing, which reaches to 23.
        foreach (int y in new[] { -28, 0, 28 }) foreach (int s in sides) k.Body(Shape.Poly(2, s * 18, y - 9, s * 34, y - 9, s * 20, y + 9), Coal, 1);
        k.Body(Shape.Box(0, 0, 46, 96, 13), Coal, 5);
        k.Ball(0, -28, 13, Red); k.Ball(0, 0, 13, Sun); k.Ball(0, 28, 13, Green);
    }

    public static void Globe(ArtKit k)
    {
        k.Body(Shape.Box(0, 43, 46, 11, 5), Brown, 3);
        k.Body(Shape.Box(0, 34, 9, 14, 2), Brown, 1);
        k.Body(Shape.Svg("M-26 -38 A38 38 0 1 0 34 -22").Turn(-40, 0, -8).Thick(7), Sun, 2);
        // Holds the same centre and radius as the Ball call below, since the land is cut to this
        // path and not to the painted ball; change both together.
        SKPath ball = Shape.Circle(0, -9, 33);
        k.Ball(0, -9, 33, Hex(0x3FA6F2), .4f);
        // Both land masses are joined first, so the one Within trims them together.
        k.Fill(Shape.Blob(-30, -26, -10, -36, 2, -26, -6, -14, -16, -8, -20, 6, -30, -4)
            .Plus(Shape.Blob(8, -10, 24, -18, 36, -6, 22, 14, 12, 16, 6, 2)).Within(ball), Green);
    }

    public static void Ship(ArtKit k)
    {
        k.Body(Shape.Poly(3, -10, -44, 8, -44, 8, -18, -10, -18), Hex(0xF0502E), 2);
        k.Fill(Shape.Box(-1, -37, 18, 6, 0), Ink);
        // The cabin's top at y -20 covers the foot of the funnel at -18, and the hull, starting at
        // 8, in turn covers the cabin's foot at 10.
        k.Body(Shape.Svg("M-28 10 V-8 H-20 V-20 H22 V-8 H34 V10Z"), White, 4);
        foreach (int x in new[] { -14, 2, 18 }) k.Fill(Shape.Circle(x, -2, 4.6f), Hex(0x3FA6F2));
        k.Body(Shape.Svg("M-49 8 H49 Q44 40 24 40 H-28 Q-44 36 -49 8Z"), Hex(0x2F4FA8), 5);
        k.Fill(Shape.Svg("M-45 24 H44 L40 32 H-40Z"), Hex(0xF0502E));
    }

    public static void Helicopter(ArtKit k)
    {
        SKColor c = Hex(0x7BC843);
        k.Body(Shape.Poly(3, -4, -10, -46, -16, -46, -6, -8, 12), c, 3);
        k.Body(Shape.Circle(-43, -12, 10), Steel, 2);
        k.Body(Shape.Box(10, -28, 6, 16, 1), Coal, 1);
        k.Body(Shape.Limb(7, -32, -36, 49, -36), Coal, 1);
        // Skid and struts are joined before they are drawn, so no outline runs between them. The
        // struts start at y 22, where the cabin painted next hides their tops.
        k.Body(Shape.Limb(6, -12, 38, 38, 38).Plus(Shape.Limb(5, 2, 22, 0, 38)).Plus(Shape.Limb(5, 24, 22, 26, 38)), Coal, 1);
        k.Body(Shape.Blob(-18, -2, 2, -22, 30, -20, 47, 4, 36, 24, 2, 26), c);
        k.Fill(Shape.Svg("M18 -14 Q40 -12 40 8 H18Z"), Frost);
    }

    public static void Signpost(ArtKit k)
    {
        k.Body(Shape.Box(0, 2, 11, 94, 4), Brown, 3);
        k.Body(Shape.Poly(4, -34, -38, 30, -38, 47, -24, 30, -10, -34, -10), Hex(0xD99A55), 4);
        k.Body(Shape.Poly(4, 34, -2, -30, -2, -47, 12, -30, 26, 34, 26), Hex(0xC5813F), 4);
        k.Stroke(Shape.Svg("M-20 -24 H20 M-18 12 H20"), Cream, 6);
    }

    public static void Ticket(ArtKit k) => k.Turned(-20, () =>
    {
        // The notches are cut from the path before Body sees it, so the outline follows them.
        // Their centres at y -27 and 27 lie just outside the edges at -26 and 26, and the dashes
        // share their x of 18.
        SKPath ticket = Shape.Box(0, 0, 96, 52, 6).Minus(Shape.Circle(18, -27, 8)).Minus(Shape.Circle(18, 27, 8));
        k.Body(ticket, Hex(0xFF8FBE), 4);
        k.Stroke(Shape.Svg("M18 -12 V-8 M18 -1 V3 M18 10 V14"), White, 5);
        k.Fill(Shape.Star(-17, -1, 19), White);
        k.Fill(Shape.Limb(6, 34, -8, 34, 8), White);
    }, 100);

    public static void Tower(ArtKit k)
    {
        SKColor c = Hex(0x8B96B5);
        k.Body(Shape.Limb(5, 0, -48, 0, -30), c, 1);
        k.Body(Shape.Svg("M-6 -34 H6 Q10 4 36 42 H20 Q14 24 0 24 Q-14 24 -20 42 H-36 Q-10 4 -6 -34Z"), c, 4);
        k.Fill(Shape.Poly(1, 0, -20, 4, -4, -4, -4), Ink);
        // The platforms come after the legs and lie across them; the lower one is wider, 50
        // against 34, because the legs spread.
        k.Body(Shape.Box(0, 2, 34, 8, 3), c.Tint(.2f), 2);
        k.Body(Shape.Box(0, 18, 50, 8, 3), c.Tint(.2f), 2);
    }

    public static void Postcard(ArtKit k) => k.Turned(10, () =>
    {
        SKPath card = Shape.Box(0, 0, 94, 66, 6);
        k.Body(card, White, 4);
        SKPath view = Shape.Box(0, -1, 80, 52, 3);
        k.Fill(view, Hex(0xFFB36B));
        k.Fill(Shape.Circle(8, 0, 14), Hex(0xFFE680));
        // The hills reach beyond the view on three sides and are cut to it. They follow the sun,
        // so that they cover its lower part; the sun itself fits inside and needs no cutting.
        k.Fill(Shape.Svg("M-50 2 Q-22 -14 6 10 Q28 18 50 4 V40 H-50Z").Within(view), Hex(0x8A5CD6));
        k.Body(Shape.Box(30, -18, 18, 20, 2), Hex(0xE8453C), 2);
        k.Fill(Shape.Heart(30, -18, 6), White);
    }, 98);
}
