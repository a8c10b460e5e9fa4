/*
 * Inherits all behaviour; the class name before the suffix gives boosterName.
 */
namespace Quillster.Mahjong.Game.Model.Tiles;

public sealed class RainBoosterTile : BoosterTile;
