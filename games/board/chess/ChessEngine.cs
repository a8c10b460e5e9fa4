using System.Numerics;
using Harrowmint.Doravix.Chess2.Engine;
using Harrowmint.Shared;

namespace Harrowmint.Doravix.Chess2;

/// <summary>Joins a match to the engine: lists and makes the person's moves, searches and makes the bot's.</summary>
public sealed class ChessEngine
{
    private const int SlowSearchInMilliseconds = 5000;

    private readonly Board board;
    private readonly AlphaBeta2 alphaBeta2 = new();
    private readonly Func<Board, int, CancellationToken, SearchResult> search;
    private readonly List<SearchResult> searches = [];

    /// <param name="match">Is told what happens to the pieces, in order.</param>
    /// <param name="search">Finds a move for a board at a handicap, as <see cref="AlphaBeta2.IDASParallel"/> does.</param>
    /// <param name="start">Where the match begins, if not at its beginning.</param>
    public ChessEngine(Engine.EventHandler match, Func<Board, int, CancellationToken, SearchResult>? search = null, BoardState? start = null)
    {
        this.search = search ?? alphaBeta2.IDASParallel;
        board = start is null ? new() : new(start);
        board.eventHandler = match;
    }

    /// <summary>The range of the bot's strength. Already the second-best moves lose quickly, so it lies close to the best.</summary>
    public static Vector2 StrengthInterval(Difficulty difficulty) => difficulty.Choose<Vector2>(new(0.92f, 0.96f), new(0.94f, 0.975f), new(0.97f, 1), new(0.95f, 0.99f));

    /// <summary>Whether the side to move is in check.</summary>
    public bool IsInCheck => board.IsInCheck(board.sideToMove);

    public void SetSideToMove(int side) => board.sideToMove = side;

    /// <summary>What stands on a square.</summary>
    public Piece PieceOn(int square) => board.PieceOn(square);

    /// <summary>Where the piece on a square could go, and whether it may. Nowhere from an empty square.</summary>
    public List<Chess2Move> GetPossibleMoves(byte square)
    {
        List<Chess2Move> moves = [];
        if (board.PieceOn(square) == Piece.None)
            return moves;

        ulong own = board.GetBoardForSide(board.sideToMove);
        for (ulong targets = board.GetValidMovesForPiece(board.PieceOn(square), square, own); targets != 0; targets &= targets - 1)
        {
            byte target = (byte)BitOperations.TrailingZeroCount(targets);
            ushort move = board.EncodeMove(square, target);
            moves.Add(new(target, board.IsLegalMove(move), MoveFormat.IsCapture(move)));
        }

        return moves;
    }

    /// <summary>Makes a person's move; nothing happens when the rules forbid it.</summary>
    public void MakeMove(byte from, byte to) => MakeMoveWithEvents(board.EncodeMove(from, to));

    /// <summary>
    /// The bot's choice for the side to move; nothing when the search failed. May run on any thread while nobody moves.
    /// </summary>
    /// <param name="floatHandicap">0 for the best move found, up to 1 for the worst.</param>
    public SearchResult FindCPUMove(float floatHandicap, CancellationToken cancellation = default)
    {
        try
        {
            int handicap = Evaluation2.IsNearlyWon(board) ? 0 : (int)MathF.Round(floatHandicap * AlphaBeta2.MaxHandicap);
            return search(board, handicap, cancellation);
        }
        catch (Exception exception) when (exception is not OperationCanceledException)
        {
            Log.Exception(exception);
            return default;
        }
    }

    /// <summary>Makes the bot's choice, or any other move if the rules forbid that one. False when there is none to make.</summary>
    public bool MakeCPUMove(SearchResult choice)
    {
        if (choice.Depth > 0)
            searches.Add(choice);
        if (choice.ElapsedMilliseconds > SlowSearchInMilliseconds)
            Log.Error($"ChessEngine bot took more than {choice.ElapsedMilliseconds / 1000} seconds!");
        if (MakeMoveWithEvents(choice.Move))
            return true;

        Log.Error("CPU wanted to perform an invalid move! Playing any legal one.");
        ushort[] moves = new ushort[Board.MaxNumberOfMoves];
        return moves.Take(board.GenerateMoves(moves)).Any(MakeMoveWithEvents);
    }

    /// <summary>How the bot searched in this match: averages of one move, or nothing if it made none.</summary>
    public (float Milliseconds, float Depth)? BotStats =>
        searches.Count == 0 ? null : ((float)searches.Average(one => one.ElapsedMilliseconds), (float)searches.Average(one => one.Depth));

    private bool MakeMoveWithEvents(ushort move)
    {
        // A refused move must not be heard of.
        if (!board.IsLegalMove(move))
            return false;

        board.fireEvents = true;
        board.MakeMove(move);
        board.fireEvents = false;
        alphaBeta2.Seen.Add(board.ZobristHash);
        return true;
    }
}
