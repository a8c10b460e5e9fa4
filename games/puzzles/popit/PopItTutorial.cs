/*
 * Draws the tutorial's steps as small sketches: popping a stretch, passing, and the fear of the
 * last bubble. Each step is a delegate that draws on the kit it is given, with Bubbles turning
 * strings into rows.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.PopIt;

internal static class PopItTutorial
{
    private const float Step = 32;

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Bubbles(k, "oo**o", "ooooo");
            k.Tap(Step + 2, -Step / 2 + 8, 28);
        },
        k =>
        {
            Bubbles(k, "o***o");
            k.Button(SKRect.Create(-34, 14, 68, 30), Palette.Red, glyph: Glyph.Check, radius: 12);
            k.Tap(14, 36, 26);
        },
        k =>
        {
            Bubbles(k, "**.**");
            k.Figure(0, 0, 62, () =>
            {
                PopItArt.Bubble(k, 0, isPopped: false);
                k.Face(0, -2, 46, Mood.Shocked);
            });
        },
    ];

    /// <param name="lines">From above: o is a bubble, * one that has popped.</param>
    private static void Bubbles(ArtKit k, params string[] lines)
    {
        for (int line = 0; line < lines.Length; line++)
            for (int i = 0; i < lines[line].Length; i++)
            {
                (int row, bool isPopped) = (line, lines[line][i] == '*');
                // Two rows lie at -16 and 16. A single row moves up to -18 to leave room for the
                // button below, or stays at 0 when a '.' keeps its middle free for the face.
                float y = lines.Length == 1 ? (lines[0].Contains('.') ? 0 : -18) : (line - .5f) * Step;
                if (lines[line][i] != '.') k.At((i - 2) * Step, y, Step, () => PopItArt.Bubble(k, row, isPopped));
            }
    }
}
