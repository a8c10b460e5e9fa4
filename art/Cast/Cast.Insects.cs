/*
 * Paints two insects whose wings follow a beat, so that a caller can draw several phases of one
 * flight. Both put the wings behind the body and turn them by an angle that grows with the beat
 * and is mirrored by s.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Cast
{
    /// <summary>Seen from above, flying upwards. A ring round the tail tells whose it is; beat lifts the wings from 0 to 1.</summary>
    public static void Dragonfly(this ArtKit k, SKColor? ring = null, SKColor? body = null, float beat = 0, Mood mood = Mood.Happy)
    {
        SKColor c = body ?? Aqua;
        foreach (int s in new[] { -1, 1 })
        {
            // The lower wings go from 24 degrees at beat 0 to 4 at beat 1, the upper ones below
            // from -14 to 10. Both turn about a point on the body's middle line, so they stay
            // attached.
            k.Body(Shape.Oval(s * 27, 4, 23, 8).Turn(s * (24 - beat * 20), 0, 0), Frost, gloss: .8f);
            k.Body(Shape.Oval(s * 28, -8, 24, 9).Turn(s * (beat * 24 - 14), 0, -4), Frost.Tint(.3f), gloss: .8f);
        }
        k.Body(Shape.Limb(11, 0, 0, 0, 44), c.Shade(.1f), 1);
        for (int y = 14; y < 46; y += 9) k.Fill(Shape.Box(0, y, 10, 3, 1), c.Shade(.45f));
        // The ring spans y 21.5 to 34.5 and must come after the dark bands at 14, 23, 32 and 41,
        // of which it covers the middle two.
        if (ring is { } team) k.Body(Shape.Box(0, 28, 22, 13, 5), team, 2);
        k.Body(Shape.Twin(0, -20, 12, -14, 13, 2, 7, 12, 0, 13), c);
        k.Body(Shape.Twin(0, -44, 16, -41, 20, -30, 12, -18, 0, -17), c.Tint(.12f));
        k.Eyes(0, -33, 23, mood, 0, -.1f, c);
    }

    public static void Fly(this ArtKit k, float beat = 0, Mood mood = Mood.Happy)
    {
        foreach (int s in new[] { -1, 1 })
        {
            // At beat 0 the wing is drawn as its points say; at 1 it is turned by 34, the other
            // way round on the left.
            k.Body(Shape.Blob(s * 6, -2, s * 30, -28, s * 48, -20, s * 44, -2, s * 24, 10).Turn(s * beat * 34), Frost, gloss: .8f);
            k.Body(Shape.Limb(4, s * 12, 26, s * 25, 32, s * 27, 42), Coal, 1);
        }
        k.Body(Shape.Twin(0, -6, 20, -2, 26, 18, 18, 38, 0, 43), Grape.Mix(Coal, .45f));
        k.Fill(Shape.Limb(5, -18, 24, 0, 29, 18, 24).Plus(Shape.Limb(5, -14, 34, 0, 38, 14, 34)), Lime);
        k.Body(Shape.Twin(0, -34, 20, -32, 28, -14, 18, 4, 0, 7), Grape.Mix(Coal, .3f));
        k.Eyes(0, -17, 30, mood, 0, .1f, Grape);
        k.Mouth(0, 0, 11, mood);
    }
}
