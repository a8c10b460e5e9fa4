/*
 * Plays whole matches on a simulated stage and checks what the match controller then holds: phase,
 * outcome, winner and win counts. A test starts a level with stage.Play, or sets giocoSelezionato
 * and calls one of the Gioco methods, lets time run with Wait or Until, and reads the state. A
 * game goes from Playing to None, by way of Ending after a result or Closing after a long press on
 * the way out. Results and exits take time, so a check has to stand after enough of it has run.
 * MenuLog and TournamentLog take the place of menus and tournaments and record what the match
 * asks.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix;
using Harrowmint.Shared.NPlayers;
using Harrowmint.Shared.Views;

namespace Doravix.Match.Tests;

public sealed class MatchTests
{
    /// <summary>
    /// xUnit builds a new instance of the class for each test case, so no phase, count or menu
    /// carries over from one case to another.
    /// </summary>
    private readonly MatchStage stage = new();
    private MatchController Match => stage.Match;

    [Theory]
    [InlineData(Giocatore.ROSSO, true, GameFinishedState.PLAYER_WIN, 1, 0)]
    [InlineData(Giocatore.BLU, true, GameFinishedState.BOT_WIN, 0, 1)]
    [InlineData(Giocatore.BLU, false, GameFinishedState.PLAYER_WIN, 0, 1)]
    [InlineData(null, true, GameFinishedState.TIE, 0, 0)]
    public void An_end_is_reported_once_and_counted(Giocatore? winner, bool againstBot, GameFinishedState state, int redWins, int blueWins)
    {
        // A null difficulty means two people play. That is why a win of BLU is PLAYER_WIN in the
        // third row but BOT_WIN in the second, while blueWins is 1 in both.
        OldLevel level = stage.Play(new OldLevel(), againstBot ? Difficolta.Easy : null);
        level.Vittoria(winner, 1);
        // The opposite result comes with the shorter delay, 0 against 1, and still must not
        // overtake the first one. In the tie row both calls pass null.
        level.Vittoria(winner?.Inverso(), 0);
        Assert.Null(Match.outcome);
        stage.Wait(1.1f);
        // By now the end has been reported. This third call must neither change the winner nor add
        // a win, so the counts stay at 0 or 1.
        Match.Vittoria(Giocatore.BLU);
        Assert.Equal((state, winner, redWins, blueWins), (Match.outcome, Match.winner, Match.redWinsCount, Match.blueWinsCount));
        stage.Until(() => Match.phase == MatchPhase.None);
        Assert.False(level.IsAlive);
    }

    [Theory]
    [InlineData(Giocatore.ROSSO)]
    [InlineData(null)]
    public void A_result_fills_the_window_though_that_becomes_wide(Giocatore? winner)
    {
        stage.Play(new OldLevel()).Vittoria(winner, 0);
        stage.Wait(1);
        stage.World.Screen.Resize(1920, .5f, 1100);
        stage.World.Step();
        UiBox ground = stage.World.FindAll<WideGround>().Single().Get<UiBox>()!;
        // The window gains 1100 on both sides, which makes 2200 on top of the normal width. The
        // size is multiplied by the world scale because the ground may reach its width by either.
        Assert.InRange(ground.Size.X * ground.Transform.WorldScale.X, Screen.Width + 2200, float.MaxValue);
    }

    [Fact]
    public void Keys_that_no_seat_listens_to_never_hold_the_way_out()
    {
        stage.Play(new OldLevel());
        foreach (Key key in new[] { Key.Space, Key.Enter })
        {
            stage.World.Strike(key);
            // Strike lets the key go again, Press keeps it down. Two seconds is well over the 1.1
            // that are enough to leave when the button itself is held.
            stage.World.Input.Press(key);
            stage.Wait(2);
            Assert.Equal(MatchPhase.Playing, Match.phase);
        }
    }

    /// <summary>As when a thing that keys take comes to rest there.</summary>
    [Fact]
    public void Keys_that_press_where_the_way_out_is_reach_the_game_behind_it()
    {
        stage.Play(new OldLevel());
        // A seat control on the exit button makes Space press at that very spot. The finger it
        // creates must still count as one on the game, or holding the key would leave the match.
        Match.UI_gruppoUscita.GetInChildren<GameCloseButton>()!.GameObject.Add(new SeatControl { Seat = Seat.Red });
        stage.World.Input.Press(Key.Space);
        stage.Wait(.1f);
        Assert.False(Assert.Single(stage.World.Input.Fingers.ToArray()).IsOnInterface);
        stage.Wait(2);
        Assert.Equal(MatchPhase.Playing, Match.phase);
    }

    [Theory]
    [InlineData(null, Seat.Blue)]
    [InlineData(Difficolta.Easy, Seat.Red)]
    public void Whoever_plays_against_the_bot_has_the_keys_of_both(Difficolta? against, Seat pressed)
    {
        OldLevel level = stage.Play(new OldLevel(), against);
        // Controls for both seats exist in either case, so the seat that Enter presses depends on
        // the opponent alone: Blue between two people, Red against the bot.
        foreach (Seat seat in new[] { Seat.Red, Seat.Blue }) level.GameObject.Child($"{seat}").Add(new SeatControl { Seat = seat });
        stage.World.Input.Press(Key.Enter);
        stage.Wait(.1f);
        Assert.Equal([pressed], stage.World.Input.Fingers.ToArray().Select(finger => finger.Seat));
    }

    [Fact]
    public void The_end_survives_a_level_that_cancels_all_it_started()
    {
        OldLevel level = stage.Play(new OldLevel());
        level.Vittoria(Giocatore.ROSSO, 1);
        // Both calls come while the delay of 1 is still running. The pending end therefore must
        // not hang on a routine of the level or on a tween that can be cancelled from outside.
        level.StopAllRoutines();
        VelmaroTween.CancellaTutti();
        stage.Wait(1.1f);
        Assert.Equal(Giocatore.ROSSO, Match.winner);
    }

    [Fact]
    public void No_loop_of_the_game_sounds_under_its_result()
    {
        OldLevel level = stage.Play(new OldLevel());
        AudioSource engine = level.GameObject.Child("Car").Add(new AudioSource { Sound = Sounds.Clang, Loop = true });
        engine.Play();
        stage.Wait(.5f);
        // Proves that the loop was really sounding. Without this the last check would also pass
        // for a sound that had never started.
        Assert.True(engine.IsPlaying);
        level.Vittoria(Giocatore.ROSSO, 0);
        stage.Wait(.1f);
        Assert.False(engine.IsPlaying);
    }

    [Fact]
    public void A_later_winner_does_not_turn_the_result()
    {
        NewLevel level = stage.Play(new NewLevel { scoreToWin = 3 });
        level.GameFinished(Player.RED, 1);
        // The loser's call has no delay and would come first if the later call replaced the
        // waiting one. The level speaks of Player.RED, which the match reports as Giocatore.ROSSO.
        level.GameFinished(Player.BLUE, 0);
        stage.Wait(1.1f);
        Assert.Equal(Giocatore.ROSSO, Match.winner);
    }

    [Fact]
    public void A_decided_match_cannot_be_left_and_a_left_one_not_ended()
    {
        OldLevel level = stage.Play(new OldLevel());
        // A tie counts as decided as soon as it is called, although it takes effect a second
        // later. The request to leave in between is ignored and the phase stays Playing.
        level.Vittoria(null, 1);
        Match.ChiudiScena();
        Assert.Equal(MatchPhase.Playing, Match.phase);

        stage.Until(() => Match.phase == MatchPhase.Ending);
        stage.Until(() => Match.phase == MatchPhase.None);
        stage.Play(new OldLevel());
        Match.ChiudiScena();
        Match.Vittoria(Giocatore.ROSSO);
        stage.Until(() => Match.phase == MatchPhase.None);
        // The first game ended with a result, so null shows two things: the new game cleared the
        // old outcome, and a win called after leaving was not accepted.
        Assert.Null(Match.outcome);
    }

    [Fact]
    public void Whoever_leaves_hears_the_music_of_the_menus_come_in_while_that_of_the_game_goes()
    {
        Match.menu = new MenuLog();
        stage.Play(new OldLevel());
        MusicManager.Instance.Play(Music.Duel.Name);
        stage.Wait(.1f);
        Match.ChiudiScena();
        AudioSource[] playing = [];
        for (int frame = 0; frame < 80; frame++)
        {
            stage.World.Step();
            playing = [.. MusicManager.Instance.GameObject.AllInChildren<AudioSource>().Where(source => source.IsPlaying)];
            // While one piece fades out and the other fades in, their volumes must add up to the
            // set music volume in each of the 80 frames, give or take .05. A gap or a doubling
            // between the two would fail here.
            Assert.Equal(Match.volumeMusica, playing.Sum(source => source.Volume), .05f);
        }
        Assert.Equal([Music.MainMenu.Name], playing.Select(source => source.Sound!.Name));
    }

    [Fact]
    public void Whoever_waits_to_hear_who_begins_is_forgotten_with_the_game()
    {
        int announced = 0;
        stage.Play(new NewLevel(), untilGo: false);
        // Adds 100 rather than 1 so that a callback surviving its game shows in the sum: 101
        // instead of 1.
        GameView.instance!.ShowPlayerStartSelection(_ => announced += 100);
        Match.ChiudiScena();
        stage.Until(() => Match.phase == MatchPhase.None);
        stage.Play(new NewLevel(), untilGo: false);
        GameView.instance.ShowPlayerStartSelection(_ => announced++);
        stage.Wait(3);
        Assert.Equal(1, announced);
    }

    [Fact]
    public void Rounds_may_begin_with_a_countdown_each_but_never_with_two()
    {
        OldLevel level = stage.Play(new OldLevel(), untilGo: false);
        Assert.True(stage.World.Input.ShowsKeys);
        double begin = stage.World.Clock.Time;
        // Asks for a new round while the first countdown is still running. Two countdowns in a row
        // would take about 4 seconds, but the range allows one of about 2.
        level.StartAgain();
        stage.Until(() => level.canTap);
        Assert.InRange(stage.World.Clock.Time - begin, 1.9, 2.1);
        level.StartAgain();
        stage.Wait(3);
        // One round from Play and one from the second StartAgain. The call made during the
        // countdown adds none, otherwise this would be 3.
        Assert.Equal(2, level.Begun);
    }

    [Fact]
    public void Whose_turn_it_is_is_told_when_nothing_covers_it_any_more()
    {
        stage.Play(new OldLevel(), untilGo: false);
        Match.Turno(Giocatore.ROSSO);
        // The sign is still inactive while the countdown covers the field, so the search has to
        // include inactive objects.
        GameObject sign = Match.UI.AllInChildren<GoesAway>(includeInactive: true).Select(each => each.GameObject).Single(each => each.Name == "ROSSO turn");
        stage.Until(() => sign.ActiveSelf);
        Assert.False(Match.cooldown.isPlaying || Match.cooldown.isCovering);
    }

    [Fact]
    public void A_lost_game_for_one_counts_no_win()
    {
        Match.giocoSelezionato = MatchStage.Game(root => root.Add(new NewLevel()), isSingle: true);
        Match.GiocoPlayerVSCPU(Difficolta.Easy);
        stage.Until(() => Match.phase == MatchPhase.Playing);
        stage.Wait(3);
        // A game for one reports its end through its own method. A loss is kept as the outcome but
        // leaves redWinsCount at 0.
        Match.GameFinishedSingle(GameFinishedState.SINGLE_LOSE);
        stage.Until(() => Match.phase == MatchPhase.None);
        Assert.Equal((GameFinishedState.SINGLE_LOSE, 0), (Match.outcome, Match.redWinsCount));
    }

    [Fact]
    public void The_result_leads_home_by_itself_and_the_second_win_to_a_question()
    {
        var menus = new MenuLog { AsksAtWin = 2 };
        Match.menu = menus;
        // Wins in a tournament count too.
        Match.tournament = new TournamentLog();
        // BLU is the first win and ROSSO the second, which brings the question. If the tie were
        // counted too, the question would open after the second game and the check for an empty
        // list would fail in the third round.
        foreach (Giocatore? winner in new Giocatore?[] { Giocatore.BLU, null, Giocatore.ROSSO })
        {
            Assert.Empty(menus.Opened);
            stage.Play(new OldLevel());
            Match.Vittoria(winner);
            // The result stays up for more than 1.9 seconds and is gone by 3.0, without anybody
            // pressing anything.
            stage.Wait(1.9f);
            Assert.Equal(MatchPhase.Ending, Match.phase);
            stage.Wait(1.1f);
            Assert.Equal(MatchPhase.None, Match.phase);
        }
        Assert.Equal(["rating"], menus.Opened);
    }

    [Fact]
    public void A_level_that_showed_its_own_end_leads_straight_to_the_next()
    {
        var menus = new MenuLog { AsksAtWin = 1 };
        Match.menu = menus;
        Match.giocoSelezionato = MatchStage.Game(root => root.Add(new NewLevel()), isLevels: true);
        Match.GiocoPlayerVSCPU(Difficolta.Easy);
        stage.Until(() => Match.phase == MatchPhase.Playing);
        Match.GameFinishedSingle(GameFinishedState.SINGLE_WIN);
        stage.Wait(1);
        // With isLevels the match is over within one second, where other results are still showing
        // after 1.9, and the win is not added to redWinsCount.
        Assert.Equal((MatchPhase.None, 0), (Match.phase, Match.redWinsCount));
        Assert.Equal(["next level", "rating"], menus.Opened);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_game_that_cannot_be_built_leads_back(bool isMissing)
    {
        // Covers two ways to fail: there is no builder at all, or the builder throws. Either way
        // the match must come back to None and leave the input unblocked.
        Match.giocoSelezionato = MatchStage.Game(isMissing ? null : _ => throw new InvalidOperationException("broken"));
        Match.GiocoPlayerVSPlayer();
        stage.Until(() => Match.phase == MatchPhase.None);
        stage.Wait(1);
        Assert.False(stage.World.Input.Blocked);
    }

    [Fact]
    public void Games_cannot_keep_time_and_gravity()
    {
        stage.Play(new OldLevel());
        // Stops the clock, changes gravity and drops an object outside the level. Leaving must
        // work although game time stands still, and must undo all three, since the next game
        // shares the same world.
        stage.World.Clock.TimeScale = 0;
        stage.World.Physics2D.Gravity = new(3, 4);
        new GameObject("left behind");
        Match.ChiudiScena();
        stage.Until(() => Match.phase == MatchPhase.None);
        Assert.Equal((1, new Vector2(0, -9.81f)), (stage.World.Clock.TimeScale, stage.World.Physics2D.Gravity));
        Assert.DoesNotContain(stage.World.Roots, root => root.Name == "left behind");
    }

    [Theory]
    [InlineData(.6f, MatchPhase.Playing)]
    [InlineData(1.1f, MatchPhase.Closing)]
    public void Only_a_long_press_leaves(float seconds, MatchPhase after)
    {
        stage.Play(new OldLevel());
        Vector2 button = Match.UI_gruppoUscita.Get<UiBox>()!.ToScreen(Vector2.Zero);
        Finger finger = stage.World.Input.Press(button, FingerSource.Mouse);
        // Somebody else wants to go too, and lets go at once.
        stage.World.Input.Release(stage.World.Input.Press(button, FingerSource.Touch));
        stage.Wait(seconds);
        Assert.Equal(after, Match.phase);
        stage.World.Input.Release(finger);
    }

    [Fact]
    public void Escape_asks_a_tournament_once_however_long_it_is_held()
    {
        var tournament = new TournamentLog();
        Match.tournament = tournament;
        Match.giocoSelezionato = MatchStage.Game(root => root.Add(new OldLevel()), SeatStyle.Bars);
        Match.GiocoPlayerVSPlayer();
        stage.Until(() => Match.phase == MatchPhase.Playing);
        for (int holds = 1; holds <= 2; holds++)
        {
            // Three seconds would be long enough to leave several times over, yet one hold brings
            // one question. The log never calls the abort callback, so the match goes on and the
            // second hold brings the count to 2.
            stage.World.Strike(Key.Escape, 3);
            Assert.Equal(holds, tournament.Questions);
        }
    }

    [Fact]
    public void A_match_waits_under_a_page_that_keys_can_press()
    {
        OldLevel level = stage.Play(new OldLevel());
        new GameObject("button", level.GameObject).Add(new SeatControl { Seat = Seat.Red });
        double before = stage.World.Clock.Time;
        int pressed = 0;
        UiBox page = Match.Overlay.Pages.Open("question");
        UiButtons.Crea(page, new() { Size = new(300, 100) }, Palette.Green, onTap: () => pressed++);
        // Somebody may still hammer a key that means something in the game, or their half of the screen.
        for (int i = 0; i < 8; i++)
        {
            stage.World.Input.Release(stage.World.Input.Press(stage.World.Screen.Center, FingerSource.Mouse));
            stage.World.Strike(Key.Space);
        }
        Assert.Equal(0, pressed);
        stage.Wait(1);
        stage.World.Strike(Key.Space);
        stage.World.Strike(Key.Escape);
        Assert.Equal((1, false, MatchPhase.Playing), (pressed, Match.Overlay.Pages.IsOpen, Match.phase));
        // More than a second of waiting has passed, but the game clock has moved by .2 at most
        // because it stands still under an open page.
        Assert.InRange(stage.World.Clock.Time - before, 0, .2);

        // Leaving with a page still open has to close it and also lift the pause, or the next game
        // would start with a stopped clock.
        Match.Overlay.Pages.Open("question");
        Match.LeaveCurrentGame();
        stage.Until(() => Match.phase == MatchPhase.None);
        Assert.Equal((1, false, false), (stage.World.Clock.TimeScale, Match.Overlay.Pages.IsOpen, stage.World.Input.Blocked));
    }

    [Fact]
    public void An_end_during_a_countdown_stops_it()
    {
        OldLevel level = stage.Play(new OldLevel());
        level.StartAgain();
        stage.Wait(.5f);
        level.Vittoria(Giocatore.BLU);
        Assert.False(Match.cooldown.isPlaying);
        // Together with the .5 before, this is longer than a whole countdown of about 2 seconds.
        // Begun staying at 1 shows that the round never started.
        stage.Wait(2.5f);
        Assert.Equal((1, Giocatore.BLU), (level.Begun, Match.winner));
    }

    [Fact]
    public void A_turn_ends_by_itself_and_warns_before()
    {
        stage.Play(new NewLevel());
        int warned = 0, ended = 0;
        TurnTimer timer = Match.UI.GetInChildren<TurnTimer>(includeInactive: true)!;
        // This turn would end one second after the restart below and add 100, so an ended count of
        // 1 proves that the restart replaced it.
        timer.StartTurnTimer(Player.RED, 10, () => ended += 100);
        stage.Wait(9);
        timer.StartTurnTimer(Player.RED, 10, () => ended++, () => warned++);
        stage.Wait(6.9f);
        // The warning comes about 3 seconds before the end of a turn of 10: not yet at 6.9, but
        // there at 7.1. At 12.1 the turn has ended once and the warning is hidden again.
        Assert.Equal((0, 0, false), (warned, ended, timer.timerWarning.IsActive));
        stage.Wait(.2f);
        Assert.Equal((1, 0, true), (warned, ended, timer.timerWarning.IsActive));
        stage.Wait(5);
        Assert.Equal((1, 1, false), (warned, ended, timer.timerWarning.IsActive));
    }

    [Fact]
    public void The_bar_of_one_game_does_not_show_in_the_next()
    {
        stage.Play(new NewLevel(), Difficolta.Online);
        Match.StartTurnTimer(Player.RED, 10, null);
        Match.ChiudiScena();
        stage.Until(() => Match.phase == MatchPhase.None);
        stage.Play(new NewLevel());
        // Searches without inactive objects, so the timer may still exist as long as it is hidden.
        Assert.Null(Match.UI.GetInChildren<TurnTimer>());
    }

    [Fact]
    public void Parts_that_change_sides_in_a_flash_keep_the_new_colour()
    {
        GameObject thing = new("part");
        SpriteRenderer sprite = thing.Add(new SpriteRenderer());
        PartiDaColorare parts = thing.Add(new PartiDaColorare { listaSprite = [sprite] });
        parts.ColoraRosso();
        parts.Lampeggia();
        stage.Wait(.1f);
        Assert.NotEqual(parts.coloreRosso, sprite.Color);
        // Changes side in the middle of the flash. When the flash ends it must not put back the
        // red it started from.
        parts.ColoraBlu();
        stage.Wait(.3f);
        Assert.Equal(parts.coloreBlu, sprite.Color);
    }
}
