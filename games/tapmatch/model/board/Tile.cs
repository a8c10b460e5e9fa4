namespace Harrowmint.Doravix.TapMatch.Levels.Model;

/// <summary>One square tile. It covers 2 × 2 half-cells, from (x, y) to (x + 1, y + 1); y grows upward.</summary>
public class Tile(Level level)
{
    private int _x;
    private int _y;
    private Layer? _layer;
    private bool _removed;
    private bool _isAccessible;
    private bool _isFullyCovered;

    /// <summary>The free or covered state changed, or somebody asked for a refresh.</summary>
    public event Action OnUpdated = delegate { };

    public Level level { get; } = level;

    public string name { get; set; } = "";

    public int x
    {
        get => _x;
        set
        {
            if (_layer != null)
                throw new InvalidOperationException("Cannot change X when on layer");
            _x = value;
        }
    }

    public int y
    {
        get => _y;
        set
        {
            if (_layer != null)
                throw new InvalidOperationException("Cannot change Y when on layer");
            _y = value;
        }
    }

    /// <summary>The layer that holds the tile; none while it is in the stack. Setting it moves the tile.</summary>
    public Layer? layer
    {
        get => _layer;
        set
        {
            if (value == _layer)
                return;
            if (value != null && name.Length == 0)
                throw new InvalidOperationException("Cannot add tile without name to layer!");

            _layer?.Release(this);
            _layer = null;
            value?.Accept(this);
            _layer = value;
        }
    }

    /// <summary>Icons count from 1; 0 is a tile that was not dealt yet.</summary>
    public int iconNumber { get; set; }

    /// <summary>1 while the tile still has to be matched, 0 afterwards.</summary>
    public int requiredSolveCount { get; private set; } = 1;

    public bool solved
    {
        get => requiredSolveCount == 0;
        set
        {
            if (value == solved)
                return;
            requiredSolveCount = value ? 0 : 1;
            _layer?.InvalidateLayerAndPreviousLayers();
        }
    }

    /// <summary>The tile has left the board. Grid queries do not see it.</summary>
    public virtual bool removed
    {
        get => _removed;
        set
        {
            if (value == _removed)
                return;
            _removed = value;
            _layer?.InvalidateLayerAndPreviousLayers();
        }
    }

    /// <summary>No tile of a higher layer overlaps this one.</summary>
    public bool isAccessible
    {
        get
        {
            CheckLayerAndNextLayer();
            return _isAccessible;
        }
    }

    /// <summary>Some higher layer hides this tile completely.</summary>
    public bool isFullyCovered
    {
        get
        {
            CheckLayerAndNextLayer();
            return _isFullyCovered;
        }
    }

    /// <summary>The tile is flying into or out of the stack.</summary>
    public bool stacking { get; set; }

    /// <summary>The icons of all tiles beneath this one, down to the lowest layer.</summary>
    public HashSet<int> blockedIconNumbers { get; private set; } = [];

    /// <summary>Recomputes the free and covered state and tells the listeners when it changed.</summary>
    public virtual void Validate()
    {
        var (wasAccessible, wasFullyCovered) = (_isAccessible, _isFullyCovered);
        ComputeIsAccessible();
        if (_isAccessible != wasAccessible || _isFullyCovered != wasFullyCovered)
            TriggerUpdated();
    }

    public virtual void ComputeIsAccessible()
    {
        _isAccessible = true;
        _isFullyCovered = false;
        for (var above = _layer?.GetNext(); above != null && !_isFullyCovered; above = above.GetNext())
        {
            if (_isAccessible)
                _isAccessible = above.IsAreaEmpty(x, y, Level.TILE_SIZE, Level.TILE_SIZE);
            if (!_isAccessible)
                _isFullyCovered = above.IsAreaFull(x, y, Level.TILE_SIZE, Level.TILE_SIZE);
        }
    }

    public virtual void Reset() => removed = false;

    public void TriggerUpdated() => OnUpdated();

    /// <summary>Returns a stacked tile to the layer it came from.</summary>
    public void PutBack(int layerIndex)
    {
        removed = false;
        level.allTiles.Add(this);
        layer = level.layers[layerIndex];
        level.Validate(false);
    }

    /// <summary>The topmost tile under each of the four half-cells, each tile once.</summary>
    public List<Tile> GetTilesBelow()
    {
        List<Tile> below = new(4);
        for (var cellX = x; cellX < x + Level.TILE_SIZE; cellX++)
        {
            for (var cellY = y; cellY < y + Level.TILE_SIZE; cellY++)
            {
                if (FindTileBelow(cellX, cellY) is { } tile && !below.Contains(tile))
                    below.Add(tile);
            }
        }

        return below;
    }

    public void ComputeBlockedIconNumbers() => ComputeBlockedIconNumbers(GetTilesBelow());

    internal void ComputeBlockedIconNumbers(IReadOnlyList<Tile> below)
    {
        blockedIconNumbers = [];
        foreach (var tile in below)
        {
            blockedIconNumbers.UnionWith(tile.blockedIconNumbers);
            blockedIconNumbers.Add(tile.iconNumber);
        }
    }

    /// <summary>Takes the icon away, so that the tile can be dealt again.</summary>
    internal void ClearIcon()
    {
        iconNumber = 0;
        blockedIconNumbers = [];
    }

    public override string ToString() =>
        $"{name}:{GetType().Name}({iconNumber}{(removed ? ",removed" : "")}{(solved ? ",solved" : "")})";

    /// <summary>Stale flags would be wrong answers, so reading them before revalidation is an error.</summary>
    private void CheckLayerAndNextLayer()
    {
        if (_layer?.GetNext() is { valid: false })
            throw new InvalidOperationException("next layer is invalid!");
        if (_layer is { valid: false })
            throw new InvalidOperationException("layer is invalid!");
    }

    private Tile? FindTileBelow(int cellX, int cellY)
    {
        for (var lower = _layer?.GetPrevious(); lower != null; lower = lower.GetPrevious())
        {
            if (lower.GetTileAtPosition(cellX, cellY) is { } tile)
                return tile;
        }

        return null;
    }
}
