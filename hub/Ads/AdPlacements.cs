using Harrowmint.Shared.Ads;

namespace Harrowmint.Doravix;

public enum BannerPlacement { InGame }
public enum InterstitialPlacement { GameFinished }
public enum RewardedAdPlacement { PremiumGame }

/// <summary>What this program uses advertising for.</summary>
public static class AdPlacements
{
    /// <summary>Makes the placements known. Whoever has an account somewhere has put its units in before; house cards need none.</summary>
    public static void Register(AdUnits units)
    {
        units.Banners.TryAdd(nameof(BannerPlacement.InGame), "house-banner");
        units.Interstitials.TryAdd(nameof(InterstitialPlacement.GameFinished), "house-interstitial");
        units.RewardedAds.TryAdd(nameof(RewardedAdPlacement.PremiumGame), "house-reward");
    }
}
