namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Gives two tiles a fixer.</summary>
public sealed class FixerBombTile : BombTile
{
    private static readonly BombArea BOMB_AREA = new(-1, -1, 3, 3, 2);

    public override BombArea GetArea() => BOMB_AREA;

    /// <summary>Only plain tiles can carry a fixer.</summary>
    public override bool IsAffectedTile(int anchorX, int anchorY, Tile? tile) => tile is StandardTile { addOn: null };
}
