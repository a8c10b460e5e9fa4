using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Trackings;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Ads;

/// <summary>
/// Decides when advertisements of one kind are loaded: one at a time, only if there is memory and a connection, and ever less often while
/// loading fails. Times are seconds of real time since the start.
/// </summary>
public sealed class AdsLoader
{
    public const float MIN_LOAD_INTERVAL = 5, MAX_LOAD_INTERVAL = 300;
    private const float PollInterval = 1;

    private readonly Clock clock = World.Current.Clock;
    private readonly string trackingNetwork, adType;
    private readonly IAdsLoaderWorker worker;
    private readonly bool canLoadInBackground, needsConnection;
    private double loadNextAt = double.MinValue, loadingStartedAt;
    private double? showAt;
    private float loadInterval = MIN_LOAD_INTERVAL;

    /// <param name="trackingNetwork">The network's name in the records.</param>
    /// <param name="adType">The kind's name in the records.</param>
    /// <param name="worker">Does the loading.</param>
    /// <param name="initialLoadDelay">Until the first look whether to load.</param>
    /// <param name="canLoadInBackground">Otherwise everything else has to wait for a load.</param>
    /// <param name="needsConnection">Whether advertisements come from outside this machine.</param>
    public AdsLoader(string trackingNetwork, string adType, IAdsLoaderWorker worker, float initialLoadDelay, bool canLoadInBackground, bool needsConnection)
    {
        (this.trackingNetwork, this.adType, this.worker) = (trackingNetwork, adType, worker);
        (this.canLoadInBackground, this.needsConnection) = (canLoadInBackground, needsConnection);
        ThreadUtil.StartCoroutine(PollLoadCo(initialLoadDelay));
    }

    public bool loading { get; private set; }
    public bool blocksLoading => loading && !canLoadInBackground;

    private static SharedTracking Tracking => SharedTracking.instance;

    /// <param name="now">When the network reported it.</param>
    public void NotifyAdLoaded(string placement, double now)
    {
        if (loading) Tracking.TrackAdLoaded(trackingNetwork, adType, placement, (float)clock.UnscaledTime, (float)(clock.UnscaledTime - loadingStartedAt));
        else Log.Warning("AdsLoader: Cannot compute load duration for placement " + placement);
        loading = false;
        loadInterval = MIN_LOAD_INTERVAL;
        loadNextAt = now + loadInterval;
    }

    public void NotifyAdFailedToLoad(string placement, double now, string error)
    {
        Log.Info($"AdsLoader failed loading {trackingNetwork} {adType} {placement}");
        loading = false;
        loadInterval = MathF.Min(loadInterval * 2, MAX_LOAD_INTERVAL);
        loadNextAt = now + loadInterval;
        Tracking.TrackAdFailedToLoad(trackingNetwork, adType, placement, error);
    }

    /// <summary>Somebody wants to see it.</summary>
    public void NotifyAdShow(double now) => showAt = now;

    /// <summary>It appears on the screen.</summary>
    public void NotifyAdOpening(string placement, double now)
    {
        if (showAt is { } wanted) Tracking.TrackAdOpenDelay(trackingNetwork, adType, placement, (float)(now - wanted));
        else Log.Error("Ad opening without show! " + placement);
    }

    /// <summary>It was seen, and is gone.</summary>
    public void NotifyAdImpression(string placement, double now)
    {
        loadNextAt = now + loadInterval;
        showAt = null;
        Tracking.TrackAdImpression(trackingNetwork, adType, placement);
    }

    public void NotifyAdShowFailed(string placement, string error)
    {
        showAt = null;
        Tracking.TrackAdFailedToShow(trackingNetwork, adType, placement, error);
    }

    private bool LoadingAllowed() => !loading && !AdsManager.instance.loadingBlocked && AdsManager.instance.enoughFreeRam;

    private IEnumerator PollLoadCo(float initialLoadDelay)
    {
        yield return Wait.RealSeconds(initialLoadDelay);
        while (true)
        {
            yield return CoroutineUtil.Try(LoadIfDueCo());
            yield return Wait.RealSeconds(PollInterval);
        }
    }

    private IEnumerator LoadIfDueCo()
    {
        if (!LoadingAllowed() || clock.UnscaledTime <= loadNextAt || !worker.WillLoadAd()) yield break;
        if (needsConnection)
        {
            bool? connected = null;
            ApplicationUtil.CheckInternetConnection(answer => connected = answer);
            yield return Wait.Until(() => connected is not null);
            if (connected is false || !LoadingAllowed()) yield break;
        }
        loadingStartedAt = clock.UnscaledTime;
        loadNextAt = loadingStartedAt + loadInterval;
        // The answer may come before the call returns.
        loading = true;
        string? placement = null;
        try { placement = worker.LoadAd(); }
        finally
        {
            if (placement is null) loading = false;
        }
        if (placement is null) yield break;
        Tracking.TrackAdRequest(trackingNetwork, adType, placement);
        Log.Info($"AdsLoader loading {trackingNetwork} {adType} {placement}");
    }
}
