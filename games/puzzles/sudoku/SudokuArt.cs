/*
 * Draws the pictures of the sudoku game with code. Fixed pictures are static fields, while those
 * that depend on a size, mood or glyph are made by methods that put that value into the picture's
 * name. The pencil and the rubber have drawing methods of their own, which both their pictures and
 * the header use. Within a drawing, later shapes cover earlier ones, so the order of the calls
 * matters.
 */
using System.Globalization;
using System.Numerics;
using Doravix.Engine;
using SkiaSharp;

namespace Harrowmint.Doravix.Sudoku;

/// <summary>A sheet of paper, a pencil, and three rubbers that dread mistakes.</summary>
internal static class SudokuArt
{
    public const float SheetWidth = 1046, SheetHeight = 1046;
    /// <summary>
    /// This paper has the same value as the plain cell paper in SudokuColors, so unmarked cells
    /// match the sheet; change both together.
    /// </summary>
    private static readonly SKColor paper = Palette.Hex(0xFFFDF7), line = Palette.Hex(0xB9CDD8), boxLine = Palette.Hex(0x54618C);

    /// <summary>
    /// The index is the digit itself. Entry 0 only keeps the others in step, since callers test for
    /// an empty cell before drawing.
    /// </summary>
    public static readonly string[] Digits = [.. Enumerable.Range(0, 10).Select(digit => digit.ToString(CultureInfo.InvariantCulture))];

    /// <summary>Two sheets, a little askew, and the thin lines between the cells.</summary>
    public static Picture Sheet(float board) => new(FormattableString.Invariant($"sudoku/sheet {board}"), SheetWidth, SheetHeight, k =>
    {
        SKPath sheet = Shape.Box(0, 0, SheetWidth, SheetHeight, 30);
        k.Shadow(sheet, 22, .3f);
        // From back to front: the turned second sheet, the darker edge moved by 7, then the sheet
        // itself.
        k.Fill(sheet.Turn(1.1f), paper.Shade(.16f));
        k.Fill(sheet.Move(0, 7), paper.Shade(.3f));
        k.Fill(sheet, paper);
        // The whole board is filled with the line colour; the cells laid over it leave gaps, and
        // these are the thin lines.
        k.Fill(Shape.Box(0, 0, board, board, 14), line);
    }, 50);

    /// <summary>The thick lines round the boxes, over the cells.</summary>
    public static Picture Lines(float board) => new(FormattableString.Invariant($"sudoku/lines {board}"), board, board, k =>
    {
        const float Width = 9;
        for (int i = 1; i <= 2; i++)
        {
            // The lines stand a sixth of the board to either side of the middle: on a board of
            // 900, at -150 and 150.
            float at = board * (i / 3f - .5f);
            k.Fill(Shape.Box(at, 0, Width, board, 0), boxLine);
            k.Fill(Shape.Box(0, at, board, Width, 0), boxLine);
        }
        k.Stroke(Shape.Box(0, 0, board, board, 14), boxLine, Width);
    }, 10);

    /// <summary>A cell that waits for its digit.</summary>
    public static readonly Picture EmptyCell = new("sudoku/empty cell", 100, 100, k =>
    {
        k.Body(Shape.Box(0, 0, 84, 84, 16), paper, 8);
        k.Text("?", 0, 0, 62, boxLine, bold: true);
    });

    /// <summary>The teacher's red pen.</summary>
    public static readonly Picture WrongMark = new("sudoku/wrong", 100, 22, k =>
        k.Stroke(Shape.Svg("M-44 2 Q-33 -11 -22 2 T0 2 T22 2 T44 2"), Palette.Hex(0xD32239), 7), 6);

    public static readonly Picture Pencil = Picture.Figure("sudoku/pencil", DrawPencil);

    public static readonly Picture Eraser = Picture.Figure("sudoku/eraser", k => DrawRubber(k, null));

    public static readonly Picture Undo = Picture.Glyph(Glyph.Undo), Bulb = Picture.Glyph(Glyph.Bulb, Palette.Sun);

    /// <summary>Bits of paper.</summary>
    public static readonly Picture Bit = new("sudoku/bit", 100, 100, k => k.Fill(Shape.Star(0, 0, 46, .5f, 4, 8), Palette.White), 4);
    public static readonly Picture Crumb = Picture.Figure("sudoku/crumb", k => k.Body(Shape.Poly(10, -34, -20, 10, -36, 38, 4, 14, 34, -28, 26), Palette.Pink, 6), spins: true);

    /// <summary>White, to be tinted.</summary>
    public static Picture Key(Vector2 size) => new(FormattableString.Invariant($"sudoku/key {size.X}x{size.Y}"), size.X, size.Y, k =>
    {
        SKRect box = SKRect.Create(-size.X / 2, -size.Y / 2, size.X, size.Y);
        // The outline goes first, so that the panel covers its inner part and only the outer rim
        // shows.
        k.Stroke(Shape.Box(box, 34), Palette.Ink, 11);
        k.Panel(box, Palette.White, 34, 15, shadow: false);
    }, 12);

    /// <summary>
    /// The mood is part of the name, so each face is a picture of its own.
    /// </summary>
    public static Picture Rubber(Mood mood) => Picture.Figure($"sudoku/rubber {mood}", k => DrawRubber(k, mood));

    /// <summary>Where a rubber lay.</summary>
    public static readonly Picture RubberPlace = new("sudoku/rubber place", 100, 100, k => k.Fill(Block, Palette.Slate.Alpha(.22f)));

    public static Picture Badge(Glyph glyph, SKColor color) => new($"sudoku/badge {glyph}", 100, 100, k => k.Badge(0, 0, 46, color, glyph), 20);

    public static void DrawPencil(ArtKit k) => k.At(0, 0, 100, () =>
    {
        // The wooden tip is written pointing to -46 and mirrored to point to 46, where the lead
        // drawn last also ends.
        k.Body(Shape.Poly(2, -13, -16, 13, -16, 0, -46).Scale(1, -1), Palette.Tan, 3);
        k.Body(Shape.Box(0, -10, 26, 54, 3), Palette.Sun, 4);
        k.Fill(Shape.Box(0, -10, 8, 54, 0), Palette.Orange.Alpha(.55f));
        k.Body(Shape.Box(0, -36, 27, 10, 2), Palette.Steel, 2);
        k.Body(Shape.Box(0, -45, 25, 13, 6), Palette.Pink, 3);
        // At height 35 the wood is about 4.8 wide to each side, so a lead of 4.5 stays just inside
        // it.
        k.Fill(Shape.Poly(1, -4.5f, 35, 4.5f, 35, 0, 46), Palette.Ink);
    }, turn: 38);

    /// <param name="mood">Without one it has no face.</param>
    public static void DrawRubber(ArtKit k, Mood? mood)
    {
        // The same outline as the empty place of a rubber, so the two match in shape.
        k.Body(Block, Palette.Pink, 8);
        k.Body(Shape.Box(0, 15, 86, 38, 6), Palette.Aqua, 5);
        k.Fill(Shape.Box(0, 26, 86, 6, 0), Palette.White.Alpha(.7f));
        // The lids take the body's pink. With no mood the face is left out, as on the eraser
        // picture.
        if (mood is { } feels) k.Face(0, -8, 32, feels, lid: Palette.Pink);
    }

    public static void Header(ArtKit k)
    {
        // Index 4 is the middle cell, which is empty here, so the header shows a chosen cell
        // waiting for its digit.
        k.At(-22, 0, 100, () => Grid(k, [5, 3, 0, 6, 0, 1, 0, 9, 8], 96, lit: 4), -7);
        k.Figure(26, 14, 76, () => DrawPencil(k), turn: 8);
        k.Figure(66, 20, 50, () => DrawRubber(k, Mood.Shocked), turn: 7);
    }

    /// <summary>One box of nine cells. 0 is empty.</summary>
    /// <param name="lit">The cell that is chosen, or none with -1.</param>
    public static void Grid(ArtKit k, int[] digits, float size, int lit = -1, int right = -1)
    {
        float cell = size / 3;
        k.Figure(0, 0, 100, () => k.Body(Shape.Box(0, 0, size + 6, size + 6, 7), paper, 3));
        // Cells are filled row by row: with a size of 96, index 5 is the last of the second row
        // and lies at (32, 0). A tenth digit would fall outside the box.
        for (int i = 0; i < digits.Length; i++)
        {
            (float x, float y) = ((i % 3 - 1) * cell, (i / 3 - 1) * cell);
            // The chosen colour wins if a cell is both lit and right. The 1.6 taken off leaves the
            // paper visible between cells.
            k.Fill(Shape.Box(x, y, cell - 1.6f, cell - 1.6f, 3), i == lit ? Palette.Sun : i == right ? Palette.Green.Tint(.5f) : Palette.Frost.Tint(.55f));
            if (digits[i] > 0) k.Text(Digits[digits[i]], x, y, cell * .76f, i == right ? Palette.Green.Shade(.45f) : Palette.Ink, bold: true);
        }
    }

    /// <summary>
    /// Centred on the origin, and built anew at each use.
    /// </summary>
    private static SKPath Block => Shape.Box(0, 0, 84, 68, 17);
}
