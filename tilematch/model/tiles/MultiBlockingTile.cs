namespace Quillster.Mahjong.Game.Model.Tiles;

/// <summary>Never pairs; moves wear it down while it is free.</summary>
public sealed class MultiBlockingTile : BlockingTile
{
    public const int MAX_REMAINING = 6;

    /// <summary>Only pairs with this icon or a lower one count.</summary>
    private const int HIGHEST_WEARING_ICON = 6;

    public MultiBlockingTile() => requiredSolveCount = MAX_REMAINING;

    public override void OnMove(Level.MoveReason moveReason)
    {
        base.OnMove(moveReason);
        if (!originalIsAccessible || !IsWearing(moveReason))
            return;
        Solve(this);
        level.TilesSolved(Level.MoveReason.NoMove);
    }

    private bool IsWearing(Level.MoveReason moveReason) => moveReason switch
    {
        Level.MoveReason.SingleTile => true,
        Level.MoveReason.SolvePair => level.lastSolvedPairTiles?[0] is IconTile { iconNumber: <= HIGHEST_WEARING_ICON },
        _ => false,
    };
}
