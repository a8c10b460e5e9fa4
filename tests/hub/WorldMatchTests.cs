/*
 * Drives a hub holding a single online game through world matches, by tapping buttons and striking
 * keys in a simulated world. The constructor builds world, network and hub anew for each test
 * case. Search goes from the game list to the search page, Play carries a match from there to one
 * of five endings, and Until lets game time pass until something has happened. The tests switch
 * the shared network on and off on the way, then read the open page, the match phase and what is
 * left in the world.
 */
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Packages.Countries;
using Harrowmint.Shared.Platforms;
using Harrowmint.Shared.Utils;

namespace Doravix.Hub.Tests;

/// <summary>World matches from the search to the end, with and without a connection.</summary>
public sealed class WorldMatchTests : IDisposable
{
    private readonly World world = new(1);
    /// <summary>
    /// Serves both as the platform's device and behind the web requests, so one switch of
    /// HasNetwork cuts off both.
    /// </summary>
    private readonly Network network = new();
    private readonly Controller hub;
    private readonly Gioco game = new()
    {
        id = "900_WORLD",
        template = static root => root.Add(new OldLevel()),
        immagineHeader = static _ => { },
        coloreSfondoGioco = Palette.Sand,
        supportsOnlineMode = true,
    };

    /// <summary>
    /// Device, address and web requests are in place before the hub opens. A test may still replace
    /// the addresses afterwards.
    /// </summary>
    public WorldMatchTests()
    {
        world.Service<Platform>().Device = network;
        world.Service<Platform>().Addresses = new() { InternetCheck = "https://example.org/" };
        world.Provide(new WebRequests(network));
        hub = Hub.Open(world, [game]);
    }

    /// <summary>
    /// With no menu open this gives "list", so a test can compare one string in either case.
    /// </summary>
    private string Page => ControllerMenu.Instance!.menuAperto?.Name ?? "list";

    public void Dispose() => world.Close();

    [Theory]
    [InlineData("won")]
    [InlineData("lost")]
    [InlineData("tied")]
    [InlineData("left")]
    [InlineData("cut off")]
    public void A_match_leaves_nothing_behind_however_it_ends(string end)
    {
        // What the hub shows is built when it is first seen.
        Play(end);
        // Taken after a whole match, so that what is built only once is already counted and the
        // second match must add nothing.
        string before = Traces();
        Play(end);
        Assert.Equal(before, Traces());
        // Nobody looks after the connection any more.
        network.HasNetwork = false;
        // A watch on the connection that outlived the match would open its page within these
        // seconds.
        HeadlessHost.Run(world, 5);
        Assert.Equal((false, "list", 1f), (hub.Overlay.Pages.IsOpen, Page, world.Clock.TimeScale));
    }

    [Fact]
    public void Back_ends_the_search_and_no_match_begins()
    {
        Search();
        Assert.Equal("World match", Page);
        // Waits eight seconds after the key, so that a rival found late would still show up as a
        // match.
        world.Strike(Key.Escape, then: 8);
        Assert.Equal(("Game for two", MatchPhase.None), (Page, hub.phase));
    }

    [Fact]
    public void Somebody_impatient_with_Enter_still_gets_a_match()
    {
        Search();
        while (hub.phase == MatchPhase.None && Page == "World match") world.Strike(Key.Enter, then: .2f);
        // The loop also ends when the page changes, so this tells a match from a search that Enter
        // broke off.
        Assert.NotEqual(MatchPhase.None, hub.phase);
    }

    [Fact]
    public void Without_a_connection_there_is_a_page_that_tries_again()
    {
        network.HasNetwork = false;
        Search();
        Until(() => Page == "No connection");
        network.HasNetwork = true;
        HeadlessHost.Run(world, .5);
        Hub.Tap(world, "Try again");
        Until(() => hub.phase == MatchPhase.Playing);
        Assert.True(hub.playingOnlineMode);
    }

    [Fact]
    public void Without_a_server_to_ask_nobody_is_kept_from_playing()
    {
        // With no address for the check, a missing network must neither stop the search nor open a
        // page during the match.
        world.Service<Platform>().Addresses = new();
        network.HasNetwork = false;
        Search();
        Until(() => hub.phase == MatchPhase.Playing);
        HeadlessHost.Run(world, 5);
        Assert.False(hub.Overlay.Pages.IsOpen);
    }

    [Fact]
    public void The_rivals_turn_is_told_in_the_language_chosen_meanwhile()
    {
        // The hub is already open in the former language here, so its texts must follow the
        // change.
        Language.Choose(world, SystemLanguage.German);
        Search();
        Until(() => hub.phase == MatchPhase.Playing);
        hub.Turno(Giocatore.BLU);
        Assert.Equal("GEGNER IST DRAN", hub.Overlay.Blocker.GameObject.AllInChildren<Label>().Single().Text);
    }

    private void Play(string end)
    {
        // A match that was cut off leaves the network switched off, and the next one could not be
        // found.
        network.HasNetwork = true;
        Search();
        Until(() => hub.phase == MatchPhase.Playing);
        Assert.NotNull(CountriesManager.instance!.CountryRival);
        HeadlessHost.Run(world, 3);
        switch (end)
        {
            case "left": hub.ChiudiScena(); break;
            case "cut off":
                network.HasNetwork = false;
                Until(() => hub.Overlay.Pages.IsOpen);
                HeadlessHost.Run(world, 1);
                Hub.Tap(world, "Back to the games");
                break;
            // Any other ending, here "tied", passes null, which means that nobody wins.
            default: hub.Vittoria(end switch { "won" => Giocatore.ROSSO, "lost" => Giocatore.BLU, _ => null }); break;
        }
        Until(() => hub.phase == MatchPhase.None);
        // Lets the closing effects run out, so that Traces doesn't count them.
        HeadlessHost.Run(world, 4);
    }

    /// <summary>Chooses the game, and its third way to play.</summary>
    private void Search()
    {
        hub.SelezionaScena(game);
        HeadlessHost.Run(world, .5);
        // Several buttons are called PLAY. The one with the smallest Y on the screen is the way to
        // play online.
        Hub.Tap(world, world.FindAll<Bottone>().Where(button => button.Name == "PLAY").Select(button => button.Get<UiBox>()!.ToScreen(default)).MinBy(place => place.Y));
    }

    /// <summary>
    /// Counts inactive components too, so something that was merely hidden instead of removed still
    /// changes the text.
    /// </summary>
    private string Traces() => FormattableString.Invariant($"""
        {string.Join(' ', world.Roots.Select(root => root.Name))}, components {world.FindAll<Component>(includeInactive: true).Count},
        routines {world.Routines.Count}, input {world.Input.Blocked} {world.Input.IsLent} {world.Input.OnlySeat}, time {world.Clock.TimeScale}
        """);

    /// <summary>
    /// Fails the test if the condition hasn't come true within 30 seconds.
    /// </summary>
    private void Until(Func<bool> condition) => Assert.True(HeadlessHost.Run(world, condition, 30));
}
