namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>
/// Makes the board grow while it is free: a pair solve infects the two closest plain tiles and puts a new
/// pair beneath them. Solving infected tiles holds it off, solving two of its kind ends all infections.
/// </summary>
public sealed class ViralSpawnTile : PairTile
{
    private const int MAX_COUNTER = 3;
    private const int SOLVED_PAIR_DELAY = 2;

    private bool spawnPaused;

    /// <summary>A spawn: the viral spawn tile, the new tile (if any) and the tiles lifted for it.</summary>
    public static event Action<ViralSpawnTile, Tile?, List<Tile>> OnTileSpawned
    {
        add => ModelHost.Current.Shared<SpawnListeners>().Handlers += value;
        remove => ModelHost.Current.Shared<SpawnListeners>().Handlers -= value;
    }

    /// <summary>Pair solves left before the next spawn; at 0 the next one spawns.</summary>
    public int counter { get; private set; }

    /// <summary>Holds off the free viral spawn tiles of a level after infected tiles were solved.</summary>
    public static void SolvedViralInfected(Level level, int count)
    {
        if (count == 0)
            return;
        foreach (ViralSpawnTile tile in level.remainingViralSpawnTiles)
        {
            if (tile.isAccessible && !tile.spawnPaused)
                tile.SolvedViralInfected(count);
        }
    }

    public static void PauseSpawns(Level level)
    {
        foreach (ViralSpawnTile tile in level.remainingViralSpawnTiles)
            tile.PauseSpawn();
    }

    public void SolvedViralInfected(int count)
    {
        counter = Math.Min(Math.Max(counter, 1) + count, MAX_COUNTER);
        TriggerUpdated();
    }

    /// <summary>Lets the next pair solve pass without counting it.</summary>
    public void PauseSpawn() => spawnPaused = true;

    public override bool WillSolve(Tile? tile) => tile?.GetType() == GetType();

    public bool IsAffectedTile(Tile tile) =>
        tile is StandardTile or MovesChangerTile && tile.addOn is null && tile.isFullyVisible;

    public void AddViralAddOn(Tile tile)
    {
        if (tile.addOn is MoveAddOn)
            tile.RemoveAddOn<MoveAddOn>();
        tile.AddAddOn<ViralAddOn>();
    }

    public override void SolveSpecial(Tile causer)
    {
        level.Validate();
        if (causer == this)
        {
            SolvedViralInfected(level, SOLVED_PAIR_DELAY);
            PauseSpawns(level);
        }
        foreach (Tile infected in level.remainingTiles.FindAll(tile => tile.addOn is ViralAddOn))
        {
            infected.RemoveAddOn<ViralAddOn>();
            infected.TriggerUpdated();
        }
    }

    public override void OnMove(Level.MoveReason moveReason)
    {
        base.OnMove(moveReason);
        level.Validate();
        if (!isAccessible)
        {
            spawnPaused = true;
            SetCounter(0);
        }
        else if (moveReason == Level.MoveReason.SolvePair)
        {
            if (spawnPaused)
                spawnPaused = false;
            else
                CountDownOrSpawn();
        }
    }

    private void CountDownOrSpawn()
    {
        SetCounter(Math.Max(counter - 1, 0));
        if (counter > 0)
            return;

        List<Tile> targets = ChooseTargets();
        foreach (Tile target in targets)
            AddViralAddOn(target);
        if (targets.Count < 2)
        {
            if (targets.Count == 1)
                RaiseTileSpawned(null, targets);
            return;
        }
        foreach (LevelPairSpawner.SpawnResult result in new LevelPairSpawner(level).SpawnPairBeneath(targets[0], targets[1]))
            RaiseTileSpawned(result.spawnedTile, result.liftedTiles);
    }

    /// <summary>The two closest tiles that can be infected, chance deciding between equal distances.</summary>
    private List<Tile> ChooseTargets()
    {
        List<Tile> candidates = level.remainingTiles.FindAll(IsAffectedTile);
        ListUtil.Shuffle(candidates);
        return [.. candidates.OrderBy(SquaredDistance).Take(2)];
    }

    private int SquaredDistance(Tile tile) => (tile.x - x) * (tile.x - x) + (tile.y - y) * (tile.y - y);

    private void SetCounter(int value)
    {
        if (value == counter)
            return;
        counter = value;
        TriggerUpdated();
    }

    private void RaiseTileSpawned(Tile? spawnedTile, List<Tile> liftedTiles) =>
        ModelHost.Current.Shared<SpawnListeners>().Handlers?.Invoke(this, spawnedTile, liftedTiles);

    private sealed class SpawnListeners
    {
        public Action<ViralSpawnTile, Tile?, List<Tile>>? Handlers;
    }
}
