/*
 * Offers a choice after the first loss: continue through CompletePower, or finish the game as
 * lost. The loss requests activation, which fades in the step and leaves only this view's buttons
 * usable. Either button then leads through Choose to EndCo.
 */
using System.Collections;
using Harrowmint.Doravix.TapMatch.Levels.Controllers;
using Harrowmint.Shared.View;

namespace Harrowmint.Doravix.TapMatch.Tutorials;

/// <summary>The first lost level: shows the full rack, and offers to go on without a card to look at.</summary>
public sealed class FirstTimeLoseTutorialView : TutorialView
{
    private bool isChosen;

    public required CompletePowerController CompletePower { get; init; }

    public override void Register() => Game.OnFirstLoss = RequestActivation;

    public override void Activate()
    {
        isChosen = false;
        Run(ActivateCo());
    }

    public void ButtonContinuePressed() => Choose(CompletePower.Continue);
    public void CloseButtonPressed() => Choose(() => Game.GameFinishedSingle(GameFinishedState.SINGLE_LOSE, 0));

    private IEnumerator ActivateCo()
    {
        ButtonExtension.DisableButtons();
        yield return FadeInStepCo(1);
        ButtonExtension.RestoreButtons();
        ButtonExtension.WhitelistButtons(GameObject);
    }

    private void Choose(Action action)
    {
        // Both buttons can still be tapped during the fade; only the first choice counts.
        if (isChosen) return;
        isChosen = true;
        Run(EndCo(action));
    }

    private IEnumerator EndCo(Action action)
    {
        yield return FadeOutStepCo(1);
        ButtonExtension.RestoreButtons();
        Done();
        // Runs last, when the step is hidden and the lesson is already deactivated.
        action();
    }
}
