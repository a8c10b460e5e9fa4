using System.Numerics;

namespace Harrowmint.Doravix.Calcio;

/// <summary>Measures of the meadow, in world units. Blue's goal lies above.</summary>
internal static class TeamFootballPitch
{
    public static readonly Vector2 View = new(22.5f, 40);
    public const float HalfWidth = 10.2f, HalfHeight = 18, Corner = 5.5f;
    public const float GoalHalfWidth = 5, GoalDepth = 1.9f;

    /// <summary>Beside the round corners nobody runs over points and clock.</summary>
    public static readonly Vector2 CornerPlace = new(9.4f, 18.15f);
    public const float BallRadius = 1.1f, MemberRadius = .95f;

    /// <summary>From the post to post around the field, beginning at the lower goal, on the right.</summary>
    public static IReadOnlyList<Vector2> RightFence()
    {
        var points = new List<Vector2> { new(GoalHalfWidth, -HalfHeight - GoalDepth), new(GoalHalfWidth, -HalfHeight) };
        const int steps = 7;
        foreach (int end in new[] { -1, 1 })
            for (int i = 0; i <= steps; i++)
            {
                (float sin, float cos) = MathF.SinCos((end < 0 ? steps - i : i) * MathF.PI / 2 / steps);
                points.Add(new(HalfWidth - Corner + Corner * cos, end * (HalfHeight - Corner + Corner * sin)));
            }
        points.AddRange([new(GoalHalfWidth, HalfHeight), new(GoalHalfWidth, HalfHeight + GoalDepth)]);
        return points;
    }
}
