namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Gives tiles extra time.</summary>
public sealed class TimeBombTile : BombTile
{
    private static readonly BombArea BOMB_AREA = new(-1, -1, 3, 3, 5);

    public override BombArea GetArea() => BOMB_AREA;

    /// <summary>Only plain tiles can carry extra time.</summary>
    public override bool IsAffectedTile(int anchorX, int anchorY, Tile? tile) => tile is StandardTile { addOn: null };
}
