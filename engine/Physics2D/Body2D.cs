using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// Lets physics move an object, together with the colliders on it and below it. The <see cref="Transform"/> shows it between two steps;
/// setting that puts a dynamic body elsewhere at once, while a kinematic one pushes what it meets on the way.
/// </summary>
public sealed class Body2D : Component
{
    private readonly RawBody raw = new() { BodyType = RawBodyType.Dynamic };
    private BodyKind kind = BodyKind.Dynamic;
    private float mass = 1, gravityScale = 1;
    private Vector2? ownCenter;
    private bool simulated = true;

    public BodyKind Kind
    {
        get => kind;
        set
        {
            kind = value;
            // The library can only fix a body in place that is in its world.
            if (value != BodyKind.Static || Solid is not null) raw.BodyType = (RawBodyType)value;
            Solid?.ChangeKind();
        }
    }

    /// <summary>Units a second.</summary>
    public Vector2 Velocity { get => Solid?.Velocity ?? raw.LinearVelocity.Ours(); set => raw.LinearVelocity = value.Raw(); }

    /// <summary>Degrees a second, counter-clockwise.</summary>
    public float AngularVelocity { get => (Solid?.Spin ?? raw.AngularVelocity) * Library.Degrees; set => raw.AngularVelocity = value / Library.Degrees; }
    public float Mass { get => mass; set { mass = MathF.Max(value, 1e-4f); Solid?.Weigh(); } }

    /// <summary>The part of the speed that is lost in a second, as long as it is small.</summary>
    public float Drag { get => raw.LinearDamping; set => raw.LinearDamping = value; }
    public float AngularDrag { get => raw.AngularDamping; set => raw.AngularDamping = value; }

    /// <summary>0 floats, negative values rise.</summary>
    public float GravityScale
    {
        get => gravityScale;
        set
        {
            if (gravityScale == value) return;
            gravityScale = value;
            raw.IgnoreGravity = value != 1;
            raw.Awake = true;
        }
    }

    public bool FreezeRotation { get => raw.FixedRotation; set { raw.FixedRotation = value; Solid?.Weigh(); } }
    public bool FreezeX { get; set; }
    public bool FreezeY { get; set; }

    /// <summary>Has the solver look along the body's way at any speed. Fast bodies get that anyway.</summary>
    public bool IsBullet { get; set; }
    public bool CanSleep { get => raw.SleepingAllowed; set => raw.SleepingAllowed = value; }

    /// <summary>False takes the body and its colliders out of physics until it is set again.</summary>
    public bool Simulated
    {
        get => simulated;
        set
        {
            if (simulated == value) return;
            simulated = value;
            if (GameObject is null || !IsRunning) return;
            if (value) World.Physics2D.Add(this);
            else World.Physics2D.Remove(this);
        }
    }

    /// <summary>Where the body truly is: the transform shows it up to one step earlier. Setting it moves without a push.</summary>
    public Vector2 Position { get => Solid?.Position ?? Transform.Position2; set => Put(value, Angle); }

    /// <summary>Degrees, counted on over full turns.</summary>
    public float Angle { get => Solid is { } solid ? solid.Angle * Library.Degrees : Transform.Angle; set => Put(Position, value); }

    /// <summary>The point around which the body turns, in its own space but unscaled. Null: worked out from the colliders.</summary>
    public Vector2? CenterOfMass { get => Solid is null ? ownCenter : raw.LocalCenter.Ours(); set { ownCenter = value; Solid?.Weigh(); } }
    public Vector2 WorldCenter => Solid is null ? Transform.Position2 : raw.WorldCenter.Ours();

    internal RawBody Raw => raw;
    internal Solid? Solid { get; set; }
    internal Vector2? OwnCenter => ownCenter;

    /// <summary>A force that acts during the next step only: call it at every step for a lasting one.</summary>
    public void Push(Vector2 force) => Push(force, WorldCenter);
    public void Push(Vector2 force, Vector2 at)
    {
        if (force.IsFinite() && at.IsFinite()) raw.ApplyForce(force.Raw(), at.Raw());
    }

    /// <summary>Changes the speed at once, by impulse / mass.</summary>
    public void Impulse(Vector2 impulse) => raw.ApplyLinearImpulse(impulse.Raw());
    public void Impulse(Vector2 impulse, Vector2 at) => raw.ApplyLinearImpulse(impulse.Raw(), at.Raw());

    /// <summary>A turning force for the next step, counter-clockwise.</summary>
    public void Torque(float torque)
    {
        if (float.IsFinite(torque)) raw.ApplyTorque(torque);
    }

    /// <summary>Has the body arrive there with the next step. What is in the way gets pushed.</summary>
    public void MoveTo(Vector2 target) => MoveTo(target, Angle);
    public void MoveTo(Vector2 target, float angle)
    {
        if (Solid is null) Put(target, angle);
        else if (target.IsFinite() && float.IsFinite(angle)) Solid.MoveTo(target, angle / Library.Degrees);
    }

    public void CapSpeed(float most)
    {
        // Only when it is needed: whose speed is set does not fall asleep.
        if (Velocity.LengthSquared() > most * most) Velocity = Velocity.Cap(most);
    }

    protected internal override void OnEnabled() { if (simulated) World.Physics2D.Add(this); }
    protected internal override void OnDisabled()
    {
        if (Solid is not null) World.Physics2D.Remove(this);
        if (!GameObject.IsActive) raw.ResetDynamics();
    }

    private void Put(Vector2 position, float angle)
    {
        if (!position.IsFinite() || !float.IsFinite(angle)) return;
        if (Solid is { } solid) solid.Put(position, angle / Library.Degrees);
        else (Transform.Position2, Transform.Angle) = (position, angle);
    }
}
