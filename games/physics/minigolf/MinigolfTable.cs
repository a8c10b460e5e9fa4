using System.Numerics;

namespace Harrowmint.Doravix.Minigolf;

/// <summary>Measures of the track, in world units from its middle.</summary>
internal static class MinigolfTable
{
    public const float HalfWidth = 7.2f, HalfHeight = 12.9f, Border = .9f;
    public const float BallRadius = 1.2f, HoleRadius = 1.64f;

    /// <summary>From the middle to where a ball or its hole lies.</summary>
    public const float Spot = 10.2f;

    /// <summary>What the camera shows.</summary>
    public static readonly Vector2 Field = new((HalfWidth + Border) * 2 + .4f, (HalfHeight + Border) * 2 + .8f);
}
