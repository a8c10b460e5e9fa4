/*
 * Shows the rules as three drawings: dropping a coin, a finished diagonal, and the happy winner
 * beside the loser. The first two share Board, which draws a small grid of five columns from
 * strings, centred on the origin, so marks on top can be placed in multiples of Cell.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.FourInARow;

/// <summary>The game in three pictures.</summary>
internal static class FourInARowTutorial
{
    private const float Cell = 18;

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Board(k, ".....", "..b..", ".rbr.");
            // One Cell right of the middle is the fourth column; the arrow ends at its lowest free
            // hole, above the red coin.
            k.Figure(Cell, -42, Cell, () => k.Coin(Player.RED, Mood.Happy));
            k.Arrow(Cell, -32, Cell, 4, width: 4);
            k.Tap(Cell, -38, 26);
        },
        k =>
        {
            Board(k, "...r.", "..rb.", ".rbr.", "rbbr.");
            // Joins red's coins from the bottom left, (-36, 27), to the top of the fourth column,
            // (18, -27).
            k.Stroke(Shape.Limb(3, -2 * Cell, 1.5f * Cell, Cell, -1.5f * Cell), Palette.White, 3);
        },
        k =>
        {
            k.Figure(-24, 12, 60, () => k.Coin(Player.BLUE, Mood.Sad));
            k.Figure(22, -6, 76, () => k.Coin(Player.RED, Mood.Joy));
        },
    ];

    /// <param name="rows">From above: r, b, or a free hole.</param>
    private static void Board(ArtKit k, params string[] rows)
    {
        k.Figure(0, 0, 100, () => k.Body(Shape.Box(0, 0, Cell * 5 + 8, Cell * rows.Length + 8, 8), Palette.Grape, 3));
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < 5; x++)
            {
                // The middle column is at 0; with four rows the tops run -27, -9, 9, 27.
                float left = (x - 2) * Cell, top = (y - (rows.Length - 1) / 2f) * Cell;
                k.Fill(Shape.Circle(left, top, Cell * .43f), Palette.Grape.Shade(.7f));
                if (rows[y][x] != '.') k.Figure(left, top, Cell * .84f, () => k.Coin(rows[y][x] == 'r' ? Player.RED : Player.BLUE, Mood.Sleepy));
            }
    }
}
