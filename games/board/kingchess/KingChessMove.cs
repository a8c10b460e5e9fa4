using Doravix.Games.Board;

namespace Harrowmint.Doravix.Scacchi;

/// <summary>A piece's way to a cell, with the piece that dies and, of a castling, the rook that moves too.</summary>
public sealed record KingChessMove(KingChessPiece Pezzo, Cell Destinazione, KingChessPiece? Catturato = null, KingChessPiece? TorreArrocco = null)
{
    /// <summary>Where the castling rook goes: to the other side of the king.</summary>
    public Cell DestinazioneTorre => Destinazione.Offset(Destinazione.X > Pezzo.Casella.X ? -1 : 1, 0);
}
