using System.Numerics;
using Harrowmint.Doravix.Chess2.Engine;

namespace Harrowmint.Doravix.Chess2;

/// <summary>
/// Joins a match to the engine: lists and makes the person's moves, searches and makes the bot's,
/// and hands what happens to the pieces to the match on the main thread.
/// </summary>
public sealed class ChessEngine : Engine.EventHandler, IDisposable
{
    private const int SlowSearchInMilliseconds = 5000;

    private readonly IChessMatch match;
    private readonly Func<Board, int, SearchResult> search;
    private volatile Board? board = new();
    private volatile bool isInCheck;
    private int botDepthSum;
    private long botTimeSum;
    private int botCount;

    public ChessEngine(IChessMatch match)
        : this(match, new AlphaBeta2())
    {
    }

    /// <param name="match">The match to play in.</param>
    /// <param name="search">Finds a move for a board at a handicap, as <see cref="AlphaBeta2.IDASParallel"/> does.</param>
    public ChessEngine(IChessMatch match, Func<Board, int, SearchResult> search)
    {
        this.match = match;
        this.search = search;
        board.eventHandler = this;
    }

    private ChessEngine(IChessMatch match, AlphaBeta2 alphaBeta2)
        : this(match, alphaBeta2.IDASParallel) => match.LogInfo($"AlphaBeta2 using {alphaBeta2.Threads} processor cores.");

    /// <summary>The range of the bot's strength. Already the second-best moves lose quickly, so it lies close to the best.</summary>
    public static Vector2 StrengthInterval(Difficulty difficulty) => difficulty switch
    {
        Difficulty.Easy => new(0.9f, 0.95f),
        Difficulty.Medium => new(0.94f, 0.975f),
        Difficulty.Online => new(0.95f, 0.99f),
        _ => new(0.985f, 1),
    };

    /// <summary>Whether the side to move is in check; known before the events of the last move arrive.</summary>
    public bool IsInCheck => isInCheck;

    private Board OpenBoard => board ?? throw new ObjectDisposedException(nameof(ChessEngine));

    /// <summary>From now on events and the move of a running search are dropped.</summary>
    public void Dispose() => board = null;

    public void SetSideToMove(int side) => OpenBoard.sideToMove = side;

    /// <summary>Where the piece on a square could go, and whether it may. Nowhere from an empty square.</summary>
    public List<Chess2Move> GetPossibleMoves(byte square)
    {
        Board position = OpenBoard;
        List<Chess2Move> moves = [];
        if (position.PieceOn(square) == Piece.None)
            return moves;

        ulong own = position.GetBoardForSide(position.sideToMove);
        for (ulong targets = position.GetValidMovesForPiece(position.PieceOn(square), square, own); targets != 0; targets &= targets - 1)
        {
            byte target = (byte)BitOperations.TrailingZeroCount(targets);
            moves.Add(new(target, position.IsLegalMove(position.EncodeMove(square, target))));
        }

        return moves;
    }

    /// <summary>Makes a person's move; nothing happens when the rules forbid it.</summary>
    public void MakeMove(byte from, byte to)
    {
        Board position = OpenBoard;
        MakeMoveWithEvents(position, position.EncodeMove(from, to));
    }

    /// <summary>
    /// Searches and makes Black's move. Takes up to a second or more, so give it a thread of its own. False when there
    /// was none to make: the match must not wait for an answer then.
    /// </summary>
    /// <param name="floatHandicap">0 for the best move found, up to 1 for the worst.</param>
    public bool MakeCPUMove(float floatHandicap)
    {
        if (board is not { } searched || searched.sideToMove != Side.Black)
        {
            match.LogError("Not the CPUs move!");
            return false;
        }

        ushort move = FindMove(searched, floatHandicap);

        // The game may have been closed during the search.
        if (board is not { } position)
        {
            match.LogInfo("ChessEngine already disposed - don't perform the move!");
            return false;
        }

        if (MakeMoveWithEvents(position, move))
            return true;

        match.LogError("CPU wanted to perform an invalid move! Playing any legal one.");
        return MakeAnyMove(position);
    }

    public void TrackBotStats()
    {
        if (botCount > 0)
            match.TrackBotStats((float)botTimeSum / botCount, (float)botDepthSum / botCount);
    }

    void Engine.EventHandler.OnCapturedPiece(byte square) => DispatchEvent(() => match.CapturePiece(square));

    void Engine.EventHandler.OnMovePiece(byte fromSquare, byte toSquare) => DispatchEvent(() => match.MakeMove(fromSquare, toSquare));

    void Engine.EventHandler.OnPromotion(byte square) => DispatchEvent(() => match.PromotePiece(square));

    /// <summary>The bot's choice, or 0 when the search failed.</summary>
    private ushort FindMove(Board position, float floatHandicap)
    {
        try
        {
            int handicap = (int)MathF.Round(floatHandicap * AlphaBeta2.MaxHandicap);
            SearchResult result = search(position, handicap);
            botDepthSum += result.Depth;
            botTimeSum += result.ElapsedMilliseconds;
            botCount++;
            if (result.ElapsedMilliseconds > SlowSearchInMilliseconds)
                match.LogError($"ChessEngine bot took more than {result.ElapsedMilliseconds / 1000} seconds!");
            return result.Move;
        }
        catch (Exception exception)
        {
            match.LogError("ChessEngine search failed: " + exception);
            return 0;
        }
    }

    private bool MakeAnyMove(Board position)
    {
        ushort[] moves = new ushort[Board.MaxNumberOfMoves];
        int count = position.GenerateMoves(moves);
        return moves.Take(count).Any(move => MakeMoveWithEvents(position, move));
    }

    private bool MakeMoveWithEvents(Board position, ushort move)
    {
        // Tried in silence first: a refused move must not be heard of, and check is known before the events arrive.
        if (!position.IsPseudoLegalMove(move) || !position.MakeMove(move, out MoveUndo undo))
            return false;

        isInCheck = position.IsInCheck(position.sideToMove);
        position.UnmakeMove(undo);
        position.fireEvents = true;
        position.MakeMove(move);
        position.fireEvents = false;
        return true;
    }

    private void DispatchEvent(Action action) => match.RunOnMainThread(() =>
    {
        if (board is null)
            match.LogInfo("ChessEngine already disposed: Not dispatching event");
        else
            action();
    });
}
