namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>Moves the blocked floor tiles that no goal counts to other uncovered places.</summary>
public sealed class LevelFloorTilesSpawner(Level level)
{
    private const int LAST_COLUMN = (Level.WIDTH - 1) * Level.TILE_SIZE;
    private const int LAST_ROW = (Level.HEIGHT - 1) * Level.TILE_SIZE;

    /// <summary>Clears the blocked floor tiles and places as many anew; an entry is none where no place was left.</summary>
    public void RespawnAll(out List<FloorTile> oldFloorTiles, out List<FloorTile?> newFloorTiles)
    {
        oldFloorTiles = level.allFloorTiles.FindAll(tile => tile is { blocked: true, solving: false, removed: false, goalNumber: 0 });
        foreach (FloorTile tile in oldFloorTiles)
        {
            if (tile.dynamic)
            {
                tile.removed = true;
            }
            else
            {
                tile.blocked = false;
                tile.solved = true;
            }
        }
        level.Validate();

        newFloorTiles = [];
        for (int i = 0; i < oldFloorTiles.Count; i++)
            newFloorTiles.Add(SpawnOrReuseOne());
    }

    /// <summary>Blocks a random uncovered floor tile, or puts a new one on an uncovered gap in the floor.</summary>
    public FloorTile? SpawnOrReuseOne()
    {
        var freePositions = new List<(int X, int Y)>();
        var reusableTiles = new List<FloorTile>();
        for (int y = 0; y <= LAST_ROW; y++)
        {
            for (int x = 0; x <= LAST_COLUMN; x++)
            {
                if (FindTileAtPosition(x, y) is not null)
                    continue;
                FloorTile? floorTile = FindFloorTileAtPosition(x, y);
                if (floorTile is null)
                    freePositions.Add((x, y));
                else if (floorTile is { blocked: false, solving: false, goalNumber: 0 } && !reusableTiles.Contains(floorTile))
                    reusableTiles.Add(floorTile);
            }
        }
        if (freePositions.Count + reusableTiles.Count == 0)
            return null;

        int choice = ModelHost.Current.Services.Random.Next(freePositions.Count + reusableTiles.Count);
        if (choice < freePositions.Count)
            return AddFloorTile(freePositions[choice].X, freePositions[choice].Y);
        FloorTile reused = reusableTiles[choice - freePositions.Count];
        reused.blocked = true;
        return reused;
    }

    /// <summary>The topmost playing tile that covers a cell of a tile at this position.</summary>
    private Tile? FindTileAtPosition(int x, int y)
    {
        for (int index = level.layers.Count - 1; index > 0; index--)
        {
            if (FindOnLayer(level.layers[index], x, y) is { } tile)
                return tile;
        }
        return null;
    }

    private FloorTile? FindFloorTileAtPosition(int x, int y) => (FloorTile?)FindOnLayer(level.layers[0], x, y);

    private static Tile? FindOnLayer(Layer layer, int x, int y) =>
        layer.GetTileAtPosition(x, y) ?? layer.GetTileAtPosition(x, y + 1)
        ?? layer.GetTileAtPosition(x + 1, y) ?? layer.GetTileAtPosition(x + 1, y + 1);

    private FloorTile AddFloorTile(int x, int y)
    {
        int number = ModelHost.Current.NextNumber("Tile_DF");
        var tile = new FloorTile { level = level, name = $"Tile_DF_{number}", x = x, y = y, blocked = true, dynamic = true, layer = level.layers[0] };
        level.allTiles.Add(tile);
        level.Validate();
        return tile;
    }
}
