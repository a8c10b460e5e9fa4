using System.Collections;
using Doravix.Engine;
using Harrowmint.Shared;
using Harrowmint.Shared.View;

namespace Harrowmint.Doravix.TapMatch.Tutorials;

/// <summary>Owns the lessons and lets one of them run at a time.</summary>
public sealed class TutorialsView : Component
{
    public required IReadOnlyList<TutorialView> tutorialViews { get; init; }
    public TutorialView? currentTutorialView { get; private set; }

    /// <summary>Lies over the whole game and takes the taps that only lead on.</summary>
    public required Bottone clickCoverChild { get; init; }

    /// <summary>False if another one is running: requests do not wait.</summary>
    public bool RequestActivation(TutorialView tutorialView)
    {
        if (currentTutorialView is not null)
        {
            Log.Warning($"{currentTutorialView} already active - cannot activate {tutorialView}");
            return false;
        }
        currentTutorialView = tutorialView;
        tutorialView.GameObject.SetActive(true);
        tutorialView.Activate();
        return true;
    }

    public void Deactivate(TutorialView tutorialView)
    {
        if (currentTutorialView != tutorialView) throw new InvalidOperationException($"Cannot deactivate - not active: {tutorialView}");
        tutorialView.GameObject.SetActive(false);
        currentTutorialView = null;
    }

    /// <summary>Waits for a tap, wherever it falls. No button works meanwhile.</summary>
    public IEnumerator TapToContinueCo()
    {
        GameObject cover = clickCoverChild.GameObject;
        if (cover.ActiveSelf) throw new InvalidOperationException("Already active");
        ButtonExtension.WhitelistButtons(cover);
        cover.SetActive(true);
        while (cover.ActiveSelf) yield return null;
        ButtonExtension.RestoreButtons();
    }

    /// <summary>Before the level is loaded, which may begin a lesson.</summary>
    protected override void Started()
    {
        foreach (TutorialView view in tutorialViews) view.Register();
        clickCoverChild.callback.onTap.AddRuntimeListener(() => clickCoverChild.GameObject.SetActive(false));
    }
}
