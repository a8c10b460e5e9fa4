namespace Quillster.Mahjong.Game.View.Tiles;

/// <summary>Goes with any other tile, and grins about it.</summary>
public sealed class WildcardTileView(Tile tile, TileBody body) : TileView(tile, body);
