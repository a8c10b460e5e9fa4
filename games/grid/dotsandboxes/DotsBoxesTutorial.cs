/*
 * Draws the tutorial on a board of three by three boxes centred on zero: each step lays the paper
 * and dots with Sheet first, then adds ink over them through Line and Box.
 */
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.DotsBoxes;

/// <summary>The game in four pictures.</summary>
internal static class DotsBoxesTutorial
{
    private const float Cell = 25;

    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            Sheet(k);
            Line(k, 1, 1, true, Player.RED);
            // The tap sits on the middle of the line just drawn, which runs from y -12.5 to 12.5
            // at x -12.5.
            k.Tap(-Cell / 2, 0);
        },
        k =>
        {
            Sheet(k);
            Box(k, 1, 1, Player.RED, Mood.Joy);
            k.Figure(34, 2, 50, () => k.Pencil(Palette.Red));
        },
        k =>
        {
            Sheet(k);
            for (int i = 0; i < 3; i++) Box(k, i, 1, Player.RED, i == 2 ? Mood.Shocked : Mood.Joy);
            k.Arrow(-Cell, Cell, Cell, Cell, width: 5);
        },
        k =>
        {
            Sheet(k);
            // Red holds boxes 1, 3, 4, 6 and 8, so this board shows a win by five to four.
            for (int i = 0; i < 9; i++) Box(k, i % 3, i / 3, i is 1 or 3 or 4 or 6 or 8 ? Player.RED : Player.BLUE, i is 1 or 3 or 4 or 6 or 8 ? Mood.Joy : Mood.Sad);
        },
    ];

    private static void Sheet(ArtKit k)
    {
        k.Figure(0, 0, 100, () => k.Body(Shape.Box(0, 0, Cell * 3 + 14, Cell * 3 + 14, 5), Palette.Cream, 3));
        for (int i = 0; i < 16; i++) k.Fill(Shape.Circle((i % 4 - 1.5f) * Cell, (i / 4 - 1.5f) * Cell, 2.4f), Palette.Ink);
    }

    private static void Line(ArtKit k, int column, int row, bool isVertical, Player player)
    {
        // Column 0 gives -37.5 and column 3 gives 37.5, matching the dots that Sheet places.
        float x = (column - 1.5f) * Cell, y = (row - 1.5f) * Cell;
        k.Stroke(Shape.Limb(1, x, y, isVertical ? x : x + Cell, isVertical ? y + Cell : y), player.ToColor(), 3);
    }

    private static void Box(ArtKit k, int column, int row, Player player, Mood mood)
    {
        // Side 0 gives the left and upper lines, side 1 the right and lower ones.
        for (int side = 0; side < 2; side++)
        {
            Line(k, column + side, row, true, player);
            Line(k, column, row + side, false, player);
        }
        k.At((column - 1) * Cell, (row - 1) * Cell, Cell * .9f, () => k.Scribble(player, mood));
    }
}
