/*
 * Paints icons for a day at the beach, around the point 0, 0. BeachBall only hands on to the
 * drawing in Cast, so the ball looks the same in both places. Parasol and Surfboard are described
 * upright and tilted as a whole by Turned, so their coordinates are those before the turn.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void BeachBall(ArtKit k) => k.BeachBall();

    public static void Bucket(ArtKit k)
    {
        k.Body(Shape.Limb(6, -35, -14, -30, -56, 30, -56, 35, -14), White, 1);
        k.Body(Shape.Svg("M-36 -16 H36 L28 38 Q26 45 18 45 H-18 Q-26 45 -28 38Z"), Hex(0x2FA8F0), 5);
        // The rim is painted last of the three parts because it hides the ends of the handle and
        // the upper edge of the bucket.
        k.Body(Shape.Box(0, -14, 82, 14, 6), Sun, 3);
        k.Fill(Shape.Star(0, 17, 16), Sun);
    }

    public static void Parasol(ArtKit k) => k.Turned(14, () =>
    {
        k.Body(Shape.Limb(7, 0, -44, 0, 48), Cream, 1);
        SKPath top = Shape.Svg("M-49 4 Q-42 -44 0 -44 Q42 -44 49 4 Q0 -8 -49 4Z");
        k.Body(top, Green, 5);
        k.Fill(Shape.Svg("M-31 1 Q-26 -32 0 -44 Q-10 -20 -11 -2Z M31 1 Q26 -32 0 -44 Q10 -20 11 -2Z"), White);
    }, 106);

    public static void Sandcastle(ArtKit k)
    {
        SKColor c = Hex(0xEBC07A);
        k.Body(Shape.Limb(4, 0, -30, 0, -50), Brown, 1);
        k.Body(Shape.Poly(1, 1, -51, 20, -45, 1, -38), Red, 1);
        k.Body(Shape.Svg("M-15 10 V-28 H-8 V-22 H-3 V-28 H3 V-22 H8 V-28 H15 V10Z"), c, 3);
        foreach (int s in sides) k.Body(Shape.Svg("M14 40 V-8 H21 V-1 H27 V-8 H33 V-1 H39 V-8 H46 V40Z").Scale(s, 1), c);
        k.Body(Shape.Box(0, 24, 40, 42, 3), c.Tint(.15f));
        k.Fill(Shape.Svg("M-9 45 V26 Q0 14 9 26 V45Z"), Hex(0x9A6232));
    }

    public static void SwimRing(ArtKit k)
    {
        SKPath ring = Shape.Ring(0, 0, 47, 19);
        k.Body(ring, White, 6);
        // The wedges point to 45, 135, 225 and 315 degrees. They start in the hole and reach 81
        // units out, 60 * 1.35, so cutting them to the ring trims both ends.
        for (int i = 0; i < 4; i++) k.Fill(Shape.Poly(0, 0, 0, 14, -60, -14, -60).Scale(1.35f).Turn(i * 90 + 45).Within(ring), Sun);
        k.Stroke(Shape.Circle(0, 2, 46).Within(Shape.Box(0, 40, 100, 50, 0)), Ink.Alpha(.16f), 6);
    }

    public static void Surfboard(ArtKit k) => k.Turned(30, () =>
    {
        SKPath board = Shape.Twin(0, -50, 14, -32, 19, 4, 12, 40, 0, 48);
        k.Body(board, Sun, 4);
        k.Fill(Shape.Limb(7, 0, -60, 0, 60).Within(board), White);
        // The bands run to x 30 on both sides while the board is at most about 19 wide there, so
        // its outline cuts them.
        k.Fill(Shape.Limb(9, -30, 8, 0, 16, 30, 8).Plus(Shape.Limb(6, -30, 23, 0, 31, 30, 23)).Within(board), Aqua);
    }, 108);
}
