using Doravix.Engine;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>Shows a part of the scenery, with all that stands on it, in its own arena only.</summary>
public sealed class OneButtonFootballModeSpecific : Component
{
    public OneButtonFootballController oneButtonFootballController => field ??= GameObject.NeedInParents<OneButtonFootballController>();
    public required OneButtonFootballMode usedOn { get; init; }
    public required GameObject scenery { get; init; }

    protected override void Created()
    {
        scenery.SetActive(false);
        oneButtonFootballController.onModeSelected.Wire(mode => scenery.SetActive(mode == usedOn));
    }
}
