/*
 * Checks the geometry of the board: which tiles are free, covered or allowed at a position, and
 * how they fall. Board.Create takes one string per layer, starting at layer 1, and a tile is two
 * units wide and high, so cell 1 begins at x 2. Two digits before a token shift it by half a tile
 * in x and y. Changing removed makes the flags stale, so Validate has to run before they are read
 * again.
 */
namespace Doravix.TileMatch.Tests;

public sealed class FreeTileTests : ModelTest
{
    [Theory]
    [InlineData("s s s", "", 0, true, "one side is open at the end of a row")]
    [InlineData("s s s", "", 1, false, "neighbours on both sides block")]
    [InlineData("s s _", "", 1, true, "a gap opens a side")]
    [InlineData("s s 01s", "", 1, false, "a neighbour half a tile lower still blocks")]
    [InlineData("s _ _", "11s", 0, false, "a tile over one cell covers")]
    [InlineData("s s _", "_ s", 0, true, "a tile on top of the neighbour does not matter")]
    public void A_tile_is_free_when_nothing_covers_it_and_a_side_is_open(string row, string above, int column, bool free, string why)
    {
        // Without a second string the board gets no layer above at all.
        Level level = above == "" ? Board.Create(row) : Board.Create(row, above);

        Assert.True(level.At(column, 0).isAccessible == free, why);
    }

    [Fact]
    public void Only_a_whole_cover_counts_as_fully_covered()
    {
        // The shifted tile starts at x 3 and covers only half of the tile at x 2 to 3, which is
        // therefore neither fully covered nor fully visible.
        Level level = Board.Create("s s", "s 10s");

        Assert.True(level.At(0, 0).isFullyCovered);
        Assert.False(level.At(1, 0).isFullyCovered);
        Assert.False(level.At(1, 0).isFullyVisible);
    }

    [Fact]
    public void Ghost_and_removed_tiles_neither_block_nor_cover()
    {
        Level level = Board.Create("s s s", "_ s");
        level.At(1, 0, 2).removed = true;
        level.At(0, 0).removed = true;
        // Setting layer places the tile, so it comes last; the ghost keeps the default position
        // 0/0 and spans 0 to 1 both ways. The last argument of IsAreaEmpty decides whether ghosts
        // count.
        var ghost = new GhostTile { level = level, name = "ghost", layer = level.layers[2] };
        level.Validate();

        Assert.True(level.At(1, 0).isAccessible);
        Assert.True(level.layers[2].IsAreaEmpty(0, 0, 2, 2, false));
        Assert.False(level.layers[2].IsAreaEmpty(0, 0, 2, 2, true));
        Assert.Same(ghost, level.layers[2].GetTileAtPosition(1, 1));
    }

    [Fact]
    public void Flags_cannot_be_read_while_the_board_awaits_validation()
    {
        Level level = Board.Create("s s", "s");
        Tile covered = level.At(0, 0);

        level.At(0, 0, 2).removed = true;
        Assert.Throws<InvalidOperationException>(() => covered.isAccessible);
        level.Validate();
        Assert.True(covered.isAccessible);
    }

    /// <summary>
    /// The outermost values accepted here are -3, x 18 and y 20; one step beyond, at x -4, x 19 or
    /// y 21, is refused.
    /// </summary>
    [Theory]
    [InlineData(-3, -3, true)]
    [InlineData(18, 20, true)]
    [InlineData(19, 0, false)]
    [InlineData(0, 21, false)]
    [InlineData(-4, 0, false)]
    public void Tiles_may_hang_over_the_board_only_so_far(int x, int y, bool allowed)
    {
        Level level = Board.Create("_");
        var tile = new StandardTile { level = level, name = "tile", x = x, y = y };

        Exception? error = Record.Exception(() => tile.layer = level.layers[1]);

        Assert.Equal(allowed ? null : $"Invalid tile position: layer:1  x:{x}  y:{y}", error?.Message);
    }

    [Fact]
    public void A_refused_tile_leaves_no_trace_on_the_layer()
    {
        Level level = Board.Create("_ s");
        // A tile at x 1 reaches over x 2, where the existing tile begins.
        var tile = new StandardTile { level = level, name = "new", x = 1, y = 0 };

        Assert.Throws<InvalidOperationException>(() => tile.layer = level.layers[1]);

        Assert.Null(tile.layer);
        Assert.Null(level.layers[1].GetTileAtPosition(1, 0));
        Assert.Equal("s_L1_Y0_X2", level.At(1, 0).name);
    }

    [Fact]
    public void Tiles_fall_through_gaps_but_never_onto_the_floor()
    {
        Level level = Board.Create("s _ s", "_ _ s", "s s s", "_ 10s");

        level.FallDown();

        // In layer 3 the left tile drops to 2, the middle one through two gaps to 1, and the right
        // one stays. The shifted tile rests on the right one and stays at 4.
        Assert.Equal([1, 1, 2, 2, 1, 3, 4], level.allTiles.Select(tile => tile.layer!.index));
    }
}
