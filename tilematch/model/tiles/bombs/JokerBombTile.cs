/*
 * Aims at any fully visible remaining tile and hits just that one, through a one-cell area.
 */
namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Solves any one tile that can be seen.</summary>
public sealed class JokerBombTile : BombTile
{
    private static readonly BombArea AREA = new(0, 0, 0.5f, 0.5f, 1);

    public override bool spawnBoosters => false;

    public override IEnumerable<Tile> bombTargetTiles => level.remainingTiles.FindAll(tile => tile.isFullyVisible);

    public override BombArea GetArea() => AREA;

    /// <summary>
    /// Accepts everything because the area scan itself requires unsolved, fully visible tiles.
    /// </summary>
    public override bool IsAffectedTile(int anchorX, int anchorY, Tile? tile) => true;
}
