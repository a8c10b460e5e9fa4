using Quillster.Mahjong.Shared.Model.Tutorials;

namespace Quillster.Mahjong.Tutorials.View;

/// <summary>Shows one tutorial at a time over the board, with a cover that catches the taps meant for it.</summary>
public sealed class TutorialsView : SingletonBaseView<TutorialsView>, IClearable
{
    /// <summary>A step has to be seen before a tap may pass it.</summary>
    private const float EarliestTap = 1.2f;
    private readonly Dictionary<TutorialName, TutorialView> tutorialViewsByName = [];
    private InputBlock? block;

    public required Bottone clickCoverChild { get; init; }

    public TutorialView? currentTutorialView { get; private set; }
    public bool tutorialActive => currentTutorialView is not null;

    private UIDisabler uIDisabler => field ??= new(GameObject.Parent!);

    /// <summary>While the cover is there, the board takes no touches.</summary>
    public void SetClickCoverActive(bool active)
    {
        clickCoverChild.GameObject.SetActive(active);
        block?.Dispose();
        block = active ? LevelView.instance?.BlockInput() : null;
    }

    /// <summary>Nothing around the board works until <see cref="ReenabledUI"/>, for keys as for fingers.</summary>
    public void DisableUI() => uIDisabler.DisableUIExcept(GameObject);
    public void ReenabledUI() => uIDisabler.ReenabledUI();

    public void ClickCoverPressed()
    {
        if (currentTutorialView is { } view && Now - view.lastStepActivationAt > EarliestTap) view.Tap();
    }

    public void Finished(TutorialView tutorialView)
    {
        if (tutorialView == currentTutorialView) currentTutorialView = null;
    }

    /// <summary>Ends whatever runs, at once and without a trace.</summary>
    public void Reset()
    {
        TutorialView? ended = currentTutorialView;
        currentTutorialView = null;
        ended?.Abort();
        SetClickCoverActive(false);
        ReenabledUI();
    }

    public void Clear() => Reset();

    protected override void Created()
    {
        base.Created();
        Tutorial.OnTriggered += StartTutorial;
        // Its pictures are drawn while the board builds up.
        LevelViewEvents.instance.OnLevelLoaded += static level =>
        {
            if (Tutorial.FindWaiting(TutorialTrigger.EnterLevel, new EnterLevelTutorialParameters(level)) is { } next) instance?.GetTutorialView(next.name);
        };
        clickCoverChild.callback.onTap.Wire(ClickCoverPressed);
    }

    /// <summary>Most people never see most of them, so each is built when it is needed.</summary>
    private TutorialView GetTutorialView(TutorialName name)
    {
        if (!tutorialViewsByName.TryGetValue(name, out TutorialView? view)) tutorialViewsByName.Add(name, view = TutorialTemplate.Add(GameObject.Need<UiBox>(), name));
        return view;
    }

    private void StartTutorial(Tutorial tutorial, TutorialTrigger trigger, TutorialParameters? tutorialParameters)
    {
        if (currentTutorialView is { } running)
        {
            EngineLog.Error($"Cannot start {tutorial.name} tutorial because {running.tutorialName} tutorial is still active!");
            return;
        }
        ModelLog.Debug($"Starting tutorial {tutorial.name}");
        currentTutorialView = GetTutorialView(tutorial.name);
        currentTutorialView.Begin(tutorial);
    }
}
