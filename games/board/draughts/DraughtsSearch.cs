using System.Numerics;
using Doravix.Games.Board;

namespace Harrowmint.Doravix.Dama;

/// <summary>Looks a few turns ahead, and on while there is something to capture.</summary>
internal static class DraughtsSearch
{
    private const int Depth = 5;

    /// <summary>With fewer pieces than this each missing one lets the search go a turn deeper, to bring endings to their end.</summary>
    private const int FewPieces = 6;

    private const int Infinity = 1_000_000;
    private const int Lost = -100_000;
    private const int ManValue = 100;
    private const int KingValue = 150;

    /// <summary>One of the best moves of the side to move, which must have one.</summary>
    /// <param name="seen">
    /// Boards of this match. Whoever is ahead must not go round in circles, so coming back to one is worth nothing.
    /// </param>
    public static DraughtsMove FindBest(in DraughtsBoard board, Random random, IReadOnlySet<DraughtsBoard>? seen = null)
    {
        Span<DraughtsMove> moves = stackalloc DraughtsMove[DraughtsBoard.MaxNumberOfMoves];
        moves = moves[..board.GenerateMoves(moves, out _)];
        if (moves.Length == 1)
            return moves[0];

        // In a random order, the first of equal moves is any of them.
        random.Shuffle(moves);
        int depth = Depth + Math.Max(0, FewPieces - BitOperations.PopCount(board.Red | board.Blue));
        DraughtsMove best = moves[0];
        int bestScore = -Infinity;
        foreach (DraughtsMove move in moves)
        {
            int score = ScoreAfter(board, move, depth, bestScore, Infinity);
            if (score > 0 && seen?.Contains(board.After(move)) == true)
                score = 0;
            if (score > bestScore)
                (best, bestScore) = (move, score);
        }

        return best;
    }

    /// <summary>What a move is worth for the side that makes it. A capture that goes on is still the same turn.</summary>
    private static int ScoreAfter(in DraughtsBoard board, DraughtsMove move, int depth, int alpha, int beta)
    {
        DraughtsBoard next = board.After(move);
        return next.Chaining != 0 ? Search(next, depth, alpha, beta) : -Search(next, depth - 1, -beta, -alpha);
    }

    private static int Search(in DraughtsBoard board, int depth, int alpha, int beta)
    {
        Span<DraughtsMove> moves = stackalloc DraughtsMove[DraughtsBoard.MaxNumberOfMoves];
        moves = moves[..board.GenerateMoves(moves, out bool areCaptures)];

        // The later a loss the better: less depth is left then.
        if (moves.Length == 0)
            return Lost - depth;
        if (depth <= 0 && !areCaptures)
            return Evaluate(board);

        int best = -Infinity;
        foreach (DraughtsMove move in moves)
        {
            best = Math.Max(best, ScoreAfter(board, move, depth, Math.Max(alpha, best), beta));
            if (best >= beta)
                break;
        }

        return best;
    }

    /// <summary>Material counts, and the kings of whoever leads hunt: else they would walk about for ever.</summary>
    private static int Evaluate(in DraughtsBoard board)
    {
        int lead = Material(board.Own, board.Kings) - Material(board.Opposing, board.Kings);
        return lead switch
        {
            > 0 => lead - SumOfDistances(board.Own & board.Kings, board.Opposing),
            < 0 => lead + SumOfDistances(board.Opposing & board.Kings, board.Own),
            _ => 0,
        };
    }

    private static int Material(ulong pieces, ulong kings) =>
        ManValue * BitOperations.PopCount(pieces & ~kings) + KingValue * BitOperations.PopCount(pieces & kings);

    private static int SumOfDistances(ulong hunters, ulong hunted)
    {
        int sum = 0;
        for (; hunters != 0; hunters &= hunters - 1)
            for (ulong others = hunted; others != 0; others &= others - 1)
                sum += Distance(BitOperations.TrailingZeroCount(hunters), BitOperations.TrailingZeroCount(others));
        return sum;
    }

    /// <summary>The steps of a king between two cells.</summary>
    private static int Distance(int a, int b) =>
        Math.Max(Math.Abs(a / Cell.BoardSize - b / Cell.BoardSize), Math.Abs(a % Cell.BoardSize - b % Cell.BoardSize));
}
