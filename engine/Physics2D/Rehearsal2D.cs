using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// A copy of the bodies as they are now, in which a move can be tried out: for bots that think ahead. The same beginning and the same pushes
/// always end alike, nobody hears of the impacts, and the bodies themselves stay where they are.
/// </summary>
public sealed class Rehearsal2D
{
    private readonly RawWorld raw;
    private readonly Touches2D touches;
    private readonly Pairs2D pairs = new();
    private readonly Dictionary<Body2D, RawBody> copies = [];

    /// <param name="mask">The layers that take part, a bit for each. Triggers never do.</param>
    public Rehearsal2D(PhysicsWorld2D physics, int mask = ~0)
    {
        raw = new(physics.Gravity.Raw());
        touches = new(raw, pairs) { Threshold = physics.BounceThreshold };
        raw.ContactManager.ContactFilter = (a, b) => physics.MayTouch((Collider2D)a.Tag, (Collider2D)b.Tag);
        raw.ContactManager.BeginContact += contact =>
        {
            var (one, two) = ((Collider2D)contact.FixtureA.Tag, (Collider2D)contact.FixtureB.Tag);
            Met?.Invoke(one, two);
            return true;
        };
        foreach (Solid solid in physics.Solids) Copy(solid, mask);
    }

    /// <summary>Two colliders bumped into each other.</summary>
    public event Action<Collider2D, Collider2D>? Met;

    public Vector2 PositionOf(Body2D body) => copies[body].Position.Ours();
    public Vector2 VelocityOf(Body2D body) => copies[body].LinearVelocity.Ours();
    public void SetVelocity(Body2D body, Vector2 velocity) => copies[body].LinearVelocity = velocity.Raw();
    public void SetDrag(Body2D body, float drag) => copies[body].LinearDamping = drag;

    /// <summary>Takes a body off the table.</summary>
    public void Remove(Body2D body) => copies[body].Enabled = false;

    public void Step(float seconds)
    {
        float fastest = 0;
        foreach (RawBody copy in copies.Values) fastest = MathF.Max(fastest, copy.LinearVelocity.Length());
        PhysicsWorld2D.Solve(raw, touches, seconds, fastest);
        raw.ClearForces();
        pairs.Forget();
    }

    private void Copy(Solid solid, int mask)
    {
        RawBody from = solid.Raw, copy = new()
        {
            BodyType = from.BodyType,
            Position = solid.Position.Raw(),
            Rotation = solid.Angle,
            LinearVelocity = from.LinearVelocity,
            AngularVelocity = from.AngularVelocity,
            LinearDamping = from.LinearDamping,
            AngularDamping = from.AngularDamping,
            FixedRotation = from.FixedRotation,
            SleepingAllowed = false,
            IsBullet = from.IsBullet,
            IgnoreCCD = from.IgnoreCCD,
        };
        foreach (Collider2D collider in solid.Colliders)
            if (!collider.IsTrigger && (mask >> collider.Layer & 1) != 0)
                foreach (RawFixture fixture in collider.Fixtures) copy.Add(
                    new RawFixture(fixture.Shape.Clone()) { Tag = collider, Friction = fixture.Friction, Restitution = fixture.Restitution });
        if (copy.FixtureList.Count == 0) return;
        raw.Add(copy);
        if (solid.Owner is not { } owner) return;
        copies[owner] = copy;
        if (from.BodyType != RawBodyType.Dynamic) return;
        (copy.Mass, copy.LocalCenter, copy.Inertia) = (from.Mass, from.LocalCenter, from.Inertia);
        copy.IgnoreGravity = from.IgnoreGravity;
    }
}
