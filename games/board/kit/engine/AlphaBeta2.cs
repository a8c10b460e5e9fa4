using System.Diagnostics;

namespace Harrowmint.Doravix.Chess2.Engine;

/// <summary>
/// Chooses a move: searches the root moves side by side, deeper and deeper, and then picks one of them by the strength at which the bot is to
/// play. The answer depends on the position alone, however many threads there are and however busy the machine is.
/// </summary>
public sealed class AlphaBeta2(int threads)
{
    public const int MaxDepth = 4;
    public const int MinDepth = 2;

    /// <summary>Endings, where there is little to try, are searched deeper: they need a plan.</summary>
    public const int MaxDepthOfEndings = 8;

    /// <summary>The handicap that picks the worst move; 0 picks the best.</summary>
    public const int MaxHandicap = 255;

    private const int AspirationWindow = 30;
    private const int PiecesOfEnding = 6;

    /// <summary>After so many positions there is no time for a deeper iteration: that takes about ten times as many.</summary>
    private const int MostNodesBeforeNextDepth = 200_000;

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
    /// Positions that a match has seen. No draw ends it, so whoever is ahead must not go round in circles: coming back to one is worth nothing.
    /// </summary>
    public HashSet<ulong> Seen { get; } = [];

    /// <summary>Searches as deep as the position allows. The board is only read.</summary>
    /// <exception cref="OperationCanceledException">Nobody waits for the answer any more.</exception>
    public SearchResult IDASParallel(Board board, int handicap, CancellationToken cancellation = default)
    {
        long start = Stopwatch.GetTimestamp(), nodes = Nodes;
        BoardState position = board.GetBoardState();
        int moveCount = board.GenerateMoves(moves);
        while (workers.Count < moveCount)
            workers.Add(new());

        int depth = MinDepth, deepest = board.CountPieces() <= PiecesOfEnding ? MaxDepthOfEndings : MaxDepth;
        RootMove chosen = RootAlphaBetaTTParallel(position, moveCount, depth, Constants.NegativeInfinity, Constants.PositiveInfinity, handicap, cancellation);
        while (depth < deepest && Nodes - nodes < MostNodesBeforeNextDepth)
            chosen = SearchAround(chosen.Score, position, moveCount, ++depth, handicap, cancellation);

        return new(chosen.Move, depth, (long)Stopwatch.GetElapsedTime(start).TotalMilliseconds, chosen.Score);
    }

    /// <summary>One iteration that expects about the score of the last one, and is repeated when it was wrong.</summary>
    private RootMove SearchAround(int expected, BoardState position, int moveCount, int depth, int handicap, CancellationToken cancellation)
    {
        int low = expected - AspirationWindow, high = expected + AspirationWindow;
        RootMove result = RootAlphaBetaTTParallel(position, moveCount, depth, low, high, handicap, cancellation);
        if (result.Score <= low)
            return RootAlphaBetaTTParallel(position, moveCount, depth, Constants.NegativeInfinity, result.Score, handicap, cancellation);
        if (result.Score >= high)
            return RootAlphaBetaTTParallel(position, moveCount, depth, result.Score, Constants.PositiveInfinity, handicap, cancellation);
        return result;
    }

    private RootMove RootAlphaBetaTTParallel(BoardState position, int moveCount, int depth, int alpha, int beta, int handicap, CancellationToken cancellation)
    {
        SharedLoop.Run(moveCount, Threads, i =>
        {
            cancellation.ThrowIfCancellationRequested();
            int score = workers[i].Search(position, moves[i], depth, alpha, beta, out ulong hash);
            rootMoves[i] = new(moves[i], Seen.Contains(hash) ? Math.Min(score, Constants.DrawScore) : score);
        });
        RootMove[] legal = [.. rootMoves.Take(moveCount).Where(move => move.Score != Constants.NegativeInfinity).OrderByDescending(move => move.Score)];
        return legal.Length == 0
            ? new(moveCount > 0 ? moves[0] : (ushort)0, Constants.NegativeInfinity)
            : legal[handicap * legal.Length >> 8];
    }
}
