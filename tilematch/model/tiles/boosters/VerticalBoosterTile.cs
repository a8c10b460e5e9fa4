/*
 * Stays unsealed as a base, yet pairs only with its exact type.
 */
namespace Quillster.Mahjong.Game.Model.Tiles;

public class VerticalBoosterTile : BoosterTile;
