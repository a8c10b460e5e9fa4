/*
 * Draws the pictures of the mouse race in code: kitchen floor, cheese, saucer, mice, their young
 * and the cat's paws. Most are built from shapes around a middle at 0, 0, with y growing
 * downwards, and later shapes cover earlier ones, so the order of the calls is the order of the
 * layers. The mouse pictures all go through the Mouse extension method, which takes mood, step and
 * spread, and through the private helper of the same name, which names them. Paws have a drawing
 * routine of their own.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Topolini;

/// <summary>Seen from above: mice that run upwards, and paws that reach to the right.</summary>
internal static class MiceArt
{
    /// <summary>
    /// Has to match the length of furs: Paw uses its argument as an index there, so it takes 0 to 2
    /// and throws beyond.
    /// </summary>
    public const int Furs = 3;

    /// <summary>The paw's radius in art units, and where its middle is in its picture, from 0 to 1.</summary>
    public const float PawRadius = 96, PawWidth = 1100, PawMiddle = .84f;
    private static readonly SKColor[] furs = [Palette.Orange, Palette.Orange.Mix(Palette.Cream, .45f), Palette.Orange.Mix(Palette.Brown, .5f)];

    public static readonly Picture Cheese = Picture.Figure("mice/cheese", k => k.DrawCheese(), spins: true);
    public static readonly Picture Drop = Picture.Figure("mice/drop", k =>
        k.Body(Shape.Blob(0, -44, 24, 4, 18, 34, 0, 42, -18, 34, -24, 4), Palette.Aqua.Tint(.4f), gloss: .8f), spins: true);

    /// <summary>Somebody with four paws has been here, and two have their doors in the skirting boards.</summary>
    public static readonly Picture Kitchen = new("mice/kitchen", 1080, 1920, k =>
    {
        SKColor trace = Palette.Rose.Shade(.24f), rug = Palette.Rose.Mix(Palette.Lilac, .55f);
        // A round rug of plaits, one in the other.
        for (int i = 0; i < 40; i++) k.Fill(Shape.Limb(12, 0, -470, 0, -505).Turn(i * 9), Palette.Rose.Tint(.5f));
        // The rug's shadow: as large as the outermost ring but 10 lower, so only a thin crescent
        // shows. It also covers the inner ends of the plaits, which begin at 470.
        k.Fill(Shape.Circle(0, 10, 476), Palette.Rose.Shade(.2f));
        // Goes from the largest ring to the smallest, 476 down to 80, as each disc covers the
        // middle of the one before. The other way round only the last would be seen.
        for (int i = 0; i < 7; i++) k.Fill(Shape.Circle(0, 0, 476 - i * 66), i % 2 == 0 ? rug : rug.Tint(.13f));
        for (int i = 0; i < 9; i++)
        {
            // Nine prints from bottom left to top right, 26 to the left and right in turn: the
            // first at -456, 560, the middle one at -26, 0, the last at 404, -560. Dividing by 8
            // makes the last one end the path exactly.
            float along = i / 8f, x = -430 + along * 860 + (i % 2 == 0 ? -26 : 26), y = 560 - along * 1120;
            k.At(x, y, 100, () =>
            {
                k.Fill(Shape.Oval(0, 12, 22, 18), trace);
                foreach ((float toeX, float toeY) in new[] { (-24f, -8f), (-9f, -21f), (9f, -21f), (24f, -8f) }) k.Fill(Shape.Oval(toeX, toeY, 8, 10), trace);
            }, 38);
        }
        // Draws one end of the room twice, the second time turned by 180 degrees, so both players
        // get the same skirting board and door.
        foreach (int end in new[] { 0, 180 })
            k.At(0, 0, 100, () =>
            {
                k.Fill(Shape.Box(0, 944, 1080, 60, 0), Palette.Rose.Shade(.2f));
                k.Fill(Shape.Box(0, 950, 1080, 60, 0), Palette.Cream);
                k.Fill(Shape.Box(0, 924, 1080, 7, 0), Palette.White);
                // The frame is 268 wide and the dark opening drawn over it 240, which leaves a rim
                // of 14 on either side.
                k.Fill(Shape.Box(0, 962, 268, 210, 104), Palette.Cream.Shade(.14f));
                k.Fill(Shape.Box(0, 968, 240, 194, 94), Palette.Plum.Shade(.35f));
            }, end);
    });

    /// <summary>Waits at home for the cheese.</summary>
    public static Picture Baby(Giocatore side, Mood mood) => Picture.Figure($"mice/baby-{side}-{mood}", k =>
    {
        // The same mix as in Mouse; change both together, or the young no longer match their
        // parents.
        SKColor fur = side == Giocatore.ROSSO ? Palette.Steel : Palette.Tan.Mix(Palette.Brown, .45f);
        k.Body(Shape.Twin(0, 6, 22, 12, 27, 44, 0, 47), side.ToColor());
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Circle(s * 28, -24, 18), fur, 3);
            k.Fill(Shape.Circle(s * 28, -24, 11), Palette.Pink);
        }
        k.Body(Shape.Twin(0, -32, 24, -26, 33, 0, 20, 20, 0, 24), fur);
        k.Eyes(0, -6, 28, mood, 0, 0, fur);
        k.Body(Shape.Circle(0, 10, 6), Palette.Pink, 2);
    });

    /// <summary>A saucer for a side's points.</summary>
    public static readonly Picture Saucer = new("mice/saucer", 100, 100, k =>
    {
        k.Shadow(Shape.Circle(0, 0, 47), 3, .25f);
        k.Body(Shape.Circle(0, 0, 48), Palette.Paper.Tint(.4f), 4);
        k.Stroke(Shape.Circle(0, 0, 35), Palette.Rose.Mix(Palette.Paper, .4f), 4);
        k.Fill(Shape.Circle(0, 0, 33), Palette.White);
    }, overhang: 12);

    /// <summary>
    /// Filled once, with Happy and Shocked as the only moods. Run looks its picture up without a
    /// fallback, so any other mood throws until it is added here.
    /// </summary>
    private static readonly Dictionary<(Giocatore Side, Mood Mood, bool IsLeft), Picture> strides = (
        from side in Enum.GetValues<Giocatore>() from mood in new[] { Mood.Happy, Mood.Shocked } from isLeft in new[] { false, true } select (side, mood, isLeft))
        .ToDictionary(look => look, look => Mouse(look.side, $"run-{look.mood}-{look.isLeft}", k => k.Mouse(look.side, look.mood, look.isLeft ? -1 : 1)));

    /// <param name="spread">With its toes apart and the claws out.</param>
    public static Picture Paw(int fur, bool spread) => new($"mice/paw-{fur}-{spread}", PawWidth, 300, k => DrawPaw(k, furs[fur], spread), overhang: 20);

    public static Picture Look(Giocatore side, Mood mood) => Mouse(side, $"{mood}", k => k.Mouse(side, mood));
    public static Picture Run(Giocatore side, Mood mood, bool isLeft) => strides[(side, mood, isLeft)];

    /// <summary>With its mouth full.</summary>
    public static Picture Munch(Giocatore side) => Mouse(side, "munch", k =>
    {
        // The cheese goes first, so that the muzzle drawn after it overlaps its edge.
        k.At(0, -52, 44, k.DrawCheese);
        k.Mouse(side, Mood.Joy);
    });

    public static Picture Flat(Giocatore side) => Mouse(side, "flat", k =>
    {
        k.Canvas.Save();
        // Stretched more across than along, the mouse looks squashed. Save and Restore keep the
        // scale from reaching whatever is drawn next.
        k.Canvas.Scale(1.5f, 1.12f);
        k.Mouse(side, Mood.Dizzy, spread: true);
        k.Canvas.Restore();
    });

    public static void DrawCheese(this ArtKit k)
    {
        k.Body(Shape.Poly(9, -42, 20, 34, -34, 44, 26), Palette.Sun.Tint(.25f), 3);
        k.Body(Shape.Poly(6, -43, 14, 44, 16, 44, 36, -42, 36), Palette.Sun, 5);
        foreach ((float x, float y, float r) in new[] { (-14f, 26f, 6f), (14f, 23f, 5f), (30f, 29f, 4f), (12f, 0f, 7f), (28f, -10f, 5f), (-8f, 10f, 3.5f) })
            k.Fill(Shape.Oval(x, y, r, r * .85f), Palette.Sun.Shade(.28f));
    }

    /// <summary>Red has grey fur and a tuft, blue brown fur and a woolly cap.</summary>
    /// <param name="stride">-1 and 1 are the two steps of a run.</param>
    public static void Mouse(this ArtKit k, Giocatore side, Mood mood, float stride = 0, bool spread = false)
    {
        bool isRed = side == Giocatore.ROSSO;
        SKColor team = side.ToColor(), fur = isRed ? Palette.Steel : Palette.Tan.Mix(Palette.Brown, .45f), skin = Palette.Pink.Tint(.15f);
        // The tail comes before the body, which hides its root. Its bend swings with the step: x
        // is -18 at -1, -6 at rest and 6 at 1.
        k.Body(Shape.Limb(5, 0, 34, stride * 12 - 6, 46, 8, 52, 2, 62), skin, 1);
        foreach (int s in new[] { -1, 1 })
        {
            // Paws move crosswise. At stride 1 the right front paw goes up to -21 and the right
            // hind one back to 37, while the left ones go to -3 and 19; at 0 both sides are level.
            float step = s * stride * 9, wide = spread ? 9 : 0;
            k.Body(Shape.Oval(s * (20 + wide), -12 - step, 6, 8), skin, 1);
            k.Body(Shape.Oval(s * (24 + wide), 28 + step, 7, 10), skin, 1);
        }
        k.Body(Shape.Twin(0, -24, 17, -18, 27, 8, 23, 30, 0, 38), fur);
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Limb(7, s * 10, 8, s * 11, -14), team, 1);
        k.Body(Shape.Twin(0, 0, 20, 2, 27, 14, 22, 31, 0, 39), team);
        k.Body(Shape.Box(isRed ? 0 : 8, 22, 17, 13, 3), team.Tint(.3f), 2);
        foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Circle(s * 10, 6, 3.6f), Palette.Sun);
        foreach (int s in new[] { -1, 1 })
        {
            k.Body(Shape.Circle(s * 21, -20, 13), fur, 3);
            k.Fill(Shape.Circle(s * 21, -20, 8), skin);
        }
        // Drawn after the ears, so the head covers their inner edges and they seem to grow from
        // behind it.
        k.Body(Shape.Twin(0, -51, 8, -47, 20, -28, 17, -12, 0, -7), fur);
        if (isRed) k.Body(Shape.Limb(5, 0, -12, -5, -4).Plus(Shape.Limb(5, 0, -12, 5, -3)), fur.Shade(.25f), 1);
        else
        {
            k.Body(Shape.Twin(0, -21, 11, -18, 14, -9, 8, -3, 0, -2), team, 3);
            k.Body(Shape.Circle(0, -8, 4.5f), Palette.White, 1);
        }
        k.Eyes(0, -31, 17, mood, 0, -.3f, fur);
        k.Fill(Shape.Circle(0, -49, 4.5f), Palette.Pink.Mix(Palette.Red, .25f));
    }

    /// <summary>Its arm is long enough for any reach. No single contour could hold it, so it has one of its own.</summary>
    private static void DrawPaw(ArtKit k, SKColor fur, bool spread)
    {
        // The picture is centred on 0, so the paw's middle lies at .34 * 1100 = 374. Whoever
        // places a paw by PawMiddle relies on this.
        float middle = (PawMiddle - .5f) * PawWidth, apart = spread ? 1.25f : 1;
        // The arm starts 60 beyond the picture's left edge, so its rounded end stays out of sight
        // and it seems to come from outside.
        SKPath arm = Shape.Box(new SKRect(-PawWidth / 2 - 60, -62, middle, 62), 40).Plus(Shape.Oval(middle, 0, PawRadius, PawRadius * .98f));
        // The middle toe is at 452, 0; the outer ones sit 14 further back at 54 to either side, or
        // 67.5 when spread.
        foreach (int i in new[] { -1, 0, 1 })
        {
            (float x, float y) = (middle + 78 - MathF.Abs(i) * 14, i * 54 * apart);
            if (spread)
            {
                // A claw begins 20 from the toe's middle and ends at 66, while the toe reaches 42.
                // The fur is painted after the loop and covers the base, so 24 stick out.
                SKPath claw = Shape.Poly(3, x + 20, y - 12, x + 66, y + i * 6, x + 20, y + 12);
                k.Stroke(claw, Palette.Ink, 15);
                k.Fill(claw, Palette.Cream);
            }
            // Joined into one path, arm and toes get a single outline; stroked one by one, they
            // would show lines where they overlap.
            arm = arm.Plus(Shape.Oval(x, y, 42, 34));
        }
        k.Stroke(arm, Palette.Ink, 17);
        k.Body(arm, fur, 16);
        // The stripes start at 80 from the middle line, outside the arm's half width of 62, and
        // are cut off at its contour.
        k.Inside(arm, () =>
        {
            for (int i = 0; i < 6; i++)
                foreach (int s in new[] { -1, 1 }) k.Fill(Shape.Poly(6, -PawWidth / 2 + 90 + i * 130, s * 80,
                    -PawWidth / 2 + 150 + i * 130, s * 80, -PawWidth / 2 + 125 + i * 130, s * 14), fur.Shade(.25f));
        });
        // The lines run at 27, halfway between toes 54 apart, and take the same factor, so they
        // stay in the gaps when the toes spread.
        foreach (int s in new[] { -1, 1 }) k.Stroke(Shape.Limb(1, middle + 44, s * 27 * apart, middle + 92, s * 30 * apart), fur.Shade(.45f), 7);
    }

    /// <summary>
    /// Puts the side into the name, so callers add only what tells their own pictures apart, such
    /// as run-Happy-True.
    /// </summary>
    private static Picture Mouse(Giocatore side, string name, Action<ArtKit> draw) => Picture.Figure($"mice/{side}-{name}", draw, spins: true);
}
