using System.Numerics;
using Jitter2.Dynamics;

namespace Doravix.Engine;

/// <summary>
/// What the solver moves in space: a body with its colliders, or a collider that stands alone. The solver only knows centres of mass;
/// here they are translated to the object's own pose and back.
/// </summary>
internal sealed class Solid3D
{
    private const float Rounding = 1e-4f;

    /// <summary>Bodies that move less than this part of their own thickness in a step need no care for what they might pass through.</summary>
    private const float Careless = .2f;
    private readonly Transform transform;
    private Vector3 shown, before, center, scale, target, force, torque;
    private Quaternion shownRotation, beforeRotation, targetRotation;
    private bool isHeading, placedByGame;
    private float thickness;
    private (Vector3 Velocity, Vector3 Spin, Vector3 Center) incoming;
    private int seen;

    public Solid3D(Transform transform, Body3D? owner, JitterBody raw)
    {
        (this.transform, Owner, Raw) = (transform, owner, raw);
        raw.Tag = this;
        Read();
        (Position, Rotation) = (before, beforeRotation) = (shown, shownRotation);
    }

    public JitterBody Raw { get; }
    public Body3D? Owner { get; }
    public List<Collider3D> Colliders { get; } = [];
    public Vector3 Position { get; private set; }
    public Quaternion Rotation { get; private set; }
    public Vector3 Center => Raw.Position;
    public Vector3 Velocity => Raw.Velocity;

    /// <summary>The way it went in the last step.</summary>
    public Vector3 LastMove => Position - before;
    public Vector3 Spin => Raw.AngularVelocity;
    public bool IsDynamic => Raw.MotionType == MotionType.Dynamic;

    /// <summary>Makes all shapes anew, after a change of any of them.</summary>
    public void Rebuild()
    {
        // Measured from the shown pose, which is what the colliders' transforms belong to.
        (Vector3 place, Quaternion turn) = (transform.Position, transform.Rotation);
        scale = transform.WorldScale;
        Raw.ClearShapes(MassInertiaUpdateMode.Preserve);
        center = Owner?.CenterOfMass * scale ?? Middle(place, turn);
        Vector3 origin = place + Vector3.Transform(center, turn);
        thickness = float.PositiveInfinity;
        foreach (Collider3D c in Colliders)
        {
            Raw.AddShape(c.Build(origin, turn), MassInertiaUpdateMode.Preserve);
            thickness = MathF.Min(thickness, c.Thickness);
        }
        if (Colliders.Count > 0) Raw.SetMassInertia(Owner?.Mass ?? 1);
        ApplySurface();
        Settle();
    }

    public void ApplySurface()
    {
        (float bounciness, float friction) = (0, 0);
        foreach (Collider3D c in Colliders) (bounciness, friction) = (MathF.Max(bounciness, c.Bounciness), MathF.Max(friction, c.Friction));
        (Raw.Restitution, Raw.Friction) = (Math.Clamp(bounciness, 0, 1), friction);
    }

    public void Configure()
    {
        if (Owner is null) { Raw.MotionType = MotionType.Static; return; }
        Raw.MotionType = Owner.Kind switch { BodyKind.Static => MotionType.Static, BodyKind.Kinematic => MotionType.Kinematic, _ => MotionType.Dynamic };
        Raw.AffectedByGravity = Owner.GravityScale == 1;
        Raw.AllowedMotion = Owner.FreezeRotation ? MotionAxes.Linear : MotionAxes.All;
        Raw.DeactivationTime = Owner.CanSleep ? TimeSpan.FromSeconds(1) : TimeSpan.MaxValue;
        Raw.DeactivationThreshold = (.05f, .02f);
        if (!Owner.CanSleep) Raw.SetActivationState(true);
    }

    public void Drive(Vector3? velocity, Vector3? spin)
    {
        if (Raw.MotionType == MotionType.Static) return;
        if (velocity is { } v) Raw.Velocity = v;
        if (spin is { } s) Raw.AngularVelocity = s;
    }

    public void Push(Vector3 force, Vector3 torque)
    {
        this.force += force;
        this.torque += torque;
    }

    /// <summary>Takes over what the game did to the object since the last look.</summary>
    public void Observe()
    {
        if (transform.Version == seen) return;
        (Vector3 old, Quaternion oldRotation) = (shown, shownRotation);
        Read();
        if ((transform.WorldScale - scale).LengthSquared() > 1e-8f) Rebuild();
        // The old pose was drawn between two steps and lies behind the true one: only what the game changed of it counts.
        Vector3 moved = Vector3.Abs(shown - old), own = isHeading ? target : Position;
        bool isTurned = MathF.Abs(Quaternion.Dot(shownRotation, oldRotation)) < 1 - 1e-6f;
        if (MathF.Max(moved.X, MathF.Max(moved.Y, moved.Z)) < Rounding && !isTurned) return;
        var to = new Vector3(moved.X < Rounding ? own.X : shown.X, moved.Y < Rounding ? own.Y : shown.Y, moved.Z < Rounding ? own.Z : shown.Z);
        Quaternion rotation = isTurned ? shownRotation : isHeading ? targetRotation : Rotation;
        if (Raw.MotionType != MotionType.Kinematic) { Jump(to, rotation); return; }
        MoveTo(to, rotation);
        placedByGame = true;
    }

    public void MoveTo(Vector3 to, Quaternion rotation) => (target, targetRotation, isHeading, placedByGame) = (to, rotation, true, false);

    public void Jump(Vector3 to, Quaternion rotation)
    {
        (Position, Rotation) = (before, beforeRotation) = (to, rotation);
        isHeading = false;
        Settle();
    }

    /// <summary>Before a step, which takes several runs of the solver.</summary>
    public void Prepare(float seconds, float runLength, Vector3 gravity)
    {
        (before, beforeRotation) = (Position, Rotation);
        if (Raw.MotionType == MotionType.Static) return;
        if (isHeading) Head(seconds);
        else if (Velocity != Vector3.Zero || Spin != Vector3.Zero) placedByGame = false;
        if (!IsDynamic) return;
        if (Owner!.GravityScale != 1) force += gravity * (Owner.GravityScale * Raw.Mass);
        // The library takes the loss for each of its runs.
        Raw.Damping = (Math.Clamp(Owner.Drag * runLength, 0, 1), Math.Clamp(Owner.AngularDrag * runLength, 0, 1));
        Raw.EnableCcd = Velocity.Length() * runLength > thickness * Careless;
    }

    /// <summary>Before one run: gives its share of the forces, and notes the speed with which the body goes into it.</summary>
    public void Urge(float runLength)
    {
        if (IsDynamic)
        {
            if (force != Vector3.Zero) Raw.ApplyImpulse(force * runLength);
            if (torque != Vector3.Zero) Raw.AngularVelocity += JitterVector.Transform(torque * runLength, Raw.Data.InverseInertiaWorld);
        }
        incoming = (Raw.Velocity, Raw.AngularVelocity, Raw.Position);
    }

    /// <summary>How fast the body's matter went at a point before the present run of the solver.</summary>
    public Vector3 IncomingAt(Vector3 point) => incoming.Velocity + Vector3.Cross(incoming.Spin, point - incoming.Center);

    /// <summary>After a step: takes the pose over from the solver.</summary>
    public void Absorb()
    {
        (force, torque) = (Vector3.Zero, Vector3.Zero);
        if (Raw.MotionType == MotionType.Static) return;
        if (isHeading)
        {
            isHeading = false;
            (Position, Rotation) = (target, targetRotation);
            Settle();
            (Raw.Velocity, Raw.AngularVelocity) = (Vector3.Zero, Vector3.Zero);
            return;
        }
        Rotation = Raw.Orientation;
        Position = Raw.Position - Vector3.Transform(center, Rotation);
    }

    /// <summary>Shows the object at a part of the way from the pose before the last step (0) to the true one (1).</summary>
    public void Show(float fraction)
    {
        if (placedByGame || Raw.MotionType == MotionType.Static) return;
        Vector3 place = fraction == 1 ? Position : Vector3.Lerp(before, Position, fraction);
        Quaternion rotation = fraction == 1 ? Rotation : Quaternion.Slerp(beforeRotation, Rotation, fraction);
        if (transform.Version == seen && place == shown && rotation == shownRotation) return;
        (transform.Rotation, transform.Position) = (rotation, place);
        (shown, shownRotation, seen) = (place, rotation, transform.Version);
    }

    private void Head(float seconds)
    {
        Quaternion turn = targetRotation * Quaternion.Conjugate(Rotation);
        if (turn.W < 0) turn = -turn;
        var axis = new Vector3(turn.X, turn.Y, turn.Z);
        float sine = axis.Length();
        Raw.AngularVelocity = sine < 1e-6f ? Vector3.Zero : axis * (2 * MathF.Atan2(sine, turn.W) / (sine * seconds));
        Raw.Velocity = (target + Vector3.Transform(center, targetRotation) - Raw.Position) / seconds;
    }

    /// <summary>Tells the solver the pose.</summary>
    private void Settle() => (Raw.Orientation, Raw.Position) = (Rotation, Position + Vector3.Transform(center, Rotation));

    private void Read() => (shown, shownRotation, seen) = (transform.Position, transform.Rotation, transform.Version);

    /// <summary>The common centre of mass of all colliders, in the body's space.</summary>
    private Vector3 Middle(Vector3 place, Quaternion turn)
    {
        if (Owner is null) return Vector3.Zero;
        (Vector3 sum, float all) = (Vector3.Zero, 0);
        foreach (Collider3D c in Colliders)
        {
            c.Build(place, turn).CalculateMassInertia(out _, out JitterVector own, out float mass);
            (sum, all) = (sum + (Vector3)own * mass, all + mass);
        }
        return all > 0 ? sum / all : Vector3.Zero;
    }
}
