/*
 * Draws the pictures of the penalty game in code: stadium, goal, ball, boots, octopus keeper and
 * crab fans. The large scenes take their sizes from PenaltiesPitch, multiplied by Unit, so they
 * match the places in the world. Heights grow upwards there and downwards here, hence the minus
 * signs. The pictures that depend on a side or mood are made by methods, which put these into the
 * name.
 */
using Doravix.Engine;
using SkiaSharp;
using static Harrowmint.Doravix.Rigori.PenaltiesPitch;

namespace Harrowmint.Doravix.Rigori;

/// <summary>A stadium at night: a dark crowd, a bright goal, and an octopus in it.</summary>
internal static class PenaltiesArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 60;
    /// <summary>
    /// 1320 by 2040 art units.
    /// </summary>
    private const float W = 22 * Unit, H = 34 * Unit;
    private static readonly SKColor turf = Palette.Felt;

    public static readonly Picture Stadium = new("penalties/stadium", W, H, DrawStadium);
    /// <summary>
    /// One world unit more than the goal each way, 852 by 444, which leaves 30 around the mouth for
    /// the posts.
    /// </summary>
    public static readonly Picture Goal = new("penalties/goal", (GoalHalfWidth * 2 + 1) * Unit, (Bar - GoalLine + 1) * Unit, DrawGoal, overhang: 20);
    public static readonly Picture Ball = Picture.Figure("penalties/ball", k => k.Football(), spins: true);
    public static readonly Picture Shadow = new("penalties/shadow", 100, 100, k => k.Shadow(Shape.Oval(0, 0, 40, 18), 8, .6f), overhang: 20);
    public static readonly Picture Button = Picture.Figure("penalties/button", k =>
    {
        k.Body(Shape.Circle(0, 0, 47), Palette.White, 9);
        k.Fill(Shape.Poly(5, 0, -26, 27, 2, 11, 2, 11, 24, -11, 24, -11, 2, -27, 2), Palette.Ink);
    }, spins: true);

    /// <summary>
    /// The name holds each value that changes the drawing, so no two different drawings share one.
    /// Another parameter would have to go into it as well.
    /// </summary>
    public static Picture Octopus(Giocatore side, Mood mood) => Picture.Figure($"penalties/octopus-{side}-{mood}", k => k.Octopus(side.ToColor(), mood));
    public static Picture Fan(Giocatore side, Mood mood) => Picture.Figure($"penalties/fan-{side}-{mood}", k => k.Crab(side.ToColor(), mood));
    public static Picture Reaching(Giocatore side) => Picture.Figure($"penalties/reaching-{side}", k => k.Octopus(side.ToColor(), Mood.Joy, reaches: true));
    public static Picture Boot(Giocatore side) => Picture.Figure($"penalties/boot-{side}", k => k.Boot(side.ToColor()), spins: true);

    public static void Header(ArtKit k)
    {
        k.Figure(30, -6, 112, () => k.Octopus(Palette.Blue, Mood.Shocked, reaches: true));
        k.Figure(-56, 22, 76, () => k.Boot(Palette.Red), -24);
        // Drawn last, so that the ball lies over octopus and boot.
        k.Figure(-16, -4, 46, () =>
        {
            k.Football();
            k.Eyes(0, -2, 36, Mood.Shocked, -.8f, .5f);
        });
    }

    private static void DrawStadium(ArtKit k)
    {
        // The far edge of the grass: -5.2 * 60 + 40 = -272. Crowd, boards, stripes and chalk are
        // all placed from it.
        float line = -GoalLine * Unit + 40;
        // The crowd: nobody in it looks at anybody.
        for (int row = 0; row < 6; row++)
        {
            float y = line - 330 + row * 52;
            for (int i = -13; i <= 13; i++)
            {
                // A fixed pattern instead of chance, so each drawing comes out the same: i = 0 in
                // row 1 gives 5 % 4 = 1, the lighter plum. Math.Abs is needed because a remainder
                // may be negative.
                SKColor coat = (Math.Abs(i * 7 + row * 5) % 4) switch { 0 => Palette.Plum, 1 => Palette.Plum.Tint(.12f), 2 => Palette.Plum.Shade(.12f),
                    _ => Palette.Slate.Shade(.2f) };
                // Odd rows shift by half a place. Places reach to 728 on both sides, past the edge
                // at 660, so the shift opens no gap.
                float x = i * 56 + row % 2 * 28;
                k.Fill(Shape.Circle(x, y, 19).Plus(Shape.Box(x, y + 42, 52, 52, 18)), coat);
            }
        }
        k.Fill(Shape.Box(0, line - 14, W, 46, 0), Palette.Night.Shade(.25f));
        for (int i = -6; i <= 6; i++) k.Fill(Shape.Box(i * 130, line - 14, 76, 16, 6), Palette.Sun.Alpha(.35f));
        var grass = new SKRect(-W / 2, line, W / 2, H / 2);
        k.Fill(Shape.Box(grass, 0), turf);
        // Mown stripes grow towards the eye.
        for (float y = line, height = 34; y < H / 2; y += height * 2, height *= 1.35f) k.Fill(Shape.Box(new SKRect(-W / 2, y, W / 2, y + height), 0), turf.Tint(.09f));
        k.Glow(0, -Spot * Unit - 160, 620, Palette.Mint, .3f);
        SKColor chalk = Palette.White.Alpha(.75f);
        k.Stroke(Shape.Svg($"M{-W / 2} {line + 6} H{W / 2}"), chalk, 7);
        k.Stroke(Shape.Svg($"M{-7.6f * Unit} {line + 6} L{-10.5f * Unit} {-2.4f * -Unit} H{10.5f * Unit} L{7.6f * Unit} {line + 6}"), chalk, 7);
        // The ball waits at 456, so this mark at 548 lies near its foot, 99 below its middle.
        k.Fill(Shape.Oval(0, -Spot * Unit + 92, 52, 17), chalk);
    }

    private static void DrawGoal(ArtKit k)
    {
        const float x = GoalHalfWidth * Unit, y = (Bar - GoalLine) * Unit / 2;
        SKPath mouth = Shape.Box(0, 0, x * 2, y * 2, 0);
        k.Fill(mouth, Palette.Night.Alpha(.35f));
        k.Inside(mouth, () =>
        {
            // Net lines slant by 45 degrees both ways. They start a full goal width beyond the
            // middle on either side, so that slanted ones fill the corners too, and Inside cuts
            // off the rest.
            for (float i = -x * 2; i < x * 2; i += 40)
            {
                foreach (int s in new[] { -1, 1 }) k.Stroke(Shape.Svg($"M{i} {-y} L{i + s * y * 2} {y}"), Palette.White.Alpha(.3f), 3.5f);
            }
        });
        // Three sides only: the goal has no bar on the ground.
        k.Figure(0, 0, 800, () => k.At(0, 0, 12.5f, () => k.Body(Shape.Svg($"M{-x} {y} V{-y} H{x} V{y}").Thick(24), Palette.White, 7)), line: 1);
    }
}
