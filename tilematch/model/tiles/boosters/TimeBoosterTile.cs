/*
 * Adds only a distinct type, which decides both pairing and boosterName.
 */
namespace Quillster.Mahjong.Game.Model.Tiles;

public sealed class TimeBoosterTile : BoosterTile;
