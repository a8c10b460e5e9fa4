namespace Quillster.Mahjong.Main.View;

/// <summary>The level is won, and the game ends with it.</summary>
public sealed class WonPopupView : LevelEndPopupViewBase
{
    public int rewardForRemainingMoves { get; set; }

    public override Action? CloseControl => continueButton.GameObject.ActiveSelf ? ContinueButtonPressed : null;

    protected override Sound EndSound => MahjongSounds.Won;

    protected override void ShowButtons(bool show)
    {
        base.ShowButtons(show);
        continueButtonText.Text = Words.Of("continue");
    }

    protected override void ContinueButtonPressed() => Bridge.GameFinishedSingle(GameFinishedState.SINGLE_WIN, 0);
}
