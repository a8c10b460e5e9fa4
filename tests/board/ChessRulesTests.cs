/*
 * Checks the rules of the chess board: counts of reachable positions, promotion, castling, en
 * passant, forbidden moves, undoing, hashing and position text. The tests set up a board, mostly
 * from position text, play moves on it and compare what the board, its hash or its listener
 * reports afterwards. Squares are numbered from a1 = 0 row by row, so e1 is 4, d5 is 35 and a8 is
 * 56.
 */
using Doravix.ChessTool;
using Harrowmint.Doravix.Chess2.Engine;

namespace Doravix.Games.Board.Tests;

public class ChessRulesTests
{
    private const string CastlingPosition = "r3k2r/8/8/8/8/8/8/R3K2R w KQkq - 0 1";

    /// <summary>
    /// Only the name goes to the theory; the test looks the position up with Single, so a name used
    /// twice would make it throw.
    /// </summary>
    public static TheoryData<string> PositionNames => [.. PerftPosition.All.Select(position => position.Name)];

    [Theory]
    [MemberData(nameof(PositionNames))]
    public void Move_generator_counts_the_known_numbers_of_positions(string name)
    {
        PerftPosition position = PerftPosition.All.Single(candidate => candidate.Name == name);
        Chess2Board board = new(PositionText.Read(position.Text));

        // All four depths run on the same board, so Count has to leave it as it was.
        long[] counts = [.. Enumerable.Range(1, 4).Select(depth => Perft.Count(board, depth, everyPromotion: true))];

        Assert.Equal(position.Counts[..4], counts);
    }

    [Fact]
    public void A_pawn_can_only_become_a_queen()
    {
        Chess2Board board = new(PositionText.Read("7k/P7/8/8/8/8/8/7K w - - 0 1"));

        // The king on h1 can go to g1, g2 and h2, and the pawn adds one move; with every promotion
        // listed it would add four.
        Assert.Equal(4, Perft.Count(board, 1, everyPromotion: false));
        Assert.True(board.MakeUserMove("a7a8q"));
        Assert.Equal(Piece.WhiteQueen, board.PieceOn(56));
    }

    /// <summary>
    /// In castling the king's move is reported before the rook's. The en passant capture names 35
    /// (d5), where the taken pawn stands, and not 43 (d6), where the taker lands.
    /// </summary>
    [Theory]
    [InlineData(CastlingPosition, "e1g1", "move 4-6, move 7-5")]
    [InlineData(CastlingPosition, "e1c1", "move 4-2, move 0-3")]
    [InlineData("4k3/8/8/3pP3/8/8/8/4K3 w - d6 0 1", "e5d6", "capture 35, move 36-43")]
    [InlineData("1n2k3/P7/8/8/8/8/8/4K3 w - - 0 1", "a7b8", "capture 57, move 48-57, promotion 57")]
    public void Listener_hears_what_happens_in_order(string position, string move, string expected)
    {
        EventRecorder recorder = new();
        Chess2Board board = new(PositionText.Read(position)) { eventHandler = recorder, fireEvents = true };

        Assert.True(board.MakeUserMove(move));

        Assert.Equal(expected, string.Join(", ", recorder.Events));
    }

    [Theory]
    [InlineData("4k3/8/8/8/8/8/8/RN2K3 w Q - 0 1", "e1c1", "a piece stands on b1")]
    [InlineData("4k3/8/8/8/2b5/8/8/4K2R w K - 0 1", "e1g1", "f1 is attacked")]
    [InlineData("4r1k1/8/8/8/8/8/8/4K2R w K - 0 1", "e1g1", "the king is in check")]
    [InlineData("4r1k1/8/8/8/8/8/4R3/4K3 w - - 0 1", "e2d2", "the rook is pinned")]
    [InlineData("4k3/8/8/3pP3/8/8/8/4K3 w - - 0 1", "e5d6", "the pawn beside did not just make its double step")]
    [InlineData("4k3/8/8/8/8/8/8/4K3 w - - 0 1", "e8e7", "it is not Black's turn")]
    public void Forbidden_moves_change_nothing(string position, string move, string reason)
    {
        Chess2Board board = new(PositionText.Read(position));
        ulong hash = board.ZobristHash;
        string before = board.ToString();

        Assert.False(board.MakeUserMove(move), reason);
        // White is to move in all these positions, so the side can be fixed here; together with
        // hash and text it shows that a refused move leaves no trace.
        Assert.Equal((hash, before, Side.White), (board.ZobristHash, board.ToString(), board.sideToMove));
    }

    [Fact]
    public void Taking_moves_back_restores_position_and_hash()
    {
        Random random = new(3);
        Chess2Board board = new(PositionText.Read(PerftPosition.All[1].Text));
        (string, ulong) start = (board.ToString(), board.ZobristHash);
        ushort[] moves = new ushort[Chess2Board.MaxNumberOfMoves];
        Stack<MoveUndo> played = [];
        // A refused move is not pushed and so is never taken back; it must leave the board as it
        // was, or the way back would end elsewhere.
        while (played.Count < 200 && board.GenerateMoves(moves) is > 0 and var count)
            if (board.MakeMove(moves[random.Next(count)], out MoveUndo undo))
                played.Push(undo);

        while (played.TryPop(out MoveUndo last))
            board.UnmakeMove(last);

        Assert.Equal(start, (board.ToString(), board.ZobristHash));
    }

    [Fact]
    public void Hash_knows_a_position_however_it_was_reached()
    {
        Chess2Board board = new();
        // Plays the moves and then restores the state it began with, so that the calls don't
        // influence each other; without moves it gives the hash of the start.
        ulong After(params string[] moves)
        {
            BoardState start = board.GetBoardState();
            Assert.All(moves, move => Assert.True(board.MakeUserMove(move)));
            ulong hash = board.ZobristHash;
            board.RestoreState(start);
            return hash;
        }

        ulong direct = After("g1f3", "g8f6", "b1c3", "b8c6");

        Assert.Equal(direct, After("b1c3", "b8c6", "g1f3", "g8f6"));
        // Both lines end with a pawn on e4 and a knight on f6, but after three half-moves Black is
        // to move, after two White.
        Assert.NotEqual(After("e2e3", "g8f6", "e3e4"), After("e2e4", "g8f6"));
        // All pieces are home again with White to move, yet the rooks of h1 and h8 have moved, so
        // castling on that side is lost and the hash must tell.
        Assert.NotEqual(After(), After("g1f3", "g8f6", "h1g1", "h8g8", "g1h1", "g8h8", "f3g1", "f6g8"));
    }

    [Fact]
    public void Position_text_shows_the_placement()
    {
        Assert.Equal("rnbqkbnr/pppppppp/8/8/8/8/PPPPPPPP/RNBQKBNR w KQkq - 0 1", new Chess2Board().ToString());
        Assert.Throws<FormatException>(() => PositionText.Read("rnbqkbnr/pppppppp/9/8/8/8/PPPPPPPP/RNBQKBNR w KQkq - 0 1"));
    }

    /// <summary>
    /// The interface is written with its full name because System has an EventHandler too.
    /// </summary>
    private sealed class EventRecorder : Harrowmint.Doravix.Chess2.Engine.EventHandler
    {
        public List<string> Events { get; } = [];

        public void OnMovePiece(byte fromSquare, byte toSquare) => Events.Add($"move {fromSquare}-{toSquare}");

        public void OnCapturedPiece(byte square) => Events.Add($"capture {square}");

        public void OnPromotion(byte square) => Events.Add($"promotion {square}");
    }
}
