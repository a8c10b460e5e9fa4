using System.Numerics;

namespace Harrowmint.Mirvenza.FlickFootball;

/// <summary>Measures of the rug, in world units from its middle.</summary>
internal static class FlickFootballPitch
{
    public const float HalfWidth = 8, HalfHeight = 12.6f, Border = .7f;
    public const float GoalHalfWidth = 4.1f, GoalDepth = 2.5f, GoalWire = .34f;
    public const float DiscRadius = 1, BallRadius = .78f;

    /// <summary>What the camera shows.</summary>
    public static readonly Vector2 Field = new((HalfWidth + Border) * 2 + .3f, (HalfHeight + GoalDepth + GoalWire) * 2 + .6f);

    /// <summary>All around, with both goals.</summary>
    public static readonly IReadOnlyList<Vector2> Outline =
    [
        new(HalfWidth, -HalfHeight), new(HalfWidth, HalfHeight), .. Goal(1), new(-HalfWidth, HalfHeight), new(-HalfWidth, -HalfHeight), .. Goal(-1),
    ];

    /// <summary>One of the four ends of wire beside which a ball goes in.</summary>
    public static bool IsPost(Vector2 place) => MathF.Abs(MathF.Abs(place.X) - GoalHalfWidth) < GoalWire && MathF.Abs(MathF.Abs(place.Y) - HalfHeight) < GoalWire;

    private static Vector2[] Goal(int end) =>
    [
        new Vector2(GoalHalfWidth, HalfHeight) * end, new Vector2(GoalHalfWidth, HalfHeight + GoalDepth) * end,
        new(-GoalHalfWidth * end, (HalfHeight + GoalDepth) * end), new(-GoalHalfWidth * end, HalfHeight * end),
    ];
}
