/*
 * Draws the lesson as a list of four lambdas, one for each picture: pulling back for a shot,
 * sinking a ball, touching the other side's ball first, and the black with the seven balls of a
 * side. They reuse PoolArt's balls, so a change of look there shows up here as well.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Pool;

/// <summary>The game in four pictures.</summary>
internal static class PoolTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            // The line of the shot and the red band share the white ball's middle at (-18, 4); the
            // balls are drawn afterwards and cover the ends.
            k.Stroke(Shape.Svg("M-18 4 L40 -20"), Palette.White.Alpha(.85f), 4);
            k.Stroke(Shape.Svg("M-18 4 L-56 20"), Palette.Red, 9);
            k.Figure(42, -21, 36, () => PoolArt.Draw(k, TipoPallaBiliardo.ROSSA, Mood.Happy));
            k.Figure(-18, 4, 38, () => k.Ball(0, 0, 46, Palette.White));
            k.Tap(-54, 22, 44);
        },
        k =>
        {
            DrawPocket(k, 40, -12);
            k.Trail(10, 0, -50, 24, 30, Palette.Red, .7f);
            k.Figure(8, 0, 46, () => PoolArt.Draw(k, TipoPallaBiliardo.ROSSA, Mood.Joy));
            k.Arrow(22, -8, 40, -16);
        },
        k =>
        {
            k.Figure(-38, 6, 46, () => k.Ball(0, 0, 46, Palette.White));
            k.Arrow(-14, 6, 6, 6);
            k.Figure(34, 6, 54, () => PoolArt.Draw(k, TipoPallaBiliardo.BLU, Mood.Shocked));
            k.Icon(Glyph.Close, 54, -18, 28, Palette.Red);
        },
        k =>
        {
            DrawPocket(k, 0, -14);
            k.Figure(0, -14, 44, () => PoolArt.DrawBlack(k));
            // Seven balls at steps of 19 run from -57 to 57. The count follows
            // PoolTemplate.BallsEach.
            for (int i = 0; i < PoolTemplate.BallsEach; i++) k.Figure((i - (PoolTemplate.BallsEach - 1) / 2f) * 19, 36, 19,
                () => PoolArt.Draw(k, TipoPallaBiliardo.ROSSA, Mood.Happy));
        },
    ];

    /// <summary>
    /// The dark disc is 4 smaller in radius, which leaves a bright ring around the hole.
    /// </summary>
    private static void DrawPocket(ArtKit k, float x, float y)
    {
        k.Fill(Shape.Circle(x, y, 34), Palette.Sun);
        k.Fill(Shape.Circle(x, y, 30), Palette.Ink);
    }
}
