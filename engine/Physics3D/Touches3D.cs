using System.Numerics;
using Jitter2.Dynamics;

namespace Doravix.Engine;

/// <summary>
/// Follows what touches in the solver, tells the components about it after the step, and gives back the bounces that the solver
/// swallows: it treats every impact below 1 unit a second as one without bounce.
/// </summary>
internal sealed class Touches3D
{
    private const float Swallowed = 1.3f, Threshold = .05f;
    private readonly List<Touch> all = [];
    private readonly List<(Stage Stage, Touch Touch)> news = [];
    private readonly List<Rebound> bounces = [];
    private readonly Action<Arbiter> begin, end;

    public Touches3D() => (begin, end) = (Begin, End);

    public void Watch(JitterBody body)
    {
        body.BeginCollide += begin;
        body.EndCollide += end;
    }

    /// <summary>The collider left, for which the solver gives no notice.</summary>
    public void Forget(Collider3D collider)
    {
        foreach (Touch touch in all)
            if (touch.A == collider || touch.B == collider) touch.Lasts = false;
    }

    /// <summary>After each run of the solver: lets slow impacts part at the speed they deserve.</summary>
    public void Bounce()
    {
        // The solver reports them in an order that changes from one start of the program to the next.
        bounces.Sort(static (one, other) => Compare(one.Key, other.Key));
        foreach ((_, JitterBody a, JitterBody b, Vector3 point, Vector3 normal, float speed) in bounces)
        {
            float missing = speed - Vector3.Dot(VelocityAt(a, point) - VelocityAt(b, point), normal);
            float give = Give(a, point, normal) + Give(b, point, normal);
            if (missing <= 0 || give == 0) continue;
            Vector3 impulse = normal * (missing / give);
            a.ApplyImpulse(impulse, point);
            b.ApplyImpulse(-impulse, point);
        }
        bounces.Clear();
    }

    public void Tell()
    {
        all.Sort(static (one, other) => Compare(one.Key, other.Key));
        foreach (Touch touch in all)
        {
            if (!touch.IsAnnounced) news.Add((Stage.Enter, touch));
            else if (touch.Lasts) news.Add((Stage.Stay, touch));
            touch.IsAnnounced = true;
            if (!touch.Lasts) news.Add((Stage.Exit, touch));
        }
        all.RemoveAll(static t => !t.Lasts);
        foreach ((Stage stage, Touch touch) in news)
        {
            // Whoever heard of an earlier item may have removed one of the two.
            if (stage == Stage.Exit ? !touch.IsTold : !touch.A.IsRunning || !touch.B.IsRunning || stage == Stage.Stay && !touch.IsTold) continue;
            touch.IsTold = stage != Stage.Exit;
            Tell(stage, new(touch.A, touch.B, touch.Point, touch.Normal, touch.Velocity), touch.BodyA);
            Tell(stage, new(touch.B, touch.A, touch.Point, -touch.Normal, -touch.Velocity), touch.BodyB);
        }
        news.Clear();
    }

    private void Begin(Arbiter arbiter)
    {
        if (Find(arbiter) is not var (a, b)) return;
        if (all.Find(t => t.A == a && t.B == b) is { } old) { old.Lasts = true; return; }
        (JitterBody bodyA, JitterBody bodyB) = (arbiter.Body1, arbiter.Body2);
        ref ContactData.Contact contact = ref arbiter.Handle.Data.Contact0;
        Vector3 point = bodyA.Position + contact.RelativePosition1, normal = -contact.Normal;
        // Where the solver looked ahead it tells only after it has stopped the bodies.
        Vector3 velocity = a.Solid!.IncomingAt(point) - b.Solid!.IncomingAt(point);
        float approach = -Vector3.Dot(velocity, normal), restitution = arbiter.Handle.Data.Restitution;
        // There, too, it gives no bounce.
        bool isSwallowed = approach < Swallowed || bodyA.EnableCcd || bodyB.EnableCcd;
        if (isSwallowed && approach > Threshold && restitution > 0) bounces.Add(new(arbiter.Handle.Data.Key, bodyA, bodyB, point, normal, approach * restitution));
        all.Add(new(arbiter.Handle.Data.Key, a, b, a.Solid.Owner, b.Solid.Owner, point, normal, velocity));
    }

    private void End(Arbiter arbiter)
    {
        if (Find(arbiter) is var (a, b) && all.Find(t => t.A == a && t.B == b) is { } touch) touch.Lasts = false;
    }

    /// <summary>The colliders of a pair; both bodies announce it, and what was taken apart meanwhile has none.</summary>
    private static (Collider3D A, Collider3D B)? Find(Arbiter arbiter)
    {
        ArbiterKey key = arbiter.Handle.Data.Key;
        return Of(arbiter.Body1, key) is { } a && Of(arbiter.Body2, key) is { } b ? (a, b) : null;

        static Collider3D? Of(JitterBody body, ArbiterKey key)
        {
            foreach (JitterShape shape in body.Shapes)
                if (shape.ShapeId == key.Key1 || shape.ShapeId == key.Key2) return Collider3D.Of(shape);
            return null;
        }
    }

    private static void Tell(Stage stage, in Contact3D contact, Body3D? body)
    {
        Tell(stage, contact, contact.Own.GameObject);
        if (body is not null && body.GameObject != contact.Own.GameObject) Tell(stage, contact, body.GameObject);
    }

    private static void Tell(Stage stage, in Contact3D contact, GameObject to)
    {
        for (int i = 0; i < to.Components.Count; i++)
        {
            if (to.Components[i] is not IContacts3D listener || !to.Components[i].IsAlive || stage != Stage.Exit && !to.IsActive) continue;
            try
            {
                if (stage == Stage.Enter) listener.ContactEnter(contact);
                else if (stage == Stage.Stay) listener.ContactStay(contact);
                else listener.ContactExit(contact);
            }
            catch (Exception fault) { EngineLog.Exception(fault, to.Components[i].ToString()); }
        }
    }

    private static Vector3 VelocityAt(JitterBody body, Vector3 point) =>
        (Vector3)body.Velocity + Vector3.Cross(body.AngularVelocity, point - (Vector3)body.Position);

    /// <summary>How much speed along the normal an impulse of 1 gives the body at that point.</summary>
    private static float Give(JitterBody body, Vector3 point, Vector3 normal)
    {
        if (body.MotionType != MotionType.Dynamic) return 0;
        Vector3 arm = point - (Vector3)body.Position, lever = Vector3.Cross(arm, normal);
        Vector3 turned = JitterVector.Transform(lever, body.Data.InverseInertiaWorld);
        return 1 / body.Mass + Vector3.Dot(turned, lever);
    }

    /// <summary>Shapes are numbered as they are made.</summary>
    private static int Compare(ArbiterKey one, ArbiterKey other) => one.Key1 != other.Key1 ? one.Key1.CompareTo(other.Key1) : one.Key2.CompareTo(other.Key2);

    private readonly record struct Rebound(ArbiterKey Key, JitterBody A, JitterBody B, Vector3 Point, Vector3 Normal, float Speed);

    private sealed record Touch(ArbiterKey Key, Collider3D A, Collider3D B, Body3D? BodyA, Body3D? BodyB, Vector3 Point, Vector3 Normal, Vector3 Velocity)
    {
        public bool Lasts { get; set; } = true;
        public bool IsAnnounced { get; set; }
        public bool IsTold { get; set; }
    }
}
