/*
 * Keeps the tiles of one board layer both as a set and as a grid that finds the tile on a
 * half-cell without a search. Setting Tile.layer calls Release on the old layer and Accept on the
 * new one, which keep the two stores in step. Each such change marks this layer and those beneath
 * it as stale; Validate then lets the tiles recompute their states from the layers above. Until
 * that is done, reading those states throws.
 */
namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>One storey of the board: a grid of half-cells, each pointing at the tile that covers it.</summary>
public sealed class Layer(Level level, int index)
{
    private const int ROWS = (Level.HEIGHT * Level.TILE_SIZE) + (4 * Level.OVERSCAN);
    private const int COLUMNS = (Level.WIDTH * Level.TILE_SIZE) + (4 * Level.OVERSCAN);

    /// <summary>Tiles may stick out of the playfield by this much on the right and at the top.</summary>
    private const int MAX_RIGHT = (Level.WIDTH * Level.TILE_SIZE) + (2 * Level.OVERSCAN);
    private const int MAX_TOP = (Level.HEIGHT * Level.TILE_SIZE) + (2 * Level.OVERSCAN);

    private readonly Tile?[,] matrix = new Tile?[ROWS, COLUMNS];

    public Level level { get; } = level;

    /// <summary>0 is the lowest layer.</summary>
    public int index { get; } = index;

    /// <summary>The tiles' free and covered states are current.</summary>
    public bool valid { get; private set; }

    public HashSet<Tile> allTiles { get; } = [];

    public Layer? GetPrevious() => index > 0 ? level.layers[index - 1] : null;

    public Layer? GetNext() => index + 1 < level.layers.Count ? level.layers[index + 1] : null;

    public Tile? GetTileAtPosition(int x, int y)
    {
        // Positions can be negative, so the overscan shifts them into the array: x = -3 lands in
        // column 0.
        var (row, column) = (y + Level.OVERSCAN, x + Level.OVERSCAN);
        // A negative index becomes a huge unsigned number, so one comparison checks both ends.
        if ((uint)row >= ROWS || (uint)column >= COLUMNS)
            return null;
        // A removed tile keeps its cells but reads as empty, so clearing its flag brings it back
        // without another entry.
        return matrix[row, column] is { removed: false } tile ? tile : null;
    }

    public HashSet<Tile> GetTilesInArea(int startX, int startY, int width, int height)
    {
        HashSet<Tile> tiles = [];
        for (var x = startX; x < startX + width; x++)
        {
            for (var y = startY; y < startY + height; y++)
            {
                if (GetTileAtPosition(x, y) is { } tile)
                    tiles.Add(tile);
            }
        }

        return tiles;
    }

    public bool IsAreaEmpty(int left, int top, int width, int height) => CountCovered(left, top, width, height) == 0;

    public bool IsAreaFull(int left, int top, int width, int height) =>
        CountCovered(left, top, width, height) == width * height;

    public void AddTileToMatrix(Tile tile)
    {
        var (x, y) = (tile.x, tile.y);
        // With the present constants x may run from -3 to 22 and y from -3 to 26.
        if (x < -Level.OVERSCAN || x + Level.TILE_SIZE > MAX_RIGHT || y < -Level.OVERSCAN || y + Level.TILE_SIZE > MAX_TOP)
            throw new InvalidOperationException(FormattableString.Invariant($"Invalid tile position: layer:{index}  x:{x}  y:{y}"));

        for (var cellX = x; cellX < x + Level.TILE_SIZE; cellX++)
        {
            for (var cellY = y; cellY < y + Level.TILE_SIZE; cellY++)
            {
                if (GetTileAtPosition(cellX, cellY) is { } other && other != tile)
                {
                    // Takes back the cells already written, so a failed placement leaves no
                    // partial tile behind.
                    RemoveTileFromFineMatrix(tile);
                    throw new InvalidOperationException(
                        $"Layer {index} already has a tile at {cellX}/{cellY}: {other.name} ({tile.name} wants to go there)");
                }

                matrix[cellY + Level.OVERSCAN, cellX + Level.OVERSCAN] = tile;
            }
        }
    }

    public void RemoveTileFromFineMatrix(Tile tile)
    {
        for (var row = tile.y + Level.OVERSCAN; row < tile.y + Level.OVERSCAN + Level.TILE_SIZE; row++)
        {
            for (var column = tile.x + Level.OVERSCAN; column < tile.x + Level.OVERSCAN + Level.TILE_SIZE; column++)
            {
                // A tile placed over a removed one has taken over its cells, and those must stay.
                if (matrix[row, column] == tile)
                    matrix[row, column] = null;
            }
        }
    }

    public void InvalidateLayerAndPreviousLayers()
    {
        // Whether a tile is free depends on the layers above it, so a change here affects this
        // layer and the lower ones, not the higher.
        for (var layer = this; layer != null; layer = layer.GetPrevious())
            layer.valid = false;
    }

    public void Validate()
    {
        if (valid)
            return;
        foreach (var tile in allTiles)
        {
            if (!tile.removed)
                tile.Validate();
        }

        // Set only after the loop, so an exception from a tile leaves the layer due for another
        // pass.
        valid = true;
    }

    internal void Accept(Tile tile)
    {
        AddTileToMatrix(tile);
        allTiles.Add(tile);
        InvalidateLayerAndPreviousLayers();
    }

    internal void Release(Tile tile)
    {
        RemoveTileFromFineMatrix(tile);
        allTiles.Remove(tile);
        InvalidateLayerAndPreviousLayers();
    }

    private int CountCovered(int left, int bottom, int width, int height)
    {
        var covered = 0;
        for (var x = left; x < left + width; x++)
        {
            for (var y = bottom; y < bottom + height; y++)
            {
                // Half-cells outside the grid count as empty. For a tile's 2 × 2 area, 0 means
                // free, 4 hidden by this layer alone, and 1 to 3 partly covered.
                if (GetTileAtPosition(x, y) != null)
                    covered++;
            }
        }

        return covered;
    }
}
