/*
 * Runs AdsManager and ApplovinWrapper in a simulated world against a ScriptedAds service, covering
 * the pace of loading, banners, consent and the way an ad's end reaches caller and tracking. The
 * constructor installs the service, registers user and settings, maps the placement names to the
 * unit ids b, i and r, and gathers tracking events in tracked. All this has to be in place before
 * a test calls Initialize. The tests then let time run and read what the service has recorded. The
 * last one swaps in HouseAds and works with the Escape key.
 */
using Doravix.Engine;
using Harrowmint.Shared.Ads;
using Harrowmint.Shared.Ads.Applovin;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Trackings;

namespace Doravix.Shared.Tests.Ads;

public sealed class MediationTests
{
    private const string Banner = "InGame", Interstitial = "GameFinished", Reward = "PremiumGame";
    private readonly World world = new Device().Start();
    private readonly ScriptedAds service = new();
    private readonly AdsManager ads = AdsManager.instance;
    private readonly List<string> tracked = [];

    public MediationTests()
    {
        world.Service<Platform>().AdMediation = service;
        Container.instance.RegisterSingleton<User, User>();
        Container.instance.RegisterSingleton<RemoteConfigBase, Settings>();
        Container.instance.GetInstance<RemoteConfigBase>().adsMinFreeRam = 0;
        AdUnits units = AdUnits.instance;
        (units.Banners[Banner], units.Interstitials[Interstitial], units.RewardedAds[Reward]) = ("b", "i", "r");
        SharedTracking.instance.OnAdLoaded += (network, type, placement, _, _) => tracked.Add($"loaded {network} {type} {placement}");
        SharedTracking.instance.OnAdImpression += (_, type, _) => tracked.Add("seen " + type);
        SharedTracking.instance.OnAdFailedToShow += (_, type, _, error) => tracked.Add($"not shown {type} {error}");
    }

    [Fact]
    public void Failures_make_the_loader_wait_twice_as_long_each_time()
    {
        service.RewardedAds.AnswersLoad = AdEventKind.LoadFailed;
        ads.Initialize(Provider.Applovin);
        // Eight loads give seven waits. Their least sum is 910 seconds, well inside the 2000
        // allowed.
        HeadlessHost.Run(world, () => service.RewardedAds.Loads.Count == 8, 2000);
        // Pairs each load time with the one after it, so the differences are the pauses between
        // attempts.
        double[] waits = [.. service.RewardedAds.Loads.Zip(service.RewardedAds.Loads.Skip(1), static (a, b) => b - a)];
        // It looks once a second, so it may be up to that late.
        double[] least = [10, 20, 40, 80, 160, 300, 300];
        Assert.Equal(least.Length, waits.Length);
        // The wait doubles from 10 to 160 seconds; the next would be 320 but is held at 300.
        for (int i = 0; i < waits.Length; i++) Assert.InRange(waits[i], least[i], least[i] + 1.1);

        service.RewardedAds.AnswersLoad = AdEventKind.Loaded;
        HeadlessHost.Run(world, () => ads.IsRewardedAdReady(Reward), 400);
        // Makes the loaded ad vanish without any event, so the loader has to notice the loss by
        // asking.
        service.RewardedAds.Ready.Clear();
        double lost = world.Clock.UnscaledTime;
        HeadlessHost.Run(world, () => ads.IsRewardedAdReady(Reward), 400);
        // A replacement within 4 to 7 seconds shows that the success has ended the 300 second
        // waits.
        Assert.InRange(world.Clock.UnscaledTime - lost, 4, 7);
    }

    [Fact]
    public void While_a_load_is_on_its_way_no_other_of_its_kind_begins()
    {
        // With null the service records the request and gives no answer, so the load stays open
        // for the whole minute.
        service.RewardedAds.AnswersLoad = null;
        ads.Initialize(Provider.Applovin);
        Run(60);
        Assert.Single(service.RewardedAds.Loads);
    }

    [Fact]
    public void Before_the_first_question_for_a_rating_only_rewarded_ads_come()
    {
        ads.disableBannersAndInterstitials = true;
        ads.Initialize(Provider.Applovin);
        ads.ShowBanner(Banner);
        Run(20);
        Assert.Equal((false, true, false), (ads.IsInterstitialReady(Interstitial), ads.IsRewardedAdReady(Reward), ads.IsBannerActive(Banner)));
        // The banner asked for while disabled was not even created at the service.
        Assert.Empty(service.Banners);

        ads.disableBannersAndInterstitials = false;
        // Clearing the flag is enough: interstitials get loaded without a second Initialize.
        Run(3);
        Assert.True(ads.IsInterstitialReady(Interstitial));
        var heights = new List<float>();
        ads.AddBannerHeightListener(Banner, heights.Add);
        ads.ShowBanner(Banner);
        Run(1);
        service.BannerHeight = 120;
        Run(1);
        ads.HideBanner(Banner);
        service.BannerHeight = 140;
        Run(1);
        Assert.Equal(["b", "+b", "-b"], service.Banners);
        // The listener first hears 0, then 100 once the banner is up, then the change to 120. The
        // 140 set after hiding is not passed on.
        Assert.Equal([0, 100, 120], heights);
    }

    [Theory]
    [InlineData(AdEventKind.Hidden, true, "seen rewarded")]
    [InlineData(AdEventKind.DisplayFailed, false, "not shown rewarded why")]
    public void The_end_of_an_ad_reaches_the_caller_and_the_records(AdEventKind end, bool success, string record)
    {
        bool? told = null;
        ads.Initialize(Provider.Applovin);
        Run(10);
        ads.ShowRewardedAd(Reward, (shown, _) => told = shown);
        Run(1);
        // Being displayed is not yet an end, so the caller has heard nothing.
        Assert.Null(told);
        service.RewardedAds.Tell(end, "r", "why");
        Run(1);
        Assert.Equal(success, told);
        // The record names the service and the placement, not the unit id r.
        Assert.Equal("loaded scripted rewarded PremiumGame", tracked.First(t => t.Contains("rewarded")));
        Assert.Contains(record, tracked);
        // This text came with the Loaded event and is kept until the ad is shown.
        Assert.Equal("somebody id: 7", ads.GetLastShownAds()["RewardedAd"]);
    }

    [Fact]
    public void The_service_starts_once_and_hears_of_the_persons_choice_only_when_it_changes()
    {
        int ready = 0;
        for (int i = 0; i < 3; i++) ApplovinWrapper.instance.Initialize(() => ready++);
        Run(1);
        ApplovinWrapper.instance.Initialize(() => ready++);
        // Every caller is answered although the service starts once. The fourth answer is counted
        // without running the world, so after the start the callback comes within the call.
        Assert.Equal((1, 4), (service.Starts, ready));
        for (int i = 0; i < 5; i++) ApplovinWrapper.instance.UpdateUserConsent();
        User.instance.targetedAds = true;
        for (int i = 0; i < 5; i++) ApplovinWrapper.instance.UpdateUserConsent();
        // Ten calls lead to two messages: the initial false and the change to true.
        Assert.Equal([false, true], service.Consents);
    }

    [Fact]
    public void A_house_card_can_be_left_only_when_its_time_is_over()
    {
        world.Service<Platform>().AdMediation = new HouseAds();
        bool? told = null;
        ads.Initialize(Provider.Applovin);
        Run(10);
        world.Scene = "game";
        ads.ShowRewardedAd(Reward, (shown, _) => told = shown);
        Run(5);
        Leave();
        // Unloading the scene under the card must neither remove it nor count as an end.
        world.Unload(world.Scene);
        Assert.Null(told);
        Run(6);
        Leave();
        // By now more than 11 seconds have passed since the card appeared, and the same key press
        // that failed after 5 closes it with success.
        Assert.True(told);
        Assert.Empty(world.FindAll<HouseCardView>());

        void Leave()
        {
            world.Input.Press(Key.Escape);
            Run(.3f);
            world.Input.Release(Key.Escape);
            Run(.1f);
        }
    }

    private void Run(float seconds) => HeadlessHost.Run(world, seconds);

    /// <summary>
    /// Adds nothing, so the tests run on the initial values of RemoteConfigBase, apart from the one
    /// set in the constructor.
    /// </summary>
    private sealed class Settings : RemoteConfigBase;
}
