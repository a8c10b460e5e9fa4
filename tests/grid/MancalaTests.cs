/*
 * Checks Mancala's sowing, captures, extra turns and move ranking on boards written as 14 numbers.
 * Indexes 0 to 5 are red's pits and 6 its store; 7 to 12 are blue's pits and 13 its store.
 * Opposite pits add up to 12. Boards are compared through their text form.
 */
using Harrowmint.NPlayers.Mancala;

namespace Doravix.Games.Grid.Tests;

using Board = Harrowmint.NPlayers.Mancala.Board;

public class MancalaTests
{
    /// <summary>
    /// In the first case 13 balls skip blue's store and end in the emptied pit 0. That ball and the
    /// 4 opposite in pit 12 go to red's store, which already got 1, making 6. In the last, 8 balls
    /// skip red's store and end in pit 7, capturing 1 + 2.
    /// </summary>
    [Theory]
    [InlineData("13 0 0 0 0 0 0  0 0 0 0 0 3 9", 0, Player.RED, "0 1 1 1 1 1 6  1 1 1 1 1 0 9", Player.BLUE)] // around the board into its own pit: captures
    [InlineData("1 0 0 0 0 0 0  0 0 0 0 0 1 0", 12, Player.BLUE, "1 0 0 0 0 0 0  0 0 0 0 0 0 1", Player.BLUE)] // into the store: again
    [InlineData("1 0 0 0 0 1 0  1 0 0 0 0 0 0", 0, Player.RED, "0 1 0 0 0 1 0  1 0 0 0 0 0 0", Player.BLUE)] // nothing opposite: no capture
    [InlineData("0 0 0 0 0 2 0  0 1 0 0 0 0 0", 5, Player.RED, "0 0 0 0 0 0 1  1 1 0 0 0 0 0", Player.BLUE)] // an empty pit of the opponent: no capture
    [InlineData("0 0 0 0 0 1 0  0 0 0 0 0 8 0", 12, Player.BLUE, "1 1 1 1 1 0 0  0 0 0 0 0 0 4", Player.RED)] // passes over red's store, then captures
    public void A_move_sows_captures_and_passes_the_turn(string before, int pit, Player player, string after, Player next)
    {
        var (board, mover) = Bot.Move(pit, player, Parse(before));

        Assert.Equal(Parse(after).ToString(), board.ToString());
        Assert.Equal(next, mover);
    }

    [Fact]
    public void The_holes_shown_are_the_holes_sown()
    {
        foreach (var player in (Player[])[Player.RED, Player.BLUE])
        {
            // A lap has 13 holes without the opponent's store, so 30 balls go round more than
            // twice and also refill the starting pit.
            for (var count = 1; count <= 30; count++)
            {
                var pit = Board.FirstPitOf(player) + 2;
                var sown = new Board();
                sown[pit] = count;
                var lastHole = sown.Sow(pit, player);

                var shown = new Board();
                var holes = Board.GetNextHoles(pit + 1, count, player);
                foreach (var hole in holes) shown[hole]++;

                Assert.Equal(sown.ToString(), shown.ToString());
                Assert.Equal(lastHole, holes[^1]);
            }
        }
    }

    [Fact]
    public void A_match_hands_out_extra_turns_and_refuses_foreign_pits()
    {
        var match = new MancalaMatch(4, Player.RED);

        // Four balls from pit 2 end in store 6, which keeps the turn with red.
        match.Play(2);

        Assert.Equal(Player.RED, match.CurrentPlayer);
        Assert.Throws<InvalidOperationException>(() => match.Play(8));
        // Pit 2 is red's but was emptied by the first move.
        Assert.Throws<InvalidOperationException>(() => match.Play(2));
    }

    [Fact]
    public void The_best_move_is_last_and_of_equal_ones_that_with_an_extra_turn()
    {
        // Pit 9 moves on, pit 12 and the seven balls of pit 7 both bring one ball, pit 10 captures two.
        var board = Parse("1 1 0 0 0 0 0  7 0 1 1 0 1 0");

        var moves = new Bot(maxDepth: 1).RankMoves(board);

        // Moves come back from worst to best. Pit 7's last ball ends in red's pit 0, so it ranks
        // below pit 12, which scores the same 1 but moves again.
        Assert.Equal([9, 7, 12, 10], moves.Select(move => move.Pit));
    }

    [Fact]
    public void A_move_that_ends_the_game_counts_what_is_left_for_its_owner()
    {
        var moves = new Bot(maxDepth: 5).RankMoves(Parse("3 0 0 0 0 0 0  0 0 0 0 0 1 0"));

        // Blue's only ball goes to its store and empties its side. The game ends, and red's
        // remaining 3 count against blue.
        Assert.Equal(1 - 3, Assert.Single(moves).Value);
    }

    private static Board Parse(string balls)
    {
        var board = new Board();
        // Double spaces separate the two sides in the texts, so empty entries are dropped.
        var counts = balls.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < Board.Holes; i++) board[i] = int.Parse(counts[i]);
        return board;
    }
}
