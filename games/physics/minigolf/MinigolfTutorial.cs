/*
 * Holds the tutorial as four drawing functions: pull and aim, bounce off a brick, take turns,
 * reach the hole. They use MinigolfArt's own parts, so the tutorial looks like the game.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Shots;

namespace Harrowmint.Doravix.Minigolf;

/// <summary>The game in four pictures.</summary>
internal static class MinigolfTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Stroke(Shape.Svg("M-10 0 L36 -20"), Palette.White.Alpha(.85f), 4);
            // The red pull leaves the ball opposite to the white path. The ball is drawn
            // afterwards and covers where they meet.
            k.Stroke(Shape.Svg("M-10 0 L-52 18"), Palette.Red, 9);
            DrawBall(k, -10, 0, 46, Giocatore.ROSSO, .8f, -.5f);
            k.Tap(-50, 20, 44);
        },
        k =>
        {
            k.At(0, -34, 22, () => k.Toy(8 * MinigolfArt.Unit, () => MinigolfArt.DrawBrick(k, 0, 0, new(8, 1.4f), Palette.Orange)));
            // Starts at the ball and turns at (0, -22), just below the brick at -34; move them
            // together.
            k.Stroke(Shape.Svg("M-54 30 L0 -22 L44 20"), Palette.White.Alpha(.85f), 5);
            DrawBall(k, -54, 30, 40, Giocatore.ROSSO, .7f, -.7f);
            DrawHole(k, 48, 24, Mood.Shocked);
        },
        k =>
        {
            DrawBall(k, -46, 0, 44, Giocatore.ROSSO, 1);
            k.Arrow(-14, -10, 14, -10);
            k.Arrow(14, 12, -14, 12);
            DrawBall(k, 46, 0, 44, Giocatore.BLU, -1);
        },
        k =>
        {
            k.Burst(0, -4, 46, Palette.Sun, 12);
            k.Trail(-6, -4, -70, -34, 26, Palette.Red, .7f);
            DrawHole(k, 0, 0, Mood.Joy);
        },
    ];

    /// <summary>
    /// Ball and cap share one figure, as the cap only fits a ball drawn at the same place and size.
    /// </summary>
    private static void DrawBall(ArtKit k, float x, float y, float size, Giocatore side, float lookX = 0, float lookY = 0) => k.Figure(x, y, size, () =>
    {
        MinigolfArt.DrawBall(k);
        MinigolfArt.DrawCap(k, side);
        k.Eyes(0, 13, 32, Mood.Happy, lookX, lookY, Palette.White);
    });

    private static void DrawHole(ArtKit k, float x, float y, Mood mood) => k.Figure(x, y, 50, () =>
    {
        MinigolfArt.DrawHole(k);
        k.Eyes(0, 0, 48, mood, lid: Palette.Ink);
    });
}
