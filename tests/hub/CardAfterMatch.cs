/*
 * Holds the coroutine after a match until the interstitial asked of AdsManager reports back,
 * whatever canShowAd says. Rewarded and house ads show nothing but still answer their callbacks at
 * once, so a caller that waits for one can go on.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Ads;

namespace Doravix.Hub.Tests;

/// <summary>Shows a card of the house after every match.</summary>
internal sealed class CardAfterMatch : IHubAds
{
    public const string Placement = nameof(InterstitialPlacement.GameFinished);

    public IEnumerator TryShowAdCo(bool canShowAd)
    {
        bool isOver = false;
        AdsManager.instance.ShowInterstitial(Placement, (_, _) => isOver = true);
        yield return Wait.Until(() => isOver);
    }

    public void ShowBannerAd() { }
    public void DestroyBannerAd() { }
    public bool IsRewardedAdReady() => false;
    public void ShowRewardedAd(Action<bool, string?> callback) => callback(false, null);
    public void OpenHouseAd(int countdown, Action? callback) => callback?.Invoke();
}
