namespace Quillster.Mahjong.Main.View;

/// <summary>No tile lies free any more. The board can be mixed for a payment.</summary>
public sealed class OutOfFreeTilesPopupView : MissingGoalsEndPopupView
{
    protected override void PlayOn(LevelView board)
    {
        board.Continue();
        board.Reshuffle();
    }
}
