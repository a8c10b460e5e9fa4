/*
 * Tests the program's start: the warning when nothing can be saved, the welcome for a newcomer,
 * what a second start remembers, and a test group's shortcuts. Start and Leave frame one run of
 * the program over the same AppFolder, so two worlds in a row act as two starts on one machine.
 * Other tests skip the loader and open the hub directly, with a folder that cannot be written or
 * one that is ruined on the way.
 */
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Doravix.Loader;
using Harrowmint.Doravix.Menus;
using Harrowmint.Doravix.Models;
using Harrowmint.Shared.Loader;
using Harrowmint.Shared.Models;
using Harrowmint.Shared.Trackings;
using Harrowmint.Shared.Utils;

namespace Doravix.Hub.Tests;

/// <summary>The program from its first start on a machine to its second.</summary>
public sealed class StartTests
{
    /// <summary>
    /// Both starts within a test share this folder. xUnit makes a new instance of the class for
    /// each case, so nothing is carried from one test to another.
    /// </summary>
    private readonly AppFolder disk = new();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_cannot_save_is_told_so_once(bool loses)
    {
        var world = new World();
        // Has to be provided before the hub opens, since the warning is expected right after that.
        if (loses) world.Provide(AppFolder.Unwritten(Path.GetTempPath()));
        Hub.Open(world);
        GameObject note = ControllerMenu.Instance!.menuToast.sign;
        Assert.Equal(loses, note.IsActive);
        HeadlessHost.Run(world, 8);
        Assert.False(note.IsActive);
        world.Close();
    }

    [Fact]
    public void Whoever_plays_while_the_disk_fills_up_hears_of_it_once_and_after_the_match()
    {
        string place = Directory.CreateTempSubdirectory("full").FullName;
        var world = new World(1);
        var folder = new AppFolder(place);
        using var preferences = new Preferences(folder);
        world.Provide(folder);
        world.Provide(preferences);
        Controller hub = Hub.Open(world);
        GameObject note = ControllerMenu.Instance!.menuToast.sign;
        Assert.False(note.IsActive);
        hub.giocoSelezionato = MatchStage.Game(root => root.Add(new OldLevel()));
        try
        {
            // Saving fails during both matches, but only the first may bring the note.
            foreach (bool isTold in new[] { true, false })
            {
                hub.GiocoPlayerVSPlayer();
                Assert.True(HeadlessHost.Run(world, () => hub.phase == MatchPhase.Playing, 5));
                // A file where the folder should be refuses even an administrator.
                if (Directory.Exists(place)) Directory.Delete(place, recursive: true);
                // In the first round the folder has just been deleted and a file takes its name.
                // In the second the file is already there and is only emptied again.
                File.WriteAllText(place, "");
                // The number changes in each round, 1 and then 2, so that Flush has something new
                // to write.
                preferences.SetInt("wins", preferences.GetInt("wins") + 1);
                preferences.Flush();
                HeadlessHost.Run(world, 1);
                // The write has failed by now, but the match still runs, so the note has to wait
                // until the hub is back at its list.
                Assert.False(note.IsActive);
                hub.ChiudiScena();
                Assert.True(HeadlessHost.Run(world, () => hub.phase == MatchPhase.None, 10));
                HeadlessHost.Run(world, 1);
                Assert.Equal(isTold, note.IsActive);
                HeadlessHost.Run(world, 8);
            }
            world.Close();
        }
        finally { File.Delete(place); }
    }

    [Fact]
    public void A_newcomer_is_welcomed_once_and_then_the_hub_appears_at_once()
    {
        World first = Start();
        HeadlessHost.Run(first, 3);
        MenuStart welcome = Assert.Single(first.FindAll<MenuStart>());
        // After three seconds the hub is still not made: it waits for the newcomer to press play.
        Assert.False(Controller.IsCreato);
        Assert.False(Cover.IsActive);
        ReadTerms(first);
        welcome.PlayPressed();
        Assert.True(HeadlessHost.Run(first, static () => Controller.IsCreato && !Cover.IsActive, 2));
        // Inactive objects are searched too, so the welcome has to be removed and not merely
        // hidden.
        Assert.Empty(first.FindAll<MenuStart>(includeInactive: true));
        Assert.False(first.Input.Blocked);
        // Language and volume are changed in the first run only to be found again in the second.
        Language.Choose(first, SystemLanguage.Italian);
        OpzioniManager.Instance!.SetVolumeGlobale(.25f);
        OpzioniManager.Instance.SalvaImpostazioni();
        Leave(first);

        World second = Start();
        Assert.True(HeadlessHost.Run(second, static () => Controller.IsCreato && !Cover.IsActive, 1));
        Assert.Empty(second.FindAll<MenuStart>(includeInactive: true));
        // The session count is 1 in the second run, so the very first start is not counted in it.
        Assert.Equal((SystemLanguage.Italian, .25f, 1), (second.Service<SimulaLinguaggio>().lingua, second.Audio.Volume, SessionTracking.instance!.sessionsCount));
        Assert.True(User.instance.startConsentGiven);
        Leave(second);
    }

    [Fact]
    public void One_group_meets_the_shortcuts_only_in_its_second_session()
    {
        var world = new World(1);
        Controller hub = Hub.Open(world);
        // Looks the controls up again at each call, as a language change may put others in their
        // place. The tabs and the tournament button have to agree; if just one shows, it throws
        // rather than answer yes or no.
        bool AreShown() => (ControllerMenu.Instance!.gamesListTabs!.IsActive, ControllerMenu.Instance.tournamentButton!.IsActive) switch
        {
            (true, true) => true,
            (false, false) => false,
            _ => throw new InvalidOperationException("Only one of them shows."),
        };
        Assert.True(AreShown());
        // The group is set after the hub has opened, so OnEnterGame is called by hand to apply it.
        // Without a group the shortcuts showed from the start.
        RemoteConfigModel.instance.testGroup = "first_session_buttons";
        hub.OnEnterGame();
        Assert.False(AreShown());
        ControllerMenu.Instance!.menuOpzioni.SetLanguage(SystemLanguage.Italian);
        Assert.False(AreShown());
    }

    private static GameObject Cover => LoaderView.instance!.loaderCover;

    /// <summary>Keys alone lead to what is mentioned under the welcome, and back, though there are no menus yet.</summary>
    private static void ReadTerms(World world)
    {
        // Each strike is followed by a second of running, so the page has opened or closed before
        // it is looked for.
        world.Strike(Key.Up, then: 1);
        world.Strike(Key.Enter, then: 1);
        Assert.Single(world.FindAll<MenuWebView>());
        world.Strike(Key.Escape, then: 1);
        Assert.Empty(world.FindAll<MenuWebView>(includeInactive: true));
    }

    /// <summary>
    /// Makes a new world with new Preferences over the same folder. The second run can therefore
    /// know only what the first one wrote to disk.
    /// </summary>
    private World Start()
    {
        var world = new World();
        world.Provide(disk);
        world.Provide(new Preferences(disk));
        LoaderTemplate.Start(world, static () => []);
        return world;
    }

    /// <summary>
    /// Ends a run as a system would: pause, then write the preferences, then close. The flush has
    /// to come before the next Start reads the folder.
    /// </summary>
    private static void Leave(World world)
    {
        world.Pause(true);
        world.Preferences.Flush();
        world.Close();
    }
}
