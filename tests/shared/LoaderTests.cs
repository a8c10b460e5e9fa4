/*
 * Tests the start of the program from the loader scene to the main view, and the joining and
 * leaving of scenes. Start prepares a world with clients that answer or stay silent, and adds a
 * SceneLoader and a LoaderView. The nested Loader writes each step it is asked for into told, so
 * the tests can compare what happened and in which order. Nothing moves until HeadlessHost runs
 * the world, so a test can still change the loader after Start.
 */
using System.Collections;
using Doravix.Engine;
using Doravix.Shared.Tests.Ads;
using Harrowmint.Shared.Ads.AdMob;
using Harrowmint.Shared.Loader;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Trackings;

namespace Doravix.Shared.Tests;

public sealed class LoaderTests
{
    private readonly Device device = new();
    private readonly List<string> told = [];

    /// <summary>Whatever does not answer, the main view appears within some seconds.</summary>
    [Theory]
    [InlineData("", 1)]
    [InlineData("services", 23)]
    [InlineData("settings", 11)]
    [InlineData("country", 11)]
    [InlineData("ads", 13)]
    [InlineData("consent", 11)]
    [InlineData("services country ads consent", 33)]
    public void Nothing_outside_can_hold_up_the_start(string silent, float limit)
    {
        // The form is switched on only where consent is silent, so that its answer is really
        // waited for.
        World world = Start(silent, showsConsentForm: silent.Contains("consent"));
        double begin = world.Clock.UnscaledTime;
        Assert.True(HeadlessHost.Run(world, () => told.Contains("hub"), limit), $"{string.Join(' ', told)} after {limit} s");
        // Without settings or country the ads still start. Without services, consent or the ad
        // network they are left out, and only the main view comes.
        Assert.Equal(silent is "" or "settings" or "country", told.Contains("ads"));
        // Guards against a pass for the wrong reason: had the silent party never been asked, the
        // view would appear far too early.
        if (silent != "") Assert.True(world.Clock.UnscaledTime - begin > limit / 2, "It did not wait at all.");
    }

    [Theory]
    [InlineData("IT", "consent tracking(consent) ads hub", true)]
    [InlineData("BR", "consent tracking(consent) targeted ads hub", false)]
    [InlineData(null, "consent tracking(consent) ads hub", true)]
    public void A_first_start_asks_what_it_has_to_and_the_second_nothing(string? country, string expected, bool targetedAds)
    {
        device.Country = country;
        World world = Start();
        HeadlessHost.Run(world, 12);
        Assert.Equal(expected, string.Join(' ', told));
        // Where no question about targeted ads is asked, the choice is still stored as true. In
        // the BR case the popup sets it to false.
        Assert.Equal((targetedAds, true), (User.instance.targetedAdsNull, User.instance.firstAppVersion != ""));
        // Both starts write to this same list.
        told.Clear();
        world = Start();
        HeadlessHost.Run(world, 1);
        // The answers were kept on the device's disk, so neither popup comes back and no new
        // consent is reported to the tracking.
        Assert.Equal("tracking ads hub", string.Join(' ', told));
    }

    [Fact]
    public void A_step_that_fails_is_left_behind()
    {
        World world = Start();
        ((Loader)LoaderView.instance!).Fails = true;
        // Fails makes consent, tracking and ads throw before they are noted. WaitForMainViewCo
        // does not go through Tell, so "hub" is still written.
        HeadlessHost.Run(world, 4);
        Assert.Equal(["hub"], told);
    }

    [Fact]
    public void Scenes_join_once_each_and_what_sleeps_in_them_wakes_up()
    {
        World world = Start();
        HeadlessHost.Run(world, 2);
        // Objects outside a scene have an empty scene name and are left out.
        Assert.Equal(["Loader", "Main"], world.Roots.Select(root => root.Scene).Where(scene => scene != "").Distinct().Order());
        Assert.Single(world.FindAll<ActivateOnStart>());
        SceneLoader scenes = SceneLoader.instance!;
        scenes.Run(scenes.LoadSceneCo("More"));
        // Asked for while the first load is still under way, the scene must not be joined twice.
        scenes.Run(scenes.LoadSceneCo("More"));
        // A name without a template must not leave isLoading set, which would look like a load
        // that never ends.
        scenes.Run(scenes.LoadSceneCo("there is none"));
        HeadlessHost.Run(world, 1);
        Assert.Single(world.Roots, root => root.Scene == "More");
        Assert.False(scenes.isLoading);
        scenes.Run(scenes.UnloadSceneCo("More"));
        // Loader is one of the names that Scenes hands to its base class, and it has to stay
        // although its unloading is asked for.
        scenes.Run(scenes.UnloadSceneCo("Loader"));
        HeadlessHost.Run(world, 1);
        Assert.Equal(["Loader", "Main"], world.Roots.Select(root => root.Scene).Where(scene => scene != "").Distinct().Order());
    }

    [Fact]
    public void A_loader_may_begin_by_itself()
    {
        World world = device.Prepare();
        world.Templates.Register("Main", static _ => { });
        world.Scene = "Loader";
        // There is no LoaderView here, so only autoLoad can bring in Main.
        new GameObject("Loader").Add(new Scenes { autoLoad = true });
        HeadlessHost.Run(world, 1);
        Assert.Single(world.Roots, root => root.Scene == "Main");
    }

    private World Start(string silent = "", bool showsConsentForm = false)
    {
        // Uses Prepare, as device.Start would already step the world before the clients are in
        // place.
        World world = device.Prepare();
        Platform platform = world.Service<Platform>();
        // The parties are found by plain text search, so no name may be part of another.
        platform.AdMediation = new ScriptedAds { Works = !silent.Contains("ads") };
        platform.Consent = new Form { Answers = !silent.Contains("consent") };
        if (silent.Contains("services")) platform.Analytics = new SilentServices();
        if (silent.Contains("settings")) platform.Settings = new SilentServices();
        if (silent.Contains("country"))
        {
            platform.Addresses = new() { Country = "http://country/" };
            world.Provide(new WebRequests(new SilentServer()));
        }
        // The child starts out inactive, and ActivateOnStart has to wake it when the scene joins.
        world.Templates.Register("Main", static scene => scene.Child("sleeper", active: false).Add(new ActivateOnStart()));
        world.Templates.Register("More", static _ => { });
        world.Scene = "Loader";
        GameObject loader = new("Loader");
        loader.Add(new Scenes());
        loader.Add(new Loader { Told = told, loaderCover = loader.Child("cover"), ShowsConsentForm = showsConsentForm });
        return world;
    }

    private sealed class Scenes() : SceneLoader(["Loader", "Main"]);
    private sealed class Settings : RemoteConfigBase;

    /// <summary>
    /// Plays the part of the user and of the app around the loader. Its covers take no time, so the
    /// time measured in the tests is spent on waiting for others.
    /// </summary>
    private sealed class Loader : LoaderView
    {
        public required List<string> Told { get; init; }
        public bool ShowsConsentForm { get; init; }
        public bool Fails { get; set; }

        public override IEnumerator FadeInCoverCo() => Nothing();
        public override IEnumerator FadeOutCoverCo() => Nothing();

        protected override void RegisterSingletons(Container container)
        {
            container.RegisterSingleton<User, User>();
            container.RegisterSingleton<RemoteConfigBase, Settings>();
            // Has to follow the registration, which makes the object available, and comes before
            // the start looks at showUMP.
            container.GetInstance<RemoteConfigBase>().showUMP = ShowsConsentForm;
        }

        protected override IEnumerator OpenAndWaitForConsentPopupCo()
        {
            Tell("consent");
            yield return Wait.RealSeconds(.1f);
            // This date marks the consent as given, and the next start asks again if it is lost.
            User.instance.startConsentGivenAt = new(2030, 1, 1);
        }

        protected override IEnumerator OpenAndWaitForTargetedAdsPopupCo()
        {
            Tell("targeted");
            yield return Wait.RealSeconds(.1f);
            User.instance.targetedAds = false;
            User.instance.Save();
        }

        protected override void InitializeTracking()
        {
            bool wasAsked = false;
            // Remembers where "tracking" will stand, because the consent may be reported only
            // after further entries. The first report turns it into "tracking(consent)", and
            // wasAsked keeps later ones from adding to it again.
            int place = Told.Count;
            Tell("tracking");
            SharedTracking.instance.OnStartConsent += _ =>
            {
                if (!wasAsked) Told[place] += "(consent)";
                wasAsked = true;
            };
        }

        protected override void InitializeAdsManager() => Tell("ads");

        protected override IEnumerator WaitForMainViewCo()
        {
            Told.Add("hub");
            yield break;
        }

        private void Tell(string what)
        {
            // Throws before the entry is added, so told holds only steps that went well.
            if (Fails) throw new InvalidOperationException("on purpose");
            Told.Add(what);
        }

        private static IEnumerator Nothing()
        {
            yield break;
        }
    }

    /// <summary>
    /// When it does not answer, it fails in two ways: the callback never comes, and the properties
    /// throw.
    /// </summary>
    private sealed class Form : IConsentClient
    {
        public bool Answers { get; init; }
        public ConsentStatus Status => Answers ? ConsentStatus.NotRequired : throw new InvalidOperationException("on purpose");
        public bool CanRequestAds => Answers ? true : throw new InvalidOperationException("on purpose");

        public void UpdateInformation(Action<string?> callback)
        {
            if (Answers) callback(null);
        }

        public void ShowFormIfRequired(Action<string?> callback) => callback(null);
        public void ShowPrivacyOptions(Action<string?> callback) => callback(null);
    }

    private sealed class SilentServer : HttpMessageHandler
    {
        /// <summary>
        /// The task never ends and ignores the cancellation token, so only a caller that stops
        /// waiting gets on.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            new TaskCompletionSource<HttpResponseMessage>().Task;
    }

    private sealed class SilentServices : IAnalyticsClient, IRemoteSettings
    {
        /// <summary>
        /// Nobody completes the source, so whoever awaits this without a time limit hangs.
        /// </summary>
        private readonly Task<string?> never = new TaskCompletionSource<string?>().Task;

        public FetchResult LastFetch => default;
        public Task<string?> CheckDependencies() => never;
        public Task FixDependencies() => never;
        public Task<string> GetInstallationId() => never!;
        public void CollectAnalytics() { }
        public void SetUserProperty(string key, string value) { }
        public void LogCrashLine(string line) { }
        public void LogException(Exception fault) { }
        public Task Prepare() => never;
        public Task Fetch() => never;
        public Task Activate() => never;
        public RemoteValue? Find(string key) => null;
    }
}
