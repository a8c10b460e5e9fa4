namespace Harrowmint.Doravix.TapMatch.Shared.Model.Powers;

/// <summary>Deals the board's icons again.</summary>
public sealed class ReshufflePower() : Power("reshuffle");
