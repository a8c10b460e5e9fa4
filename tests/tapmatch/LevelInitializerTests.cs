using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.TileMatch;

namespace Doravix.Games.TapMatch.Tests;

public class LevelInitializerTests
{
    private const string Row = "t t t t t t t t t";

    [Fact]
    public void Half_of_the_icons_stay_rare()
    {
        var rows = string.Join('/', Enumerable.Repeat(Row, 10));
        var level = LevelLoader.LoadLevel(TestLevels.Json(rows), TestLevels.Dealer(1));

        var triples = level.allTiles.GroupBy(tile => tile.iconNumber).Select(group => group.Count() / 3.0).Order();

        Assert.Equal([.. Enumerable.Repeat(1.0, 10), .. Enumerable.Repeat(2.0, 10)], triples);
    }

    [Fact]
    public void Mandatory_icons_are_dealt_first()
    {
        TileSet tileSet = new([7, 8], [.. Enumerable.Range(20, 10)]);
        var json = TestLevels.Json(Row);
        json.iconsCount = 3;

        var icons = LevelLoader.LoadLevel(json, new GameLevelInitializer(tileSet, new(1))).allTiles.Select(tile => tile.iconNumber).ToHashSet();

        Assert.Equal(3, icons.Count);
        Assert.Superset(new HashSet<int> { 7, 8 }, icons);
    }

    [Fact]
    public void A_small_tile_set_limits_the_icons()
    {
        TileSet tileSet = new([], [1, 2]);

        var level = LevelLoader.LoadLevel(TestLevels.Json(Row), new GameLevelInitializer(tileSet, new(1)));

        Assert.Equal(2, level.allTiles.Select(tile => tile.iconNumber).Distinct().Count());
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void A_reshuffled_board_can_be_cleared_together_with_the_stack(int seed)
    {
        var dealer = TestLevels.Dealer(seed);
        var level = LevelLoader.LoadLevel(400, dealer);
        Random random = new(seed);
        // With one more tile of yet another icon the stack would fill before any icon can be completed.
        while (level.stack.entries.Count < LevelStack.SIZE - 2)
            level.Tap(level.accessibleTiles[random.Next(level.accessibleTiles.Count)]);

        dealer.Reshuffle();

        level.AssertCleared(dealer.dealtTiles.Reverse().ToList());
    }
}
