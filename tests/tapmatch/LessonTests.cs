/*
 * Plays lessons and the end of a game on a full `LevelTable`, with fingers, buttons and keys, and
 * checks what the level, the powers and the views say afterwards. A test begins a level, waits for
 * the lesson to reach the wanted point, acts, and closes the world at the end. The waits are part
 * of the test: taps that come while a lesson blocks them are expected to do nothing.
 */
using System.Collections;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.View.Powers;
using Harrowmint.Doravix.TapMatch.Tutorials;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.TapMatch.Tests;

public sealed class LessonTests
{
    [Fact]
    public void The_first_level_leads_to_the_first_triple()
    {
        LevelTable table = new LevelTable(0).Begin();
        // The lesson asks for icon 1. A tile with another icon can be reached but must not be
        // taken until the lesson is over.
        Tile other = table.Level.accessibleTiles.First(tile => tile.iconNumber != 1);
        table.Tap(other);
        Assert.False(other.removed);

        // `ToList` fixes the selection before the first tap, since taking tiles changes the level
        // that the query reads.
        foreach (Tile tile in table.Level.allTiles.Where(tile => tile.iconNumber == 1).ToList()) table.Tap(tile);
        table.Wait(2);
        table.Tap(other);

        Assert.True(other.removed);
        table.World.Close();
    }

    [Theory]
    [InlineData(5, 0)]
    [InlineData(9, 1)]
    [InlineData(12, 2)]
    public void A_new_power_is_used_once_for_free(int level, int power)
    {
        LevelTable table = new LevelTable(level).Begin();
        PowerView view = table.View.powerViews[power];
        Assert.True(view.Look.Locked.GameObject.IsActive);
        // Remembered because the lesson's use is free: the use count goes to 1 while the amount
        // stays as it was.
        int amount = view.power.amount;

        // The lesson steps in after a first tile has been taken. From then on a tap on the board
        // is ignored until the power's button is pressed.
        table.TapDifferent(1);
        table.Wait(1);
        Tile tile = table.Level.accessibleTiles[0];
        table.Tap(tile);
        Assert.False(tile.removed);
        table.Press(view.Look.Available);
        table.Wait(2);

        Assert.Equal((1, amount), (view.power.usedCount, view.power.amount));
        table.Tap(table.Level.accessibleTiles[0]);
        Assert.False(table.View.inputBlocked);
        table.World.Close();
    }

    [Fact]
    public void Three_fingers_that_take_a_whole_triple_leave_the_lesson_a_tile_to_wait_for()
    {
        LevelTable table = new LevelTable(5).Begin();
        // Three fingers take a complete triple in one go, which leaves no unmatched tile in the
        // rack. The single tile tapped afterwards gives the lesson what it needs to go on.
        table.Tap([.. table.Level.accessibleTiles.GroupBy(tile => tile.iconNumber).First(group => group.Count() >= 3).Take(3)]);
        table.Wait(1);
        table.TapDifferent(1);
        table.Wait(1);
        table.Press(table.View.powerViews[0].Look.Available);
        table.Until(() => !table.View.inputBlocked);
        Assert.Equal(1, table.View.powerViews[0].power.usedCount);
        table.World.Close();
    }

    [Fact]
    public void A_full_rack_can_go_on_or_give_up()
    {
        LevelTable table = new LevelTable(300).Begin();
        Fill(table);
        var lesson = table.World.FindAll<FirstTimeLoseTutorialView>().Single();
        lesson.ButtonContinuePressed();
        // Going on frees one of the seven places, hence six entries.
        table.Until(() => table.Level is { finished: false, stack.entries.Count: 6 });
        Assert.Equal(1, table.Level.continuedCount);

        table.World.Strike(Key.S);
        // The lesson on losing belongs to the first time; now the game over view appears. The
        // short wait of .1 seconds puts the next key press inside the time in which the view
        // ignores it.
        Fill(table, then: .1f);
        Assert.True(table.Game.gameOver.GameObject.IsActive);
        // A quick touch was still meant for a tile; later, keys begin at the way on.
        table.World.Strike(Key.Space);
        table.Wait(.7f);
        Assert.True(table.Game.gameOver.GameObject.IsActive);
        table.World.Strike(Key.Space);
        table.Until(() => table.Level is { finished: false, stack.entries.Count: 6 });

        Fill(table);
        table.Game.gameOver.ClosePressed();
        table.Until(() => table.Match.outcome == GameFinishedState.SINGLE_LOSE);
        // Giving up counts as a loss and leaves the player on the same level.
        Assert.Equal(300, TapMatchUser.instance.currentLevelNumberUncapped);
        table.World.Close();
    }

    [Fact]
    public void A_tap_that_leads_on_takes_no_tile()
    {
        LevelTable table = new LevelTable(20).Begin();
        var lessons = table.World.FindAll<TutorialsView>().Single();
        Tile tile = table.Level.accessibleTiles[0];
        bool hasGoneOn = false;
        // The wait has to be running before the press, as it is the wait that swallows it: the
        // routine goes on, but the power remains unused.
        lessons.Run(WaitCo());
        table.Press(table.View.powerViews[2].Look.Available);
        Assert.Equal((true, 0), (hasGoneOn, table.View.powerViews[2].power.usedCount));

        hasGoneOn = false;
        lessons.Run(WaitCo());
        table.Tap(tile);
        Assert.Equal((true, false), (hasGoneOn, tile.removed));
        // No wait is running any more, so the same tile can now be taken.
        table.Tap(tile);
        Assert.True(tile.removed);
        table.World.Close();

        IEnumerator WaitCo()
        {
            yield return lessons.TapToContinueCo();
            hasGoneOn = true;
        }
    }

    /// <summary>
    /// Fills the rack without a match, as the icons differ from those already there. With six
    /// unmatched tiles it takes 7 - 6 = 1 more. `then` is how long to wait after the level has
    /// ended.
    /// </summary>
    private static void Fill(LevelTable table, float then = 1)
    {
        table.Wait(1);
        table.TapDifferent(LevelStack.SIZE - table.Level.stack.unmatchedCount);
        table.Until(() => table.Level.finished);
        table.Wait(then);
    }
}
