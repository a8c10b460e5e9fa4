/*
 * Decides at each return of the program whether the old session goes on or a new one starts, and
 * keeps the counts in the preferences. Initialize loads the stored values, subscribes to pauses
 * and then acts as if the program had just come back, so a launch and a return take the same path.
 * Rest stamps the pause, Return judges its length, and StartSession updates the counts. UTC time
 * measures pauses across a restart; the engine's clock measures those within one run.
 */
using Doravix.Engine;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;

namespace Harrowmint.Shared.Trackings;

/// <summary>
/// Counts sessions and days of play. A session goes on when the program comes back within five minutes, even if it was closed meanwhile.
/// </summary>
public sealed class SessionTracking() : ModelBase(null), ITracking
{
    public const string SESSION_STARTED_AT_PREF = "sessionStartedAt", ACTIVE_DAYS_IN_A_ROW_PREF = "activeDaysInARow", TOTAL_DAYS_ACTIVE_PREF = "totalDaysActive";
    public const string SESSIONS_COUNT_PREF = "sessionsCount";

    // Stored under this name from the beginning.
    public const string SESSION_ENDED_AT_PREF = "sessionEndeddAt";

    /// <summary>
    /// In seconds. A pause of exactly 300 already starts a new session.
    /// </summary>
    private const double LongestPause = 300;
    private readonly World world = World.Current;
    private readonly DeviceClock calendar = World.Current.Service<DeviceClock>();
    private DateTime sessionEndedAt;
    /// <summary>
    /// Null unless a pause began in this run, so time during which the program was closed does not
    /// enter pausedSecondsSinceStartup.
    /// </summary>
    private double? pausedAtRealtimeSinceStartup;
    /// <summary>
    /// A session number instead of a flag, so it lapses by itself when sessionsCount rises. It is
    /// not stored.
    /// </summary>
    private int noAdsInSessionNumber;

    /// <summary>Null until the trackers are set up.</summary>
    public static SessionTracking? instance => World.Nearest!.Service<Place>().Tracker;

    public bool trackIfSandboxBroken => true;

    /// <summary>In UTC, later by each short pause since.</summary>
    public DateTime sessionStartedAt { get; private set; }
    public int activeDaysInARow { get; private set; }
    public int totalDaysActive { get; private set; }

    /// <summary>Since the installation, and thereby the number of the present session.</summary>
    public int sessionsCount { get; private set; }
    /// <summary>
    /// Calendar days between the starts of two sessions, set when a session starts. It stays 0 in a
    /// run that has so far just resumed one.
    /// </summary>
    public int daysSinceLastSession { get; private set; }
    public float pausedSecondsSinceStartup { get; private set; }

    /// <summary>Seconds that the program has been in use since it was started.</summary>
    public float activeSecondsSinceStartup => (float)(world.Clock.UnscaledTime - pausedSecondsSinceStartup);

    /// <summary>Whole seconds.</summary>
    public int sessionLength => (int)(calendar.UtcNow - sessionStartedAt).TotalSeconds;
    public bool noAdsInSession => noAdsInSessionNumber == sessionsCount;

    public void Initialize()
    {
        Place place = world.Service<Place>();
        if (place.Tracker is not null) throw new InvalidOperationException("Cannot have more than 1 instance!");
        place.Tracker = this;
        Load();
        SharedTracking.instance.OnAppPause += OnAppPause;
        // Needs the loaded values. If this starts a session, the event reaches just those who
        // subscribed before now, so trackers that want it must be set up earlier than this one.
        OnAppPause(false);
    }

    public void OnAppPause(bool pause)
    {
        Log.Info($"SessionTracking: TrackApplicationPause: {pause}");
        if (pause) Rest();
        else Return();
        // Also saved when pausing, since the program may be closed before it returns.
        Save();
    }

    /// <summary>Thanks somebody with a session without advertising.</summary>
    public void ActivateNoAdsInSession() => noAdsInSessionNumber = sessionsCount;

    public override void Load()
    {
        sessionStartedAt = GetPrefDateTime(SESSION_STARTED_AT_PREF, default);
        sessionEndedAt = GetPrefDateTime(SESSION_ENDED_AT_PREF, default);
        activeDaysInARow = GetPrefInt(ACTIVE_DAYS_IN_A_ROW_PREF, 0);
        totalDaysActive = GetPrefInt(TOTAL_DAYS_ACTIVE_PREF, 0);
        sessionsCount = GetPrefInt(SESSIONS_COUNT_PREF, 0);
    }

    public override void Save()
    {
        SetPrefDateTime(SESSION_STARTED_AT_PREF, sessionStartedAt);
        SetPrefDateTime(SESSION_ENDED_AT_PREF, sessionEndedAt);
        SetPrefInt(ACTIVE_DAYS_IN_A_ROW_PREF, activeDaysInARow);
        SetPrefInt(TOTAL_DAYS_ACTIVE_PREF, totalDaysActive);
        SetPrefInt(SESSIONS_COUNT_PREF, sessionsCount);
        base.Save();
    }

    private void Rest()
    {
        Log.Info($"SessionTracking: Session length [s]: {sessionLength}");
        sessionEndedAt = calendar.UtcNow;
        pausedAtRealtimeSinceStartup = world.Clock.UnscaledTime;
    }

    private void Return()
    {
        if (pausedAtRealtimeSinceStartup is { } since)
        {
            float paused = (float)(world.Clock.UnscaledTime - since);
            pausedSecondsSinceStartup += paused;
            pausedAtRealtimeSinceStartup = null;
            Log.Info(FormattableString.Invariant($"SessionTracking: Paused for [s]: {paused:0.00}"));
        }
        double away = (calendar.UtcNow - sessionEndedAt).TotalSeconds;
        if (sessionEndedAt == default) StartSession("Starting first session after install.");
        else if (away >= LongestPause) StartSession("Starting new session after abscence.");
        else
        {
            Log.Info(FormattableString.Invariant($"SessionTracking: Resuming session with pause of [s]: {away}"));
            // Moves the start by the pause, so that sessionLength leaves it out: started 10:00,
            // paused 10:10, back 10:12 gives a start of 10:02 and still 600 seconds. If the clock
            // was set back, away is negative and the length is kept in the same way.
            sessionStartedAt = sessionStartedAt.AddSeconds(away);
        }
        sessionEndedAt = default;
    }

    private void StartSession(string reason)
    {
        Log.Info($"SessionTracking: {reason}");
        sessionsCount++;
        // Must come before sessionStartedAt is overwritten. Local dates count, not hours: starts
        // at 23:50 and 00:10 are one day apart. In the very first session the old start is the
        // default date, so the difference is huge and both day counters become 1.
        daysSinceLastSession = (calendar.Today - calendar.ToLocal(sessionStartedAt).Date).Days;
        if (daysSinceLastSession > 0)
        {
            totalDaysActive++;
            // With 4 days in a row, a difference of 1 gives 5 and a difference of 3 gives 1. A
            // second session on the same day changes neither counter.
            activeDaysInARow = daysSinceLastSession == 1 ? activeDaysInARow + 1 : 1;
        }
        sessionStartedAt = calendar.UtcNow;
        // Raised last, so that subscribers find the new count and start.
        SharedTracking.instance.TrackStartSession();
    }

    private sealed class Place
    {
        public SessionTracking? Tracker { get; set; }
    }
}
