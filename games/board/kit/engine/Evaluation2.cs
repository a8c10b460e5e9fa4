using System.Numerics;

namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>Scores a position without looking ahead, in hundredths of a pawn.</summary>
public static class Evaluation2
{
    /// <summary>A side with so few pieces has lost against one that is so far ahead.</summary>
    private const int LastPieces = 3, DecisiveLead = 300;

    private static readonly int[] pieceValues = [0, 20_000, 900, 500, 330, 320, 100];

    private static readonly int[][] blackTables =
    [
        [],
        PieceSquareTables.BlackKingMiddleGame,
        PieceSquareTables.BlackQueen,
        PieceSquareTables.BlackRook,
        PieceSquareTables.BlackBishop,
        PieceSquareTables.BlackKnight,
        PieceSquareTables.BlackPawn,
    ];

    private static readonly int[][] whiteTables = [[], .. blackTables.Skip(1).Select(PieceSquareTables.MirroredForWhite)];

    private static readonly int[] whiteKingEndGame = PieceSquareTables.MirroredForWhite(PieceSquareTables.BlackKingEndGame);

    /// <summary>
    /// The material that a side is ahead, and what the squares of its own pieces are worth. The opponent's squares do not count.
    /// </summary>
    public static int EvaluateFromPerspectiveOf(Board board, int side)
    {
        int[][] tables = side == Side.White ? whiteTables : blackTables;
        int score = 0;
        for (int kind = Piece.QueenNumber; kind <= Piece.PawnNumber; kind++)
            score += CalculateScore(board, side, kind, tables[kind]);

        int[] kingEndGame = side == Side.White ? whiteKingEndGame : PieceSquareTables.BlackKingEndGame;
        score += CalculateScore(board, side, Piece.KingNumber, GetGameStage(board) == Constants.GameStage_Middle ? tables[Piece.KingNumber] : kingEndGame);
        return score + Chase(board, side) - Chase(board, -side);
    }

    /// <summary>The side to move is so far ahead that nothing but its own carelessness keeps the match going.</summary>
    public static bool IsNearlyWon(Board board) =>
        BitOperations.PopCount(board.GetBoardForSide(-board.sideToMove)) <= LastPieces && EvaluateFromPerspectiveOf(board, board.sideToMove) > DecisiveLead;

    /// <summary>
    /// What drives a king to its end who has lost nearly all others. A rook or a queen needs help to mate, further ahead than the search can see: the king has to be
    /// kept at the edge, with the other one close to it.
    /// </summary>
    private static int Chase(Board board, int side)
    {
        ulong king = board.SquaresOf(Piece.Of(-side, Piece.KingNumber));
        if (ForceOf(board, side) <= ForceOf(board, -side) || BitOperations.PopCount(board.GetBoardForSide(-side)) > 2)
            return 0;

        int hunted = BitOperations.TrailingZeroCount(king), hunter = BitOperations.TrailingZeroCount(board.SquaresOf(Piece.Of(side, Piece.KingNumber)));
        int file = hunted % 8, rank = hunted / 8;
        int fromMiddle = Math.Max(3 - file, file - 4) + Math.Max(3 - rank, rank - 4);
        int apart = Math.Abs(file - hunter % 8) + Math.Abs(rank - hunter / 8);
        return 20 * fromMiddle - 10 * apart;
    }

    /// <summary>The pieces that can mate with nothing but their king: rooks, and queens for two.</summary>
    private static int ForceOf(Board board, int side) =>
        2 * BitOperations.PopCount(board.SquaresOf(Piece.Of(side, Piece.QueenNumber))) + BitOperations.PopCount(board.SquaresOf(Piece.Of(side, Piece.RookNumber)));

    /// <summary>The middle game lasts while a side has a queen and two minor pieces beside it.</summary>
    public static int GetGameStage(Board board) =>
        HasMiddleGameForce(board, Side.Black) || HasMiddleGameForce(board, Side.White) ? Constants.GameStage_Middle : Constants.GameStage_End;

    private static bool HasMiddleGameForce(Board board, int side) =>
        board.SquaresOf(Piece.Of(side, Piece.QueenNumber)) != 0
        && BitOperations.PopCount(board.SquaresOf(Piece.Of(side, Piece.KnightNumber)) | board.SquaresOf(Piece.Of(side, Piece.BishopNumber))) >= 2;

    private static int CalculateScore(Board board, int side, int kind, int[] pieceSquareTable)
    {
        ulong pieces = board.SquaresOf(Piece.Of(side, kind));
        int opponentPiecesCount = BitOperations.PopCount(board.SquaresOf(Piece.Of(-side, kind)));
        int score = pieceValues[kind] * (BitOperations.PopCount(pieces) - opponentPiecesCount);
        for (; pieces != 0; pieces &= pieces - 1)
            score += pieceSquareTable[BitOperations.TrailingZeroCount(pieces)];
        return score;
    }
}
