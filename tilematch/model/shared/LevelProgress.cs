/*
 * Keeps the play counters and allowances of each level number in the preferences. Records come
 * from FindOrInitializeByLevelNumber, which loads a record once and then hands out the same object
 * from a registry held by the current ModelHost. Changing a property touches only memory until
 * Save writes all fields and raises the events; LevelFinished does both in one call.
 */
using System.Globalization;

namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>The saved record of one level number.</summary>
public sealed class LevelProgress : ModelBase
{
    /// <summary>
    /// These names end the stored keys, as in 101_MAHJONG.LevelProress.7.TotalMovesCount for level
    /// 7. Changing one makes existing saves read as the default.
    /// </summary>
    public const string TOTAL_MOVES_COUNT_PREF = "TotalMovesCount";
    public const string TOTAL_SECONDS_PREF = "TotalSeconds";
    public const string STARTED_COUNT_PREF = "StartedCount";
    public const string PLAYED_COUNT_PREF = "PlayedCount";
    public const string SOLVED_COUNT_PREF = "SolvedCount";
    public const string LOST_COUNT_PREF = "LostCount";
    public const string NEXT_TREASURE_LOST_COUNT_PREF = "NextTreasureLostCount";
    public const string SOLVED_ON_FIRST_GO_PREF = "SolvedOnFirstGo";

    /// <summary>
    /// Private, so that callers go through the registry and two objects can't overwrite each
    /// other's counters.
    /// </summary>
    private LevelProgress(int levelNumber) : base(levelNumber.ToString(CultureInfo.InvariantCulture)) => this.levelNumber = levelNumber;

    public event Action? OnSaved;

    /// <summary>Some record was saved.</summary>
    public static event Action<LevelProgress> OnSavedAny
    {
        // Handlers live in the current host's registry, so add and remove must run under the same
        // host, and a new host starts without any.
        add => Records.OnSavedAny += value;
        remove => Records.OnSavedAny -= value;
    }

    /// <summary>The misspelling is part of the stored keys.</summary>
    public override string storageName => "101_MAHJONG.LevelProress";

    public int levelNumber { get; }

    /// <summary>Move allowance recorded for the level.</summary>
    public int totalMovesCount { get; set; }

    /// <summary>Time allowance recorded for the level.</summary>
    public int totalSeconds { get; set; }

    public int startedCount { get; set; }

    /// <summary>Times finished, won or lost.</summary>
    public int playedCount { get; set; }

    public int solvedCount { get; set; }

    public int lostCount { get; set; }

    /// <summary>Lost count at which the next treasure is due.</summary>
    public int nextTreasureLostCount { get; set; }

    public bool solvedOnFirstGo { get; set; }

    /// <summary>
    /// Turns false as soon as a start is counted, so read it before raising startedCount.
    /// </summary>
    public bool firstGoPossible => startedCount == 0 && !solvedOnFirstGo;

    private static Registry Records => ModelHost.Current.Shared<Registry>();

    public static LevelProgress FindOrInitializeByLevelNumber(int levelNumber)
    {
        if (Records.ByLevelNumber.TryGetValue(levelNumber, out LevelProgress? known))
            return known;
        var progress = new LevelProgress(levelNumber);
        progress.Load();
        // Added only after Load, so a record whose loading throws is not kept and the next call
        // tries again.
        Records.ByLevelNumber.Add(levelNumber, progress);
        return progress;
    }

    /// <summary>The records of the levels 1 to the current one of the map.</summary>
    public static LevelProgress[] FindAll() =>
        [.. Enumerable.Range(1, ModelHost.Current.Services.GameUser.levelNumber).Select(FindOrInitializeByLevelNumber)];

    public override void Load()
    {
        totalMovesCount = GetPrefInt(TOTAL_MOVES_COUNT_PREF, 0);
        // A negative stored time is read as 0; the other numbers are taken as stored.
        totalSeconds = Math.Max(0, GetPrefInt(TOTAL_SECONDS_PREF, 0));
        startedCount = GetPrefInt(STARTED_COUNT_PREF, 0);
        playedCount = GetPrefInt(PLAYED_COUNT_PREF, 0);
        solvedCount = GetPrefInt(SOLVED_COUNT_PREF, 0);
        lostCount = GetPrefInt(LOST_COUNT_PREF, 0);
        nextTreasureLostCount = GetPrefInt(NEXT_TREASURE_LOST_COUNT_PREF, 0);
        solvedOnFirstGo = GetPrefBool(SOLVED_ON_FIRST_GO_PREF, false);
    }

    public override void Save()
    {
        SetPrefInt(TOTAL_MOVES_COUNT_PREF, totalMovesCount);
        SetPrefInt(TOTAL_SECONDS_PREF, totalSeconds);
        SetPrefInt(STARTED_COUNT_PREF, startedCount);
        SetPrefInt(PLAYED_COUNT_PREF, playedCount);
        SetPrefInt(SOLVED_COUNT_PREF, solvedCount);
        SetPrefInt(LOST_COUNT_PREF, lostCount);
        SetPrefInt(NEXT_TREASURE_LOST_COUNT_PREF, nextTreasureLostCount);
        SetPrefBool(SOLVED_ON_FIRST_GO_PREF, solvedOnFirstGo);
        // Goes to disk before the events, so handlers see stored values and a throwing handler
        // can't prevent the write.
        base.Save();
        OnSaved?.Invoke();
        Records.OnSavedAny?.Invoke(this);
    }

    /// <summary>Counts a finished level and saves.</summary>
    public void LevelFinished(Level.FinishReason finishReason)
    {
        playedCount++;
        // Every reason other than Success counts as a loss.
        if (finishReason == Level.FinishReason.Success)
            solvedCount++;
        else
            lostCount++;
        // Comes last, so that handlers of the save events already see the new counts.
        Save();
    }

    /// <summary>Puts the next treasure some losses ahead, without saving.</summary>
    public void UpdateNextTreasureLostCount() => nextTreasureLostCount = lostCount + ModelHost.Current.Services.Random.Next(8, 13);

    /// <summary>
    /// State shared by all records of one host; keeping it here rather than in static fields
    /// separates hosts from each other.
    /// </summary>
    private sealed class Registry
    {
        public readonly Dictionary<int, LevelProgress> ByLevelNumber = [];
        public Action<LevelProgress>? OnSavedAny;
    }
}
