using System.Numerics;

namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Clears tiles along a column.</summary>
public class VerticalBombTile : LineBombTile
{
    private static readonly BombArea BOMB_AREA = new(0, -2, 0.5f, 5, 5);

    /// <summary>The left and the right cell column of the aimed tile.</summary>
    private static readonly Vector2[] AFFECTING_POSITIONS = [new(0, 0), new(0.5f, 0)];

    public override IReadOnlyList<Vector2> affectingPositions => AFFECTING_POSITIONS;

    public override BombArea GetArea() => BOMB_AREA;

    public override bool ValidGhostTilePosition(BombTarget bombTarget, int x, int y) => x == bombTarget.tileX;
}
