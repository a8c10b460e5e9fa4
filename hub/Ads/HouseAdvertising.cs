/*
 * Links the hub's requests for advertising with AdsManager, the pacing and the house's own cards.
 * Created makes the card menu and the AdManager, both of which Begin needs; Begin then registers
 * this object with the hub, starts the session's pacing and may open a promotion. Between matches
 * TryShowAdCo first tries an interstitial and falls back on a house card. All decisions about time
 * go through the one AdPacing object and the same clock, Now.
 */
using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Doravix.Models;
using Harrowmint.Shared;
using Harrowmint.Shared.Ads;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Trackings;
using Harrowmint.Shared.Views;

namespace Harrowmint.Doravix;

/// <summary>
/// Advertising around and inside matches. Nobody sees any before they were asked what they think of the program, nor in a session in which
/// they have praised it; only the cards that people watch for a reward are always there.
/// </summary>
public sealed class HouseAdvertising : HubPart, IHubAds
{
    private const string Banner = nameof(BannerPlacement.InGame), Interstitial = nameof(InterstitialPlacement.GameFinished), Reward = nameof(RewardedAdPlacement.PremiumGame);
    private const int HouseAdSeconds = 5;

    /// <summary>Lower windows belong to the game alone.</summary>
    private const float LeastHeightForBanner = 1600;

    private readonly AdPacing pacing = new();
    private MenuHouseAd houseAd = null!;

    private static AdsManager Ads => AdsManager.instance;
    /// <summary>
    /// If there is no SessionTracking instance the pattern does not match, so a missing session
    /// counts as one without praise and only askedCount decides.
    /// </summary>
    private static bool IsWelcome => RateApp.instance.askedCount > 0 && SessionTracking.instance is not { noAdsInSession: true };
    private double Now => World.Clock.UnscaledTime;

    public override void BuildMenus(UiBox pages)
    {
        MenuMoreGames.Build(pages);
        MenuLastShownAds.Build(pages);
    }

    /// <summary>The stars of the other products, and the way to them.</summary>
    public override void BuildListEnd(UiBox rows)
    {
        var size = new Vector2(1000, 230);
        // The row is 270 high and the panel 230, moved down by 20, so the whole spare 40 lies
        // above the panel and sets it off from the list.
        UiBox card = MenuKit.Panel(rows.Child("more", new() { Size = size + new Vector2(0, 40) }), new() { Size = size, Offset = new(0, -20) }, Palette.Slate);
        for (int i = 0; i < HouseCards.All.Count; i++)
        {
            // Stars stand at -390, -225 and -60. A fourth would come to 105 and run into the
            // title, whose box begins at 268 - 200 = 68.
            UiBox star = card.Child("star", new() { Offset = new(-390 + i * 165, 26), Size = new(220) });
            star.GameObject.Add(new Image { Picture = Picture.Figure($"house/{HouseCards.All[i].Name} star", HouseCards.All[i].Cast[^1].Draw) });
            star.GameObject.Add(new Breath { Lead = i * .6f });
        }
        MenuKit.Title(card, new() { Offset = new(268, 56), Size = new(400, 90) }, MenuKit.Caption("ads.more"), 58, Palette.White);
        UiButtons.Crea(card, new() { Offset = new(268, -38), Size = new(380, 104) }, Palette.Green, MenuKit.Caption("ads.look"),
            onTap: Hub.MostraMoreGames);
    }

    /// <summary>
    /// Without a SessionTracking instance the count is 0, which the pacing treats like a first
    /// visit: no interstitial until a full interval has passed.
    /// </summary>
    public override void Begin(int starts)
    {
        Hub.ads = this;
        SessionStarted(SessionTracking.instance?.sessionsCount ?? 0);
        if (CrossPromotion.Choose(starts, World.Preferences) is { } card) houseAd.Open(card, 0, null);
        Run(AdManager.Instance!.InitializeCo());
    }

    public void SessionStarted(int sessionsCount)
    {
        // The interval must be read first, because the pacing sets its clock back by it. With 120
        // configured but the usual 90 still in place, a returning player would wait 30 seconds
        // more for the first card.
        ReadInterval();
        pacing.SessionStarted(sessionsCount, Now);
    }

    public void ShowBannerAd()
    {
        if (!IsWelcome || World.Screen.Height < LeastHeightForBanner) return;
        // Listening starts before the banner is shown, so that a height reported during the call
        // is not missed.
        Ads.AddBannerHeightListener(Banner, OnBannerHeight);
        Ads.ShowBanner(Banner);
    }

    public void DestroyBannerAd()
    {
        Ads.RemoveBannerHeightListener(Banner, OnBannerHeight);
        if (Ads.IsBannerActive(Banner)) Ads.HideBanner(Banner);
        // The listener is gone by now and would not hear of the banner's end, so the room at the
        // bottom is given back by hand.
        World.Screen.Footer = 0;
    }

    public bool IsRewardedAdReady() => Ads.IsRewardedAdReady(Reward);
    public void ShowRewardedAd(Action<bool, string?> callback) => Ads.ShowRewardedAd(Reward, callback);
    public void OpenHouseAd(int countdown, Action? callback) => houseAd.Open(countdown, callback);

    /// <summary>
    /// The interval is read again on each try. When no interstitial is shown the coroutine still
    /// takes at least .1 seconds.
    /// </summary>
    public IEnumerator TryShowAdCo(bool canShowAd)
    {
        ReadInterval();
        if (canShowAd && IsWelcome && pacing.IsInterstitialDue(Now))
        {
            if (Ads.IsInterstitialReady(Interstitial))
            {
                Log.Info("Controller: Showing interstitial");
                yield return ShowInterstitialCo();
                yield break;
            }
            Ads.TrackInterstitialNotReady(Interstitial);
            // House cards keep a clock of their own. A session that starts at 0 sets it to 0 - 300
            // + 120 = -180, so at 100 seconds the difference is 280 and nothing comes, while at
            // 121 it is 301 and a card may.
            if (pacing.TakeHouseAd(Now))
            {
                OpenHouseAd(HouseAdSeconds, null);
                // Only the opening is waited for. The coroutine ends after about .5 seconds, when
                // the card, closable after 5, can still be up.
                yield return Wait.RealSeconds(.4f);
            }
        }
        yield return Wait.RealSeconds(.1f);
    }

    /// <summary>Tells on the screen what happens to advertising, for whoever looks for a fault.</summary>
    public void InitializeAdDebugTracking()
    {
        // Each call adds the handlers once more, so a second one would show every message twice.
        SharedTracking tracking = SharedTracking.instance;
        tracking.OnAdRequest += static (network, kind, placement) => Tell($"Loading ad {network} {kind} {placement}");
        tracking.OnAdFailedToLoad += static (network, kind, placement, error) => Tell($"Loading ad failed {network} {kind} {placement} {error}");
        tracking.OnAdNotReady += static (network, kind, placement) => Tell($"Ad not ready {network} {kind} {placement}");
        tracking.OnAdLoaded += static (network, kind, placement, _, seconds) =>
        {
            if (seconds > 0) Tell(FormattableString.Invariant($"Loaded ad {network} {kind} {placement} in {seconds:0.0} s"));
        };

        static void Tell(string message) => ControllerMenu.Instance!.menuToast.Open(message, 2);
    }

    protected override void Created()
    {
        houseAd = new(Hub);
        GameObject.Child("Advertising").Add(new AdManager());
    }

    private IEnumerator ShowInterstitialCo()
    {
        bool isOver = false;
        // The interval counts from this callback and not from the request. If nothing was shown
        // the clock stays as it was, and the next match may try again at once.
        Ads.ShowInterstitial(Interstitial, (shown, _) =>
        {
            isOver = true;
            if (shown) pacing.InterstitialShown(Now);
        });
        yield return Wait.Until(() => isOver);
    }

    /// <summary>It may have come from afar only after the session began.</summary>
    private void ReadInterval() => pacing.interstitialsInterval = RemoteConfigModel.instance.adsInterstitialsInterval;

    /// <summary>The field and all that belongs to the seats make room.</summary>
    private void OnBannerHeight(float height) => World.Screen.Footer = height;
}
