using Quillster.Mahjong.Shared.Model.Tutorials;

namespace Quillster.Mahjong.Tutorials.View;

/// <summary>Tells step by step which tiles are free. Each tap leads on, and the clock waits.</summary>
public sealed class EnterLevelTutorialView : TutorialView
{
    private bool isClockStopped;

    public override TutorialName tutorialName => TutorialName.FreeTiles;

    public override void ClickCoverPressed()
    {
        if (currentStepNumber == 0) return;
        if (currentStepNumber < tutorialStepViews.Count)
        {
            ActivateStep(currentStepNumber + 1);
            return;
        }
        tutorialsView.SetClickCoverActive(false);
        ReleaseClock();
        Finish();
    }

    public override void Abort()
    {
        base.Abort();
        isClockStopped = false;
    }

    protected override void StartTutorial()
    {
        tutorialsView.SetClickCoverActive(true);
        level.PauseTimer();
        isClockStopped = true;
        ActivateStep(1);
    }

    private void ReleaseClock()
    {
        if (isClockStopped) level.UnpauseTimer();
        isClockStopped = false;
    }
}
