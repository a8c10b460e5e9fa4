/*
 * Checks when advertising may show and what it does to a running match. Pacing, rotation and
 * promotion are tested as plain logic, with seconds or start numbers passed in. The other tests
 * open the hub in a headless World, start a match and advance time by hand to see how banners and
 * cards affect the footer, the clock and touches. Close ends each World.
 */
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Ads;
using Harrowmint.Shared.Models;

namespace Doravix.Hub.Tests;

/// <summary>When cards of the house show, and what makes room for them.</summary>
public sealed class AdvertisingTests
{
    /// <summary>
    /// A match closes at each of these seconds. C is a card between matches, H one of the house that stands in while there is none, and - is
    /// nothing.
    /// </summary>
    [Theory]
    [InlineData("first visit", 1, 0, true, "30 89 91 120 181", "- - C - C")]
    [InlineData("second visit: at once", 2, 0, true, "10 40 100", "C - C")]
    [InlineData("an interval from afar", 2, 200, true, "10 205 211", "C - C")]
    [InlineData("nothing there: the house waits two minutes, then five", 2, 0, false, "10 119 121 400 422", "- - H - H")]
    public void Cards_keep_their_distance(string when, int session, int interval, bool isReady, string closes, string expected)
    {
        var pacing = new AdPacing { interstitialsInterval = interval };
        pacing.SessionStarted(session, 0);
        // Select is lazy and each step changes pacing, so the sequence must be run through just
        // once, as the Join below does.
        IEnumerable<string> shown = closes.Split(' ').Select(double.Parse).Select(now =>
        {
            if (!pacing.IsInterstitialDue(now)) return "-";
            if (!isReady) return pacing.TakeHouseAd(now) ? "H" : "-";
            pacing.InterstitialShown(now);
            return "C";
        });
        // Putting the case's name on both sides makes a failure say which case it was.
        Assert.Equal($"{when}: {expected}", $"{when}: {string.Join(' ', shown)}");
    }

    [Theory]
    [InlineData(true, "Lostrava Pelloran Mirvenza Lostrava")]
    [InlineData(false, "Mirvenza Pelloran Mirvenza Pelloran")]
    public void The_products_take_turns(bool withLostrava, string expected)
    {
        var rotation = new HouseAdRotation();
        // One rotation serves all four calls, because each pick depends on the one before.
        Assert.Equal(expected, string.Join(' ', Enumerable.Range(0, 4).Select(_ => rotation.Next(withLostrava).Name)));
    }

    [Fact]
    public void Every_fifteenth_start_introduces_another_product_until_all_are_known()
    {
        var world = new World(1);
        // 75 starts hold five occasions but only three products. The last two give null, which
        // OfType drops.
        string[] shown = [.. Enumerable.Range(1, 75).Select(start => CrossPromotion.Choose(start, world.Preferences)?.Name).OfType<string>()];
        Assert.Equal(["Mirvenza", "Pelloran", "Lostrava"], shown);
        world.Close();
    }

    [Fact]
    public void Nobody_sees_a_banner_before_they_were_asked_and_then_the_seats_stand_above_it()
    {
        var world = new World(1);
        Controller hub = Hub.Open(world);
        hub.giocoSelezionato = MatchStage.Game(root => root.Add(new OldLevel()));
        // Nobody has been asked yet, so the banner must take no space.
        Assert.Equal(0, FooterInMatch());
        RateApp.instance.askedCount = 1;
        AdsManager.instance.disableBannersAndInterstitials = false;
        HeadlessHost.Run(world, 3);
        Assert.InRange(FooterInMatch(), 50, 300);
        // Outside a match the footer is gone again.
        Assert.Equal(0, world.Screen.Footer);
        world.Close();

        float FooterInMatch()
        {
            hub.GiocoPlayerVSPlayer();
            Assert.True(HeadlessHost.Run(world, () => hub.phase == MatchPhase.Playing, 5));
            hub.ShowBannerAd();
            HeadlessHost.Run(world, .2);
            // Both are read while the match is on, because closing it takes the banner away.
            float footer = world.Screen.Footer, lowest = hub.Overlay.Bottom.ToScreen(default).Y;
            Assert.True(lowest > footer);
            hub.ChiudiScena();
            Assert.True(HeadlessHost.Run(world, () => hub.phase == MatchPhase.None, 10));
            return footer;
        }
    }

    [Fact]
    public void A_card_in_a_match_stops_it_until_it_is_closed()
    {
        var world = new World(1);
        Controller hub = Hub.Open(world);
        hub.giocoSelezionato = MatchStage.Game(root => root.Add(new OldLevel()));
        hub.GiocoPlayerVSPlayer();
        Assert.True(HeadlessHost.Run(world, () => hub.phase == MatchPhase.Playing, 5));
        bool isOver = false;
        hub.OpenHouseAd(1, () => isOver = true);
        HeadlessHost.Run(world, .5);
        // A time scale of 0 is what stops the match, and the callback must not come before the
        // card is closed.
        Assert.Equal((0f, false), (world.Clock.TimeScale, isOver));
        HeadlessHost.Run(world, 1);
        world.Input.Press(Key.Escape);
        HeadlessHost.Run(world, .5);
        // Closing restores the clock, calls back once the card is gone and hands the input back.
        Assert.Equal((1f, true, false), (world.Clock.TimeScale, isOver, world.Input.IsLent));
        world.Close();
    }

    [Fact]
    public void A_card_watched_to_its_end_earns_the_reward_also_before_anybody_was_asked()
    {
        var world = new World(1);
        Controller hub = Hub.Open(world);
        hub.giocoSelezionato = MatchStage.Game(root => root.Add(new OldLevel()));
        hub.GiocoPlayerVSPlayer();
        Assert.True(HeadlessHost.Run(world, () => hub.phase == MatchPhase.Playing && hub.IsRewardedAdReady(), 15));
        bool? earned = null;
        hub.ShowRewardedAd((success, _) => earned = success);
        var person = (Onlooker)new Onlooker().SitDown(hub.scenaAttiva!, Seat.Red, 1);
        HeadlessHost.Run(world, 5);
        // The onlooker acts only while the match runs, so no taps after five seconds means that it
        // stands still.
        Assert.Equal(0, person.Taps);
        // Long enough to leave the match, if that were listening.
        world.Hold(1.2f, Key.Escape);
        // Holding Escape this early must neither close the card nor settle the reward.
        Assert.Null(earned);
        HeadlessHost.Run(world, 6);
        world.Input.Press(Key.Escape);
        HeadlessHost.Run(world, .5);
        // After more than eleven seconds the card has run its course, so Escape now closes it with
        // the reward, and the match goes on.
        Assert.Equal((true, MatchPhase.Playing, 1f), (earned, hub.phase, world.Clock.TimeScale));
        HeadlessHost.Run(world, 2);
        // Shows that the onlooker does act in a running match, which gives the earlier zero its
        // meaning.
        Assert.NotEqual(0, person.Taps);
        world.Close();
    }

    /// <summary>Taps the middle of what is seen; behind a card that is nothing.</summary>
    private sealed class Onlooker : ScriptedPerson
    {
        /// <summary>
        /// Counts attempts, whether or not the tap meets anything.
        /// </summary>
        public int Taps { get; private set; }

        protected override void Act()
        {
            Taps++;
            Tap(default(System.Numerics.Vector2));
        }
    }
}
