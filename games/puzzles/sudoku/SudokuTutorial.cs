/*
 * Holds the tutorial as a list of drawing actions, each painting one picture on the kit it is
 * given. The first and last use the same block of digits, so the last shows the first one solved.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>The game in four pictures.</summary>
internal static class SudokuTutorial
{
    public static IReadOnlyList<Action<ArtKit>> Steps { get; } =
    [
        k =>
        {
            k.At(-20, 0, 100, () => SudokuArt.Grid(k, [5, 3, 4, 6, 0, 2, 1, 9, 8], 78, lit: 4));
            k.Figure(52, 0, 36, () => k.Body(Shape.Box(0, 0, 92, 92, 18), Palette.Cream, 8));
            k.Text("7", 52, -1, 27, Palette.Ink, bold: true);
            k.Arrow(32, 0, -8, 0, width: 5);
        },
        k =>
        {
            k.Figure(-18, 0, 74, () => k.Body(Shape.Box(0, 0, 92, 92, 12), Palette.Cream, 5));
            // Each digit sits where it would in a block counted row by row, 21 units apart around
            // x = -18: 7 gives column 0 and row 2, so (-39, 21).
            foreach (int digit in new[] { 2, 4, 7 }) k.Text(SudokuArt.Digits[digit], -18 + ((digit - 1) % 3 - 1) * 21, ((digit - 1) / 3 - 1) * 21, 22, Palette.Plum, bold: true);
            k.Figure(34, -4, 76, () => SudokuArt.DrawPencil(k), turn: 8);
        },
        k =>
        {
            for (int i = -1; i <= 1; i++)
            {
                Mood mood = i == 1 ? Mood.Dizzy : Mood.Shocked;
                k.Figure(i * 46, 4, 48, () => SudokuArt.DrawRubber(k, mood));
            }
        },
        k => SudokuArt.Grid(k, [5, 3, 4, 6, 7, 2, 1, 9, 8], 84, right: 4),
    ];
}
