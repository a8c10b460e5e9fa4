/*
 * Checks how level numbers map to level files and how the index behaves when it is edited. `Index`
 * builds the configuration from short strings, and `Paths` reads the order back through `ToJson`,
 * so the edits are judged by what would be written out.
 */
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.Model.Jsons;

namespace Doravix.Games.TapMatch.Tests;

public class LevelConfigsTests
{
    /// <summary>
    /// Up to 520 a number stands for itself, with 0 raised to 1. Beyond that, the 470 levels from
    /// 51 to 520 repeat: 600 becomes 51 + (600 - 521) = 130, and 991 starts the next round at 51.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(50, 50)]
    [InlineData(520, 520)]
    [InlineData(521, 51)]
    [InlineData(600, 130)]
    [InlineData(990, 520)]
    [InlineData(991, 51)]
    public void After_the_last_level_the_later_ones_repeat(int uncapped, int capped) =>
        Assert.Equal(capped, LevelConfigs.GetCappedLevelNumber(uncapped));

    [Fact]
    public void Levels_are_played_by_chapter_and_position()
    {
        // The entries are out of order on purpose. Chapters 1, 001 and 14 are not played: their
        // levels get number 0 or the tracking name "N/A" and take no place in the count.
        var configs = Index("07:1=g", "01:3=c", "01:1=a", "1:1=x", "001:1=y", "01:2=b", "14:1=z");

        Assert.Equal(["a", "b", "c", "g"], Enumerable.Range(1, 4).Select(configs.GetLevelPath));
        Assert.Equal(0, configs.GetLevelNumber("z"));
        Assert.Equal(("07-01", "N/A"), (configs.GetTrackingName("g"), configs.GetTrackingName("x")));
        Assert.Equal(
            "Invalid level number: 5",
            Assert.Throws<ArgumentOutOfRangeException>(() => configs.GetLevelPath(5)).Message);
    }

    [Fact]
    public void Slots_beyond_the_chapter_are_not_played_and_gaps_close()
    {
        var configs = Index([.. Enumerable.Range(1, 12).Select(i => $"01:{i}=a{i}"), "02:1=b1", "02:3=b3"]);

        // Only ten positions of a chapter count, so a11 and a12 are skipped and b1 is level 11.
        // The gap at 02:2 closes, which makes b3 level 12.
        Assert.Equal(["a10", "b1", "b3"], Enumerable.Range(10, 3).Select(configs.GetLevelPath));
    }

    [Fact]
    public void Editing_moves_levels_and_keeps_the_rest_in_order()
    {
        var configs = Index("01:1=a", "01:2=b", "01:3=c", "02:1=d");

        configs.InsertAtPosition(1, 2, "d");
        Assert.Equal("a d b c", Paths(configs));
        // A level that is already listed is moved, not doubled. The position counts after its
        // removal: without a the list is d b c, and place 3 lies before c.
        configs.InsertAtPosition(1, 3, "a");
        Assert.Equal("d b a c", Paths(configs));
        // Replacing drops d, and c also leaves its old place.
        configs.ReplaceAtPosition(1, 1, "c");
        Assert.Equal("c b a", Paths(configs));
        // Chapter 2 is empty by now, so e ends up at position 1 although 3 was asked for.
        configs.ReplaceAtPosition(2, 3, "e");
        configs.Remove("b");
        Assert.Equal("c a e", Paths(configs));
        Assert.Equal([("Chapter01", 1), ("Chapter01", 2), ("Chapter02", 1)], configs.ToJson().levels.Select(level => (level.chapter, level.position)));
    }

    private static string Paths(LevelConfigs configs) => string.Join(' ', configs.ToJson().levels.Select(level => level.path));

    /// <summary>Entries are written "chapter:position=path".</summary>
    private static LevelConfigs Index(params string[] entries) => new(new LevelsJson
    {
        levels = [.. entries.Select(entry => entry.Split(':', '=')).Select(parts => new LevelsLevelJson
        {
            chapter = "Chapter" + parts[0],
            position = int.Parse(parts[1]),
            path = parts[2],
        })],
    });
}
