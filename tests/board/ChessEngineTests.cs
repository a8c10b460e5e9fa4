/*
 * Tests the chess engine by square numbers, without a board on screen. Moves go in through
 * MakeMove and MakeCPUMove, and the engine reports what happens to a RecordingMatch, whose list
 * the tests read. Squares count from 0 in rows of eight, so 12 to 28 is a pawn going two rows up.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Chess2;
using Harrowmint.Doravix.Chess2.Engine;

namespace Doravix.Games.Board.Tests;

public class ChessEngineTests
{
    /// <summary>
    /// xUnit creates the class anew for each test, so the list of events starts empty.
    /// </summary>
    private readonly RecordingMatch match = new();

    [Fact]
    public void Person_and_bot_move_in_turn()
    {
        ChessEngine engine = new(match);
        engine.MakeMove(12, 28);
        Assert.True(engine.MakeCPUMove(engine.FindCPUMove(0)));

        Assert.Equal("move 12-28", match.Events[0]);
        // No capture is possible in reply to the first move, so the bot adds just one event.
        Assert.Equal(2, match.Events.Count);
    }

    [Fact]
    public void Moves_that_expose_the_king_are_listed_as_not_valid()
    {
        ChessEngine engine = new(match);
        // The last move puts a bishop on 25, which checks the king on 4 through the empty square
        // 11.
        foreach ((byte from, byte to) in new (byte, byte)[] { (12, 28), (52, 36), (11, 19), (61, 25) })
            engine.MakeMove(from, to);

        Assert.True(engine.IsInCheck);
        // The knight on 1 may go to 11 or 18, both between bishop and king. 16 leaves the check
        // standing, so it is listed as not valid. Square 40 is empty and lists nothing.
        Assert.Equal([new Chess2Move(11, true), new(16, false), new(18, true)], engine.GetPossibleMoves(1));
        Assert.Empty(engine.GetPossibleMoves(40));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_failed_search_still_gives_a_move(bool throws)
    {
        // What is logged outside of all worlds goes to the latest one, which may be that of a test in which nothing must fail.
        _ = new World();
        // The search fails in one of two ways: it throws, or it returns 0 as its move.
        ChessEngine engine = new(match, (_, _, _) => throws ? throw new InvalidOperationException() : new(0, 4, 0, 0));
        engine.MakeMove(12, 28);

        Assert.True(engine.MakeCPUMove(engine.FindCPUMove(0)));
        Assert.Equal(2, match.Events.Count);
    }

    [Fact]
    public void A_search_ends_when_nobody_waits_for_it()
    {
        // The token is cancelled beforehand, so the test need not time anything.
        Assert.Throws<OperationCanceledException>(() => new ChessEngine(match).FindCPUMove(0, new(canceled: true)));
    }

    [Fact]
    public void Statistics_are_averages_of_the_bots_moves()
    {
        ChessEngine engine = new(match);
        Assert.Null(engine.BotStats);

        engine.MakeMove(12, 28);
        engine.MakeCPUMove(new(MoveFormat.Compose(52, 36, 0), Depth: 4, ElapsedMilliseconds: 800, Score: 0));
        engine.MakeMove(11, 27);
        engine.MakeCPUMove(new(MoveFormat.Compose(51, 35, 0), Depth: 3, ElapsedMilliseconds: 1200, Score: 0));

        // (800 + 1200) / 2 is 1000 and (4 + 3) / 2 is 3.5; the person's moves do not count.
        Assert.Equal((1000f, 3.5f), engine.BotStats);
    }

    /// <summary>
    /// Keeps the reports as text in the order they arrive, so that kind, squares and number can be
    /// compared at once.
    /// </summary>
    private sealed class RecordingMatch : Harrowmint.Doravix.Chess2.Engine.EventHandler
    {
        public List<string> Events { get; } = [];

        public void OnCapturedPiece(byte square) => Events.Add($"capture {square}");

        public void OnMovePiece(byte fromSquare, byte toSquare) => Events.Add($"move {fromSquare}-{toSquare}");

        public void OnPromotion(byte square) => Events.Add($"promotion {square}");
    }
}
