/*
 * Paints the board with its brass corners, and the discs for the pieces and the header. Shapes are
 * laid over one another, so the order of the calls decides what stays visible. Disc alone tells a
 * king from a man, and Piece and Header both draw through it.
 */
using Doravix.Engine;
using Doravix.Games.Board;
using SkiaSharp;

namespace Harrowmint.Doravix.Dama;

/// <summary>A board of dark wood, and turned discs. A king wears a golden lid.</summary>
internal static class DraughtsArt
{
    private const float Half = CellBoard.Side / 2;
    public static readonly SKColor Dark = Palette.Hex(0x7C4638);

    public static readonly Picture Board = new("draughts/board", CellBoard.Side, CellBoard.Side, k =>
    {
        k.Board(new(-Half, -Half, Half, Half), Material.DarkWood, hole =>
        {
            k.Surface(hole, Material.Wood);
            k.Inside(hole, () => CellBoard.Paint(k, Dark.Alpha(.86f), Palette.Cream.Alpha(.6f)));
        }, CellBoard.Frame, 60);
        // Corners 0 to 3 give the sign pairs (-1, -1), (1, -1), (-1, 1) and (1, 1).
        for (int corner = 0; corner < 4; corner++) BrassCorner(k, corner % 2 * 2 - 1, corner / 2 * 2 - 1);
    }, overhang: 60);

    public static Picture Piece(DraughtsPiece piece) =>
        Picture.Figure($"draughts/{piece.Player}-{piece.IsKing}", k => k.Disc(piece.Player.ToColor(), piece.IsKing));

    public static void Header(ArtKit k)
    {
        k.Figure(-32, 16, 84, () => k.Disc(Palette.Blue));
        k.Figure(26, -6, 98, () => k.Disc(Palette.Red, crowned: true));
    }

    /// <summary>A thick turned disc with two grooves; a king's lid is gold, with its crown.</summary>
    public static void Disc(this ArtKit k, SKColor team, bool crowned = false)
    {
        // This darker circle lies 9 units lower than the lid and shows beneath it as the disc's
        // edge.
        k.Body(Shape.Circle(0, 5, 45), team.Shade(.35f), 0);
        k.Body(Shape.Circle(0, -4, 44), team, 3);
        if (crowned) k.Body(Shape.Circle(0, -6, 34), Palette.Sun, 4);
        else Groove(34);
        if (crowned) k.Icon(Glyph.Crown, 0, -7, 46, team);
        else Groove(18);

        void Groove(float radius)
        {
            k.Stroke(Shape.Circle(0, -5, radius), team.Shade(.3f), 5);
            k.Stroke(Shape.Circle(0, -3, radius), team.Tint(.4f), 2);
        }
    }

    private static void BrassCorner(ArtKit k, int right, int down)
    {
        const float Reach = 96, Inner = Half - CellBoard.Frame + 4;
        k.Canvas.Save();
        // Mirrors the canvas by the two signs, so only the bottom right corner has to be
        // described; Restore keeps the mirroring away from later drawing.
        k.Canvas.Scale(right, down);
        // The outer box less the inner one leaves the frame, and the circle of radius 96 + 30 =
        // 126 around the corner cuts out the piece to cover.
        SKPath corner = Shape.Box(0, 0, CellBoard.Side, CellBoard.Side, 60).Minus(Shape.Box(0, 0, Inner * 2, Inner * 2, 20)).Within(Shape.Circle(Half, Half, Reach + 30));
        k.Fill(corner, Palette.Sun.Mix(Palette.Brown, .25f));
        k.Stroke(corner, Palette.Ink, 5);
        k.Fill(Shape.Circle(Half - 30, Half - 30, 7), Palette.Brown.Shade(.3f));
        k.Canvas.Restore();
    }
}
