/*
 * Tests the rules of special tiles and add-ons on the level model alone, with small boards written
 * as text. In Board.Create, spaces separate the places of a row, a slash begins the next row, an
 * underscore leaves a place empty, and a further string adds a layer on top. A letter picks the
 * kind of tile, and a number after it, as in s1, the icon. Tests take tiles by column and row with
 * At, make a move with Touch, or report one with PerformMove or TilesSolved where only its
 * consequences matter.
 */
namespace Doravix.TileMatch.Tests;

public sealed class SpecialTileTests : ModelTest
{
    [Fact]
    public void Ice_needs_both_sides_open_unless_it_is_broken()
    {
        Level level = Board.Create("s i s _ s i");
        var between = level.At<IceTile>(1, 0);
        var atEnd = level.At<IceTile>(5, 0);
        // The ice at 1 has neighbours on both sides and counts 2. The ice at 5 has one on its left
        // and the open edge on its right, so it counts 1 and is partly accessible.
        Assert.Equal((2, false, 1, true), (between.blockCounter, between.isAccessible, atEnd.blockCounter, atEnd.isPartlyAccessible));

        atEnd.DecreaseBlockCounter();
        level.Validate(true);
        Assert.True(atEnd.isAccessible);
        // The counter is at 0 now, and going below that is an error.
        Assert.Throws<InvalidOperationException>(atEnd.DecreaseBlockCounter);

        // Opens the ice at once, although both neighbours are still there.
        between.Unblock();
        Assert.True(between.isAccessible);
        Assert.Contains(between, level.accessibleTiles);
    }

    [Fact]
    public void Ice_that_is_free_and_keys_without_locks_become_plain_tiles()
    {
        Level level = Board.Create("i1 _ s2 i1 _ k4 _ C5");

        level.TilesSolved(Level.MoveReason.NoMove);

        // The first ice has two open sides and becomes plain, while the second keeps its s2
        // neighbour and stays ice. The key finds no lock and becomes plain too, and the moves
        // changer is untouched.
        Assert.Equal(["StandardTile", "StandardTile", "IceTile", "StandardTile", "MovesChangerTile"], level.remainingTiles.Select(tile => tile.GetType().Name));
        // The replacement keeps the icon of the ice, 1.
        Assert.Equal(1, level.At<IconTile>(0, 0).iconNumber);
    }

    [Fact]
    public void Each_key_reserves_a_solve_of_the_nearest_lock_that_has_one_left()
    {
        Level level = Board.Create("l _ k1 _ _ l");
        level.PerformMove(Level.MoveReason.NoMove);
        var key = level.At<KeyTile>(2, 0);
        var near = level.At<LockTile>(0, 0);
        // Leaves room for a single key, so one reservation is enough to fill the nearer lock,
        // which is 2 places away against 3 for the other.
        near.requiredSolveCount = 1;
        Assert.True(key.hasKey);

        Assert.Same(near, level.QueueSolveClosestLock(key));
        Assert.False(near.canReceiveKeys);
        // The near lock is fully reserved, so the same key is now sent to the farther one.
        Assert.Same(level.At(5, 0), level.QueueSolveClosestLock(key));
        // A reservation only books the solve; the lock stays shut until the solve is carried out.
        Assert.False(near.isAccessible);
    }

    [Fact]
    public void Multi_tiles_leave_with_their_last_solve()
    {
        Level level = Board.Create("m1 _ s1 _ s1");
        var multi = level.At<MultiTile>(0, 0);

        level.Touch(multi, level.At(2, 0));
        // The first pair takes only the plain tile away, and the multi tile stays with one solve
        // to go.
        Assert.Equal((false, 1), (multi.removed, multi.requiredSolveCount));
        level.Touch(multi, level.At(4, 0));
        Assert.True(multi.removed);
    }

    /// <summary>
    /// The two cases stand on either side of the limit: a pair with icon 6 still wears the blocker
    /// down from 6 to 5, one with icon 7 leaves it at 6.
    /// </summary>
    [Theory]
    [InlineData(6, 5)]
    [InlineData(7, 6)]
    public void A_free_blocker_is_worn_down_by_pairs_with_low_icons(int icon, int remaining)
    {
        Level level = Board.Create($"n _ s{icon} _ s{icon} n s");

        level.Touch(level.At(2, 0), level.At(4, 0));

        Assert.Equal(remaining, level.At(0, 0).requiredSolveCount);
    }

    [Fact]
    public void A_moves_changer_flips_with_every_pair()
    {
        Level level = Board.Create("C9 _ s1 _ s1 _ s2/s2");
        var changer = level.At<MovesChangerTile>(0, 0);
        Assert.Equal("+1", changer.movesModifierString);

        level.Touch(level.At(2, 0), level.At(4, 0));
        Assert.Equal("-1", changer.movesModifierString);
        // The partner stands in the second row, at column 0 and row 1.
        level.Touch(level.At(6, 0), level.At(0, 1));
        Assert.Equal("+1", changer.movesModifierString);
    }

    [Fact]
    public void A_wildcard_pairs_with_any_tile()
    {
        Level level = Board.Create("s1 _ s2 _ s3");
        new TileReplacer(level.At(0, 0), new WildcardTile()).Replace(true);
        // No two icons on this board are equal, so only the wildcard can make a tile solvable.
        Assert.Contains(level.At(0, 0), level.solvableTiles);

        level.Touch(level.At(2, 0), level.At(0, 0));

        Assert.Equal(2, level.removedTiles.Count);
        // A pair with a wildcard is not remembered as the last solved pair.
        Assert.Null(level.lastSolvedPairTiles);
    }

    [Fact]
    public void Two_stuck_single_tiles_turn_back_into_a_pair_after_three_moves()
    {
        Level level = Board.Create(50, ["s1 s2 s3 s4 s5/_/s6 s6 s7 s7/s8 s8"]);
        level.Initialize();
        // Kept to prove later that this very object comes back, not a copy of it.
        Tile original = level.At(1, 0);
        List<TileReplacer> replacers = new SingleTilesInitializer(level, []).SpawnSingleTiles([original, level.At(3, 0)]);
        // SpawnSingleTiles only prepares the replacements; Replace puts them on the board. The
        // peers can be linked only after both are there.
        replacers.ForEach(replacer => replacer.Replace(true));
        level.InitializeSingleTilePeers();
        var single = level.At<SingleTile>(1, 0);
        Assert.Equal((3, level.At(3, 0)), (single.counter, single.peer));

        // Moves are reported without touching a tile. Each lowers the counter, which goes from 3
        // to 0.
        for (int move = 0; move < 3; move++)
            level.PerformMove(Level.MoveReason.SolvePair);

        Assert.Same(original, level.At(1, 0));
        // The two were written as s2 and s4 and did not match, but on their return they must form
        // a pair.
        Assert.True(original.WillSolve(level.At(3, 0)));
        Assert.Empty(level.remainingSingleTiles);
    }

    [Fact]
    public void A_free_single_tile_is_solved_by_itself_and_holds_the_finish_check_until_it_is_animated()
    {
        Level level = Board.Create("s1");
        new SingleTilesInitializer(level, []).SpawnSingleTiles([level.At(0, 0)])[0].Replace(true);

        level.CheckFinished();
        // The check itself starts the solving of the free single tile, and the level may not
        // finish while that is running.
        Assert.Equal((1, false), (level.runningSingleTileSolves, level.finished));

        // Does by hand what follows the animation: remove the tile, report it, and lower the
        // counter last, so that the next check can finish the level.
        level.At(0, 0).removed = true;
        level.TilesSolved(Level.MoveReason.SingleTile);
        level.runningSingleTileSolves--;
        level.CheckFinished();
        // A single tile that solves itself costs no move.
        Assert.Equal((true, 0), (level.finished, level.movesCount));
    }

    [Fact]
    public void A_single_tile_solved_by_a_bomb_holds_the_finish_check_as_well()
    {
        Level level = Board.Create("s1 s2 s3");
        new SingleTilesInitializer(level, []).SpawnSingleTiles([level.At(1, 0)])[0].Replace(true);

        level.At(1, 0).Solve(new JokerBombTile());

        // The bomb's Solve raises the same counter, so whoever animates the tile must lower it
        // here too.
        Assert.Equal(1, level.runningSingleTileSolves);
    }

    [Fact]
    public void Partnerless_tiles_become_single_one_per_uneven_group()
    {
        Level level = Board.Create("s1 s1 s1 m2 s2 s2 s3");

        List<TileReplacer> replacers = new SingleTilesInitializer(level, []).SpawnSingleTiles();

        // Icon 1 appears three times and icon 3 once, so each leaves one tile over. The multi tile
        // needs two solves, which makes 2 + 1 + 1 = 4 for icon 2, an even number. Order makes the
        // check independent of the order of the replacers.
        Assert.Equal([1, 3], replacers.Select(replacer => ((IconTile)replacer.existingTile!).iconNumber).Order());
        // Six are asked for and only four are given: the number is an upper limit. An odd number
        // such as 3 is refused.
        Assert.Equal(4, new SingleTilesInitializer(level, []).SpawnRandomSingleTiles(6, []).Count);
        Assert.Throws<ArgumentException>(() => new SingleTilesInitializer(level, []).SpawnRandomSingleTiles(3, []));
    }

    [Fact]
    public void A_free_viral_tile_infects_the_two_closest_tiles_and_lifts_them_onto_a_new_pair()
    {
        Level level = Board.Create("w _ s _ s _ s/_/s _ s _ s _ s");
        level.Initialize();
        var viral = level.At<ViralSpawnTile>(0, 0);
        var spawned = new List<Tile?>();
        // Subscribed before the move, because the tiles are spawned during PerformMove. Each event
        // must bring exactly one lifted tile.
        ViralSpawnTile.OnTileSpawned += (_, tile, lifted) =>
        {
            Assert.True(Assert.Single(lifted).addOn is ViralAddOn);
            spawned.Add(tile);
        };

        level.PerformMove(Level.MoveReason.SolvePair);

        // A tile's own x and y count in half places, so (4, 0) is At(2, 0) and (0, 4) is At(0, 2),
        // the two tiles nearest to the viral one. Sorting by x makes the order certain.
        Assert.Equal([(4, 0), (0, 4)], spawned.Select(tile => (tile!.x, tile.y)).OrderByDescending(place => place.x));
        Assert.True(spawned[0]!.WillSolve(spawned[1]));
        // The infected tile has moved up to layer 2, as the new tile has taken its place in layer
        // 1.
        Assert.True(level.At(2, 0, 2).addOn is ViralAddOn);

        // Solving infected tiles pauses the growth for that move and then holds it off.
        Tile infected = level.At(2, 0, 2);
        infected.Solve(infected);
        level.TilesSolved(Level.MoveReason.SolvePair);
        // Still the two from before, so this move has spawned nothing.
        Assert.Equal(2, spawned.Count);
        ViralSpawnTile.SolvedViralInfected(level, 1);
        Assert.Equal(2, viral.counter);
    }

    [Fact]
    public void Solving_a_viral_pair_ends_every_infection()
    {
        Level level = Board.Create("w _ w _ s1 _ s1");
        level.At(4, 0).AddAddOn<ViralAddOn>();

        level.Touch(level.At(0, 0), level.At(2, 0));

        // The infected tile at 4 stays on the board but loses its add-on, although it was not part
        // of the pair.
        Assert.All(level.remainingTiles, tile => Assert.Null(tile.addOn));
    }

    [Fact]
    public void Fog_lifts_with_the_first_move_after_its_tile_is_free()
    {
        // The s3 of the second layer lies on the s2, so of the two tiles in fog only the s1 is
        // free.
        Level level = Board.Create("s1 _ s2", "_ _ s3");
        level.At(0, 0).AddAddOn<FogAddOn>();
        level.At(2, 0).AddAddOn<FogAddOn>();

        level.PerformMove(Level.MoveReason.NoMove);

        Assert.Null(level.At(0, 0).addOn);
        Assert.IsType<FogAddOn>(level.At(2, 0).addOn);
    }

    [Fact]
    public void An_enclosed_tile_opens_when_a_side_is_free_of_ice_and_enclosures()
    {
        Level level = Board.Create("i s s s");
        level.At(1, 0).AddAddOn<EnclosedAddOn>();
        level.At(2, 0).AddAddOn<EnclosedAddOn>();

        // Tile 1 lies between the ice and the enclosed tile 2, so neither side helps. Tile 2 has
        // the plain tile 3 on its right, and one such side is enough.
        Assert.False(((EnclosedAddOn)level.At(1, 0).addOn!).CanReveal());
        Assert.True(((EnclosedAddOn)level.At(2, 0).addOn!).CanReveal());
    }

    [Fact]
    public void The_fixer_chooses_tiles_that_lost_their_partners_and_none_twice()
    {
        Level level = Board.Create("s1 _ s1 _ s2 _ s2");
        for (int i = 0; i < 4; i++)
            level.At(2 * i, 0).partnerId = Math.Min(i, 2);
        var fixer = new FixerAddOn(level.At(0, 0));

        PairWithRating first = fixer.GetPairToFix()!;
        PairWithRating second = fixer.GetPairToFix()!;

        // Tiles without a partner come first, then the intact pair.
        Assert.Equal([level.At(0, 0), level.At(2, 0)], [first.pairTile1, first.pairTile2]);
        Assert.Equal([level.At(4, 0), level.At(6, 0)], [second.pairTile1, second.pairTile2]);
        // All four tiles have been handed out, and none is offered again.
        Assert.Null(fixer.GetPairToFix());
    }

    [Fact]
    public void Clear_goals_report_an_uncovered_floor_tile_once()
    {
        Level level = Board.Create("s1 _ s1");
        level.Initialize();
        var goal = new ClearGoal { requiredCount = -1 };
        goal.Initialize(level);
        var cleared = new List<FloorTile>();
        goal.OnFloorTileSolved += cleared.Add;
        // The goal was made by hand, so it must be added to the level for UpdateGoals to reach it.
        level.goals.Add(goal);

        level.Touch(level.At(0, 0), level.At(2, 0));
        // A further update after the move must not report the same floor tiles again.
        level.UpdateGoals();

        // Reporting is not counting: two tiles were announced, yet two are still missing until
        // their solvedCount goes up.
        Assert.Equal((2, 2), (cleared.Count, goal.remainingCount));
        cleared.ForEach(tile => tile.solvedCount++);
        level.UpdateGoals();
        Assert.True(goal.reached);
    }
}
