/*
 * Runs the end of a level in two steps: Open takes the current level, reports one that was not won
 * to its progress and hides the buttons, then AnimateOpenCo lets the figure grow and brings them
 * back. ShowButtons therefore runs with false first and with true after the wait. Subclasses
 * choose the sound, further buttons and what continuing does.
 */
namespace Quillster.Mahjong.Main.View;

/// <summary>Tells how a level ended. Its buttons come when it has been seen.</summary>
public abstract class LevelEndPopupViewBase : PopupView
{
    private const float AppearSeconds = .7f;

    public required Bottone continueButton { get; init; }
    public required Label continueButtonText { get; init; }

    /// <summary>Whoever tells the end feels it.</summary>
    public required UiBox figure { get; init; }

    protected Level? level { get; private set; }

    public override Action? CloseControl => continueButton.GameObject.ActiveSelf ? ClosePressed : null;

    protected abstract Sound EndSound { get; }

    public override void Open()
    {
        base.Open();
        level = LevelView.instance?.level;
        if (level is { finishReason: not Level.FinishReason.Success }) level.levelProgress.LevelFinished(level.finishReason);
        ShowButtons(false);
        EndSound.Play();
    }

    public override IEnumerator AnimateOpenCo()
    {
        Fade(0, 1, .2f);
        // The closing slide leaves the panel 90 higher, and this opening has no slide of its own
        // to bring it back.
        Transform.LocalPosition = Vector3.Zero;
        VelmaroTween.Scala(figure.GameObject, 1, AppearSeconds / 2).SetFrom(Vector3.Zero).SetCurvaAnimazione(Ease.OutBack(2));
        yield return Wait.Seconds(AppearSeconds);
        ShowButtons(true);
    }

    protected virtual void ShowButtons(bool show) => continueButton.GameObject.SetActive(show);

    protected abstract void ContinueButtonPressed();

    protected override void Created()
    {
        base.Created();
        continueButton.callback.onTap.Wire(ContinueButtonPressed);
    }
}
