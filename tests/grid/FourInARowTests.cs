/*
 * Checks the four-in-a-row board and its computer player on positions written as text, rows from
 * top to bottom. Parse turns such a text into a board by dropping coins, so gravity and win
 * detection run as in play. Row 0 is the top and row 5 the bottom of a six-row board. PlainMinMax
 * is an unoptimised search that serves as the reference for Ai.MinMax.
 */
using Harrowmint.NPlayers.FourInARow;

namespace Doravix.Games.Grid.Tests;

public class FourInARowTests
{
    private const int Red = 1;
    private const int Blue = 2;

    /// <summary>
    /// The fourth case holds five coins from (6,0) to (2,4), so the outer ends must come back, not
    /// just four cells. The last holds a column and a row at once, and the column is expected.
    /// </summary>
    [Theory]
    [InlineData("....... ....... ....... ....... ....... .1111..", 90, 1, 5, 4, 5)]
    [InlineData("....... ....... 2...... 2...... 2...... 2......", 0, 0, 2, 0, 5)]
    [InlineData("....... ....... 1...... 21..... 221.... 2221...", 45, 0, 2, 3, 5)]
    [InlineData("......1 .....12 ....122 ...1212 ..11221 2221112", -45, 6, 0, 2, 4)]
    [InlineData("....... ....... 1...... 1...... 1...... 1111...", 0, 0, 2, 0, 5)]
    public void The_winning_line_is_returned_whole(string cells, int rotation, int column1, int row1, int column2, int row2)
    {
        var board = Parse(cells);

        Assert.NotNull(board.Winner);
        Assert.Equal(rotation, board.WinningRotation);
        Assert.Equal([(column1, row1), (column2, row2)], board.ReturnWinnerPins());
    }

    [Fact]
    public void A_full_column_refuses_a_coin_until_one_is_taken_away()
    {
        var board = new FourInARowBoard(7, 6);
        // Colours alternate from Red, so the lowest coin, at row 5, is Red.
        for (var i = 0; i < 6; i++) Assert.True(board.DropCoin(1 + i % 2, 3));

        Assert.False(board.DropCoin(Red, 3));
        Assert.Equal(Red, board[3, 5]);
        Assert.True(board.RemoveTopCoin(3));
        Assert.True(board.DropCoin(Red, 3));
    }

    [Fact]
    public void The_fast_search_values_boards_like_a_plain_one()
    {
        var random = new Random(5);
        for (var game = 0; game < 150; game++)
        {
            var board = new FourInARowBoard(7, 6);
            var coins = 8 + random.Next(32);
            // A full column refuses its coin and the result is ignored, so a board may hold fewer
            // coins than drawn.
            for (var i = 0; i < coins; i++) board.DropCoin(1 + i % 2, random.Next(7));

            foreach (var maximizing in (bool[])[true, false])
            {
                for (var depth = 0; depth <= 5; depth++)
                {
                    Assert.Equal(PlainMinMax(depth, board, maximizing), Ai.MinMax(depth, board, maximizing));
                }
            }
        }
    }

    [Theory]
    [InlineData("....... ....... ....... 2...... 2.1.... 2.1.1..", 0)]
    [InlineData("....... ....... ....... ......1 2.....1 2.2...1", 6)]
    public void Even_the_easy_bot_completes_a_line_and_blocks_one(string cells, int column)
    {
        var depth = Ai.DepthFor(0.4f);
        for (var seed = 0; seed < 10; seed++) Assert.Equal(column, Ai.ChooseColumn(Parse(cells), depth, new(seed)));
    }

    private static FourInARowBoard Parse(string cells)
    {
        var rows = cells.Split(' ');
        var board = new FourInARowBoard(rows[0].Length, rows.Length);
        // The bottom row must go in first, because each coin falls onto those already in its
        // column.
        foreach (var row in rows.Reverse())
        {
            for (var column = 0; column < row.Length; column++)
            {
                if (row[column] != '.') board.DropCoin(row[column] - '0', column);
            }
        }

        return board;
    }

    private static int PlainMinMax(int depth, FourInARowBoard board, bool maximizing)
    {
        if (depth <= 0) return 0;
        // The remaining depth is the score, so a win found with 3 plies left beats one found with
        // 1.
        if (board.Winner is { } winner) return winner == Blue ? depth : -depth;
        if (board.IsFull) return 0;

        var best = maximizing ? -1 : 1;
        for (var column = 0; column < board.Columns; column++)
        {
            if (!board.DropCoin(maximizing ? Blue : Red, column)) continue;

            var value = PlainMinMax(depth - 1, board, !maximizing);
            // Undoes the trial coin, since all branches share one board.
            board.RemoveTopCoin(column);
            best = maximizing ? Math.Max(best, value) : Math.Min(best, value);
        }

        return best;
    }
}
