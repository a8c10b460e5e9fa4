/*
 * Plays chess with red as White, asking the bot or the simple player for a move at each ply. The
 * arena is shared by matches that run at the same time, so each match borrows a search from the
 * bag and gives it back at the end. The choice is checked against the legal moves before the board
 * changes.
 */
using System.Collections.Concurrent;
using Harrowmint.Doravix.Chess2;
using Harrowmint.Doravix.Chess2.Engine;

namespace Doravix.Bots.Arenas;

/// <summary>The simple player takes the most valuable piece in reach and else moves at random.</summary>
public sealed class ChessArena : IArena
{
    private const int MaxPlies = 300;

    // A search has tables of 10 MB, so there are only as many as matches at the same time.
    private readonly ConcurrentBag<AlphaBeta2> idleSearches = [];

    public string Name => "chess";

    public bool RedAlwaysOpens => true;

    public MatchResult Play(MatchSetup setup)
    {
        // A new search is made only when none is idle. No other match can hold this one until it
        // is back in the bag.
        var search = idleSearches.TryTake(out var idle) ? idle : new(threads: 1);
        try
        {
            return Play(setup, search);
        }
        finally
        {
            // This also runs when a match throws, so the big tables are kept for the next match.
            idleSearches.Add(search);
        }
    }

    private static MatchResult Play(MatchSetup setup, AlphaBeta2 search)
    {
        Board board = new();
        var moves = new ushort[Board.MaxNumberOfMoves];
        for (var ply = 0; ply < MaxPlies; ply++)
        {
            var mover = board.sideToMove == Side.White ? Player.RED : Player.BLUE;
            // GenerateMoves fills the buffer and returns how many entries count; the rest may be
            // left from earlier plies.
            ushort[] legal = [.. moves.Take(board.GenerateMoves(moves)).Where(board.IsLegalMove)];
            // The side that has no legal move loses. Since ply starts at 0, it equals the number
            // of moves made so far.
            if (legal.Length == 0) return new(mover.Invert(), ply);

            var move = setup[mover].Level is { } level
                ? setup.Clock.Measure(() => ChooseByBot(search, board, level, setup.Random))
                : ChooseSimply(board, legal, setup.Random);
            if (!legal.Contains(move) || !board.MakeMove(move))
            {
                throw new InvalidOperationException($"{MoveFormat.ConvertToAlgebraicNotation(move)} is illegal in {board}.");
            }
        }

        return new(null, MaxPlies);
    }

    private static ushort ChooseByBot(AlphaBeta2 search, Board board, Difficulty level, Random random)
    {
        var interval = ChessEngine.StrengthInterval(level);
        // A drawn strength of 0.7 leaves a handicap of 0.3, which is 30 % of MaxHandicap. A nearly
        // won board gets 0, so that the bot plays at its full strength there.
        var handicap = Evaluation2.IsNearlyWon(board) ? 0 : 1 - random.Between(interval.X, interval.Y);
        return search.IDASParallel(board, (int)MathF.Round(handicap * AlphaBeta2.MaxHandicap)).Move;
    }

    private static ushort ChooseSimply(Board board, ushort[] legal, Random random)
    {
        // MaxBy keeps the first of equals, so shuffling makes the choice among equal captures, or
        // among quiet moves at 0, a random one.
        random.Shuffle(legal);
        return legal.MaxBy(move =>
            MoveFormat.IsCapture(move) ? Piece.PawnNumber - board.PieceOn(MoveFormat.GetToSquare(move)).Kind + 1 : 0);
    }
}
