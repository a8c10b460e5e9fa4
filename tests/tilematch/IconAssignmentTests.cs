/*
 * Checks how icons and partners are dealt to tiles, and how a board without moves is made playable
 * again. Settings go onto the level first, because Initialize is what reads them and deals the
 * icons. Tests that need a stuck board give every remaining tile its index as icon, so no two
 * match, and validate before handing the level to a reshuffler or spawner. The replacer and
 * tweaker tests work on small boards straight from Board.Create.
 */
namespace Doravix.TileMatch.Tests;

public sealed class IconAssignmentTests : ModelTest
{
    /// <summary>
    /// Holds 24 + 8 + 4 = 36 tiles; a slash starts a new row within a layer.
    /// </summary>
    private static readonly string[] PYRAMID = ["s s s s s s/s s s s s s/s s s s s s/s s s s s s", "_ s s s s/_ s s s s", "_ _ s s/_ _ s s"];

    [Fact]
    public void Every_icon_comes_in_pairs_on_any_board_and_seed()
    {
        for (int seed = 0; seed < 50; seed++)
        {
            using ModelHost host = Services.CreateHost(seed);
            // The icon count runs from 3 to 22 over the seeds.
            Level level = CreatePyramid(icons: 3 + seed % 20);

            level.Initialize();

            // An icon number of -1 marks a tile that was dealt none, so the key is checked along
            // with the even count.
            Assert.All(level.remainingTiles.OfType<StandardTile>().CountBy(tile => tile.iconNumber), icon => Assert.True(icon.Key >= 0 && icon.Value % 2 == 0));
            Assert.NotEmpty(level.solvableTiles);
            Assert.Equal(24, level.allFloorTiles.Count);
        }
    }

    [Fact]
    public void The_partners_found_by_the_simulated_solve_clear_the_board()
    {
        Level level = CreatePyramid(icons: 25);
        level.iconShuffleIntervalStart = level.iconShuffleIntervalEnd = 0;
        level.Initialize();

        while (level.remainingTiles.Count > 0)
        {
            // First throws if no two partners are accessible together, so the loop also proves
            // that the board never gets stuck on the way.
            IGrouping<int, Tile> pair = level.accessibleTiles.GroupBy(tile => tile.partnerId).First(group => group.Count() == 2);
            level.Touch(pair.First(), pair.Last());
        }
        level.CheckFinished();
        Assert.Equal((true, Level.FinishReason.Success), (level.finished, level.finishReason));
    }

    [Fact]
    public void Viral_pairs_and_keys_take_the_place_of_plain_tiles()
    {
        Level level = CreatePyramid(icons: 8);
        level.viralSpawnTilesPercent = 25;
        level.keysCount = 4;

        level.Initialize();

        // The total is still the pyramid's 36, so the special tiles replaced plain ones and were
        // not added.
        Assert.Equal((8, 4, 36), (level.remainingViralSpawnTiles.Count, level.allTiles.Count(tile => tile is KeyTile), level.remainingTiles.Count));
    }

    [Fact]
    public void Too_narrow_an_icon_range_is_refused()
    {
        Level level = CreatePyramid(icons: 25);
        level.maxIconNumber = 9;

        // The range 0 to 9 holds ten icons. Setting it is accepted; only Initialize refuses it.
        Assert.Equal("Icon range 0..9 doesn't contain at least 25 icons!", Assert.Throws<InvalidOperationException>(level.Initialize).Message);
    }

    [Fact]
    public void Swapping_icons_builds_no_towers()
    {
        Level level = Board.Create("s1 s2", "s2");

        // The swap would put icon 2 directly beneath the 2 on layer 2. The last argument forces it
        // through regardless.
        Assert.False(LevelInitializer.SwapIcons(level.At<IconTile>(0, 0), level.At<IconTile>(1, 0), false));
        Assert.True(LevelInitializer.SwapIcons(level.At<IconTile>(0, 0), level.At<IconTile>(1, 0), true));
        Assert.Equal(2, level.At<IconTile>(0, 0).iconNumber);
    }

    [Fact]
    public void A_reshuffle_gets_a_stuck_board_going_and_leaves_bound_tiles_in_place()
    {
        Level level = CreatePyramid(icons: 25);
        level.Initialize();
        Tile fogged = level.At(1, 0, 2);
        fogged.AddAddOn<FogAddOn>();
        foreach ((Tile tile, int index) in level.remainingTiles.Select((tile, index) => (tile, index)))
            ((IconTile)tile).iconNumber = index;
        level.Validate(true);
        Assert.Empty(level.solvableTiles);
        level.accessibleTiles[0].FlipSelected();

        new LevelReshuffler(level).Reshuffle();

        Assert.True(level.solvableTiles.Count >= 2);
        // Reshuffling drops the selection, while the fogged tile must still be the same object in
        // the same place.
        Assert.Equal((1, null, fogged), (level.reshufflesCount, level.selectedTile, level.At(1, 0, 2)));
    }

    [Fact]
    public void Lonely_free_tiles_get_partners()
    {
        Level level = Board.Create("s1 _ s2 _ k3");

        // ReplaceNext only prepares a replacement. This one is inspected and never carried out, so
        // the board still has three unlike tiles for the next replacer.
        Assert.IsType<WildcardTile>(new LevelUnsolvableWildcardsReplacer(level).ReplaceNext()!.newTile);

        TileReplacer replacer = new LevelUnsolvableReplacer(level).ReplaceNext()!;
        replacer.Replace(true);
        Assert.Equal(2, level.solvableTiles.Count);
        Assert.Null(new LevelUnsolvableReplacer(level).ReplaceNext());
    }

    [Fact]
    public void Added_tiles_make_a_stuck_board_solvable()
    {
        Level level = Board.Create("s1 s2 s3 s4/s5 s5 s5 s5");
        level.Initialize();
        foreach ((Tile tile, int index) in level.remainingTiles.Select((tile, index) => (tile, index)))
            ((IconTile)tile).iconNumber = index;
        level.Validate(true);

        List<Tile> added = new LevelUnsolvableSpawner(level, 4).Spawn();
        // The caller puts the spawned tiles in play, and must validate afterwards because removed
        // has changed.
        added.ForEach(tile => tile.removed = false);
        level.Validate();

        Assert.Equal(4, added.Count);
        Assert.NotEmpty(level.solvableTiles);
    }

    [Fact]
    public void Tweaking_leaves_no_tile_without_a_partner()
    {
        Level level = Board.Create("s1 s2 s3 m4 s5", "s6 s7");

        new LevelPairsTweaker(level).TweakAll();

        // Sums the solves and not the tiles: a tile that needs two solves makes up a pair by
        // itself.
        Assert.All(level.remainingTiles.GroupBy(tile => ((PairTile)tile).pairId), group => Assert.Equal(0, group.Sum(tile => tile.requiredSolveCount) % 2));
    }

    /// <summary>
    /// Leaves the level uninitialized so that a test can still change its settings.
    /// </summary>
    private static Level CreatePyramid(int icons)
    {
        Level level = Board.Create(PYRAMID);
        level.iconsCount = icons;
        return level;
    }
}
