using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// Finds what overlaps triggers, whoever of the two moves, and the contacts among bodies that no force moves. The solver knows neither.
/// </summary>
internal sealed class Overlaps2D(PhysicsWorld2D physics, Pairs2D pairs)
{
    private readonly List<Collider2D> near = [];

    public void Find(List<Collider2D> colliders)
    {
        foreach (Pair2D pair in pairs.All) pair.Touching = 0;
        foreach (Collider2D own in colliders)
        {
            if (own.Solid is null || !own.IsTrigger && !(own.ReportsKinematic && !own.Solid.IsDynamic)) continue;
            physics.Search(own.Extent.Grow(own.Solid.LastMove.Length()), near);
            foreach (Collider2D other in near) Compare(own, other);
        }
        // Or the last trigger's neighbours would keep a closed game in memory.
        near.Clear();
    }

    private void Compare(Collider2D own, Collider2D other)
    {
        bool isTrigger = own.IsTrigger || other.IsTrigger;
        // Where both would look for each other, the older one does.
        if (own.IsTrigger ? other.IsTrigger && other.Id < own.Id : isTrigger || other.Solid!.IsDynamic || other.ReportsKinematic && other.Id < own.Id) return;
        if (own.Solid == other.Solid || own.GameObject == other.GameObject || !physics.MayTouch(own, other)) return;
        if (isTrigger ? !(own.HearsTriggers || other.HearsTriggers) : !(own.HearsContacts || other.HearsContacts)) return;
        if (pairs.Find(own, other, isTrigger) is { IsAnnounced: true } old)
        {
            // Most of what was inside still is, with its first corner or centre: a short test will do.
            if (own.To([other.Placed()[0].Corners[0]], 0, 0).Distance <= 0 || Gap(own, other).Distance <= 0) old.Touching = 1;
            return;
        }
        if (Gap(own, other) is not { Distance: <= 0 } gap && !Crossed(own, other, out gap)) return;
        Pair2D pair = pairs.Get(own, other, isTrigger);
        pair.Touching = 1;
        int side = pair.A == own ? 1 : -1;
        pair.Meet(gap.Point, gap.Normal * side, (own.Solid!.Velocity - other.Solid!.Velocity) * side);
    }

    /// <summary>Whether one flew through the other since the last look. What is too slow for that is not asked.</summary>
    private static bool Crossed(Collider2D own, Collider2D other, out Convex.Gap gap)
    {
        gap = default;
        Vector2 way = other.Solid!.LastMove - own.Solid!.LastMove;
        float thickness = own.Thickness + other.Thickness;
        if (way.LengthSquared() <= thickness * thickness) return false;
        Vector2 middle = other.Extent.Center;
        gap = own.To([middle - way, middle], other.Thickness, 0);
        return gap.Distance <= 0;
    }

    private static Convex.Gap Gap(Collider2D own, Collider2D other)
    {
        var best = new Convex.Gap(float.PositiveInfinity, default, default);
        foreach (Piece piece in own.Placed())
            if (other.To(piece.Corners, piece.Radius, 0) is var gap && gap.Distance < best.Distance) best = gap;
        return best;
    }
}
