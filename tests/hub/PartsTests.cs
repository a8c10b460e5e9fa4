/*
 * Tests two things that are plugged into the hub: a part with its own menu, and a card shown after
 * a match. Visitors is a small part that counts how often it is opened from the bar, and
 * VisitorsMenu is the page it brings. The second test follows a match from its start over the card
 * back to the list.
 */
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Ads;

namespace Doravix.Hub.Tests;

public sealed class PartsTests
{
    [Fact]
    public void A_part_of_the_hub_keeps_its_state_and_its_menu_when_the_language_changes()
    {
        var world = new World(1);
        Controller hub = Hub.Open(world);
        var part = new Visitors();
        hub.GameObject.Add(part);
        // Each round changes the language first and opens the part afterwards, so the menu is
        // always tried after a change.
        foreach (string language in new[] { "Italiano", "English" })
        {
            ControllerMenu.Instance!.ApriMenuOpzioni();
            HeadlessHost.Run(world, .5);
            Hub.Tap(world, language);
            world.Hold(.5f, Key.Escape);
            part.OpenFromBar();
            HeadlessHost.Run(world, .5);
            // The menu is looked up anew in each round, so one left over from before the change
            // would not pass.
            Assert.Same(ControllerMenu.Instance!.Find<VisitorsMenu>(), ControllerMenu.Instance.menuAperto);
            ControllerMenu.Instance.menuAperto!.Chiudi();
            HeadlessHost.Run(world, .5);
        }
        // The part itself was added only once; a new one made by a language change would have lost
        // the first visit.
        Assert.Equal(2, part.Visits);
        world.Close();
    }

    [Fact]
    public void A_card_after_a_match_can_be_closed_by_a_key()
    {
        var world = new World(1);
        Controller hub = Hub.Open(world);
        AdsManager.instance.disableBannersAndInterstitials = false;
        hub.ads = new CardAfterMatch();
        hub.giocoSelezionato = MatchStage.Game(root => root.Add(new OldLevel()));
        hub.GiocoPlayerVSPlayer();
        // Waits for the card as well as for the match, as closing the match before a card is ready
        // would leave nothing to show.
        Assert.True(HeadlessHost.Run(world, () => hub.phase == MatchPhase.Playing && AdsManager.instance.IsInterstitialReady(CardAfterMatch.Placement), 30));
        hub.ChiudiScena();
        Assert.True(HeadlessHost.Run(world, () => world.FindAll<HouseCardView>().Count > 0, 5));
        HeadlessHost.Run(world, 6);
        // The key stays down until the hub is back at its list. The last check then makes sure
        // that this same press did not also bring up the toast for leaving the program.
        world.Input.Press(Key.Escape);
        Assert.True(HeadlessHost.Run(world, () => hub.phase == MatchPhase.None, 5));
        world.Input.Release(Key.Escape);
        HeadlessHost.Run(world, 1);
        Assert.Equal((false, false), (world.Input.Blocked, ControllerMenu.Instance!.IsToastUscitaAttivo()));
        world.Close();
    }

    private sealed class Visitors : HubPart
    {
        public int Visits { get; private set; }

        public override Glyph? BarSign => Glyph.Trophy;
        /// <summary>
        /// The page starts inactive and shows only when Entra is called on its menu, which
        /// OpenFromBar does after finding it through ControllerMenu.
        /// </summary>
        public override void BuildMenus(UiBox pages) => pages.GameObject.Child("Visitors", active: false).Add(new UiBox { Blocks = true }).GameObject.Add(new VisitorsMenu());

        public override void OpenFromBar()
        {
            Visits++;
            ControllerMenu.Instance!.Find<VisitorsMenu>().Entra();
        }
    }

    private sealed class VisitorsMenu : MenuInterfaccia;
}
