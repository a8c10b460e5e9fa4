using System.Numerics;

namespace Harrowmint.Doravix.Duell;

/// <summary>Where a saber's grip is, and the degrees by which the blade is turned from pointing forward.</summary>
public readonly record struct SaberPose(Vector2 Place, float Angle);
