namespace Harrowmint.Doravix.TapMatch.Shared.Model.Powers;

/// <summary>Takes the last stacked tile back to the board.</summary>
public sealed class BackPower() : Power("back");
