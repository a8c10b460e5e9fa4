/*
 * Sessions, active days and requests to rate are counted here across pauses and restarts of the
 * program. The device keeps the clock and the stored counts, and each Start puts a new world on
 * it, as after the program was killed. Time passes in two ways: tests move device.Now by hand for
 * long gaps, and run the world for time spent in use.
 */
using Doravix.Engine;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Trackings;

namespace Doravix.Shared.Tests;

public sealed class SessionTests
{
    private readonly Device device = new();
    private World world = null!;
    /// <summary>
    /// This adds up session starts over all worlds of a test, while the tracker's own count is
    /// carried on from storage.
    /// </summary>
    private int announced;

    /// <summary>
    /// What happens, one word each: + and a number of seconds or, with d, days; pause; back; start, also of a program that was killed.
    /// </summary>
    [Theory]
    [InlineData("start", 1, 1, 1)]
    [InlineData("start pause +299 back", 1, 1, 1)]
    [InlineData("start pause +300 back", 2, 1, 1)]
    [InlineData("start pause +200 start", 1, 1, 1)]
    [InlineData("start pause +300 start", 2, 1, 1)]
    [InlineData("start +10 start", 2, 1, 1)]
    [InlineData("start pause +1d back pause +1d start", 3, 3, 3)]
    [InlineData("start pause +1d back pause +2d back", 3, 3, 1)]
    [InlineData("start back", 2, 1, 1)]
    // 22:00 in UTC is the next day here.
    [InlineData("start pause +36000 back pause +1800 back", 3, 2, 2)]
    public void Sessions_and_days_are_counted(string story, int sessions, int days, int daysInARow)
    {
        int starts = 0;
        // A pause of 299 seconds keeps the session and one of 300 ends it, even when the program
        // is killed meanwhile. A start without a pause before it begins a new session after just
        // 10 seconds. With "+1d" and then "+2d" three days are active, but the skipped day sets
        // the row back to 1.
        foreach (string word in story.Split(' '))
        {
            if (word == "start") { Start(); starts++; }
            else if (word == "pause") SharedTracking.instance.TrackApplicationPause(true);
            else if (word == "back") SharedTracking.instance.TrackApplicationPause(false);
            else device.Now += word.EndsWith('d') ? TimeSpan.FromDays(int.Parse(word[1..^1])) : TimeSpan.FromSeconds(int.Parse(word[1..]));
        }
        SessionTracking tracker = SessionTracking.instance!;
        Assert.Equal((sessions, days, daysInARow), (tracker.sessionsCount, tracker.totalDaysActive, tracker.activeDaysInARow));
        // Each session is announced exactly once; one carried on after a restart is not announced
        // again.
        Assert.Equal(sessions, announced);
    }

    [Fact]
    public void Pauses_do_not_count_as_use()
    {
        Start();
        HeadlessHost.Run(world, 10);
        // The world's time and the device's clock are moved separately, so both get 10 seconds of
        // use here and 100 seconds of pause below, which is too short to end the session.
        device.Now += TimeSpan.FromSeconds(10);
        SharedTracking.instance.TrackApplicationPause(true);
        HeadlessHost.Run(world, 100);
        device.Now += TimeSpan.FromSeconds(100);
        SharedTracking.instance.TrackApplicationPause(false);
        SessionTracking tracker = SessionTracking.instance!;
        // This value is summed up frame by frame and may be off by a tenth; the session length has
        // to be exactly 10.
        Assert.Equal(10, tracker.activeSecondsSinceStartup, .1);
        Assert.Equal(10, tracker.sessionLength);
    }

    [Fact]
    public void A_session_without_advertising_ends_with_the_session()
    {
        Start();
        SessionTracking.instance!.ActivateNoAdsInSession();
        Assert.True(SessionTracking.instance.noAdsInSession);
        SharedTracking.instance.TrackApplicationPause(true);
        // An hour is well beyond the 300 seconds that end a session, so the return begins a new
        // one and the permission lapses.
        device.Now += TimeSpan.FromHours(1);
        SharedTracking.instance.TrackApplicationPause(false);
        Assert.False(SessionTracking.instance.noAdsInSession);
    }

    [Fact]
    public void People_are_asked_to_rate_at_their_second_good_moment_and_not_too_often()
    {
        Start();
        Container.instance.RegisterSingleton<RateApp, Patient>();
        RateApp rate = RateApp.instance;
        Assert.Equal([false, true, false], [rate.Trigger(), rate.Trigger(), rate.Trigger()]);
        // The restart without a pause begins a new session, so the count within the session starts
        // over while the totals stay. Three triggers before it and two after it make 5; the sixth
        // comes when both questions are used up.
        Start();
        Container.instance.RegisterSingleton<RateApp, Patient>();
        rate = RateApp.instance;
        Assert.Equal([false, true, false], [rate.Trigger(), rate.Trigger(), rate.Trigger()]);
        // Two questions are the most: the last moment was not even counted.
        Assert.Equal((2, 5, 2, 2), (rate.askedCount, rate.triggersCount, rate.triggersInSessionCount, rate.lastTriggerInSession));
    }

    [Fact]
    public void A_failing_tracker_or_subscriber_harms_nobody_else()
    {
        world = device.Start();
        // The failing subscriber comes first, so the second one hears of the rating only if the
        // exception is caught between them.
        SharedTracking.instance.OnRating += _ => throw new InvalidOperationException("on purpose");
        int stars = 0;
        SharedTracking.instance.OnRating += s => stars = s;
        // The failing factory also comes first, and the tracker behind it must still be made.
        // Initialize is then called once more, and the count of 1 shows that this begins no second
        // session.
        SharedTracking.Initialize(() => throw new InvalidOperationException("on purpose"), () => new SessionTracking());
        SharedTracking.Initialize(() => new SessionTracking());
        SharedTracking.instance.TrackRating(4);
        Assert.Equal((4, 1), (stars, SessionTracking.instance!.sessionsCount));
    }

    private void Start()
    {
        world = device.Start();
        // The subscription comes before Initialize, because the session start is announced during
        // that call and would be missed otherwise.
        SharedTracking.instance.OnStartSession += () => announced++;
        SharedTracking.Initialize(() => new SessionTracking());
    }

    private sealed class Patient : RateApp
    {
        public override int maxRateCount => 2;
        /// <summary>
        /// The answer is yes at the second trigger of a session only, which gives the pattern
        /// false, true, false in both worlds.
        /// </summary>
        public override bool ShouldAskNow() => triggersInSessionCount == 2;
    }
}
