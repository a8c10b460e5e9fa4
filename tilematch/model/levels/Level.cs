using System.Globalization;

namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>The level being played: its settings, its board and what follows from the free-tile rule.</summary>
public sealed partial class Level
{
    /// <summary>Number of distinct icons.</summary>
    public const int ICON_NUMBERS_COUNT = 42;

    /// <summary>Board size in tiles.</summary>
    public const int WIDTH = 7;
    public const int HEIGHT = 8;

    /// <summary>How far tiles may hang over the board.</summary>
    public const int OVERSCAN = 3;

    /// <summary>Cells per tile side, so tiles can be offset by half a tile.</summary>
    public const int TILE_SIZE = 2;

    /// <summary>The group of the levels on the map.</summary>
    public const string MAP_GROUP = "Map";

    private const int LAST_LEVEL_WITHOUT_BOOSTERS = 4;

    private int currentPartnerId;

    /// <summary>Loads the level from the given text, or from the file that the level index names.</summary>
    public Level(string levelGroup, int number, string? levelJsonText = null)
    {
        this.levelGroup = levelGroup;
        this.number = number;
        levelHint = new LevelHint(this);

        var loader = new LevelLoader(this);
        if (levelJsonText is null)
            loader.Load();
        else
            loader.LoadFromString(levelJsonText);
        initialRemainingTilesCount = remainingTiles.Count;
        hasLockTiles = remainingLockTilesCount > 0;
    }

    public enum Mode
    {
        Solve,
        Time,
        Moves,
    }

    public enum FinishReason
    {
        Success,
        OutOfMoves,
        GoalsNotReached,
        NoMoreSolvableTiles,
        TimeOver,
        OutOfFreeTiles,
    }

    public enum MoveReason
    {
        NoMove,
        Reshuffle,
        SingleTile,
        SolvePair,
    }

    public string levelGroup { get; }

    /// <summary>1-based number within the group.</summary>
    public int number { get; }

    // Settings from the level file.

    public string name { get; set; } = "";

    public string comment { get; set; } = "";

    public bool hard { get; set; }

    public DateTime modifiedAt { get; set; }

    public BoosterName boosterName { get; set; } = BoosterName.None;

    public int boosterLevel { get; set; }

    /// <summary>How many different icons the level uses.</summary>
    public int iconsCount { get; set; }

    public int minIconNumber { get; set; }

    public int maxIconNumber { get; set; }

    /// <summary>Key tiles the level should hold.</summary>
    public int keysCount { get; set; }

    public int bombsPercent { get; set; }

    /// <summary>Tiles in viral spawn pairs, in percent.</summary>
    public int viralSpawnTilesPercent { get; set; }

    /// <summary>One tile in this many has its icon mixed on a full board; 0 mixes none.</summary>
    public int iconShuffleIntervalStart { get; set; }

    /// <summary>The same for an almost empty board.</summary>
    public int iconShuffleIntervalEnd { get; set; }

    /// <summary>Extra icon swaps among the deepest tiles.</summary>
    public int bottomShuffleCount { get; set; }

    public int floorTilesSpawnInterval { get; set; }

    /// <summary>Time allowed in seconds; above 0 the level is played against the clock.</summary>
    public int totalSeconds { get; set; }

    /// <summary>Moves allowed; above 0 they are limited.</summary>
    public int totalMovesCount { get; set; }

    public List<Goal> goals { get; } = [];

    // The board.

    /// <summary>The board from the floor up.</summary>
    public List<Layer> layers { get; } = [];

    /// <summary>Every tile of the level, removed ones included.</summary>
    public TileSet allTiles { get; } = new();

    public int initialRemainingTilesCount { get; }

    /// <summary>The level started with lock tiles.</summary>
    public bool hasLockTiles { get; }

    public LevelHint levelHint { get; }

    public LevelInitializer? levelInitializer { get; private set; }

    public BoosterTilesSpawner? boosterTilesSpawner { get; private set; }

    /// <summary>Reshuffles done so far.</summary>
    public int reshufflesCount { get; internal set; }

    /// <summary>Tiles that gave a reward on being uncovered.</summary>
    public int floorTilesRevealedCount { get; set; }

    public bool collectingOrbs { get; set; }

    public int collectedOrbs { get; set; }

    public Mode mode => totalSeconds > 0 ? Mode.Time : totalMovesCount > 0 ? Mode.Moves : Mode.Solve;

    public LevelProgress levelProgress => LevelProgress.FindOrInitializeByLevelNumber(number);

    public string friendlyName => name;

    public string levelTrackingName => string.Create(CultureInfo.InvariantCulture, $"level{number:0000}");

    /// <summary>Seconds without a move until the hint shows.</summary>
    public float hintInterval => 15;

    public bool supportsBoosters => levelGroup != MAP_GROUP || number > LAST_LEVEL_WITHOUT_BOOSTERS;

    public Booster? booster => boosterName == BoosterName.None ? null : Booster.FindByName(boosterName);

    public int userBoosterLevel => booster?.levelNumber ?? Booster.LEVEL_NUMBER_DEFAULT;

    public bool isCurrentMapLevelNumberUncapped => number == MapModel.instance.currentLevelNumberUncapped;

    public bool isCurrentMapLevelNumberCapped => number == MapModel.instance.currentLevelNumberCapped;

    public bool wouldLoseEnergy => false;

    public bool wouldLoseGoldenPin => levelProgress.startedCount < 2;

    public bool wouldLoseOrbs => collectedOrbs > 0;

    /// <summary>Gives the board its icons and makes the level ready to play, with its clock paused.</summary>
    public void Initialize()
    {
        levelInitializer = new LevelInitializer(this);
        levelInitializer.Initialize();
        ModelLog.Debug("Initialize: Initializing single tile peers");
        InitializeSingleTilePeers();
        boosterTilesSpawner = new BoosterTilesSpawner(this);
        PauseTimer();
        InitPausedRemainingSeconds(levelProgress.totalSeconds);
        PerformMove(MoveReason.NoMove);
    }

    /// <summary>Gives the remaining board new icons; returns how many tiles a solution cannot reach.</summary>
    public int ReInitialize(bool makeTilesCountEven, bool allowVisibleChanges) =>
        levelInitializer!.ReInitialize(makeTilesCountEven, allowVisibleChanges);

    /// <summary>Brings every tile back.</summary>
    public void Reset()
    {
        foreach (Tile tile in allTiles)
            tile.Reset();
        Validate(true);
    }

    /// <summary>Hands out 0, 1, 2, … as the numbers of pairs.</summary>
    public int GetNextPartnerId() => currentPartnerId++;

    public void InitializeSingleTilePeers()
    {
        foreach (SingleTile tile in remainingSingleTiles)
            tile.InitializePeer();
    }

    /// <summary>The topmost live tile that covers the cell.</summary>
    public Tile? GetTileAtPosition(int x, int y)
    {
        for (int index = layers.Count - 1; index >= 0; index--)
        {
            if (layers[index].GetTileAtPosition(x, y) is { } tile)
                return tile;
        }
        return null;
    }

    /// <summary>The lowest layer above the floor without any tile, even a removed one; a new one on top if need be.</summary>
    public Layer GetFirstEmptyLayer() => layers.Skip(1).FirstOrDefault(layer => layer.allTiles.Count == 0) ?? AddLayer();

    public Layer AddLayer()
    {
        var layer = new Layer(layers.Count, this);
        layers.Add(layer);
        return layer;
    }

    /// <summary>Lets tiles drop until nothing moves any more.</summary>
    public void FallDown()
    {
        bool moved;
        do
        {
            moved = false;
            foreach (Layer layer in layers)
            {
                moved |= layer.FallDown();
                Validate();
            }
        }
        while (moved);
    }

    public void ReplaceTile(Tile oldTile, Tile newTile, bool triggerEvent)
    {
        allTiles.Replace(oldTile, newTile);
        Validate();
        if (triggerEvent)
            LevelEvents.instance.TriggerTileReplaced(this, oldTile, newTile);
    }

    /// <summary>The level view calls this when it clears the board; the model holds nothing that needs it.</summary>
    public void Destroy()
    {
    }
}
