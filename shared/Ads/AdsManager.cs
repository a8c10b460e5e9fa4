using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.Ads.Applovin;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Utils;

namespace Harrowmint.Shared.Ads;

/// <summary>
/// The one way to advertising. Before a full-screen advertisement the whole program stands still; after it everything is as it was, and only
/// then the caller hears how it ended.
/// </summary>
public sealed class AdsManager
{
    /// <summary>Seconds of real time between the freeze and the advertisement, and between its end and the thaw.</summary>
    public const float PRE_AD_DELAY = .1f, POST_AD_DELAY = .1f;
    public static readonly TimeSpan REQUIRED_NO_ANR_TIMESPAN = TimeSpan.FromHours(24);

    private readonly SortedDictionary<string, string> lastShownAdsByType = new(StringComparer.Ordinal);
    private bool trackingAuthorizationRequestedInThisSession;
    private GameFreeze? freeze;

    public static AdsManager instance => World.Nearest!.Service<AdsManager>();

    /// <summary>While set, there are no banners and no advertisements between matches.</summary>
    public bool disableBannersAndInterstitials { get; set; }

    /// <summary>Whether the system lets the program recognise people across programs.</summary>
    public bool trackingAuthorized { get; private set; }

    /// <summary>How loud an advertisement may be, for services that play their own sounds.</summary>
    public float volume { get; set; } = 1;

    public IBanner? banner { get; set; }
    public IInterstitial? interstitial { get; set; }
    public IRewardedAd? rewardedAd { get; set; }

    /// <summary>Something is loading and must not be disturbed.</summary>
    public bool loadingBlocked => interstitial is { blocksLoading: true } || rewardedAd is { blocksLoading: true } || banner is { blocksLoading: true };
    public bool showing => interstitial is { showing: true } || rewardedAd is { showing: true };

    /// <summary>Enough to load an advertisement. Holds also where nobody knows.</summary>
    public bool enoughFreeRam => MemoryInfo.freeMemoryMB is var free && (free < 0 || free >= Container.instance.GetInstance<RemoteConfigBase>().adsMinFreeRam);

    /// <summary>The program has not frozen for a day.</summary>
    public bool lastANRIsFine => World.Nearest!.Service<DeviceClock>().UtcNow > User.instance.lastANRAt + REQUIRED_NO_ANR_TIMESPAN;

    public void Initialize(Provider provider)
    {
        if (provider != Provider.Applovin)
        {
            Log.Error("Unsupported ad provider: " + provider);
            return;
        }
        (banner, interstitial, rewardedAd) = (new ApplovinBanner(), new ApplovinInterstitial(), new ApplovinRewardedAd());
        foreach (Action initialize in (Action[])[banner.Initialize, interstitial.Initialize, rewardedAd.Initialize]) DelegateUtil.Invoke(initialize);
    }

    public void ShowBanner(string placement) => banner?.Show(placement);
    public void HideBanner(string placement) => banner?.Hide(placement);
    public bool IsBannerActive(string placement) => banner?.IsActive(placement) ?? false;
    public void AddBannerHeightListener(string placement, Action<float> listener) => banner?.AddHeightListener(placement, listener);
    public void RemoveBannerHeightListener(string placement, Action<float> listener) => banner?.RemoveHeightListener(placement, listener);

    /// <summary>A height on the screen in the units of a canvas.</summary>
    public static float ComputeLocalBannerHeight(Canvas? canvas, float height)
    {
        if (canvas is null) throw new ArgumentNullException(nameof(canvas), "canvas is null!");
        return MathF.Abs(Local(height) - Local(0));

        float Local(float y) => canvas.Transform.ToLocal(canvas.View.ToWorld(new Vector2(0, y), canvas.Transform.Position.Z)).Y;
    }

    public bool IsInterstitialReady(string placement) => interstitial is not null && !loadingBlocked && interstitial.IsReady(placement);
    public void TrackInterstitialNotReady(string placement) => interstitial?.TrackNotReady(placement);
    public bool IsRewardedAdReady(string placement) => rewardedAd is not null && !loadingBlocked && rewardedAd.IsReady(placement);

    /// <summary>Shows an advertisement. Without one, the callback hears so at once and the game goes on.</summary>
    /// <param name="placement">What it is for.</param>
    /// <param name="callback">Called once: whether it was shown, and what is known about it or what went wrong.</param>
    public void ShowInterstitial(string placement, Action<bool, string?> callback)
    {
        if (IsInterstitialReady(placement)) Show(interstitial!, placement, "interstitial", static _ => "Interstitial finished", callback);
        else FireCallback(callback, false, "Interstital not available");
    }

    /// <inheritdoc cref="ShowInterstitial"/>
    public void ShowRewardedAd(string placement, Action<bool, string?> callback)
    {
        if (IsRewardedAdReady(placement)) Show(rewardedAd!, placement, "rewarded ad", static success => $"Rewarded ad finished: {success}", callback);
        else FireCallback(callback, false, "Rewarded Ad not available");
    }

    /// <summary>For the record: something of a kind begins to show.</summary>
    public void NotifyAdShow(string adType, string adInfo) => lastShownAdsByType[adType] = adInfo;
    public IReadOnlyDictionary<string, string> GetLastShownAds() => lastShownAdsByType;
    public string DumpLastShownAds() => string.Join("\n\n", lastShownAdsByType.Select(static ad => $"{ad.Key}: {ad.Value}").Prepend("Last shown ads:"));

    /// <summary>Nobody needs to be asked on a system that has no such permission.</summary>
    public IEnumerator RequestTrackingAuthorizationCo()
    {
        if (trackingAuthorizationRequestedInThisSession) throw new InvalidOperationException("RequestTrackingAuthorization called twice in this session!");
        trackingAuthorizationRequestedInThisSession = trackingAuthorized = true;
        yield break;
    }

    private void Show(IFullScreenAd ad, string placement, string kind, Func<bool, string> ending, Action<bool, string?> callback)
    {
        Log.Info("AdsManager: Showing " + kind);
        if (freeze is not null)
        {
            FireCallback(callback, false, "AdsManager graphics already disabled!");
            return;
        }
        freeze = new();
        bool hasEnded = false;
        ThreadUtil.CallLater(PRE_AD_DELAY, () =>
        {
            try
            {
                ad.Show(placement, (success, adInfo) =>
                {
                    Log.Info("AdsManager: " + ending(success));
                    End(success, adInfo);
                });
            }
            catch (Exception fault)
            {
                Log.Exception(fault);
                End(false, fault.Message);
            }
        });

        void End(bool success, string? message)
        {
            if (hasEnded) return;
            hasEnded = true;
            ThreadUtil.CallLater(POST_AD_DELAY, () =>
            {
                // Only now may the next one begin: its freeze has to find the game as it was.
                freeze.Thaw();
                freeze = null;
                FireCallback(callback, success, message);
            });
        }
    }

    private static void FireCallback(Action<bool, string?> callback, bool success, string? message) => DelegateUtil.Invoke(callback, call => call(success, message));
}
