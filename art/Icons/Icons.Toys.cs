/*
 * Draws the toy icons on the ArtKit it is given, in the same centred box of about 100 units and
 * from back to front. Die, Gem, Bomb, Robot and Rocket hand the drawing to methods of the kit and
 * choose at most a colour or a placement; the others build their picture here. Patterns such as
 * stripes are drawn too long and cut with Within to the shape they lie on. Parts used at several
 * places are defined round 0, 0, then turned if needed and moved into position.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Die(ArtKit k) => k.Die();
    public static void Gem(ArtKit k) => k.Gem(Aqua);
    public static void Bomb(ArtKit k) => k.Bomb();

    public static void Heart(ArtKit k)
    {
        k.Body(Shape.Heart(0, 3, 45), Red, 7);
        k.Shine(-23, -20, 12, 7);
    }

    public static void Ball(ArtKit k)
    {
        // This path only serves as the clip for the stripe. It must keep the centre and radius of
        // the ball painted below, or the stripe will no longer end at the edge.
        SKPath ball = Shape.Circle(0, 0, 45);
        k.Ball(0, 0, 45, Red, 0);
        k.Fill(Shape.Limb(24, -50, 16, 0, 26, 50, 0).Within(ball), Sun);
        k.Fill(Shape.Star(-3, -16, 16), White);
        k.Shine(-24, -25, 9, 5, -40);
    }

    public static void Kite(ArtKit k)
    {
        // Tail and bows stay outside the Turned callback, so changing the tilt of the sail does
        // not move them. The tail starts under the sail, which is painted over it.
        k.Body(Shape.Limb(5, -4, 20, 8, 34, -14, 40, -30, 46), Coal, 1);
        k.Turned(14, () =>
        {
            SKPath all = Shape.Poly(4, 0, -46, 34, -12, 0, 30, -34, -12);
            k.Body(all, Hex(0xFF6FA8), 3);
            // Two opposite quarters of the sail, upper right and lower left. Clipping to a copy at
            // 95% leaves a pink border: the top corner at y -46 comes in to -43.7.
            k.Fill(Shape.Svg("M0 -46 L34 -12 H0Z M0 30 L-34 -12 H0Z").Within(all.Scale(.95f)), Sun);
        }, 108);
        foreach ((int x, int y, int turn) in new[] { (2, 34, 70), (-22, 43, 20) })
            k.Body(Shape.Poly(1, -8, -6, 0, 0, 8, -6, 8, 6, 0, 0, -8, 6).Turn(turn).Move(x, y), Aqua, 1);
    }

    public static void Robot(ArtKit k) => k.Robot(Orange);
    public static void Rocket(ArtKit k) => k.At(0, 0, 104, () => k.Rocket(Red), 24);

    public static void YoYo(ArtKit k)
    {
        // The string starts under the disc and ends at 28, -42, inside the finger ring centred on
        // 27, -41; move those two together.
        k.Stroke(Shape.Svg("M8 0 Q34 -24 28 -42"), White, 5);
        k.Body(Shape.Ring(27, -41, 8, 3.5f), White, 1);
        k.Body(Shape.Circle(-4, 8, 38), Green, 6);
        k.Body(Shape.Circle(-4, 6, 24), Lime, 3);
        k.Fill(Shape.Star(-4, 6, 14), White);
    }

    public static void SpinningTop(ArtKit k)
    {
        k.Turned(12, () =>
        {
            k.Body(Shape.Box(0, -34, 10, 26, 4), Sun, 2);
            k.Ball(0, -46, 7, Red);
            k.Body(Shape.Poly(2, -8, 30, 8, 30, 0, 49), Coal, 1);
            SKPath body = Shape.Svg("M-46 -8 Q-40 -24 0 -24 Q40 -24 46 -8 Q34 26 0 36 Q-34 26 -46 -8Z");
            // Covers the lower end of the stem and the upper end of the point, so both have to be
            // painted before it.
            k.Body(body, Grape, 5);
            // The stripes sag in the middle to make the body look round, and run past its sides so
            // that the clip shapes their ends.
            k.Fill(Shape.Limb(10, -50, -6, 0, 8, 50, -6).Within(body), Sun);
            k.Fill(Shape.Limb(6, -40, 14, 0, 26, 40, 14).Within(body), Aqua);
        }, 104);
    }

    public static void Blocks(ArtKit k)
    {
        (int X, int Y, SKColor Color, SKPath Mark)[] blocks =
        [
            (-23, 23, Orange, Shape.Circle(0, 0, 10)), (23, 23, Aqua, Shape.Star(0, 1, 14)), (0, -22, Pink.Shade(.12f), Shape.Heart(0, 0, 11)),
        ];
        foreach ((int x, int y, SKColor color, SKPath mark) in blocks)
        {
            k.Body(Shape.Box(x, y, 44, 44, 7), color, 5);
            // The marks are made round 0, 0 and sit a unit above the middle of their block: the
            // heart of the block at 0, -22 lands at 0, -23.
            k.Fill(mark.Move(x, y - 1), White);
        }
    }

    public static void DollsHouse(ArtKit k)
    {
        // The chimney ends at y -20. The roof's slope is at about -22 even at the chimney's outer
        // side, x = 30, so the roof painted later hides the whole base.
        k.Body(Shape.Box(24, -32, 12, 24, 2), Brown, 1);
        k.Body(Shape.Box(0, 18, 68, 54, 5), Hex(0xFFDDE8), 4);
        k.Body(Shape.Poly(5, 0, -48, 49, -6, -49, -6), Hex(0xB04FC0), 5);
        k.Fill(Shape.Heart(0, -20, 8), White);
        k.Body(Shape.Svg("M-9 44 V22 Q0 10 9 22 V44Z"), Green, 2);
        foreach (int s in sides) k.Body(Shape.Box(s * 22, 15, 14, 16, 3), Aqua, 2);
    }

    public static void Duck(ArtKit k)
    {
        k.Body(Shape.Blob(-46, -2, -28, 2, -6, 2, 26, 2, 42, 14, 30, 40, -26, 42, -44, 22), Sun);
        k.Body(Shape.Circle(14, -18, 25), Sun, 5);
        k.Body(Shape.Blob(34, -20, 50, -18, 49, -8, 34, -6), Orange, 2);
        k.Body(Shape.Blob(-28, 14, -8, 12, 12, 16, -2, 32, -20, 30), Sun.Shade(.12f), 3);
        k.Eye(20, -22, 7, lookX: .3f);
    }

    public static void Car(ArtKit k)
    {
        k.Body(Shape.Svg("M-28 -4 L-18 -30 Q-16 -34 -10 -34 H12 Q18 -34 22 -28 L32 -4Z"), Blue.Tint(.15f));
        // Both windows are one path; the gap from x = -1 to 5 is the pillar between them. They
        // reach down to y -6, and the body, which starts at -8, covers their lower edge.
        k.Fill(Shape.Svg("M-17 -6 L-10 -26 H-1 V-6Z M5 -6 V-26 H12 L22 -6Z"), Frost);
        k.Body(Shape.Svg("M-47 6 Q-46 -8 -34 -8 H32 Q47 -6 47 10 V22 Q47 26 42 26 H-42 Q-47 26 -47 22Z"), Blue);
        k.Ball(42, 6, 5, Sun);
        foreach (int x in new[] { -25, 25 }) Wheel(k, x, 25, 15);
    }

    /// <summary>
    /// Shared by the car and the wheelbarrow, so a change here shows in both. The hub follows the
    /// radius: 15 gives a hub of 6.9. Call it after the bodywork, because it does not clip
    /// anything.
    /// </summary>
    private static void Wheel(ArtKit k, float x, float y, float r)
    {
        k.Body(Shape.Circle(x, y, r), Coal, 2);
        k.Fill(Shape.Circle(x, y, r * .46f), Cream);
    }

    public static void Balloon(ArtKit k)
    {
        // T mirrors the control point at -10, 36 to 10, 48, so the string sways left and then
        // right. Its upper end is hidden by the knot.
        k.Stroke(Shape.Svg("M0 28 Q-10 36 0 42 T0 54"), Coal, 4);
        k.Body(Shape.Poly(2, 0, 20, 8, 33, -8, 33), Hex(0xFF6FA8), 1);
        k.Body(Shape.Twin(0, -49, 24, -43, 35, -16, 20, 14, 0, 25), Hex(0xFF6FA8));
        k.Shine(-14, -27, 7, 11, 28);
    }

    public static void JigsawPiece(ArtKit k)
    {
        // Tabs and sockets are worked into one path, so the outline follows them all. The sockets
        // cross the edge of the square, on the left to x -41 against an edge at -37, which leaves
        // them open instead of making holes.
        SKPath piece = Shape.Box(-4, 4, 66, 66, 7).Plus(Shape.Circle(-4, -36, 12)).Plus(Shape.Box(-4, -28, 13, 12, 0))
            .Plus(Shape.Circle(36, 4, 12)).Plus(Shape.Box(28, 4, 12, 13, 0))
            .Minus(Shape.Circle(-30, 4, 11)).Minus(Shape.Box(-38, 4, 12, 12, 0)).Minus(Shape.Circle(-4, 30, 11)).Minus(Shape.Box(-4, 38, 12, 12, 0));
        k.Body(piece, Aqua, 5);
    }

    public static void RockingHorse(ArtKit k)
    {
        SKColor c = Hex(0xC98A52);
        // The legs go first, because the body hides their tops and the rocker their feet.
        k.Body(Shape.Limb(9, -18, 14, -24, 36).Plus(Shape.Limb(9, 16, 14, 22, 36)), c.Shade(.1f), 2);
        k.Body(Shape.Limb(9, -44, 30, 0, 54, 44, 30), Red, 2);
        k.Body(Shape.Limb(10, -26, 2, -46, 0, -42, 20), Cream, 2);
        k.Body(Shape.Blob(-30, -6, -8, -2, 10, -12, 14, -36, 24, -46, 46, -28, 42, -16, 28, -18, 26, 12, 0, 22, -26, 18), c);
        k.Body(Shape.Limb(11, 20, -44, 8, -32, 8, -14), Cream, 2);
        k.Body(Shape.Svg("M-18 -6 H6 V10 Q-6 16 -18 10Z"), Blue, 2);
        k.Fill(Shape.Circle(29, -31, 3.4f), Ink);
    }

    public static void MarbleBag(ArtKit k)
    {
        // The marbles go behind the bag: the outer two end at y -16 and -15, and the band, from
        // -19.5 down, covers their lowest part.
        foreach ((int x, int y, SKColor c) in new[] { (-17, -28, Aqua), (2, -34, Orange), (19, -27, Green) }) k.Ball(x, y, 12, c);
        k.Body(Shape.Svg("M-24 -14 H24 Q48 14 38 36 Q30 46 0 46 Q-30 46 -38 36 Q-48 14 -24 -14Z"), Grape);
        k.Body(Shape.Box(0, -14, 58, 11, 5), Grape.Tint(.25f), 2);
        k.Body(Shape.Limb(6, 0, -9, -8, 6).Plus(Shape.Limb(6, 0, -9, 9, 5)), Sun, 1);
        k.Fill(Shape.Star(0, 23, 12), Grape.Tint(.5f));
    }
}
