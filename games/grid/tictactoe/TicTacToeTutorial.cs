/*
 * Draws three boards from strings of marks: a cell to tap, a finished diagonal, and a full board
 * on which nobody has a line. Each step goes through Board, where a dot leaves the cell empty.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.Tris;

/// <summary>The game in three pictures.</summary>
internal static class TicTacToeTutorial
{
    private const float Cell = 27;

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Board(k, "O...X....");
            k.Tap(Cell, -Cell);
        },
        k =>
        {
            Board(k, "XO.OX...X");
            k.Stroke(Shape.Limb(3, -36, -36, 36, 36), Palette.White, 3);
        },
        k =>
        {
            k.At(0, 0, 100, () => Board(k, "XOXXOOOXX"), 14);
        },
    ];

    /// <param name="marks">Nine cells, row by row.</param>
    private static void Board(ArtKit k, string marks)
    {
        k.Figure(0, 0, 100, () => k.Body(Shape.Box(0, 0, Cell * 3 + 8, Cell * 3 + 8, 8), Palette.Brown, 3));
        for (int i = 0; i < marks.Length; i++)
        {
            // Here y grows downwards, unlike in the scene: index 2 gives x = 27 and y = -27, the
            // cell that the first step taps.
            float x = (i % TicTacToeGrid.Size - 1) * Cell, y = (i / TicTacToeGrid.Size - 1) * Cell;
            k.Fill(Shape.Box(x, y, Cell - 3, Cell - 3, 4), Palette.Cream);
            if (marks[i] != '.') k.Figure(x, y, Cell * .8f, () => TicTacToeArt.Draw(k, marks[i] == 'X', Mood.Happy));
        }
    }
}
