using Harrowmint.NPlayers.Mill;
using static Harrowmint.Shared.NPlayers.Player;

namespace Doravix.Games.Board.Tests;

public class MillTests
{
    [Fact]
    public void Board_has_sixteen_lines_of_three()
    {
        Assert.Equal(16, MillLayout.Lines.Count);
        Assert.All(MillLayout.Lines, line => Assert.Equal(3u, uint.PopCount(line)));
        Assert.Equal(32, Enumerable.Range(0, MillLayout.PointCount).Sum(point => (int)uint.PopCount(MillLayout.Adjacent(point))) / 2);
    }

    [Fact]
    public void Closing_a_mill_takes_a_stone_outside_every_mill()
    {
        MillMatch game = new(RED);
        Assert.False(game.Place(MillLayout.PointCount + 8));
        foreach (int point in new[] { 0, 8, 1, 9, 4, 10 })
            Assert.True(game.Place(point));

        // RED has only loose stones: blue, who has closed 8-9-10, must take one of them.
        Assert.True(game.RemoveMode);
        Assert.Equal((BLUE, 1), (game.CurrentPlayer, game.MillsMade(BLUE)));
        Assert.False(game.Place(20));
        Assert.False(game.Remove(8));
        Assert.True(game.Remove(4));

        // Every blue stone stands in a mill, so red's own mill takes nothing and the turn passes.
        Assert.True(game.Place(2));
        Assert.False(game.RemoveMode);
        Assert.Equal((BLUE, 1), (game.CurrentPlayer, game.MillsMade(RED)));
    }

    [Fact]
    public void Three_stones_fly_and_two_have_lost()
    {
        MillPosition position = new(RedStones: 0b111_0000, BlueStones: 0b1011, 0, 0, BLUE);

        Assert.Equal(1u << 2, position.Targets(1, BLUE) & 0b100);
        Assert.Equal(position.EmptyPoints, position.Targets(0, BLUE));
        Assert.Null(position.Winner);
        Assert.Equal(RED, (position with { BlueStones = 0b11 }).Winner);
        Assert.Equal(RED, (position with { BlueStones = 0b1011 & ~1u }).Winner);
    }

    [Fact]
    public void A_turn_that_closes_a_mill_is_listed_once_for_each_stone_to_take()
    {
        MillMove[] moves = new MillMove[MillPosition.MaxNumberOfMoves];
        MillPosition position = new(RedStones: 0b11, BlueStones: 1u << 20 | 1u << 12, 7, 7, RED);

        int count = position.GenerateMoves(moves);

        Assert.Equal(21, count);
        Assert.Equal([new(2, -1, 12), new(2, -1, 20), new(3)], moves[..3]);
    }

    [Fact]
    public async Task Bot_closes_its_mill_or_prevents_the_opponents()
    {
        MillBot bot = new(MillBot.Iterations(Difficulty.Hard), new(1));
        MillPosition position = new(RedStones: 0b11, BlueStones: 1u << 16 | 1u << 17, 7, 7, BLUE);

        Assert.Equal(18, (await bot.CalculateMove(position)).To);
        Assert.Equal(2, (await bot.CalculateMove(position with { BlueStones = 1u << 16 | 1u << 11 })).To);
    }
}
