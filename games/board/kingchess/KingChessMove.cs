using Doravix.Games.Board;

namespace Harrowmint.Doravix.Scacchi;

/// <summary>A piece's way to a cell, with the piece that dies and, of a castling, the rook that moves too.</summary>
public sealed record KingChessMove(KingChessPiece Pezzo, Cell Destinazione, KingChessPiece? Catturato = null, KingChessPiece? TorreArrocco = null)
{
    /// <summary>Where the castling rook goes: beside the king, towards the middle of the row.</summary>
    public Cell DestinazioneTorre => Destinazione.Offset(Destinazione.X >= Cell.BoardSize / 2 ? -1 : 1, 0);
}
