namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Gives two tiles a fixer.</summary>
public sealed class FixerBombTile : BombTile
{
    private static readonly BombArea BOMB_AREA = new(-1, -1, 3, 3, 2);

    public override BombArea GetArea() => BOMB_AREA;

    public override bool IsAffectedTile(int anchorX, int anchorY, Tile? tile) =>
        base.IsAffectedTile(anchorX, anchorY, tile) && tile!.addOn is null;
}
