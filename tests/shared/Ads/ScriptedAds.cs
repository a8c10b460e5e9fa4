/*
 * Records what it is asked to do and answers from properties that a test can set. Units covers the
 * full-screen ads, with separate instances for interstitials and rewarded ads. Load and Show
 * report through Tell, which updates Ready and raises Happened; tests call Tell themselves to end
 * an ad.
 */
using Doravix.Engine;
using Harrowmint.Shared.Ads;

namespace Doravix.Shared.Tests.Ads;

/// <summary>An advertising service that does what a test tells it.</summary>
internal sealed class ScriptedAds : IAdMediation
{
    public event Action<bool>? Initialized;

    public string Name => "scripted";
    public bool NeedsConnection => false;
    public bool Works { get; init; } = true;
    public int Starts { get; private set; }
    public List<bool> Consents { get; } = [];
    public List<string> Banners { get; } = [];
    public float BannerHeight { get; set; } = 100;
    public Units Interstitials { get; } = new();
    public Units RewardedAds { get; } = new();
    /// <summary>
    /// Implemented explicitly so that tests see the Units type with its extra members, while the
    /// interface shows the narrower one.
    /// </summary>
    IFullScreenAdUnits IAdMediation.Interstitials => Interstitials;
    IFullScreenAdUnits IAdMediation.RewardedAds => RewardedAds;

    public void Initialize()
    {
        Starts++;
        OnOtherThread(() => Initialized?.Invoke(Works));
    }

    public void SetUserConsent(bool consent) => Consents.Add(consent);
    /// <summary>
    /// The list keeps the order of calls: a bare id for creating, + for showing and - for hiding.
    /// </summary>
    public void CreateBanner(string adUnitId, Color backgroundColor) => Banners.Add(adUnitId);
    public void ShowBanner(string adUnitId) => Banners.Add("+" + adUnitId);
    public void HideBanner(string adUnitId) => Banners.Add("-" + adUnitId);
    public float GetBannerHeight(string adUnitId) => BannerHeight;

    /// <summary>As real services do.</summary>
    private static void OnOtherThread(ThreadStart report)
    {
        var thread = new Thread(report);
        thread.Start();
        // Handlers run off the caller's thread, yet Join holds the caller until they are done,
        // which keeps the order of events predictable.
        thread.Join();
    }

    internal sealed class Units : IFullScreenAdUnits
    {
        public event Action<AdEvent>? Happened;

        /// <summary>Times at which a load was asked for.</summary>
        public List<double> Loads { get; } = [];
        public HashSet<string> Ready { get; } = [];
        /// <summary>
        /// Null leaves a load unanswered; otherwise the answer is raised before Load returns.
        /// </summary>
        public AdEventKind? AnswersLoad { get; set; } = AdEventKind.Loaded;
        public Exception? FailsToShow { get; set; }

        public bool IsReady(string adUnitId) => Ready.Contains(adUnitId);

        public void Load(string adUnitId)
        {
            Loads.Add(World.Current.Clock.UnscaledTime);
            if (AnswersLoad is { } answer) Tell(answer, adUnitId, "somebody id: 7");
        }

        public void Show(string adUnitId)
        {
            // Thrown before Tell, so no Displayed event goes out for this attempt.
            if (FailsToShow is not null) throw FailsToShow;
            Tell(AdEventKind.Displayed, adUnitId);
        }

        public void Tell(AdEventKind kind, string adUnitId, string text = "")
        {
            // Ready changes before the event is raised, so a handler that asks IsReady gets the
            // new state. Other kinds, DisplayFailed among them, leave it alone.
            if (kind == AdEventKind.Loaded) Ready.Add(adUnitId);
            if (kind == AdEventKind.Hidden) Ready.Remove(adUnitId);
            OnOtherThread(() => Happened?.Invoke(new(kind, adUnitId, text)));
        }
    }
}
