/*
 * Shows interstitials through AdsManager with a FakeAd and checks that cameras, canvases, sound,
 * input and clock stand still meanwhile and come back afterwards. The constructor sets up a state
 * that can be recognised again: two enabled parts, two disabled ones and a clock at half speed.
 * Tests start an ad, let time pass with Run, end it through FakeAd.End and run on, since the
 * restoring happens a little after the end. Note collects the answers in told, and AssertRestored
 * compares the world with the initial state.
 */
using Doravix.Engine;
using Harrowmint.Shared.Ads;

namespace Doravix.Shared.Tests.Ads;

/// <summary>Whatever happens to an advertisement, the program is afterwards as it was before.</summary>
public sealed class FreezeTests
{
    private const string Refused = "AdsManager graphics already disabled!";
    /// <summary>
    /// Field initializers run in textual order, so the device is started before AdsManager.instance
    /// is read.
    /// </summary>
    private readonly World world = new Device().Start();
    private readonly AdsManager ads = AdsManager.instance;
    private readonly FakeAd ad = new();
    private readonly List<string> told = [];
    private readonly Component[] running, resting;

    public FreezeTests()
    {
        ads.interstitial = ad;
        GameObject scene = new("scene");
        running = [scene.Add(new Camera()), Canvas.Create("shown")];
        // These were off before the ad. Switching everything on afterwards, instead of what had
        // been on, would be caught by them.
        resting = [scene.Add(new Camera { Enabled = false }), scene.Child("hidden").Add(new Canvas { Enabled = false })];
        world.Clock.TimeScale = .5f;
    }

    [Theory]
    [InlineData(true, false, false, "True: info")]
    [InlineData(false, false, false, "False: info")]
    [InlineData(true, true, false, "False: on purpose")]
    [InlineData(true, true, true, "True: info")]
    public void Everything_is_restored_before_the_caller_hears_of_the_end(bool success, bool throws, bool endsBeforeThrowing, string expected)
    {
        (ad.Throws, ad.EndsAtOnce) = (throws, endsBeforeThrowing);
        ads.ShowInterstitial("between", Note);
        // The standstill holds right after the call even when the ad has already ended or thrown;
        // the answer is given later, while the world runs.
        Assert.All(running, part => Assert.False(part.Enabled));
        Assert.True(world.Audio.Paused && world.Input.IsLent);
        Assert.Equal(0, world.Clock.TimeScale);
        Run(.2f);
        if (!throws) ad.End!(success, "info");
        Run(.2f);
        // Exactly one answer is expected. An exception becomes a failure with its message, but if
        // the ad had ended before throwing, that first result stands.
        Assert.Equal([expected], told);
        AssertRestored();
    }

    [Fact]
    public void Without_an_ad_nothing_is_touched()
    {
        ad.Ready = false;
        ads.ShowInterstitial("between", Note);
        ads.ShowRewardedAd("reward", Note);
        // Both answers are there without any time passing, so a missing ad is reported within the
        // call itself.
        Assert.Equal(["False: Interstital not available", "False: Rewarded Ad not available"], told);
        AssertRestored();
    }

    [Fact]
    public void An_ad_right_after_an_ad_finds_the_game_running()
    {
        ads.ShowInterstitial("between", Note);
        Run(.2f);
        ads.ShowInterstitial("between", Note);
        ad.End!(true, "info");
        Run(.05f);
        // Everything still stands: this one would remember the standstill.
        ads.ShowInterstitial("between", Note);
        // Refusals are answered at once and therefore come before the result of the first ad,
        // which is still pending.
        Assert.Equal(["False: " + Refused, "False: " + Refused], told);
        Run(.1f);
        ads.ShowInterstitial("between", Note);
        Run(.2f);
        ad.End!(true, "next");
        Run(.2f);
        // After .15 seconds in all the first ad is wound up, so the next one is accepted and both
        // results follow the two refusals.
        Assert.Equal(["True: info", "True: next"], told[2..]);
        AssertRestored();
    }

    [Fact]
    public void A_caller_may_show_the_next_ad_at_once_and_what_was_destroyed_stays_away()
    {
        ads.ShowInterstitial("between", (_, _) =>
        {
            ads.ShowInterstitial("between", (_, info) => told.Add(info!));
            // The caller's exception must stop neither the restoring nor the ad it has just
            // started.
            throw new InvalidOperationException("on purpose");
        });
        Run(.2f);
        var gone = (Canvas)running[1];
        // Destroyed while the ad has it switched off, so AdsManager still remembers it as
        // something to restore.
        gone.GameObject.Destroy();
        ad.End!(true, "first");
        Run(.4f);
        // FakeAd keeps the latest callback, so End now belongs to the second ad.
        ad.End!(true, "second");
        Run(.2f);
        Assert.Equal(["second"], told);
        // AssertRestored does not fit here, because it expects the destroyed canvas to be enabled
        // as well.
        Assert.False(gone.Enabled);
        Assert.True(running[0].Enabled);
        Assert.Equal(.5f, world.Clock.TimeScale);
    }

    [Fact]
    public void A_height_on_the_screen_is_known_in_the_units_of_any_canvas()
    {
        Assert.Equal(130, AdsManager.ComputeLocalBannerHeight((Canvas)running[1], 130), 2);
        var eye = (Camera)running[0];
        eye.HalfHeight = 5;
        Canvas inGame = new GameObject("in game").Add(new Canvas { Through = eye, Size = new(5, 10) });
        // The camera shows 10 units from top to bottom, so pixels are scaled by 10 over the screen
        // height: on a screen 1000 high, 130 pixels would be 1.3 units.
        Assert.Equal(130 * 10 / world.Screen.Height, AdsManager.ComputeLocalBannerHeight(inGame, 130), 4);
        Assert.Throws<ArgumentNullException>(() => AdsManager.ComputeLocalBannerHeight(null, 1));
    }

    [Fact]
    public void The_last_ads_are_listed_by_their_kind()
    {
        Assert.Equal("Last shown ads:", ads.DumpLastShownAds());
        ads.NotifyAdShow("RewardedAd", "a id: 1");
        ads.NotifyAdShow("Interstitial", "b id: 2");
        // The kinds are sorted by name, not by time: Interstitial comes first although it was
        // noted second.
        Assert.Equal("Last shown ads:\n\nInterstitial: b id: 2\n\nRewardedAd: a id: 1", ads.DumpLastShownAds());
    }

    private void Note(bool success, string? info)
    {
        // A refusal arrives while another ad holds everything still, so the check is left out for
        // it. For other answers it proves that restoring precedes the callback; a failure here
        // also keeps the entry out of told.
        if (info != Refused) Assert.All(running, part => Assert.True(part.Enabled));
        told.Add($"{success}: {info}");
    }

    private void AssertRestored()
    {
        Assert.False(world.Input.IsLent);
        Assert.All(running, part => Assert.True(part.Enabled));
        Assert.All(resting, part => Assert.False(part.Enabled));
        Assert.False(world.Audio.Paused);
        Assert.Equal(.5f, world.Clock.TimeScale);
    }

    private void Run(float seconds) => HeadlessHost.Run(world, seconds);

    private sealed class FakeAd : IInterstitial
    {
        public bool Ready { get; set; } = true;
        public bool Throws { get; set; }
        public bool EndsAtOnce { get; set; }
        public Action<bool, string?>? End { get; private set; }
        public bool blocksLoading => false;
        public bool showing => false;

        public void Initialize() { }
        public bool IsReady(string placement) => Ready;
        public void TrackNotReady(string placement) { }

        public void Show(string placement, Action<bool, string?> callback)
        {
            // Stored first, so that the callback is at hand even when Show goes on to throw.
            End = callback;
            if (EndsAtOnce) callback(true, "info");
            if (Throws) throw new InvalidOperationException("on purpose");
        }
    }
}
