using System.Numerics;

namespace Harrowmint.Doravix.Stercorari;

/// <summary>Measures of the ground, in world units. Blue's burrow lies above, red's below, each behind a wall with room for the points.</summary>
internal static class DungBeetlesField
{
    public static readonly Vector2 View = new(11.25f, 20);
    public const float HalfWidth = 5.3f, HalfHeight = 8.5f, FinishLine = 6.9f;
    public const float BeetleRadius = .78f;
}
