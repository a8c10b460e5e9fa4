using System.Numerics;

namespace Harrowmint.Doravix.Chess2.Engine;

public sealed partial class Board
{
    /// <summary>The room that <see cref="GenerateMoves(Span{ushort})"/> asks for.</summary>
    public const int MaxNumberOfMoves = 400;

    /// <summary>Whether the piece on the from-square is the mover's and moves like this.</summary>
    public bool IsPseudoLegalMove(ushort move)
    {
        int from = MoveFormat.GetFromSquare(move);
        Piece piece = squareToPiece[from];
        return piece.IsOnSide(sideToMove)
            && (GetValidMovesForPiece(piece, from, GetBoardForSide(sideToMove)) & 1UL << MoveFormat.GetToSquare(move)) != 0;
    }

    /// <summary>Whether the rules allow a move. The position is as before.</summary>
    public bool IsLegalMove(ushort move)
    {
        if (!IsPseudoLegalMove(move) || !MakeMove(move, out MoveUndo undo))
            return false;

        UnmakeMove(undo);
        return true;
    }

    /// <summary>
    /// Writes every move of the side to move, captures first, and returns their number. <see cref="MakeMove(ushort)"/>
    /// refuses those among them that leave the own king attacked.
    /// </summary>
    public int GenerateMoves(Span<ushort> moves)
    {
        int captures = 0, firstQuiet = moves.Length;
        ulong own = GetBoardForSide(sideToMove);
        for (int kind = Piece.PawnNumber; kind >= Piece.KingNumber; kind--)
        {
            Piece piece = Piece.Of(sideToMove, kind);
            for (ulong pieces = SquaresOf(piece); pieces != 0; pieces &= pieces - 1)
            {
                int from = BitOperations.TrailingZeroCount(pieces);
                for (ulong targets = GetValidMovesForPiece(piece, from, own); targets != 0; targets &= targets - 1)
                {
                    ushort move = EncodeMove(from, BitOperations.TrailingZeroCount(targets));
                    if (MoveFormat.IsCapture(move))
                        moves[captures++] = move;
                    else
                        moves[--firstQuiet] = move;
                }
            }
        }

        // Quiet moves were stacked up from the far end, so they stand there in reverse.
        Span<ushort> quiet = moves[firstQuiet..];
        quiet.Reverse();
        quiet.CopyTo(moves[captures..]);
        return captures + quiet.Length;
    }

    /// <summary>Writes the captures alone, in the order of <see cref="GenerateMoves(Span{ushort})"/>.</summary>
    public int GenerateCaptureMoves(Span<ushort> moves)
    {
        int count = 0;
        ulong own = GetBoardForSide(sideToMove);
        ulong enemy = GetBoardForSide(-sideToMove);
        for (int kind = Piece.PawnNumber; kind >= Piece.KingNumber; kind--)
        {
            Piece piece = Piece.Of(sideToMove, kind);
            ulong capturable = kind == Piece.PawnNumber ? enemy | castlingAndEnPassant.EnPassantTarget : enemy;
            for (ulong pieces = SquaresOf(piece); pieces != 0; pieces &= pieces - 1)
            {
                int from = BitOperations.TrailingZeroCount(pieces);
                for (ulong targets = GetValidMovesForPiece(piece, from, own) & capturable; targets != 0; targets &= targets - 1)
                    moves[count++] = EncodeMove(from, BitOperations.TrailingZeroCount(targets));
            }
        }

        return count;
    }
}
