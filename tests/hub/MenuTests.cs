/*
 * Uses the menus of the opened hub as a person would, with fingers, mouse and keys, and checks
 * which menu stands open afterwards. Each test starts from the list in its own world. Opening and
 * closing take time, so Strike and most steps are followed by a pause; where a test leaves the
 * pause out or makes it short, it is the hurry itself that is tested. Back is one stroke of Escape
 * with the usual pause.
 */
using System.Numerics;
using Doravix.Engine;
using Doravix.Games;
using Harrowmint.Doravix;
using Harrowmint.Shared.Utils;

namespace Doravix.Hub.Tests;

/// <summary>What the menus do when somebody uses them as they are meant.</summary>
public sealed class MenuTests : IDisposable
{
    private readonly World world = new(1);
    private readonly Controller hub;

    public MenuTests() => hub = Hub.Open(world);

    private static ControllerMenu Menus => ControllerMenu.Instance!;

    public void Dispose() => world.Close();

    [Fact]
    public void Back_closes_one_menu_after_the_other_and_then_asks_before_it_ends_the_program()
    {
        // The first card is found by its own name, which serves as the caption for Tap.
        Hub.Tap(world, Menus.container.First!.Name);
        Menus.menuGiocoSelezionato.PremiPulsanteVSCPU();
        HeadlessHost.Run(world, .5);
        Assert.Equal(TipoMenu.SelettoreDifficolta, Menus.tipoMenuAperto);
        Back();
        Assert.Equal(TipoMenu.GiocoSelezionato, Menus.tipoMenuAperto);
        Back();
        Assert.Equal(TipoMenu.ScrollView, Menus.tipoMenuAperto);
        Back();
        Assert.True(Menus.IsToastUscitaAttivo());
        // Left alone, the question goes away by itself, and the next Escape has to ask again.
        HeadlessHost.Run(world, 5);
        Assert.False(Menus.IsToastUscitaAttivo());
        // Hammered out of a menu, it only asks.
        Hub.Tap(world, Menus.container.First!.Name);
        for (int i = 0; i < 8; i++) Strike(.15, Key.Escape);
        HeadlessHost.Run(world, .5);
        // The first stroke closes the menu and a later one brings the question, but strokes that
        // follow so closely on a closed menu must not answer it.
        Assert.Equal((true, false), (Menus.IsToastUscitaAttivo(), world.IsQuitting));
        HeadlessHost.Run(world, 5);
        // After a rest two quick strokes are enough: the first asks, the second confirms.
        Strike(.15, Key.Escape, Key.Escape);
        Assert.True(world.IsQuitting);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1100)]
    public void Closing_a_menu_leads_the_keys_back_to_what_opened_it(float beside)
    {
        world.Screen.Resize(world.Screen.Height, .5f, beside);
        HeadlessHost.Run(world, .2);
        // The first arrow only shows the frame on the first card. In two columns the others then
        // lead to the cards with index 2, 3 and 5, away from any default place.
        Strike(Key.Down, Key.Down, Key.Right, Key.Down, Key.Enter);
        Gioco chosen = hub.giocoSelezionato!;
        Assert.Equal(TipoMenu.GiocoSelezionato, Menus.tipoMenuAperto);
        Back();
        // Cleared, so that finding the same game again can only come from the new stroke of Enter.
        hub.giocoSelezionato = null;
        Strike(Key.Enter);
        Assert.Same(chosen, hub.giocoSelezionato);
        Back();

        // Up in the bar, beside the middle of everything.
        Strike(Key.Up, Key.Up, Key.Up, Key.Up, Key.Up, Key.Up, Key.Enter);
        MenuInterfaccia opened = Menus.menuAperto!;
        // Which menu the bar opens does not matter, only that it is another one than before.
        Assert.NotEqual(TipoMenu.GiocoSelezionato, opened.tipoMenu);
        Back();
        Assert.Null(Menus.menuAperto);
        Strike(Key.Enter);
        // Only if the keys went back to the same button can Enter open the same menu again.
        Assert.Same(opened, Menus.menuAperto);
    }

    [Theory]
    [InlineData(1100, 0)]
    [InlineData(0, 1100)]
    public void A_window_that_changes_its_width_under_open_menus_leaves_the_list_usable(float before, float after)
    {
        world.Screen.Resize(world.Screen.Height, .5f, before);
        Menus.ApriMenuOpzioni();
        HeadlessHost.Run(world, .5);
        world.Screen.Resize(world.Screen.Height, .5f, after);
        // A second menu opens on top after the change of width, so both Backs below have to close
        // a menu that has lived through it or come after it.
        Menus.menuSelettoreDifficolta.Entra();
        HeadlessHost.Run(world, .5);
        Back();
        Back();
        Hub.Tap(world, Menus.container.First!.Name);
        Assert.Equal(TipoMenu.GiocoSelezionato, Menus.tipoMenuAperto);
    }

    [Fact]
    public void A_menu_that_is_cut_short_gives_the_input_back()
    {
        Menus.ApriMenuOpzioni();
        // No time has passed since the call, so the menu is still on its way in and the input is
        // locked.
        Assert.False(Menus.interazioneAttiva);
        Menus.menuOpzioni.GameObject.SetActive(false);
        // Whatever would have ended the lock after the entrance no longer runs, so switching the
        // object off has to release it.
        Assert.True(Menus.interazioneAttiva);
        // Leaving a menu that is already switched off must neither lock the input again nor keep
        // it listed as open.
        Menus.menuOpzioni.Esci();
        Assert.True(Menus.interazioneAttiva);
        Assert.Null(Menus.menuAperto);
    }

    [Theory]
    [InlineData(.1f, 0, Difficolta.Easy)]
    [InlineData(.45f, .5f, Difficolta.Medium)]
    [InlineData(.8f, 1, Difficolta.Hard)]
    public void The_knob_glides_after_the_finger_and_chooses_where_it_comes_to_rest(float place, float stop, Difficolta difficulty)
    {
        MenuSelettoreDifficolta menu = Menus.menuSelettoreDifficolta;
        menu.Entra();
        HeadlessHost.Run(world, .5);
        var told = new List<float>();
        menu.slider.Changed += told.Add;
        UiBox rail = menu.slider.Get<UiBox>()!;
        // The knob travels the length of the rail less its height, measured from the middle. A
        // place of .1 is thus -.4 of that way and .8 is +.3 of it.
        Finger finger = world.Input.Press(rail.ToScreen(new((place - .5f) * (rail.Extent.X - rail.Extent.Y), 0)), FingerSource.Mouse);
        world.Step();
        // After a single step the knob must still be under way, or it would have jumped to the
        // finger.
        Assert.NotEqual(place, menu.slider.Value, .01f);
        HeadlessHost.Run(world, 1);
        Assert.Equal(place, menu.slider.Value, .02f);
        // While the finger holds the knob nobody is told, even though the value has changed.
        Assert.Empty(told);
        world.Input.Release(finger);
        HeadlessHost.Run(world, 1);
        // Letting go moves the knob to the nearest stop, .45 to .5 for example, and tells this
        // once with the final value only.
        Assert.Equal([stop], told);
        Assert.Equal(difficulty, menu.difficultySelected);
    }

    [Fact]
    public void Enter_on_the_knob_plays_unless_the_window_loses_it()
    {
        // The difficulty menu is opened directly, so the game that a card would have chosen is set
        // by hand.
        hub.giocoSelezionato = Menus.container.First!.gioco;
        Menus.menuSelettoreDifficolta.Entra();
        HeadlessHost.Run(world, .5);
        world.Ui.Choose(Menus.menuSelettoreDifficolta.slider.Get<UiBox>()!);
        world.Input.Press(Key.Enter);
        HeadlessHost.Run(world, .1);
        // The key goes without a proper release, which must not start the match; a full stroke
        // below does.
        world.Input.LetGo();
        HeadlessHost.Run(world, .1);
        Assert.Equal(MatchPhase.None, hub.phase);
        Strike(Key.Enter);
        Assert.NotEqual(MatchPhase.None, hub.phase);
    }

    [Fact]
    public void A_double_click_presses_nothing_that_has_only_just_come_but_the_next_way_back()
    {
        // A card of the list lies here, then the way to play against the bot, and then the end of the slider.
        var place = new Vector2(877, 585);
        Click();
        // This one falls on the menu that the first click has just brought and must not count
        // there.
        Click();
        HeadlessHost.Run(world, .5);
        Assert.Equal(TipoMenu.GiocoSelezionato, Menus.tipoMenuAperto);
        place = new(Screen.Width - 86, world.Screen.Height - 86);
        Click();
        Click();
        // If both clicks had switched the favourite, the star would be gone again.
        Assert.True(Menus.menuGiocoSelezionato.favoriteStar.ActiveSelf);
        place = new(877, 585);
        Click();
        Click();
        HeadlessHost.Run(world, .5);
        // The second click lay on the end of the slider, but the difficulty is still Medium.
        Assert.Equal((TipoMenu.SelettoreDifficolta, Difficolta.Medium), (Menus.tipoMenuAperto, Menus.menuSelettoreDifficolta.difficultySelected));
        // The same place counts once the menu has been there for a while.
        Click();
        HeadlessHost.Run(world, .5);
        Assert.Equal(Difficolta.Hard, Menus.menuSelettoreDifficolta.difficultySelected);
        place = new(86, world.Screen.Height - 86);
        Click();
        Click();
        HeadlessHost.Run(world, .5);
        // The way back is the exception: two quick clicks close both menus.
        Assert.Null(Menus.menuAperto);

        void Click()
        {
            Finger finger = world.Input.Press(place, FingerSource.Mouse);
            HeadlessHost.Run(world, .05);
            world.Input.Release(finger);
            HeadlessHost.Run(world, .2);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Options_take_effect_at_once_and_outlive_the_program(bool isWindowClosed)
    {
        Menus.ApriMenuOpzioni();
        HeadlessHost.Run(world, .5);
        Hub.Tap(world, "Italiano");
        // The name changes while the menu is still open, without a new start.
        Assert.Equal("Tris", GameCollection.All.First(game => game.id == "12_TICTACTOE").nome.GetStringaTradotta());
        Assert.Equal(TipoMenu.Opzioni, Menus.tipoMenuAperto);
        Menus.menuOpzioni.sliderVolume.Value = .25f;
        Menus.menuOpzioni.musicSlider.Value = .5f;
        Menus.menuOpzioni.sliderRisoluzione.Value = 0;
        Menus.menuOpzioni.sliderFPSmassimi.Value = 30.9f;
        // The lowest step of the resolution slider gives half the scale, and 30.9 frames are cut
        // to 30, not rounded to 31.
        Assert.Equal((.25f, .5f, .5f, 30), (world.Audio.Volume, world.Audio.MusicVolume, world.Screen.RenderScale, world.Screen.MaxFrameRate));
        // Options have to be stored in both cases, when the program is paused with the menu open
        // and when the menu is left.
        if (isWindowClosed) world.Pause(true);
        else Back();

        // The second world shares only files and preferences with the first, so whatever it knows
        // must have been stored there.
        var next = new World();
        next.Provide(world.Files);
        next.Provide(world.Preferences);
        Hub.Open(next);
        Assert.Equal((.25f, .5f, .5f, 30), (next.Audio.Volume, next.Audio.MusicVolume, next.Screen.RenderScale, next.Screen.MaxFrameRate));
        // Hub.Open sets English before the start, so Italian can only come from what was stored.
        Assert.Equal(SystemLanguage.Italian, next.Service<SimulaLinguaggio>().lingua);
        next.Close();
    }

    private void Back() => Strike(Key.Escape);

    private void Strike(params Key[] keys) => Strike(.5, keys);

    /// <summary>
    /// Each key is held for a single step, and the pause follows its release, so it is also the
    /// time between two strokes.
    /// </summary>
    private void Strike(double pause, params Key[] keys)
    {
        foreach (Key key in keys)
        {
            world.Input.Press(key);
            world.Step();
            world.Input.Release(key);
            HeadlessHost.Run(world, pause);
        }
    }
}
