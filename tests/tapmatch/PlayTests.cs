/*
 * Plays matches through LevelTable, which joins the model, the view and a simulated world whose
 * time moves when a test waits. Tests tap tiles or press screen positions, let time pass with Wait
 * or Until, then compare the model with what the view shows. Several of them turn on timing: a
 * tap, a resize or a second finger comes while tiles are still moving.
 */
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.View;
using Harrowmint.Shared.NPlayers;

namespace Doravix.Games.TapMatch.Tests;

public sealed class PlayTests
{
    /// <summary>Taps follow each other faster than tiles fly; not one may be lost.</summary>
    [Fact]
    public void Fifty_levels_of_all_chapters_can_be_played_to_the_end() => Parallel.For(0, 50, i =>
    {
        // The fifty runs take levels 3, 13, 23 and so on up to 493. They run in parallel, so
        // TapMatchUser.instance has to yield the user of the run that asks.
        int number = 3 + i * 10;
        LevelTable table = new LevelTable(number, seed: i).Begin();
        foreach (Tile tile in table.Solution)
        {
            table.Tap(tile);
            // No time passes between tap and check, so the model must take the tile at once,
            // whatever the view is still animating.
            Assert.True(tile.removed, $"Level {number}: {tile} was tapped in vain");
        }
        table.Until(() => table.Match.outcome is not null);
        Assert.Equal((GameFinishedState.SINGLE_WIN, number + 1), (table.Match.outcome!.Value, TapMatchUser.instance.currentLevelNumberUncapped));
        table.World.Close();
    });

    [Fact]
    public void A_tall_board_keeps_to_its_field_above_a_banner()
    {
        LevelTable table = new LevelTable(9, ads: new Cards(0) { Banner = 200 }).Begin();
        // The last layer is still on its way.
        table.Wait(1);
        (LevelView view, UiBox field) = (table.View, table.View.Anchor);
        (float low, float high) = (field.ToScreen(field.Area.Min).Y, field.ToScreen(field.Area.Max).Y);
        // The tile's upper and lower edges lie half a unit from its centre; both are compared in
        // screen units, with one unit of tolerance.
        foreach (Tile tile in table.Level.allTiles)
            foreach (float edge in new[] { -.5f, .5f })
                Assert.InRange(view.Eye.ToScreen(view.FindTileView(tile)!.Transform.ToWorld(new(0, edge, 0))).Y, low - 1, high + 1);
    }

    [Fact]
    public void A_tile_that_closes_the_gap_in_the_rack_reaches_its_slot_though_the_window_changes_meanwhile()
    {
        LevelTable table = new LevelTable(3).Begin();
        // First throws if no icon has three free tiles, so this level must offer such a group from
        // the start.
        Tile[] triple = [.. table.Level.accessibleTiles.GroupBy(tile => tile.iconNumber).First(group => group.Count() > 2).Take(3)];
        table.Tap(triple[0]);
        table.TapDifferent(1);
        table.Tap(triple[1..]);
        // The triple has left the stack and the odd tile remains, now on its way to slot 0. The
        // resize shortly afterwards moves the slot itself, so a target fixed at the start of the
        // flight would be missed.
        table.Until(() => table.Level.stack.entries.Count == 1);
        table.Wait(.05f);
        table.World.Screen.Resize(Screen.MinHeight, 1);
        table.Wait(1);
        LevelStackView rack = table.View.levelStackController.levelStackView;
        Assert.Equal(0, Vector3.Distance(rack.GetSlotPosition(0), rack.GetTileView(table.Level.stack.entries[0].tile)!.Transform.Position), .01f);
        table.World.Close();
    }

    [Fact]
    public void A_double_tap_takes_one_tile_and_not_the_one_that_lay_beneath()
    {
        LevelTable table = new LevelTable(241).Begin();
        int left = table.Level.allTiles.Count;
        // The screen point is worked out once, so later taps hit the same spot even after the tile
        // there has gone.
        Vector2 place = table.View.Eye.ToScreen(table.View.contentChild.Transform.ToWorld(table.View.FindTileView(table.Level.accessibleTiles[0])!.targetPosition));

        Tap();
        Tap();
        Assert.Equal(left - 1, table.Level.allTiles.Count);

        // The second tap came .15 after the first and was ignored; this pause makes the third a
        // tap of its own, which may take the tile beneath.
        table.Wait(.3f);
        Tap();
        Assert.Equal(left - 2, table.Level.allTiles.Count);
        table.World.Close();

        void Tap()
        {
            table.World.Input.Release(table.World.Input.Press(place, FingerSource.Mouse));
            table.Wait(.15f);
        }
    }

    [Fact]
    public void Of_two_fingers_lifted_at_once_only_one_finds_the_last_slot()
    {
        LevelTable table = new LevelTable(300).Begin();
        table.TapDifferent(LevelStack.SIZE - 1);
        // Icons that the stack does not hold cannot complete a triple, so neither tile can make
        // room for the other.
        Tile[] tiles = [.. table.Level.accessibleTiles.Where(tile => table.Level.stack.tiles.All(other => other.iconNumber != tile.iconNumber)).Take(2)];
        int left = table.Level.allTiles.Count;

        table.Tap(tiles);

        Assert.Equal((LevelStack.SIZE, left - 1), (table.Level.stack.entries.Count, table.Level.allTiles.Count));
        table.World.Close();
    }
}
