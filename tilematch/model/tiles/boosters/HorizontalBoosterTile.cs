/*
 * Pairs only with its exact type, so not with derived kinds.
 */
namespace Quillster.Mahjong.Game.Model.Tiles;

public class HorizontalBoosterTile : BoosterTile;
