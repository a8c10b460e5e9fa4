using System.Numerics;
using Doravix.Engine;

namespace Doravix.Lab.Toys;

/// <summary>Measures of the table, in world units from its middle.</summary>
internal static class TableShape
{
    /// <summary>Art units in one world unit: the table is drawn for a screen 1080 wide.</summary>
    public const float Art = 96;

    public const float HalfWidth = 4.83f, HalfHeight = 8.9f, Corner = .95f;
    public const float GoalHalfWidth = 1.7f, GoalDepth = 1.6f;
    public const float MalletRadius = 1.2f, DiscRadius = .62f;

    /// <summary>How near to the middle line a mallet may come.</summary>
    public const float Border = .9f;

    private const int CornerSteps = 6;

    /// <summary>The right wall: from the lower goal around both corners to the upper one, with the sides of the goals.</summary>
    public static IReadOnlyList<Vector2> RightWall()
    {
        var points = new List<Vector2> { new(GoalHalfWidth, -HalfHeight - GoalDepth), new(GoalHalfWidth, -HalfHeight) };
        AddCorner(new(HalfWidth - Corner, -HalfHeight + Corner), -90);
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

    /// <summary>The nearest place to this one where a seat's mallet may stand.</summary>
    public static Vector2 Confine(Vector2 place, Seat seat)
    {
        float side = SideOf(seat), x = HalfWidth - MalletRadius;
        float depth = Math.Clamp(place.Y * side, Border, HalfHeight - MalletRadius);
        return new(Math.Clamp(place.X, -x, x), depth * side);
    }

    /// <summary>Red sits below, at -1, Blue above.</summary>
    public static float SideOf(Seat seat) => seat == Seat.Red ? -1 : 1;
    public static Seat Other(Seat seat) => seat == Seat.Red ? Seat.Blue : Seat.Red;
}
