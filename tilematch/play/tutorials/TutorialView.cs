using Quillster.Mahjong.Shared.Model.Tutorials;

namespace Quillster.Mahjong.Tutorials.View;

/// <summary>One tutorial: numbered steps that come and go.</summary>
public abstract class TutorialView : BaseView
{
    private const float FadeSeconds = .25f;
    private Tutorial? tutorial;

    public abstract TutorialName tutorialName { get; }
    public required IReadOnlyList<GameObject> tutorialStepViews { get; init; }

    /// <summary>From 1 on; 0 shows none.</summary>
    public int currentStepNumber { get; private set; }
    public float lastStepActivationAt { get; private set; }

    protected Level level { get; private set; } = null!;
    protected TutorialsView tutorialsView => TutorialsView.instance!;

    public void Begin(Tutorial tutorial, Level level)
    {
        (this.tutorial, this.level) = (tutorial, level);
        GameObject.SetActive(true);
        StartTutorial();
    }

    /// <summary>The level has gone: takes back all that the tutorial did.</summary>
    public virtual void Abort()
    {
        StopAllRoutines();
        tutorial = null;
        ShowStep(0);
    }

    /// <summary>Somebody tapped beside everything.</summary>
    public virtual void ClickCoverPressed() { }

    protected abstract void StartTutorial();

    protected void ActivateStep(int number) => Run(ActivateStepCo(number));

    protected void Finish()
    {
        tutorial?.Finished();
        tutorial?.Save();
        tutorial = null;
        Run(FinishCo());
    }

    private IEnumerator ActivateStepCo(int number)
    {
        yield return HideCurrentStepCo();
        ShowStep(number);
    }

    private IEnumerator HideCurrentStepCo()
    {
        if (currentStepNumber == 0) yield break;
        GameObject step = tutorialStepViews[currentStepNumber - 1];
        VelmaroTween.Alpha(step.Need<CanvasGroup>(), 0, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
    }

    private IEnumerator FinishCo()
    {
        yield return HideCurrentStepCo();
        ShowStep(0);
        tutorialsView.Finished(this);
    }

    private void ShowStep(int number)
    {
        currentStepNumber = number;
        for (int i = 0; i < tutorialStepViews.Count; i++) tutorialStepViews[i].SetActive(i == number - 1);
        if (number == 0) return;
        lastStepActivationAt = Now;
        VelmaroTween.Alpha(tutorialStepViews[number - 1].Need<CanvasGroup>(), 1, FadeSeconds).SetFrom(0);
    }
}
