/*
 * Tests the popups on a PlayTable: paying to play on after a lost end, the missing offer where
 * nothing can be paid, and the order in which queued popups and coroutines get their turn. A table
 * takes an optional pay callback that is given the price and answers whether the payment succeeds.
 * Popups open and close over world time, so each step is followed by a wait before the next one.
 */
using Harrowmint.NPlayers.Mahjong;
using Quillster.Mahjong.Game.View;
using Quillster.Mahjong.Main.View;

namespace Doravix.TileMatch.Tests;

public sealed class PopupTests
{
    /// <summary>
    /// Four rows of seven make 28 tiles, enough to go on playing after the first end.
    /// </summary>
    private const string Board = """
        { "iconsCount": 4, "layers": [{ "rows": ["_"] }, { "rows": ["s s s s s s s", "s s s s s s s", "s s s s s s s", "s s s s s s s"] }], "goals": [] }
        """;

    [Theory]
    [InlineData(Level.FinishReason.OutOfMoves)]
    [InlineData(Level.FinishReason.TimeOver)]
    [InlineData(Level.FinishReason.OutOfFreeTiles)]
    [InlineData(Level.FinishReason.NoMoreSolvableTiles)]
    public void A_payment_plays_on_and_a_refused_one_changes_nothing(Level.FinishReason reason)
    {
        // The callback captures this variable, so setting it later turns the same refused payment
        // into an accepted one.
        bool isRich = false;
        var prices = new List<int>();
        using var table = new PlayTable(3, pay: price =>
        {
            // Noted before the answer, so refused payments appear in the list as well.
            prices.Add(price);
            return isRich;
        });
        // Only the limit that belongs to the reason is set, to 1 move or 3 seconds. The other
        // stays 0, so that it does not end the level first.
        table.Play(new Level("Lab", 1, Board) { totalMovesCount = reason == Level.FinishReason.OutOfMoves ? 1 : 0, totalSeconds = reason == Level.FinishReason.TimeOver ? 3 : 0 });
        LevelView board = PlayTable.View;
        Level level = board.level!;
        // One faked solve uses up the single move, and for TimeOver the clock simply runs out
        // during the wait. The other reasons are triggered directly.
        if (reason == Level.FinishReason.OutOfMoves) board.FakeSolve();
        else if (reason != Level.FinishReason.TimeOver) level.TriggerFinished(reason);
        table.Until(() => PlayTable.Popups.topmostPopupView is MissingGoalsEndPopupView { panel.Interactable: true });
        var popup = (MissingGoalsEndPopupView)PlayTable.Popups.topmostPopupView!;

        popup.ButtonPayPressed();
        table.Wait(1);
        // After the refusal the popup is still open and the level still lost for the same reason.
        Assert.Equal((true, true, reason), (popup.isOpen, level.finished, level.finishReason));

        isRich = true;
        popup.payButton!.callback.onTap.Invoke();
        table.Wait(4);
        // Both attempts asked for the price of 10: the refused one and the accepted one.
        Assert.Equal([10, 10], prices);
        Assert.Equal((false, false), (level.finished, PlayTable.Popups.hasOpenPopups));
        // Each reason is answered by what was lacking: moves, seconds, a reshuffle or a bomb. The
        // seconds are a range, because the clock runs on during the wait.
        Assert.True(reason switch
        {
            Level.FinishReason.OutOfMoves => level.remainingMovesCount == OutOfMovesPopupView.MOVES_COUNT && !board.inputBlocked,
            Level.FinishReason.TimeOver => level.remainingSeconds is > 24 and < 30 && !board.inputBlocked,
            Level.FinishReason.OutOfFreeTiles => level.reshufflesCount == 1,
            _ => board.bombModeActive,
        });
    }

    [Fact]
    public void Where_nothing_is_sold_no_button_offers_it()
    {
        using var table = new PlayTable(3);
        // Without a pay callback the button is missing altogether, not just disabled, and the
        // purse refuses even a price of 1.
        Assert.All(PlayTable.Popups.popupViews.OfType<MissingGoalsEndPopupView>(), popup => Assert.Null(popup.payButton));
        Assert.False(table.World.Service<DiamondPurse>().Pay(1));
    }

    [Fact]
    public void What_waits_opens_after_the_last_popup_and_only_then_comes_the_rest()
    {
        using var table = new PlayTable(3);
        PopupManager popups = PlayTable.Popups;
        var story = new List<string>();
        // Both events come when the animation has finished, so the story tells the order in which
        // popups were really done.
        popups.OnOpenPopupFinished += popup => story.Add("+" + popup.root.Name);
        popups.OnClosePopupFinished += popup => story.Add("-" + popup.root.Name);
        PlayTable.Bridge.OpenPausePopup(PlayTable.View.level!);
        popups.QueuePopup<QuitPopupView>();
        // Queued while two popups are still to come, yet it must run after both.
        popups.QueueCoroutineAfterAllClosed(Tell());
        table.Wait(1);
        popups.ClosePopup(popups.GetPopupView<PausePopupView>().continueButton.GameObject);
        table.Wait(1);
        // Closes the quit popup, but must not drop the waiting coroutine.
        popups.CloseAllPopups();
        table.Wait(1);
        Assert.Equal(["+PausePopup", "-PausePopup", "+QuitPopup", "-QuitPopup", "end"], story);

        // An iterator: its body runs when the popup manager advances it, not when Tell is called.
        System.Collections.IEnumerator Tell()
        {
            story.Add("end");
            yield break;
        }
    }
}
