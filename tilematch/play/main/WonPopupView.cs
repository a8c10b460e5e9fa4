namespace Quillster.Mahjong.Main.View;

/// <summary>The last level of the map is won: there is no next one to offer.</summary>
public sealed class WonPopupView : LevelEndPopupViewBase
{
    public override Action? CloseControl => continueButton.GameObject.ActiveSelf ? ContinueButtonPressed : null;

    protected override Sound EndSound => MahjongSounds.Won;

    protected override void ShowButtons(bool show)
    {
        base.ShowButtons(show);
        continueButtonText.Text = Words.Of("continue");
    }

    protected override void ContinueButtonPressed() => Bridge.GameFinishedSingle(GameFinishedState.SINGLE_WIN, 0);
}
