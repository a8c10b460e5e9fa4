using Doravix.Games.Board;

namespace Harrowmint.Doravix.Scacchi;

/// <summary>A piece's way to a cell, with the piece that dies and, of a castling, the rook that moves too.</summary>
public sealed record KingChessMove(KingChessPiece Piece, Cell Destination, KingChessPiece? Captured = null, KingChessPiece? CastlingRook = null)
{
    /// <summary>Where the castling rook goes: beside the king, towards the middle of the row.</summary>
    public Cell RookDestination => Destination.Offset(Destination.X >= Cell.BoardSize / 2 ? -1 : 1, 0);
}
