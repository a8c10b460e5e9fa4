using System.Numerics;
using nkast.Aether.Physics2D.Dynamics.Contacts;
using Complex = nkast.Aether.Physics2D.Common.Complex;
using Vector2 = System.Numerics.Vector2;

namespace Doravix.Engine;

/// <summary>
/// What the solver moves: a body with its colliders, or a collider that stands alone. Keeps the true pose of the physics apart from the
/// one that the <see cref="Transform"/> shows between two steps, and notices when the game puts the object somewhere else.
/// </summary>
internal sealed class Solid
{
    /// <summary>Poses pass through the matrices of parents, which costs the last digits.</summary>
    private const float Rounding = 1e-4f;

    /// <summary>Bodies that move less than this part of their own thickness in a step need no care for what they might pass through.</summary>
    private const float Careless = .2f;
    private readonly Transform transform;
    private float thickness, reach;
    private Course course;
    private Vector2 shown, before;
    private float shownAngle, beforeAngle;
    private bool placedByGame;
    private int seen;

    public Solid(Transform transform, Body2D? owner, RawBody raw)
    {
        (this.transform, Owner, Raw) = (transform, owner, raw);
        raw.Tag = this;
        Read();
        (Position, Angle) = (before, beforeAngle) = (shown, shownAngle);
        raw.Position = shown.Raw();
        raw.Rotation = shownAngle;
    }

    public RawBody Raw { get; }
    public Body2D? Owner { get; }
    public GameObject GameObject => transform.GameObject;
    public List<Collider2D> Colliders { get; } = [];
    public Listeners Ears { get; } = new();
    public int Index { get; set; }
    public bool IsDynamic => Raw.BodyType == RawBodyType.Dynamic;

    /// <summary>The true pose; the angle in radians, counted on over full turns.</summary>
    public Vector2 Position { get; private set; }
    public float Angle { get; private set; }

    public Matrix3x2 Place
    {
        get
        {
            Complex turn = Raw.GetTransform().q;
            return new(turn.R, turn.i, -turn.i, turn.R, Position.X, Position.Y);
        }
    }

    /// <summary>Changes with the pose, for whoever keeps something derived from it.</summary>
    public int Moves { get; private set; }

    /// <summary>What the last run of the solver moved it by, for whoever may have been jumped over.</summary>
    public Vector2 LastMove { get; private set; }
    public Vector2 Velocity => course.Moved ? course.Velocity : Raw.LinearVelocity.Ours();
    public float Spin => course.Moved ? course.Spin : Raw.AngularVelocity;

    /// <summary>From an object's own space to the body's, both as they are shown now.</summary>
    public Matrix3x2 SpaceOf(Transform part) =>
        Collider2D.Flat(part.Matrix) * Matrix3x2.CreateTranslation(-shown) * Matrix3x2.CreateRotation(-shownAngle);

    /// <summary>Takes over what the game did to the object since the last look.</summary>
    public void Observe(Clock clock)
    {
        if (transform.Version == seen) return;
        (Vector2 old, float oldAngle) = (shown, shownAngle);
        Read();
        foreach (Collider2D c in Colliders)
            if (c.Transform == transform) c.Fit();
        if (shown == old && shownAngle == oldAngle) return;

        // A pose drawn between two steps lies behind the true one. Only what the game changed of it counts: the rest would set the body back.
        bool between = old != Position || oldAngle != Angle;
        bool keepX = between && MathF.Abs(shown.X - old.X) < Rounding, keepY = between && MathF.Abs(shown.Y - old.Y) < Rounding;
        bool keepAngle = between && MathF.Abs(shownAngle - oldAngle) < Rounding;
        if (keepX && keepY && keepAngle) return;
        (Vector2 own, float ownAngle) = course.IsOpen ? (course.Target, course.TargetAngle) : (Position, Angle);
        var to = new Vector2(keepX ? own.X : shown.X, keepY ? own.Y : shown.Y);
        float angle = keepAngle ? ownAngle : shownAngle;
        if (Raw.BodyType == RawBodyType.Kinematic)
        {
            placedByGame = true;
            course.Follow(to, angle, clock);
            return;
        }
        (Vector2 last, float lastAngle) = (before, beforeAngle);
        Jump(to, angle);
        before = new(keepX ? last.X : to.X, keepY ? last.Y : to.Y);
        if (keepAngle) beforeAngle = lastAngle;
    }

    /// <summary>Sends a body to a pose within the next step, pushing what is in the way.</summary>
    public void MoveTo(Vector2 to, float angle)
    {
        placedByGame = false;
        course.Reach(to, angle);
    }

    /// <summary>Puts the body and its object somewhere at once.</summary>
    public void Put(Vector2 to, float angle)
    {
        Jump(to, angle);
        placedByGame = false;
        Write(to, angle);
    }

    /// <summary>Moves the body without a push on the way.</summary>
    private void Jump(Vector2 to, float angle)
    {
        (Position, Angle) = (before, beforeAngle) = (to, angle);
        course.Drop();
        Moves++;
        Resettle();
        WakeAround();
    }

    /// <summary>Lets the solver know pose and colliders anew.</summary>
    public void Resettle()
    {
        RawVector place = Position.Raw();
        Raw.SetTransformIgnoreContacts(ref place, Angle);
    }

    /// <summary>Works out the mass anew, after a change of colliders or of the body's own figures.</summary>
    public void Weigh()
    {
        Fixtures2D.Weigh(Raw, Owner?.Mass ?? 1, Owner?.OwnCenter);
        (thickness, reach) = (float.PositiveInfinity, 0);
        foreach (Collider2D c in Colliders)
            if (!c.IsTrigger) (thickness, reach) = (MathF.Min(thickness, c.Thickness), MathF.Max(reach, c.Reach));
    }

    /// <summary>To be called when the body is moved by something else from now on.</summary>
    public void ChangeKind()
    {
        if (course.IsOpen) Jump(course.Target, course.TargetAngle);
        placedByGame = false;
        Weigh();
    }

    /// <summary>Whoever leaned on this may fall now.</summary>
    public void WakeAround()
    {
        for (ContactEdge? edge = Raw.ContactList; edge is not null; edge = edge.Next) edge.Other.Awake = true;
        if (IsDynamic) Raw.Awake = true;
    }

    /// <summary>Before a step. Returns the speed.</summary>
    public float Prepare(float seconds, Vector2 gravity)
    {
        (before, beforeAngle) = (Position, Angle);
        if (Raw.BodyType == RawBodyType.Static)
        {
            Raw.IgnoreCCD = true;
            return 0;
        }
        if (!Raw.LinearVelocity.Ours().IsFinite() || !float.IsFinite(Raw.AngularVelocity))
        {
            EngineLog.Warning($"{GameObject} stops: its speed was no number.");
            (Raw.LinearVelocity, Raw.AngularVelocity) = (RawVector.Zero, 0);
        }
        if (!course.Begin(Raw, Position, Angle, seconds)) Jump(course.Target, course.TargetAngle);
        if (!course.Moved && (Raw.LinearVelocity != RawVector.Zero || Raw.AngularVelocity != 0)) placedByGame = false;
        if (IsDynamic && Raw.Awake && Owner!.GravityScale is var scale && scale != 1 && scale != 0)
            Raw.ApplyForce((gravity * (scale * Raw.Mass)).Raw(), Raw.WorldCenter);
        float speed = Raw.LinearVelocity.Length();
        // The solver can look along a body's way for what it would jump over. That costs time and memory, so only the fast ones get it.
        bool isFast = (speed + MathF.Abs(Raw.AngularVelocity) * reach) * seconds > thickness * Careless;
        Raw.IsBullet = isFast || Owner!.IsBullet;
        Raw.IgnoreCCD = !Raw.IsBullet;
        return speed;
    }

    /// <summary>After each run of the solver, of which a step may take several: takes the pose over.</summary>
    public void Absorb()
    {
        LastMove = Vector2.Zero;
        if (Raw.BodyType == RawBodyType.Static) return;
        Vector2 now = Raw.Position.Ours();
        float angle = Raw.Rotation;
        if (now == Position && angle == Angle) return;
        if (Owner is { FreezeX: true } or { FreezeY: true }) now = Hold(now, angle);
        LastMove = now - Position;
        (Position, Angle) = (now, angle);
        Moves++;
    }

    public void Finish(float seconds) => course.End(Raw, seconds);

    /// <summary>Whether the solver, not the game or a parent, decides where the object is.</summary>
    private bool IsOnItsOwn => IsDynamic || !placedByGame && (shown != Position || shownAngle != Angle || before != Position || beforeAngle != Angle);

    /// <summary>Whether a pose written to a parent took this object along although it goes its own way.</summary>
    public bool WasDragged => transform.Version != seen && IsOnItsOwn;

    /// <summary>Shows the object at a part of the way from the pose before the last step (0) to the true one (1).</summary>
    public void Show(float fraction)
    {
        if (!IsOnItsOwn) return;
        bool whole = fraction == 1, dragged = transform.Version != seen;
        Vector2 place = whole ? Position : Vector2.Lerp(before, Position, fraction);
        float angle = whole ? Angle : beforeAngle + (Angle - beforeAngle) * fraction;
        if (dragged || place != shown || angle != shownAngle) Write(place, angle, dragged);
    }

    private void Write(Vector2 place, float angle, bool dragged = false)
    {
        if (angle != shownAngle || dragged)
        {
            (float sin, float cos) = MathF.SinCos(angle / 2);
            transform.Rotation = new(0, 0, sin, cos);
        }
        transform.Position2 = place;
        (shown, shownAngle, seen) = (place, angle, transform.Version);
    }

    private Vector2 Hold(Vector2 now, float angle)
    {
        RawVector velocity = Raw.LinearVelocity;
        if (Owner!.FreezeX) (now.X, velocity.X) = (Position.X, 0);
        if (Owner.FreezeY) (now.Y, velocity.Y) = (Position.Y, 0);
        RawVector place = now.Raw();
        Raw.SetTransformIgnoreContacts(ref place, angle);
        Raw.LinearVelocity = velocity;
        return now;
    }

    private void Read()
    {
        (Vector2 place, float angle) = (transform.Position2, transform.Angle);
        // Never seen: so the body puts the object back to where it is.
        if (!place.IsFinite() || !float.IsFinite(angle)) { seen = -1; return; }
        seen = transform.Version;
        shown = place;
        shownAngle += MathF.IEEERemainder(angle / Library.Degrees - shownAngle, MathF.Tau);
    }
}
