using System.Numerics;

namespace Harrowmint.NPlayers.Mill;

/// <summary>
/// Where a dragged stone goes with the finger: along the paths to the empty points beside it, or freely where it may go anywhere. Places are
/// in steps of the board's grid.
/// </summary>
/// <param name="from">The stone's point; -1 beside the board.</param>
public sealed class MillDrag(MillPosition position, int from)
{
    /// <summary>So close to its point a stone may still turn into another path.</summary>
    private const float Crossing = .4f;
    private const float Reach = .5f;

    private (int X, int Y)? way;

    /// <summary>The empty point on which the stone would land now, or -1.</summary>
    public int Target { get; private set; } = -1;

    private bool IsFree => from < 0 || position.CanFly(position.CurrentPlayer);

    /// <summary>The next point from a place, going the way that a finger points.</summary>
    public static (int X, int Y) WayOf(Vector2 pointing) =>
        MathF.Abs(pointing.X) >= MathF.Abs(pointing.Y) ? (MathF.Sign(pointing.X), 0) : (0, MathF.Sign(pointing.Y));

    /// <summary>The stone's place for a finger's.</summary>
    public Vector2 Follow(Vector2 finger)
    {
        if (IsFree)
        {
            Target = FindEmpty(finger);
            return finger;
        }

        Vector2 home = At(from), pull = finger - home;
        if (way is null || pull.Length() < Crossing)
            way = WayOf(pull);
        (int x, int y) = way.Value;
        Vector2 line = new(x, y);
        float along = Vector2.Dot(pull, line);
        // Pulled back over its point, it goes on along the same path.
        if (along < 0)
            (line, along, x, y) = (-line, -along, -x, -y);

        int next = MillLayout.Neighbour(from, x, y);
        if (next < 0 || (position.EmptyPoints & 1u << next) == 0)
        {
            Target = -1;
            return home;
        }

        float length = Vector2.Distance(home, At(next));
        Target = along > length / 2 ? next : -1;
        return home + line * MathF.Min(along, length);
    }

    private static Vector2 At(int point) => new(MillLayout.Positions[point].X, MillLayout.Positions[point].Y);

    private int FindEmpty(Vector2 place)
    {
        int nearest = Enumerable.Range(0, MillLayout.PointCount).MinBy(point => Vector2.DistanceSquared(At(point), place));
        return (position.EmptyPoints & 1u << nearest) != 0 && Vector2.Distance(At(nearest), place) <= Reach ? nearest : -1;
    }
}
