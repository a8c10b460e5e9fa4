namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Gives tiles an extra move.</summary>
public sealed class MovesBombTile : BombTile
{
    private static readonly BombArea BOMB_AREA = new(-1, -1, 3, 3, 5);

    public override BombArea GetArea() => BOMB_AREA;

    public override bool IsAffectedTile(int anchorX, int anchorY, Tile? tile) =>
        base.IsAffectedTile(anchorX, anchorY, tile) && tile!.addOn is not (MoveAddOn or FogAddOn);
}
