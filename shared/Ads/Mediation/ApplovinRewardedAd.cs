/*
 * Supplies the shared full-screen logic with the rewarded units, whose loading no switch holds
 * back.
 */
namespace Harrowmint.Shared.Ads.Applovin;

public sealed class ApplovinRewardedAd() : ApplovinAdBase(ApplovinWrapper.instance.client.RewardedAds, "rewarded", "RewardedAd"), IRewardedAd
{
    private protected override IReadOnlyDictionary<string, string> AdUnitsByPlacement => AdUnits.instance.RewardedAds;
}
