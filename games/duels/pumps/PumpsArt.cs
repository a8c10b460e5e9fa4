/*
 * Draws the pictures of the water toys from shapes: bubble, score plate, case, balls, pump buttons
 * and baskets. Pictures that depend on a side, mood or width are built by methods that put that
 * value into the picture's name, so variants don't share one. WaterBall, PumpButton and Net do the
 * drawing as ArtKit extensions, apart from the pictures that wrap them, so they can be used on
 * another kit too.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.WaterGame;

internal static class PumpsArt
{
    /// <summary>Art units in one world unit.</summary>
    public const float Unit = 100;
    private static readonly SKColor water = Palette.Frost.Mix(Palette.Lagoon, .22f);

    public static readonly Picture Bubble = new("pumps/bubble", 100, 100, k =>
    {
        k.Fill(Shape.Circle(0, 0, 44), Palette.White.Alpha(.45f));
        k.Stroke(Shape.Circle(0, 0, 42), Palette.White, 7);
        k.Fill(Shape.Oval(-15, -17, 10, 6).Turn(-30, -15, -17), Palette.White);
    });

    /// <summary>What the points stand on, between the buttons.</summary>
    public static readonly Picture Plate = Picture.Figure("pumps/plate", k =>
    {
        k.Body(Shape.Box(0, 0, 100, 66, 22), Palette.Cream, 3);
    });

    /// <summary>The toy's case with its window, 11 by 9.8 units.</summary>
    public static Picture Case(Giocatore side, IReadOnlyList<SKPoint> window) => new($"pumps/case-{side}", 1100, 980, k =>
    {
        SKColor team = side.ToColor();
        // World units become art units, and y changes sign because art runs downwards: a window
        // corner at (1.5, 2) becomes 150, -200.
        float[] corners = [.. window.SelectMany(p => new[] { p.X * Unit, -p.Y * Unit })];
        k.Figure(0, 0, 1000, () => k.Body(Shape.Box(0, 0, 109, 97, 11), team, 1.4f, line: .3f), line: .8f);
        SKPath glass = Shape.Poly(26, corners);
        // The frame is stroked before the glass is filled, so the water covers the inner half of
        // its 26 wide line and 13 remain visible.
        k.Stroke(glass, team.Shade(.45f), 26);
        k.Fill(glass, water);
        // The waves run from -600 to 600, wider than the window, and need this clip to stay off
        // the case.
        k.Inside(glass, () =>
        {
            k.Fill(Shape.Box(0, -445, 1100, 60, 0), Palette.White.Alpha(.5f));
            // Four wave lines at heights -290, -150, -10 and 130, each shifted 70 further right so
            // that their crests don't line up.
            for (int i = 0; i < 4; i++) k.Stroke(Shape.Svg("M-600 0 Q-450 -26 -300 0 T0 0 T300 0 T600 0").Move(i * 70, -290 + i * 140), Palette.White.Alpha(.22f), 12);
            k.Fill(Shape.Poly(4, -430, -500, -330, -500, -470, 300, -570, 300), Palette.White.Alpha(.2f));
        });
    }, overhang: 60);

    /// <summary>
    /// Each pairing of side and mood is a picture of its own, so a new mood means another picture
    /// rather than a repaint.
    /// </summary>
    public static Picture Ball(Giocatore side, Mood mood) => Picture.Figure($"pumps/{side}-{mood}", k => k.WaterBall(side, mood), spins: true);

    /// <summary>A pump: a thick rubber button with an arrow for its stream.</summary>
    public static Picture Button(Giocatore side) => Picture.Figure($"pumps/button-{side}", k => k.PumpButton());

    /// <summary>A net on a rim, as wide as it is told.</summary>
    public static Picture Basket(float width, float depth) => new(FormattableString.Invariant($"pumps/basket-{width}"), width * Unit, depth * Unit, k =>
        k.Figure(0, 0, 100, () => k.Net(width * Unit, depth * Unit), line: 5, reach: 260), overhang: 40);

    public static void WaterBall(this ArtKit k, Giocatore side, Mood mood)
    {
        SKColor team = side.ToColor();
        k.Body(Shape.Circle(0, 0, 47), team, 7, .7f);
        // The white band is cut to a circle of 45, which leaves a rim of 2 in the team's colour on
        // the ball of 47.
        k.Fill(Shape.Limb(9, -40, 17, 0, 33, 40, 17).Within(Shape.Circle(0, 0, 45)), Palette.White.Alpha(.9f));
        k.Eyes(0, -8, 36, mood, 0, -.2f, team);
    }

    public static void PumpButton(this ArtKit k)
    {
        k.Body(Shape.Circle(0, 0, 48), Palette.Cream.Shade(.12f), 4);
        // The yellow disc sits 3 higher than its base: 6 of the base show above it and 12 below,
        // which makes the button look raised.
        k.Body(Shape.Circle(0, -3, 39), Palette.Sun, 8, .5f);
        k.Stroke(Shape.Svg("M-15 12 Q-20 -16 4 -18 M-4 -28 L7 -18 L-3 -8"), Palette.White, 9);
    }

    /// <summary>
    /// Draws the net centred on the origin, narrowing downwards from the rim.
    /// </summary>
    public static void Net(this ArtKit k, float width, float depth)
    {
        // For a width of 200 and a depth of 100, half is 94, foot 75.2, top -42 and low 44. The
        // margins keep the thick lines within the given size.
        float half = width / 2 - 6, foot = half * .8f, top = -depth / 2 + 8, low = depth / 2 - 6;
        // Five cords, evenly spaced above and below; with the numbers above, i = 1 runs from x 47
        // to 37.6.
        for (int i = -2; i <= 2; i++) k.Stroke(Shape.Svg($"M{i * half / 2} {top} L{i * foot / 2} {low}"), Palette.White, 7);
        foreach (float t in new[] { .4f, .75f })
        {
            // The same t narrows the width and lowers the height, so the cross cords end on the
            // outer cords: t = .4 gives 86.48 at y -7.6.
            float wide = float.Lerp(half, foot, t), y = float.Lerp(top, low, t);
            k.Stroke(Shape.Svg($"M{-wide} {y} Q0 {y + 12} {wide} {y}"), Palette.White, 6);
        }
        // The rim comes last to cover the upper ends of the cords.
        k.Body(Shape.Limb(15, -half, top, half, top), Palette.Orange, 3);
    }
}
