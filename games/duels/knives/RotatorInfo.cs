namespace Harrowmint.Doravix.KnifeTrunk;

/// <summary>Degrees a second, counter-clockwise, and the seconds for which they are held.</summary>
public readonly record struct RotatorInfo(float speed, float duration);
