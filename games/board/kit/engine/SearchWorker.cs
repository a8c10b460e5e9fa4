namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>
/// Searches the positions after one root move on a board of its own. Everything that it needs is made once
/// and used again, so that a search leaves no garbage.
/// </summary>
internal sealed class SearchWorker
{
    private readonly TranspositionTable transpositionTable = new();
    private readonly Board board = new();
    private readonly ushort[] killers = new ushort[AlphaBeta2.MaxDepthOfEndings + 1];
    private readonly ushort[][] moves = [.. Enumerable.Range(0, AlphaBeta2.MaxDepthOfEndings + 2).Select(_ => new ushort[Board.MaxNumberOfMoves])];

    /// <summary>Positions visited since the worker was made.</summary>
    public long Nodes { get; private set; }

    /// <summary>
    /// The score of a move for the side that plays it; <see cref="Constants.NegativeInfinity"/> when it is illegal.
    /// </summary>
    /// <param name="hash">Of the position after the move.</param>
    public int Search(BoardState position, ushort move, int depth, int alpha, int beta, out ulong hash)
    {
        killers.AsSpan().Clear();
        transpositionTable.Clear();
        board.RestoreState(position);
        bool isLegal = board.MakeMove(move);
        hash = board.ZobristHash;
        return isLegal ? -AlphaBetaTT(-beta, -alpha, depth - 1, 0) : Constants.NegativeInfinity;
    }

    private int AlphaBetaTT(int alpha, int beta, int depthLeft, int level)
    {
        Nodes++;
        ulong hash = board.ZobristHash;
        int givenAlpha = alpha;
        TranspositionTableEntry known = transpositionTable.Retrieve(hash);
        if (known.IsValid && known.DepthSearched >= depthLeft)
        {
            if (known.EntryType == TranspositionTableEntry.EntryTypeExactValue)
                return known.Score;
            if (known.EntryType == TranspositionTableEntry.EntryTypeLowerBound)
                alpha = Math.Max(alpha, known.Score);
            else
                beta = Math.Min(beta, known.Score);
            if (alpha >= beta)
                return known.Score;
        }

        int score = depthLeft == 0
            ? Quiescence_Limited(alpha, beta, (level + 1) % 2)
            : SearchMoves(alpha, beta, depthLeft, level);
        transpositionTable.Add(new(hash, score, depthLeft, EntryType(score, givenAlpha, beta)));
        return score;
    }

    private static int EntryType(int score, int alpha, int beta) =>
        score <= alpha ? TranspositionTableEntry.EntryTypeUpperBound
        : score >= beta ? TranspositionTableEntry.EntryTypeLowerBound
        : TranspositionTableEntry.EntryTypeExactValue;

    private int SearchMoves(int alpha, int beta, int depthLeft, int level)
    {
        Span<ushort> buffer = moves[level];
        Span<ushort> candidates = buffer[..board.GenerateMoves(buffer)];
        PutKillerFirst(candidates, killers[level]);
        killers[level + 1] = 0;

        // A mate counts for more the sooner it comes.
        int best = level + Constants.NegativeInfinity;
        bool hasLegalMove = false;
        foreach (ushort move in candidates)
        {
            if (!board.MakeMove(move, out MoveUndo undo))
                continue;

            hasLegalMove = true;
            int score = -AlphaBetaTT(-beta, -alpha, depthLeft - 1, level + 1);
            board.UnmakeMove(undo);
            best = Math.Max(best, score);
            alpha = Math.Max(alpha, best);
            if (best >= beta)
            {
                killers[level] = move;
                break;
            }
        }

        return hasLegalMove || board.IsInCheck(board.sideToMove) ? best : Constants.DrawScore;
    }

    private static void PutKillerFirst(Span<ushort> candidates, ushort killer)
    {
        int place = killer == 0 ? -1 : candidates.IndexOf(killer);
        if (place > 0)
            (candidates[0], candidates[place]) = (candidates[place], candidates[0]);
    }

    /// <summary>Follows captures alone, so that a score is not taken in the middle of an exchange.</summary>
    private int Quiescence_Limited(int alpha, int beta, int depthLeft)
    {
        int score = Evaluation2.EvaluateFromPerspectiveOf(board, board.sideToMove);
        if (depthLeft == 0)
            return score;
        if (score >= beta)
            return beta;

        alpha = Math.Max(alpha, score);
        Span<ushort> buffer = moves[^1];
        foreach (ushort move in buffer[..board.GenerateCaptureMoves(buffer)])
        {
            if (!board.MakeMove(move, out MoveUndo undo))
                continue;

            Nodes++;
            score = -Quiescence_Limited(-beta, -alpha, depthLeft - 1);
            board.UnmakeMove(undo);
            if (score >= beta)
                return beta;
            alpha = Math.Max(alpha, score);
        }

        return alpha;
    }
}
