/*
 * Draws instruments and other things of sound, one icon per method, from the back layer to the
 * front on the ArtKit it is given. Several slanted ones are laid out upright or level inside
 * Turned, which tilts the whole, so their numbers describe the untilted picture. Rows of keys,
 * bars, folds and jingles come from loops whose factors set the spacing. The methods keep nothing
 * between calls.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Icons
{
    public static void Guitar(ArtKit k) => k.Turned(36, () =>
    {
        k.Body(Shape.Box(0, -26, 11, 44, 3), Brown.Shade(.25f), 2);
        k.Body(Shape.Box(0, -46, 18, 14, 5), Brown.Shade(.1f), 2);
        k.Body(Shape.Twin(0, -10, 18, -8, 19, 8, 30, 26, 18, 46, 0, 49), Hex(0xC9813F));
        k.Fill(Shape.Circle(0, 14, 9), Ink);
        k.Body(Shape.Box(0, 34, 24, 7, 3), Brown.Shade(.3f), 1);
        k.Stroke(Shape.Svg("M-2.5 -34 V32 M2.5 -34 V32"), Cream, 1.6f);
    });

    public static void Drum(ArtKit k)
    {
        k.Body(Shape.Svg("M-42 -12 V24 Q-38 44 0 44 Q38 44 42 24 V-12Z"), Blue);
        k.Stroke(Shape.Svg("M-38 -4 L-22 34 L-4 2 L14 38 L38 -4"), Sun, 5);
        k.Body(Shape.Oval(0, -12, 44, 16), Cream, 3);
        foreach (int s in sides)
        {
            k.Body(Shape.Limb(6, s * 6, -18, s * 34, -42), Brown, 1);
            k.Ball(s * 5, -17, 6, Orange);
        }
    }

    public static void Xylophone(ArtKit k)
    {
        SKColor[] colors = [Red, Orange, Sun, Green, Blue];
        foreach (int s in sides) k.Body(Shape.Limb(7, -42, s * 16, 42, s * 9), Brown, 1);
        // The bars are 19 apart and 15 wide, centred from x -38 to 38, and shrink from 80 to 40
        // while the rails draw together. More bars than colors would run past the array's end.
        for (int i = 0; i < 5; i++) k.Body(Shape.Box(i * 19 - 38, 0, 15, 80 - i * 10, 6), colors[i], 3);
    }

    public static void Whistle(ArtKit k)
    {
        k.Body(Shape.Ring(38, 24, 10, 4.5f), Coal, 1);
        k.Body(Shape.Svg("M-46 -22 H20 C52 -22 50 36 14 36 C-8 36 -14 18 -12 4 H-46Z"), Orange, 6);
        k.Fill(Shape.Poly(2, -14, -22, 4, -22, 0, -8, -10, -8), Ink);
        k.Body(Shape.Circle(14, 8, 12), Orange.Tint(.3f), 2);
    }

    public static void Trumpet(ArtKit k) => k.Turned(-18, () =>
    {
        k.Body(Shape.Ring(-2, 12, 20, 10).Scale(1.3f, .85f), Sun.Shade(.08f), 2);
        // The valves go first, so the tube hides their lower parts.
        foreach (int x in new[] { -14, -2, 10 }) { k.Body(Shape.Box(x, -10, 8, 26, 3), Sun.Tint(.2f), 2); k.Fill(Shape.Circle(x, -22, 4.4f), White); }
        k.Body(Shape.Svg("M-46 -6 H12 Q32 -8 46 -28 Q50 -28 50 -20 V20 Q50 28 46 28 Q32 8 12 6 H-46 Q-49 6 -49 0 Q-49 -6 -46 -6Z"), Sun);
    }, 104);

    public static void Keyboard(ArtKit k)
    {
        k.Body(Shape.Box(0, 0, 96, 58, 10), Coal, 5);
        k.Fill(Shape.Box(-30, -18, 20, 9, 3), Aqua);
        k.Fill(Shape.Circle(14, -18, 4.5f), Red); k.Fill(Shape.Circle(27, -18, 4.5f), Sun); k.Fill(Shape.Circle(40, -18, 4.5f), Green);
        // White keys are 14.4 apart and 12.4 wide, which leaves gaps of 2; their centres run from
        // x -36 to 36.
        for (int i = 0; i < 6; i++) k.Fill(Shape.Box(i * 14.4f - 36, 8, 12.4f, 30, 3), White);
        // A black key straddles the gap after white key i: -28.8 is -36 plus half of 14.4. Leaving
        // out 2 gives two neighbours with no black key between them, as E and F on a real
        // keyboard.
        foreach (int i in new[] { 0, 1, 3, 4 }) k.Fill(Shape.Box(i * 14.4f - 28.8f, 1, 9, 18, 2), Ink);
    }

    public static void Violin(ArtKit k)
    {
        k.Turned(-30, () =>
        {
            k.Body(Shape.Box(0, -26, 8, 44, 3), Ink.Mix(Brown, .3f), 1);
            k.Body(Shape.Circle(0, -45, 7), Hex(0xC93D28), 2);
            k.Body(Shape.Twin(0, -10, 17, -8, 20, 4, 12, 16, 23, 28, 16, 45, 0, 48), Hex(0xE2472C));
            k.Fill(Shape.Box(0, 18, 8, 40, 3), Ink.Mix(Brown, .3f));
            foreach (int s in sides) k.Stroke(Shape.Svg("M10 8 Q5 15 10 22").Scale(s, 1), Ink, 3);
        }, 118);
        // The bow is outside Turned, so it keeps its own slant and lies across the tilted violin.
        k.Body(Shape.Limb(5, 44, -36, 0, 48), Cream, 1);
    }

    public static void Maracas(ArtKit k)
    {
        foreach (int s in sides)
        {
            SKColor c = s < 0 ? Green : Hex(0xFF6FA8);
            // The signs of s * 9 and s * 32 set the two apart and tip them opposite ways; inside
            // the block each is drawn upright around x 0.
            k.At(s * 9, 4, 112, () =>
            {
                k.Body(Shape.Limb(9, 0, 0, 0, 44), Tan, 2);
                SKPath head = Shape.Oval(0, -22, 19, 23);
                k.Body(head, c);
                k.Fill(Shape.Limb(7, -20, -20, 0, -15, 20, -20).Within(head), Sun);
            }, s * 32);
        }
    }

    public static void Harp(ArtKit k)
    {
        // The lower string ends, y 30, 24, 16 and 6, climb with the frame's slanting arm, which is
        // painted over them.
        k.Stroke(Shape.Svg("M-16 -20 V30 M-4 -18 V24 M8 -18 V16 M19 -20 V6"), Cream, 4);
        SKPath frame = Shape.Svg("M-30 40 L34 -10 M-30 40 V-32 M-30 -32 Q-14 -48 0 -26 Q14 -12 36 -34 V-10").Thick(13);
        k.Body(frame, Hex(0xE3589A), 4);
        k.Body(Shape.Box(-26, 42, 38, 12, 5), Hex(0xE3589A), 3);
        k.Ball(-30, -36, 9, Sun);
    }

    public static void Accordion(ArtKit k)
    {
        // Folds are 13 wide but only 10 apart, so each overlaps the one before. i % 2 * 8 makes
        // the odd ones 50 high instead of 58.
        for (int i = 0; i < 5; i++) k.Body(Shape.Box(i * 10 - 20, 0, 13, 58 - i % 2 * 8, 4), i % 2 == 0 ? White : Steel, 2);
        foreach (int s in sides) k.Body(Shape.Box(s * 36, 0, 26, 76, 8), Hex(0xE5304A), 4);
        for (int i = 0; i < 4; i++) { k.Fill(Shape.Box(38, i * 15 - 23, 13, 10, 2), White); k.Fill(Shape.Circle(-36, i * 15 - 23, 4.4f), Sun); }
    }

    public static void Bell(ArtKit k)
    {
        k.Ball(0, 38, 10, Brown);
        k.Body(Shape.Ring(0, -40, 9, 4), Sun.Shade(.1f), 1);
        k.Body(Shape.Svg("M0 -36 Q28 -34 28 0 Q29 18 43 26 Q46 36 38 36 H-38 Q-46 36 -43 26 Q-29 18 -28 0 Q-28 -34 0 -36Z"), Sun);
        k.Stroke(Shape.Svg("M-34 23 H34"), Sun.Shade(.3f), 4.5f);
        k.Shine(-13, -10, 5, 13, 8);
    }

    public static void Microphone(ArtKit k) => k.Turned(38, () =>
    {
        k.Body(Shape.Svg("M-14 -8 H14 L8 44 Q0 50 -8 44Z"), Blue, 4);
        k.Body(Shape.Circle(0, -25, 23), Steel, 4);
        // The grid is clipped to a circle of 20, not 23, so a plain rim of 3 stays round the head.
        k.Fill(Shape.Svg("M-30 -34 H30 M-30 -24 H30 M-10 -50 V0 M0 -50 V0 M10 -50 V0").Thick(2.6f)
            .Within(Shape.Circle(0, -25, 20)), Steel.Shade(.45f));
        k.Body(Shape.Box(0, -4, 36, 10, 4), Coal, 2);
    });

    public static void Headphones(ArtKit k)
    {
        SKColor c = Hex(0x22BFC4);
        k.Body(Shape.Svg("M-36 18 V-2 C-36 -48 36 -48 36 -2 V18").Thick(11), c, 3);
        foreach (int s in sides) { k.Body(Shape.Box(s * 36, 20, 24, 42, 11), c, 4); k.Body(Shape.Box(s * 23, 20, 13, 36, 6), Coal, 2); }
    }

    public static void Record(ArtKit k)
    {
        k.Body(Shape.Circle(0, 0, 46), Coal, 4);
        k.Stroke(Shape.Circle(0, 0, 36).Plus(Shape.Circle(0, 0, 28)), Coal.Tint(.25f), 2.6f);
        k.Stroke(Shape.Circle(0, 0, 29), Coal.Tint(.25f), 2.6f);
        k.Fill(Shape.Circle(0, 0, 19), Orange);
        k.Fill(Shape.Circle(0, 0, 4.5f), Cream);
    }

    public static void Metronome(ArtKit k)
    {
        k.Body(Shape.Poly(7, -14, -46, 14, -46, 33, 45, -33, 45), Hex(0xA8683C), 5);
        k.Fill(Shape.Poly(4, -9, -36, 9, -36, 20, 24, -20, 24), Cream);
        k.Body(Shape.Limb(5, 0, 24, 20, -42), Steel, 1);
        // The weight's corners average to (11, -9), next to the rod, which passes (10, -9); a rod
        // with another slant needs a new place for it.
        k.Body(Shape.Poly(2, 6, -18, 20, -14, 15, 0, 3, -4), Red, 2);
    }

    public static void Triangle(ArtKit k)
    {
        // The path has no closing Z: its ends at (22, 36) and (36, 26) leave the gap in the
        // corner.
        k.Body(Shape.Svg("M22 36 H-36 Q-42 36 -38 29 L-5 -30 Q0 -38 5 -30 L36 26").Thick(12), Steel, 4);
        k.Body(Shape.Limb(8, 10, 12, 46, -22), Grape, 2);
    }

    public static void Saxophone(ArtKit k)
    {
        k.Body(Shape.Svg("M-40 -40 H-22 Q-12 -40 -11 -28 L-6 20 Q-4 34 8 32 Q18 30 16 6").Thick(15), Hex(0xF59A23), 4);
        k.Body(Shape.Svg("M8 12 Q10 -4 4 -16 H44 Q28 0 25 20Z"), Hex(0xF59A23), 4);
        k.Body(Shape.Oval(24, -17, 21, 7), Hex(0xB45A12), 1);
        k.Body(Shape.Limb(9, -46, -40, -38, -40), Coal, 1);
        // y / 8f makes the keys follow the leaning tube: y -18, -2 and 14 give x -13.25, -11.25
        // and -9.25. Whole-number division would drop the fractions and space them unevenly.
        foreach (int y in new[] { -18, -2, 14 }) k.Ball(-11 + y / 8f, y, 6, Cream);
    }

    public static void Tambourine(ArtKit k)
    {
        k.Body(Shape.Circle(0, 0, 43), Hex(0x3FB968), 5);
        k.Body(Shape.Circle(0, -2, 32), Cream, 3);
        // Adding 30 puts the jingles at 30, 90 and so on to 330 degrees, which keeps the very top
        // and bottom free.
        for (int i = 0; i < 6; i++) k.Body(Shape.Circle(0, -41, 8).Turn(i * 60 + 30), Sun, 2);
        k.Fill(Shape.Star(0, -2, 16), Hex(0x3FB968));
    }

    public static void Flute(ArtKit k) => k.Turned(42, () =>
    {
        k.Body(Shape.Svg("M-9 -49 H9 V-30 H11 V38 L16 48 H-16 L-11 38 V-30 H-9Z"), Hex(0x8C5CF0), 4);
        k.Fill(Shape.Box(0, -31, 12, 6, 2), Ink);
        foreach (int y in new[] { -14, 0, 14, 28 }) k.Fill(Shape.Circle(0, y, 4.4f), Ink);
        k.Body(Shape.Box(0, -22, 26, 6, 3), Cream, 1);
    });

    public static void MusicNote(ArtKit k)
    {
        // Heads, stems and beam become one path, so a single Body call paints the note as one
        // piece. Each head is tilted about its own centre, given as Turn's last two arguments.
        SKPath note = Shape.Oval(-25, 30, 16, 12).Turn(-18, -25, 30).Plus(Shape.Oval(23, 22, 16, 12).Turn(-18, 23, 22))
            .Plus(Shape.Box(-14, -4, 9, 68, 3)).Plus(Shape.Box(34, -12, 9, 68, 3)).Plus(Shape.Poly(4, -18, -36, 39, -46, 39, -26, -18, -16));
        k.Body(note, Grape, 5);
    }

    public static void Amplifier(ArtKit k)
    {
        k.Body(Shape.Limb(8, -16, -38, 0, -50, 16, -38), Coal, 1);
        k.Body(Shape.Box(0, 4, 84, 82, 9), Hex(0xE8742C), 5);
        k.Fill(Shape.Box(0, 13, 68, 54, 6), Tan);
        k.Body(Shape.Circle(0, 13, 23), Coal, 3);
        k.Fill(Shape.Circle(0, 13, 10), Steel);
        foreach ((int x, SKColor c) in new[] { (-28, Cream), (-14, Cream), (0, Cream), (28, Lime) }) k.Fill(Shape.Circle(x, -25, 5), c);
    }
}
