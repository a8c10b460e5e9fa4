/*
 * Measures how near a point or a second segment comes to a segment, as blades are compared by the
 * lines from hilt to tip.
 */
using System.Numerics;

namespace Harrowmint.Doravix.Spade;

/// <summary>Distances of blades.</summary>
internal static class Segments
{
    public static float Distance(Vector2 a, Vector2 b, Vector2 place)
    {
        Vector2 way = b - a;
        // Clamping t keeps the nearest place between a and b. When both are the same place, t is 0
        // and nothing is divided by zero.
        float length = way.LengthSquared(), t = length == 0 ? 0 : Math.Clamp(Vector2.Dot(place - a, way) / length, 0, 1);
        return Vector2.Distance(place, a + way * t);
    }

    public static float Distance(Vector2 a, Vector2 b, Vector2 c, Vector2 d)
    {
        // Only a true crossing gives negative products on both sides. Segments that just touch
        // give 0 through the end points below.
        if (SideOf(a, b, c) * SideOf(a, b, d) < 0 && SideOf(c, d, a) * SideOf(c, d, b) < 0) return 0;
        return MathF.Min(MathF.Min(Distance(a, b, c), Distance(a, b, d)), MathF.Min(Distance(c, d, a), Distance(c, d, b)));
    }

    /// <summary>On which side of a line a place lies.</summary>
    private static float SideOf(Vector2 a, Vector2 b, Vector2 place) => (b.X - a.X) * (place.Y - a.Y) - (b.Y - a.Y) * (place.X - a.X);
}
