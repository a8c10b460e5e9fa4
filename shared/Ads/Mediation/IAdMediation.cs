using Doravix.Engine;

namespace Harrowmint.Shared.Ads;

/// <summary>A service that finds advertisements, each by the id of its unit. What it reports may come on any thread.</summary>
public interface IAdMediation
{
    /// <summary>Its name in the records.</summary>
    string Name { get; }

    /// <summary>Whether its advertisements come from outside this machine.</summary>
    bool NeedsConnection { get; }
    IFullScreenAdUnits Interstitials { get; }
    IFullScreenAdUnits RewardedAds { get; }

    /// <summary>Told once, after <see cref="Initialize"/>: whether the service works.</summary>
    event Action<bool>? Initialized;

    void Initialize();

    /// <summary>Whether advertisements may be chosen to suit the person.</summary>
    void SetUserConsent(bool consent);

    /// <summary>Prepares a banner at the lower edge; it stays hidden.</summary>
    void CreateBanner(string adUnitId, Color backgroundColor);
    void ShowBanner(string adUnitId);
    void HideBanner(string adUnitId);

    /// <summary>In units of the screen.</summary>
    float GetBannerHeight(string adUnitId);
}
