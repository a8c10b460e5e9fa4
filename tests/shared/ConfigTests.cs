/*
 * Tests how the settings are fetched, read and kept, which app versions count as expired, and how
 * log lines reach the analytics service. Start builds a world on the test's device, puts the
 * scripted Service in as both analytics and settings client, and registers User and Config. The
 * test then fills the queues and values of Service and lets the world run until the awaited result
 * or a time limit. Tests that start twice share one device and its disk, but get a new world and
 * container.
 */
using Doravix.Engine;
using Harrowmint.Shared;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;

namespace Doravix.Shared.Tests;

public sealed class ConfigTests
{
    private readonly Device device = new();
    private readonly Service service = new();

    /// <summary>How the service's checks and the fetches end, one after the other; when the settings are there, in seconds, or -1 for never.</summary>
    [Theory]
    [InlineData("ok", "Succeeded", 0)]
    [InlineData("broken ok", "Succeeded", 0)]
    [InlineData("broken broken", "", -1)]
    [InlineData("ok", "Pending Pending Succeeded", 6)]
    [InlineData("ok", "Failed Failed Succeeded", 60)]
    [InlineData("ok", "Throttled:5 Succeeded", 30)]
    [InlineData("ok", "Throttled:120 Succeeded", 120)]
    [InlineData("ok", "Unknown", -1)]
    public void Settings_come_as_soon_as_the_server_allows(string checks, string fetches, double seconds)
    {
        // Start sets the culture and registers Config, so it has to come before Config.Instance is
        // used.
        World world = Start();
        // Null stands for a good check, any other text for its fault. Once the queue is empty,
        // checks are good again, so "broken broken" also shows that no third check is made.
        service.Checks = new(checks.Split(' ').Select(c => c == "ok" ? null : c));
        // An empty text gives no entries, and Service then answers with success.
        service.Fetches = new(fetches.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Parse));
        service.Values["testGroup"] = new("b");
        Config config = Config.Instance;
        config.Initialize();
        // The second call must not fetch as well: with "Throttled:5 Succeeded" it would take the
        // second entry, and the settings would come at once instead of after 30 seconds.
        config.Initialize();
        // The limit lies above the longest expected wait of 120 seconds. "Unknown" has to stay
        // without settings all that time, although a second fetch would succeed.
        bool came = HeadlessHost.Run(world, () => config.initialized, 200);
        Assert.Equal(seconds >= 0, came);
        if (!came) return;
        // A throttle of 5 seconds still costs 30, one of 120 is waited out in full.
        Assert.InRange(world.Clock.UnscaledTime, seconds, seconds + 1);
        Assert.Equal("b", config.testGroup);
        // The next start does not need the server.
        Start();
        // This is a new Config that was never initialized, so the value can only come from the
        // disk.
        Assert.Equal("b", Config.Instance.testGroup);
    }

    [Theory]
    [InlineData("""{"*": 10}""", 10)]
    [InlineData("""{"*": 10, "2.1.3": 4}""", 4)]
    [InlineData("{}", 1)]
    [InlineData("[]", 7)]
    [InlineData("""{"*": "many"}""", 7)]
    [InlineData(null, 7)]
    public void Values_that_make_no_sense_leave_the_others_and_the_old_one_alone(string? samplings, int expected)
    {
        World world = Start();
        Config config = Config.Instance;
        // The old value of 7 tells an unusable text, which keeps it, from an empty table, which
        // gives 1. An entry for the running version 2.1.3 goes before the one for "*".
        config.trackingsLogstashSampling = 7;
        if (samplings is not null) service.Values["trackingsLogstashSamplings"] = new(samplings);
        // The unreadable number must keep its 32 and must not stop showUMP from being read.
        service.Values["adsMinFreeRam"] = new("lots");
        service.Values["showUMP"] = new("true");
        config.Initialize();
        HeadlessHost.Run(world, () => config.initialized, 5);
        Assert.Equal((expected, 32, true), (config.trackingsLogstashSampling, config.adsMinFreeRam, config.showUMP));
    }

    [Theory]
    [InlineData("", false)]
    [InlineData("<2.0.0, =2.1.3", true)]
    [InlineData(" < 2.1.4 ", true)]
    [InlineData("<2.1.3", false)]
    [InlineData("2.1, >1.0.0, 2.1.3", true)]
    [InlineData("99999999999.0.0", false)]
    public void Versions_expire_by_list(string expired, bool isExpired)
    {
        Start();
        Config.Instance.expiredVersions = expired;
        // One matching entry is enough, and "<2.1.3" does not include 2.1.3 itself. A number too
        // large for an int must give false rather than throw.
        Assert.Equal(isExpired, Config.Instance.isAppVersionExpired);
    }

    [Theory]
    [InlineData("ok", true)]
    [InlineData("broken broken", false)]
    public void What_is_logged_before_the_service_is_ready_reaches_it_once_and_in_order(string checks, bool isReady)
    {
        World world = Start();
        service.Checks = new(checks.Split(' ').Select(c => c == "ok" ? null : c));
        var wrapper = FirebaseWrapper.instance;
        // Has to come before the first log call, since the lines are queued from here on.
        wrapper.EarlyInitializeLog();
        Log.Debug("never");
        Log.Warning("one");
        Log.Exception(new InvalidOperationException("two"));
        Log.Error("three");
        var answers = new List<bool>();
        wrapper.Initialize(answers.Add);
        wrapper.Initialize(answers.Add);
        HeadlessHost.Run(world, () => answers.Count == 2, 5);
        Log.Info("four");
        // By now the result is known, so the answer has to come within the call: no step follows
        // before the three answers are compared.
        wrapper.Initialize(answers.Add);
        Assert.Equal([isReady, isReady, isReady], answers);
        Assert.Equal(1, world.Preferences.GetInt("FirebaseWrapper.initializeCount"));
        // The device's clock stands at 12:00 UTC with a zone two hours ahead, hence 14:00. An
        // error arrives as a line and as an exception, a debug line not at all, and "four" carries
        // no time because it was never queued.
        string[] expected = ["one (queued at 14:00:00)", "! two", "three (queued at 14:00:00)", "! three", "four"];
        Assert.Equal(isReady ? expected : [], service.Reported.Where(line => !line.StartsWith("FirebaseWrapper", StringComparison.Ordinal)));
    }

    /// <summary>
    /// "Throttled:5" gives the outcome and 5 seconds, "Failed" only the outcome. A name that the
    /// enum lacks throws.
    /// </summary>
    private static FetchResult Parse(string text) =>
        text.Split(':') is [var outcome, var seconds] ? new(Enum.Parse<FetchOutcome>(outcome), float.Parse(seconds)) : new(Enum.Parse<FetchOutcome>(text));

    /// <summary>
    /// Registering a type twice in one container throws, so a second Start within a test relies on
    /// the new container that comes with the new world.
    /// </summary>
    private World Start()
    {
        World world = device.Start();
        world.Provide(new AppInfo { Version = "2.1.3" });
        Platform platform = world.Service<Platform>();
        (platform.Analytics, platform.Settings) = (service, service);
        Container.instance.RegisterSingleton<User, User>();
        Container.instance.RegisterSingleton<Config, Config>();
        return world;
    }

    private sealed class Config : RemoteConfigBase
    {
        public static Config Instance => Container.instance.GetInstance<Config>();
    }

    /// <summary>Does what the test has written down for it.</summary>
    private sealed class Service : IAnalyticsClient, IRemoteSettings
    {
        public Queue<string?> Checks { get; set; } = new();
        public Queue<FetchResult> Fetches { get; set; } = new();
        public Dictionary<string, RemoteValue> Values { get; } = [];
        public List<string> Reported { get; } = [];

        /// <summary>While a fetch is pending, each look brings the next result.</summary>
        public FetchResult LastFetch
        {
            get
            {
                // The first look after Fetch shows the result of Fetch itself. With "Pending
                // Pending Succeeded" the looks give Pending, Pending, Succeeded; without isFresh
                // the first look would already skip an entry.
                if (field.Outcome == FetchOutcome.Pending && !isFresh) field = Next();
                isFresh = false;
                return field;
            }
            private set;
        }

        private bool isFresh;

        public Task<string?> CheckDependencies() => Task.FromResult(Checks.Count > 0 ? Checks.Dequeue() : null);
        /// <summary>
        /// Fails each time, so "broken ok" can only succeed if the second check is made in spite of
        /// it.
        /// </summary>
        public Task FixDependencies() => Task.FromException(new InvalidOperationException("on purpose"));
        public Task<string> GetInstallationId() => Task.FromException<string>(new InvalidOperationException("on purpose"));
        public void CollectAnalytics() { }
        public void SetUserProperty(string key, string value) { }
        public void LogCrashLine(string line) => Reported.Add(line);
        public void LogException(Exception fault) => Reported.Add($"! {fault.Message}");
        public Task Prepare() => Task.CompletedTask;

        /// <summary>
        /// The task is done at once and tells nothing of the outcome, which shows only in
        /// LastFetch.
        /// </summary>
        public Task Fetch()
        {
            (LastFetch, isFresh) = (Next(), true);
            return Task.CompletedTask;
        }

        public Task Activate() => Task.CompletedTask;
        public RemoteValue? Find(string key) => Values.TryGetValue(key, out RemoteValue value) ? value : null;

        private FetchResult Next() => Fetches.Count > 0 ? Fetches.Dequeue() : new(FetchOutcome.Succeeded);
    }
}
