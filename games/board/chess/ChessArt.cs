/*
 * Paints the chess board picture and the header figures. Board joins battlements and corner towers
 * into one wall path, paints it from the shadow upwards, then covers its middle with the court and
 * lets Pave give each cell its edges. Later layers hide parts of earlier ones, so the order of the
 * drawing calls matters.
 */
using Doravix.Engine;
using Doravix.Games.Board;
using SkiaSharp;

namespace Harrowmint.Doravix.Chess2;

/// <summary>A castle's courtyard: two pale stones within battlements.</summary>
internal static class ChessArt
{
    private const float Half = CellBoard.Side / 2, Wall = 40, Merlon = 58;
    private const int Merlons = 7;
    private static readonly SKColor stone = Palette.Slate.Tint(.34f);
    public static readonly SKColor Dark = Palette.Hex(0x9E97BE), Light = Palette.Hex(0xF1EBDD);

    public static readonly Picture Board = new("chess/board", CellBoard.Side, CellBoard.Side, k =>
    {
        SKPath wall = Shape.Box(0, 0, 2 * (Half - 8), 2 * (Half - 8), 10);
        // Spreads the merlons over the side less 70 units at each end, which leaves the corners to
        // the towers.
        const float Pitch = (CellBoard.Side - 2 * 70) / Merlons;
        for (int i = 0; i < Merlons; i++)
        {
            // Centres the row on 0: with 7 merlons, i runs from 0 to 6 and along from -3 to 3
            // pitches.
            float along = (i - (Merlons - 1) / 2f) * Pitch;
            foreach (float edge in new[] { -Half + 6, Half - 6 })
                wall = wall.Plus(Shape.Box(along, edge, Merlon, Wall, 9)).Plus(Shape.Box(edge, along, Wall, Merlon, 9));
        }
        // Towers join the path before anything is painted, so shadow and outline follow the whole
        // silhouette.
        foreach (float x in new[] { -Half + 20, Half - 20 })
            foreach (float y in new[] { -Half + 20, Half - 20 }) wall = wall.Plus(Shape.Circle(x, y, 46));

        k.Shadow(wall, 26);
        // Stroked before the fills, which cover the inner half of the line and leave about 7 units
        // outside.
        k.Stroke(wall, Palette.Ink, 14);
        // The darker copy moved 12 units down shows below the face as the wall's thickness.
        k.Fill(wall.Plus(wall.Move(0, 12)), stone.Shade(.4f));
        k.Fill(wall, stone);
        foreach (float x in new[] { -Half + 20, Half - 20 })
            foreach (float y in new[] { -Half + 20, Half - 20 })
            {
                k.Fill(Shape.Circle(x, y, 32), stone.Shade(.25f));
                k.Fill(Shape.Circle(x, y + 3, 28), stone.Tint(.3f));
            }
        const float Court = CellBoard.Cell * Cell.BoardSize;
        // Reaches 8 units beyond the cells on each side, which frames them in ink.
        k.Fill(Shape.Box(0, 0, Court + 16, Court + 16, 8), Palette.Ink);
        CellBoard.Paint(k, Dark, Light);
        foreach (Cell cell in Cell.All) Pave(k, cell);
    }, overhang: 60);

    public static void Header(ArtKit k)
    {
        k.Figure(46, 0, 96, () => k.King(Palette.Blue, Mood.Shocked, -1));
        k.Figure(-44, -4, 104, () => k.Horse(Palette.Red), flip: true);
        k.Figure(2, 26, 58, () => k.Pawn(Palette.Red));
    }

    /// <summary>A light edge above and a dark one below make a slab of each cell.</summary>
    private static void Pave(ArtKit k, Cell cell)
    {
        (float x, float y) = ((cell.X - 3.5f) * CellBoard.Cell, (3.5f - cell.Y) * CellBoard.Cell);
        // Cell (0, 0) has an even sum and takes its edges from Dark, (1, 0) from Light.
        SKColor color = (cell.X + cell.Y) % 2 == 0 ? Dark : Light;
        // Centred 3 units inside the cell's edge and 5 high, the strip stays half a unit clear of
        // the neighbour.
        k.Fill(Shape.Box(x, y - CellBoard.Cell / 2 + 3, CellBoard.Cell - 4, 5, 2), color.Tint(.4f));
        k.Fill(Shape.Box(x, y + CellBoard.Cell / 2 - 3, CellBoard.Cell - 4, 5, 2), color.Shade(.14f));
    }
}
