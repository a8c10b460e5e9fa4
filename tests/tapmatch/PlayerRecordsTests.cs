/*
 * Checks what the game remembers about a player: the stock of each power, the level reached and
 * the losses. A power's amount is its increasedCount less its usedCount, and these counters are
 * what gets saved. Each test works in a world of its own, because xUnit builds a new instance per
 * test; Power, TapMatchUser and LevelProgress are reached statically and answer for that world.
 */
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Shared.Model.Powers;

namespace Doravix.Games.TapMatch.Tests;

public sealed class PlayerRecordsTests : IDisposable
{
    private World world = new();

    public void Dispose() => world.Close();

    [Fact]
    public void The_stock_is_what_came_in_less_what_was_used()
    {
        var power = Power.FindByType(typeof(BackPower));

        // A free use of an empty stock is booked as one in and one out, so the amount stays 0
        // while both counters rise.
        power.Use(free: true);
        Assert.Equal((1, 1, 0), (power.increasedCount, power.usedCount, power.amount));
        power.VideoWatched();
        power.Use(free: false);
        var error = Assert.Throws<InvalidOperationException>(() => power.Use(free: false));
        Assert.Equal("Not enough back: 0", error.Message);

        power.Increase(3);
        // The counters stand at 5 in and 2 used. The reset lowers the first to the second, so the
        // record of uses survives.
        power.ResetToZero();
        Assert.Equal((2, 0), (power.increasedCount, power.amount));
    }

    [Fact]
    public void Whoever_follows_the_powers_hears_of_each_change()
    {
        List<string> heard = [];
        Power.OnSavedAny += power => heard.Add($"{power.shortType} {power.amount}");
        Power.FindByShortType("back").OnSaved += power => heard.Add($"own {power.amount}");

        // The power's own listeners hear of a change before the common ones. The free use below
        // moves two counters yet is announced once.
        Power.FindByShortType("back").Increase(2);
        Power.FindByShortType("complete").Use(free: true);

        Assert.Equal(["own 2", "back 2", "complete 0"], heard);
    }

    [Theory]
    [InlineData(4, "")]
    [InlineData(5, "back")]
    [InlineData(11, "back complete")]
    [InlineData(12, "back complete reshuffle")]
    [InlineData(600, "back complete reshuffle")]
    public void Powers_unlock_with_their_lesson(int levelNumber, string unlocked)
    {
        // A new user starts at 0, so the loop ends exactly at levelNumber.
        for (var i = 0; i < levelNumber; i++)
            TapMatchUser.instance.IncreaseLevelNumber();

        Assert.Equal(unlocked, string.Join(' ', Power.FindAll().Where(power => !power.locked).Select(power => power.shortType)));
    }

    [Fact]
    public void Records_outlive_the_program_and_statistics_do_not()
    {
        Power.FindByShortType("complete").Increase(2);
        TapMatchUser.instance.IncreaseLevelNumber();
        TapMatchUser.instance.hasEverLost = true;
        TapMatchUser.instance.Save();
        Level lost = new();
        lost.TriggerFinished(Level.FinishReason.StackIsFull);
        LevelProgress.FindOrInitializeByLevelNumber(1).LevelFinished(lost);
        Assert.True(LevelProgress.hasLostBefore);

        var preferences = world.Preferences;
        // The preferences alone pass into the new world, so whatever is still known afterwards was
        // written there. The loss was kept in LevelProgress and is forgotten, while hasEverLost
        // was saved with the user.
        world = new();
        world.Provide(preferences);

        Assert.Equal(2, preferences.GetInt("TapMatch.Power.complete.increasedCount"));
        Assert.Equal(1, preferences.GetInt("GameUser.64_TAPMATCH.levelNumber"));
        Assert.Equal(2, Power.FindByType(typeof(CompletePower)).amount);
        Assert.Equal((1, 1), (TapMatchUser.instance.currentLevelNumberUncapped, TapMatchUser.instance.currentChapterNumber));
        Assert.True(TapMatchUser.instance.hasEverLost);
        Assert.False(LevelProgress.hasLostBefore);
    }
}
