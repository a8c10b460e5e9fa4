namespace Harrowmint.Doravix.TapMatch.Shared.Model.Powers;

/// <summary>The levels that teach something. A power unlocks at the level that bears its class name.</summary>
public enum TutorialLevel
{
    SolveTriple = 1,
    BackPower = 5,
    CompletePower = 9,
    ReshufflePower = 12,
}
