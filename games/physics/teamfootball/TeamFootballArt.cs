/*
 * Paints the pictures of the football match from shapes in code. Meadow, EggSkin, Shadow and
 * Feather are fixed, while Front, Side, Back and Hatchling make a picture from their arguments.
 * The helpers paint in layers, later calls over earlier ones, so their order counts: body, strip,
 * cap; hedge, field, nests. The field's measures are those of TeamFootballPitch times Unit, so the
 * painting fits the colliders that the template builds from the same numbers.
 */
using Doravix.Engine;
using SkiaSharp;
using static Harrowmint.Doravix.Calcio.TeamFootballPitch;

namespace Harrowmint.Doravix.Calcio;

/// <summary>A mown meadow between hedges, with a nest at each end, and the flocks.</summary>
internal static class TeamFootballArt
{
    /// <summary>Art units in one world unit: the meadow is drawn for a screen 1080 wide.</summary>
    public const float Unit = 48;
    /// <summary>
    /// Half sizes, measured from the middle of the field: Width is 10.2 * 48 = 489.6, Height 864
    /// and Goal 240. Depth and Round are full lengths.
    /// </summary>
    private const float Width = HalfWidth * Unit, Height = HalfHeight * Unit, Goal = GoalHalfWidth * Unit, Depth = GoalDepth * Unit, Round = Corner * Unit;
    private static readonly SKColor grass = Palette.Felt.Tint(.06f), hedge = Palette.Felt.Shade(.42f), straw = Palette.Tan, shell = Palette.Cream, chalk = Palette.White.Alpha(.6f);
    /// <summary>
    /// Back paints this outline itself; DrawPlayer only cuts the strip to it, over a chick that is
    /// already there.
    /// </summary>
    private static readonly SKPath chest = Shape.Twin(0, -38, 26, -30, 38, 4, 27, 34, 0, 40);

    public static readonly Picture Meadow = new("teamfootball/meadow", View.X * Unit, View.Y * Unit, DrawMeadow);
    /// <summary>
    /// Twice as wide as high because it goes round a sphere: 400 units are the full turn, 200 the
    /// way from pole to pole.
    /// </summary>
    public static readonly Picture EggSkin = new("teamfootball/egg", 400, 200, DrawSkin);
    public static readonly Picture Shadow = new("teamfootball/shadow", 100, 50, k => k.Shadow(Shape.Oval(0, 0, 40, 17), 4, .45f), overhang: 16);
    public static readonly Picture Feather = Picture.Figure("teamfootball/feather", k => k.Fill(Shape.Twin(0, -46, 15, -18, 13, 20, 0, 46), Palette.White), spins: true);

    /// <summary>
    /// The name carries side, mood and keeper, so that no two different drawings share one. A new
    /// argument that changes the drawing belongs in it too.
    /// </summary>
    public static Picture Front(Giocatore side, Mood mood, bool keeps) => Picture.Figure($"teamfootball/front-{side}-{mood}-{keeps}", k =>
    {
        DrawPlayer(k, side, mood);
        if (keeps) DrawCap(k, 0);
    });

    public static Picture Side(Giocatore side, bool keeps) => Picture.Figure($"teamfootball/side-{side}-{keeps}", k =>
    {
        SKColor c = side.ToColor();
        k.Body(Shape.Limb(5, -6, 36, -10, 46).Plus(Shape.Limb(5, 8, 36, 12, 46)), Palette.Orange, 1);
        k.Body(Shape.Limb(7, 2, -34, -4, -42, -12, -42).Plus(Shape.Limb(7, 2, -34, 2, -44, -4, -48)), c, 2);
        k.Body(Shape.Blob(-30, 2, -48, -8, -44, 14, -28, 24), c.Shade(.1f));
        k.Body(Shape.Blob(4, -38, 30, -28, 36, 2, 24, 34, -8, 40, -34, 24, -34, -6, -20, -32), c);
        k.Fill(Shape.Oval(14, 26, 14, 10), c.Tint(.5f));
        k.Body(Shape.Blob(-22, 2, 4, 0, 2, 18, -14, 24, -26, 14), c.Shade(.12f), 3);
        k.Eye(18, -10, 11, Mood.Happy, .8f, 0, 1, c);
        k.Body(Shape.Poly(3, 33, -9, 50, 0, 32, 7), Palette.Orange);
        // Repeats the outline of the body above, since the strip is cut to it. Change both
        // together, or the strip sticks out or falls short.
        DrawStrip(k, side, Shape.Blob(4, -38, 30, -28, 36, 2, 24, 34, -8, 40, -34, 24, -34, -6, -20, -32));
        if (keeps) DrawCap(k, 8);
    });

    public static Picture Back(Giocatore side, bool keeps) => Picture.Figure($"teamfootball/back-{side}-{keeps}", k =>
    {
        SKColor c = side.ToColor();
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Limb(5, s * 10, 36, s * 12, 46), Palette.Orange, 1);
        foreach (int s in new[] { -1, 1 }) k.Body(Shape.Blob(s * 32, -4, s * 46, 2, s * 44, 14, s * 30, 18), c.Shade(.08f));
        k.Body(chest, c);
        k.Body(Shape.Limb(7, 0, -34, -2, -42, -8, -45).Plus(Shape.Limb(7, 0, -34, 4, -42, 9, -43)), c, 2);
        k.Body(Shape.Twin(0, 14, 12, 18, 15, 30, 0, 38), c.Tint(.3f), 3);
        DrawStrip(k, side, chest);
        if (keeps) DrawCap(k, 0);
    });

    /// <summary>Somebody in the lower half of an egg.</summary>
    public static Picture Hatchling(Giocatore side) => Picture.Figure($"teamfootball/hatchling-{side}", k => DrawHatchling(k, side.ToColor()));

    public static void DrawHatchling(ArtKit k, SKColor team)
    {
        k.At(0, -14, 84, () => k.Chick(team, Mood.Shocked));
        // The shell comes after the chick and so hides its lower part; the zigzag is the broken
        // edge.
        k.Body(Shape.Poly(3, -44, 6, -30, 16, -18, 4, -4, 16, 10, 4, 24, 16, 44, 4, 38, 32, 18, 46, -18, 46, -38, 32), shell, 6);
        k.Fill(Shape.Circle(-20, 32, 4).Plus(Shape.Circle(6, 36, 3)).Plus(Shape.Circle(24, 26, 4)), Palette.Tan.Shade(.2f));
    }

    public static void DrawEgg(ArtKit k)
    {
        k.Ball(0, 0, 46, shell, .6f);
        foreach ((float x, float y, float r) in ((float, float, float)[])[(-22, 8, 8), (12, -18, 6), (20, 18, 9), (-6, 30, 5), (-14, -26, 5), (34, -4, 5)])
            k.Fill(Shape.Circle(x, y, r), Palette.Tan.Shade(.22f));
    }

    public static void DrawPlayer(ArtKit k, Giocatore side, Mood mood = Mood.Happy)
    {
        k.Chick(side.ToColor(), mood);
        DrawStrip(k, side, chest);
    }

    /// <summary>Red's flock wears scarves, Blue's has sweatbands.</summary>
    private static void DrawStrip(ArtKit k, Giocatore side, SKPath body)
    {
        (float top, float height) = side == Giocatore.ROSSO ? (13, 10) : (-33, 9);
        // Drawn 120 wide and then cut to the body, so one box serves each view. The scarf covers y
        // 13 to 23, the sweatband -33 to -24; y grows downwards here.
        k.Body(Shape.Box(new SKRect(-60, top, 60, top + height), 0).Within(body), Palette.Cream, 3);
        if (side == Giocatore.ROSSO) k.Body(Shape.Blob(-24, 18, -12, 18, -10, 36, -21, 38), Palette.Cream, 3);
    }

    /// <summary>Keepers wear a nest.</summary>
    private static void DrawCap(ArtKit k, float x)
    {
        k.Body(Shape.Twin(0, -44, 20, -42, 30, -32, 24, -25, 0, -23).Move(x, 0), straw.Shade(.12f), 4);
        k.Stroke(Shape.Svg("M-18 -36 L-4 -30 M-6 -40 L8 -31 M8 -39 L20 -33").Move(x, 0), straw.Shade(.4f), 2.5f);
    }

    private static void DrawMeadow(ArtKit k)
    {
        var all = new SKRect(-View.X * Unit / 2, -View.Y * Unit / 2, View.X * Unit / 2, View.Y * Unit / 2);
        k.Fill(Shape.Box(all, 0), hedge);
        DrawHedge(k, all);
        SKPath field = Shape.Box(new SKRect(-Width, -Height, Width, Height), Round);
        // The dark rim goes down before the grass, which then covers the part of it that lies
        // within the field.
        k.Fill(field.Thick(30), hedge.Shade(.25f));
        k.Fill(field, grass);
        k.Inside(field, () =>
        {
            // Light stripes of 108 alternate with bare grass of 108. The field is 1728 high, which
            // is 8 * 216, so the pattern ends evenly with a bare stripe.
            for (float y = -Height; y < Height; y += 216) k.Fill(Shape.Box(new SKRect(-Width, y, Width, y + 108), 0), grass.Tint(.12f));
            k.Fill(Shape.Box(0, 0, Width * 2, 10, 0), chalk);
            k.Stroke(Shape.Circle(0, 0, 170), chalk, 10);
            // The box is centred on the goal line and 330 high, but only its inner half, 165,
            // falls within the field.
            foreach (int s in new[] { -1, 1 }) k.Stroke(Shape.Box(0, s * Height, Goal * 2 + 150, 330, 30), chalk, 10);
        });
        DrawNest(k, Palette.Red);
        // DrawNest knows only the lower goal, so blue's upper one is the same drawing on the
        // opposite side.
        k.Opposite(0, 0, () => DrawNest(k, Palette.Blue));
    }

    private static void DrawHedge(ArtKit k, SKRect all)
    {
        // A fixed seed repeats the same hedge at each drawing. One more random call inside the
        // loop would shift all leaves after it.
        var random = new Random(4);
        for (int i = 0; i < 520; i++)
        {
            float x = all.Left + random.NextSingle() * all.Width, y = all.Top + random.NextSingle() * all.Height;
            // Leaves well inside the field would be painted over anyway. The margin of 60 keeps
            // those at the edge, where the field covers just a part of them.
            if (MathF.Abs(x) < Width - 60 && MathF.Abs(y) < Height - 60) continue;
            k.Fill(Shape.Circle(x, y, 16 + random.Next(12)), hedge.Tint(random.NextSingle() * .14f));
            // Tested after the skip, so a flower grows only on a leaf that was drawn: 48 at most,
            // for i = 0, 11, 22 up to 517.
            if (i % 11 != 0) continue;
            for (int petal = 0; petal < 5; petal++) k.Fill(Shape.Circle(0, -8, 5.5f).Turn(petal * 72).Move(x, y), Palette.Cream.Alpha(.85f));
            k.Fill(Shape.Circle(x, y, 4.5f), Palette.Orange);
        }
    }

    /// <summary>The lower goal: a nest in the hedge between two painted eggs.</summary>
    private static void DrawNest(ArtKit k, SKColor team)
    {
        SKPath nest = Shape.Box(new SKRect(-Goal, Height - 12, Goal, Height + Depth), 40);
        k.Stroke(nest, Palette.Ink, 46);
        // Narrower than the ink below it by 12, which leaves a dark line of 6 on either side of
        // the straw.
        k.Stroke(nest, straw.Shade(.14f), 34);
        k.Fill(nest, straw.Shade(.45f));
        var random = new Random(9);
        for (int i = 0; i < 90; i++)
        {
            float x = (random.NextSingle() * 2 - 1) * Goal, y = Height + random.NextSingle() * Depth, turn = random.Next(180);
            k.Stroke(Shape.Svg("M-24 0 Q0 -7 24 0").Turn(turn).Move(x, y), straw.Shade(random.NextSingle() * .35f), 6);
        }
        // Opens the nest towards the field: the strip from 840 to 864 hides the rim that the
        // strokes left at 852. The goal line follows on top.
        k.Fill(Shape.Box(new SKRect(-Goal, Height - 24, Goal, Height), 0), grass.Shade(.1f));
        k.Fill(Shape.Box(0, Height, Goal * 2, 12, 0), Palette.White);
        foreach (int s in new[] { -1, 1 })
            k.Figure(s * Goal, Height + 2, 92, () =>
            {
                SKPath egg = Shape.Twin(0, -46, 24, -30, 35, 8, 25, 36, 0, 44);
                k.Body(egg, team, 7, .5f);
                k.Fill(Shape.Box(0, 6, 90, 13, 0).Within(egg), Palette.Cream);
            });
    }

    /// <summary>Freckles all over an egg, unrolled.</summary>
    private static void DrawSkin(ArtKit k)
    {
        k.Fill(Shape.Box(0, 0, 402, 202, 0), shell);
        const int count = 26;
        // The golden angle, about 2.4 radians. Turning by it from one freckle to the next spreads
        // them evenly without visible rows.
        float golden = MathF.PI * (3 - MathF.Sqrt(5));
        for (int i = 0; i < count; i++)
        {
            // y is the height on a unit sphere, x the turn wrapped into -200 to 200, r one of five
            // sizes from 7 to 13.4. For i = 1, y is about .885, x about -47 and r 10.2.
            float y = 1 - 2 * (i + .5f) / count, x = i * golden % MathF.Tau / MathF.Tau * 400 - 200, r = 7 + i * 7 % 5 * 1.6f;
            // Towards the poles the picture is drawn together.
            float wide = r / MathF.Max(MathF.Sqrt(1 - y * y), .3f);
            // Drawn three times, a full turn apart, so that a freckle cut by the left or right
            // edge goes on at the other and no seam shows.
            foreach (int turn in new[] { -400, 0, 400 }) k.Fill(Shape.Oval(x + turn, MathF.Asin(y) / MathF.PI * 200, wide, r), Palette.Tan.Shade(.25f));
        }
    }
}
