namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>Marks the part of a bomb's reach that holds no tile.</summary>
public sealed class GhostTileView(Tile tile, TileBody body) : TileView(tile, body)
{
    protected override void PerformUpdate() { }
}
