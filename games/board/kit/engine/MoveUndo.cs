namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>What a move destroys, kept to take it back.</summary>
public readonly record struct MoveUndo(ushort Move, Piece MovedPiece, Piece CapturedPiece, CastlingAndEnPassantRights Rights, ulong ZobristHash);
