namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Shows for a while where a bomb will put a tile.</summary>
public sealed class PreviewTile : Tile
{
    public override bool WillSolve(Tile? tile) => false;
}
