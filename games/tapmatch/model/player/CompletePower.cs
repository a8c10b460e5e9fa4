namespace Harrowmint.Doravix.TapMatch.Shared.Model.Powers;

/// <summary>Fetches the tiles that complete a triple.</summary>
public sealed class CompletePower() : Power("complete");
