namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>A snapshot of a position, independent of the board that it was taken from.</summary>
public sealed record BoardState(
    Piece[] CurrentBoardPosition,
    ulong[] PieceToBitboard,
    CastlingAndEnPassantRights CastlingAndEnPassant,
    int SideToMove,
    ulong ZobristHash);
