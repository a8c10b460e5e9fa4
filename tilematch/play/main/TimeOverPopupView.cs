namespace Quillster.Mahjong.Main.View;

/// <summary>The clock has run out. Another half minute can be paid for.</summary>
public sealed class TimeOverPopupView : MissingGoalsEndPopupView
{
    /// <summary>Just so much that the clock begins with its full number.</summary>
    private const float MoreSeconds = 30.99f;

    protected override void PlayOn(LevelView board)
    {
        board.level!.InitPausedRemainingSeconds(MoreSeconds);
        board.Continue();
    }
}
