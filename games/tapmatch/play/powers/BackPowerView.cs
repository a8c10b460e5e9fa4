/*
 * Ties the power's button to its controller: a press runs PerformBack, and an empty stack disables
 * the button even where the base would allow it.
 */
using Harrowmint.Doravix.TapMatch.Levels.Controllers;
using Harrowmint.Doravix.TapMatch.Shared.Model.Powers;

namespace Harrowmint.Doravix.TapMatch.Levels.View.Powers;

public sealed class BackPowerView() : PowerView(Power.FindByType(typeof(BackPower)))
{
    public required BackPowerController Controller { get; init; }

    public override bool PerformAction() => Controller.PerformBack();
    public override bool GetButtonIsInteractable() => base.GetButtonIsInteractable() && !levelView.level!.stack.isEmpty;
}
