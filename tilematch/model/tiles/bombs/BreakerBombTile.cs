namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Breaks what is nearest to the aim: first blocked floor, then ice and multi tiles, then plain tiles.</summary>
public sealed class BreakerBombTile : BombTile
{
    private const int MAX_FLOOR_TILES = 2;
    private const int MAX_BLOCKER_TILES = 2;
    private const int MAX_OTHER_TILES = 1;

    /// <summary>It reaches the whole board, so no area is scanned and no ghost stands in for a missing tile.</summary>
    private static readonly BombArea NO_AREA = new(0, 0, 0, 0, 0);

    /// <summary>Whoever sleeps on the floor, too: often nobody else is left on the board.</summary>
    public override IEnumerable<Tile> bombTargetTiles => base.bombTargetTiles.Concat(level.allFloorTiles.Where(IsOpenAndBlocked));

    public override BombArea GetArea() => NO_AREA;

    public override void InitializeBombTarget(BombTarget bombTarget)
    {
        int floor = MAX_FLOOR_TILES;
        int blocker = MAX_BLOCKER_TILES;
        int remaining = floor + blocker + MAX_OTHER_TILES;
        while (remaining > 0)
        {
            int solves = 1;
            Tile? tile;
            if (floor > 0)
            {
                tile = FindClosest(bombTarget, level.allFloorTiles, IsOpenAndBlocked);
                if (tile is null)
                {
                    // Blockers make up for missing floor tiles.
                    blocker += floor;
                    floor = 0;
                    continue;
                }
                floor--;
            }
            else if (blocker > 0)
            {
                tile = FindClosest(bombTarget, level.remainingTiles, candidate => candidate.isFullyVisible && IsBlockerTile(candidate));
                if (tile is null)
                {
                    blocker = 0;
                    continue;
                }
                solves = Math.Min(blocker, tile is IceTile ice ? ice.blockCounter : tile.requiredSolveCount - 1);
                blocker -= solves;
            }
            else
            {
                tile = FindClosest(bombTarget, level.accessibleTiles,
                    candidate => !IsBlockerTile(candidate) && IsAffectedTile(bombTarget.anchorX, bombTarget.anchorY, candidate));
                if (tile is null)
                    break;
            }

            bombTarget.affectedTiles.Add(tile);
            bombTarget.affectedCounts.Add(solves);
            remaining -= solves;
        }

        KeepSolvesEven(bombTarget);
        bombTarget.isAffecting = bombTarget.affectedTiles.Count > 0;
        bombTarget.rating = RateSolves(bombTarget.affectedCounts.Sum())
            + RateNearness(bombTarget.affectedTiles.Sum(tile => DistanceToAim(bombTarget, tile)));
    }

    /// <summary>Strikes one of the affected tiles once.</summary>
    public void Break(Tile tile)
    {
        switch (tile)
        {
            case IceTile ice:
                ice.DecreaseBlockCounter();
                ice.layer!.valid = false;
                break;
            case FloorTile floorTile:
                floorTile.blocked = false;
                break;
            default:
                tile.Solve(this);
                break;
        }
        level.TilesSolved(Level.MoveReason.NoMove);
        tile.TriggerUpdated();
    }

    /// <summary>Gives up the last solve of a pair tile when their number is odd: one tile of the board could never be paired.</summary>
    private static void KeepSolvesEven(BombTarget target)
    {
        int solves = target.affectedTiles.Zip(target.affectedCounts).Sum(hit => TakesSolves(hit.First) ? hit.Second : 0);
        if (solves % 2 == 0)
            return;
        int last = target.affectedTiles.FindLastIndex(TakesSolves);
        if (--target.affectedCounts[last] > 0)
            return;
        target.affectedTiles.RemoveAt(last);
        target.affectedCounts.RemoveAt(last);
    }

    private static bool IsOpenAndBlocked(Tile tile) => tile is FloorTile { isFullyVisible: true, blocked: true };

    /// <summary>Floor tiles are only opened, and ice only breaks.</summary>
    private static bool TakesSolves(Tile tile) => tile is not (FloorTile or IceTile);

    public static bool IsBlockerTile(Tile? tile) => tile is MultiTile { requiredSolveCount: > 1 } or IceTile { blockCounter: not 0 };

    private static Tile? FindClosest(BombTarget target, IEnumerable<Tile> tiles, Predicate<Tile> isCandidate) =>
        GetClosestTile(target.anchorX, target.anchorY, tiles.Where(tile => !target.affectedTiles.Contains(tile) && isCandidate(tile)));
}
