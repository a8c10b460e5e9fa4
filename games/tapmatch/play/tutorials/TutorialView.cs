using System.Collections;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.View;

namespace Harrowmint.Doravix.TapMatch.Tutorials;

/// <summary>A lesson. It shows its steps when their time has come, and lets only what it is about react.</summary>
public abstract class TutorialView : Component
{
    /// <summary>By their numbers, which count from 1.</summary>
    public required IReadOnlyDictionary<int, TutorialStepView> tutorialSteps { get; init; }
    public TutorialsView tutorialsView => field ??= GameObject.NeedInParents<TutorialsView>();
    public TapMatchController Game => field ??= GameObject.NeedInParents<TapMatchController>();

    protected LevelView levelView => Game.levelView;

    /// <summary>Waits for what begins the lesson.</summary>
    public abstract void Register();

    public abstract void Activate();

    public bool RequestActivation() => tutorialsView.RequestActivation(this);

    protected void Done() => tutorialsView.Deactivate(this);

    /// <summary>The points make room. The way out stays, so that nobody is locked in.</summary>
    protected IEnumerator FadeInStepCo(int stepNumber)
    {
        GameView.instance!.ShowUIScore(false);
        tutorialSteps[stepNumber].GameObject.SetActive(true);
        yield return tutorialSteps[stepNumber].FadeInCo();
    }

    protected IEnumerator FadeOutStepCo(int stepNumber)
    {
        yield return tutorialSteps[stepNumber].FadeOutCo();
        tutorialSteps[stepNumber].GameObject.SetActive(false);
        GameView.instance!.ShowUIScore(true);
    }
}
