/*
 * Ties the button of CompletePower to its controller: PowerView handles taps and states, and
 * PerformAction passes the use to PerformComplete.
 */
using Harrowmint.Doravix.TapMatch.Levels.Controllers;
using Harrowmint.Doravix.TapMatch.Shared.Model.Powers;

namespace Harrowmint.Doravix.TapMatch.Levels.View.Powers;

public sealed class CompletePowerView() : PowerView(Power.FindByType(typeof(CompletePower)))
{
    public required CompletePowerController Controller { get; init; }

    public override bool PerformAction() => Controller.PerformComplete();
}
