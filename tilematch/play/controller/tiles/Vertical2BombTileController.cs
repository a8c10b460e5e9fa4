/*
 * Clears a column just as its base class does, adding nothing.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

public sealed class Vertical2BombTileController : VerticalBombTileController;
