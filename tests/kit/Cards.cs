using System.Collections;
using Doravix.Engine;
using Harrowmint.Doravix;

namespace Doravix;

/// <summary>Cards that people watch to their end, as long as there are any.</summary>
public sealed class Cards(int count) : IHubAds
{
    private int left = count;

    /// <summary>How much of the screen's height a banner takes.</summary>
    public float Banner { get; init; }

    public void ShowBannerAd() => World.Current.Screen.Footer = Banner;
    public void DestroyBannerAd() { }
    public bool IsRewardedAdReady() => left > 0;

    public void ShowRewardedAd(Action<bool, string?> callback) => callback(left-- > 0, null);
    public void OpenHouseAd(int countdown, Action? callback) => callback?.Invoke();

    public IEnumerator TryShowAdCo(bool canShowAd)
    {
        yield break;
    }
}
