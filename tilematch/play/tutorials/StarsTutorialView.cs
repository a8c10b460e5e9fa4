namespace Quillster.Mahjong.Tutorials.View;

/// <summary>Waits in the background until the first stars of a level are uncovered, and then tells what they are for.</summary>
public sealed class StarsTutorialView : TutorialView
{
    private const int Enough = 3;

    protected override void Created() => FindButton().callback.onTap.Wire(ButtonPressed);

    protected override void StartTutorial() => Run(WaitForStarsCo());

    private IEnumerator WaitForStarsCo()
    {
        if (level is not { } watched || watched.goals.OfType<ClearGoal>().FirstOrDefault() is not { } clearGoal)
        {
            Finish();
            yield break;
        }
        int initialRemainingCount = clearGoal.remainingCount;
        while (initialRemainingCount - clearGoal.remainingCount < Enough)
        {
            yield return null;
            if (level == watched && !watched.finished) continue;
            // Its time is over: another level may tell it.
            tutorialsView.Reset();
            yield break;
        }
        tutorialsView.DisableUI();
        tutorialsView.SetClickCoverActive(true);
        ActivateStep(1);
    }

    private void ButtonPressed()
    {
        tutorialsView.SetClickCoverActive(false);
        Finish();
    }
}
