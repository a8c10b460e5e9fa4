using System.Numerics;

namespace Harrowmint.NPlayers.Mill;

/// <summary>
/// The 24 points of the board: three squares of eight points, outermost first, each clockwise from its upper left
/// corner. Sets of points are bit masks.
/// </summary>
public static class MillLayout
{
    public const int PointCount = 24;
    public const uint AllPoints = (1u << PointCount) - 1;

    private static readonly (int X, int Y)[] ring = [(-1, 1), (0, 1), (1, 1), (1, 0), (1, -1), (0, -1), (-1, -1), (-1, 0)];

    private static readonly (int X, int Y)[] directions = [(1, 0), (0, -1), (-1, 0), (0, 1)];

    /// <summary>Where the points lie, from -3 to 3 in both directions, y upwards.</summary>
    public static IReadOnlyList<(int X, int Y)> Positions { get; } =
        [.. from radius in new[] { 3, 2, 1 } from place in ring select (place.X * radius, place.Y * radius)];

    /// <summary>Every line of three points.</summary>
    public static IReadOnlyList<uint> Lines { get; } =
        [.. Enumerable.Range(0, PointCount).SelectMany(point => new[] { Line(point, 1, 0), Line(point, 0, 1) }).Distinct()];

    private static readonly uint[][] linesThrough =
        [.. Enumerable.Range(0, PointCount).Select(point => Lines.Where(line => (line & 1u << point) != 0).ToArray())];

    private static readonly uint[] adjacent =
        [.. Enumerable.Range(0, PointCount)
            .Select(point => directions.Select(way => Neighbour(point, way.X, way.Y)).Aggregate(0u, (set, next) => next < 0 ? set : set | 1u << next))];

    /// <summary>The next point in a direction, or -1. No line crosses the middle of the board.</summary>
    public static int Neighbour(int point, int directionX, int directionY)
    {
        (int x, int y) = Positions[point];
        for (x += directionX, y += directionY; (x, y) != (0, 0) && Math.Abs(x) <= 3 && Math.Abs(y) <= 3; x += directionX, y += directionY)
            for (int next = 0; next < PointCount; next++)
                if (Positions[next] == (x, y))
                    return next;
        return -1;
    }

    /// <summary>The points connected with a point.</summary>
    public static uint Adjacent(int point) => adjacent[point];

    /// <summary>Whether a point would complete a line with the given stones.</summary>
    public static bool CompletesLine(int point, uint stones)
    {
        foreach (uint line in linesThrough[point])
            if ((line & ~stones & ~(1u << point)) == 0)
                return true;
        return false;
    }

    /// <summary>Those of the stones that stand in a mill.</summary>
    public static uint StonesInMills(uint stones)
    {
        uint inMills = 0;
        foreach (uint line in Lines)
            if ((line & ~stones) == 0)
                inMills |= line;
        return inMills;
    }

    /// <summary>Takes the lowest point out of a set.</summary>
    public static int TakeLowest(ref uint points)
    {
        int point = BitOperations.TrailingZeroCount(points);
        points &= points - 1;
        return point;
    }

    private static uint Line(int point, int directionX, int directionY)
    {
        uint line = 0;
        for (int next = point; next >= 0; next = Neighbour(next, directionX, directionY))
            line |= 1u << next;
        for (int next = point; next >= 0; next = Neighbour(next, -directionX, -directionY))
            line |= 1u << next;
        return line;
    }
}
