using System.Numerics;

namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Clears tiles along a row.</summary>
public class HorizontalBombTile : LineBombTile
{
    private static readonly BombArea BOMB_AREA = new(-2, 0, 5, 0.5f, 5);

    /// <summary>The upper and the lower cell row of the aimed tile.</summary>
    private static readonly Vector2[] AFFECTING_POSITIONS = [new(0, 0), new(0, 0.5f)];

    public override IReadOnlyList<Vector2> affectingPositions => AFFECTING_POSITIONS;

    public override BombArea GetArea() => BOMB_AREA;

    public override bool ValidGhostTilePosition(BombTarget bombTarget, int x, int y) => y == bombTarget.tileY;
}
