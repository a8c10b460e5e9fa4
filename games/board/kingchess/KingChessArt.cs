/*
 * Draws the board of the king-taking chess as a cushion, and the header picture of the game. Board
 * paints from back to front: tassels, shadow, cord, velvet, stitches, the golden frame, the cells
 * and last the quilting on the dark ones. Tassel draws one corner's ornament for it, and Quilt
 * gives the corner points of one lozenge. Coordinates start from the middle, with y going down.
 */
using Doravix.Engine;
using Doravix.Games.Board;
using SkiaSharp;

namespace Harrowmint.Doravix.Scacchi;

/// <summary>A velvet cushion with a golden cord and a tassel at each corner.</summary>
internal static class KingChessArt
{
    private const float Half = CellBoard.Side / 2;
    public static readonly SKColor Dark = Palette.Hex(0x9A76B8), Light = Palette.Hex(0xF4E3B5);
    private static readonly SKColor velvet = Palette.Hex(0x6B3F8E), gold = Palette.Sun.Mix(Palette.Brown, .12f);

    public static readonly Picture Board = new("kingchess/board", CellBoard.Side, CellBoard.Side, k =>
    {
        // Tassel draws downwards, and the turn makes each one hang outwards: -45 at the lower
        // right, 225 at the upper right.
        foreach (int right in new[] { -1, 1 })
            foreach (int down in new[] { -1, 1 }) Tassel(k, right * (Half - 26), down * (Half - 26), right * down * -45 + (down < 0 ? 180 : 0));
        // The sides of a full cushion sink in between its corners.
        SKPath cushion = Shape.Svg(
            $"M{-Half} {-Half} Q0 {-Half + 44} {Half} {-Half} Q{Half - 44} 0 {Half} {Half} Q0 {Half - 44} {-Half} {Half} Q{-Half + 44} 0 {-Half} {-Half}Z");
        k.Shadow(cushion, 26);
        // The strokes straddle the edge and the velvet covers their inner halves, which leaves 9
        // of gold and 6 of ink outside.
        k.Stroke(cushion, Palette.Ink, 30);
        k.Stroke(cushion, gold, 18);
        k.Fill(cushion, velvet);
        for (int i = 0; i < 44; i++)
        {
            float along = (i - 21.5f) * 22;
            foreach (int side in new[] { -1, 1 })
            {
                // Follows the cushion's edge: a curve whose control point lies 44 inside sinks by
                // half of that, 22, in the middle and by nothing at the corners.
                float bow = side * (Half - 22 * (1 - along * along / Half / Half));
                k.Stroke(Shape.Svg($"M{along - 5} {bow - 7} l10 14 M{bow - 7} {along - 5} l14 10"), gold.Shade(.35f), 4);
            }
        }
        const float Field = CellBoard.Cell * Cell.BoardSize;
        k.Fill(Shape.Box(0, 0, Field + 14, Field + 14, 12), gold);
        k.Inside(Shape.Box(0, 0, Field, Field, 8), () => CellBoard.Paint(k, Dark, Light));
        foreach (Cell cell in Cell.All)
            if ((cell.X + cell.Y) % 2 == 0) k.Stroke(Shape.Poly(2, Quilt(cell)), Dark.Tint(.25f), 3);
    }, overhang: 90);

    public static void Header(ArtKit k)
    {
        k.Figure(42, 6, 104, () => k.King(Palette.Blue, Mood.Shocked, -1, fat: true, crowned: false));
        k.Figure(-44, 2, 100, () => k.Horse(Palette.Red), flip: true);
        k.Figure(4, -34, 42, k.Crown, turn: -14);
    }

    /// <summary>The corners of a lozenge in a cell.</summary>
    private static float[] Quilt(Cell cell)
    {
        // Row 0 is at the bottom, so y is turned over: cell (0, 0) lies at -3.5 and 3.5 cells.
        const float Reach = CellBoard.Cell * .3f;
        (float x, float y) = ((cell.X - 3.5f) * CellBoard.Cell, (3.5f - cell.Y) * CellBoard.Cell);
        return [x, y - Reach, x + Reach, y, x, y + Reach, x - Reach, y];
    }

    private static void Tassel(ArtKit k, float x, float y, float turn)
    {
        k.Figure(x, y, 130, () =>
        {
            k.Body(Shape.Svg("M-9 20 H9 L17 56 Q0 62 -17 56Z"), gold);
            k.Stroke(Shape.Svg("M-5 28 L-8 54 M0 28 V56 M5 28 L8 54"), gold.Shade(.3f), 2.4f);
            k.Ball(0, 14, 11, gold);
        }, turn: turn);
    }
}
