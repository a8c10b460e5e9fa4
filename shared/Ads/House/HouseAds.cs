/*
 * Serves banners and both full-screen kinds from one list of house cards, with a single counter
 * deciding whose turn it is. Full-screen units draw a card at each load, a banner once at its
 * creation. A banner has to be created before it is shown or hidden, as the lookup throws for an
 * unknown id.
 */
using Doravix.Engine;

namespace Harrowmint.Shared.Ads;

/// <summary>Advertising without anybody else: cards for the other products of the house. Nothing is fetched and nothing is sent.</summary>
public sealed class HouseAds : IAdMediation
{
    private const float SecondsBetweenMatches = 5, SecondsForReward = 10;
    private readonly Dictionary<string, GameObject> banners = new(StringComparer.Ordinal);
    private int drawn;

    public HouseAds()
    {
        Interstitials = new HouseAdUnits(Next, SecondsBetweenMatches, isRewarded: false);
        RewardedAds = new HouseAdUnits(Next, SecondsForReward, isRewarded: true);
    }

    public event Action<bool>? Initialized;

    public string Name => "house";
    public bool NeedsConnection => false;
    public IFullScreenAdUnits Interstitials { get; }
    public IFullScreenAdUnits RewardedAds { get; }

    /// <summary>
    /// Answers before it returns, so listeners must subscribe first.
    /// </summary>
    public void Initialize() => Initialized?.Invoke(true);
    public void SetUserConsent(bool consent) { }

    public void CreateBanner(string adUnitId, Color backgroundColor) => banners[adUnitId] = HouseBanner.Create(Next(), backgroundColor);
    public void ShowBanner(string adUnitId) => banners[adUnitId].SetActive(true);
    public void HideBanner(string adUnitId) => banners[adUnitId].SetActive(false);
    public float GetBannerHeight(string adUnitId) => HouseBanner.Height;

    /// <summary>
    /// With three cards, draws 0, 1, 2, 3 give cards 0, 1, 2, 0.
    /// </summary>
    private HouseCard Next() => HouseCards.All[drawn++ % HouseCards.All.Count];
}
