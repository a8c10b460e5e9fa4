namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>A floor tile of the second clear goal.</summary>
public sealed class Floor2Tile : FloorTile
{
    public Floor2Tile() => goalNumber = 1;
}
