namespace Doravix.Engine;

/// <summary>Where a strip begins or ends: its height, and the places of its sides there.</summary>
public readonly record struct StripEnd(float Height, float Left, float Right);
