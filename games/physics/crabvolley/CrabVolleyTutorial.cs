/*
 * Draws the lesson as three functions that take an ArtKit: a touch leads the crab, the crab sends
 * the ball off in an arc, and a ball on the sand leaves a crab sad.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.CrabVolley;

/// <summary>The game in three pictures.</summary>
internal static class CrabVolleyTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-24, 0, 72, () => k.Crab(Palette.Red, Mood.Happy));
            k.Arrow(14, 6, 34, 6);
            k.Tap(56, 16, 42);
        },
        k =>
        {
            // First, so that crab and ball lie over the line.
            k.Stroke(Shape.Svg("M-50 10 Q-10 -60 56 -8"), Palette.White, 6);
            k.Figure(-52, 18, 56, () => k.Crab(Palette.Red, Mood.Cheeky));
            k.Figure(10, -26, 34, () => k.BeachBall());
            k.Arrow(30, 10, 56, 24);
        },
        k =>
        {
            k.Fill(Shape.Oval(-34, 22, 26, 9), Palette.Sand.Shade(.3f));
            k.Figure(-34, 8, 38, () => k.BeachBall());
            k.Figure(34, 4, 66, () => k.Crab(Palette.Blue, Mood.Sad));
        },
    ];
}
