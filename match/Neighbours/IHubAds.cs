using System.Collections;

namespace Harrowmint.Doravix;

/// <summary>Advertising around and inside matches.</summary>
public interface IHubAds
{
    void ShowBannerAd();
    void DestroyBannerAd();
    bool IsRewardedAdReady();

    /// <summary>Answers whether the reward was earned, and what is known about the advertisement.</summary>
    void ShowRewardedAd(Action<bool, string?> callback);
    void OpenHouseAd(int countdown, Action? callback);

    /// <summary>People have come after a long time, or for the first time.</summary>
    void SessionStarted(int sessionsCount) { }

    /// <summary>A match is over: shows something if it is time for it, and ends when the menus may appear.</summary>
    IEnumerator TryShowAdCo(bool canShowAd);
}
