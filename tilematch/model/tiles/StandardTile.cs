namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>The ordinary tile.</summary>
public sealed class StandardTile : IconTile;
