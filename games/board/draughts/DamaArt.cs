/*
 * Draws the draughts board, the pieces and the header picture, with Disc as their common way to
 * the kit's Draught, and plays the capture sound at a pitch that rises with the chain.
 */
using Doravix.Engine;
using Doravix.Games.Board;
using SkiaSharp;

namespace Harrowmint.Doravix.Dama;

/// <summary>A board of dark wood, and turned discs. A king wears a golden lid.</summary>
internal static class DamaArt
{
    private const float Half = CellBoard.Side / 2;
    /// <summary>
    /// Semitones above the base tone. Capture 4 reads index 3, so 7 semitones and a pitch of
    /// 2^(7/12), about 1.5; from capture 6 on it stays at 12, twice the base.
    /// </summary>
    private static readonly int[] scale = [0, 2, 4, 7, 9, 12];

    public static readonly Picture Board = new("draughts/board", CellBoard.Side, CellBoard.Side, k => k.Board(new(-Half, -Half, Half, Half), Material.DarkWood, hole =>
    {
        k.Surface(hole, Material.Wood);
        k.Inside(hole, () => CellBoard.Paint(k, Palette.Hex(0x8F5440).Alpha(.8f), Palette.Cream.Alpha(.6f)));
    }, CellBoard.Frame, 60), overhang: 60);

    public static Picture Piece(DraughtsPiece piece) =>
        Picture.Figure($"draughts/{piece.Player}-{piece.IsKing}", k => k.Disc(piece.Player.ToColor(), piece.IsKing));

    public static void Header(ArtKit k)
    {
        k.Figure(-32, 16, 84, () => k.Disc(Palette.Blue));
        k.Figure(26, -6, 98, () => k.Disc(Palette.Red, crowned: true));
    }

    public static void Disc(this ArtKit k, SKColor team, bool crowned = false) => k.Draught(team, crowned);

    /// <summary>The jumps of a chain climb the scale.</summary>
    public static void PlayCapture(int number) => Sounds.Point.Play(MathF.Pow(2, scale[Math.Clamp(number - 1, 0, scale.Length - 1)] / 12f), 0, .5f);
}
