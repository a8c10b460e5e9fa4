namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>A pair tile that takes three solves.</summary>
public sealed class Multi3Tile : MultiTile
{
    public Multi3Tile() => requiredSolveCount = 3;
}
