using nkast.Aether.Physics2D.Common;
using nkast.Aether.Physics2D.Dynamics.Contacts;
using Vector2 = System.Numerics.Vector2;

namespace Doravix.Engine;

/// <summary>
/// Follows what touches in the solver, and gives back the bounces that it swallows: it treats every impact below 1 unit a second as
/// one without bounce.
/// </summary>
internal sealed class Touches2D
{
    /// <summary>The solver's own limit, with room for what gravity adds within the step.</summary>
    private const float Swallowed = 1.3f;
    private readonly List<(RawBody A, RawBody B, Vector2 Point, Vector2 Normal, float Speed)> bounces = [];
    private readonly Pairs2D pairs;

    public Touches2D(RawWorld raw, Pairs2D pairs)
    {
        this.pairs = pairs;
        raw.ContactManager.BeginContact = Begin;
        raw.ContactManager.EndContact = End;
    }

    /// <summary>Impacts slower than this do not bounce, so that things come to rest.</summary>
    public float Threshold { get; set; }

    /// <summary>After each run of the solver: lets slow impacts part at the speed they deserve.</summary>
    public void Bounce()
    {
        foreach ((RawBody a, RawBody b, Vector2 point, Vector2 normal, float speed) in bounces)
        {
            float missing = speed - Vector2.Dot(VelocityAt(a, point) - VelocityAt(b, point), normal);
            float give = Give(a, point, normal) + Give(b, point, normal);
            if (missing <= 0 || give == 0) continue;
            Vector2 impulse = normal * (missing / give);
            a.ApplyLinearImpulse(impulse.Raw(), point.Raw());
            b.ApplyLinearImpulse((-impulse).Raw(), point.Raw());
        }
        bounces.Clear();
    }

    /// <summary>The present point, normal towards A and velocity of a lasting touch.</summary>
    public static (Vector2 Point, Vector2 Normal, Vector2 Velocity) Now(Pair2D pair)
    {
        for (ContactEdge? edge = pair.SolidA.Raw.ContactList; edge is not null; edge = edge.Next)
        {
            RawContact contact = edge.Contact;
            bool straight = contact.FixtureA.Tag == pair.A && contact.FixtureB.Tag == pair.B;
            if (!contact.IsTouching || !straight && (contact.FixtureA.Tag != pair.B || contact.FixtureB.Tag != pair.A)) continue;
            (Vector2 point, Vector2 normal) = Place(contact);
            return (point, straight ? normal : -normal, VelocityAt(pair.SolidA.Raw, point) - VelocityAt(pair.SolidB.Raw, point));
        }
        return (pair.Point, pair.Normal, pair.SolidA.Velocity - pair.SolidB.Velocity);
    }

    private bool Begin(RawContact contact)
    {
        var a = (Collider2D)contact.FixtureA.Tag;
        var b = (Collider2D)contact.FixtureB.Tag;
        (RawBody bodyA, RawBody bodyB) = (contact.FixtureA.Body, contact.FixtureB.Body);
        (Vector2 point, Vector2 normal) = Place(contact);
        Vector2 velocity = VelocityAt(bodyA, point) - VelocityAt(bodyB, point);
        float approach = -Vector2.Dot(velocity, normal);
        if (approach > Threshold && approach < Swallowed && contact.Restitution > 0)
            bounces.Add((bodyA, bodyB, point, normal, approach * contact.Restitution));

        Pair2D pair = pairs.Get(a, b, false);
        pair.Touching++;
        if (pair.A == a) pair.Meet(point, normal, velocity);
        else pair.Meet(point, -normal, -velocity);
        return true;
    }

    private void End(RawContact contact)
    {
        if (pairs.Find((Collider2D)contact.FixtureA.Tag, (Collider2D)contact.FixtureB.Tag, false) is { Touching: > 0 } pair) pair.Touching--;
    }

    /// <summary>The touch's middle, and the normal towards the first of the two.</summary>
    private static (Vector2 Point, Vector2 Normal) Place(RawContact contact)
    {
        contact.GetWorldManifold(out RawVector normal, out FixedArray2<RawVector> points);
        return ((contact.Manifold.PointCount > 1 ? (points[0] + points[1]) * .5f : points[0]).Ours(), -normal.Ours());
    }

    private static Vector2 VelocityAt(RawBody body, Vector2 point) => body.GetLinearVelocityFromWorldPoint(point.Raw()).Ours();

    /// <summary>How much speed along the normal an impulse of 1 gives the body at that point.</summary>
    private static float Give(RawBody body, Vector2 point, Vector2 normal)
    {
        if (body.BodyType != RawBodyType.Dynamic) return 0;
        Vector2 arm = point - body.WorldCenter.Ours();
        float lever = arm.X * normal.Y - arm.Y * normal.X, inertia = body.Inertia - body.Mass * body.LocalCenter.Ours().LengthSquared();
        return 1 / body.Mass + (inertia > 1e-9f ? lever * lever / inertia : 0);
    }
}
