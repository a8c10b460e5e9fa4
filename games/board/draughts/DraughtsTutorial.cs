/*
 * Draws four pictures that teach draughts, the first three on a board of four by four cells. Each
 * step is an action on an ArtKit: those three call Board with rows of letters and add a tap or
 * arrows, and the last shows only pieces. Place turns a column or row into a coordinate around the
 * middle of the picture, so board and signs line up.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Dama;

/// <summary>The game in four pictures.</summary>
internal static class DraughtsTutorial
{
    private const float Cell = 19;
    private const int Size = 4;

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Board(k, "....", "..b.", "....", "r.r.", (1, 2));
            // Minus Place(1) equals Place(2), 9.5, so the tap falls on the goal cell (1, 2).
            k.Tap(Place(1), -Place(1));
        },
        k =>
        {
            Board(k, "....", "..b.", ".r..", "....", (3, 0), () => k.Arrow(Place(1), Place(2), Place(3) - 3, Place(0) + 3, width: 4));
        },
        k =>
        {
            Board(k, "....", "..R.", "....", "....", signs: () =>
            {
                foreach (int way in new[] { -1, 1 })
                    foreach (int up in new[] { -1, 1 }) k.Arrow(Place(2), Place(1), Place(2 + way), Place(1 + up), width: 4);
            });
        },
        k =>
        {
            for (int i = 0; i < 4; i++) k.Figure((i - 1.5f) * 20, 34, 26, () => k.Disc(Palette.Blue));
            k.Figure(0, -12, 66, () => k.Disc(Palette.Red, crowned: true));
        },
    ];

    private static float Place(int cell) => (cell - (Size - 1) / 2f) * Cell;

    /// <summary>Four rows from above: r and b are men, R and B kings.</summary>
    private static void Board(ArtKit k, string first, string second, string third, string last, (int X, int Y)? goal = null, Action? signs = null)
    {
        k.Figure(0, 0, 100, () => k.Body(Shape.Box(0, 0, Cell * Size + 8, Cell * Size + 8, 8), Palette.Brown, 3));
        string[] rows = [first, second, third, last];
        for (int y = 0; y < Size; y++)
            for (int x = 0; x < Size; x++)
            {
                // Rows count from the top here, so odd sums are dark: the bottom left cell is (0,
                // 3).
                k.Fill(Shape.Box(Place(x), Place(y), Cell, Cell, 0), (x + y) % 2 == 1 ? DraughtsArt.Dark : Palette.Cream);
                if (goal == (x, y)) k.Fill(Shape.Box(Place(x), Place(y), Cell - 2, Cell - 2, 4), Palette.Sun);
            }
        // Signs are drawn after the cells and before the pieces, so that arrows lie on the board
        // but under the pieces.
        signs?.Invoke();
        for (int y = 0; y < Size; y++)
            for (int x = 0; x < Size; x++)
                if (rows[y][x] is not '.' and var piece)
                    k.Figure(Place(x), Place(y), Cell * .9f, () => k.Disc(char.ToLowerInvariant(piece) == 'r' ? Palette.Red : Palette.Blue, char.IsUpper(piece)));
    }
}
