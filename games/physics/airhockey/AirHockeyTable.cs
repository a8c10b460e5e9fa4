using System.Numerics;

namespace Harrowmint.Doravix.AirHockey;

/// <summary>Measures of the table, in world units from its middle.</summary>
internal static class AirHockeyTable
{
    public const float HalfWidth = 5.3f, HalfHeight = 9.85f, Corner = 1.35f, Frame = .53f;

    /// <summary>Half the width of a goal, and how far it reaches behind the edge.</summary>
    public const float GoalHalfWidth = 2.6f, GoalDepth = 3;

    /// <summary>Has to be more than half a paddle, or nobody gets at a puck that lies on the middle line.</summary>
    public const float PuckRadius = .74f;
    public const float PaddleRadius = 1.35f;
    private const int CornerSteps = 8;

    /// <summary>The right wall: from the lower goal around both corners to the upper one, with the sides of the goals.</summary>
    public static IReadOnlyList<Vector2> RightWall()
    {
        var points = new List<Vector2> { new(GoalHalfWidth, -HalfHeight - GoalDepth), new(GoalHalfWidth, -HalfHeight) };
        AddCorner(new(HalfWidth - Corner, Corner - HalfHeight), -90);
        AddCorner(new(HalfWidth - Corner, HalfHeight - Corner), 0);
        points.Add(new(GoalHalfWidth, HalfHeight));
        points.Add(new(GoalHalfWidth, HalfHeight + GoalDepth));
        return points;

        void AddCorner(Vector2 middle, float from)
        {
            for (int i = 0; i <= CornerSteps; i++)
            {
                (float sin, float cos) = MathF.SinCos((from + 90f * i / CornerSteps) * MathF.PI / 180);
                points.Add(middle + new Vector2(cos, sin) * Corner);
            }
        }
    }
}
