using Doravix.Engine;

namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>What happened in one level since the program started. It is not saved.</summary>
public sealed class LevelProgress(int levelNumber)
{
    public int levelNumber { get; } = levelNumber;

    public int startedCount { get; set; }

    public int playedCount { get; private set; }

    public int solvedCount { get; private set; }

    public int lostCount { get; private set; }

    /// <summary>Any level up to the current one was lost.</summary>
    public static bool hasLostBefore => FindAll().Any(progress => progress.lostCount > 0);

    public static LevelProgress FindOrInitializeByLevelNumber(int levelNumber)
    {
        var all = World.Current.Service<Registry>();
        if (!all.TryGetValue(levelNumber, out var progress))
            all[levelNumber] = progress = new(levelNumber);
        return progress;
    }

    /// <summary>From the first level to the current one.</summary>
    public static IEnumerable<LevelProgress> FindAll() => Enumerable
        .Range(1, TapMatchUser.instance.currentLevelNumberCapped)
        .Select(FindOrInitializeByLevelNumber);

    public void LevelFinished(Level level)
    {
        playedCount++;
        if (level.finishReason == Level.FinishReason.Success)
            solvedCount++;
        else
            lostCount++;
    }

    private sealed class Registry : Dictionary<int, LevelProgress>;
}
