/*
 * Reads commands line by line and answers them from one board, one search and one handicap that
 * last between lines. Run splits each line into words, Answer picks the action, SetPosition
 * replaces the board and Go searches it. A "position" therefore has to come before the "go" that
 * it is meant for, or the search uses the board as it stands. Unknown commands get no answer.
 */
using Harrowmint.Doravix.Chess2.Engine;

namespace Doravix.ChessTool;

/// <summary>
/// Speaks enough of the Universal Chess Interface to play measured matches against other engines. The search has its
/// own depth and time limit, so the times of "go" are ignored. The option Handicap weakens it from 0 to 255.
/// </summary>
public sealed class UciCommand(TextReader input, TextWriter output)
{
    private static readonly Dictionary<char, int> promotions = new()
    {
        ['q'] = Piece.QueenNumber,
        ['r'] = Piece.RookNumber,
        ['b'] = Piece.BishopNumber,
        ['n'] = Piece.KnightNumber,
    };

    private readonly AlphaBeta2 search = new();
    private Board board = new();
    private int handicap;

    public int Run()
    {
        // The end of the input stops the loop just as "quit" does.
        while (input.ReadLine() is { } line && line.Trim() != "quit")
        {
            try
            {
                Answer(line.Split(' ', StringSplitOptions.RemoveEmptyEntries));
            }
            catch (Exception exception) when (exception is FormatException or KeyNotFoundException or ArgumentException)
            {
                // A line that cannot be read is reported as information, and the loop goes on with
                // the next one.
                output.WriteLine("info string " + exception.Message);
            }

            // The other program waits for the answer, which could otherwise stay in the writer's
            // buffer.
            output.Flush();
        }

        return 0;
    }

    private void Answer(string[] words)
    {
        switch (words.FirstOrDefault())
        {
            case "uci":
                output.WriteLine("id name Doravix Chess");
                output.WriteLine("id author the Doravix team");
                output.WriteLine($"option name Handicap type spin default 0 min 0 max {AlphaBeta2.MaxHandicap}");
                output.WriteLine("uciok");
                break;
            case "isready":
                output.WriteLine("readyok");
                break;
            // Only these five words in this spelling match. A number out of range is clamped, so
            // -5 becomes 0.
            case "setoption" when words is [_, "name", "Handicap", "value", var value]:
                handicap = Math.Clamp(int.Parse(value), 0, AlphaBeta2.MaxHandicap);
                break;
            case "position":
                SetPosition(words);
                break;
            case "go":
                Go();
                break;
        }
    }

    private void SetPosition(string[] words)
    {
        // In "position startpos moves e2e4 e7e5" the index is 2, so the position is the word
        // before it and the moves are the words from 3 on. Without "moves" the index is -1 and
        // everything after the first word is the position.
        int moves = Array.IndexOf(words, "moves");
        string[] position = moves < 0 ? words[1..] : words[1..moves];
        Board next = position is ["fen", ..] ? new(PositionText.Read(string.Join(' ', position[1..]))) : new();
        foreach (string move in moves < 0 ? [] : words[(moves + 1)..])
            Play(next, move);
        // Assigned only after every move has been played, so an illegal move leaves the former
        // board in place.
        board = next;
    }

    private static void Play(Board board, string move)
    {
        // Read before the move, which passes the turn to the other side. For "e7e8n" the new piece
        // on e8 must be a knight of the side that moved.
        int side = board.sideToMove;
        if (!board.MakeUserMove(move))
            throw new FormatException("Illegal move: " + move);

        // The engine's own pawns always become queens, its opponents' need not.
        if (move.Length == 5)
            board.ReplacePiece(Piece.Of(side, promotions[move[4]]), Constants.AlgebraicToIntegerIndex[move[2..4]]);
    }

    private void Go()
    {
        SearchResult result = search.IDASParallel(board, handicap);
        output.WriteLine($"info depth {result.Depth} score cp {result.Score} time {result.ElapsedMilliseconds}");
        // Without a legal move to give, the answer is "0000", the protocol's null move.
        output.WriteLine("bestmove " + (board.IsLegalMove(result.Move) ? MoveFormat.ConvertToAlgebraicNotation(result.Move) : "0000"));
    }
}
