namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Gives tiles an extra move.</summary>
public sealed class MovesBombTile : BombTile
{
    private static readonly BombArea BOMB_AREA = new(-1, -1, 3, 3, 5);

    public override BombArea GetArea() => BOMB_AREA;

    /// <summary>Of the tiles that can carry a move, those that have none yet and are not hidden.</summary>
    public override bool IsAffectedTile(int anchorX, int anchorY, Tile? tile) =>
        tile is (StandardTile or MovesChangerTile) and { addOn: not (MoveAddOn or FogAddOn) };
}
