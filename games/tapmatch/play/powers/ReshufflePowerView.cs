/*
 * Runs the reshuffle power, but when the stack is beyond dealing, a first tap only shows a warning
 * and the next goes on to PowerView.
 */
using Harrowmint.Doravix.TapMatch.Levels.Controllers;
using Harrowmint.Doravix.TapMatch.Shared.Model.Powers;

namespace Harrowmint.Doravix.TapMatch.Levels.View.Powers;

public sealed class ReshufflePowerView() : PowerView(Power.FindByType(typeof(ReshufflePower)))
{
    /// <summary>
    /// The stack's useCount at the last warning; once that count has changed, a tap warns again.
    /// </summary>
    private int warnedAt = -1;

    public required ReshufflePowerController Controller { get; init; }

    public override bool PerformAction() => Controller.PerformReshuffle();

    /// <summary>Whoever wants to waste it has to ask twice.</summary>
    protected override void ButtonPressed()
    {
        Levels.Model.LevelStack stack = levelView.level!.stack;
        if (available && !levelView.inputBlocked && stack.isBeyondDealing && warnedAt != stack.useCount)
        {
            warnedAt = stack.useCount;
            ShowTooltip("hopeless");
        }
        else base.ButtonPressed();
    }
}
