/*
 * Checks what touching tiles does to the selection, the counts and the events, and how tiles are
 * replaced or found solvable. FlipSelected drives the touches: the first selects a tile, and the
 * next solves a pair, moves the selection or clears it. Handlers are attached through
 * LevelEvents.instance or on the tiles themselves. Since ModelTest gives a test its own host, they
 * do not carry over to another.
 */
namespace Doravix.TileMatch.Tests;

public sealed class PairSolveTests : ModelTest
{
    [Fact]
    public void A_matching_touch_solves_both_tiles_and_reports_in_order()
    {
        Level level = Board.Create("s1 _ s1 _ s2 _ s2");
        Tile first = level.At(0, 0);
        Tile second = level.At(2, 0);
        // Selected before the handlers are attached, so the trace holds only what the second touch
        // causes.
        first.FlipSelected();

        var trace = new List<string>();
        LevelEvents events = LevelEvents.instance;
        events.OnSelectedTileChanged += (_, tile) => trace.Add($"selected {tile?.name ?? "none"}");
        events.OnTilesSolved += _ => trace.Add("tiles solved");
        events.OnMove += (_, reason) => trace.Add($"move {reason}");
        first.OnSolved += causer => trace.Add($"first solved by {causer.name}");
        second.OnSolved += causer => trace.Add($"second solved by {causer.name}");
        second.FlipSelected();

        Assert.Equal(
            ["selected none", $"first solved by {second.name}", $"second solved by {second.name}", "tiles solved", "move SolvePair"], trace);
        Assert.Equal([first, second], level.removedTiles);
        // One move solves two of the four tiles, which leaves 2 for the goal.
        Assert.Equal((1, 2, 2), (level.movesCount, level.solvedTilesCount, level.goals[0].remainingCount));
    }

    [Fact]
    public void A_touch_that_does_not_match_moves_the_selection_and_a_second_one_clears_it()
    {
        Level level = Board.Create("s1 _ s2");

        level.At(0, 0).FlipSelected();
        level.At(2, 0).FlipSelected();
        Assert.Same(level.At(2, 0), level.selectedTile);

        level.At(2, 0).FlipSelected();
        Assert.Null(level.selectedTile);
        // Changing or clearing the selection costs no move.
        Assert.Equal(0, level.movesCount);
    }

    [Fact]
    public void A_selected_tile_is_dropped_when_another_lands_on_it()
    {
        // The empty second string only makes sure that layer 2 exists.
        Level level = Board.Create("s1 _ s2 s2", "_");
        Tile selected = level.At(0, 0);
        selected.FlipSelected();

        // Without x and y the tile lands at 0/0, right on top of the selected one.
        _ = new StandardTile { level = level, name = "spawned", layer = level.layers[2] };
        // Nothing was solved; the call runs the follow-up that drops a selection no longer free.
        level.TilesSolved(Level.MoveReason.NoMove);

        Assert.Null(level.selectedTile);
    }

    [Fact]
    public void Replacing_a_tile_keeps_its_place_in_the_level_and_silences_it()
    {
        Level level = Board.Create("s1 s2 s3");
        Tile old = level.At(1, 0);
        int updates = 0;
        old.OnUpdated += () => updates++;
        var replaced = new List<(Tile, Tile)>();
        LevelEvents.instance.OnTileReplaced += (_, oldTile, newTile) => replaced.Add((oldTile, newTile));

        var wildcard = new WildcardTile();
        new TileReplacer(old, wildcard).Replace(true);
        // The handler was attached to the old tile, which must stay silent once it is replaced.
        old.TriggerUpdated();

        Assert.Equal(0, updates);
        Assert.Equal([(old, wildcard)], replaced);
        Assert.Same(wildcard, level.allTiles.ElementAt(1));
        // Cell 1 lies at x 2, and the new name is the old one with an underscore added.
        Assert.Equal((old.name + "_", 2, 0), (wildcard.name, wildcard.x, wildcard.y));
        Assert.Null(old.layer);
    }

    [Fact]
    public void Only_tiles_with_a_free_partner_are_solvable()
    {
        // The s1 on the right lies under s4, which leaves the free s1 on the left without a
        // partner. The s3 is blocked from both sides, so only the two s2 remain.
        Level level = Board.Create("s1 _ s2 _ s2 s3 s1", "_ _ _ _ _ _ s4");

        Assert.Equal([level.At(2, 0), level.At(4, 0)], level.solvableTiles);
        Assert.Equal(1, level.accessiblePairsCount);
    }
}
