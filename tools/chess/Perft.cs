using Harrowmint.Doravix.Chess2.Engine;

namespace Doravix.ChessTool;

/// <summary>Counts the positions that a number of moves leads to, the usual proof of a move generator.</summary>
public static class Perft
{
    private static readonly int[] otherPromotions = [Piece.RookNumber, Piece.BishopNumber, Piece.KnightNumber];

    /// <param name="everyPromotion">
    /// Published counts know four promotions of a pawn, the engine only the one to a queen. With this set the
    /// other three are counted too, by exchanging the new queen.
    /// </param>
    public static long Count(Board board, int depth, bool everyPromotion)
    {
        if (depth == 0)
            return 1;

        long count = 0;
        ushort[] moves = new ushort[Board.MaxNumberOfMoves];
        foreach (ushort move in moves.AsSpan(0, board.GenerateMoves(moves)))
        {
            if (!board.MakeMove(move, out MoveUndo undo))
                continue;

            count += Count(board, depth - 1, everyPromotion);
            if (everyPromotion && MoveFormat.IsPromo(move))
                count += CountOtherPromotions(board, MoveFormat.GetToSquare(move), depth);
            board.UnmakeMove(undo);
        }

        return count;
    }

    private static long CountOtherPromotions(Board board, int square, int depth)
    {
        long count = 0;
        foreach (int kind in otherPromotions)
        {
            board.ReplacePiece(Piece.Of(-board.sideToMove, kind), square);
            count += Count(board, depth - 1, everyPromotion: true);
        }

        return count;
    }
}
