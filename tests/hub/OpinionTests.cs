/*
 * Tests the question for stars, the sheet for ideas, the invitation to friends and the reminders.
 * The constructor puts a fake network under the world's web requests and sets an address for ideas
 * before a test opens the hub. Tests that need other addresses or a device replace them before
 * Hub.Open as well. Most then call a menu directly, run the headless world for some simulated
 * seconds and read menus, preferences or the fake network.
 */
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Menus;
using Harrowmint.Doravix.Views;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Trackings;

namespace Doravix.Hub.Tests;

/// <summary>What people are asked, what they write, and what they are reminded of.</summary>
public sealed class OpinionTests : IDisposable
{
    private readonly World world = new(1);
    private readonly Network network = new();

    public OpinionTests()
    {
        world.Provide(new WebRequests(network));
        world.Service<Platform>().Addresses = new() { Suggestions = "https://ideas.test/" };
    }

    public void Dispose() => world.Close();

    [Fact]
    public void The_second_win_of_a_later_session_brings_the_question_for_stars()
    {
        // A session count is planted before the hub opens, so that this run passes for a later
        // session and not the first.
        world.Preferences.SetInt("SessionTracking." + SessionTracking.SESSIONS_COUNT_PREF, 1);
        Hub.Open(world);
        IHubMenus menus = ControllerMenu.Instance!;
        // A tuple is evaluated from left to right, so these are three wins in a row, and only the
        // second one asks.
        Assert.Equal((false, true, false), (menus.TriggerRating(), menus.TriggerRating(), menus.TriggerRating()));
        menus.OpenRating();
        HeadlessHost.Run(world, 1);
        Assert.IsType<MenuRateAppV4>(ControllerMenu.Instance!.menuAperto);
    }

    [Theory]
    [InlineData(1, false, true)]
    [InlineData(3, false, false)]
    [InlineData(5, true, false)]
    public void The_first_star_counts_and_only_few_mean_dislike(int star, bool rated, bool disliked)
    {
        Hub.Open(world);
        MenuRateAppV4 menu = ControllerMenu.Instance!.Find<MenuRateAppV4>();
        var told = new List<int>();
        SharedTracking.instance.OnRating += told.Add;
        menu.Entra();
        HeadlessHost.Run(world, 1);
        menu.StarPressed(star);
        // Presses the opposite star, which must change nothing. After 1 comes 5, yet the app stays
        // unrated and only 1 is told. For 3 the same star is pressed twice and still told once.
        menu.StarPressed(6 - star);
        HeadlessHost.Run(world, 3);
        // Nobody closed the menu: it goes by itself within the three seconds.
        Assert.Null(ControllerMenu.Instance.menuAperto);
        Assert.Equal((rated, disliked), (RateApp.instance.rated, RateApp.instance.disliked));
        Assert.Equal([star], told);
    }

    [Fact]
    public void An_installation_is_counted_when_the_program_has_started()
    {
        // Replaces the addresses from the constructor, and has to come before the hub opens.
        world.Service<Platform>().Addresses = new() { InstallCounter = "https://count.test/" };
        Hub.Open(world);
        Assert.False(world.Preferences.Has("DownloadCounter_Registrato"));
        HeadlessHost.Run(world, 5);
        Assert.True(world.Preferences.Has("DownloadCounter_Registrato"));
    }

    [Fact]
    public void An_idea_stays_on_its_sheet_until_it_has_arrived()
    {
        Hub.Open(world);
        MenuSuggestion menu = ControllerMenu.Instance!.Find<MenuSuggestion>();
        Open();
        menu.inputField.Text = "ab";
        // Two letters are too few to send.
        Assert.False(menu.bottoneInvia.interactable);
        menu.inputField.Text = "More penguins!";
        Assert.True(menu.bottoneInvia.interactable);
        // From here the fake server throws HttpRequestException, as a real client does without a
        // connection.
        network.HasNetwork = false;
        menu.Invia();
        HeadlessHost.Run(world, 1);
        Open();
        // The failed idea is still there when the sheet is opened again. Only the sending that
        // gets through, below, empties the field.
        Assert.Equal("More penguins!", menu.inputField.Text);
        network.HasNetwork = true;
        menu.Invia();
        HeadlessHost.Run(world, 1);
        Open();
        Assert.Equal("", menu.inputField.Text);

        void Open()
        {
            menu.Entra();
            HeadlessHost.Run(world, .5);
        }
    }

    [Theory]
    [InlineData(true, "Come and play with us! https://store.test/doravix", "")]
    [InlineData(false, "", "mailto:?subject=Doravix&body=Come%20and%20play%20with%20us%21%20https%3A%2F%2Fstore.test%2Fdoravix")]
    public void An_invitation_can_be_pasted_or_else_mailed_to_friends_where_the_program_can_be_had(bool canCopy, string copied, string mailed)
    {
        network.CanCopy = canCopy;
        // The constructor gave the network to the web requests only; copying and opening addresses
        // go through the device.
        world.Service<Platform>().Device = network;
        world.Service<Platform>().Addresses = new() { Store = "https://store.test/doravix" };
        Hub.Open(world);
        int shared = 0;
        SharedTracking.instance.OnShare += () => shared++;
        // Calls the tap's action directly, without a touch. The button is known by its parent's
        // name, and Single fails if there are two such buttons.
        world.FindAll<Bottone>().Single(button => button.GameObject.Parent!.Name == "friends").callback.onTap.Invoke();
        // When copying is refused the text goes into a mail address instead, escaped so that a
        // space becomes %20 and an exclamation mark %21. The share is counted once either way.
        Assert.Equal((copied, mailed, 1), (network.Copied, network.Opened, shared));
    }

    [Fact]
    public void Reminders_take_their_hours_from_their_names_and_a_wrong_one_stops_nobody()
    {
        // The number after the underscore is the hours: "024" gives the key hours_24 and 24 * 3600
        // = 86400 seconds, "72" gives 259200. "24h" is no number, and 999999999 hours make some
        // 3.6 trillion seconds, more than an int holds; both are left out while the rest is still
        // read.
        StringaTradotta[] reminders = [.. new[] { "024", "24h", "999999999", "72" }.Select(hours => new StringaTradotta("reminders.Notification_" + hours))];
        var view = new OsmerithNotificationsView { notifications = reminders };
        Assert.Equal([("hours_24", 86400), ("hours_72", 259200)], view.Read().Select(reminder => (reminder.key, reminder.delay)));
    }

    [Fact]
    public void Whoever_comes_back_to_the_open_program_is_shown_the_latest_reminder_once()
    {
        var time = new Calendar();
        // A world of its own, since the clock has to be provided before the hub opens. The shared
        // world is not opened here and is only closed by Dispose.
        var own = new World(1);
        own.Provide(new DeviceClock(time));
        Hub.Open(own);
        HeadlessHost.Run(own, 70);
        MenuToast toast = ControllerMenu.Instance!.menuToast;
        Assert.False(toast.sign.IsActive);
        // Only the calendar jumps, the world does not run for those hours. 80 hours lie beyond the
        // 72-hour mark, so the text of that reminder is expected.
        time.Now += TimeSpan.FromHours(80);
        HeadlessHost.Run(own, 1);
        Assert.True(toast.sign.IsActive);
        Assert.Equal(new StringaTradotta("reminders.Notification_72").GetStringaTradotta(), toast.toastText.Text);
        HeadlessHost.Run(own, 10);
        Assert.False(toast.sign.IsActive);
        own.Close();
    }
}
