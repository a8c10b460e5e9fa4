/*
 * Tests the best scores of the day, week, month and of all time, and the form in which they are
 * stored. Moving device.Now makes days pass, and a second device.Start reads back from the same
 * disk what the first program wrote.
 */
using Doravix.Engine;
using Harrowmint.Shared.Models;

namespace Doravix.Shared.Tests;

public sealed class HighscoreTests
{
    private const string Game = "62_BLOCKPUZZLE";
    private readonly Device device = new();

    /// <summary>
    /// The periods are sliding windows, not calendar ones: a score counts for the week up to 6 days
    /// later and for the month up to 29. With the clock set back by 3 days it still counts as
    /// today's.
    /// </summary>
    [Theory]
    [InlineData(0, 80, 80, 80)]
    [InlineData(1, 0, 80, 80)]
    [InlineData(6, 0, 80, 80)]
    [InlineData(7, 0, 0, 80)]
    [InlineData(29, 0, 0, 80)]
    [InlineData(30, 0, 0, 0)]
    [InlineData(400, 0, 0, 0)]
    [InlineData(-3, 80, 80, 80)]
    public void A_score_counts_for_its_day_week_and_month(int daysLater, long today, long week, long month)
    {
        device.Start("it-IT");
        TemporalHighscores.FindOrInitialize(Game, 2).TrackScore(80);
        device.Now = device.Now.AddDays(daysLater);
        device.Start("en-US");
        var scores = TemporalHighscores.FindOrInitialize(Game, 2);
        Assert.Equal((today, week, month, 80), (scores.GetToday(), scores.GetWeek(), scores.GetMonth(), scores.GetAllTime()));
        // Scores under another number of the same game are kept apart.
        Assert.Equal(0, TemporalHighscores.FindOrInitialize(Game, 1).GetAllTime());
    }

    [Fact]
    public void Only_better_scores_are_written()
    {
        World world = device.Start();
        var scores = TemporalHighscores.FindOrInitialize(Game);
        scores.TrackScore(80);
        device.Now = device.Now.AddDays(3);
        scores.TrackScore(50);
        scores.TrackScore(50);
        scores.TrackScore(20);
        // The list begins with today and goes back day by day: 50, two days without a score, then
        // the 80 from three days ago.
        Assert.Equal("50,0,0,80", world.Preferences.GetString($"TemporalHighscores.{Game}.0.dailyScores"));
        Assert.Equal("80", world.Preferences.GetString($"TemporalHighscores.{Game}.0.allTimeHighscore"));
        Assert.Equal("2030-05-13 00:00:00Z", world.Preferences.GetString($"TemporalHighscores.{Game}.0.dateOfLastDailyScore"));
    }

    [Fact]
    public void Damaged_days_leave_the_best_ever_and_an_old_whole_number_still_counts()
    {
        World world = device.Start();
        world.Preferences.SetInt($"TemporalHighscores.{Game}.0.allTimeHighscore", 900);
        world.Preferences.SetString($"TemporalHighscores.{Game}.0.dailyScores", "5,?,7");
        var scores = TemporalHighscores.FindOrInitialize(Game);
        // One unreadable entry voids the whole list, so 5 and 7 do not count either.
        Assert.Equal((900, 0), (scores.GetAllTime(), scores.GetMonth()));
    }
}
