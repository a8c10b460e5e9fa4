/*
 * Holds four drawing actions, which draw nothing until they are called with an ArtKit: throw,
 * bend, knock down, win. Coordinates are centred on 0, with y growing downwards, so negative y is
 * up the lane.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Bowling;

/// <summary>The game in four pictures.</summary>
internal static class BowlingTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            DrawLane(k);
            k.Arrow(0, 4, 0, -36);
            k.Figure(0, 24, 40, k.BowlingBall);
            k.Tap(2, 26, 40);
        },
        k =>
        {
            // The curve starts at (-14, 44), is pulled left towards (-34, 4) and ends at (8, -26),
            // just where the ball is drawn.
            DrawLane(k);
            k.Stroke(Shape.Svg("M-14 44 Q-34 4 8 -26"), Palette.Sun, 5);
            k.Figure(10, -28, 34, k.BowlingBall);
            k.Arrow(-6, 22, 26, 22);
            k.Tap(-10, 24, 38);
        },
        k =>
        {
            k.Burst(0, -2, 30, Palette.Sun, 13);
            k.Figure(-42, 0, 74, () => k.PinFigure(Palette.Red, Mood.Dizzy), -50);
            k.Figure(42, 0, 74, () => k.PinFigure(Palette.Red, Mood.Dizzy), 50);
            k.Figure(0, 6, 92, () => k.PinFigure(Palette.Red, Mood.Shocked), 12);
        },
        k =>
        {
            k.Figure(-34, 4, 84, () => k.PinFigure(Palette.Red, Mood.Joy), -6);
            k.Figure(38, 12, 66, () => k.PinFigure(Palette.Blue, Mood.Sad), 6);
            k.Figure(-34, -42, 30, k.Crown, -6);
        },
    ];

    private static void DrawLane(ArtKit k)
    {
        // 60 wide at the top and 92 at the bottom, so that the lane seems to run away from the
        // viewer.
        SKPath lane = Shape.Poly(2, -30, -50, 30, -50, 46, 50, -46, 50);
        k.Fill(lane, Palette.Tan);
        k.Fill(Shape.Box(0, 10, 76, 3, 0), Palette.Red.Alpha(.7f));
        // The outer two pins sit 5 higher than the middle one, -45 against -40, which puts the
        // middle one in front.
        for (int i = -1; i <= 1; i++) k.Figure(i * 15, -40 - MathF.Abs(i) * 5, 24, () => k.Pin(Palette.Red));
    }
}
