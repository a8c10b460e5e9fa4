using System.Globalization;

namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>
/// Gives a level its icons so that it can be cleared: it plays the board forward, takes two free tiles at a
/// time, makes them a pair, and goes on until no tile is free. Afterwards some icons are mixed, so that the
/// solution is neither obvious nor certain.
/// </summary>
public sealed partial class LevelInitializer(Level level)
{
    private const int MAX_TRIES = 10;

    private readonly List<int> iconNumbers = [];
    private int[] iconNumberCounts = new int[Level.ICON_NUMBERS_COUNT];
    private List<Tile> tilesToSolve = [];

    private SpecialPairs viralSpawnPairs = new(0, 0);
    private SpecialPairs boosterPairs = new(0, 0);
    private Queue<Booster> boostersToSpawn = new();

    /// <summary>Pairs of the level's booster that are on the board from the start. The game itself brings them later.</summary>
    public int boosterPairsToSpawnCount { get; init; }

    private static Random Random => ModelHost.Current.Services.Random;

    /// <summary>The whole first set-up of a level.</summary>
    public void Initialize()
    {
        ComputeSpawnCounts();
        UpdateLevelProgress();
        int keyTilesToPlaceCount = level.keysCount - level.allTiles.Count(tile => tile is KeyTile);
        InitializeIconNumbers();
        InitializeMultiTiles();

        // The first simulated solve only places the special pairs where they will become free in good time.
        InitializeTiles(false, true);
        level.Reset();
        if (keyTilesToPlaceCount > 0)
            SpawnKeyTiles(keyTilesToPlaceCount);

        int uninitialized = ReInitialize(false, true);
        ModelLog.Debug($"Initialize with {uninitialized} uninitialized tiles");
        ShuffleBottom();
        InitializeFloorTiles();
        level.Validate(true);
        foreach (Tile tile in level.remainingTiles.ToArray())
            tile.Initialize();
    }

    /// <summary>
    /// Gives the remaining board new icons and partners. Returns how many tiles the simulated solve could not
    /// reach: 0 when the board can be cleared as assigned.
    /// </summary>
    public int ReInitialize(bool makeTilesCountEven, bool allowVisibleChanges)
    {
        int tries = 0;
        int uninitialized;
        do
        {
            Tile[] board = [.. level.remainingTiles];
            foreach (Tile tile in board)
            {
                tile.partnerId = -1;
                tile.initializedCount = 0;
            }
            foreach (IconTile tile in GetValidIconTiles(!allowVisibleChanges))
                tile.iconNumber = -1;
            tilesToSolve = [];

            uninitialized = InitializeTiles(makeTilesCountEven, allowVisibleChanges);

            foreach (Tile tile in board)
                tile.Reset();
            level.Validate();
            ShuffleIconsRandomly(true);
            foreach (Tile tile in tilesToSolve)
            {
                tile.Solve(tile);
                level.TilesSolved(Level.MoveReason.NoMove);
            }
            tries++;
        }
        while (uninitialized > 0 && tries < MAX_TRIES);

        ModelLog.Debug($"uninitializedCount after {tries} tries: {uninitialized}");
        return uninitialized;
    }

    /// <summary>Counts and returns the wanted icon; -1 asks for the one that the board holds least.</summary>
    public int GetTileIconNumber(int desiredIconNumber)
    {
        int iconNumber = desiredIconNumber;
        if (iconNumber < 0)
        {
            iconNumber = iconNumbers[0];
            foreach (int candidate in iconNumbers)
            {
                if (iconNumberCounts[candidate] < iconNumberCounts[iconNumber])
                    iconNumber = candidate;
            }
        }
        iconNumberCounts[iconNumber]++;
        return iconNumber;
    }

    private void ComputeSpawnCounts()
    {
        int standardTiles = level.allTiles.Count(tile => tile is StandardTile);
        int remaining = level.remainingTiles.Count;
        viralSpawnPairs = new((int)MathF.Round((float)standardTiles * level.viralSpawnTilesPercent / 100 * 0.5f), remaining);
        boosterPairs = new(boosterPairsToSpawnCount, remaining);
        boostersToSpawn = new(Enumerable.Range(0, boosterPairsToSpawnCount).Select(_ => level.booster!.NewBoosterWithRating())
            .OrderBy(rated => rated.rating).Select(rated => rated.booster));
    }

    /// <summary>Records the allowance of a level with a limit.</summary>
    private void UpdateLevelProgress()
    {
        LevelProgress progress = level.levelProgress;
        if (level.mode == Level.Mode.Time && level.totalSeconds > progress.totalSeconds)
        {
            progress.totalSeconds = level.totalSeconds;
            progress.Save();
            ModelLog.Debug($"Saved totalSeconds for level {level.number}: {level.totalSeconds}");
        }
        else if (level.mode == Level.Mode.Moves && level.totalMovesCount != progress.totalMovesCount)
        {
            progress.totalMovesCount = level.totalMovesCount;
            progress.Save();
            ModelLog.Debug($"Saved totalMovesCount for level {level.number}: {level.totalMovesCount}");
        }
    }

    private void InitializeIconNumbers()
    {
        List<int> pool = [.. Enumerable.Range(level.minIconNumber, Math.Max(0, level.maxIconNumber - level.minIconNumber + 1))];
        if (pool.Count < level.iconsCount)
        {
            throw new InvalidOperationException(string.Create(CultureInfo.InvariantCulture,
                $"Icon range {level.minIconNumber}..{level.maxIconNumber} doesn't contain at least {level.iconsCount} icons!"));
        }
        for (int i = 0; i < level.iconsCount; i++)
            iconNumbers.Add(ListUtil.RemoveRandomItem(pool));
    }

    /// <summary>Multi tiles keep their icons for good, each its own while there are enough.</summary>
    private void InitializeMultiTiles()
    {
        var used = new HashSet<int>();
        foreach (MultiTile tile in level.remainingTiles.OfType<MultiTile>())
        {
            int tries = 0;
            do
                tile.iconNumber = ListUtil.GetRandomItem(iconNumbers);
            while (!used.Add(tile.iconNumber) && ++tries < MAX_TRIES);
        }
    }

    private void SpawnKeyTiles(int count)
    {
        for (int i = 0; i < count; i++)
        {
            List<StandardTile> candidates = [.. level.allTiles.OfType<StandardTile>()];
            if (candidates.Count == 0)
                throw new InvalidOperationException("Cannot create replaced tiles: " + nameof(KeyTile));
            StandardTile old = ListUtil.GetRandomItem(candidates);
            var keyTile = new KeyTile { level = level, iconNumber = old.iconNumber };
            keyTile.ReplaceAtPosition(old, false);
            old.addOn?.CopyTo(keyTile);
        }
    }

    /// <summary>Lays a floor tile under every tile of the lowest playing layer.</summary>
    private void InitializeFloorTiles()
    {
        if (level.layers.Count < 2)
            return;
        foreach (Tile tile in level.layers[1].allTiles)
        {
            if (level.layers[0].GetTileAtPosition(tile.x, tile.y) is { } existing)
            {
                if (existing.x != tile.x || existing.y != tile.y)
                    throw new InvalidOperationException("Found existing floor tile with a different position!");
                continue;
            }
            level.allTiles.Add(new FloorTile
            {
                level = level,
                name = string.Create(CultureInfo.InvariantCulture, $"Tile_F_Y{tile.y}_X{tile.x}"),
                x = tile.x,
                y = tile.y,
                blocked = false,
                layer = level.layers[0],
            });
        }
    }
}
