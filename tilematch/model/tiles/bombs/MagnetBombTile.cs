namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Pulls tiles off the board.</summary>
public sealed class MagnetBombTile : BombTile
{
    private static readonly BombArea BOMB_AREA = new(-2, -1, 3, 3, 6);

    public override BombArea GetArea() => BOMB_AREA;
}
