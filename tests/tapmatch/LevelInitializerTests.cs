/*
 * Checks how icons are dealt to the tiles of a level, and that a new deal in mid-game can still be
 * won. Small levels are made from text rows, loaded with a seeded dealer so that a run can be
 * repeated, and judged by counting the tiles per icon.
 */
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.TileMatch;

namespace Doravix.Games.TapMatch.Tests;

public class LevelInitializerTests
{
    private const string Row = "t t t t t t t t t";

    [Fact]
    public void Half_of_the_icons_stay_rare()
    {
        // Ten rows of nine make 90 tiles, or 30 triples. Over 20 icons that is ten with one triple
        // and ten with two: 10 + 20 = 30.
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
        // The row holds three triples, so three icons leave room for both mandatory ones and one
        // of the other ten.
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

        // Three triples share two icons, so one icon is dealt twice.
        Assert.Equal(2, level.allTiles.Select(tile => tile.iconNumber).Distinct().Count());
    }

    /// <summary>Six tiles lie in the stack, two of them equal: that is the tightest one that a new deal can save.</summary>
    [Fact]
    public void A_reshuffled_board_can_be_cleared_together_with_the_stack()
    {
        for (var seed = 0; seed < 40; seed++)
        {
            var dealer = TestLevels.Dealer(seed);
            var level = LevelLoader.LoadLevel(100 + (seed * 10), dealer);
            Random random = new(seed);
            // Random taps go on until one more unmatched tile would fill the stack. Matches on the
            // way do not count.
            while (level.stack.unmatchedCount < LevelStack.SIZE - 1)
                level.Tap(level.accessibleTiles[random.Next(level.accessibleTiles.Count)]);
            if (level.stack.isBeyondDealing)
                continue;

            dealer.Reshuffle();

            // The tiles are dealt in the reverse of the order that clears the board, so turning
            // them round gives the solution to play.
            level.AssertCleared(dealer.dealtTiles.Reverse().ToList());
        }
    }
}
