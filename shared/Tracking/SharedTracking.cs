using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Trackings;

/// <summary>
/// Where the program tells what is worth counting, without knowing who counts. An event that nobody has subscribed to is lost. Events may
/// be raised, and subscribed to, on any thread.
/// </summary>
public sealed class SharedTracking : TrackingBase
{
    private bool isInitialized;

    public event Action<string, string, string, string>? OnAdFailedToLoad;
    public event Action<string, string, string, string>? OnAdFailedToShow;
    public event Action<string, string, string>? OnAdImpression;
    public event Action<string, string, string, float, float>? OnAdLoaded;
    public event Action<string, string, string>? OnAdNotReady;
    public event Action<string, string, string, float>? OnAdOpenDelay;
    public event Action<string, string, string>? OnAdRequest;
    public event Action<bool>? OnAppPause;
    public event Action<string, int>? OnFirebaseInstallState;
    public event Action<string>? OnNotificationClick;
    public event Action<int>? OnRating;
    public event Action<float>? OnRemoteConfigDelay;
    public event Action<bool>? OnStartConsent;
    public event Action? OnStartSession;
    public event Action? OnShare;
    public event Action<bool>? OnTargetedAdsOnInstall;
    public event Action<string, string, int>? OnToastShow;

    public static SharedTracking instance => World.Nearest!.Service<SharedTracking>();

    /// <summary>Whether the trackers were set up.</summary>
    public static bool initialized => instance.isInitialized;

    /// <summary>Sets the trackers up, in order. Only the first call counts.</summary>
    public static void Initialize(params ReadOnlySpan<Func<ITracking>> trackingTypes)
    {
        if (initialized) return;
        instance.isInitialized = true;
        bool isSandboxBroken = World.Current.Service<Platform>().Device.IsSandboxBroken;
        foreach (Func<ITracking> create in trackingTypes)
        {
            try
            {
                ITracking tracker = create();
                if (!isSandboxBroken || tracker.trackIfSandboxBroken) tracker.Initialize();
            }
            catch (Exception fault) { Log.Exception(fault); }
        }
    }

    /// <summary>Ends when the trackers are set up, or after some seconds of real time.</summary>
    public static IEnumerator WaitForInitializedCo(float timeout)
    {
        yield return new WaitUntilWithTimeout(timeout, () => initialized);
    }

    public void TrackAdFailedToLoad(string network, string adType, string placement, string error) => Track(OnAdFailedToLoad, call => call(network, adType, placement, error));
    public void TrackAdFailedToShow(string network, string adType, string placement, string error) => Track(OnAdFailedToShow, call => call(network, adType, placement, error));
    public void TrackAdImpression(string network, string adType, string placement) => Track(OnAdImpression, call => call(network, adType, placement));

    /// <param name="timeSinceStartup">Seconds.</param>
    /// <param name="loadDuration">Seconds.</param>
    public void TrackAdLoaded(string network, string adType, string placement, float timeSinceStartup, float loadDuration) =>
        Track(OnAdLoaded, call => call(network, adType, placement, timeSinceStartup, loadDuration));

    public void TrackAdNotReady(string network, string adType, string placement) => Track(OnAdNotReady, call => call(network, adType, placement));

    /// <param name="delay">Seconds from the wish to show it until it opened.</param>
    public void TrackAdOpenDelay(string network, string adType, string placement, float delay) => Track(OnAdOpenDelay, call => call(network, adType, placement, delay));
    public void TrackAdRequest(string network, string adType, string placement) => Track(OnAdRequest, call => call(network, adType, placement));

    /// <summary>The program goes to the background, or comes back.</summary>
    public void TrackApplicationPause(bool pause) => Track(OnAppPause, call => call(pause));
    public void TrackFirebaseInstallState(string state, int initializeCount) => Track(OnFirebaseInstallState, call => call(state, initializeCount));
    public void TrackNotificationClick(string key) => Track(OnNotificationClick, call => call(key));

    /// <param name="stars">0 if the question was closed without an answer.</param>
    public void TrackRating(int stars) => Track(OnRating, call => call(stars));
    public void TrackRemoteConfigDelay(float delay) => Track(OnRemoteConfigDelay, call => call(delay));
    public void TrackStartConsent(bool attAuthorized) => Track(OnStartConsent, call => call(attAuthorized));
    public void TrackStartSession() => Track(OnStartSession, call => call());
    public void TrackShare() => Track(OnShare, call => call());
    public void TrackTargetedAdsOnInstall(bool targetedAds) => Track(OnTargetedAdsOnInstall, call => call(targetedAds));
    public void TrackToastShow(string gameId, string toastKey, int totalShows) => Track(OnToastShow, call => call(gameId, toastKey, totalShows));
}
