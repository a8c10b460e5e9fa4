namespace Quillster.Mahjong.Game.Model.Levels;

/// <summary>The lists that follow from the free-tile rule. They all keep the order of <see cref="allTiles"/>.</summary>
public sealed partial class Level
{
    private readonly List<Tile> solvable = [];
    private bool solvableIsCurrent;

    /// <summary>Tiles still in play.</summary>
    public List<Tile> remainingTiles { get; } = [];

    /// <summary>Tiles removed or solved.</summary>
    public List<Tile> removedTiles => [.. allTiles.Where(tile => tile is not FloorTile && IsOffTheBoard(tile))];

    /// <summary>The free ones of the remaining tiles.</summary>
    public List<Tile> accessibleTiles { get; } = [];

    /// <summary>The floor as it is; tiles that a respawn took away are gone.</summary>
    public List<FloorTile> allFloorTiles { get; } = [];

    public int remainingLockTilesCount { get; private set; }

    /// <summary>Lock tiles that can take a key now.</summary>
    public int receivingLockTilesCount { get; private set; }

    public List<PairTile> accessiblePairTiles => [.. accessibleTiles.OfType<PairTile>()];

    /// <summary>Free tiles that can be solved now. Only worked out when asked for: giving a board its icons validates it far more often.</summary>
    public List<Tile> solvableTiles
    {
        get
        {
            if (!solvableIsCurrent)
                ComputeSolvableTiles();
            return solvable;
        }
    }

    public int accessiblePairsCount => accessiblePairTiles.GroupBy(tile => tile.pairId).Sum(group => group.Count() / 2);

    public List<SingleTile> remainingSingleTiles => RemainingOf<SingleTile>();

    public List<ViralSpawnTile> remainingViralSpawnTiles => RemainingOf<ViralSpawnTile>();

    /// <summary>Brings tiles and lists up to date where something changed, or everywhere with <paramref name="force"/>.</summary>
    public void Validate(bool force = false)
    {
        bool changed = false;
        foreach (Layer layer in layers)
        {
            if (force)
                layer.valid = false;
            changed |= !layer.valid;
            layer.Validate();
        }
        if (!changed)
            return;

        ComputeRemainingTiles();
        solvableIsCurrent = false;
    }

    private List<T> RemainingOf<T>() where T : Tile
    {
        var found = new List<T>();
        foreach (Tile tile in remainingTiles)
        {
            if (tile is T wanted)
                found.Add(wanted);
        }
        return found;
    }

    private static bool IsOffTheBoard(Tile tile) => tile.removed || tile.solved;

    private void ComputeRemainingTiles()
    {
        remainingTiles.Clear();
        accessibleTiles.Clear();
        allFloorTiles.Clear();
        remainingLockTilesCount = 0;
        receivingLockTilesCount = 0;

        foreach (Tile tile in allTiles.Span)
        {
            if (tile is FloorTile floorTile)
            {
                if (floorTile is { removed: false, layer: not null })
                    allFloorTiles.Add(floorTile);
                continue;
            }
            if (IsOffTheBoard(tile))
                continue;
            remainingTiles.Add(tile);
            if (tile.LastAccessible)
                accessibleTiles.Add(tile);
            if (tile is LockTile lockTile)
            {
                remainingLockTilesCount++;
                receivingLockTilesCount += lockTile.canReceiveKeys ? 1 : 0;
            }
        }
    }

    private void ComputeSolvableTiles()
    {
        solvable.Clear();
        for (int i = 0; i < accessibleTiles.Count; i++)
        {
            Tile tile = accessibleTiles[i];
            for (int j = i + 1; j < accessibleTiles.Count; j++)
            {
                if (tile.WillSolve(accessibleTiles[j]))
                {
                    AddSolvable(tile);
                    AddSolvable(accessibleTiles[j]);
                }
            }
        }
        // Wildcards and the like are solvable by themselves.
        foreach (Tile tile in accessibleTiles)
        {
            if (tile is not (PairTile or BlockingTile))
                AddSolvable(tile);
        }
        solvableIsCurrent = true;
    }

    private void AddSolvable(Tile tile)
    {
        if (!solvable.Contains(tile))
            solvable.Add(tile);
    }
}
