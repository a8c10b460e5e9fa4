namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Clears tiles along a line, and also opens locks, fog and infections on it.</summary>
public abstract class LineBombTile : BombTile
{
    public override bool IsAffectedTile(int anchorX, int anchorY, Tile? tile) =>
        base.IsAffectedTile(anchorX, anchorY, tile) || tile is { addOn: FogAddOn or ViralAddOn } or LockTile { canReceiveKeys: true };
}
