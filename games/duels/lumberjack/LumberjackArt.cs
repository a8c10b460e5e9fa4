/*
 * Draws the pictures of the chopping duel: tree parts, chips, birds, score board, background and
 * the two lumberjacks. Fixed pictures are static fields, while Look and Chop make one for a given
 * side. Log and branch go through Part, which turns world sizes into art units. Y grows downwards
 * and later shapes cover earlier ones, so the order of the drawing calls matters.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Lumberjack;

internal static class LumberjackArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 100;
    /// <summary>
    /// Part uses LogHeight for both pictures: the log gets 210 by 160 art units, the branch 260 by
    /// 160.
    /// </summary>
    public const float LogWidth = 2.1f, LogHeight = 1.6f, BranchLength = 2.6f;
    private const float LogLine = 2.2f;
    /// <summary>
    /// Static fields are set in textual order, so these colours stay above the pictures whose
    /// drawings read them.
    /// </summary>
    private static readonly SKColor bark = Palette.Brown, leaf = Palette.Green;

    public static readonly Picture Log = Part("log", LogWidth, DrawLog);

    /// <summary>A branch to the right, whose left end lies behind the trunk.</summary>
    public static readonly Picture Branch = Part("branch", BranchLength, Bough);
    public static readonly Picture Chip = Picture.Figure("lumberjack/chip", k => k.Body(Shape.Poly(6, -44, -18, 36, -26, 44, 10, -20, 26), Palette.Tan, 6), spins: true);
    public static readonly Picture Chick = Picture.Figure("lumberjack/chick", k => k.Chick());

    /// <summary>What the points stand on: a slice of the tree.</summary>
    public static readonly Picture Board = new("lumberjack/board", 260, 110, k => k.Figure(0, 0, 260, () =>
    {
        k.Body(Shape.Box(0, 0, 96, 40, 14), bark);
        // Smaller than the bark under it, so a rim of (96 - 86) / 2 = 5 stays visible at each end.
        k.Fill(Shape.Box(0, -1, 86, 31, 10), Palette.Cream);
    }), overhang: 30);

    public static readonly Picture Meadow = new("lumberjack/meadow", 2000, 700, k =>
    {
        // The paler hills come first, so that the near meadow covers their feet.
        k.Fill(Shape.Oval(-480, 350, 760, 690).Plus(Shape.Oval(520, 350, 820, 670)), Palette.Meadow.Tint(.18f));
        k.Fill(Shape.Oval(0, 420, 1550, 730), Palette.Meadow);
    }, overhang: 500);

    /// <summary>A far wood, tone on tone.</summary>
    public static readonly Picture Firs = new("lumberjack/firs", 2000, 500, k =>
    {
        for (int i = 0; i < 13; i++)
        {
            // The product is taken before the remainder, so the heights run 250, 347, 284 and so
            // on: uneven, yet the same each time. The 13 firs stand from -870 to 870.
            float x = -870 + i * 145, high = 250 + i * 97 % 160;
            for (int part = 0; part < 3; part++)
            {
                // Each tier starts .28 of the height above the last but is .45 high, so it
                // overlaps the tip below. With a height of 250 the feet are at 200, 130 and 60,
                // over a lower edge at 250.
                float y = 250 - high * (.2f + part * .28f), half = 78 - part * 17;
                k.Fill(Shape.Poly(14, x - half, y, x, y - high * .45f, x + half, y), Palette.White);
            }
        }
    }, overhang: 60);

    /// <summary>Where a finger chops: an arrow to the left.</summary>
    public static readonly Picture Pad = new("lumberjack/pad", 100, 100, k =>
    {
        k.Fill(Shape.Circle(0, 0, 48), Palette.White.Alpha(.35f));
        k.Stroke(Shape.Svg("M11 -22 L-15 0 L11 22"), Palette.White, 13);
    });

    /// <summary>
    /// The name holds both side and mood, as either changes the drawing; the stance needs no place
    /// in it, since it follows from the mood.
    /// </summary>
    public static Picture Look(Giocatore side, Mood mood) =>
        Picture.Figure($"lumberjack/{side}-{mood}", k => k.Lumberjack(side, mood, mood == Mood.Dizzy ? Stance.Startled : Stance.Ready));
    public static Picture Chop(Giocatore side) => Picture.Figure($"lumberjack/{side}-chops", k => k.Lumberjack(side, Mood.Angry, Stance.Struck));

    /// <summary>In a checked shirt: red with a woollen cap, blue with a beret. A fright leaves the axe hanging in the air.</summary>
    public static void Lumberjack(this ArtKit k, Giocatore side, Mood mood, Stance stance)
    {
        SKColor team = side.ToColor(), stripe = team.Shade(.28f).Alpha(.45f);
        bool isRed = side == Giocatore.ROSSO, isStartled = stance == Stance.Startled;
        // The loose axe is drawn before the person and so lies behind; Person then gets null, or
        // there would be a second axe in the hands.
        if (isStartled) k.At(-46, -22, 100, k.Axe, -24);
        k.Person(team, mood, stance, isStartled ? null : k.Axe, Hat, isRed ? Palette.Orange.Mix(Palette.Brown, .3f) : Palette.Brown.Shade(.2f), () =>
        {
            // Both sets of stripes are see-through, so where they cross the colour covers 1 - .55
            // * .55, about .7, instead of .45, and makes the checks.
            foreach (float x in new[] { -20f, 0, 20 }) k.Fill(Shape.Box(x, 12, 5, 50, 0), stripe);
            foreach (float y in new[] { 14f, 26 }) k.Fill(Shape.Box(0, y, 70, 4, 0), stripe);
        });

        void Hat()
        {
            if (isRed)
            {
                k.Body(Shape.Twin(0, -50, 16, -48, 24, -32, 0, -30), team, 4);
                // The cream band goes over the cap's lower edge, so it has to follow the cap.
                k.Body(Shape.Box(0, -32, 52, 10, 5), Palette.Cream, 2);
                return;
            }
            // The stalk comes before the beret, which hides its foot; its top at -52 stands out
            // above the beret's -48.
            k.Body(Shape.Limb(4, -4, -46, -2, -52), team, 1);
            k.Body(Shape.Blob(-34, -37, -18, -48, 8, -48, 26, -37, 22, -30, -24, -30), team, 4);
        }
    }

    public static void DrawLog(this ArtKit k)
    {
        k.Body(Shape.Box(0, 0, 94, 72, 9), bark, 4);
        // Each groove is a start and a length downwards, leaning by 1: the first goes from (-31,
        // -18) to (-30, 6). They must stay inside the box, which reaches 47 to the sides and 36 up
        // and down.
        foreach ((float x, float y, float length) in new[] { (-31f, -18f, 24f), (-14f, 4f, 18f), (6f, -22f, 16f), (20f, 2f, 20f), (34f, -12f, 14f), (-33f, 18f, 6f) })
            k.Fill(Shape.Limb(4, x, y, x + 1, y + length), bark.Shade(.22f));
        k.Fill(Shape.Limb(4, -22, -24, -22, -14), bark.Tint(.2f));
    }

    public static void Bough(this ArtKit k)
    {
        k.Body(Shape.Limb(10, -46, 4, 6, 0, 20, -4), bark, 2);
        // The circles are joined into one shape, so that Body draws a single crown, over the right
        // end of the bough.
        SKPath leaves = Shape.Circle(8, -6, 15).Plus(Shape.Circle(26, -11, 17)).Plus(Shape.Circle(34, 6, 14)).Plus(Shape.Circle(16, 9, 13));
        k.Body(leaves, leaf, 4);
        foreach ((float x, float y) in new[] { (8f, -8f), (26f, -14f), (33f, 4f) }) k.Stroke(Shape.Svg("M-6 0 Q0 -6 6 0").Move(x, y), leaf.Shade(.25f), 2.4f);
    }

    /// <summary>A figure whose width is that of a thing in the world.</summary>
    private static Picture Part(string name, float width, Action<ArtKit> draw) =>
        new($"lumberjack/{name}", width * Unit, LogHeight * Unit, k => k.Figure(0, 0, width * Unit, () => draw(k), line: LogLine, spins: true), overhang: 40);
}
