/*
 * Explains the game in four small drawings around the origin: pulling a cap back, scoring, playing
 * off a crayon, and a cap in the goal, which is crossed out. Each step paints from back to front,
 * and DrawCap and DrawNet hold what several steps share.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.Mirvenza.FlickFootball;

/// <summary>The game in four pictures.</summary>
internal static class FlickFootballTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Stroke(Shape.Svg("M-14 2 L34 -22"), Palette.White.Alpha(.9f), 4);
            // The pull runs exactly against the aim line, and the cap is drawn last to cover the
            // point where they meet.
            k.Stroke(Shape.Svg("M-14 2 L-50 20"), Palette.Red, 9);
            DrawCap(k, -14, 2, 50, Giocatore.ROSSO, Mood.Happy);
            k.Tap(-48, 22, 44);
        },
        k =>
        {
            DrawNet(k);
            k.Trail(8, -12, -40, 26, 24, Palette.Sun, .7f);
            k.Figure(12, -16, 36, k.Football);
            DrawCap(k, -40, 26, 44, Giocatore.ROSSO, Mood.Joy);
        },
        k =>
        {
            k.Fill(Shape.Box(66, 0, 14, 110, 4), Palette.Orange);
            k.Stroke(Shape.Svg("M-20 34 L54 4 L10 -26"), Palette.Sun, 6);
            k.Figure(4, -30, 32, k.Football);
            DrawCap(k, -34, 34, 44, Giocatore.ROSSO, Mood.Cheeky);
        },
        k =>
        {
            DrawNet(k);
            k.Figure(0, -22, 32, k.Football);
            // Drawn without the local DrawCap, so this cap has no eyes and shows its wave.
            k.Figure(-34, 24, 42, () => FlickFootballArt.DrawCap(k, Giocatore.BLU));
            k.Icon(Glyph.Close, 30, 20, 34, Palette.Red);
        },
    ];

    private static void DrawCap(ArtKit k, float x, float y, float size, Giocatore side, Mood mood) => k.Figure(x, y, size, () =>
    {
        FlickFootballArt.DrawCap(k, side, isAwake: true);
        k.Eyes(0, -2, 36, mood, .6f, -.5f, side.ToColor());
    });

    private static void DrawNet(ArtKit k)
    {
        for (int i = -3; i < 4; i++) k.Stroke(Shape.Svg($"M{i * 12} -48 V-14"), Palette.White.Alpha(.5f), 2);
        for (int i = 0; i < 3; i++) k.Stroke(Shape.Svg($"M-40 {-42 + i * 12} H40"), Palette.White.Alpha(.5f), 2);
        // The wire comes last and covers the outer ends of the strands.
        k.Figure(0, 0, 100, () => k.Body(Shape.Svg("M-42 -12 V-48 H42 V-12").Thick(6), Palette.Blue, 2));
    }
}
