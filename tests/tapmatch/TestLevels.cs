using Harrowmint.Doravix.TapMatch.Levels.Model;
using Harrowmint.Doravix.TapMatch.Levels.Model.Jsons;
using Harrowmint.TileMatch;

namespace Doravix.Games.TapMatch.Tests;

internal static class TestLevels
{
    public static TileSet TwentyIcons { get; } = new([], [.. Enumerable.Range(1, 20)]);

    /// <summary>Each text is a layer, bottom first; its rows are separated by "/" and start at the top of the board.</summary>
    public static Level Load(params string[] layers) => LevelLoader.LoadLevel(Json(layers), null);

    public static LevelJson Json(params string[] layers) => new()
    {
        layers = [.. layers.Select(layer => new LayerJson { rows = layer.Split('/') })],
    };

    public static GameLevelInitializer Dealer(int seed) => new(TwentyIcons, new(seed));

    public static Tile Find(this Level level, string name) => level.allTiles.Single(tile => tile.name == name);

    /// <summary>What a tap does to the model. Returns the matched tiles, if any.</summary>
    public static List<Tile>? Tap(this Level level, Tile tile)
    {
        var layerIndex = tile.layer!.index;
        tile.layer = null;
        tile.removed = true;
        level.allTiles.Remove(tile);
        level.Validate(false);
        var matched = level.stack.AddTileAndSolve(tile, layerIndex, false);
        matched?.ForEach(level.stack.Remove);
        return matched;
    }

    /// <summary>Clears the board by tapping the given tiles in order: each must be free, and the stack never fills.</summary>
    public static void AssertCleared(this Level level, IEnumerable<Tile> taps)
    {
        foreach (var tile in taps)
        {
            Assert.True(tile.isAccessible, $"{level.path}: {tile} is not free");
            level.Tap(tile);
            Assert.False(level.stack.isFull, $"{level.path}: the stack is full");
        }

        Assert.Empty(level.remainingTiles);
        Assert.True(level.stack.isEmpty, $"{level.path}: tiles are left in the stack");
    }
}
