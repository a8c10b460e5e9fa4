namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>The ordinary tile.</summary>
public class StandardTileView(Tile tile, TileBody body) : IconTileView(tile, body);
