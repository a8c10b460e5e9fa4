/*
 * Plays chess matches with the measured bot as black, which counts as blue, and the opponent as
 * white. The public Play borrows a search from the shared bag and the private one runs the match
 * with it, for both sides if both are bots. Each ply lists the legal moves, lets a bot or
 * ChooseSimply pick one, and checks the choice before making it.
 */
using System.Collections.Concurrent;
using Doravix.Games.Board;
using Harrowmint.Doravix.Chess2;
using Harrowmint.Doravix.Chess2.Engine;

namespace Doravix.ChessTool.Matches;

/// <summary>Chess against someone who takes the most valuable piece in reach and else moves at random.</summary>
public sealed class ChessMatch : IBotMatch
{
    private const int MaxPlies = 300;

    // A search has a table of 64 MB, so there are only as many as matches at the same time.
    private readonly ConcurrentBag<AlphaBeta2> idleSearches = [];

    public string Name => "chess";

    public Seat Play(BotLevel level, BotLevel? opponent, int seed)
    {
        // Matches run on several threads, and taking a search out of the bag keeps two of them
        // from using the same one. The finally block returns it even when the match throws.
        AlphaBeta2 search = idleSearches.TryTake(out AlphaBeta2? idle) ? idle : new(threads: 1);
        try
        {
            return Play(search, level, opponent, seed);
        }
        finally
        {
            idleSearches.Add(search);
        }
    }

    private static Seat Play(AlphaBeta2 search, BotLevel level, BotLevel? opponent, int seed)
    {
        Random random = new(seed);
        Board board = new();
        ushort[] moves = new ushort[Board.MaxNumberOfMoves];
        for (int ply = 0; ply < MaxPlies; ply++)
        {
            // GenerateMoves also yields moves that are not legal, so they are filtered before
            // anyone chooses.
            ushort[] legal = [.. moves.Take(board.GenerateMoves(moves)).Where(board.IsLegalMove)];
            // The side that has no legal move loses, so white to move means a win for blue.
            if (legal.Length == 0)
                return board.sideToMove == Side.White ? Seat.Blue : Seat.Red;

            BotLevel? mover = board.sideToMove == Side.Black ? level : opponent;
            ushort move = mover is { } bot ? ChooseByBot(search, board, bot, random) : ChooseSimply(board, legal, random);
            if (!legal.Contains(move) || !board.MakeMove(move))
                throw new InvalidOperationException($"{MoveFormat.ConvertToAlgebraicNotation(move)} is illegal in {board}.");
        }

        return Seat.None;
    }

    private static ushort ChooseSimply(Board board, ushort[] legal, Random random)
    {
        // MaxBy keeps the first of equal moves, so shuffling beforehand makes the choice among
        // them random.
        random.Shuffle(legal);
        // Taking a pawn is worth 1, which still beats the 0 of a quiet move. Kinds with lower
        // numbers than the pawn's are worth more.
        return legal.MaxBy(move => MoveFormat.IsCapture(move) ? Piece.PawnNumber - board.PieceOn(MoveFormat.GetToSquare(move)).Kind + 1 : 0);
    }

    private static ushort ChooseByBot(AlphaBeta2 search, Board board, BotLevel level, Random random)
    {
        // Strength and handicap run opposite ways: with a maximum of 255, a strength of 0.75
        // leaves 0.25, which rounds to 64.
        float handicap = 1 - ChessEngine.Tuning[level].Draw(random);
        return search.IDASParallel(board, (int)MathF.Round(handicap * AlphaBeta2.MaxHandicap)).Move;
    }
}
