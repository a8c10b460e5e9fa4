using System.Numerics;

namespace Harrowmint.Doravix.Macchinina;

/// <summary>The course of the track: a smooth closed line, and what lies beside it.</summary>
internal static class PistaMacchinine
{
    /// <summary>Marks the track's surface.</summary>
    public const string Tag = "Porta";

    /// <summary>From the middle to the rails, and to the edge of the surface.</summary>
    public const float Rails = 1.38f, Surface = 1.08f;
    private const int Steps = 9;

    // Clockwise from the middle of the long straight. The lower half is the upper one in a mirror.
    private static readonly Vector2[] upper = [new(-4.05f, 2.6f), new(-4, 5.4f), new(-3.2f, 7.5f), new(-1.2f, 8.4f), new(1.2f, 8.4f),
        new(3.2f, 7.5f), new(4, 5.7f), new(3.5f, 3.6f), new(1.8f, 2.45f), new(.1f, 1.6f)];

    public static IReadOnlyList<Vector2> Middle { get; } = Smooth([new(-4.05f, 0), .. upper, new(-.65f, 0), .. upper.Reverse().Select(place => place with { Y = -place.Y })]);

    public static Vector2 At(float part) => Middle[Index(part)];

    /// <summary>The way of travel.</summary>
    public static Vector2 Heading(float part)
    {
        int i = Index(part);
        return Vector2.Normalize(Middle[(i + 1) % Middle.Count] - Middle[(i + Middle.Count - 1) % Middle.Count]);
    }

    /// <summary>A line at a distance to the left of the middle. Where a bend is too tight for it, it takes the corner.</summary>
    public static Vector2[] Beside(float distance)
    {
        List<Vector2> line = [];
        for (int i = 0; i < Middle.Count; i++)
        {
            Vector2 way = Heading((float)i / Middle.Count), place = Middle[i] + new Vector2(-way.Y, way.X) * distance;
            if (Middle.Min(other => Vector2.Distance(other, place)) > MathF.Abs(distance) - .03f) line.Add(place);
        }
        return [.. line];
    }

    /// <summary>The part of the lap that lies nearest to a place.</summary>
    public static float Nearest(Vector2 place)
    {
        int best = 0;
        for (int i = 1; i < Middle.Count; i++)
            if (Vector2.DistanceSquared(Middle[i], place) < Vector2.DistanceSquared(Middle[best], place)) best = i;
        return (float)best / Middle.Count;
    }

    private static int Index(float part) => (int)MathF.Round((part - MathF.Floor(part)) * Middle.Count) % Middle.Count;

    private static Vector2[] Smooth(Vector2[] points)
    {
        var line = new Vector2[points.Length * Steps];
        for (int i = 0; i < line.Length; i++)
        {
            int at = i / Steps;
            float t = (float)(i % Steps) / Steps;
            Vector2 a = points[(at + points.Length - 1) % points.Length], b = points[at], c = points[(at + 1) % points.Length], d = points[(at + 2) % points.Length];
            line[i] = .5f * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * (t * t) + (3 * b - a - 3 * c + d) * (t * t * t));
        }
        return line;
    }
}
