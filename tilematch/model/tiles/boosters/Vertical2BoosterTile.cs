/*
 * Never pairs with a plain VerticalBoosterTile, although it derives from it.
 */
namespace Quillster.Mahjong.Game.Model.Tiles;

public sealed class Vertical2BoosterTile : VerticalBoosterTile;
