/*
 * Paints figures with arms, armour or clothes for Cast, again in layers from back to front and
 * mirrored with s where both sides match. Team colours the parts that tell the players apart,
 * while skin, steel and dark cloth stay the same. Sumo and ninja take their faces from ArtKit; the
 * robot draws its own as lines on a screen, and the knight has one fixed mood.
 */
using Doravix.Engine;
using SkiaSharp;
using static Doravix.Engine.Palette;

namespace Doravix.Art;

public static partial class Cast
{
    /// <param name="raisesArm">The right arm points at the sky.</param>
    public static void Sumo(this ArtKit k, SKColor team, Mood mood = Mood.Angry, bool raisesArm = false)
    {
        SKColor skin = Hex(0xFFC59A);
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Blob(s * 10, 30, s * 30, 30, s * 32, 46, s * 10, 47), skin);
            // Only the arm on the picture's right can be raised, so those points need no s. Its
            // hand goes from 40,26 up to 41,-36.
            k.Body(raisesArm && s > 0 ? Shape.Limb(15, 29, 4, 46, -8, 41, -36) : Shape.Limb(15, s * 29, 2, s * 44, 8, s * 40, 26), skin);
        }
        k.Body(Shape.Twin(0, -12, 26, -8, 37, 14, 28, 36, 0, 40), skin);
        // Belt and apron have to follow the torso, which would cover them.
        k.Body(Shape.Box(0, 28, 62, 11, 5), team);
        k.Body(Shape.Poly(3, -9, 26, 9, 26, 7, 44, -7, 44), team);
        k.Stroke(Shape.Svg("M-20 9 Q-12 14 -5 9 M20 9 Q12 14 5 9"), skin.Shade(.4f), 2.4f);
        // The knot of hair goes before the head, and the hair two steps on lies over the head's
        // top, so the two join up.
        k.Body(Shape.Oval(0, -43, 9, 5.5f), Coal);
        k.Body(Shape.Twin(0, -40, 20, -35, 25, -17, 16, -1, 0, 1), skin);
        k.Fill(Shape.Twin(0, -41, 20, -36, 26, -20, 14, -29, 0, -30), Coal);
        k.Face(0, -17, 19, mood, lid: skin);
    }

    public static void Robot(this ArtKit k, SKColor team, Mood mood = Mood.Happy)
    {
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Box(s * 11, 42, 14, 10, 4), Coal);
            k.Body(Shape.Limb(7, s * 20, 18, s * 36, 20, s * 37, 32), Steel.Shade(.2f), 1);
            k.Body(Shape.Circle(s * 37, 33, 7), team);
            k.Body(Shape.Box(s * 37, -15, 10, 18, 4), team);
        }
        k.Body(Shape.Limb(4, 0, -36, 0, -43), Steel.Shade(.2f), 1);
        k.Ball(0, -45, 5.5f, Sun);
        k.Body(Shape.Box(0, 24, 42, 32, 9), Steel);
        k.Body(Shape.Heart(0, 25, 7), team, 1.5f);
        k.Body(Shape.Box(0, -15, 70, 45, 15), Steel);
        k.Fill(Shape.Box(0, -15, 56, 32, 10), Hex(0x2A2455));
        k.Fill(Shape.Poly(0, -24, -31, -10, -31, -20, 1, -28, 1, -28, -27), White.Alpha(.1f));
        SKColor light = Hex(0x7CF5E2);
        // Angry gets slanting strokes for eyes, while the other moods get arcs. The mouth is
        // chosen separately: Sad and Angry bend it up in the middle, to y -11 from ends at -5,
        // which makes a frown. Sad therefore has the arched eyes with a frown.
        string eyes = mood == Mood.Angry ? "M-18 -22 L-9 -18 M18 -22 L9 -18" : "M-18 -16 Q-13 -25 -8 -16 M18 -16 Q13 -25 8 -16";
        // The space before each mouth's M keeps it apart from the eyes' last number, as both parts
        // become one path.
        k.Stroke(Shape.Svg(eyes + (mood is Mood.Sad or Mood.Angry ? " M-7 -5 Q0 -11 7 -5" : " M-7 -9 Q0 -2 7 -9")), light, 4);
    }

    public static void Knight(this ArtKit k, SKColor team)
    {
        // The plume goes first, so that the helmet covers where it is fixed.
        k.Body(Shape.Blob(2, -38, -8, -50, -28, -46, -40, -24, -30, -26, -18, -30), team);
        k.Body(Shape.Twin(0, 10, 22, 12, 30, 30, 24, 45, 0, 46), team);
        k.Body(Shape.Twin(0, -42, 22, -37, 31, -14, 27, 14, 0, 20), Steel);
        k.Fill(Shape.Twin(0, -18, 20, -20, 25, -12, 20, -2, 0, 0), Ink);
        // The eyes lie in the dark slit drawn before them, and the nose guard comes after, to
        // stand in front.
        k.Eyes(0, -10, 18, Mood.Angry, 0, 0, Steel);
        k.Body(Shape.Box(0, -29, 6, 26, 3), Steel.Tint(.3f), 1);
        k.Stroke(Shape.Svg("M-9 7 V12 M0 8 V14 M9 7 V12"), Steel.Shade(.6f), 3);
        // The shield goes over body and helmet; cream, team and star are laid on it from the
        // outside in.
        k.Body(Shape.Svg("M12 14 Q27 14 30 9 Q33 14 47 14 Q49 38 30 48 Q11 38 12 14Z"), Cream);
        k.Body(Shape.Svg("M18 19 Q28 19 30 15 Q32 19 42 19 Q42 35 30 42 Q18 35 18 19Z"), team, 2);
        k.Fill(Shape.Star(30, 28, 8), Cream);
    }

    public static void Ninja(this ArtKit k, SKColor team, Mood mood = Mood.Angry)
    {
        // Both ends of the headband start behind the head, which is drawn later and hides the
        // knot.
        k.Body(Shape.Blob(30, -16, 46, -28, 49, -16, 36, -6), team);
        k.Body(Shape.Blob(30, -10, 48, -6, 44, 8, 32, 0), team.Shade(.1f));
        k.Body(Shape.Twin(0, 14, 22, 14, 30, 34, 22, 46, 0, 47), Coal);
        k.Body(Shape.Limb(5, -18, 22, 14, 40), team, 1);
        k.Body(Shape.Twin(0, -44, 28, -36, 37, -8, 26, 16, 0, 22), Coal);
        // Only this strip of skin is left open in the dark hood. The eyes use the same colour for
        // their lids, so a change here belongs there too.
        k.Body(Shape.Box(0, -4, 58, 21, 10), Hex(0xFFC59A), 2);
        k.Body(Shape.Limb(9, -34, -16, 0, -22, 34, -16), team, 2);
        k.Eyes(0, -4, 24, mood, 0, 0, Hex(0xFFC59A));
    }
}
