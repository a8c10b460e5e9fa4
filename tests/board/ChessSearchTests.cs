/*
 * Checks how the chess program judges positions and chooses moves. Positions are read from text,
 * scored by the evaluation or given to the parallel search, and the move and score that come back
 * are compared with known answers, with each other, or played on until the game ends. A score is
 * seen from the side that is asked about or is to move, so being mated is as negative as mating is
 * positive.
 */
using Doravix.ChessTool;
using Harrowmint.Doravix.Chess2.Engine;

namespace Doravix.Games.Board.Tests;

public class ChessSearchTests
{
    /// <summary>
    /// xUnit makes a new instance of the class for each case, so a searcher is shared only by the
    /// searches within one case.
    /// </summary>
    private readonly AlphaBeta2 search = new();

    /// <summary>
    /// Only the asking side's own squares count. White's lone pawn gives White 100 - 20 - 30 = 50,
    /// but Black, a pawn down, gets -100 - 30 = -130 and not -50; for the same reason both sides
    /// see -95 at the start.
    /// </summary>
    [Theory]
    [InlineData("rnbqkbnr/pppppppp/8/8/8/8/PPPPPPPP/RNBQKBNR w KQkq - 0 1", Side.White, -95)]
    [InlineData("rnbqkbnr/pppppppp/8/8/8/8/PPPPPPPP/RNBQKBNR w KQkq - 0 1", Side.Black, -95)]
    [InlineData("4k3/8/8/8/8/8/4P3/4K3 w - - 0 1", Side.White, 100 - 20 - 30)]
    [InlineData("4k3/8/8/8/8/8/4P3/4K3 w - - 0 1", Side.Black, -100 - 30)]
    public void Position_is_scored_by_material_and_own_squares(string position, int side, int expected) =>
        Assert.Equal(expected, Evaluation2.EvaluateFromPerspectiveOf(new(PositionText.Read(position)), side));

    /// <summary>
    /// In the third position White is already mated, so no move is expected. The last one leaves
    /// the score open and checks the move only.
    /// </summary>
    [Theory]
    [InlineData("6k1/5ppp/8/8/8/8/8/K2R4 w - - 0 1", "d1d8", 100_000_000)]
    [InlineData("k2r4/8/8/8/8/8/5PPP/6K1 b - - 0 1", "d8d1", 100_000_000)]
    [InlineData("7k/8/8/8/8/8/r7/1r5K w - - 0 1", "", -100_000_000)]
    [InlineData("k7/8/8/3q4/4P3/8/8/K7 w - - 0 1", "e4d5", null)]
    public void Best_move_is_found(string position, string expected, int? score)
    {
        Chess2Board board = new(PositionText.Read(position));

        SearchResult result = search.IDASParallel(board, handicap: 0);

        Assert.Equal(expected, board.IsLegalMove(result.Move) ? MoveFormat.ConvertToAlgebraicNotation(result.Move) : "");
        // Without an expected score the result is compared with itself and passes.
        Assert.Equal(score ?? result.Score, result.Score);
    }

    [Fact]
    public void A_greater_handicap_plays_a_worse_move()
    {
        // The queen is attacked; of all moves only the capture wins.
        Chess2Board board = new(PositionText.Read("7k/8/8/3r4/4Q3/8/8/K7 w - - 0 1"));

        SearchResult[] results = [.. new[] { 0, 100, 255 }.Select(handicap => search.IDASParallel(board, handicap))];

        Assert.Equal("e4d5", MoveFormat.ConvertToAlgebraicNotation(results[0].Move));
        Assert.NotEqual(results[0].Move, results[1].Move);
        // The two handicapped searches may reach equal scores, but both must stay below the
        // full-strength one.
        Assert.True(results[0].Score > results[1].Score && results[1].Score >= results[2].Score);
    }

    [Fact]
    public void The_answer_does_not_depend_on_the_machine()
    {
        // The time taken differs from run to run, so it is set to zero before whole results are
        // compared.
        SearchResult Find(AlphaBeta2 searcher, string position) => searcher.IDASParallel(new(PositionText.Read(position)), handicap: 9) with { ElapsedMilliseconds = 0 };

        // This searcher goes through all positions while the other is new for each, so what a
        // searcher keeps from earlier positions must not change an answer either.
        AlphaBeta2 single = new(threads: 1);
        foreach (string position in PerftPosition.All.Select(known => known.Text))
            Assert.Equal(Find(single, position), Find(new(threads: 6), position));
    }

    [Theory]
    [InlineData("4k3/8/8/8/8/8/8/3QK3 b - - 0 1")]
    [InlineData("8/8/8/3k4/8/8/8/R3K3 b - - 0 1")]
    [InlineData("8/8/3k4/8/3PP3/8/3K4/8 b - - 0 1")]
    public void A_won_ending_is_brought_to_its_end(string position)
    {
        Chess2Board board = new(PositionText.Read(position));
        ushort[] moves = new ushort[Chess2Board.MaxNumberOfMoves];
        // One searcher plays both sides, Black first. The game has to end within 120 half-moves,
        // and the side left without a legal move has to be Black.
        for (int ply = 0; ply < 120; ply++)
        {
            // The generated moves are filtered once more, because a listed move may still be
            // refused by IsLegalMove.
            if (!moves.Take(board.GenerateMoves(moves)).Any(board.IsLegalMove))
            {
                Assert.Equal(Side.Black, board.sideToMove);
                return;
            }

            Assert.True(board.MakeMove(search.IDASParallel(board, handicap: 0).Move));
        }

        Assert.Fail("Still playing: " + board);
    }
}
