/*
 * Gives the shared power lesson for the power whose shortType is "back".
 */
using Harrowmint.Doravix.TapMatch.Shared.Model.Powers;

namespace Harrowmint.Doravix.TapMatch.Tutorials;

public sealed class PowerBackTutorialView() : PowerTutorialViewBase(TutorialLevel.BackPower, "back");
