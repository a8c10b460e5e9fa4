/*
 * Opens the whole hub with 40 made-up games and works its list by taps, keys and direct calls.
 * Cards and Order read the cards from the hierarchy afresh each time, so the tests see the present
 * order and not a remembered one. Positions are compared on the screen, where Y grows upwards.
 * Time passes only through HeadlessHost.Run and the helpers that call it, so each glide has to be
 * given its seconds.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.Models;

namespace Doravix.Hub.Tests;

/// <summary>The cards of the list: their order, and which taps count.</summary>
public sealed class ListTests : IDisposable
{
    private const int Games = 40;
    private readonly World world = new(1);
    private readonly ScrollView list;

    public ListTests()
    {
        // The ids run from 900_G0 to 939_G39, so a number tells the place in the list. The first
        // 20 games are for several players, the last 20 for one.
        Hub.Open(world, [.. Enumerable.Range(0, Games).Select(i => new Gioco
        {
            id = $"{900 + i}_G{i}",
            template = static root => root.Add(new OldLevel()),
            immagineHeader = _ => { },
            coloreSfondoGioco = Palette.Sand,
            isSingle = i >= Games / 2,
        })]);
        list = world.FindAll<ScrollView>()[0];
    }

    private static ControllerMenu Menus => ControllerMenu.Instance!;

    public void Dispose() => world.Close();

    [Fact]
    public void Favourites_stand_on_top_the_latest_first_and_fall_back_into_their_place()
    {
        // No card has the id \"nowhere\", so it must neither take a place nor earn a badge: three
        // badges are expected for four ids.
        foreach (string id in new[] { "905_G5", "nowhere", "902_G2", "907_G7" }) FavoriteGames.instance.AddFavoriteGameID(id);
        Controller.Instance!.UpdateFavoriteGames();
        Assert.Equal(["907_G7", "902_G2", "905_G5", "900_G0", "901_G1", "903_G3"], Order().Take(6));
        Assert.Equal(3, Cards().Count(card => card.favoriteBadge.ActiveSelf));

        FavoriteGames.instance.RemoveFavoriteGameID("902_G2");
        Controller.Instance!.UpdateFavoriteGames();
        // 902_G2 goes back between its old neighbours 901_G1 and 903_G3, not to the end of the
        // favourites.
        Assert.Equal(["907_G7", "905_G5", "900_G0", "901_G1", "902_G2", "903_G3"], Order().Take(6));
    }

    [Fact]
    public void A_tap_on_a_moving_list_only_stops_it()
    {
        list.Velocity = new(0, 1500);
        HeadlessHost.Run(world, .1);
        Hub.Tap(world, world.Screen.Center);
        Assert.Null(Menus.menuAperto);
        Assert.Equal(Vector2.Zero, list.Velocity);

        // The list rests now, so the same kind of tap opens a game. The card is sought within 200
        // of the middle, as one further off might not be in view.
        Hub.Tap(world, Cards().First(card => MathF.Abs(card.Get<UiBox>()!.ToScreen(default).Y - world.Screen.Center.Y) < 200).Get<UiBox>()!.ToScreen(default));
        Assert.Equal(TipoMenu.GiocoSelezionato, Menus.tipoMenuAperto);
    }

    [Fact]
    public void The_shortcut_leads_to_the_games_for_one_unless_somebody_stops_it()
    {
        Hub.Tap(world, "1 player");
        HeadlessHost.Run(world, 1);
        // The first card for one player is number 20 of the list; it has to come to rest in the
        // upper half, where the eye begins.
        Assert.InRange(Cards().First(card => card.gioco.isSingle).Get<UiBox>()!.ToScreen(default).Y, world.Screen.Height / 2, world.Screen.Height);

        world.FindAll<GamesListScroll>()[0].ScrollToTop();
        HeadlessHost.Run(world, .2);
        float before = list.NormalizedPosition.Y;
        Hub.Tap(world, world.Screen.Center);
        // The glide has left its start but not reached the top; had the tap not stopped it, the
        // position would have gone past .95.
        Assert.InRange(list.NormalizedPosition.Y, before, .95f);
        Assert.Null(Menus.menuAperto);
    }

    [Fact]
    public void A_win_is_counted_before_the_eyes_of_those_who_come_back()
    {
        Controller hub = Controller.Instance!;
        FasciaPunteggi wins = world.FindAll<FasciaPunteggi>()[0];
        hub.giocoSelezionato = Cards().First().gioco;
        hub.GiocoPlayerVSPlayer();
        Assert.True(HeadlessHost.Run(world, () => hub.phase == MatchPhase.Playing, 5));
        hub.Vittoria(Giocatore.BLU);
        Assert.True(HeadlessHost.Run(world, () => hub.phase == MatchPhase.None, 10));
        // The match is over, yet the band still shows the old score, because the count should
        // change while the list can be seen.
        Assert.Equal("0", wins.scrittaPuntiBlu.Text);
        HeadlessHost.Run(world, 1);
        Assert.Equal(("0", "1"), (wins.scrittaPuntiRosso.Text, wins.scrittaPuntiBlu.Text));
    }

    [Fact]
    public void A_wide_window_gets_more_columns_and_its_outer_cards_can_be_played()
    {
        Assert.Equal(2, Columns());
        world.Screen.Resize(1920, .5f, beside: 1166);
        HeadlessHost.Run(world, .1);
        Assert.Equal(6, Columns());
        // With six columns, index 5 is the last card of the first row.
        BottoneGioco outermost = Cards()[5];
        Vector2 place = outermost.Get<UiBox>()!.ToScreen(default);
        // Makes sure that the card really lies in the room beside the usual width, or the tap
        // would prove nothing.
        Assert.True(place.X > Screen.Width);
        Hub.Tap(world, place);
        Assert.Equal((TipoMenu.GiocoSelezionato, outermost.gioco), (Menus.tipoMenuAperto, Controller.Instance!.giocoSelezionato));

        // Cards of one row share the same Y, so the size of the first group is the number of
        // columns.
        int Columns() => Cards().Take(20).GroupBy(card => card.Get<UiBox>()!.ToScreen(default).Y).First().Count();
    }

    [Fact]
    public void The_first_arrow_key_takes_the_first_game()
    {
        foreach (Key key in new[] { Key.Down, Key.Enter }) world.Strike(key, then: .3f);
        Assert.Equal("900_G0", Controller.Instance!.giocoSelezionato?.id);
    }

    [Fact]
    public void Enter_opens_the_game_in_the_frame_while_the_list_still_glides_there()
    {
        // The first one only shows the frame; from then on each leads one row of two further.
        foreach (Key key in Enumerable.Repeat(Key.Down, 8).Append(Key.Enter)) world.Strike(key, .01f, .01f);
        HeadlessHost.Run(world, 1);
        // Of the eight strokes seven move the frame by two cards each, and 7 * 2 is 14.
        Assert.Equal((TipoMenu.GiocoSelezionato, "914_G14"), (Menus.tipoMenuAperto, Controller.Instance!.giocoSelezionato?.id));
    }

    private IEnumerable<string> Order() => Cards().Select(card => card.gioco.id);
    private List<BottoneGioco> Cards() => list.GameObject.AllInChildren<BottoneGioco>();
}
