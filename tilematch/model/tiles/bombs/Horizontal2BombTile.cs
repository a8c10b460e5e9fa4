/*
 * Behaves as HorizontalBombTile; only boosterName differs, being parsed from the class name.
 */
namespace Quillster.Mahjong.Game.Model.Tiles;

public sealed class Horizontal2BombTile : HorizontalBombTile;
