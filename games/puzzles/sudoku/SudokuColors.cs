/*
 * Turns a cell's state into its paper and ink colours, and holds the colours for notes, the wave
 * and the finished board.
 */
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>Paper and ink of a cell in each of its states.</summary>
internal static class SudokuColors
{
    /// <summary>
    /// These must stay above the public colours, because static fields are set in textual order and
    /// the pastels mix with the paper.
    /// </summary>
    private static readonly SKColor paper = Palette.Hex(0xFFFDF7), related = Palette.Hex(0xDDF0F4), same = Palette.Hex(0xFFE39A), chosen = Palette.Hex(0xFFCB45),
        mistake = Palette.Hex(0xFFC9CC);
    private static readonly SKColor own = Palette.Hex(0x2B62C9), red = Palette.Hex(0xD32239);

    public static readonly Color Note = Palette.Ink, FocusedNote = own, Wave = Palette.Sun;

    /// <summary>A pastel for each digit.</summary>
    public static readonly Color[] Finished =
    [
        .. new[] { Palette.Pink, Palette.Orange, Palette.Sun, Palette.Lime, Palette.Green, Palette.Aqua, Palette.Blue, Palette.Grape, Palette.Rose }.Select(color =>
            (Color)color.Mix(paper, .5f)),
    ];

    /// <summary>
    /// The first matching case wins. A wrong cell that is selected gets the mistake paper, but one
    /// that is merely highlighted keeps the related paper and shows its mistake by red ink alone.
    /// </summary>
    public static (Color Paper, Color Ink) Of(CellState state) =>
        (state switch
        {
            { isWrong: true } when !state.isHighlighted || state.isSelected => mistake,
            { isSelected: true } => chosen,
            { isFocused: true } => same,
            { isHighlighted: true } => related,
            _ => paper,
        }, state.isWrong ? red : state.isGiven ? Palette.Ink : own);
}
