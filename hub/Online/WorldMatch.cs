/*
 * Adds the world match to the hub: its three pages, its panel among the ways to play, and the two
 * helpers for countries and connection. Created has to run first, because it makes both helpers
 * and hands this part to the hub as the source of flags. From then on control goes through Play,
 * which starts the search for a rival and the connection check side by side. The check's answer
 * either completes the search or swaps it for the offline page.
 */
using Doravix.Engine;
using Harrowmint.Doravix.Menus;
using Harrowmint.Packages.Countries;
using Harrowmint.Shared.NPlayers;

namespace Harrowmint.Doravix.Online;

/// <summary>A third way to play: for one's country, against a bot that plays for another one.</summary>
public sealed class WorldMatch : HubPart, ICountryFlags
{
    /// <summary>
    /// The three pages are null until BuildMenus has run, and the two helpers until Created has.
    /// Play touches four of the five, so it needs both steps behind it.
    /// </summary>
    private MenuMatchmaking matchmaking = null!;
    private MenuOffline offline = null!;
    private MenuCountrySelection countrySelection = null!;
    private CountriesManager countries = null!;
    private OnlineManager online = null!;

    public override void BuildMenus(UiBox pages)
    {
        countries.Sort();
        matchmaking = MenuMatchmaking.Build(pages);
        offline = MenuOffline.Build(pages, Play);
        countrySelection = MenuCountrySelection.Build(pages);
    }

    public override bool BuildPlayMode(UiBox place)
    {
        UiBox panel = MenuKit.Panel(place, new() { Size = place.Size }, Palette.Cream);
        // The flag is the way to another one.
        Bottone change = UiButtons.Crea(panel, MenuKit.At(44, 50, 230, 150), Palette.Lilac, onTap: () => countrySelection.Entra());
        Label name = MenuKit.Text(panel, MenuKit.At(320, 126, 390, 84), "", 38, TextAlign.Left, bold: true);
        // The flag hangs on the button's child named "face", so this line depends on
        // UiButtons.Crea building one. The label goes along still empty.
        PlayerCountryFlag.Add(change.GameObject.Find("face")!.Need<UiBox>(), new() { Size = new(180, 120) }, Player.RED, name);
        MenuKit.Title(panel, MenuKit.At(320, 24, 362, 100), MenuKit.Caption("world.title"), 72, Palette.Grape, align: TextAlign.Left);
        UiButtons.Crea(panel, MenuKit.At(720, 60, 214, 110), Palette.Green, MenuKit.Caption("common.play"), onTap: Play);
        return true;
    }

    public override void Begin(int starts) => countries.Initialize();

    /// <summary>Looks for a rival, and meanwhile whether there is a connection.</summary>
    public void Play()
    {
        // Play is also what the offline page gets as its action, so a second try has to leave that
        // page first.
        offline.Esci();
        // The callback turns on the watch over the connection just before the match is started.
        // The watch assumes a connection at first, so a machine that is already offline is
        // reported at its first look during play.
        matchmaking.StartMatchmaking(() =>
        {
            online.StartCheckingConnectionDuringGame();
            Hub.GiocoPlayerVSOnline();
        });
        // Where no address is set, the answer comes within this very call. The search must
        // therefore be running already, or FoundOpponent would come before StartMatchmaking.
        online.CheckConnectionBeforeGame(isConnected =>
        {
            // An answer may come late. If it is no and the search has ended meanwhile, nothing
            // happens, so the offline page does not open over something else.
            if (isConnected) matchmaking.FoundOpponent();
            else if (matchmaking.IsSearching)
            {
                matchmaking.Chiudi();
                offline.Entra();
            }
        });
    }

    public void AddFlag(UiBox parent, UiBox place, Player player, Label? name = null, bool isNarrow = false) => PlayerCountryFlag.Add(parent, place, player, name, isNarrow);

    protected override void Created()
    {
        Hub.flags = this;
        countries = GameObject.Child("Countries").Add(new CountriesManager());
        online = GameObject.Child("Connection").Add(new OnlineManager());
        // The event comes for both directions, but a connection that returns does nothing here.
        online.OnConnectionStatusDuringGame += isConnected =>
        {
            if (!isConnected) ConnectionLost.Open(Hub);
        };
    }
}
