using System.Numerics;

namespace Doravix.Engine;

/// <summary>Where the direction keys lead from each of some places on the screen, so that all of them can be reached.</summary>
internal sealed class KeyPaths
{
    /// <summary>What lies aside seems further away, and from a certain slant on it is only taken when nothing else lies that way.</summary>
    private const float Aside = 2, MostSlant = 3, LastSlant = 12;
    private static readonly Vector2[] ways = [Vector2.UnitX, -Vector2.UnitX, Vector2.UnitY, -Vector2.UnitY];
    private readonly List<Vector2> places = [];

    public void Clear() => places.Clear();
    public void Add(Vector2 place) => places.Add(place);

    public Vector2? FindNearest(Vector2 from)
    {
        (Vector2? found, float least) = (null, float.PositiveInfinity);
        foreach (Vector2 place in places)
            if (Vector2.DistanceSquared(place, from) is var distance && distance < least) (found, least) = (place, distance);
        return found;
    }

    public Vector2? FindNext(Vector2 from, Vector2 way)
    {
        // A lonely place that others always hide is reached from its neighbour.
        foreach (Vector2 place in places)
            if (place != from && IsMostly(place - from, way) && FindNeighbour(place) == from && !IsLedTo(place)) return place;
        return Follow(from, way);
    }

    private Vector2? Follow(Vector2 from, Vector2 way)
    {
        (Vector2? found, float least) = (null, float.PositiveInfinity);
        (Vector2? last, float leastLast) = (null, float.PositiveInfinity);
        foreach (Vector2 place in places)
        {
            Vector2 distance = place - from;
            float along = Vector2.Dot(distance, way), aside = MathF.Abs(distance.X * way.Y - distance.Y * way.X), effort = along + Aside * aside;
            if (along > aside / MostSlant)
            {
                if (effort < least) (found, least) = (place, effort);
            }
            else if (along > aside / LastSlant && effort < leastLast) (last, leastLast) = (place, effort);
        }
        return found ?? last;
    }

    private bool IsLedTo(Vector2 place)
    {
        foreach (Vector2 from in places)
            foreach (Vector2 way in ways)
                if (from != place && Follow(from, way) == place) return true;
        return false;
    }

    private Vector2? FindNeighbour(Vector2 place)
    {
        (Vector2? found, float least) = (null, float.PositiveInfinity);
        foreach (Vector2 other in places)
            if (other != place && Vector2.DistanceSquared(other, place) is var distance && distance < least) (found, least) = (other, distance);
        return found;
    }

    private static bool IsMostly(Vector2 distance, Vector2 way) => Vector2.Dot(distance, way) >= MathF.Abs(distance.X * way.Y - distance.Y * way.X);
}
