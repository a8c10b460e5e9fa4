/*
 * Holds the pictures of a table with two goals, its disc and its mallets, each as a name and a
 * function that draws it. Fixed ones are made once; Mallet and Eyes make one for each call and put
 * into its name all that its look depends on. The table is drawn around its centre: Red's half and
 * goal directly, Blue's by the same methods within k.Opposite, so a change to DrawHalf or DrawGoal
 * shows on both sides.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Doravix.Lab.Toys;

internal static class TableArt
{
    private const float Width = TableShape.HalfWidth * TableShape.Art, Height = TableShape.HalfHeight * TableShape.Art, Goal = TableShape.GoalHalfWidth * TableShape.Art;
    /// <summary>
    /// Must be a power of two, as Eyes wraps its steps with a bit mask.
    /// </summary>
    private const int Directions = 8;

    public static readonly Picture Ground = new("toy/ground", 1620, 2560, k => k.Ground(new(-810, -1280, 810, 1280), Palette.Plum, Pattern.Shapes, 150, .12f));
    public static readonly Picture Table = new("toy/table", 1080, 1920, DrawTable, overhang: 20);
    public static readonly Picture Disc = Picture.Figure("toy/disc", k => k.Puck(), spins: true);
    public static readonly Picture Shadow = new("toy/shadow", 100, 100, k => k.Shadow(Shape.Circle(0, 0, 46), 0, .5f), overhang: 20);
    public static readonly Picture Flash = Picture.Figure("toy/flash", k => k.Burst(0, 0, 46, Palette.Sun, 13), spins: true);

    public static readonly IReadOnlyList<Picture> Splinters =
    [
        .. new[] { Palette.Sun, Palette.White, Palette.Orange }.Select((color, i) =>
            Picture.Figure($"toy/splinter-{i}", k => k.Body(Shape.Poly(4, 0, -46, 34, 8, 4, 46, -30, 2), color), spins: true)),
    ];

    public static Picture Mallet(Seat seat) => Picture.Figure($"toy/mallet-{seat}", k => k.Mallet(ColorOf(seat)));
    public static SKColor ColorOf(Seat seat) => seat == Seat.Red ? Palette.Red : Palette.Blue;

    /// <summary>Eyes that look along a direction, in one of a few steps; they turn towards their player, the light does not.</summary>
    public static Picture Eyes(Seat seat, Mood mood, float degrees)
    {
        // Steps of 45 degrees: 100 gives 2, 350 rounds to 8 and wraps to 0, and -45 gives -1,
        // which the mask turns into 7.
        int step = (int)MathF.Round(degrees / (360f / Directions)) & (Directions - 1);
        return new($"toy/eyes-{seat}-{mood}-{step}", 100, 100, k =>
        {
            (float sin, float cos) = MathF.SinCos(step * MathF.Tau / Directions);
            // Blue's drawing is turned round below, so its look is negated beforehand and still
            // points the right way on the screen.
            float side = seat == Seat.Blue ? -1 : 1;
            void Draw() => k.Eyes(0, 0, 52, mood, cos * side * .8f, -sin * side * .8f, ColorOf(seat));
            if (seat == Seat.Blue) k.Opposite(0, 0, Draw);
            else Draw();
        });
    }

    private static void DrawTable(ArtKit k)
    {
        const float frame = 46;
        SKRect inner = k.Board(new(-Width - frame, -Height - frame, Width + frame, Height + frame), Material.Wood, hole => k.Surface(hole, Material.Ice), frame, 122);
        SKPath top = Shape.Box(inner, TableShape.Corner * TableShape.Art);
        // The clip keeps halves and lines within the rounded top; it is lifted before the goals,
        // which reach beyond the edge.
        k.Canvas.Save();
        k.Canvas.ClipPath(top, antialias: true);
        DrawHalf(k, top, Palette.Red);
        k.Opposite(0, 0, () => DrawHalf(k, top, Palette.Blue));
        k.Fill(Shape.Box(0, 0, 1080, 26, 0), Palette.White);
        k.Fill(Shape.Box(0, 0, 1080, 10, 0), Palette.Grape);
        k.Fill(Shape.Circle(0, 0, 176), Palette.White.Alpha(.75f));
        k.Stroke(Shape.Circle(0, 0, 176), Palette.Grape, 10);
        k.Fill(Shape.Star(0, 0, 124), Palette.Grape.Alpha(.3f));
        k.Canvas.Restore();
        DrawGoal(k, Palette.Red);
        k.Opposite(0, 0, () => DrawGoal(k, Palette.Blue));
    }

    private static void DrawHalf(ArtKit k, SKPath top, SKColor team)
    {
        k.Canvas.Save();
        // The path top outlines the whole table, so without this clip each team would paint both
        // halves.
        k.Canvas.ClipRect(new(-540, 0, 540, 960));
        k.Fill(top, team.Tint(.82f).Alpha(.85f));
        k.Glow(0, Height, 620, team.Tint(.3f), .5f);
        k.Fill(Shape.Circle(0, Height, 290), Palette.White.Alpha(.4f));
        k.Stroke(Shape.Circle(0, Height, 290), team, 10);
        // The caller's clip to the same outline cuts off the outer half, so 17 of the 34 show.
        k.Stroke(top, team, 34);
        k.Canvas.Restore();
    }

    private static void DrawGoal(ArtKit k, SKColor team)
    {
        var mouth = new SKRect(-Goal - 8, Height - 12, Goal + 8, Height + 58);
        // The wider ink goes first; the team's line of 10 on the same path later leaves 3 of it as
        // a dark rim outside.
        k.Stroke(Shape.Box(mouth, 30), Palette.Ink, 16);
        k.Fill(Shape.Box(mouth, 30), Palette.Ink.Mix(team, .3f));
        k.Canvas.Save();
        k.Canvas.ClipPath(Shape.Box(mouth, 30), antialias: true);
        // Crosses 70 wide, just as high as the mouth, overlap every 26 and make a net; the clip
        // trims what sticks out.
        for (float x = mouth.Left - 80; x < mouth.Right; x += 26)
            k.Stroke(Shape.Svg("M0 0 l70 70 M70 0 l-70 70").Move(x, mouth.Top), Palette.White.Alpha(.35f), 4);
        k.Canvas.Restore();
        k.Stroke(Shape.Box(mouth, 30), team, 10);
    }
}
