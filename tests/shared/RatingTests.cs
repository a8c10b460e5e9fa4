/*
 * The rating popup and the short toast messages are opened from the program's own popup template
 * and watched as time passes. The constructor registers a RateApp and starts session tracking
 * before it creates the popups, because the outcome of a rating is read from both. Shine turns the
 * stars into a row of ones and zeros, and Run moves the world on by seconds.
 */
using Doravix.Engine;
using Harrowmint.Shared.Ads;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Popups;
using Harrowmint.Shared.Trackings;
using Harrowmint.Shared.Views;

namespace Doravix.Shared.Tests;

public sealed class RatingTests
{
    private readonly World world = new Device().Start();
    private readonly PopupManager popups;

    public RatingTests()
    {
        Container.instance.RegisterSingleton<RateApp, SomeRateApp>();
        SharedTracking.Initialize(static () => new SessionTracking());
        popups = PopupsTemplate.Create();
    }

    [Theory]
    [InlineData(1, "100", false, true)]
    [InlineData(2, "110", false, true)]
    [InlineData(3, "111", false, true)]
    [InlineData(4, "1111", false, false)]
    [InlineData(5, "11111", true, false)]
    public void The_first_tapped_star_decides(int star, string shine, bool rated, bool disliked)
    {
        // This is set by hand so that the check at the end shows that the closing popup puts it
        // back to false.
        AdsManager.instance.disableBannersAndInterstitials = true;
        RateAppPopupView popup = popups.OpenPopup<RateAppPopupView>();
        Run(1);
        Assert.Equal("11100", Shine(popup));
        popup.StarPressed(star);
        // The second tap has to be ignored. With star 1 it falls on 5, which would turn a dislike
        // into a rating; with star 3 it is the same star again.
        popup.StarPressed(6 - star);
        // This moment lies after the stars have changed and before the popup is gone, so the row
        // can still be read.
        Run(.95f);
        Assert.Equal(shine.PadRight(5, '0'), Shine(popup));
        Run(2);
        Assert.False(popup.GameObject.IsActive);
        Assert.Equal((rated, disliked), (RateApp.instance.rated, RateApp.instance.disliked));
        Assert.Equal(rated, SessionTracking.instance!.noAdsInSession);
        Assert.False(AdsManager.instance.disableBannersAndInterstitials);
    }

    [Fact]
    public void A_new_message_takes_the_place_of_the_old_one_and_gets_its_own_time()
    {
        ToastPopupView.ShowToast("one");
        Run(2);
        ToastPopupView.ShowToast("two");
        // The second message has now been up for two seconds and the first would be at four. It
        // must still be there, and two seconds later it must be gone, so its time is counted from
        // its own start.
        Run(2);
        ToastPopupView toast = popups.GetPopupView<ToastPopupView>();
        Assert.Equal(("two", true), (toast.text.Text, toast.isOpen));
        Run(2);
        Assert.False(toast.GameObject.IsActive);
        ToastPopupView.ShowToast("three");
        // The new message arrives while the old one is closing, and the toast has to come back
        // instead of finishing its way out.
        toast.Close();
        ToastPopupView.ShowToast("four");
        Run(1);
        Assert.True(toast.isOpen);
    }

    [Fact]
    public void A_message_that_was_away_with_all_popups_still_ends()
    {
        ToastPopupView.ShowToast("one");
        Run(1);
        // Switching off the manager's object interrupts the toast in the middle of its time; once
        // it is on again, four seconds must be enough for it to end.
        popups.GameObject.SetActive(false);
        Run(5);
        popups.GameObject.SetActive(true);
        Run(4);
        Assert.False(popups.hasOpenPopups || popups.hasClosingPopups);
    }

    /// <summary>
    /// A star shines when its full picture is wider than half size. The slots count from 0 but
    /// their names from 1, so slot 0 holds "Star1_Full".
    /// </summary>
    private static string Shine(RateAppPopupView popup) =>
        string.Concat(popup.Stars.stars.Select(static (slot, i) => slot.Find($"Star{i + 1}_Full")!.Transform.LocalScale.X > .5f ? '1' : '0'));

    private void Run(float seconds) => HeadlessHost.Run(world, seconds);

    private sealed class SomeRateApp : RateApp
    {
        public override bool ShouldAskNow() => true;
    }
}
