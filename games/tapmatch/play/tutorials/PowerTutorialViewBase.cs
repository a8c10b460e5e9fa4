using System.Collections;
using System.Numerics;
using Doravix.Engine;
using Harrowmint.Doravix.TapMatch.Levels.View.Powers;
using Harrowmint.Doravix.TapMatch.Shared.Model.Powers;
using Harrowmint.Shared.View;

namespace Harrowmint.Doravix.TapMatch.Tutorials;

/// <summary>The level at which a power unlocks: after the first tile, nothing goes on before the power was used once, for free.</summary>
public abstract class PowerTutorialViewBase(TutorialLevel level, string shortType) : EnterLevelTutorialView((int)level)
{
    private const float Pause = .2f;

    private PowerView Power => levelView.powerViews.First(view => view.power.shortType == shortType);

    public override void Activate() => Run(WaitForStackedTileCo());

    private IEnumerator WaitForStackedTileCo()
    {
        // Three fingers may take a whole triple at once, and Back would find nothing.
        while (levelView.level!.stack.isEmpty) yield return null;
        levelView.BlockInput();
        ButtonExtension.DisableButtons();
        yield return Wait.Seconds(Pause);
        Power.tutorialRunning = true;
        Power.UpdateState();
        tutorialSteps[1].PointTo(() => Power.Look.Box.ToScreen(Vector2.Zero));
        yield return FadeInStepCo(1);
        ButtonExtension.WhitelistButtons(Power.GameObject);
        _ = new ButtonClickInterceptor(Power, interceptor => Run(PowerPressedCo(interceptor)));
    }

    private IEnumerator PowerPressedCo(ButtonClickInterceptor interceptor)
    {
        ButtonExtension.RestoreButtons();
        yield return FadeOutStepCo(1);
        levelView.UnblockInput();
        interceptor.ResetAndInvoke();
        Power.tutorialRunning = false;
        Power.UpdateState();
        ButtonExtension.RestoreButtons();
        Done();
    }
}
