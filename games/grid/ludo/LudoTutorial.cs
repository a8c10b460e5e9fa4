/*
 * Draws the rules as four pictures without words, each a delegate that paints on the ArtKit it is
 * handed. The list is built once, but nothing is painted until a caller invokes a step. Later
 * strokes cover earlier ones within a step, and Stones and Six hold the motifs that more than one
 * picture needs.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Ludo;

/// <summary>The game in four pictures.</summary>
internal static class LudoTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-36, -8, 54, () => k.Sleeper(Player.RED, Mood.Sleepy));
            k.Figure(-36, 14, 60, () => k.Body(Shape.Box(0, 0, 96, 44, 8), Palette.Red, 5));
            Six(k, 34, -2, 50);
            k.Tap(40, 6, 40);
        },
        k =>
        {
            Stones(k, 30);
            k.Figure(32, 4, 46, () =>
            {
                k.Body(Shape.Oval(0, 26, 48, 17), Palette.Blue, 5);
                k.Eyes(0, 24, 30, Mood.Dizzy);
            });
            k.Figure(-30, 0, 52, () => k.Sleeper(Player.RED, Mood.Joy));
            k.Arrow(-12, -28, 26, -8, width: 4);
        },
        k =>
        {
            // The centres fall at -46, 0 and 46, so the cross below, spanning 32 to 60, strikes
            // out the third six alone: the throw that TurnOutcome.ThirdSix does not play.
            for (int i = 0; i < 3; i++) Six(k, i * 46 - 46, 0, 38);
            k.Stroke(Shape.Svg("M32 -14 L60 14 M60 -14 L32 14"), Palette.Ink, 7);
        },
        k =>
        {
            Stones(k, 26);
            k.Figure(44, 8, 50, () =>
            {
                k.Body(Shape.Circle(0, 0, 48), Palette.White, 4);
                k.Ball(0, 0, 20, Palette.Sun);
            });
            k.Figure(-24, -2, 56, () => k.Sleeper(Player.RED, Mood.Joy));
        },
    ];

    private static void Stones(ArtKit k, float step)
    {
        for (int i = -2; i <= 2; i++) k.Fill(Shape.Circle(i * step, 20, 12), Palette.Cream);
    }

    private static void Six(ArtKit k, float x, float y, float size) => k.Figure(x, y, size, () =>
    {
        k.Body(Shape.Box(0, 0, 88, 88, 18), Palette.Cream, 6);
        k.Pips(6);
    });
}
