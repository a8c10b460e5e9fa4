/*
 * Gets boosterName from its class name, so renaming it changes the parse.
 */
namespace Quillster.Mahjong.Game.Model.Tiles;

public sealed class MovesBoosterTile : BoosterTile;
