namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Gives tiles the icon of the aimed one.</summary>
public sealed class SwitchBombTile : BombTile
{
    private static readonly BombArea BOMB_AREA = new(-1, -1, 3, 3, 5);

    public override BombArea GetArea() => BOMB_AREA;

    /// <summary>The aimed tile itself, and the tiles that differ from it by their icon.</summary>
    public override bool IsAffectedTile(int anchorX, int anchorY, Tile? tile)
    {
        if (tile is not (StandardTile or MovesChangerTile or MultiTile) || tile.addOn is FogAddOn)
            return false;
        Tile? anchorTile = level.GetTileAtPosition(anchorX, anchorY);
        return anchorTile == tile || anchorTile is IconTile anchor && anchor.iconNumber != ((IconTile)tile).iconNumber;
    }
}
