/*
 * Draws faces whose parts are all sized from one width, so they scale as a whole. Face calls Eyes,
 * which calls Eye twice, then adds cheeks and Mouth. In Eye and Mouth the mood picks either a
 * single inked line or an open shape; the lines are paths around the origin, scaled and then moved
 * into place. Open shapes are inked first and filled over, which leaves the outer half of the
 * contour.
 */
using SkiaSharp;

namespace Doravix.Engine;

public sealed partial class ArtKit
{
    private static readonly SKColor mouthColor = Palette.Hex(0x8E1F45), tongueColor = Palette.Hex(0xFF7B8A);

    /// <summary>Two eyes, a mouth and cheeks: w is the distance between the eyes' centres. Look is where the pupils go, from -1 to 1.</summary>
    public void Face(float x, float y, float w, Mood mood = Mood.Happy, float lookX = 0, float lookY = 0, bool mouth = true, SKColor? lid = null)
    {
        Eyes(x, y, w, mood, lookX, lookY, lid);
        // Without a mouth the cheeks are left out too.
        if (!mouth) return;
        SKColor blush = Palette.Pink.Mix(Palette.Red, .35f).Alpha(.5f);
        Fill(Shape.Oval(x - w * .92f, y + w * .48f, w * .2f, w * .13f), blush);
        Fill(Shape.Oval(x + w * .92f, y + w * .48f, w * .2f, w * .13f), blush);
        Mouth(x, y + w * .62f, w * .62f, mood);
    }

    /// <summary>
    /// Each pupil is shifted .2 towards the other eye, so a straight look converges slightly and a
    /// full sideways look reaches 1.2 in one eye.
    /// </summary>
    public void Eyes(float x, float y, float w, Mood mood = Mood.Happy, float lookX = 0, float lookY = 0, SKColor? lid = null)
    {
        Eye(x - w / 2, y, w * .4f, mood, lookX + .2f, lookY, -1, lid);
        Eye(x + w / 2, y, w * .4f, mood, lookX - .2f, lookY, 1, lid);
    }

    /// <summary>One eye, for animals seen from the side. Side says which way a frown slopes; lid is the colour of the skin around it.</summary>
    public void Eye(float x, float y, float r, Mood mood = Mood.Happy, float lookX = 0, float lookY = 0, int side = 1, SKColor? lid = null)
    {
        string? closed = mood switch
        {
            Mood.Joy => "M-.8 .4 Q0 -.85 .8 .4",
            Mood.Sleepy => "M-.8 -.1 Q0 .65 .8 -.1",
            Mood.Dizzy => "M-.6 -.6 L.6 .6 M.6 -.6 L-.6 .6",
            _ => null,
        };
        // A closed eye ends here, so look, side and lid have no effect on it.
        if (closed is not null)
        {
            Stroke(Shape.Svg(closed).Scale(r).Move(x, y), Palette.Ink, r * .4f);
            return;
        }
        SKPath eye = Shape.Oval(x, y, r, r * 1.14f);
        Stroke(eye, Palette.Ink, r * .3f);
        Fill(eye, Palette.White);
        Inside(eye, () =>
        {
            // With r = 50 a full look to the side moves the pupil 16; its radius of 33 then still
            // ends just inside the eye. Anything beyond is cut off by the clip.
            Pupil(x + lookX * r * .32f, y + lookY * r * .36f + r * .06f, r * (mood == Mood.Shocked ? .42f : .66f));
            if (mood is Mood.Angry or Mood.Sad or Mood.Cheeky) Lid(x, y, r, mood, side, lid ?? Palette.Steel);
        });
    }

    /// <summary>
    /// Joy gets the wide open shape, and a mood with neither a line nor that shape gets the oval.
    /// </summary>
    public void Mouth(float x, float y, float w, Mood mood)
    {
        string? line = mood switch
        {
            Mood.Happy => "M-1 -.3 Q0 .75 1 -.3",
            Mood.Cheeky => "M-1 .1 Q.2 .65 1 -.5",
            Mood.Angry => "M-1 .3 Q0 -.4 1 .3",
            Mood.Sad => "M-.8 .4 Q0 -.5 .8 .4",
            Mood.Sleepy => "M-.4 0 Q0 .35 .4 0",
            Mood.Dizzy => "M-1 0 Q-.5 -.6 0 0 T1 0",
            _ => null,
        };
        if (line is not null)
        {
            Stroke(Shape.Svg(line).Scale(w / 2).Move(x, y), Palette.Ink, w * .15f);
            return;
        }
        SKPath open = mood == Mood.Joy
            ? Shape.Svg("M-1 -.45 Q0 -.25 1 -.45 Q1 .95 0 .95 Q-1 .95 -1 -.45Z").Scale(w / 2).Move(x, y)
            : Shape.Oval(x, y + w * .1f, w * .27f, w * .34f);
        Stroke(open, Palette.Ink, w * .16f);
        Fill(open, mouthColor);
        // Cut to the mouth, because the tongue hangs below it: at w = 100 it reaches y + 70, the
        // oval mouth y + 44.
        Fill(Shape.Oval(x, y + w * .46f, w * .34f, w * .24f).Within(open), tongueColor);
    }

    /// <summary>
    /// The highlights sit at the same offsets in both eyes, as if lit from one side.
    /// </summary>
    private void Pupil(float x, float y, float r)
    {
        Fill(Shape.Oval(x, y, r, r * 1.1f), Palette.Ink);
        Fill(Shape.Circle(x - r * .3f, y - r * .42f, r * .36f), Palette.White);
        Fill(Shape.Circle(x + r * .32f, y + r * .42f, r * .16f), Palette.White.Alpha(.8f));
    }

    /// <summary>Lids make the mood; a sly look raises one of them.</summary>
    private void Lid(float x, float y, float r, Mood mood, int side, SKColor skin)
    {
        (float edge, float tilt) = mood switch
        {
            Mood.Angry => (-.15f, 22f),
            Mood.Sad => (-.3f, -22f),
            _ => (side < 0 ? -.2f : -.72f, 6f),
        };
        // The box is centred 1.5 r above its lower edge, so edge says where the lid ends: -.15 is
        // .15 r above the eye's centre. Side mirrors the slope, and the eye's clip trims the rest.
        SKPath cover = Shape.Box(x, y + (edge - 1.5f) * r, r * 4, r * 3, 0).Turn(tilt * -side, x, y);
        Fill(cover, skin.Shade(.12f));
        Stroke(cover, Palette.Ink, r * .26f);
    }
}
