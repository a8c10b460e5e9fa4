/*
 * Inserts two tiles with the same icon and partner id into a board. SpawnPairBeneath takes the
 * least used icon from the level's initializer, which must exist and already have its icon list,
 * then spawns one tile after the other. Each spawn moves part of a stack up one layer, puts the
 * new tile into the gap and validates the level.
 */
namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>Puts a new pair into the board, one tile beneath each of two given ones.</summary>
public sealed class LevelPairSpawner(Level level)
{
    public List<SpawnResult> SpawnPairBeneath(Tile tile1, Tile tile2)
    {
        LevelInitializer initializer = level.levelInitializer!;
        int iconNumber = initializer.GetTileIconNumber(-1);
        // The first call counted the icon once; this counts it for the second tile.
        initializer.GetTileIconNumber(iconNumber);
        int partnerId = level.GetNextPartnerId();
        return [SpawnTileBeneath(tile1, iconNumber, partnerId), SpawnTileBeneath(tile2, iconNumber, partnerId)];
    }

    /// <summary>Inserts a tile somewhere in the stack that the given tile tops, and lifts what lies above it.</summary>
    public SpawnResult SpawnTileBeneath(Tile tile, int iconNumber, int partnerId)
    {
        List<Tile> stack = GetStack(tile);
        int depth = ModelHost.Current.Services.Random.Next(stack.Count);
        Layer place = stack[depth].layer!;
        if (tile.layer!.GetNext() is null)
            level.AddLayer();

        // In a stack of three, depth 1 lifts the upper two and leaves the lowest. Going from the
        // top down, each moves into the layer that the one before has just left.
        List<Tile> liftedTiles = stack[..(depth + 1)];
        foreach (Tile lifted in liftedTiles)
        {
            lifted.layer = lifted.layer!.GetNext();
            ModelLog.Debug($"LevelPairSpawner: lifted tile {lifted}");
        }

        int number = ModelHost.Current.NextNumber("LPS");
        var spawnedTile = new StandardTile
        {
            level = level,
            partnerId = partnerId,
            x = tile.x,
            y = tile.y,
            name = $"LPS_{number}",
            layer = place,
            iconNumber = iconNumber,
        };
        level.allTiles.Add(spawnedTile);
        level.Validate();
        ModelLog.Debug($"LevelPairSpawner: Spawned new tile: {spawnedTile}");
        return new(liftedTiles, spawnedTile);
    }

    /// <summary>The tile and those exactly below it, without the floor.</summary>
    private static List<Tile> GetStack(Tile tile)
    {
        var stack = new List<Tile> { tile };
        for (Layer? layer = tile.layer!.GetPrevious(); layer is { index: > 0 }; layer = layer.GetPrevious())
        {
            // A tile that is shifted against the given one ends the stack.
            if (layer.GetTileAtPosition(tile.x, tile.y) is not { } below || below.x != tile.x || below.y != tile.y)
                break;
            stack.Add(below);
        }
        return stack;
    }

    public sealed record SpawnResult(List<Tile> liftedTiles, Tile spawnedTile);
}
