namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>A pair tile that takes two solves.</summary>
public class MultiTile : IconTile
{
    public MultiTile() => requiredSolveCount = 2;
}
