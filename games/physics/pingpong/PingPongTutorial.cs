/*
 * Holds the tutorial as drawing steps, which paint only when they are called with a kit: leading
 * the paddle, striking the ball, and a ball that gets past blue.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.PingPong;

/// <summary>The game in three pictures.</summary>
internal static class PingPongTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Trail(8, -6, -50, 4, 44, Palette.Red, .5f);
            k.Figure(12, -8, 78, () => k.DrawPaddle(Palette.Red, Mood.Cheeky));
            k.Tap(18, 16, 42);
        },
        k =>
        {
            // The curve starts beside the paddle and ends at 50 -30, by the ball at 48 -30; move
            // them together.
            k.Stroke(Shape.Svg("M-46 26 Q-30 -34 50 -30"), Palette.White, 6);
            k.Figure(-50, 18, 60, () => k.DrawPaddle(Palette.Red, Mood.Angry), turn: 16);
            k.Figure(48, -30, 26, k.DrawBall);
            k.Arrow(-26, 30, 12, 30);
        },
        k =>
        {
            k.Figure(42, -10, 66, () => k.DrawPaddle(Palette.Blue, Mood.Dizzy), turn: 70);
            k.Trail(-16, 2, -66, -20, 20, Palette.Sun);
            k.Figure(-14, 4, 28, k.DrawBall);
        },
    ];
}
