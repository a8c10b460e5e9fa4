/*
 * Paints a forearm with a hand in one of several poses, for games that need hands to show
 * something. Hand draws the arm, scales the canvas round the wrist, lets the pose's own method
 * draw fingers and palm, and takes the scaling back before the cuff. Sleeve uses the same Arm with
 * a longer reach, so the two fit together at the sides. The helpers rely on the canvas as Hand has
 * set it up.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Cast
{
    /// <summary>
    /// Wrist is the y that stays put when a hand is scaled; ArmWidth also sets the light and dark
    /// strips along the arm.
    /// </summary>
    private const float ArmWidth = 44, Wrist = 26;

    /// <summary>
    /// A forearm that comes from below, its hand at the top. The sleeve runs out of the picture; <see cref="Sleeve"/> makes it longer.
    /// </summary>
    /// <param name="width">Of a hand whose shape has suffered, on an arm that has not; like <paramref name="length"/> a part of the usual one.</param>
    public static void Hand(this ArtKit k, HandPose pose, SKColor team, SKColor? skin = null, bool ring = false, float width = 1, float length = 1)
    {
        SKColor c = skin ?? Hex(0xFFC59A);
        Arm(k, team, 28, 110);
        // Save and Restore must stay a pair round the hand, or the cuff and whatever is drawn next
        // would be scaled too.
        k.Canvas.Save();
        // Moving to the wrist, scaling and moving back keeps y 26 in place. With a length of .5 a
        // fingertip at y -46 comes to 26 - 72 * .5 = -10, and the hand still meets its arm.
        k.Canvas.Translate(0, Wrist);
        k.Canvas.Scale(width, length);
        k.Canvas.Translate(0, -Wrist);
        k.Body(Shape.Box(0, 24, 32, 30, 8), c.Shade(.06f), 1);
        switch (pose)
        {
            case HandPose.Fist: Fist(k, c); break;
            case HandPose.Flat:
                Fingers(k, c, (-19, -15, -21, -37), (-7, -20, -7, -46), (6, -20, 7, -44), (18, -14, 21, -33));
                Thumb(k, c, 27, 8, 43, -12);
                // The palm comes after fingers and thumb to cover their roots.
                Palm(k, c);
                break;
            case HandPose.Scissors: Scissors(k, c); break;
            default: Claw(k, c); break;
        }
        // The ring is drawn while the scaling holds, so it stays on its finger. In the flat pose
        // it sits higher, on the outstretched finger at x -7.
        if (ring && pose == HandPose.Flat) k.Body(Shape.Box(-7, -25, 17, 7, 3).Turn(0, -7, -25), Sun, 1);
        else if (ring) k.Body(Shape.Box(-8, -12, 17, 7, 3), Sun, 1);
        k.Canvas.Restore();
        // The cuff reaches from y 26.5 to 45.5 and hides the seam between the hand and the arm,
        // which begins at 28.
        k.Body(Shape.Box(0, 36, 52, 19, 8), team.Tint(.12f));
        for (int x = -17; x <= 17; x += 11) k.Stroke(Shape.Limb(.1f, x, 32, x, 40), team.Shade(.32f), 3);
    }

    /// <summary>More arm for a <see cref="Hand"/>: it leaves its picture above and below, and may be stretched lengthwise.</summary>
    public static void Sleeve(this ArtKit k, SKColor team) => Arm(k, team, -110, 110);

    private static void Arm(ArtKit k, SKColor c, float top, float bottom)
    {
        float middle = (top + bottom) / 2, length = bottom - top;
        k.Fill(Shape.Box(0, middle, ArmWidth, length, 0), c);
        k.Fill(Shape.Box(-ArmWidth * .36f, middle, ArmWidth * .12f, length, 0), c.Tint(.3f));
        // .41 plus half of .18 is .5, so the dark strip ends exactly at the arm's right edge.
        k.Fill(Shape.Box(ArmWidth * .41f, middle, ArmWidth * .18f, length, 0), c.Shade(.26f));
    }

    private static void Palm(ArtKit k, SKColor c)
    {
        k.Body(Shape.Twin(0, -19, 20, -19, 28, -6, 25, 16, 12, 27, 0, 28), c, 3, line: 0);
        k.Stroke(Shape.Svg("M-13 -12 V-7 M0 -14 V-8 M13 -12 V-7"), c.Shade(.3f), 2.4f);
    }

    private static void Fingers(ArtKit k, SKColor c, params (float FromX, float FromY, float ToX, float ToY)[] fingers)
    {
        foreach ((float fromX, float fromY, float toX, float toY) in fingers) k.Body(Shape.Limb(13.5f, fromX, fromY, toX, toY), c, 2);
    }

    /// <summary>
    /// The root is worked out from the first point, 12 to the left and 8 below: 27,8 gives 15,16,
    /// which lies under the palm.
    /// </summary>
    private static void Thumb(ArtKit k, SKColor c, float fromX, float fromY, float toX, float toY) =>
        k.Body(Shape.Limb(14, fromX - 12, fromY + 8, fromX, fromY, toX, toY), c, 2);

    private static void Fist(ArtKit k, SKColor c)
    {
        k.Body(Shape.Twin(0, -30, 24, -28, 33, -8, 28, 16, 12, 27, 0, 28), c);
        // The outer two fingers, 0 and 3, start 4 lower than the inner two, at y -22 instead of
        // -26, which rounds the row of knuckles.
        for (int i = 0; i < 4; i++) k.Body(Shape.Limb(16, i * 15.5f - 23, -26 + (i is 0 or 3 ? 4 : 0), i * 15 - 22.5f, -4), c.Tint(.05f), 2);
        k.Body(Shape.Limb(16, 28, 12, 14, 10, -10, 7), c.Tint(.1f), 3);
        k.Fill(Shape.Box(-9, 5, 8, 5, 2.5f), White.Alpha(.45f));
    }

    private static void Scissors(ArtKit k, SKColor c)
    {
        k.Body(Shape.Limb(15, -10, -4, -23, -43), c, 2);
        k.Body(Shape.Limb(15, 5, -4, 14, -46), c, 2);
        // The palm goes between the fingers: it covers the roots of the two stretched ones, while
        // the folded ones and the thumb lie on it.
        k.Body(Shape.Twin(0, -16, 20, -15, 28, -2, 25, 16, 12, 27, 0, 28), c, 3);
        k.Body(Shape.Limb(14, 22, -9, 20, 6), c.Tint(.05f), 2);
        k.Body(Shape.Limb(14, 8, -6, 7, 8), c.Tint(.05f), 2);
        k.Body(Shape.Limb(15, -24, 14, -12, 14, 10, 9), c.Tint(.1f), 3);
    }

    private static void Claw(ArtKit k, SKColor c)
    {
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Limb(14, s * 16, 8, s * 50, 4, s * 42, -24), c.Shade(.04f), 2);
            k.Body(Shape.Limb(14, s * 9, -8, s * 26, -32, s * 14, -50), c, 2);
        }
        Palm(k, c);
    }
}
