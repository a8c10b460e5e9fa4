namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>Trembles where a tile is going to fall.</summary>
public sealed class PreviewTileView(Tile tile, TileBody body) : TileView(tile, body)
{
    protected override void Started() => Play(Clip.StandardTileAffected);
    protected override void PerformUpdate() { }
}
