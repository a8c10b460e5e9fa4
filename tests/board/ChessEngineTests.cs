using Harrowmint.Doravix.Chess2;

namespace Doravix.Games.Board.Tests;

public class ChessEngineTests
{
    private readonly RecordingMatch match = new();

    [Fact]
    public void Person_and_bot_move_in_turn()
    {
        using ChessEngine engine = new(match);
        engine.MakeMove(12, 28);
        Assert.True(engine.MakeCPUMove(0));
        match.RunQueue();

        Assert.Equal("move 12-28", match.Events[0]);
        Assert.Equal(2, match.Events.Count);
    }

    [Fact]
    public void Moves_that_expose_the_king_are_listed_as_not_valid()
    {
        using ChessEngine engine = new(match);
        foreach ((byte from, byte to) in new (byte, byte)[] { (12, 28), (52, 36), (11, 19), (61, 25) })
            engine.MakeMove(from, to);

        Assert.True(engine.IsInCheck);
        Assert.Equal([new Chess2Move(11, true), new(16, false), new(18, true)], engine.GetPossibleMoves(1));
        Assert.Empty(engine.GetPossibleMoves(40));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_failed_search_still_gives_a_move(bool throws)
    {
        using ChessEngine engine = new(match, (_, _) => throws ? throw new InvalidOperationException() : new(0, 0, 0, 0));
        engine.MakeMove(12, 28);

        Assert.True(engine.MakeCPUMove(0));
        match.RunQueue();

        Assert.Equal(2, match.Events.Count);
        Assert.NotEmpty(match.Errors);
    }

    [Fact]
    public void A_checkmated_bot_does_not_wait_for_ever()
    {
        using ChessEngine engine = new(match);
        foreach ((byte from, byte to) in new (byte, byte)[] { (12, 28), (52, 36), (3, 39), (57, 42), (5, 26), (62, 45), (39, 53) })
            engine.MakeMove(from, to);

        Assert.False(engine.MakeCPUMove(0));
    }

    [Fact]
    public void A_match_closed_during_the_search_hears_nothing_more()
    {
        ChessEngine engine = null!;
        engine = new(match, (board, _) =>
        {
            engine.Dispose();
            return new(board.EncodeMove("e7e5"), 4, 10, 0);
        });
        engine.MakeMove(12, 28);

        Assert.False(engine.MakeCPUMove(0));
        match.RunQueue();

        Assert.Empty(match.Events);
    }

    [Fact]
    public void Statistics_are_averages_of_the_bots_moves()
    {
        Queue<(string Move, int Depth, long Time)> searches = new([("e7e5", 4, 800), ("d7d5", 3, 1200)]);
        using ChessEngine engine = new(match, (board, _) =>
        {
            (string move, int depth, long time) = searches.Dequeue();
            return new(board.EncodeMove(move), depth, time, 0);
        });
        engine.TrackBotStats();
        Assert.Null(match.Stats);

        engine.MakeMove(12, 28);
        engine.MakeCPUMove(0);
        engine.MakeMove(11, 27);
        engine.MakeCPUMove(0);
        engine.TrackBotStats();

        Assert.Equal((1000f, 3.5f), match.Stats);
    }

    private sealed class RecordingMatch : IChessMatch
    {
        private readonly Queue<Action> queue = [];

        public List<string> Events { get; } = [];

        public List<string> Errors { get; } = [];

        public (float, float)? Stats { get; private set; }

        public void RunQueue()
        {
            while (queue.TryDequeue(out Action? action))
                action();
        }

        public void RunOnMainThread(Action action) => queue.Enqueue(action);

        public void CapturePiece(byte square) => Events.Add($"capture {square}");

        public void MakeMove(byte fromSquare, byte toSquare) => Events.Add($"move {fromSquare}-{toSquare}");

        public void PromotePiece(byte square) => Events.Add($"promotion {square}");

        public void TrackBotStats(float milliseconds, float depth) => Stats = (milliseconds, depth);

        public void LogInfo(string message)
        {
        }

        public void LogError(string message) => Errors.Add(message);
    }
}
