/*
 * Keeps an all-time best and a list of daily bests for one game and level, with today at index 0
 * and each later index one day further back. Reading a period or tracking a score first moves the
 * list on to the current day, so the index always counts back from dateOfLastDailyScore. Reading
 * changes only memory; a score that beats a record stores the list and its date together.
 */
using System.Globalization;
using Doravix.Engine;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.Shared.Models;

/// <summary>The best scores of a game's level: of all time, and of each of the last 30 days.</summary>
public sealed class TemporalHighscores : ModelBase
{
    private const int DaysKept = 30;
    private readonly DeviceClock clock = World.Current.Service<DeviceClock>();

    private TemporalHighscores(string storageId, string gameId, int level) : base(storageId)
    {
        (this.gameId, this.level) = (gameId, level);
        Load();
    }

    public string gameId { get; }

    /// <summary>Where a game has no levels of its own, the difficulty.</summary>
    public int level { get; }
    public double allTimeHighscore { get; private set; }

    /// <summary>The best of each day, the latest first; 0 where nobody played.</summary>
    public List<double> dailyScores { get; private set; } = [];

    /// <summary>The local day that the first of the daily scores belongs to.</summary>
    public DateTime dateOfLastDailyScore { get; private set; }

    public static TemporalHighscores FindOrInitialize(string gameId, int level = 0)
    {
        // The ID becomes part of the preference keys: game "chess" at level 2 gives "chess.2", and
        // so "TemporalHighscores.chess.2.allTimeHighscore".
        string storageId = string.Create(CultureInfo.InvariantCulture, $"{gameId}.{level}");
        return World.Current.Service<ModelsById<TemporalHighscores>>().FindOrAdd(storageId, () => new(storageId, gameId, level));
    }

    /// <summary>
    /// The cast cuts off the fraction, so 12.9 is reported as 12.
    /// </summary>
    public long GetAllTime() => (long)GetAllTimeAsDouble();
    public long GetToday() => (long)GetTodayAsDouble();
    public long GetWeek() => (long)GetWeekAsDouble();
    public long GetMonth() => (long)GetMonthAsDouble();
    public double GetAllTimeAsDouble() => allTimeHighscore;
    public double GetTodayAsDouble() => GetLastDays(1);
    public double GetWeekAsDouble() => GetLastDays(7);
    public double GetMonthAsDouble() => GetLastDays(30);

    /// <summary>The best of so many days, today included.</summary>
    public double GetLastDays(int days)
    {
        Normalize();
        // The appended 0 is the answer for an empty list, on which Max would throw. Take accepts a
        // list shorter than the days asked for.
        return dailyScores.Take(days).Append(0).Max();
    }

    public void TrackScore(long score) => TrackScore((double)score);

    public void TrackScore(double score)
    {
        Normalize();
        // The two records are judged apart: with 100 as the best ever and 60 today, a score of 80
        // replaces only today's. With an empty list any score counts as today's best.
        bool isBestEver = score > allTimeHighscore, isBestToday = dailyScores.Count == 0 || score > dailyScores[0];
        if (!isBestEver && !isBestToday) return;
        if (isBestEver) allTimeHighscore = score;
        if (dailyScores.Count == 0) dailyScores.Add(score);
        else if (isBestToday) dailyScores[0] = score;
        Save();
    }

    public void ShiftDailyScores(int nDaysToShift)
    {
        // New days go in front as zeros: after two days [50, 20] becomes [0, 0, 50, 20].
        if (nDaysToShift > 0) dailyScores.InsertRange(0, new double[nDaysToShift]);
        if (dailyScores.Count > DaysKept) dailyScores.RemoveRange(DaysKept, dailyScores.Count - DaysKept);
    }

    public override void Load()
    {
        allTimeHighscore = GetPrefDoubleWithIntFallback(nameof(allTimeHighscore), allTimeHighscore);
        dateOfLastDailyScore = GetPrefDateTime(nameof(dateOfLastDailyScore), default);
        try
        {
            string scores = GetPrefString(nameof(dailyScores), "");
            // The invariant culture keeps the decimal sign a point, so a comma can only part two
            // scores.
            dailyScores = scores == "" ? [] : [.. scores.Split(',').Select(s => double.Parse(s, NumberStyles.Float, CultureInfo.InvariantCulture))];
        }
        catch (FormatException fault)
        {
            Log.Exception(fault);
            dailyScores = [];
        }
    }

    public override void Save()
    {
        SetPrefDouble(nameof(allTimeHighscore), allTimeHighscore);
        SetPrefString(nameof(dailyScores), string.Join(',', dailyScores.Select(s => NumberText.Of(s))));
        SetPrefDateTime(nameof(dateOfLastDailyScore), dateOfLastDailyScore);
        base.Save();
    }

    /// <summary>Moves the days on to today.</summary>
    private void Normalize()
    {
        DateTime today = clock.Today;
        int passed = (today - dateOfLastDailyScore).Days;
        // A longer gap leaves no day worth keeping, and clearing avoids inserting a huge run of
        // zeros when the date is still the default one.
        if (passed > DaysKept) dailyScores.Clear();
        else ShiftDailyScores(passed);
        // Has to move along with the list, or the next call would shift the same days again.
        dateOfLastDailyScore = today;
    }
}
