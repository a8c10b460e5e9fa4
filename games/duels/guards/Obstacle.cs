using System.Numerics;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>A round thing that nobody walks through, and no light.</summary>
public readonly record struct Obstacle(Vector2 Place, float Radius);
