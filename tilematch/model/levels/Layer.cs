namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>
/// One storey of the board: which tile covers which cell. Its tiles' freedom is worked out again only after
/// something on this layer or the one above has changed.
/// </summary>
public sealed class Layer(int index, Level level)
{
    private const int ROWS = (Level.HEIGHT + 2 * Level.OVERSCAN) * Level.TILE_SIZE;
    private const int COLUMNS = (Level.WIDTH + 2 * Level.OVERSCAN) * Level.TILE_SIZE;

    // A tile may hang over the board by OVERSCAN cells, so the last rows and columns of the matrix stay empty.
    private const int MAX_X = (Level.WIDTH + Level.OVERSCAN) * Level.TILE_SIZE - Level.TILE_SIZE;
    private const int MAX_Y = (Level.HEIGHT + Level.OVERSCAN) * Level.TILE_SIZE - Level.TILE_SIZE;

    private readonly Tile?[] matrix = new Tile?[ROWS * COLUMNS];

    /// <summary>Place in the level's list; 0 is the floor.</summary>
    public int index { get; } = index;

    public Level level { get; } = level;

    /// <summary>The tiles on this layer, removed ones included.</summary>
    public TileSet allTiles { get; } = new();

    /// <summary>False while the tiles await validation.</summary>
    public bool valid { get; set; }

    /// <summary>Whether a tile may stand with its top-left cell here.</summary>
    public static bool IsValidPosition(int x, int y) => x is >= -Level.OVERSCAN and <= MAX_X && y is >= -Level.OVERSCAN and <= MAX_Y;

    /// <summary>The layer on top of this one.</summary>
    public Layer? GetNext() => index + 1 < level.layers.Count ? level.layers[index + 1] : null;

    public Layer? GetPrevious() => index > 0 ? level.layers[index - 1] : null;

    /// <summary>No live tile in the rectangle; see-through ones only count with <paramref name="considerAllTiles"/>.</summary>
    public bool IsAreaEmpty(int left, int top, int width, int height, bool considerAllTiles)
    {
        for (int x = left; x < left + width; x++)
        {
            for (int y = top; y < top + height; y++)
            {
                if (GetTileAtPosition(x, y) is { } tile && (tile.opaque || considerAllTiles))
                    return false;
            }
        }
        return true;
    }

    /// <summary>Every cell of the rectangle holds a live opaque tile.</summary>
    public bool IsAreaFull(int left, int top, int width, int height)
    {
        for (int x = left; x < left + width; x++)
        {
            for (int y = top; y < top + height; y++)
            {
                if (!IsOpaque(x, y))
                    return false;
            }
        }
        return true;
    }

    /// <summary>The live tile that covers the cell.</summary>
    public Tile? GetTileAtPosition(int x, int y) => GetCell(x, y) is { removed: false } tile ? tile : null;

    public void InvalidateLayerAndPreviousLayer()
    {
        valid = false;
        GetPrevious()?.valid = false;
    }

    public void Validate()
    {
        if (valid)
            return;
        foreach (Tile tile in allTiles.Span)
        {
            if (!tile.removed)
                tile.Validate();
        }
        valid = true;
    }

    /// <summary>Lets the tiles drop by one layer where there is room; true when one did. Nothing falls onto the floor.</summary>
    public bool FallDown()
    {
        if (index <= 1)
            return false;
        Layer previous = level.layers[index - 1];
        bool moved = false;
        foreach (Tile tile in allTiles.ToArray())
        {
            if (!tile.removed)
                moved |= tile.FallDown(previous);
        }
        return moved;
    }

    /// <summary>How many of the four cells a tile at this position would share with live opaque tiles.</summary>
    internal int CountOpaqueCells(int x, int y) =>
        (IsOpaque(x, y) ? 1 : 0) + (IsOpaque(x + 1, y) ? 1 : 0) + (IsOpaque(x, y + 1) ? 1 : 0) + (IsOpaque(x + 1, y + 1) ? 1 : 0);

    /// <summary>Whether nothing touches a tile in row <paramref name="y"/> from this column.</summary>
    internal bool IsSideEmpty(int x, int y) => !IsOpaque(x, y) && !IsOpaque(x, y + 1);

    internal void Add(Tile tile)
    {
        AddTileToMatrix(tile);
        allTiles.Add(tile);
        InvalidateLayerAndPreviousLayer();
    }

    internal void Remove(Tile tile)
    {
        RemoveTileFromFineMatrix(tile);
        allTiles.Remove(tile);
        InvalidateLayerAndPreviousLayer();
    }

    private static int CellIndex(int x, int y) => (y + Level.OVERSCAN) * COLUMNS + x + Level.OVERSCAN;

    private Tile? GetCell(int x, int y) =>
        (uint)(x + Level.OVERSCAN) < COLUMNS && (uint)(y + Level.OVERSCAN) < ROWS ? matrix[CellIndex(x, y)] : null;

    private bool IsOpaque(int x, int y) => GetCell(x, y) is { removed: false, opaque: true };

    private void AddTileToMatrix(Tile tile)
    {
        if (!IsValidPosition(tile.x, tile.y))
            throw new InvalidOperationException(FormattableString.Invariant($"Invalid tile position: layer:{index}  x:{tile.x}  y:{tile.y}"));

        for (int x = tile.x; x < tile.x + Level.TILE_SIZE; x++)
        {
            for (int y = tile.y; y < tile.y + Level.TILE_SIZE; y++)
            {
                // Ghosts give way, so tiles may fall while a bomb is being aimed.
                if (GetTileAtPosition(x, y) is { opaque: true } other)
                {
                    RemoveTileFromFineMatrix(tile);
                    throw new InvalidOperationException(
                        $"Layer {index} already has a tile at {x}/{y}: {other.name} ({tile.name} wants to go there)");
                }
                matrix[CellIndex(x, y)] = tile;
            }
        }
    }

    private void RemoveTileFromFineMatrix(Tile tile)
    {
        for (int x = tile.x; x < tile.x + Level.TILE_SIZE; x++)
        {
            for (int y = tile.y; y < tile.y + Level.TILE_SIZE; y++)
            {
                if (GetCell(x, y) == tile)
                    matrix[CellIndex(x, y)] = null;
            }
        }
    }
}
