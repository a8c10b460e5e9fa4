/*
 * Draws a person who runs towards the top of the picture, seen from above, in one of three
 * outfits. Runner paints from the ground up: legs and arms first, the shoulders over them, then
 * what belongs to the outfit. Each branch of the switch calls Head itself, because what is painted
 * before that call ends up under the head and what follows lies on top of it.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Cast
{
    /// <summary>Somebody seen from above who runs upwards. The stride swings from -1, left foot in front, to 1, right foot in front.</summary>
    public static void Runner(this ArtKit k, Outfit outfit, SKColor team, float stride = 0, Mood mood = Mood.Happy)
    {
        SKColor skin = Hex(0xFFC59A);
        foreach (int s in new[] { -1, 1 })
        {
            // Smaller y is further up, so step 1 moves this side's foot 32 units forwards and its
            // hand 22 units back: arm and leg of one side swing against each other. At stride -1
            // the left side, s = -1, gets step 1 and its foot leads.
            float step = s * stride;
            k.Body(Shape.Limb(15, s * 15, 14, s * 18, 14 - step * 22), outfit == Outfit.Pyjamas ? team.Tint(.3f) : Coal.Tint(.12f), 2);
            k.Body(Shape.Oval(s * 19, 9 - step * 32, 10, 13), outfit == Outfit.Pyjamas ? Pink : Coal);
            k.Body(Shape.Limb(14, s * 24, 6, s * 37, 4 + step * 4, s * 36, -4 + step * 20), team.Shade(.1f), 2);
            k.Body(Shape.Circle(s * 35, -8 + step * 22, 8), skin, 2);
        }
        SKPath shoulders = Shape.Twin(0, -12, 22, -10, 34, 4, 26, 22, 0, 26);
        k.Body(shoulders, team);
        switch (outfit)
        {
            case Outfit.Thief:
                for (int i = -1; i <= 1; i++) k.Fill(Shape.Box(i * 20, 8, 8, 60, 0).Within(shoulders), White);
                k.Body(Shape.Blob(8, 18, 24, 12, 40, 24, 38, 44, 18, 48, 4, 38), Tan);
                k.Body(Shape.Limb(5, 9, 19, 18, 15), Brown, 1);
                k.Fill(Shape.Star(23, 32, 9), Brown);
                Head(k, skin, mood, true);
                k.Body(Shape.Twin(0, -8, 20, -4, 25, 6, 17, 20, 0, 24), team);
                k.Stroke(Shape.Svg("M-21 0 Q0 -8 21 0 M-14 14 Q0 9 14 14"), White, 6);
                break;
            case Outfit.Guard:
                foreach (int s in new[] { -1, 1 }) k.Body(Shape.Box(s * 26, 6, 11, 15, 4), Sun, 2);
                // The offset stride * 22 is also that of the right hand, so this stays 4 units
                // above the hand's centre: at stride 1 the hand is at y 14 and this at 10.
                k.Body(Shape.Box(36, -12 + stride * 22, 9, 24, 3), Coal, 1);
                k.Body(Shape.Box(36, -25 + stride * 22, 15, 8, 3), Sun, 1);
                Head(k, skin, mood, false);
                k.Body(Shape.Twin(0, -12, 17, -9, 25, 0, 20, 5, 0, 3), Coal, 1);
                k.Body(Shape.Twin(0, -5, 20, -3, 27, 8, 19, 23, 0, 26), team.Shade(.08f));
                k.Fill(Shape.Star(0, 9, 10), Sun);
                break;
            default:
                foreach ((float x, float y) in new[] { (-26f, 4f), (-17f, 16f), (26f, 4f), (17f, 16f), (0f, 21f) })
                    k.Fill(Shape.Circle(x, y, 3.6f), White);
                Head(k, skin, mood, false);
                k.Body(Shape.Blob(-21, -2, 0, -10, 21, -2, 22, 12, 14, 24, 12, 38, 2, 42, 0, 28, -16, 18), team.Tint(.08f));
                k.Stroke(Shape.Svg("M-21 -1 Q0 -11 21 -1"), White, 8);
                k.Ball(7, 42, 8, White);
                break;
        }
    }

    private static void Head(ArtKit k, SKColor skin, Mood mood, bool masked)
    {
        k.Body(Shape.Circle(0, -3, 25), skin);
        if (masked) k.Fill(Shape.Limb(15, -17, -14, 0, -19, 17, -14), Ink);
        k.Eyes(0, -16, 19, mood, 0, -.4f, masked ? Coal : skin);
    }
}
