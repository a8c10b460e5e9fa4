/*
 * Draws the pictures of the saber game from shapes in code. The fields hold pictures that have one
 * form, while the methods that return a Picture make one for a side, a mood or a fruit and put
 * that choice into its name. Most of those hand the work to the ArtKit extension methods further
 * down, which paint in coordinates around a middle of 0, later shapes over earlier ones. Skin and
 * Flesh keep the colours of a fruit alike wherever it is drawn.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Duell;

internal static class SabersArt
{
    private static readonly SKColor steel = Palette.Steel.Tint(.45f);
    /// <summary>
    /// Both sides' sabers share this one path. An SKPath can be altered in place, so a change made
    /// while drawing would show in later sabers too.
    /// </summary>
    private static readonly SKPath blade = Shape.Svg("M-3.2 26 C-6 6 -14 -18 15 -51 C13 -32 11 -12 3.4 26Z");

    public static readonly Picture Saw = Picture.Figure("sabers/spark", k => k.Fill(Shape.Star(0, 0, 46, .3f, 4, 1), Palette.Sun.Tint(.4f)), spins: true);
    public static readonly Picture Drop = Picture.Figure("sabers/drop", k => k.Fill(Shape.Circle(0, 0, 40), Palette.White), spins: true);

    /// <summary>The air behind a blade.</summary>
    public static readonly Picture Trail = new("sabers/trail", 100, 100, k => k.Fill(Shape.Svg("M2 22 Q-2 -14 14 -50 Q48 -34 46 2 Q26 12 2 22Z"), Palette.White.Alpha(.4f)));
    public static readonly Picture Slash = new("sabers/slash", 100, 100, k => k.Fill(Shape.Svg("M0 -50 Q4 0 0 50 Q-4 0 0 -50Z"), Palette.White), overhang: 2);
    public static readonly Picture Shadow = new("sabers/shadow", 100, 100, k => k.Fill(Shape.Oval(0, 0, 45, 40), Palette.Ink.Alpha(.3f)));

    /// <summary>The end of an old trunk.</summary>
    public static readonly Picture Block = new("sabers/block", 640, 640, k =>
    {
        // The dark disc lies 26 lower and is painted first, so it shows as the side of the trunk.
        // It reaches 26 + 300 = 326, past half the picture's 640, and needs the overhang.
        k.Fill(Shape.Circle(0, 26, 300), Palette.Brown.Shade(.35f));
        k.Fill(Shape.Circle(0, 0, 300), Palette.Brown);
        k.Fill(Shape.Circle(0, 0, 274), Palette.Tan.Shade(.1f));
        // Wider rings are shifted further: the one of 232 by about 7 and -4.6, the one of 40 by
        // 1.2 and -.8. The widest ends near 239, well inside the face of 274.
        foreach (float r in new[] { 232f, 186, 138, 88, 40 }) k.Stroke(Shape.Oval(r * .03f, -r * .02f, r, r * .96f), Palette.Brown.Alpha(.28f), 7);
        k.Stroke(Shape.Svg("M-150 92 L-40 -40 M60 150 L170 30 M-190 -60 L-110 -150"), Palette.Brown.Shade(.2f).Alpha(.4f), 9);
    }, overhang: 30);

    /// <summary>A sheet of paper for the points, weighed down by a stone in its owner's colour.</summary>
    public static Picture Sheet(Giocatore side) => new($"sabers/sheet {side}", 190, 220, k => k.Figure(0, 0, 200, () =>
    {
        k.Body(Shape.Box(0, 0, 82, 96, 5), Palette.Cream, 2);
        // The two bars come after the paper and hide its ends: the paper stops at -48 and 48, the
        // bars cover -51 to -39 and 41 to 51.
        k.Body(Shape.Box(0, -45, 90, 12, 5), side.ToColor(), 3);
        k.Body(Shape.Box(0, 46, 90, 10, 5), Palette.Brown, 3);
    }), overhang: 30);

    /// <summary>
    /// Makes the picture; the call inside goes to the extension method of the same name, which does
    /// the painting.
    /// </summary>
    public static Picture Saber(Giocatore side) => Picture.Figure($"sabers/saber {side}", k => k.Saber(side), spins: true);
    public static Picture Anvil(Mood mood) => Picture.Figure($"sabers/anvil {mood}", k => k.DrawAnvil(mood));
    public static Picture Bomb(Mood mood) => Picture.Figure($"sabers/bomb {mood}", k => k.Bomb(mood));
    public static Picture Disguise(FruitType fruit, Mood mood) => Picture.Figure($"sabers/disguise {fruit} {mood}", k => k.DrawDisguise(fruit, mood));
    public static Picture Whole(FruitType fruit) => Picture.Figure($"sabers/{fruit}", k => k.Fruit(fruit), spins: true);
    public static Picture Half(FruitType fruit) => Picture.Figure($"sabers/half {fruit}", k => k.FruitHalf(fruit), spins: true);

    /// <summary>
    /// The last arm serves Pomegrenate, and would also serve a fruit added to the enum later,
    /// without any error. Flesh does the same.
    /// </summary>
    public static SKColor Skin(FruitType fruit) => fruit switch
    {
        FruitType.Orange => Palette.Orange,
        FruitType.Watermelon => Palette.Hex(0x4DB35B),
        _ => Palette.Grape.Shade(.12f),
    };

    public static SKColor Flesh(FruitType fruit) => fruit switch
    {
        FruitType.Orange => Palette.Hex(0xFFB84A),
        FruitType.Watermelon => Palette.Hex(0xFF7F96),
        _ => Palette.Hex(0xD64C9E),
    };

    /// <summary>
    /// The blade goes first, so that the guard and the grip cover its lower end.
    /// </summary>
    public static void Saber(this ArtKit k, Giocatore side)
    {
        SKColor team = side.ToColor();
        k.Body(blade, steel, 0);
        k.Fill(Shape.Svg("M-.5 22 C-3 4 -8 -16 11 -42 C2 -20 2 0 1.6 22Z"), Palette.White.Alpha(.75f));
        k.Body(Shape.Limb(1.8f, 7, 27, 13, 30), Palette.Sun, .5f);
        k.Body(Shape.Svg("M11 29 L15 28 Q22 34 21 45 L16 42 L13 46 L10 41 L6 43 Q8 35 11 29Z"), team, 1.5f);
        k.Body(Shape.Limb(6.4f, 0, 28, 1, 46), team, 1.5f);
        // Three bands across the grip, at 33, 38 and 43; the grip runs from 28 to 46.
        for (int i = 0; i < 3; i++) k.Fill(Shape.Box(.5f, 33 + i * 5, 6.4f, 1.6f, .6f), team.Shade(.35f));
        // The guards differ in shape, so the sides can be told apart by more than colour.
        if (side == Giocatore.ROSSO) k.Body(Shape.Oval(0, 26, 9, 2.8f), Palette.Sun, 1);
        else k.Body(Shape.Limb(4, -9, 22, -5, 26.5f, 5, 26.5f, 9, 22), Palette.Sun, 1);
    }

    public static void Fruit(this ArtKit k, FruitType fruit)
    {
        SKColor skin = Skin(fruit);
        // The crown is painted before the ball, which then covers its lower edge.
        if (fruit == FruitType.Pomegrenate) k.Body(Shape.Poly(2, -13, -34, -16, -50, -6, -43, 0, -51, 6, -43, 16, -50, 13, -34), skin.Shade(.1f), 2);
        SKPath ball = Shape.Circle(0, 0, 43);
        k.Body(ball, skin);
        if (fruit == FruitType.Watermelon)
            k.Inside(ball, () =>
            {
                // Each stripe is bent by its middle point. For i = 2 it starts at 8, is pulled
                // towards 72 and gets to 40 halfway down, just inside the radius of 43; for i = 0
                // it is straight. Inside keeps the ends, at 44, from showing beyond the ball.
                for (int i = -2; i <= 2; i++) k.Stroke(Shape.Svg($"M{i * 4} -44 Q{i * 36} 0 {i * 4} 44"), skin.Shade(.45f), 6);
            });
        if (fruit != FruitType.Orange) return;
        foreach ((float x, float y) in new[] { (-24f, 16f), (20f, 22f), (-6f, 32f), (28f, -6f), (-30f, -8f), (8f, -30f) }) k.Fill(Shape.Circle(x, y, 2), skin.Shade(.25f));
        k.Body(Shape.Svg("M0 -36 Q8 -56 30 -50 Q22 -34 0 -36Z"), Palette.Green, 2);
    }

    /// <summary>The half above a level cut, seen into. Its middle is that of the box.</summary>
    public static void FruitHalf(this ArtKit k, FruitType fruit)
    {
        SKColor flesh = Flesh(fruit);
        // The box begins at 70 - 50 = 20, the height of the circle's middle, so what is left is
        // the upper half.
        SKPath Dome(float r) => Shape.Circle(0, 20, r).Minus(Shape.Box(0, 70, 120, 100, 0));
        // Each dome covers the middle of the one before, which leaves a rim of 6 in the skin's
        // colour and one of 4 in cream.
        k.Body(Dome(43), Skin(fruit));
        k.Fill(Dome(37), Palette.Cream);
        k.Fill(Dome(33), flesh);
        if (fruit == FruitType.Orange)
        {
            // Each strip stands on the dome's middle at (0, 20) and is turned about it. At 36 long
            // it crosses the flesh of 33 and ends within the cream of 37.
            foreach (int degrees in new[] { -60, -30, 0, 30, 60 }) k.Fill(Shape.Box(0, 2, 2.6f, 36, 1).Turn(degrees, 0, 20), Palette.Cream);
            return;
        }
        // Only watermelon and pomegrenate get here, since the orange has returned.
        SKColor seed = fruit == FruitType.Watermelon ? Palette.Ink : flesh.Tint(.5f);
        foreach ((float x, float y) in new[] { (-20f, 12f), (-7f, 10f), (7f, 10f), (20f, 12f), (-13f, 0f), (0f, -4f), (13f, 0f) })
            k.Fill(Shape.Oval(x, y, fruit == FruitType.Watermelon ? 2.2f : 4.2f, 3.8f), seed);
    }

    public static void DrawDisguise(this ArtKit k, FruitType fruit, Mood mood)
    {
        k.Body(Shape.Limb(4.5f, 14, -30, 22, -44, 34, -40), Palette.Tan, 1);
        k.Fill(Shape.Star(37, -39, 13, .5f, 8, 1), Palette.Orange);
        k.Fill(Shape.Star(37, -39, 7, .5f, 8, 1), Palette.Cream);
        // Uses the drawing of the real fruit at a size of 84, so a change to Fruit changes its
        // disguise as well. It also covers the lower end of the limb painted before it.
        k.Figure(-3, 6, 84, () => k.Fruit(fruit));
        k.Face(-3, 7, 30, mood, .2f, -.2f, lid: Skin(fruit));
    }

    public static void DrawAnvil(this ArtKit k, Mood mood = Mood.Sleepy)
    {
        SKColor iron = Palette.Coal.Tint(.14f);
        k.Body(Shape.Poly(5, -30, 42, -22, 20, 22, 20, 30, 42), iron.Shade(.12f));
        // The middle block spans -3 to 23 and so overlaps the foot, which begins at 20, and the
        // top, which ends at 8. No gap shows between them.
        k.Body(Shape.Box(0, 10, 30, 26, 3), iron.Shade(.2f));
        k.Body(Shape.Svg("M-24 -26 H44 V-4 Q26 0 22 8 H-18 Q-26 -6 -48 -14 Q-40 -26 -24 -26Z"), iron);
        k.Fill(Shape.Box(10, -21, 62, 5, 2.5f), Palette.White.Alpha(.35f));
        k.Face(6, -8, 22, mood, mouth: false, lid: iron);
    }
}
