using Quillster.Mahjong.Game.Model.AddOns;
using Quillster.Mahjong.Game.Model.Boosters;
using Quillster.Mahjong.Game.Model.Goals;
using Quillster.Mahjong.Game.Model.Levels;
using Quillster.Mahjong.Game.Model.Tiles;

namespace Doravix.TileLevels;

/// <summary>
/// Plays a level through its real pipeline, taking any pair that matches and throwing bombs where the game would
/// aim them. It stands in for a player without a plan, and for the views where the model waits for them.
/// </summary>
internal sealed class SimplePlayer(Level level, Random random)
{
    /// <summary>A board that keeps growing is given up after this many moves.</summary>
    private const int MaxMoves = 1000;

    private readonly List<FloorTile> stars = [];

    /// <summary>Free tiles looked at so far, if every pair takes as many looks as there are free tiles for each pair.</summary>
    private float looks;

    public GameResult Play()
    {
        level.Initialize();
        foreach (ClearGoal goal in level.goals.OfType<ClearGoal>())
        {
            goal.OnFloorTileSolved += stars.Add;
            goal.OnFloorTileUnsolved += Cover;
        }
        level.UnpauseTimer();
        CallBooster();
        while (!level.finished && level.movesCount < MaxMoves && PlayMove())
        {
            CountStars();
            level.CheckFinished();
        }
        bool won = level.finished && level.finishReason == Level.FinishReason.Success;
        return new(won, level.reshufflesCount, looks);
    }

    /// <summary>A star that moved out from beneath a tile counts when it is uncovered there.</summary>
    private void Cover(FloorTile star)
    {
        star.solved = false;
        level.Validate();
    }

    /// <summary>As the view does when stars have flown to their goal.</summary>
    private void CountStars()
    {
        stars.ForEach(star => star.CountForGoal());
        stars.Clear();
        level.Validate();
    }

    /// <summary>Solves a pair, or reshuffles when there is none. False when that does not help either.</summary>
    public bool PlayMove()
    {
        if (FindPairs() is { Count: > 0 } pairs)
        {
            looks += (float)level.accessibleTiles.Count / pairs.Count;
            (Tile first, Tile second) = pairs[random.Next(pairs.Count)];
            Solve(first, second);
            return true;
        }

        // Whoever finds nothing has looked at every free tile.
        looks += level.accessibleTiles.Count;
        if (level.accessibleTiles.Count < 2)
            return false;
        new LevelReshuffler(level).Reshuffle();
        level.TilesSolved(Level.MoveReason.NoMove);
        return level.solvableTiles.Count > 0;
    }

    public List<(Tile First, Tile Second)> FindPairs()
    {
        List<Tile> free = level.accessibleTiles;
        var pairs = new List<(Tile, Tile)>();
        for (int i = 0; i < free.Count; i++)
        {
            for (int j = i + 1; j < free.Count; j++)
            {
                if (free[i].WillSolve(free[j]))
                    pairs.Add((free[i], free[j]));
            }
        }
        return pairs;
    }

    public void Solve(Tile first, Tile second)
    {
        int infected = (first.addOn is ViralAddOn ? 1 : 0) + (second.addOn is ViralAddOn ? 1 : 0);
        first.FlipSelected();
        second.FlipSelected();
        // The views report each solved infected tile when its animation ends.
        for (; infected > 0; infected--)
            ViralSpawnTile.SolvedViralInfected(level, 1);
        if (first is BreakerBoosterTile)
            ThrowBomb();
    }

    /// <summary>
    /// Puts the booster's next pair on the board. Only the Breaker comes: sleepers need its bombs, while those of
    /// the others would just make their levels easier.
    /// </summary>
    private void CallBooster()
    {
        if (level.boosterName != BoosterName.Breaker)
            return;
        foreach (TileReplacer replacer in level.boosterTilesSpawner!.Spawn(level.booster, null))
            replacer.Replace(false);
        level.Validate();
    }

    private void ThrowBomb()
    {
        var bomb = new BreakerBombTile { level = level };
        BombTarget? best = bomb.bombTargetTiles.Select(tile => bomb.GetTarget(tile.x, tile.y, tile.x, tile.y)).MaxBy(target => target.rating);
        // No level file holds what takes more than one blow.
        foreach (Tile tile in best?.affectedTiles ?? [])
            bomb.Break(tile);
        new LevelFloorTilesSpawner(level).RespawnAll(out _, out List<FloorTile?> moved);
        foreach (FloorTile star in moved.OfType<FloorTile>())
            star.solved = false;
        CallBooster();
    }

    internal readonly record struct GameResult(bool Won, int Reshuffles, float Looks);
}
