/*
 * Sweeps a row just as its base class does, adding nothing.
 */
namespace Quillster.Mahjong.Game.Controller.Tiles;

public sealed class Horizontal2BombTileController : HorizontalBombTileController;
