/*
 * Answers rays, circle casts and overlap questions in two stages. Look first takes over the game's
 * changes, gathers colliders from the solver's broad phase by their boxes and drops those that the
 * mask or SeesTriggers rules out. The public methods then measure the remaining ones exactly. The
 * list of candidates is shared by all of them, and single casts also share the list of hits, so
 * one question has to be finished before the next begins.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using nkast.Aether.Physics2D.Collision;

namespace Doravix.Engine;

// Looking for colliders. All lists are filled, not made, and sorted from near to far where there is a direction.
public sealed partial class PhysicsWorld2D
{
    private readonly BroadPhaseQueryCallback searchStep;
    private readonly List<Collider2D> found = [];
    private readonly List<RayHit2D> hits = [];
    private List<Collider2D> searched = [];
    /// <summary>
    /// Goes up with each search. A collider that carries the present number is already in the list,
    /// which spares clearing marks afterwards.
    /// </summary>
    private int mark;

    /// <summary>Whether the methods below find triggers too.</summary>
    public bool SeesTriggers { get; set; } = true;

    /// <summary>The first collider on a ray.</summary>
    /// <param name="mask">The layers that count, a bit for each.</param>
    /// <param name="ignoreInside">Passes over colliders that contain the origin, such as one's own.</param>
    public RayHit2D? Raycast(Vector2 origin, Vector2 direction, float length, int mask = ~0, bool ignoreInside = false) =>
        CircleCast(origin, 0, direction, length, mask, ignoreInside);

    public int RaycastAll(Vector2 origin, Vector2 direction, float length, List<RayHit2D> into, int mask = ~0, bool ignoreInside = false) =>
        CircleCastAll(origin, 0, direction, length, into, mask, ignoreInside);

    /// <summary>The first collider that a circle meets on its way.</summary>
    public RayHit2D? CircleCast(Vector2 origin, float radius, Vector2 direction, float length, int mask = ~0, bool ignoreInside = false) =>
        CircleCastAll(origin, radius, direction, length, hits, mask, ignoreInside) > 0 ? hits[0] : null;

    public int CircleCastAll(Vector2 origin, float radius, Vector2 direction, float length, List<RayHit2D> into, int mask = ~0, bool ignoreInside = false)
    {
        into.Clear();
        float norm = direction.Length();
        // Without a direction there is no way to go: the list is left empty, even if the origin
        // lies within a collider.
        if (norm == 0) return 0;
        // Only the direction's bearing counts: (0, 2) with a length of 10 gives a way of (0, 10).
        Vector2 way = direction * (length / norm);
        Look(Bounds.Empty.Include(origin).Include(origin + way).Grow(radius), mask);
        foreach (Collider2D c in found)
        {
            // A collider that holds the start counts as hit at distance 0, with the normal against
            // the direction. With ignoreInside it is passed over entirely, including its far side.
            if (c.To([origin], radius, 0) is { Distance: <= 0 } inside)
            {
                if (!ignoreInside) into.Add(new(c, inside.Point, -direction / norm, 0));
                continue;
            }
            // Only the nearest piece of a collider makes a hit. Part is the share of the way
            // covered, so .25 of a length of 8 is a distance of 2. The negated comparison below is
            // also true while nearest is null, which lets the first piece in.
            RayHit2D? nearest = null;
            foreach (Piece piece in c.Placed())
                if (Convex.Cast(origin, way, piece.Corners, piece.Radius + radius) is { } cast && !(cast.Part * length >= nearest?.Distance))
                    nearest = new(c, origin + way * cast.Part - cast.Normal * radius, cast.Normal, cast.Part * length);
            if (nearest is { } hit) into.Add(hit);
        }
        // Equal distances are ordered by id, so the result does not hang on the order in which the
        // broad phase found them.
        into.Sort(static (a, b) => a.Distance != b.Distance ? a.Distance.CompareTo(b.Distance) : a.Collider.Id.CompareTo(b.Collider.Id));
        return into.Count;
    }

    /// <summary>A collider that contains the point: the one that lies deepest around it.</summary>
    public Collider2D? OverlapPoint(Vector2 point, int mask = ~0) => OverlapCircle(point, 0, mask);

    /// <summary>The collider that reaches deepest into the circle.</summary>
    public Collider2D? OverlapCircle(Vector2 center, float radius, int mask = ~0)
    {
        Look(Bounds.Around(center, new(radius * 2)), mask);
        (Collider2D? best, float least) = (null, 0);
        // The test for null admits a first collider that merely touches, as its gap of 0 is not
        // below the starting value. After that only a deeper one wins: -.3 replaces -.1.
        foreach (Collider2D c in found)
            if (c.To([center], radius) is { Distance: <= 0 } gap && (best is null || gap.Distance < least)) (best, least) = (c, gap.Distance);
        return best;
    }

    public int OverlapPoint(Vector2 point, List<Collider2D> into, int mask = ~0) => Overlap([point], 0, into, mask);
    public int OverlapCircle(Vector2 center, float radius, List<Collider2D> into, int mask = ~0) => Overlap([center], radius, into, mask);

    public int OverlapBox(Vector2 center, Vector2 size, float angle, List<Collider2D> into, int mask = ~0)
    {
        (float sin, float cos) = MathF.SinCos(angle / Library.Degrees);
        // The angle is in degrees. A size of (4, 2) turned by 90 gives right = (0, 2) and up =
        // (-1, 0), and the corners follow counter-clockwise.
        Vector2 right = new Vector2(cos, sin) * (size.X / 2), up = new Vector2(-sin, cos) * (size.Y / 2);
        return Overlap([center - right - up, center + right - up, center + right + up, center - right + up], 0, into, mask);
    }

    /// <summary>Everybody else who overlaps a collider.</summary>
    public int Overlap(Collider2D own, List<Collider2D> into, int mask = ~0)
    {
        into.Clear();
        Look(own.Bounds, mask);
        foreach (Collider2D c in found)
            if (c != own && c.Distance(own) <= 0) into.Add(c);
        return into.Count;
    }

    private int Overlap(ReadOnlySpan<Vector2> corners, float radius, List<Collider2D> into, int mask)
    {
        into.Clear();
        Bounds area = Bounds.Empty;
        foreach (Vector2 corner in corners) area = area.Include(corner);
        Look(area.Grow(radius), mask);
        foreach (Collider2D c in found)
            if (c.To(corners, radius, 0).Distance <= 0) into.Add(c);
        return into.Count;
    }

    private void Look(Bounds area, int mask)
    {
        Observe();
        Search(area, found);
        int kept = 0;
        // Read through a span because writing into a list ends its own enumeration with an
        // exception. Writing never overtakes reading, as kept grows by one at most for each
        // collider read.
        foreach (Collider2D c in CollectionsMarshal.AsSpan(found))
            if ((mask >> c.Layer & 1) != 0 && (SeesTriggers || !c.IsTrigger)) found[kept++] = c;
        found.RemoveRange(kept, found.Count - kept);
    }

    /// <summary>All colliders that may lie in an area, each once.</summary>
    internal void Search(Bounds area, List<Collider2D> into)
    {
        // Does not call Observe, as Overlaps2D also searches between the solver's runs, with a
        // list of its own.
        into.Clear();
        mark++;
        searched = into;
        var box = new AABB(area.Min.Raw(), area.Max.Raw());
        raw.ContactManager.BroadPhase.Query(searchStep, ref box);
    }

    private bool CollectProxy(int proxy)
    {
        var collider = (Collider2D)raw.ContactManager.BroadPhase.GetProxy(proxy).Fixture.Tag;
        // A collider made of several pieces can turn up once for each. Returning true asks the
        // broad phase to go on; false would end the search early.
        if (collider.Mark == mark) return true;
        collider.Mark = mark;
        searched.Add(collider);
        return true;
    }
}
