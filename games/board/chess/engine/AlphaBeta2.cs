namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>
/// Chooses a move: searches the root moves side by side, deeper and deeper, and then picks one of them
/// by the strength at which the bot is to play.
/// </summary>
public sealed class AlphaBeta2(int threads)
{
    public const int MaxDepth = 4;
    public const int MinDepth = 2;
    public const int TimeLimitInMilliseconds = 1000;

    /// <summary>The handicap that picks the worst move; 0 picks the best.</summary>
    public const int MaxHandicap = 255;

    private const int AspirationWindow = 30;

    private readonly TranspositionTable transpositionTable = new();
    private readonly List<SearchWorker> workers = [];
    private readonly ushort[] moves = new ushort[Board.MaxNumberOfMoves];
    private readonly RootMove[] rootMoves = new RootMove[Board.MaxNumberOfMoves];

    /// <summary>A search that leaves two processors to the rest of the program.</summary>
    public AlphaBeta2()
        : this(Math.Max(Environment.ProcessorCount - 2, 2))
    {
    }

    public int Threads { get; } = threads;

    /// <summary>Positions visited by all searches so far.</summary>
    public long Nodes => workers.Sum(worker => worker.Nodes);

    /// <summary>
    /// Searches to <see cref="MaxDepth"/>, or as deep as the time limit allows. The board is only read.
    /// </summary>
    public SearchResult IDASParallel(Board board, int handicap)
    {
        SearchClock clock = new(TimeLimitInMilliseconds);
        BoardState position = board.GetBoardState();
        int moveCount = board.GenerateMoves(moves);
        while (workers.Count < moveCount)
            workers.Add(new(transpositionTable));

        // The first iteration is over in a moment and always gives a move, so it knows no limit.
        RootMove chosen = RootAlphaBetaTTParallel(position, moveCount, MinDepth, Constants.NegativeInfinity, Constants.PositiveInfinity, handicap, new(int.MaxValue));
        int depth = MinDepth;
        while (depth < MaxDepth && !clock.Check())
        {
            RootMove deeper = SearchAround(chosen.Score, position, moveCount, depth + 1, handicap, clock);
            if (clock.IsExpired)
                break;

            chosen = deeper;
            depth++;
        }

        return new(chosen.Move, depth, clock.ElapsedMilliseconds, chosen.Score);
    }

    /// <summary>One iteration that expects about the score of the last one, and is repeated when it was wrong.</summary>
    private RootMove SearchAround(int expected, BoardState position, int moveCount, int depth, int handicap, SearchClock clock)
    {
        int low = expected - AspirationWindow, high = expected + AspirationWindow;
        RootMove result = RootAlphaBetaTTParallel(position, moveCount, depth, low, high, handicap, clock);
        if (result.Score <= low)
            return RootAlphaBetaTTParallel(position, moveCount, depth, Constants.NegativeInfinity, result.Score, handicap, clock);
        if (result.Score >= high)
            return RootAlphaBetaTTParallel(position, moveCount, depth, result.Score, Constants.PositiveInfinity, handicap, clock);
        return result;
    }

    private RootMove RootAlphaBetaTTParallel(BoardState position, int moveCount, int depth, int alpha, int beta, int handicap, SearchClock clock)
    {
        SharedLoop.Run(moveCount, Threads, i => rootMoves[i] = new(moves[i], workers[i].Search(position, moves[i], depth, alpha, beta, clock)));
        RootMove[] legal = [.. rootMoves.Take(moveCount).Where(move => move.Score != Constants.NegativeInfinity).OrderByDescending(move => move.Score)];
        return legal.Length == 0
            ? new(moveCount > 0 ? moves[0] : (ushort)0, Constants.NegativeInfinity)
            : legal[handicap * legal.Length >> 8];
    }
}
