/*
 * Paints balls and other sports gear around the point 0, 0, within about 50 units to each side.
 * The methods keep no state and don't depend on each other; what counts is the order of calls
 * inside each, since later paint covers earlier paint. Patterns are drawn larger than the thing
 * they decorate and then cut to its outline with Within, so a changed outline has to be changed in
 * the cutting path too.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Cast
{
    public static void Football(this ArtKit k)
    {
        k.Ball(0, 0, 46, White);
        SKPath ball = Shape.Circle(0, 0, 46);
        SKPath spots = Shape.Star(0, 0, 17, .81f, 5, 1);
        for (int i = 0; i < 5; i++)
        {
            // Turning by 36 + i * 72 puts the outer spots at 36, 108, 180 and so on, halfway
            // between the seams at 0, 72, 144. Their centres lie 45 from the middle of a ball of
            // radius 46, so about half of each is cut away below. They are only collected here and
            // filled after the loop, which lets them cover the ends of the seams.
            spots = spots.Plus(Shape.Star(0, -45, 17, .81f, 5, 1).Scale(1, .8f).Turn(36 + i * 72));
            k.Stroke(Shape.Svg("M0 -15 V-26 M0 -26 L-14 -36 M0 -26 L14 -36").Turn(i * 72), Steel.Shade(.3f), 2.6f);
        }
        k.Fill(spots.Within(ball), Coal);
    }

    /// <summary>A heavy football boot from the side, its toe to the right.</summary>
    public static void Boot(this ArtKit k, SKColor? leather = null)
    {
        k.Body(Shape.Blob(-34, -36, 4, -38, 8, -12, 34, -6, 46, 14, 42, 26, -38, 26, -42, 0), leather ?? Coal.Tint(.08f), 5);
        k.Body(Shape.Box(2, 28, 92, 16, 7), Cream, 3);
        k.Body(Shape.Box(-15, -37, 44, 13, 6), Orange, 2);
        k.Stroke(Shape.Svg("M2 -20 L16 -24 M8 -9 L22 -14"), Cream, 5);
        k.Fill(Shape.Oval(30, 6, 8, 4).Turn(30, 30, 6), White.Alpha(.4f));
    }

    public static void Basketball(this ArtKit k)
    {
        k.Ball(0, 0, 46, Orange, .5f);
        k.Fill(Shape.Svg("M0 -45 V45 M-45 0 H45 M-33 -32 Q-6 0 -33 32 M33 -32 Q6 0 33 32").Thick(3.4f).Within(Shape.Circle(0, 0, 45)), Hex(0x7A3320));
    }

    public static void BeachBall(this ArtKit k)
    {
        SKPath ball = Shape.Circle(0, 0, 46), slice = Shape.Svg("M0 0 Q8 -28 -10 -60 L60 -60 Q44 -20 0 0Z");
        SKColor[] colors = [Green, White, Orange];
        k.Ball(0, 0, 46, White, 0);
        // Slices 1 and 4 are skipped because the white ball already shows there; 0 and 3 become
        // green, 2 and 5 orange.
        for (int i = 0; i < 6; i++) if (i % 3 != 1) k.Fill(slice.Turn(i * 60).Within(ball), colors[i % 3]);
        k.Fill(ball.Minus(Shape.Circle(-3, -6, 44)), Ink.Alpha(.14f));
        k.Body(Shape.Circle(0, 0, 9), Cream, 2);
        k.Fill(Shape.Oval(-20, -27, 11, 5).Turn(-36, -20, -27), White.Alpha(.75f));
    }

    public static void Mallet(this ArtKit k, SKColor team, Mood? mood = null, float lookX = 0, float lookY = 0, bool far = false)
    {
        k.Body(Shape.Circle(0, 0, 47), team, 7);
        k.Fill(Shape.Circle(0, -1, 37), team.Shade(.34f));
        // The lighter circle sits 5 units lower than the hollow, which leaves a dark band of 4
        // units at its upper edge and makes it look sunk.
        k.Fill(Shape.Circle(0, 4, 38).Within(Shape.Circle(0, -1, 37)), team.Shade(.18f));
        k.Shadow(Shape.Circle(0, -2, 27), 9, .45f);
        k.Ball(0, -5, 29, team.Tint(.06f), .7f);
        if (mood is not { } m) return;
        // The gaze turns along with the face, so it is negated first and still points where the
        // caller asked.
        if (far) k.Opposite(0, -5, () => k.Eyes(0, -5, 25, m, -lookX, -lookY, team)); // the face turns to its player, the light does not
        else k.Eyes(0, -5, 25, m, lookX, lookY, team);
    }

    public static void Puck(this ArtKit k, SKColor? color = null)
    {
        SKColor c = color ?? Sun;
        k.Body(Shape.Circle(0, 0, 46), c, 9);
        k.Stroke(Shape.Circle(0, -3, 32), c.Shade(.22f), 4);
        k.Fill(Shape.Star(0, -3, 23), c.Shade(.22f));
    }

    public static void Glove(this ArtKit k, SKColor team)
    {
        k.Body(Shape.Box(-2, 36, 42, 20, 6), Cream);
        k.Body(Shape.Blob(-26, 26, -37, -4, -30, -34, -4, -45, 28, -36, 38, -10, 28, 12, 20, 28), team);
        k.Body(Shape.Blob(-18, 4, -2, -10, 16, -3, 12, 13, -8, 20, -20, 22).Move(20, -2), team.Tint(.06f));
        k.Fill(Shape.Oval(-15, -28, 10, 5).Turn(-35, -15, -28), White.Alpha(.55f));
    }

    public static void Paddle(this ArtKit k, SKColor team)
    {
        k.Body(Shape.Box(0, 34, 15, 36, 6), Tan);
        k.Body(Shape.Twin(0, -46, 26, -39, 37, -12, 26, 14, 10, 22, 0, 23), Tan);
        k.Body(Shape.Twin(0, -42, 23, -35, 33, -12, 24, 9, 0, 13), team, 3, .5f);
    }

    public static void Pin(this ArtKit k, SKColor team)
    {
        SKPath pin = Shape.Twin(0, -48, 11, -43, 12, -28, 9, -16, 20, 10, 17, 38, 10, 46, 0, 46);
        k.Body(pin, White);
        k.Fill(Shape.Limb(5, -20, -22, 0, -19, 20, -22).Plus(Shape.Limb(4, -20, -13, 0, -10, 20, -13)).Within(pin), team);
    }
}
