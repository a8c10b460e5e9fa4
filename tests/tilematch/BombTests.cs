/*
 * Checks which tiles a bomb picks for a given aim, and what ghosts, floor tiles and rain do to the
 * board. Boards are drawn with Board.Create, where playing layers count from 1 and a slot is two
 * cells wide. Aim builds a bomb from its kind and asks it for a BombTarget, which holds the
 * affected tiles, their counts and a rating. No bomb explodes here; the tests look at the choice.
 */
namespace Doravix.TileMatch.Tests;

public sealed class BombTests : ModelTest
{
    /// <summary>
    /// Seven columns by five rows without a gap. The centre, slot 3/2, has an icon of its own.
    /// </summary>
    private const string FULL_BOARD = "s1 s1 s1 s1 s1 s1 s1/s1 s1 s1 s1 s1 s1 s1/s1 s1 s1 s2 s1 s1 s1/s1 s1 s1 s1 s1 s1 s1/s1 s1 s1 s1 s1 s1 s1";

    [Theory]
    [InlineData("Horizontal", 5, ". . . . . . ./. . . . . . ./. x x x x x ./. . . . . . ./. . . . . . .")]
    [InlineData("Vertical", 5, ". . . x . . ./. . . x . . ./. . . x . . ./. . . x . . ./. . . x . . .")]
    [InlineData("Switch", 5, ". . . . . . ./. . . x . . ./. . x x x . ./. . . x . . ./. . . . . . .")]
    [InlineData("Time", 5, ". . . . . . ./. . . x . . ./. . x x x . ./. . . x . . ./. . . . . . .")]
    [InlineData("Joker", 1, ". . . . . . ./. . . . . . ./. . . x . . ./. . . . . . ./. . . . . . .")]
    public void A_bomb_takes_the_tiles_of_its_area_nearest_to_the_aim(string kind, int count, string expected)
    {
        Level level = Board.Create(FULL_BOARD);

        BombTarget target = Aim(level, kind, 3, 2);

        Assert.Equal((true, count), (target.isAffecting, target.affectedTiles.Count));
        Assert.Equal(expected, Draw(level, target.affectedTiles));
        // Aiming again must give the same tiles in the same order, so the choice may not depend on
        // chance.
        Assert.Equal(target.affectedTiles, Aim(level, kind, 3, 2).affectedTiles);
    }

    [Fact]
    public void Bombs_leave_alone_what_they_cannot_act_on()
    {
        Level level = Board.Create("s1 s2 s3 _ s1 s3 s1");
        level.At(0, 0).AddAddOn<FogAddOn>();
        level.At(2, 0).AddAddOn<TimeAddOn>();

        // The fogged tile and the one that already carries time drop out, which leaves the middle
        // one. Horizontal below hits all three, and Switch refuses just the fogged one.
        Assert.Equal([level.At(1, 0)], Aim(level, "Time", 1, 0).affectedTiles);
        Assert.Equal(2, Aim(level, "Moves", 1, 0).affectedTiles.Count);
        Assert.Equal(3, Aim(level, "Horizontal", 1, 0).affectedTiles.Intersect([level.At(0, 0), level.At(1, 0), level.At(2, 0)]).Count());
        Assert.Equal([level.At(1, 0), level.At(2, 0)], Aim(level, "Switch", 1, 0).affectedTiles.OrderBy(tile => tile.x));
    }

    [Fact]
    public void The_hammer_also_aims_at_free_locks_and_blockers_but_not_at_covered_tiles()
    {
        Level level = Board.Create("l _ s1 s2 s3 _ n", "_ _ s4");

        Tile[] targets = [.. Bomb(level, "Hammer").bombTargetTiles];

        Assert.Equal(["LockTile", "StandardTile", "MultiBlockingTile", "StandardTile"], targets.Select(tile => tile.GetType().Name));
        // Of the plain tiles on the lower layer one is left: s1 lies under s4, and s2 is hemmed in
        // by its neighbours. The other StandardTile is s4 itself.
        Assert.Equal(1, targets.Count(tile => tile.layer!.index == 1 && tile is StandardTile));
    }

    [Fact]
    public void The_breaker_gives_its_solves_to_blockers_before_plain_tiles()
    {
        Level level = Board.Create("s1 i1 s2 _ M3 _ s4 s5");

        BombTarget target = Aim(level, "Breaker", 0, 0);

        Assert.True(target.isAffecting);
        // affectedCounts runs parallel to affectedTiles. Two solves go to the ice and two to the
        // multi tile, so the plain tiles get none, although s1 lies right at the aim.
        Assert.Equal([("IceTile", 2), ("Multi3Tile", 2)], target.affectedTiles.Select(tile => tile.GetType().Name).Zip(target.affectedCounts));
        Assert.True(target.rating > Aim(level, "Breaker", 6, 0).rating);
    }

    /// <summary>
    /// Four of the six tiles are hit on the first board. The second has three, so one is spared to
    /// keep the number even.
    /// </summary>
    [Theory]
    [InlineData("s1 s2 s3 _ s4 s5 s6", 4)]
    [InlineData("s1 s2 _ s3 _", 2)]
    public void The_breaker_leaves_an_even_number_of_tiles(string board, int hits) =>
        Assert.Equal(hits, Aim(Board.Create(board), "Breaker", 0, 0).affectedTiles.Count);

    [Fact]
    public void Ghosts_stand_in_for_missing_tiles_until_the_highlight_ends()
    {
        Level level = Board.Create("_ _ s1 s1");
        BombTarget target = Aim(level, "Horizontal", 2, 0);

        target.bombTile.CreateGhostTiles(target);

        // The bomb reaches five places and two hold tiles, which leaves three for ghosts. Ghosts
        // must not count as neighbours, or they would close the free sides of the real tiles.
        Assert.Equal(3, target.ghostTiles.Count);
        Assert.All(target.ghostTiles, ghost => Assert.Equal(0, ghost.y));
        Assert.All(level.remainingTiles, tile => Assert.True(tile.isAccessible));
    }

    [Fact]
    public void A_tile_may_fall_where_a_ghost_stands()
    {
        Level level = Board.Create("s1 _ s2", "10s3");
        // The falling tile is shifted by one cell and covers x 1 to 2, so looking at slot 1 (x 2)
        // finds its right half.
        Tile falling = level.At(1, 0, 2);
        BombTarget target = Aim(level, "Horizontal", 2, 0);
        target.bombTile.CreateGhostTiles(target);
        Assert.Contains(target.ghostTiles, ghost => ghost.x == 2);

        // This takes away the falling tile's support. It then drops to cells 1 to 2 of layer 1,
        // the second of which belongs to the ghost at x 2.
        level.At(0, 0).removed = true;
        level.TilesSolved(Level.MoveReason.NoMove);

        Assert.Equal(1, falling.layer!.index);
    }

    [Theory]
    [InlineData("Time", typeof(TimeAddOn))]
    [InlineData("Fixer", typeof(FixerAddOn))]
    [InlineData("Moves", typeof(MoveAddOn))]
    public void Bombs_that_hand_something_out_only_take_tiles_that_can_carry_it(string kind, Type addOn)
    {
        // The floor tile lies open and is blocked, so bombs can see it.
        Level level = Board.Create("k1 C2 m3 s4/_ s5 s6");
        level.allTiles.Add(new FloorTile { level = level, name = "floor", y = 2, layer = level.layers[0] });
        // Board.Create validated the level before the floor tile was added, so it has to be done
        // again.
        level.Validate();

        for (int column = 0; column < 4; column++)
        {
            List<Tile> tiles = Aim(level, kind, column, 0).affectedTiles;
            Assert.NotEmpty(tiles);
            // The factory call is the check itself: an exception for a tile that cannot carry the
            // add-on fails the test.
            Assert.All(tiles, tile => AddOnFactory.NewInstance(addOn.Name, tile));
        }
    }

    [Fact]
    public void Floor_tiles_that_moved_away_are_no_targets()
    {
        Level level = Board.Create("s1 _ s2");
        FloorTile floor = new LevelFloorTilesSpawner(level).SpawnOrReuseOne()!;
        Assert.Contains(floor, Aim(level, "Breaker", 0, 0).affectedTiles);

        new LevelFloorTilesSpawner(level).RespawnAll(out List<FloorTile> old, out List<FloorTile?> moved);

        Assert.Equal([floor], old);
        // The bomb must find exactly the respawned floor tiles; the old one may no longer turn up
        // through the grid.
        Assert.Equal(moved, Aim(level, "Breaker", 0, 0).affectedTiles.OfType<FloorTile>());
    }

    [Fact]
    public void Rain_adds_an_even_number_of_tiles_on_top_of_others()
    {
        Level level = Board.Create("s1 s1 s1/s1 s1 s1/s1 s1 s1");
        var rain = (RainBombTile)Bomb(level, "Rain");
        level.iconsCount = 6;

        // GenerateTiles takes cells, not slots: 2/2 is the middle tile of the nine.
        List<Tile> middle = rain.GenerateTiles(2, 2, 8, false);
        Assert.Equal(8, middle.Count);
        Assert.All(middle, tile => Assert.Equal(2, tile.layer!.index));

        // In the corner three places are covered.
        Assert.Equal(2, rain.GenerateTiles(0, 0, 8, true).Count);
    }

    private static BombTile Bomb(Level level, string kind)
    {
        var bomb = (BombTile)TileFactory.NewInstance(kind + "BombTile");
        bomb.level = level;
        // Makes sure that the tile's type name and its boosterName agree, so a test cannot aim
        // with another kind by mistake.
        Assert.Equal(kind, bomb.boosterName.ToString());
        return bomb;
    }

    /// <summary>
    /// Turns the slot into cells and passes it as both points that GetTarget expects.
    /// </summary>
    private static BombTarget Aim(Level level, string kind, int column, int row) => Bomb(level, kind).GetTarget(2 * column, 2 * row, 2 * column, 2 * row);

    /// <summary>
    /// Needs a full board of seven by five, because At throws for an empty slot.
    /// </summary>
    private static string Draw(Level level, List<Tile> tiles) =>
        string.Join('/', Enumerable.Range(0, 5).Select(row =>
            string.Join(' ', Enumerable.Range(0, 7).Select(column => tiles.Contains(level.At(column, row)) ? 'x' : '.'))));
}
