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
            physics.Search(own.Bounds, near);
            foreach (Collider2D other in near) Compare(own, other);
        }
    }

    private void Compare(Collider2D own, Collider2D other)
    {
        bool isTrigger = own.IsTrigger || other.IsTrigger;
        // Where both would look for each other, the older one does.
        if (own.IsTrigger ? other.IsTrigger && other.Id < own.Id : isTrigger || other.Solid!.IsDynamic || other.ReportsKinematic && other.Id < own.Id) return;
        if (own.Solid == other.Solid || own.GameObject == other.GameObject || !physics.MayTouch(own, other)) return;
        if (isTrigger ? !(own.HearsTriggers || other.HearsTriggers) : !(own.HearsContacts || other.HearsContacts)) return;
        if (Gap(own, other) is not { Distance: <= 0 } gap) return;
        Pair2D pair = pairs.Get(own, other, isTrigger);
        pair.Touching = 1;
        if (pair.IsAnnounced) return;
        int side = pair.A == own ? 1 : -1;
        pair.Meet(gap.Point, gap.Normal * side, (own.Solid!.Velocity - other.Solid!.Velocity) * side);
    }

    private static Convex.Gap Gap(Collider2D own, Collider2D other)
    {
        var best = new Convex.Gap(float.PositiveInfinity, default, default);
        foreach (Piece piece in own.Placed())
            if (other.To(piece.Corners, piece.Radius, 0) is var gap && gap.Distance < best.Distance) best = gap;
        return best;
    }
}
