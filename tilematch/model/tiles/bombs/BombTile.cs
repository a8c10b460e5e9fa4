using System.Numerics;

namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>
/// The effect of a booster or a power-up while it is aimed and explodes. It never stands on a layer. Each kind
/// decides what can be aimed at, how large its area is and which tiles it can act on.
/// </summary>
public abstract class BombTile : Tile
{
    public const string TYPE_SUFFIX = "BombTile";

    // What an aim is worth: first the tiles hit, then special ones, then nearness, then height.
    private const int AFFECTED_TILE_RATING = 100_000_000;
    private const int SPECIAL_TILE_RATING = 1_000_000;
    private const int NEARNESS_RATING = 1_000;
    private const int MAX_DISTANCE = 999;

    private static readonly Vector2[] AFFECTING_POSITIONS = [Vector2.Zero];

    /// <summary>Counts as a booster's bomb, after which the next booster pair appears.</summary>
    public virtual bool spawnBoosters => true;

    /// <summary>Offsets, in tiles, from the aimed tile to the anchors that are tried for it.</summary>
    public virtual IReadOnlyList<Vector2> affectingPositions => AFFECTING_POSITIONS;

    /// <summary>The tiles that can be aimed at.</summary>
    public virtual IEnumerable<Tile> bombTargetTiles => level.accessibleTiles.FindAll(tile => IsAffectedTile(tile.x, tile.y, tile));

    /// <summary>The class is named after its booster.</summary>
    public BoosterName boosterName => EnumUtil.Parse<BoosterName>(GetType().Name[..^TYPE_SUFFIX.Length]);

    public abstract BombArea GetArea();

    public override bool WillSolve(Tile? tile) => throw new NotImplementedException("A bomb never pairs.");

    public BombTarget GetTarget(int tileX, int tileY, int anchorX, int anchorY)
    {
        var target = new BombTarget(this, tileX, tileY, anchorX, anchorY, GetArea());
        InitializeBombTarget(target);
        return target;
    }

    /// <summary>Finds out what the aim hits and how good it is.</summary>
    public virtual void InitializeBombTarget(BombTarget bombTarget)
    {
        List<Tile> found = FindTilesInArea(bombTarget);
        int distances = found.Sum(tile => DistanceToAim(bombTarget, tile));
        int layers = found.Sum(tile => tile.layer!.index);
        int specialTiles = found.Count(tile => tile is Floor2Tile or ViralSpawnTile or LockTile);

        bombTarget.affectedTiles = GetClosestTiles(bombTarget.anchorX, bombTarget.anchorY, found, bombTarget.area.count);
        bombTarget.isAffecting = bombTarget.affectedTiles.Count > 0;
        bombTarget.rating = RateSolves(bombTarget.affectedTiles.Count) + specialTiles * SPECIAL_TILE_RATING + RateNearness(distances) + layers;
    }

    /// <summary>Whether the bomb can act on this tile.</summary>
    public virtual bool IsAffectedTile(int anchorX, int anchorY, Tile? tile) =>
        tile is StandardTile or KeyTile or MovesChangerTile or MultiTile or FloorTile { blocked: true };

    /// <summary>Puts ghost tiles where the target's area lacks tiles, close to the aimed tile first.</summary>
    public virtual void CreateGhostTiles(BombTarget bombTarget)
    {
        bombTarget.ghostTiles = [];
        int left = bombTarget.tileX + bombTarget.areaX - 1;
        int top = bombTarget.tileY + bombTarget.areaY - 1;
        var cells = new List<(int X, int Y, int Distance)>();
        for (int x = left; x < bombTarget.tileX + bombTarget.areaWidth; x++)
        {
            for (int y = top; y < bombTarget.tileY + bombTarget.areaHeight; y++)
                cells.Add((x, y, SquaredDistance(x, y, bombTarget.tileX, bombTarget.tileY)));
        }

        int missing = bombTarget.missingAffectedTilesCount;
        foreach ((int x, int y, _) in InSeededOrder(cells, left + top, cell => cell.Distance))
        {
            if (missing <= 0)
                return;
            if (!ValidGhostTilePosition(bombTarget, x, y) || AddGhostTileAt(x, y) is not { } ghost)
                continue;
            bombTarget.ghostTiles.Add(ghost);
            missing--;
        }
    }

    public virtual bool ValidGhostTilePosition(BombTarget bombTarget, int x, int y) => true;

    /// <summary>The tiles nearest to the anchor, upper layers first. The same anchor always makes the same choice.</summary>
    public static List<Tile> GetClosestTiles(int anchorX, int anchorY, IEnumerable<Tile> tiles, int count)
    {
        IEnumerable<TileAndDistance> rated = tiles.Select(tile =>
            new TileAndDistance(tile, (int)MathF.Round(MathF.Sqrt(SquaredDistance(tile.x, tile.y, anchorX, anchorY)))));
        return [.. InSeededOrder(rated, anchorX + anchorY, entry => (entry.distance, -entry.tile.layer!.index)).Take(count).Select(entry => entry.tile)];
    }

    public static Tile? GetClosestTile(int anchorX, int anchorY, IEnumerable<Tile> tiles) =>
        GetClosestTiles(anchorX, anchorY, tiles, 1).FirstOrDefault();

    protected static int DistanceToAim(BombTarget bombTarget, Tile tile) =>
        Math.Abs(bombTarget.tileX - tile.x) + Math.Abs(bombTarget.tileY - tile.y);

    protected static int RateNearness(int distances) => (MAX_DISTANCE - distances) * NEARNESS_RATING;

    protected static int RateSolves(int solves) => solves * AFFECTED_TILE_RATING;

    private static int SquaredDistance(int x, int y, int otherX, int otherY) => (x - otherX) * (x - otherX) + (y - otherY) * (y - otherY);

    /// <summary>Orders by key; entries with equal keys follow in an order that depends only on the seed.</summary>
    private static IEnumerable<T> InSeededOrder<T, TKey>(IEnumerable<T> entries, int seed, Func<T, TKey> key)
    {
        var random = new Random(seed);
        foreach (IGrouping<TKey, T> group in entries.GroupBy(key).OrderBy(group => group.Key))
        {
            List<T> rest = [.. group];
            while (rest.Count > 0)
            {
                int index = random.Next(rest.Count);
                yield return rest[index];
                rest.RemoveAt(index);
            }
        }
    }

    private List<Tile> FindTilesInArea(BombTarget target)
    {
        var found = new List<Tile>();
        for (int x = target.anchorX + target.areaX; x < target.anchorX + target.areaWidth; x++)
        {
            for (int y = target.anchorY + target.areaY; y < target.anchorY + target.areaHeight; y++)
            {
                if (level.GetTileAtPosition(x, y) is { solved: false, isFullyVisible: true } tile
                    && !found.Contains(tile) && IsAffectedTile(target.anchorX, target.anchorY, tile))
                    found.Add(tile);
            }
        }
        return found;
    }

    private GhostTile? AddGhostTileAt(int x, int y)
    {
        Layer ground = level.layers[1];
        if (!Layer.IsValidPosition(x, y) || !ground.IsAreaEmpty(x, y, Level.TILE_SIZE, Level.TILE_SIZE, true))
            return null;
        int number = ModelHost.Current.NextNumber("GHOST");
        var ghost = new GhostTile { level = level, name = $"GHOST_{number}", x = x, y = y, layer = ground };
        level.Validate();
        return ghost;
    }
}
