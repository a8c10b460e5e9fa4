using Harrowmint.Doravix.TapMatch.Levels.Model.Jsons;

namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>One loaded level: layered tiles on a grid of half-cells, and the stack that they go to.</summary>
public sealed class Level
{
    public enum State
    {
        Initializing = 0,
        Running = 1,
    }

    public enum FinishReason
    {
        Success = 0,
        StackIsFull = 1,
    }

    /// <summary>Playfield size in whole tiles.</summary>
    public const int WIDTH = 9;
    public const int HEIGHT = 11;

    /// <summary>Side of a tile in half-cells.</summary>
    public const int TILE_SIZE = 2;

    /// <summary>Half-cells by which a tile may stick out of the playfield.</summary>
    public const int OVERSCAN = 3;

    /// <summary>Different icons of a level whose file names no count.</summary>
    public const int ICON_NUMBERS_COUNT = 20;

    public Level() => stack = new(this);

    /// <summary>The level is won or lost. After a loss it can happen again, see <see cref="Continue"/>.</summary>
    public event Action<Level> OnFinished = delegate { };

    /// <summary>The level file, relative to the levels folder. It identifies the level in the level order.</summary>
    public string? path { get; init; }

    public LevelJson levelJson { get; init; } = new();

    public State state { get; set; }

    public LevelStack stack { get; }

    /// <summary>Bottom layer first.</summary>
    public List<Layer> layers { get; } = [];

    /// <summary>The tiles on the board. A tile leaves this set when it goes into the stack.</summary>
    public HashSet<Tile> allTiles { get; } = [];

    public List<Tile> remainingTiles { get; } = [];

    /// <summary>The free tiles among the remaining ones.</summary>
    public List<Tile> accessibleTiles { get; } = [];

    public bool finished { get; set; }

    public FinishReason finishReason { get; private set; }

    /// <summary>How often the player went on after a full stack.</summary>
    public int continuedCount { get; set; }

    /// <summary>Dealt the icons, and deals them again for a reshuffle.</summary>
    public LevelInitializer? levelInitializer { get; set; }

    /// <summary>Place in the level order, counted from 1; 0 when the level is not part of it.</summary>
    public int number => LevelLoader.GetLevelNumber(path);

    public string trackingName => LevelLoader.GetTrackingName(path);

    public bool isCurrentUserLevelNumberUncapped => number == TapMatchUser.instance.currentLevelNumberUncapped;
    public bool isCurrentUserLevelNumberCapped => number == TapMatchUser.instance.currentLevelNumberCapped;
    public LevelProgress levelProgress => LevelProgress.FindOrInitializeByLevelNumber(number);

    public void Initialize() => levelInitializer?.Initialize(this);

    /// <summary>Brings the free and covered states and both tile lists up to date. The flag has no effect.</summary>
    public void Validate(bool force)
    {
        foreach (var layer in layers)
            layer.Validate();

        remainingTiles.Clear();
        accessibleTiles.Clear();
        foreach (var tile in allTiles)
        {
            if (tile.removed || tile.solved)
                continue;
            remainingTiles.Add(tile);
            if (tile.isAccessible)
                accessibleTiles.Add(tile);
        }
    }

    public void CheckFinished()
    {
        if (finished)
            return;
        if (remainingTiles.Count == 0)
            TriggerFinished(FinishReason.Success);
        else if (stack.isFull)
            TriggerFinished(FinishReason.StackIsFull);
    }

    public void TriggerFinished(FinishReason reason)
    {
        if (finished)
            return;
        finished = true;
        finishReason = reason;
        OnFinished(this);
    }

    /// <summary>The player goes on after a full stack.</summary>
    public void Continue()
    {
        finished = false;
        continuedCount++;
    }

    /// <summary>The topmost tile that covers the half-cell.</summary>
    public Tile? GetTileAtPosition(int x, int y)
    {
        for (var i = layers.Count - 1; i >= 0; i--)
        {
            if (layers[i].GetTileAtPosition(x, y) is { } tile)
                return tile;
        }

        return null;
    }

    /// <summary>Puts every tile that is still on a layer back into play.</summary>
    public void Reset()
    {
        foreach (var tile in allTiles)
            tile.Reset();
        if (layers.Count > 0)
            layers[^1].InvalidateLayerAndPreviousLayers();
        Validate(false);
    }

    /// <summary>Lets one tile count for another. Both keep their places on the layers.</summary>
    public void ReplaceTile(Tile oldTile, Tile newTile)
    {
        allTiles.Remove(oldTile);
        allTiles.Add(newTile);
        Validate(false);
    }

    /// <summary>
    /// The first layer above the lowest that holds no tile, or a new one on top. The search skips the lowest layer:
    /// it is the first one created, also when it stays empty.
    /// </summary>
    public Layer GetFirstEmptyLayer()
    {
        foreach (var layer in layers)
        {
            if (layer.index >= 1 && layer.allTiles.Count == 0)
                return layer;
        }

        Layer added = new(this, layers.Count);
        layers.Add(added);
        return added;
    }
}
