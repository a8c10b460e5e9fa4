/*
 * Plays whole levels on a headless host, driving the views through their own handlers, popups or
 * pointer input and then checking the level, the map or the popups. Each test builds a PlayTable
 * for one level number and holds it in a using, while the view, popups and bridge are reached
 * through static members of PlayTable. Coroutines and animations need world time, so a test lets
 * it pass between action and check: Until waits for a condition, Wait for a span. After Sit the
 * level goes on without further input from the test, and HeadlessHost.Run advances the world until
 * its condition holds or its limit is reached.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Shared.NPlayers;
using Quillster.Mahjong.Game.Controller;
using Quillster.Mahjong.Game.View;
using Quillster.Mahjong.Game.View.MapScreen;
using Quillster.Mahjong.Main.View;
using Quillster.Mahjong.Shared.View;
using Quillster.Mahjong.Tutorials.View;

namespace Doravix.TileMatch.Tests;

public sealed class PlayTests
{
    [Fact]
    public void A_won_level_leads_to_the_next_one()
    {
        using var table = new PlayTable(3);
        table.Sit();
        Assert.True(HeadlessHost.Run(table.World, () => table.Match.outcome is not null, 120));
        Assert.Equal(GameFinishedState.SINGLE_WIN, table.Match.outcome);
        // The table began on level 3, so a single win puts the map on 3 + 1 = 4.
        Assert.Equal(4, table.MapLevel);
    }

    [Fact]
    public void A_lost_level_is_tried_again()
    {
        using var table = new PlayTable(3);
        // Ends the level at once with a loss, without playing any moves.
        PlayTable.View.level!.TriggerFinished(Level.FinishReason.GoalsNotReached);
        // The popup can be on top before its button is active, so the wait asks for both.
        table.Until(() => PlayTable.Popups.topmostPopupView is LostPopupView { continueButton.GameObject.IsActive: true });
        // Taken before Sit, because the retry gives the view another Level object.
        Level lost = PlayTable.View.level!;
        table.Sit();
        Assert.True(HeadlessHost.Run(table.World, () => table.Match.outcome is not null, 120));
        // Compares references, since the retried level has the same number as the lost one.
        Assert.NotSame(lost, PlayTable.View?.level);
        // Had the loss counted as progress, the win of the retry would have led beyond 4.
        Assert.Equal(4, table.MapLevel);
    }

    [Fact]
    public void A_level_ends_only_after_the_last_animation()
    {
        using var table = new PlayTable(3);
        Level level = PlayTable.View.level!;
        // Started before the tiles go, so that the level has an animation to wait for when its
        // goals are met.
        PlayTable.View.StartFinishableCoroutine(Animation());
        // ToArray takes a copy, so the loop does not depend on remainingTiles staying unchanged
        // while tiles are marked as removed.
        foreach (Tile tile in level.remainingTiles.ToArray()) tile.removed = true;
        // Setting the flags bypasses the normal solving of a pair, so the level is told here that
        // tiles are gone.
        level.TilesSolved(Level.MoveReason.SolvePair);
        // The animation lasts 1 second: at .8 it still runs and must hold the end back, and at .8
        // + .4 = 1.2 it is over.
        table.Wait(.8f);
        Assert.False(level.finished);
        table.Wait(.4f);
        Assert.Equal((true, Level.FinishReason.Success), (level.finished, level.finishReason));

        static System.Collections.IEnumerator Animation()
        {
            yield return Wait.Seconds(1);
        }
    }

    /// <summary>
    /// The body runs synchronously inside Task.Run, so the table is created, driven and disposed on
    /// one pool thread.
    /// </summary>
    [Fact]
    public Task A_stuck_board_is_shuffled_also_on_a_busy_machine() => Task.Run(static () =>
    {
        using var table = new PlayTable(30);
        table.Until(static () => !PlayTable.View.inputBlocked);
        table.Wait(3);
        // Never disposed: some of the pool may look at it late.
        var busy = new ManualResetEventSlim();
        // Fills the thread pool with waiting work, 32 items on 8 processors for example. A
        // reshuffle that needed a free pool thread in time would then not be done after the 5
        // seconds below.
        for (int i = 0; i < 4 * Environment.ProcessorCount; i++) ThreadPool.QueueUserWorkItem(_ => busy.Wait());
        try
        {
            PlayTable.View.Reshuffle();
            table.Wait(5);
        }
        finally
        {
            // In a finally, because the workers would otherwise stay blocked for later tests if
            // the reshuffle threw.
            busy.Set();
        }
        // One reshuffle was counted, and free input shows that its animation has ended as well.
        Assert.Equal((1, false), (PlayTable.View.level!.reshufflesCount, PlayTable.View.inputBlocked));
    });

    [Fact]
    public void Escape_rests_and_goes_on()
    {
        using var table = new PlayTable(3);
        // The same key does both: with no popup open it pauses, and with the pause popup on top it
        // closes that.
        table.Escape();
        Assert.IsType<PausePopupView>(PlayTable.Popups.topmostPopupView);
        table.Escape();
        Assert.Null(PlayTable.Popups.topmostPopupView);
        Assert.False(PlayTable.View.inputBlocked);
    }

    [Theory]
    [InlineData(Level.FinishReason.OutOfMoves)]
    [InlineData(Level.FinishReason.TimeOver)]
    [InlineData(Level.FinishReason.OutOfFreeTiles)]
    [InlineData(Level.FinishReason.NoMoreSolvableTiles)]
    [InlineData(Level.FinishReason.GoalsNotReached)]
    public void Escape_leads_from_every_lost_end_to_the_map_and_out(Level.FinishReason reason)
    {
        using var table = new PlayTable(3);
        PlayTable.View.level!.TriggerFinished(reason);
        // The popup comes some time after the finish, and an Escape sent before it would meet the
        // running level instead. The reasons may pass through different numbers of popups, so the
        // loop below stops as soon as the map is shown and gives up after five presses.
        table.Until(() => PlayTable.Popups.hasOpenPopups);
        // Warned, given up, lost, map.
        for (int i = 0; i < 5 && !MapView.instance!.isShown; i++) table.Escape();
        Assert.True(MapView.instance!.isShown);
        // On the map there is nothing left to go back to, so one more press asks whether to quit.
        table.Escape();
        Assert.IsType<QuitPopupView>(PlayTable.Popups.topmostPopupView);
    }

    [Fact]
    public void A_joker_gets_a_dead_board_going_again()
    {
        using var table = new PlayTable(3);
        var jokers = Quillster.Mahjong.Shared.Model.PowerUps.PowerUp.FindByType("Joker");
        // Read before the joker is used, to compare with the stock afterwards.
        int amount = jokers.amount;
        PlayTable.View.level!.TriggerFinished(Level.FinishReason.NoMoreSolvableTiles);
        // The tap is invoked directly on the callback below, not sent through the pointer, so the
        // test itself waits until a player could press the button.
        table.Until(() => PlayTable.Popups.topmostPopupView is NoMoreSolvableTilesPopupView { jokerButton.GameObject.IsActive: true, panel.Interactable: true });
        PlayTable.Popups.GetPopupView<NoMoreSolvableTilesPopupView>().jokerButton.callback.onTap.Invoke();
        // The joker only starts the aiming. The bomb is thrown by ActivateButtonPressed, once
        // input is free again.
        table.Until(() => PlayTable.View is { bombModeActive: true, inputBlocked: false });
        LevelBottomPanelView.instance!.ActivateButtonPressed();
        Assert.Equal(amount - 1, jokers.amount);
        table.Sit();
        Assert.True(HeadlessHost.Run(table.World, () => table.Match.outcome is not null, 120));
        Assert.Equal(4, table.MapLevel);
    }

    [Fact]
    public void A_popup_that_is_closed_before_its_turn_never_shows()
    {
        using var table = new PlayTable(3);
        // No world time passes between opening and closing, so the popup is closed while it still
        // waits for its turn.
        PlayTable.Bridge.OpenPausePopup(PlayTable.View.level!);
        PlayTable.Popups.CloseAllPopups();
        table.Wait(.5f);
        // Checked after .5 seconds, when a popup left in the queue would have shown up. The input
        // block taken for it must be gone too.
        Assert.Equal((false, false, false), (PlayTable.Popups.hasOpenPopups, PlayTable.Popups.hasClosingPopups, PlayTable.View.inputBlocked));
        // Opening the same popup again proves that the early close did not leave the queue stuck.
        table.Escape();
        Assert.IsType<PausePopupView>(PlayTable.Popups.topmostPopupView);
    }

    [Fact]
    public void While_the_first_pair_is_shown_no_other_button_works()
    {
        using var table = new PlayTable(1);
        var jokers = Quillster.Mahjong.Shared.Model.PowerUps.PowerUp.FindByType("Joker");
        // The panel has a button for each of several helpers, and Single fails unless exactly one
        // has the joker's type.
        LevelPowerUpButtonView joker = LevelBottomPanelView.instance!.GameObject.AllInChildren<LevelPowerUpButtonView>().Single(view => view.type == jokers.type);
        TutorialsView tutorials = TutorialsView.instance!;
        table.Until(() => tutorials.currentTutorialView?.currentStepNumber == 2);
        table.Wait(2);
        tutorials.ClickCoverPressed();
        // The tap has to come while input is free. Otherwise the general block would swallow it
        // and the test would say nothing about the tutorial's own lock.
        table.Until(() => !PlayTable.View.inputBlocked);
        // Down and up together make a tap, and bomb mode staying off shows that it had no effect.
        joker.button.OnPointerDown();
        joker.button.OnPointerUp();
        table.Wait(1);
        Assert.False(PlayTable.View.bombModeActive);

        table.Sit();
        table.Until(() => !tutorials.tutorialActive);
        // The lock belongs to the tutorial and must be lifted together with it.
        Assert.True(joker.button.interactable);
    }

    [Fact]
    public void After_the_last_level_the_game_still_begins()
    {
        // The map number can run one past the last level, here 181, and the view then loads level
        // 180.
        using var table = new PlayTable(181);
        Assert.Equal(180, PlayTable.View.level!.number);
    }

    [Theory]
    [InlineData(BoosterName.Horizontal)]
    [InlineData(BoosterName.Horizontal2)]
    [InlineData(BoosterName.Vertical)]
    [InlineData(BoosterName.Vertical2)]
    [InlineData(BoosterName.Magnet)]
    [InlineData(BoosterName.Switch)]
    [InlineData(BoosterName.Rain)]
    [InlineData(BoosterName.Breaker)]
    [InlineData(BoosterName.Fixer)]
    [InlineData(BoosterName.Moves)]
    [InlineData(BoosterName.Time)]
    [InlineData(BoosterName.Hammer)]
    [InlineData(BoosterName.Joker)]
    public void Every_bomb_is_aimed_elsewhere_thrown_and_leaves_a_board_that_can_be_won(BoosterName name)
    {
        using var table = new PlayTable(40);
        table.Until(() => !PlayTable.View.inputBlocked);
        BombController bombs = ControllerSingletons.Instance<BombController>();
        // No PowerUp is passed, unlike in the tests of the helpers, so this bomb is not tied to a
        // stock.
        bombs.SpawnBombDedicated(Booster.FindByName(name)!, null);
        // Targets can only be changed once the bomb has one, and the input block shows that it is
        // still on its way.
        table.Until(() => bombs.currentBombTarget is not null && !PlayTable.View.inputBlocked);
        // A booster that is hit throws a bomb of its own.
        bombs.RelocateTarget(bombs.bombTargets.Last(target => !target.affectedTiles.Exists(tile => tile is BoosterTile)));
        table.Wait(.5f);
        LevelBottomPanelView.instance!.ActivateButtonPressed();
        // Play goes on only after the throw is over, so that Sit starts from the board that the
        // bomb has left.
        table.Until(() => !PlayTable.View.bombModeActive && !PlayTable.View.inputBlocked);
        table.Sit();
        Assert.True(HeadlessHost.Run(table.World, () => table.Match.outcome is not null, 300));
    }

    [Fact]
    public void A_sleeper_says_what_wakes_it_and_counts_once_the_bomb_has_come()
    {
        using var table = new PlayTable(72);
        // Replaces the table's level by a small board: eight plain tiles in two rows, and one g in
        // the lowest layer, which is the single Floor2Tile looked up at the end.
        table.Play(new("Lab", 1, """
            {
              "boosterName": "Breaker", "iconsCount": 3,
              "layers": [{ "rows": ["_ _ _ g"] }, { "rows": ["_", "s _ s _ s _ s", "s _ s _ s _ s"] }],
              "goals": [{ "name": "clear", "number": 1, "requiredCount": -1 }, { "name": "tiles", "requiredCount": -1 }]
            }
            """));
        // Read after Play, which has put a new level into the view.
        Level level = PlayTable.View.level!;
        table.Until(() => InfoHintView.instance!.bubble.IsActive);
        Assert.Equal(Words.Of("tellSleeper"), InfoHintView.instance!.text.Text);

        table.Sit();
        Assert.True(HeadlessHost.Run(table.World, () => level.finished, 120));
        Assert.Equal(Level.FinishReason.Success, level.finishReason);
        // The sleeper must count exactly once: 0 would mean that it was never woken, 2 that it was
        // counted twice.
        Assert.Equal(1, level.allFloorTiles.Single(tile => tile is Floor2Tile).solvedCount);
    }

    /// <summary>
    /// The board has four tiles, so two pairs. The bomb of the first pair may be cancelled, but
    /// that of the second is the last one that can wake the sleeper.
    /// </summary>
    [Fact]
    public void A_sleeper_can_be_woken_with_the_last_pair_and_after_a_bomb_was_put_away()
    {
        using var table = new PlayTable(72);
        table.Play(new("Lab", 1, """
            {
              "boosterName": "Breaker", "iconsCount": 1,
              "layers": [{ "rows": ["_ _ _ g"] }, { "rows": ["_", "s _ s _ s _ s"] }],
              "goals": [{ "name": "clear", "number": 1, "requiredCount": -1 }, { "name": "tiles", "requiredCount": -1 }]
            }
            """));
        Level level = PlayTable.View.level!;
        SolveBoosterPair();
        LevelBottomPanelView.instance!.CancelButtonPressed();
        // Cancelling the first bomb works as usual, as two tiles are left that can still give
        // another.
        table.Until(() => !PlayTable.View.bombModeActive && !PlayTable.View.inputBlocked);

        SolveBoosterPair();
        // No tiles are left now, so this cancel must be refused and the bomb stays in hand.
        LevelBottomPanelView.instance!.CancelButtonPressed();
        table.Wait(1);
        Assert.True(PlayTable.View.bombModeActive, "Nothing else can wake it.");
        LevelBottomPanelView.instance!.ActivateButtonPressed();
        Assert.True(HeadlessHost.Run(table.World, () => level.finished, 60));
        Assert.Equal(Level.FinishReason.Success, level.finishReason);

        // Waits for two free booster tiles, selects both and returns when their bomb can be aimed.
        void SolveBoosterPair()
        {
            table.Until(() => level.accessibleTiles.OfType<BreakerBoosterTile>().Count() == 2 && !PlayTable.View.inputBlocked);
            // Copied first, because selecting the second tile completes the pair and can change
            // accessibleTiles during the loop.
            foreach (BreakerBoosterTile tile in level.accessibleTiles.OfType<BreakerBoosterTile>().ToArray()) tile.FlipSelected();
            table.Until(() => PlayTable.View is { bombModeActive: true, inputBlocked: false });
        }
    }

    [Fact]
    public void Sleepers_that_no_bomb_has_woken_get_one_once_the_board_is_empty()
    {
        using var table = new PlayTable(133);
        table.Until(() => !PlayTable.View.inputBlocked);
        Level level = PlayTable.View.level!;
        // The tiles vanish without any bomb, so the sleepers are still asleep when the board is
        // empty.
        foreach (Tile tile in level.remainingTiles.ToArray()) tile.removed = true;
        level.TilesSolved(Level.MoveReason.SolvePair);
        // The level can only finish after a bomb has come for the sleepers, and Sit sees to its
        // throwing.
        table.Sit();
        table.Until(() => level.finished);
        Assert.Equal(Level.FinishReason.Success, level.finishReason);
    }

    [Fact]
    public void A_double_tap_takes_one_tile_and_leaves_what_lay_beneath()
    {
        using var table = new PlayTable(3);
        // Six tiles with one icon: four in the middle layer and two on top, each lying over an
        // outer tile of the middle one.
        table.Play(new("Lab", 1, """
            {
              "iconsCount": 1,
              "layers": [{ "rows": ["_"] }, { "rows": ["s _ s _ s _ s"] }, { "rows": ["s _ _ _ _ _ s"] }],
              "goals": [{ "name": "tiles", "requiredCount": -1 }]
            }
            """));
        Level level = PlayTable.View.level!;
        foreach (Tile tile in level.layers[2].allTiles.ToArray())
        {
            // Taken once per tile, so the later taps go to the same spot although the tile may
            // have left by then.
            Vector2 middle = Camera.Main(table.World)!.ToScreen(PlayTable.View.FindTileView(tile)!.Transform.Position);
            // The first one just misses it.
            foreach (float away in new[] { 85, 50, 50 })
            {
                // Moves the tap sideways, away from the middle of the screen: a tile on the left
                // is tapped left of its middle, one on the right to its right.
                Vector2 place = middle + new Vector2(MathF.CopySign(away, middle.X - Screen.Width / 2), 0);
                table.World.Input.Release(table.World.Input.Press(place, FingerSource.Mouse));
                table.Wait(.15f);
            }
            // With the .15 of the last tap this makes .35 seconds, which sets the taps on the next
            // tile apart from these.
            table.Wait(.2f);
        }
        // Only the two upper tiles are gone, 6 - 2 = 4, and no tile beneath them was selected by a
        // surplus tap.
        Assert.Equal((4, null), (level.remainingTiles.Count, level.selectedTile));
    }

    [Fact]
    public void A_double_tap_neither_throws_a_helper_unaimed_nor_takes_another_for_the_one_put_away()
    {
        using var table = new PlayTable(3);
        table.Until(() => PlayTable.View is { levelRunning: true, inputBlocked: false });
        LevelPowerUpButtonView joker = table.World.FindAll<LevelPowerUpButtonView>().Single(view => view.type == PowerUp.Type.Joker);
        DoubleTap(joker.button);
        // The second tap falls on whatever the panel shows there once aiming has begun. The
        // counter and bomb mode prove that it did not throw the joker.
        Assert.Equal(("3", true), (joker.counter.Text, PlayTable.View.bombModeActive));
        // Likewise here the second tap meets the stock again and must not start another helper.
        DoubleTap(LevelBottomPanelView.instance!.cancelButton);
        Assert.False(PlayTable.View.bombModeActive);

        void DoubleTap(Bottone button)
        {
            // Worked out before the first tap, so both land on the same place even when the panel
            // changes in between.
            Vector2 place = button.Get<UiBox>()!.ToScreen(default);
            for (int i = 0; i < 2; i++)
            {
                table.World.Input.Release(table.World.Input.Press(place, FingerSource.Mouse));
                table.Wait(.45f);
            }
        }
    }

    [Fact]
    public void Who_leaves_while_aiming_finds_all_helpers_again()
    {
        using var table = new PlayTable(3);
        StartAiming();
        // Leaves in the middle of aiming, without cancelling or throwing the bomb.
        PlayTable.View.GiveUp();
        PlayTable.Bridge.PlayMapLevel(3);
        table.Until(() => PlayTable.View is { level: not null, inputBlocked: false });
        // The panel must show the stock and not the aiming buttons that were visible when the
        // level was left.
        Assert.Equal((true, false), (LevelBottomPanelView.instance!.stock.IsActive, LevelBottomPanelView.instance.aiming.IsActive));
        // Aiming a second time shows that the controller kept nothing from the abandoned bomb that
        // would stop it.
        StartAiming();

        void StartAiming()
        {
            BombController bombs = ControllerSingletons.Instance<BombController>();
            bombs.SpawnBombDedicated(Booster.FindByName(BoosterName.Hammer)!, PowerUp.FindByType(PowerUp.Type.Hammer));
            table.Until(() => bombs.currentBombTarget is not null && PlayTable.View is { bombModeActive: true, inputBlocked: false });
        }
    }

    [Fact]
    public void A_bomb_cannot_be_put_away_before_it_is_there()
    {
        using var table = new PlayTable(3);
        // The using covers only the spawn, so this block is already lifted when Cancel is pressed,
        // and no world time has passed for the bomb to arrive.
        using (PlayTable.View.BlockInput())
            ControllerSingletons.Instance<BombController>().SpawnBombDedicated(Booster.FindByName(BoosterName.Hammer)!, PowerUp.FindByType(PowerUp.Type.Hammer));
        LevelBottomPanelView.instance!.CancelButtonPressed();
        table.Wait(2);
        // The early cancel is ignored: the bomb still comes, and input is free for aiming.
        Assert.Equal((true, false), (PlayTable.View.bombModeActive, PlayTable.View.inputBlocked));
    }

    [Fact]
    public void Who_aims_sees_the_bomb_though_the_window_shrinks_and_no_hint_at_tiles_that_it_may_take()
    {
        using var table = new PlayTable(3);
        table.World.Screen.Resize(Screen.MaxHeight, 1);
        // Shows a hint first, so that the check below proves that aiming takes it away.
        PlayTable.View.ShowHint();
        BombController bombs = ControllerSingletons.Instance<BombController>();
        bombs.SpawnBombDedicated(Booster.FindByName(BoosterName.Joker)!, PowerUp.FindByType(PowerUp.Type.Joker));
        table.Until(() => PlayTable.View is { bombModeActive: true, inputBlocked: false });
        Assert.Empty(table.World.FindAll<TileHint>());

        table.World.Screen.Resize(Screen.MinHeight, 1);
        // Gives the view a moment to adapt to the new height before the bomb's place is measured.
        table.Wait(.1f);
        Assert.InRange(Camera.Main(table.World)!.ToScreen(PlayTable.View.FindTileView(bombs.bombTile)!.Transform.Position).Y, 0, Screen.MinHeight);
    }

    [Fact]
    public void A_bomb_that_is_put_away_costs_nothing()
    {
        using var table = new PlayTable(3);
        var jokers = Quillster.Mahjong.Shared.Model.PowerUps.PowerUp.FindByType("Joker");
        int amount = jokers.amount, tiles = PlayTable.View.level!.remainingTiles.Count;
        ControllerSingletons.Instance<BombController>().SpawnBombDedicated(Booster.FindByName(BoosterName.Joker)!, jokers);
        table.Until(() => PlayTable.View is { bombModeActive: true, inputBlocked: false });
        // While aiming, Escape puts the bomb away instead of opening the pause popup, and does so
        // at once, without any waiting.
        table.Escape();
        Assert.False(PlayTable.View.bombModeActive);
        Assert.False(PlayTable.View.inputBlocked);
        Assert.Equal((amount, tiles), (jokers.amount, PlayTable.View.level!.remainingTiles.Count));
    }
}
