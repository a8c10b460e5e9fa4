/*
 * Draws the three tutorial pictures with the game's own jellies, so they follow any change to
 * BlockPuzzleArt. The first shows a piece on its way to the board, the second a piece that
 * completes a row, the third jellies in the stale look. Lay turns rows of text into jellies and
 * does the work for the first two.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.BlockPuzzle;

/// <summary>The game in three pictures.</summary>
internal static class BlockPuzzleTutorial
{
    /// <summary>
    /// Nine cells make 153 units, the width of the full row in the second picture.
    /// </summary>
    private const float Cell = 17;

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.Figure(-34, 0, 76, () => k.Body(Shape.Box(0, 0, 96, 96, 14), Palette.Brown, 5));
            k.Fill(Shape.Box(-34, 0, 62, 62, 6), Palette.Night);
            k.At(-34, 12, 100, () => Lay(k, 0, "3..", "334"));
            k.At(36, 4, 100, () =>
            {
                Lay(k, 0, "00", "0.");
                k.Tap(4, 8, 28);
            });
            k.Arrow(16, -16, -18, -16, width: 5);
        },
        k =>
        {
            Lay(k, 0, "....1....", "335*00144");
            k.Arrow(-8.5f, -34, -8.5f, -8, width: 5);
        },
        k =>
        {
            k.At(0, 0, 44, () => BlockPuzzleArt.DrawJelly(k, BlockPuzzleArt.Stale, mood: Mood.Sad));
            k.At(-46, 0, 44, () => BlockPuzzleArt.DrawJelly(k, BlockPuzzleArt.Stale));
            k.At(46, 0, 44, () => BlockPuzzleArt.DrawJelly(k, BlockPuzzleArt.Stale));
        },
    ];

    /// <param name="rows">From above: a flavour, "*" for a jelly that is about to clear the row, or a free cell.</param>
    private static void Lay(ArtKit k, float shift, params string[] rows)
    {
        // Each row is centred by its own length, so rows of one shape need equal lengths, filled
        // up with dots. "334" lands at -17, 0 and 17; "3.." puts its jelly at -17, but a bare "3"
        // would land at 0.
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
            {
                // A digit becomes its flavour by subtracting '0', so '4' is flavour 4. The star is
                // drawn as flavour 2, lit.
                char mark = rows[y][x];
                if (mark == '.') continue;
                k.At((x - (rows[y].Length - 1) / 2f + shift) * Cell, (y - (rows.Length - 1) / 2f) * Cell, Cell, () =>
                    BlockPuzzleArt.DrawJelly(k, mark == '*' ? 2 : mark - '0', mark == '*'));
            }
    }
}
