using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Bowling;

/// <summary>A pin as it comes from the lathe.</summary>
internal static class PinShape
{
    // Enough for a round outline at the size at which pins are seen.
    private const int Sides = 18;

    /// <summary>From top to bottom: distance from the axis, height.</summary>
    private static readonly Vector2[] drawn =
    [
        new(0, 1.42f), new(.1f, 1.4f), new(.175f, 1.33f), new(.2f, 1.23f), new(.175f, 1.12f), new(.14f, 1.02f), new(.15f, .92f), new(.21f, .77f),
        new(.27f, .6f), new(.29f, .44f), new(.275f, .27f), new(.235f, .11f), new(.2f, .02f), new(.17f, 0), new(0, 0),
    ];

    private static readonly Vector2[] curve = Thin(Smooth(drawn));

    public static readonly Mesh Body = Mesh.Turned(curve, Sides);

    /// <summary>The part of the neck that is painted.</summary>
    public static readonly Mesh Collar = Mesh.Turned(Band(1.14f, .92f), Sides);

    /// <summary>A soft line through all points.</summary>
    private static Vector2[] Smooth(Vector2[] points)
    {
        const int Steps = 6;
        var line = new List<Vector2>();
        for (int i = 0; i < points.Length - 1; i++)
        {
            (Vector2 a, Vector2 b, Vector2 c, Vector2 d) = (points[Math.Max(i - 1, 0)], points[i], points[i + 1], points[Math.Min(i + 2, points.Length - 1)]);
            for (int step = 0; step < Steps; step++)
            {
                float t = (float)step / Steps;
                line.Add(b + (c - a) * (t / 2) + (a * 2 - b * 5 + c * 4 - d) * (t * t / 2) + (b * 3 - a - c * 3 + d) * (t * t * t / 2));
            }
        }
        return [.. line, points[^1]];
    }

    /// <summary>Keeps only as many points as the roundness of a line needs.</summary>
    private static Vector2[] Thin(Vector2[] line)
    {
        const float Turn = .975f;
        var kept = new List<Vector2> { line[0] };
        for (int i = 1; i < line.Length - 1; i++)
            if (Vector2.Dot(Vector2.Normalize(line[i] - kept[^1]), Vector2.Normalize(line[i + 1] - line[i])) < Turn) kept.Add(line[i]);
        return [.. kept, line[^1]];
    }

    /// <summary>A part of the pin, grown a little so that it lies over the pin.</summary>
    private static Vector2[] Band(float top, float bottom)
    {
        const int Steps = 4;
        const float Over = .01f;
        var points = new Vector2[Steps + 1];
        for (int i = 0; i <= Steps; i++)
        {
            float y = float.Lerp(top, bottom, (float)i / Steps);
            points[i] = new(RadiusAt(y) + Over, y);
        }
        return points;
    }

    private static float RadiusAt(float height)
    {
        for (int i = 1; i < curve.Length; i++)
        {
            (Vector2 a, Vector2 b) = (curve[i - 1], curve[i]);
            if (height <= a.Y && height >= b.Y && a.Y > b.Y) return float.Lerp(b.X, a.X, (height - b.Y) / (a.Y - b.Y));
        }
        return 0;
    }
}
