namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>Selecting and solving, and what follows from each move.</summary>
public sealed partial class Level
{
    private Tile? selection;

    /// <summary>Moves made.</summary>
    public int movesCount { get; private set; }

    /// <summary>Moves granted on top of the allowance.</summary>
    public int bonusMovesCount { get; set; }

    /// <summary>Tiles off the board, counted after each solve.</summary>
    public int solvedTilesCount { get; private set; }

    /// <summary>Single tiles whose solve still has to be animated.</summary>
    public int runningSingleTileSolves { get; set; }

    /// <summary>The last pair solved by a touch.</summary>
    public Tile[]? lastSolvedPairTiles { get; set; }

    public bool finished { get; private set; }

    public FinishReason finishReason { get; private set; }

    public int remainingMovesCount => levelProgress.totalMovesCount + bonusMovesCount - movesCount;

    public Tile? selectedTile
    {
        get => selection;
        set
        {
            if (value == selection)
                return;
            Tile? old = selection;
            selection = value;
            LevelEvents.instance.TriggerSelectedTileChanged(this, value);
            old?.TriggerUpdated();
            value?.TriggerUpdated();
        }
    }

    public void ClearSelectedTile() => selectedTile = null;

    /// <summary>Drops a selected tile that can no longer be used.</summary>
    public void ValidateSelectedTile()
    {
        if (selectedTile is not { } tile || (tile.isAccessible && !tile.removed))
            return;
        ModelLog.Debug($"Clearing {(tile.isAccessible ? "removed" : "inaccessible")} selected tile {tile.name}");
        ClearSelectedTile();
    }

    /// <summary>Everything that follows one or more solves.</summary>
    public void TilesSolved(MoveReason moveReason)
    {
        Validate();
        ConvertToStandardTiles();
        FallDown();
        SolveSingleTiles();
        ValidateSelectedTile();
        UpdateGoals();
        solvedTilesCount = allTiles.Count(tile => tile.removed);
        LevelEvents.instance.TriggerTilesSolved(this);
        PerformMove(moveReason);
    }

    /// <summary>Counts the move when it is one, then lets the special tiles follow it.</summary>
    public void PerformMove(MoveReason moveReason)
    {
        if (moveReason is MoveReason.Reshuffle or MoveReason.SolvePair)
        {
            movesCount++;
            LevelEvents.instance.TriggerMove(this, moveReason);
        }

        // Every group is picked anew: the moves of one may change the board for the next.
        RemainingOf<MovesChangerTile>().ForEach(tile => tile.OnMove(moveReason));
        remainingTiles.FindAll(tile => tile.addOn is FogAddOn).ForEach(tile => (tile.addOn as FogAddOn)?.OnMove(moveReason));
        RemainingOf<KeyTile>().ForEach(tile => tile.OnMove(moveReason));
        remainingTiles.FindAll(tile => tile.addOn is EnclosedAddOn).ForEach(tile => tile.TriggerUpdated());
        RemainingOf<SingleTile>().ForEach(tile => tile.OnMove(moveReason));
        InitializeSingleTilePeers();
        RemainingOf<MultiBlockingTile>().ForEach(tile => tile.OnMove(moveReason));
        RemainingOf<ViralSpawnTile>().ForEach(tile => tile.OnMove(moveReason));
    }

    /// <summary>Turns special icon tiles that have lost what made them special into plain ones.</summary>
    public void ConvertToStandardTiles()
    {
        List<IconTile> tiles = RemainingOf<IconTile>();
        tiles.RemoveAll(tile => tile is StandardTile || !tile.canBeConvertedToStandardTile);
        tiles.ForEach(tile => tile.ReplaceWithStandardTile());
    }

    /// <summary>Solves the single tiles that have become free; true when there were any.</summary>
    public bool SolveSingleTiles()
    {
        List<SingleTile> due = remainingSingleTiles.FindAll(tile => !tile.solved && tile.isAccessibleIgnoringSolvedTiles);
        if (due.Count == 0)
            return false;

        foreach (SingleTile tile in due)
        {
            ModelLog.Debug($"Scheduling solve of single tile: {tile}");
            tile.Solve(tile);
        }
        ModelLog.Debug("SolveSingleTiles single tiles solved");
        TilesSolved(MoveReason.NoMove);
        return true;
    }

    public void UpdateGoals()
    {
        foreach (Goal goal in goals)
            goal.Update(this);
    }

    /// <summary>Reserves a solve of the lock nearest to a key; none when no lock can take one.</summary>
    public LockTile? QueueSolveClosestLock(Tile causer)
    {
        LockTile? closest = RemainingOf<LockTile>().FindAll(tile => tile.canReceiveKeys)
            .MinBy(tile => (tile.x - causer.x) * (tile.x - causer.x) + (tile.y - causer.y) * (tile.y - causer.y));
        if (closest is not null)
            closest.queuedSolvesCount++;
        return closest;
    }

    /// <summary>Tests whether the level has ended. The view asks whenever all animations are over.</summary>
    public void CheckFinished()
    {
        if (finished)
        {
            ModelLog.Debug("CheckFinished: Already finished!");
            return;
        }
        ModelLog.Debug("CheckFinished: Check");
        if (SolveSingleTiles() || runningSingleTileSolves > 0)
            return;

        UpdateGoals();
        if (goals.TrueForAll(goal => goal.reached))
            Finish(FinishReason.Success, "WIN!");
        else if (timeOver)
            Finish(FinishReason.TimeOver, "LOST: Time over");
        else if (solvableTiles.Count == 0 && remainingTiles.Count > 0)
            ReportUnsolvable();
        else if (remainingTiles.Count == 0)
            Finish(FinishReason.GoalsNotReached, "LOST: No more tiles but not all goals reached");
        else if (mode == Mode.Moves && remainingMovesCount <= 0)
            Finish(FinishReason.OutOfMoves, $"LOST: Out of moves: {remainingMovesCount}");
        else
            ModelLog.Debug("CheckFinished: Not finished");
    }

    /// <summary>Ends the level; only the first reason counts.</summary>
    public void TriggerFinished(FinishReason finishReason)
    {
        if (finished)
            return;
        ModelLog.Debug("TRIGGER FINISHED");
        finished = true;
        this.finishReason = finishReason;
        PauseTimer();
        LevelEvents.instance.TriggerFinished(this);
    }

    /// <summary>Plays on after a lost end.</summary>
    public void Continue()
    {
        UnpauseTimer();
        finished = false;
    }

    /// <summary>Plays on with exactly this many moves left.</summary>
    public void ContinueWithMoves(int count)
    {
        bonusMovesCount += count - remainingMovesCount;
        Continue();
    }

    private void ReportUnsolvable()
    {
        ModelLog.Debug("No more solvable tiles");
        LevelEvents.instance.TriggerUnsolvable(this);
    }

    private void Finish(FinishReason reason, string logLine)
    {
        ModelLog.Debug(logLine);
        TriggerFinished(reason);
    }
}
