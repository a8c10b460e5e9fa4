/*
 * Plays each level of the map on the bare model, once per seed, and checks that every game ends
 * without an error and that at least nine in ten are won. PlayLevel sets up a ModelHost for each
 * seed and judges the result, Play makes the moves, and Reshuffle answers the event for a stuck
 * board. MapModel and LevelEvents are reached through static instances, so the host has to exist
 * before Play and stay until the result is read.
 */
namespace Doravix.TileMatch.Tests;

public sealed class ShippedLevelsTests
{
    private const int SEEDS = 3;

    [Fact]
    public void Every_level_can_be_played_to_its_end()
    {
        // A host belongs to its thread, so levels can be played side by side.
        var outcomes = new (int Number, int Wins, string? Error)[MapModel.LEVELS_COUNT];
        // Each run writes only its own slot, so the array needs no lock.
        Parallel.For(0, outcomes.Length, i => outcomes[i] = PlayLevel(i + 1));

        Assert.Equal([], outcomes.Where(outcome => outcome.Error is not null));
        // Lost games are allowed up to a tenth. With 180 levels and 3 seeds, 486 to 540 wins would
        // pass.
        Assert.InRange(outcomes.Sum(outcome => outcome.Wins), outcomes.Length * SEEDS * 9 / 10, outcomes.Length * SEEDS);
    }

    private static (int Number, int Wins, string? Error) PlayLevel(int number)
    {
        int wins = 0;
        for (int seed = 0; seed < SEEDS; seed++)
        {
            using ModelHost host = new TestServices { levelNumber = number }.CreateHost(seed);
            try
            {
                Level level = Play(number);
                // Reached when the limit of 1000 rounds in Play runs out.
                if (!level.finished)
                    return (number, wins, $"seed {seed}: not finished, {level.remainingTiles.Count} tiles left");
                // A loss is a proper end and no error; it only lowers the sum of wins.
                if (level.finishReason != Level.FinishReason.Success)
                    continue;
                wins++;
                // The uncapped number is used because a capped one could not move on after the
                // last level.
                if (!level.goals.TrueForAll(goal => goal.reached) || MapModel.instance.currentLevelNumberUncapped != number + 1)
                    return (number, wins, $"seed {seed}: won without its goals or without moving on");
            }
            catch (Exception e)
            {
                // Turned into a result, so the other levels are still played and the message names
                // level and seed.
                return (number, wins, $"seed {seed}: {e.Message}");
            }
        }
        return (number, wins, null);
    }

    /// <summary>Follows the game's own hints, has a bomb for every sleeper, and reshuffles or gives up as the level view does.</summary>
    private static Level Play(int number)
    {
        _ = MapModel.instance;
        var level = new Level("Map", number);
        // Subscribed before Initialize, so that a board that is stuck from the start is handled as
        // well.
        LevelEvents.instance.OnUnsolvable += Reshuffle;
        level.Initialize();
        var stars = new List<FloorTile>();
        foreach (ClearGoal goal in level.goals.OfType<ClearGoal>())
            goal.OnFloorTileSolved += stars.Add;
        level.UnpauseTimer();
        // The limit keeps a level that never finishes from hanging the test.
        for (int move = 0; move < 1000 && !level.finished; move++)
        {
            if (level.levelHint.GetBestSolvablePair() is { } pair)
                level.Touch(pair[0], pair[1]);
            foreach (FloorTile sleeper in level.allFloorTiles.FindAll(tile => tile is Floor2Tile { blocked: true, isFullyVisible: true }))
                new BreakerBombTile { level = level }.Break(sleeper);
            // The view does so when the stars have arrived.
            stars.ForEach(star => star.CountForGoal());
            // Without this the same stars would count again in the next round.
            stars.Clear();
            level.Validate();
            level.CheckFinished();
        }
        return level;
    }

    private static void Reshuffle(Level level)
    {
        if (level.accessibleTiles.Count > 1)
        {
            new LevelReshuffler(level).Reshuffle();
            level.TilesSolved(Level.MoveReason.NoMove);
        }
        // Checked whether or not a reshuffle was possible: a board still without a solvable tile
        // is lost.
        if (level.solvableTiles.Count == 0)
            level.TriggerFinished(Level.FinishReason.NoMoreSolvableTiles);
    }
}
