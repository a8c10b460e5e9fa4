/*
 * Offers as targets the tiles IsTarget lists, then hits the single tile on the aimed cell.
 */
namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Strikes one tile: solves it, or takes off what holds it.</summary>
public sealed class HammerBombTile : BombTile
{
    private const int HIGHEST_VIRAL_COUNTER = 2;

    /// <summary>
    /// Half a tile is one cell, so the scan reads just the anchor cell.
    /// </summary>
    private static readonly BombArea AREA = new(0, 0, 0.5f, 0.5f, 1);

    public override bool spawnBoosters => false;

    public override IEnumerable<Tile> bombTargetTiles => level.remainingTiles.FindAll(IsTarget);

    public override BombArea GetArea() => AREA;

    /// <summary>
    /// IsTarget has already chosen; the area scan still drops solved or covered tiles.
    /// </summary>
    public override bool IsAffectedTile(int anchorX, int anchorY, Tile? tile) => true;

    /// <summary>
    /// Fog counts on any visible tile. A viral spawn tile at its cap of 3 is no target, at 2 it is.
    /// </summary>
    private static bool IsTarget(Tile tile) =>
        tile is { isFullyVisible: true, addOn: FogAddOn }
            or IceTile { isFullyVisible: true, blockCounter: not 0 }
            or StandardTile { isAccessible: true }
            or BoosterTile { isAccessible: true }
            or MovesChangerTile { isAccessible: true }
            or KeyTile { isAccessible: true }
            or MultiBlockingTile { originalIsAccessible: true }
            or LockTile { originalIsAccessible: true }
            or ViralSpawnTile { isAccessible: true, counter: <= HIGHEST_VIRAL_COUNTER };
}
