/*
 * Tests the rules of the block puzzle without a running game: placing and clearing on the board,
 * the shapes, the scores and the move of old saved records. Most board tests draw a position as
 * text, and Draw turns it into a board and the slot where the pivot lands. Place then returns null
 * or a drop that lists the covered and the full slots. Emptying the full ones is a separate call
 * to Clear, and ScoreKeeper is fed with the drops in the order they happen.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.BlockPuzzle;

namespace Doravix.Games.Puzzles.Tests;

public class BlockPuzzleTests
{
    private const string Empty = ".........";
    private static readonly Piece dot = Piece.Parse("@");

    /// <summary>
    /// Slot (5, 5) is blocked and (2, 2) filled. In a piece's text "@" is the pivot and "/" starts
    /// the next lower row. "#@#" at x = 0 would reach x = -1 and fails, while at x = 1 it covers 0
    /// to 2. "#/@" at y = 8 would need y = 9, which is off the board.
    /// </summary>
    [Theory]
    [InlineData("@", 0, 0, true)]
    [InlineData("#@#", 0, 4, false)]
    [InlineData("#@#", 1, 4, true)]
    [InlineData("#/@", 3, 8, false)]
    [InlineData("##/@#", 7, 7, true)]
    [InlineData("@", 5, 5, false)]
    [InlineData("@", 2, 2, false)]
    public void Pieces_need_free_slots(string piece, int x, int y, bool fits)
    {
        BlockBoard board = new([(5, 5)]);
        board.Place(board[2, 2], dot);

        Assert.Equal(fits, board.Place(board[x, y], Piece.Parse(piece)) != null);
    }

    // "#" is filled, "x" blocked, "o" where the piece's pivot lands.
    [Theory]
    [InlineData("@", 0, "o.......")]
    [InlineData("@", 9, "########o")]
    [InlineData("@", 9, "###x####o")]
    [InlineData("@", 9, "###", "##o", "###")]
    [InlineData("@", 17, "########o", "........#", "........#", "........#", "........#", "........#", "........#", "........#", "........#")]
    [InlineData("@", 21, "########o", "......###", "......###", "........#", "........#", "........#", "........#", "........#", "........#")]
    [InlineData("#/@", 18, "########.", "########o")]
    [InlineData("@#", 9, "#######o.")]
    public void Full_units_are_cleared(string piece, int cleared, params string[] rows)
    {
        // The expected counts are unions, so shared slots count once. A row and a column give 9 +
        // 9 - 1 = 17. With the 3 by 3 box in their corner they give 21, because the box adds only
        // the 4 slots that lie in neither.
        var (board, target) = Draw(rows);

        var drop = board.Place(target, Piece.Parse(piece))!;
        BlockBoard.Clear(drop.cleared);

        // A drop is a combo as soon as it clears more than one unit, which means more than 9
        // slots.
        Assert.Equal((cleared, cleared > 9), (drop.cleared.Count, drop.isCombo));
        // A blocked slot helps to fill a line but stays blocked after clearing, while the other
        // slots must be free.
        Assert.All(drop.cleared, slot => Assert.NotEqual(slot.isBlocked, slot.IsFree()));
    }

    [Fact]
    public void Clearing_spreads_from_the_piece()
    {
        var (board, target) = Draw("###o..###");

        var waves = board.Place(target, Piece.Parse("@##"))!.GetWaves();

        // The piece covers x = 3 to 5, which is the first wave. Then come the pairs 2 and 6, 1 and
        // 7, and 0 and 8.
        Assert.Equal([3, 2, 2, 2], waves.Select(wave => wave.Count()));
    }

    [Fact]
    public void The_game_is_over_when_no_piece_fits()
    {
        // Blocking the slots with an even x + y leaves a chequered board. A diagonal step keeps x
        // + y even or odd, so the diagonal piece fits, but two slots side by side always include a
        // blocked one.
        BlockBoard board = new(from x in Enumerable.Range(0, 9) from y in Enumerable.Range(0, 9) where (x + y) % 2 == 0 select (x, y));

        Assert.True(board.Fits(dot));
        Assert.True(board.Fits(Piece.Parse("#./.@")));
        Assert.False(board.Fits(Piece.Parse("@#")));
    }

    [Fact]
    public void Every_shape_holds_its_pivot_and_fits_an_empty_board() =>
        Assert.All(PieceShapes.easy.Concat(PieceShapes.medium).Concat(PieceShapes.hard), shape =>
        {
            Assert.Contains((0, 0), shape.positions);
            Assert.True(new BlockBoard().Fits(shape.Mirror(true, true)));
        });

    [Fact]
    public void A_streak_multiplies_the_bonus()
    {
        // One keeper sees all four drops while every drop gets a new board, so the streak is
        // remembered by the keeper alone.
        ScoreKeeper keeper = new(new(0, 1, 0), 0, 0, 0, 0);
        List<int> scores = [];
        foreach (var row in new[] { "##o######", "##o######", "o", "##o######" })
        {
            var (board, target) = Draw(row);
            keeper.AddScore(board.Place(target, Piece.Parse("@/#/#"))!);
            scores.Add(keeper.score);
        }

        // The steps fit nine cleared slots times the streak, plus the covered slots that stay: 9 +
        // 2, 18 + 2, 0 + 3 and again 9 + 2. The third drop clears nothing and so ends the streak.
        Assert.Equal([11, 11 + 20, 11 + 20 + 3, 11 + 20 + 3 + 11], scores);
    }

    /// <summary>
    /// A best score counts as beaten only when it is exceeded: with a daily best of 5, a score of 5
    /// changes nothing and 6 does. Where several bests are equal the longest period is the target,
    /// so 6 leads past the weekly 9 to the monthly 9.
    /// </summary>
    [Theory]
    [InlineData("0 0 0 0", ScoreType.ALLTIME, 3, ScoreType.NEWRECORD, ScoreType.ALLTIME)]
    [InlineData("5 9 9 20", ScoreType.DAILY, 3, ScoreType.DAILY, null)]
    [InlineData("5 9 9 20", ScoreType.DAILY, 5, ScoreType.DAILY, null)]
    [InlineData("5 9 9 20", ScoreType.DAILY, 6, ScoreType.MONTHLY, ScoreType.DAILY)]
    [InlineData("5 9 9 20", ScoreType.DAILY, 10, ScoreType.ALLTIME, ScoreType.MONTHLY)]
    [InlineData("5 9 9 20", ScoreType.DAILY, 21, ScoreType.NEWRECORD, ScoreType.ALLTIME)]
    [InlineData("9 9 20 30", ScoreType.WEEKLY, 10, ScoreType.MONTHLY, ScoreType.WEEKLY)]
    [InlineData("0 9 20 30", ScoreType.WEEKLY, 1, ScoreType.WEEKLY, ScoreType.DAILY)]
    public void The_next_highscore_is_always_ahead(string bests, ScoreType first, int score, ScoreType next, ScoreType? record)
    {
        var highscores = bests.Split(' ').Select(int.Parse).ToArray();
        ScoreKeeper keeper = new(Vector3.Zero, highscores[0], highscores[1], highscores[2], highscores[3]);

        Assert.Equal(first, keeper.target);
        BlockBoard board = new();
        // Each drop covers one slot and clears none, which is worth one point, so the score equals
        // the number of rounds.
        for (var i = 0; i < score; i++)
            keeper.AddScore(new([board[0, 0]], new HashSet<Slot>()));

        Assert.Equal((score, next, record), (keeper.score, keeper.target, keeper.HasNewRecord()));
    }

    [Fact]
    public void Old_highscores_move_once()
    {
        using Preferences preferences = new();
        preferences.SetString("TemporalHighscores.blockpuzzle.$2.dailyScores", "7,3");
        preferences.SetInt("TemporalHighscores.blockpuzzle.$0.allTimeHighscore", 90);

        OldHighscores.Migrate(preferences);
        // The second run finds the values already moved and must leave them as they are.
        OldHighscores.Migrate(preferences);

        Assert.Equal("7,3", preferences.GetString("TemporalHighscores.62_BLOCKPUZZLE.2.dailyScores"));
        Assert.Equal(90, preferences.GetInt("TemporalHighscores.62_BLOCKPUZZLE.0.allTimeHighscore"));
        Assert.False(preferences.Has("TemporalHighscores.blockpuzzle.$0.allTimeHighscore"));
    }

    /// <summary>The rows lie at the top of the board.</summary>
    private static (BlockBoard Board, Slot Target) Draw(params string[] rows)
    {
        // Short rows are padded with free slots on the right and missing rows are added below, so
        // a test writes only what matters.
        var marks = rows.Select(row => row.PadRight(9, '.')).Concat(Enumerable.Repeat(Empty, 9)).Take(9).ToArray();
        // The first row of text is y = 8, hence 8 - y: y counts upwards while the text reads
        // downwards.
        var all = (from x in Enumerable.Range(0, 9) from y in Enumerable.Range(0, 9) select (x, y, mark: marks[8 - y][x])).ToList();
        BlockBoard board = new(all.Where(slot => slot.mark == 'x').Select(slot => (slot.x, slot.y)));
        foreach (var (x, y, _) in all.Where(slot => slot.mark == '#'))
            board.Place(board[x, y], dot);
        // Single throws unless the drawing has exactly one "o".
        var (targetX, targetY, _) = all.Single(slot => slot.mark == 'o');
        return (board, board[targetX, targetY]);
    }
}
