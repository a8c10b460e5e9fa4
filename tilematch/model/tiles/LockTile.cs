namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Never pairs; keys open it, one solve each.</summary>
public sealed class LockTile : BlockingTile
{
    public const int MAX_REMAINING = 8;

    public LockTile() => requiredSolveCount = MAX_REMAINING;

    /// <summary>Keys on their way to this lock.</summary>
    public int queuedSolvesCount { get; set; }

    public bool canReceiveKeys => originalIsAccessible && requiredSolveCount - queuedSolvesCount > 0;
}
