using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// Lets physics move an object in space, together with the colliders on it and below it. The <see cref="Transform"/> shows it between two
/// steps; setting that puts a dynamic body elsewhere at once, while a kinematic one pushes what it meets on the way.
/// </summary>
public sealed class Body3D : Component
{
    private const float Degrees = 180 / MathF.PI;
    private Vector3 velocity, spin;

    public BodyKind Kind { get; set { field = value; Solid?.Configure(); } } = BodyKind.Dynamic;

    /// <summary>Units a second.</summary>
    public Vector3 Velocity { get => Solid?.Velocity ?? velocity; set { velocity = value; Solid?.Drive(velocity, null); } }

    /// <summary>Degrees a second around each axis.</summary>
    public Vector3 AngularVelocity
    {
        get => (Solid?.Spin ?? spin) * Degrees;
        set
        {
            spin = value / Degrees;
            Solid?.Drive(null, spin);
        }
    }

    public float Mass { get; set { field = MathF.Max(value, 1e-4f); Solid?.Rebuild(); } } = 1;

    /// <summary>The part of the speed that is lost in a second, as long as it is small.</summary>
    public float Drag { get; set; }
    public float AngularDrag { get; set; } = .05f;

    /// <summary>0 floats, negative values rise.</summary>
    public float GravityScale { get; set { field = value; Solid?.Configure(); } } = 1;
    public bool FreezeRotation { get; set { field = value; Solid?.Configure(); } }

    /// <summary>Bodies that hardly move fall asleep until something touches them. False keeps them awake.</summary>
    public bool CanSleep { get; set { field = value; Solid?.Configure(); } } = true;

    /// <summary>The point around which the body turns, in its own space. Null: worked out from the colliders.</summary>
    public Vector3? CenterOfMass { get; set { field = value; Solid?.Rebuild(); } }
    public Vector3 WorldCenter => Solid?.Center ?? Transform.ToWorld(CenterOfMass ?? Vector3.Zero);

    /// <summary>Where the body truly is: the transform shows it up to one step earlier. Setting it moves without a push.</summary>
    public Vector3 Position { get => Solid?.Position ?? Transform.Position; set => Put(value, Rotation); }
    public Quaternion Rotation { get => Solid?.Rotation ?? Transform.Rotation; set => Put(Position, value); }

    internal Solid3D? Solid { get; set; }
    internal Vector3 StartVelocity => velocity;
    internal Vector3 StartSpin => spin;

    /// <summary>A force that acts during the next step only: call it at every step for a lasting one.</summary>
    public void Push(Vector3 force) => Solid?.Push(force, Vector3.Zero);
    public void Push(Vector3 force, Vector3 at) => Solid?.Push(force, Vector3.Cross(at - WorldCenter, force));

    /// <summary>Changes the speed at once, by impulse / mass.</summary>
    public void Impulse(Vector3 impulse) => Solid?.Raw.ApplyImpulse(impulse);
    public void Impulse(Vector3 impulse, Vector3 at) => Solid?.Raw.ApplyImpulse(impulse, at);

    /// <summary>A turning force for the next step.</summary>
    public void Torque(Vector3 torque) => Solid?.Push(Vector3.Zero, torque);

    /// <summary>Has the body arrive there with the next step. What is in the way gets pushed.</summary>
    public void MoveTo(Vector3 target) => MoveTo(target, Rotation);
    public void MoveTo(Vector3 target, Quaternion rotation)
    {
        if (Solid is null) Put(target, rotation);
        else Solid.MoveTo(target, rotation);
    }

    public Vector3 VelocityAt(Vector3 point) => Velocity + Vector3.Cross(AngularVelocity / Degrees, point - WorldCenter);

    protected internal override void OnEnabled() => World.Physics3D.Add(this);
    protected internal override void OnDisabled()
    {
        (velocity, spin) = GameObject.IsActive ? (Velocity, AngularVelocity / Degrees) : default;
        World.Physics3D.Remove(this);
    }

    private void Put(Vector3 position, Quaternion rotation)
    {
        (Transform.Position, Transform.Rotation) = (position, rotation);
        Solid?.Jump(position, rotation);
    }
}
