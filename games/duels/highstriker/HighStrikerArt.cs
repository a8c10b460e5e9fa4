/*
 * Draws the pictures of the fair from shapes in code. The tower, its numbers and the ride share
 * one scale, in which ToArt turns a score into a height; HighStrikerTemplate uses the same
 * constants to place lamps and capsules, so that they meet the painted marks. Pictures that depend
 * on a side or a mood come from methods, and the others are made once as static fields. Sector and
 * Mallet hold shapes that are used more than once.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.HammerHit;

internal static class HighStrikerArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 100;

    /// <summary>World units: the board, and the way of the capsule on it.</summary>
    public const float TowerWidth = 3, TowerHeight = 12.6f, Travel = 10.4f;
    /// <summary>From the tower's middle to its slot and to its lamps.</summary>
    public const float SlotPlace = -.35f, LampPlace = -1.18f;
    /// <summary>
    /// The first is in world units, like the places above, and the second in the units of the
    /// dial's own picture.
    /// </summary>
    private const float NumberPlace = .72f, DialRadius = 78;
    private static readonly SKColor board = Palette.Cream, frame = Palette.Grape;

    /// <summary>
    /// The figure is 1260 high and is scaled by 1 / 12.6, which gives 100: the sizes inside are art
    /// units again. The board of 296 by 1256 thus nearly fills the picture of 300 by 1260.
    /// </summary>
    public static readonly Picture Tower = new("striker/tower", TowerWidth * Unit, TowerHeight * Unit, k => k.Figure(0, 0, TowerHeight * Unit, () =>
    {
        k.Canvas.Scale(1 / TowerHeight);
        k.Body(Shape.Box(0, 0, 296, 1256, 46), frame, 12);
        SKPath face = Shape.Box(0, 0, 250, 1206, 28);
        k.Fill(face, board);
        k.Inside(face, () =>
        {
            // Better and better, up to the bell.
            for (int i = 0; i < 10; i++)
            {
                // The middle of a band of ten points. With a best of 100, the first band is 5
                // points, at 468 below the tower's middle, and the last is 95, as far above it.
                float y = ToArt(i * 10 + 5);
                // Ten points are 104 units, and one more lets the bands overlap without a gap. The
                // orange grows by .055 a band, and the two bands from 80 on stand out.
                k.Fill(Shape.Box(0, y, 260, Travel * 10 + 1, 0), i < 8 ? board.Mix(Palette.Orange, i * .055f) : i == 8 ? Palette.Orange.Tint(.25f) : Palette.Sun);
            }
        });
        // Longer than the way of 1040 by 45 at each end, so that the slot goes on past the lowest
        // and the highest score.
        k.Fill(Shape.Box(SlotPlace * Unit, 0, 46, 1130, 23), frame.Shade(.45f));
        k.Fill(Shape.Box(SlotPlace * Unit - 15, 0, 8, 1100, 4), frame.Shade(.15f));
    }, line: .4f), overhang: 60);

    /// <summary>Every ten points, and every two: for those who look closer.</summary>
    public static readonly Picture BigNumbers = Numbers("big", 10, 46), SmallNumbers = Numbers("small", 2, 16);

    public static readonly Picture Lamp = Picture.Figure("striker/lamp", k => k.Body(Shape.Circle(0, 0, 44), Palette.White, 8, gloss: .7f), spins: true);
    public static readonly Picture Halo = new("striker/halo", 100, 100, k => k.Glow(0, 0, 50, Palette.Sun, .9f));

    public static readonly Picture Bell = Picture.Figure("striker/bell", k =>
    {
        k.Body(Shape.Circle(0, 32, 10), Palette.Orange, 3);
        k.Body(Shape.Svg("M0 -40 C26 -40 30 -14 32 6 Q34 20 46 28 H-46 Q-34 20 -32 6 C-30 -14 -26 -40 0 -40Z"), Palette.Sun, 6, gloss: .8f);
        k.Fill(Shape.Box(0, 14, 66, 5, 2), Palette.Orange.Shade(.1f));
        k.Body(Shape.Circle(0, -42, 7), Palette.Orange, 2);
    }, spins: true);

    /// <summary>
    /// Three coils, 13 apart, lie under the plate. The plate is drawn after them and covers the top
    /// of the spring.
    /// </summary>
    public static readonly Picture Pad = Picture.Figure("striker/pad", k =>
    {
        for (int i = 0; i < 3; i++) k.Body(Shape.Box(0, 34 - i * 13, 52, 11, 5.5f), Palette.Steel, 3);
        k.Body(Shape.Box(0, -10, 92, 26, 12), Palette.Orange, 5);
        k.Fill(Shape.Oval(0, -17, 30, 4), Palette.White.Alpha(.5f));
    });

    /// <summary>Lies with its head to the right; the middle of the left edge is in its owner's fist.</summary>
    public static Picture Hammer(Giocatore side) => Picture.Figure($"striker/hammer-{side}", k =>
    {
        // The handle begins at -49, right at the picture's left edge. HighStrikerTemplate sets its
        // pivot there, so the hammer turns about its grip.
        k.Body(Shape.Box(-8, 0, 82, 10, 5), Palette.Brown, 3);
        k.Body(Shape.Box(-38, 0, 24, 13, 6), side.ToColor(), 3);
        k.Body(Shape.Box(27, 0, 40, 70, 10), Palette.Tan, 6);
        // The bands of the side's colour sit at 27 above and below, just inside the head's edges
        // at 35.
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Box(27, s * 27, 46, 14, 6), side.ToColor(), 3);
        k.Fill(Shape.Limb(3, 17, -12, 17, 12), Palette.Brown.Alpha(.5f));
    }, spins: true);

    /// <summary>A capsule with a face that rides up the tower.</summary>
    public static Picture Pill(Giocatore side, Mood mood) => Picture.Figure($"striker/pill-{side}-{mood}", k =>
    {
        SKColor c = side.ToColor();
        // A corner radius of half the width makes both ends round.
        SKPath all = Shape.Box(0, 0, 66, 94, 33);
        k.Body(all, c, 6);
        // The cream begins at 20, where the line drawn next hides the seam.
        k.Inside(all, () => k.Fill(Shape.Box(0, 40, 90, 40, 0), Palette.Cream));
        k.Stroke(Shape.Limb(.1f, -32, 20, 32, 20), c.Shade(.4f), 2.5f);
        k.Fill(Shape.Oval(-15, -34, 9, 5).Turn(-28, -15, -34), Palette.White.Alpha(.75f));
        k.Face(0, -8, 27, mood, 0, -.8f, lid: c);
    });

    /// <summary>Where the pendulum swings: the nearer to the golden middle, the better.</summary>
    public static readonly Picture Dial = Picture.Figure("striker/dial", k =>
    {
        // The box begins at the circle's middle, so only the lower half is left; the strip then
        // closes it at the top. HighStrikerTemplate hangs the pendulum at this middle, 40 above
        // that of the picture.
        SKPath half = Shape.Circle(0, -40, DialRadius).Within(Shape.Box(0, 22, 200, 124, 0)).Plus(Shape.Box(0, -42, DialRadius * 2, 12, 6));
        k.Body(half, frame, 5);
        // From wide to narrow, because each slice is painted over the one before. The other order
        // would leave only the widest to be seen.
        foreach ((float wide, SKColor color) in new[] { (90f, board), (36f, Palette.Orange.Tint(.4f)), (16f, Palette.Orange), (5f, Palette.Sun) })
            k.Fill(Sector(wide), color);
    });

    /// <summary>Hangs down from the middle of its upper edge.</summary>
    public static readonly Picture Pendulum = Picture.Figure("striker/pendulum", k =>
    {
        // The rod starts at -46, which is .96 of the picture's height from below: the pivot that
        // HighStrikerTemplate gives it. Move one and the other has to follow.
        k.Body(Shape.Limb(6, 0, -46, 0, 26), Palette.Steel, 2);
        k.Body(Shape.Circle(0, -46, 7), Palette.Orange, 2);
        k.Body(Shape.Circle(0, 30, 17), Palette.Green, 5, gloss: .6f);
        k.Fill(Shape.Star(0, 30, 10), Palette.White);
    }, spins: true);

    public static readonly Picture Button = Picture.Figure("striker/button", k =>
    {
        k.Body(Shape.Circle(0, 0, 47), Palette.Green, 9);
        k.Stroke(Shape.Circle(0, -4, 37), Palette.Green.Tint(.45f), 3);
        k.Figure(0, -4, 58, () => Mallet(k, Palette.White), -40);
    });

    /// <summary>A prize ticket, for the best hit.</summary>
    public static readonly Picture Ticket = Picture.Figure("striker/ticket", k =>
    {
        SKPath paper = Shape.Box(0, 0, 98, 58, 7).Minus(Shape.Circle(-49, 0, 8)).Minus(Shape.Circle(49, 0, 8));
        k.Body(paper, Palette.Cream, 3);
        k.Stroke(Shape.Box(0, 0, 74, 46, 4), Palette.Tan, 2);
    }, spins: true);

    public static readonly Picture Stroke = Picture.Figure("striker/stroke", k => Mallet(k, Palette.White), turn: -40, spins: true);

    /// <summary>Coloured bulbs on a string.</summary>
    public static readonly Picture Garland = new("striker/garland", 1200, 160, k =>
    {
        SKColor[] colors = [Palette.Sun, Palette.Pink, Palette.Aqua, Palette.Lime];
        k.Stroke(Shape.Svg("M-600 -70 Q-300 90 0 -40 Q300 90 600 -70"), Palette.Ink.Alpha(.6f), 5);
        for (int i = 0; i < 15; i++)
        {
            // Puts a bulb on the string drawn above, 16 below the line. The string's bend lies
            // halfway between the middle and the end, so t is simply the distance from the middle
            // over 600, and both halves mirror each other. The bulbs run from -570 to about 570.
            float x = -570 + i * 81.4f, t = MathF.Abs(x) / 600, y = (1 - t) * (1 - t) * -40 + 2 * t * (1 - t) * 90 + t * t * -70 + 16;
            k.Glow(x, y, 46, colors[i % 4], .5f);
            k.Figure(x, y, 40, () => k.Body(Shape.Circle(0, 0, 40), colors[i % 4], 8, gloss: .8f), line: 8);
        }
    }, 60);

    public static void Header(ArtKit k)
    {
        // Drawn from back to front: the hammer comes last and lies over the rest.
        k.At(34, 32, 70, () => Pad.Draw(k));
        k.Burst(34, -30, 34, Palette.Sun);
        k.At(34, -32, 54, () => Bell.Draw(k));
        k.At(34, 6, 52, () => Pill(Giocatore.BLU, Mood.Joy).Draw(k));
        k.At(-34, 4, 100, () => Hammer(Giocatore.ROSSO).Draw(k));
    }

    /// <summary>Where a score lies on the tower's picture.</summary>
    private static float ToArt(float score) => Travel * Unit * (.5f - score / StrikerScore.Best);

    /// <summary>
    /// As large as the tower's picture, so it can lie on the tower without an offset.
    /// </summary>
    private static Picture Numbers(string name, int step, float size) => new($"striker/{name}-numbers", TowerWidth * Unit, TowerHeight * Unit, k =>
    {
        for (int score = 0; score <= StrikerScore.Best; score += step)
        {
            float y = ToArt(score);
            k.Fill(Shape.Box(SlotPlace * Unit + 38, y, 18, size * .12f, 0), Palette.Ink.Alpha(.7f));
            // Tens are written larger. Among the small numbers that makes every fifth one stand
            // out; among the big ones it holds for all.
            k.Text($"{score}", NumberPlace * Unit, y, size * (score % 10 == 0 ? 1.15f : 1), Palette.Ink, bold: true);
        }
    });

    /// <summary>A slice of the dial, so many degrees to each side.</summary>
    private static SKPath Sector(float degrees)
    {
        // The corners lie at 200, well outside the dial, and the circle cuts them off. At 90
        // degrees the shape is the whole lower half; at 5 it is a wedge that is 17 wide to each
        // side at its corners. The radius less 8 leaves a rim of the frame.
        float angle = degrees * MathF.PI / 180, x = MathF.Sin(angle) * 200, y = MathF.Cos(angle) * 200;
        return Shape.Poly(0, 0, -40, x, -40 + y, x, 200, -x, 200, -x, -40 + y).Within(Shape.Circle(0, -40, DialRadius - 8));
    }

    private static void Mallet(ArtKit k, SKColor color)
    {
        k.Body(Shape.Box(-10, 0, 76, 13, 6), color, 3);
        k.Body(Shape.Box(28, 0, 36, 70, 10), color, 5);
    }
}
