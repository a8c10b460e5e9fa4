using Quillster.Mahjong.Shared.Model.Tutorials;

namespace Quillster.Mahjong.Tutorials.View;

/// <summary>One tutorial: numbered steps that come and go.</summary>
public abstract class TutorialView : BaseView
{
    private const float FadeSeconds = .4f;
    private Tutorial? tutorial;
    private bool isChanging;

    public required TutorialName tutorialName { get; init; }
    public required IReadOnlyList<GameObject> tutorialStepViews { get; init; }

    /// <summary>From 1 on; 0 shows none.</summary>
    public int currentStepNumber { get; private set; }
    public float lastStepActivationAt { get; private set; }

    protected static Level? level => LevelView.instance?.level;
    protected static TutorialsView tutorialsView => TutorialsView.instance!;

    public void Begin(Tutorial tutorial)
    {
        this.tutorial = tutorial;
        GameObject.SetActive(true);
        StartTutorial();
    }

    /// <summary>The level has gone: takes back all that the tutorial did.</summary>
    public virtual void Abort()
    {
        StopAllRoutines();
        (tutorial, isChanging) = (null, false);
        ShowStep(0);
    }

    /// <summary>Somebody tapped beside everything, after the step was there long enough to be read.</summary>
    public void Tap()
    {
        if (!isChanging && currentStepNumber > 0) ClickCoverPressed();
    }

    protected abstract void StartTutorial();

    protected virtual void ClickCoverPressed() { }

    protected void ActivateStep(int number) => Run(ActivateStepCo(number));

    /// <summary>Shows the step as it is, without waiting for the one before to fade.</summary>
    protected void ShowStep(int number)
    {
        currentStepNumber = number;
        for (int i = 0; i < tutorialStepViews.Count; i++) tutorialStepViews[i].SetActive(i == number - 1);
        if (number == 0) return;
        lastStepActivationAt = Now;
        VelmaroTween.Alpha(tutorialStepViews[number - 1].Need<CanvasGroup>(), 1, FadeSeconds).SetFrom(0);
    }

    /// <summary>The button that one of the steps has.</summary>
    protected Bottone FindButton() => GameObject.GetInChildren<Bottone>(includeInactive: true)!;

    protected void Finish()
    {
        tutorial?.Finished();
        tutorial?.Save();
        tutorial = null;
        tutorialsView.ReenabledUI();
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
        isChanging = true;
        GameObject step = tutorialStepViews[currentStepNumber - 1];
        VelmaroTween.Alpha(step.Need<CanvasGroup>(), 0, FadeSeconds);
        yield return Wait.Seconds(FadeSeconds);
        isChanging = false;
    }

    private IEnumerator FinishCo()
    {
        yield return HideCurrentStepCo();
        ShowStep(0);
        tutorialsView.Finished(this);
    }
}
