using System.Numerics;

namespace Doravix.Engine;

/// <summary>Distances and casts between convex shapes with rounded corners; see <see cref="Piece"/>.</summary>
internal static class Convex
{
    /// <summary>How two shapes lie to each other.</summary>
    /// <param name="Distance">Negative where they overlap: how deep.</param>
    /// <param name="Point">On the second shape, nearest to the first.</param>
    /// <param name="Normal">From the second towards the first.</param>
    internal readonly record struct Gap(float Distance, Vector2 Point, Vector2 Normal);

    /// <summary>The gap from b to a. Beyond <paramref name="reach"/> only its distance is given, and that as a lower bound.</summary>
    public static Gap Between(ReadOnlySpan<Vector2> a, float aRadius, ReadOnlySpan<Vector2> b, float bRadius, float reach = float.PositiveInfinity)
    {
        float radii = aRadius + bRadius;
        if (a.Length == 1 && b.Length == 1)
        {
            Vector2 apart = a[0] - b[0];
            float far = apart.Length();
            Vector2 away = far > 1e-9f ? apart / far : Vector2.UnitY;
            return new(far - radii, b[0] + away * bRadius, away);
        }
        var split = new Split(float.NegativeInfinity, default, default);
        Separate(a, b, -1, ref split);
        Separate(b, a, 1, ref split);
        if (split.Distance <= 0)
        {
            // The corner that lies deepest: of a when b's side was the best, and the other way round.
            Vector2 deepest = split.Of > 0 ? split.Corner - split.Normal * split.Distance : split.Corner;
            return new(split.Distance - radii, deepest + split.Normal * bRadius, split.Normal);
        }
        if (split.Distance - radii > reach) return new(split.Distance - radii, default, default);
        (Vector2 onA, Vector2 onB) = Nearest(a, b);
        Vector2 gap = onA - onB;
        float distance = gap.Length();
        Vector2 normal = distance > 1e-9f ? gap / distance : split.Normal;
        return new(distance - radii, onB + normal * bRadius, normal);
    }

    /// <summary>The first touch of a point that moves by <paramref name="way"/> with a shape: the part of the way, 0 to 1, or null.</summary>
    public static (float Part, Vector2 Normal)? Cast(Vector2 from, Vector2 way, ReadOnlySpan<Vector2> shape, float radius)
    {
        float best = float.PositiveInfinity;
        Vector2 normal = default;
        if (shape.Length > 1)
            for (int i = 0; i < shape.Length; i++)
            {
                Vector2 start = shape[i], edge = shape[i + 1 < shape.Length ? i + 1 : 0] - start;
                Vector2 outward = Vector2.Normalize(new(edge.Y, -edge.X));
                float towards = Vector2.Dot(outward, way);
                if (towards >= 0) continue;
                float part = (radius - Vector2.Dot(outward, from - start)) / towards;
                if (part < 0 || part > 1 || part >= best) continue;
                float along = Vector2.Dot(from + way * part - start, edge);
                if (along < 0 || along > edge.LengthSquared()) continue;
                (best, normal) = (part, outward);
            }
        if (radius > 0)
            foreach (Vector2 corner in shape)
            {
                Vector2 apart = from - corner;
                float a = way.LengthSquared(), b = Vector2.Dot(apart, way), c = apart.LengthSquared() - radius * radius, root = b * b - a * c;
                if (root < 0 || a == 0) continue;
                float part = (-b - MathF.Sqrt(root)) / a;
                if (part < 0 || part > 1 || part >= best) continue;
                (best, normal) = (part, (apart + way * part) / radius);
            }
        return best <= 1 ? (best, normal) : null;
    }

    private readonly record struct Split(float Distance, Vector2 Normal, Vector2 Corner, int Of = 0);

    /// <summary>Looks for the side of one shape from which the other keeps the most distance. An edge has two sides and two ends.</summary>
    private static void Separate(ReadOnlySpan<Vector2> shape, ReadOnlySpan<Vector2> other, int sign, ref Split best)
    {
        if (shape.Length < 2) return;
        for (int i = 0; i < shape.Length; i++)
        {
            Vector2 start = shape[i], edge = shape[i + 1 < shape.Length ? i + 1 : 0] - start;
            float length = edge.Length();
            if (length < 1e-9f) continue;
            edge /= length;
            Try(start, new(edge.Y, -edge.X), other, sign, ref best);
            if (shape.Length == 2) Try(start, -edge, other, sign, ref best);
        }
    }

    private static void Try(Vector2 start, Vector2 outward, ReadOnlySpan<Vector2> other, int sign, ref Split best)
    {
        float least = float.PositiveInfinity;
        Vector2 corner = default;
        foreach (Vector2 p in other)
            if (Vector2.Dot(outward, p - start) is var distance && distance < least) (least, corner) = (distance, p);
        if (least > best.Distance) best = new(least, outward * sign, corner, sign);
    }

    private static (Vector2 OnA, Vector2 OnB) Nearest(ReadOnlySpan<Vector2> a, ReadOnlySpan<Vector2> b)
    {
        float best = float.PositiveInfinity;
        (Vector2 OnA, Vector2 OnB) found = default;
        foreach (Vector2 p in a)
            if (OnOutline(p, b) is var q && Vector2.DistanceSquared(p, q) is var far && far < best) (best, found) = (far, (p, q));
        foreach (Vector2 p in b)
            if (OnOutline(p, a) is var q && Vector2.DistanceSquared(p, q) is var far && far < best) (best, found) = (far, (q, p));
        return found;
    }

    private static Vector2 OnOutline(Vector2 p, ReadOnlySpan<Vector2> shape)
    {
        if (shape.Length == 1) return shape[0];
        float best = float.PositiveInfinity;
        Vector2 nearest = default;
        for (int i = 0; i < shape.Length; i++)
        {
            Vector2 start = shape[i], edge = shape[i + 1 < shape.Length ? i + 1 : 0] - start;
            float length = edge.LengthSquared();
            Vector2 q = length == 0 ? start : start + edge * Math.Clamp(Vector2.Dot(p - start, edge) / length, 0, 1);
            float far = Vector2.DistanceSquared(p, q);
            if (far < best) (best, nearest) = (far, q);
        }
        return nearest;
    }
}
