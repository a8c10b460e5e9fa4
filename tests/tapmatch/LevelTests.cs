/*
 * Checks the rules of the board model: which tiles are free or covered, how a tile returns to its
 * place, how a match ends and where a tile may stand. Boards come from TestLevels.Load, one text
 * per layer from the bottom up, or are put together by hand. A test that changes a tile directly
 * calls Validate before it relies on accessibility again.
 */
using Harrowmint.Doravix.TapMatch.Levels.Model;

namespace Doravix.Games.TapMatch.Tests;

public class LevelTests
{
    /// <summary>
    /// A tile fills 2 by 2 cells, and the digits shift it by cells. 22t over 11t shares one cell of
    /// four, so the lower tile is neither free nor covered; 20t starts two cells further right and
    /// misses it. With 10t and then t above, the half cover of the nearer layer must not hide the
    /// full cover of the next.
    /// </summary>
    [Theory]
    [InlineData("t", new[] { "_" }, true, false)]
    [InlineData("t", new[] { "t" }, false, true)]
    [InlineData("t", new[] { "10t" }, false, false)]
    [InlineData("11t", new[] { "22t" }, false, false)]
    [InlineData("t", new[] { "20t" }, true, false)]
    [InlineData("10t", new[] { "t t" }, false, true)]
    [InlineData("t", new[] { "10t", "t" }, false, true)]
    [InlineData("t", new[] { "20t", "10t" }, false, false)]
    public void A_tile_is_free_when_nothing_above_overlaps_it(string tile, string[] above, bool free, bool covered)
    {
        var level = TestLevels.Load([tile, .. above]);

        var lowest = level.layers[0].allTiles.Single();

        Assert.Equal((free, covered), (lowest.isAccessible, lowest.isFullyCovered));
    }

    [Fact]
    public void Removed_tiles_cover_nothing()
    {
        var level = TestLevels.Load("t", "t");

        level.Find("Tile_L1_Y20_X0").removed = true;
        level.Validate(false);

        Assert.Equal([level.Find("Tile_L0_Y20_X0")], level.accessibleTiles);
    }

    [Fact]
    public void Reading_accessibility_after_a_change_needs_validation()
    {
        var level = TestLevels.Load("t", "t", "t");
        var tiles = level.layers.Select(layer => layer.allTiles.Single()).ToArray();
        var updates = 0;
        tiles[1].OnUpdated += () => updates++;

        tiles[2].removed = true;

        // The top tile's change invalidates its own layer, and the tile below refuses as well,
        // because its answer depends on the layer above.
        Assert.Equal("next layer is invalid!", Assert.Throws<InvalidOperationException>(() => tiles[1].isAccessible).Message);
        Assert.Equal("layer is invalid!", Assert.Throws<InvalidOperationException>(() => tiles[2].isAccessible).Message);
        level.Validate(false);
        Assert.True(tiles[1].isAccessible);
        Assert.Equal(1, updates);
    }

    [Fact]
    public void A_tile_put_back_covers_its_old_neighbours()
    {
        var level = TestLevels.Load("t", "10t");
        var upper = level.Find("Tile_L1_Y20_X1");
        level.Tap(upper);

        var entry = level.stack.RemoveLastEntry()!;
        entry.tile.PutBack(entry.originalLayerIndex);

        Assert.Equal([upper], level.accessibleTiles);
        Assert.Equal(2, level.remainingTiles.Count);
    }

    [Fact]
    public void An_empty_board_wins_even_with_a_full_stack()
    {
        Level level = new();
        List<Level.FinishReason> reasons = [];
        level.OnFinished += finished => reasons.Add(finished.finishReason);
        Tile left = new(level) { name = "left" };
        // The icons all differ, so no triple is solved and the stack stays full.
        for (var icon = 1; icon <= LevelStack.SIZE; icon++)
            level.stack.AddTileAndSolve(new(level) { iconNumber = icon }, 0, false);

        level.allTiles.Add(left);
        level.Validate(false);
        level.CheckFinished();
        level.CheckFinished();
        // The repeated check reported nothing new; Continue opens the match for a second verdict,
        // and then the empty board outweighs the full stack.
        level.Continue();
        level.allTiles.Clear();
        level.Validate(false);
        level.CheckFinished();

        Assert.Equal([Level.FinishReason.StackIsFull, Level.FinishReason.Success], reasons);
        Assert.Equal(1, level.continuedCount);
    }

    /// <summary>
    /// The accepted edges and their refused neighbours put x between -3 and 22. In the last row the
    /// new tile spans cells 11-12 by 9-10 and meets the old one at 11/10, the cell that the message
    /// names.
    /// </summary>
    [Theory]
    [InlineData(22, 26, null)]
    [InlineData(-3, -3, null)]
    [InlineData(23, 0, "Invalid tile position: layer:0  x:23  y:0")]
    [InlineData(0, 27, "Invalid tile position: layer:0  x:0  y:27")]
    [InlineData(-4, 0, "Invalid tile position: layer:0  x:-4  y:0")]
    [InlineData(11, 9, "Layer 0 already has a tile at 11/10: old (new wants to go there)")]
    public void A_tile_needs_a_free_place_on_the_grid(int x, int y, string? error)
    {
        Level level = new();
        var layer = level.GetFirstEmptyLayer();
        // Initialisers run in written order: x and y must be set before layer, whose assignment
        // claims the cells.
        Tile old = new(level) { name = "old", x = 10, y = 10, layer = layer };
        Tile tile = new(level) { name = "new", x = x, y = y };

        var exception = Record.Exception(() => tile.layer = layer);

        Assert.Equal(error, exception?.Message);
        Assert.Equal(error == null, layer.GetTilesInArea(x, y, 2, 2).Contains(tile));
        Assert.Same(old, layer.GetTileAtPosition(10, 10));
    }
}
