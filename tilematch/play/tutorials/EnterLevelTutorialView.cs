/*
 * Shows its steps one after another under a click cover while the level's timer rests, and
 * finishes with the tap on the last step.
 */
namespace Quillster.Mahjong.Tutorials.View;

/// <summary>Tells something step by step. Each tap leads on, and the clock waits.</summary>
public class EnterLevelTutorialView : TutorialView
{
    /// <summary>
    /// The level that StartTutorial paused, kept so that the last tap lets that same one go on.
    /// </summary>
    private Level? stopped;

    public override void Abort()
    {
        base.Abort();
        stopped = null;
    }

    protected override void StartTutorial()
    {
        tutorialsView.DisableUI();
        tutorialsView.SetClickCoverActive(true);
        stopped = level;
        stopped?.PauseTimer();
        ActivateStep(1);
    }

    protected override void ClickCoverPressed()
    {
        if (currentStepNumber < tutorialStepViews.Count)
        {
            ActivateStep(currentStepNumber + 1);
            return;
        }
        tutorialsView.SetClickCoverActive(false);
        stopped?.UnpauseTimer();
        stopped = null;
        Finish();
    }
}
