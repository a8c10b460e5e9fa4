using System.Collections;
using Harrowmint.Doravix;

namespace Doravix;

/// <summary>Cards that people watch to their end, as long as there are any.</summary>
public sealed class Cards(int count) : IHubAds
{
    private int left = count;

    public void ShowBannerAd() { }
    public void DestroyBannerAd() { }
    public bool IsRewardedAdReady() => left > 0;

    public void ShowRewardedAd(Action<bool, string?> callback) => callback(left-- > 0, null);
    public void OpenHouseAd(int countdown, Action? callback) => callback?.Invoke();

    public IEnumerator TryShowAdCo(bool canShowAd)
    {
        yield break;
    }
}
