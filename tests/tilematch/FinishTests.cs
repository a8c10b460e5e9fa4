/*
 * Checks how a level ends and what its end changes: finish reasons, the clock, map progress and
 * booster cards. The constructor subscribes to LevelEvents.instance, so it relies on the host that
 * ModelTest's constructor has already made, and reports then collects what a test triggers. The
 * progress tests go through Win and Lose, which finish a fresh level directly instead of playing
 * it. Time, level number and preferences come from Services, so a test moves the clock by
 * assignment.
 */
namespace Doravix.TileMatch.Tests;

public sealed class FinishTests : ModelTest
{
    private readonly List<string> reports = [];

    public FinishTests()
    {
        LevelEvents.instance.OnFinished += level => reports.Add(level.finishReason.ToString());
        LevelEvents.instance.OnUnsolvable += _ => reports.Add("Unsolvable");
    }

    /// <summary>
    /// A total of 0 means no limit. The test never fills in remaining time or moves, so a nonzero
    /// total already counts as used up.
    /// </summary>
    [Theory]
    [InlineData("s1 _ s1", 0, 0, "")]
    [InlineData("s1 _ s2", 0, 0, "Unsolvable")]
    [InlineData("_", 0, 0, "Success")]
    [InlineData("s1 _ s1", 30, 0, "TimeOver")]
    [InlineData("s1 _ s1", 0, 3, "OutOfMoves")]
    public void The_finish_check_tells_how_the_level_stands(string board, int totalSeconds, int totalMoves, string report)
    {
        Level level = Board.Create(board);
        level.totalSeconds = totalSeconds;
        level.totalMovesCount = totalMoves;

        level.CheckFinished();

        Assert.Equal(report, string.Join(' ', reports));
        // An unsolvable board is reported but not finished. The parentheses matter: without them,
        // "not" would apply to the empty string alone.
        Assert.Equal(report is not ("" or "Unsolvable"), level.finished);
    }

    [Fact]
    public void A_cleared_board_with_an_open_goal_is_lost()
    {
        Level level = Board.Create("_");
        level.goals.Add(new KeyGoal { requiredCount = 1 });

        level.CheckFinished();

        Assert.Equal(["GoalsNotReached"], reports);
    }

    [Fact]
    public void Only_the_first_finish_counts_until_the_player_continues()
    {
        Level level = Board.Create("s1 _ s1");
        level.TriggerFinished(Level.FinishReason.OutOfMoves);
        level.TriggerFinished(Level.FinishReason.TimeOver);
        Assert.Equal(["OutOfMoves"], reports);

        // Continuing reopens the finished level and grants the five moves.
        level.ContinueWithMoves(5);

        Assert.False(level.finished);
        Assert.Equal(5, level.remainingMovesCount);
    }

    [Fact]
    public void The_clock_runs_only_while_every_pause_is_undone()
    {
        Level level = Board.Create("s1 _ s1");
        level.totalSeconds = 60;
        // Pauses are counted: two pauses and one unpause leave the clock standing, so the jump to
        // 100 costs nothing.
        level.PauseTimer();
        level.InitPausedRemainingSeconds(60);
        level.PauseTimer();
        level.UnpauseTimer();
        Services.Time = 100;
        Assert.Equal(60, level.remainingSeconds);

        level.UnpauseTimer();
        // The clock has run since 100, so 60 - 20.4 = 39.6 seconds are left, which read as 40; the
        // bonus makes that 43.6, read as 44.
        Services.Time = 120.4f;
        Assert.Equal(40, level.remainingSeconds);
        level.GiveTimeBonus(4);
        Assert.Equal(44, level.remainingSeconds);
        Services.Time = 200;
        Assert.True(level.timeOver);
        Assert.Throws<InvalidOperationException>(level.UnpauseTimer);
    }

    /// <summary>
    /// Example: 3845 = 1 * 3600 + 4 * 60 + 5. From 86400 on the text switches to days, unless full
    /// asks for hours throughout.
    /// </summary>
    [Theory]
    [InlineData(0, false, "0:00")]
    [InlineData(7, false, "0:07")]
    [InlineData(3845, false, "1:04:05")]
    [InlineData(86399, false, "23:59:59")]
    [InlineData(86400, false, "1 day")]
    [InlineData(172800, true, "48:00:00")]
    public void Countdowns_read_as_clock_times_up_to_a_day(long seconds, bool full, string text) =>
        Assert.Equal(text, DateTimeUtil.UntilString(seconds, full));

    [Fact]
    public void A_win_moves_the_map_on_and_gives_cards_once()
    {
        MapModel map = MapModel.instance;
        int changes = 0;
        map.OnCurrentLevelNumberChanged += () => changes++;
        Services.levelNumber = 12;
        // The instance was fetched before the level number was set, so it has to load again to
        // stand at 12.
        map.Load();

        // Neither a win on another level nor a loss on the current one moves the map.
        Win(5);
        Lose(12);
        Assert.Equal((12, 0), (map.currentLevelNumberUncapped, changes));
        Win(12);
        Assert.Equal((13, 1), (map.currentLevelNumberUncapped, changes));
        Assert.Equal(2 * 3, Booster.FindByName(BoosterName.Magnet)!.cards);
    }

    [Fact]
    public void The_map_moves_past_a_last_level_that_was_won_before()
    {
        Services.levelNumber = MapModel.LEVELS_COUNT;
        // The win is recorded on the progress alone, before this test first asks for the map,
        // which then starts one past the last level while the capped number stays at 180.
        LevelProgress.FindOrInitializeByLevelNumber(MapModel.LEVELS_COUNT).LevelFinished(Level.FinishReason.Success);

        Assert.Equal((181, 180), (MapModel.instance.currentLevelNumberUncapped, MapModel.instance.currentLevelNumberCapped));
        Assert.Equal(1, Services.Preferences["101_MAHJONG.LevelProress.180.SolvedCount"]);
    }

    [Fact]
    public void A_damaged_time_allowance_does_not_lock_its_level()
    {
        Services.Preferences["101_MAHJONG.LevelProress.5.TotalSeconds"] = -5;

        Level level = Board.Create("s1 _ s1");
        level.Initialize();

        Assert.Equal(0, level.remainingSeconds);
    }

    [Fact]
    public void Games_that_take_turns_on_a_thread_keep_their_own_progress()
    {
        var otherServices = new TestServices { levelNumber = 7 };
        ModelHost first = ModelHost.Current;
        // Touching the map under both hosts gives each its own model before the turns begin.
        _ = MapModel.instance;
        using ModelHost second = otherServices.CreateHost();
        _ = MapModel.instance;

        first.MakeCurrent();
        Win(1);
        second.MakeCurrent();
        Win(7);

        Assert.Equal((2, 8), (Services.levelNumber, otherServices.levelNumber));
    }

    private static void Win(int number) => CreateLevel(number).TriggerFinished(Level.FinishReason.Success);

    private static void Lose(int number) => CreateLevel(number).TriggerFinished(Level.FinishReason.OutOfMoves);

    private static Level CreateLevel(int number)
    {
        Level level = Board.Create(number, ["s1 _ s1"]);
        // The booster named here is the one whose cards a win raises.
        level.boosterName = BoosterName.Magnet;
        return level;
    }
}
