/*
 * Supplies the shared full-screen logic with the interstitial units, and stops new loads while
 * banners and interstitials are disabled. Advertisements already loaded can still be shown.
 */
namespace Harrowmint.Shared.Ads.Applovin;

public sealed class ApplovinInterstitial() : ApplovinAdBase(ApplovinWrapper.instance.client.Interstitials, "interstitial", "Interstitial"), IInterstitial
{
    private protected override IReadOnlyDictionary<string, string> AdUnitsByPlacement => AdUnits.instance.Interstitials;

    public override bool WillLoadAd() => !AdsManager.instance.disableBannersAndInterstitials && base.WillLoadAd();
    public void TrackNotReady(string placement) => Log.Info("ApplovinInterstitial TODO: TrackNotReady " + placement);
}
