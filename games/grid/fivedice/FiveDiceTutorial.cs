/*
 * Draws the tutorial as four steps, each an action that paints on the ArtKit it is given: roll,
 * keep dice, choose a category, and five equal dice. Row serves the second step.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.FiveDice;

/// <summary>The game in four pictures.</summary>
internal static class FiveDiceTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(0, 0, 100, () => k.Body(Shape.Box(0, 0, 100, 44, 16), Palette.Green, 6));
            k.Figure(0, -2, 36, () => k.Die());
            k.Tap(24, 10, 34);
        },
        k =>
        {
            // The tap at 27 falls on the fourth die, whose middle is 3 * 26 - 52 = 26 and which
            // shows a four.
            Row(k, 4, 4, 2, 4, 1);
            k.Tap(27, 10, 30);
        },
        k =>
        {
            // Faces 4, 5 and 6 from one edge to the other; the middle row is highlighted and shows
            // 5 * 3 = 15, the others their single face.
            for (int i = 0; i < 3; i++)
            {
                (float y, int face) = (i * 31 - 31, i + 4);
                k.Figure(-34, y, 26, () => k.Face(face));
                k.Fill(Shape.Box(6, y, 40, 25, 7), i == 1 ? Palette.Sun : Palette.Cream);
                k.Text($"{face * (i == 1 ? 3 : 1)}", 6, y, 19, Palette.Ink, bold: true);
            }
            k.Tap(18, 10, 32);
        },
        k =>
        {
            k.Figure(0, 0, 54, () => k.Face(5, true));
            k.Tap(14, 14, 34);
        },
    ];

    /// <summary>Five dice, of which the fours are kept.</summary>
    private static void Row(ArtKit k, params int[] faces)
    {
        // The offset of -52 centres exactly five faces, from -52 to 52.
        for (int i = 0; i < faces.Length; i++)
        {
            (float x, int face) = (i * 26 - 52, faces[i]);
            if (face == 4) k.Figure(x, 0, 27, () => k.Body(Shape.Box(0, 0, 98, 98, 24), Palette.Sun, 4));
            k.Figure(x, 0, 20, () => k.Face(face));
        }
    }
}
