using System.Numerics;
using Jitter2.Collision.Shapes;
using Jitter2.LinearMath;

namespace Doravix.Engine;

/// <summary>
/// A solid shape in space. It belongs to the nearest <see cref="Body3D"/> above it, several on one body make a compound; without a body
/// it stands where its object is put. Its place on the body is taken when it is switched on.
/// </summary>
public abstract class Collider3D : Component
{
    public Vector3 Offset { get; set { field = value; Solid?.Rebuild(); } }

    /// <summary>The part of the speed that a bounce gives back, 0 to 1. The bounciest collider of a body counts for all of it.</summary>
    public float Bounciness { get; set { field = value; Solid?.ApplySurface(); } }

    /// <summary>Of two that touch the rougher one counts, as does the roughest collider of a body.</summary>
    public float Friction { get; set { field = value; Solid?.ApplySurface(); } } = .2f;

    /// <summary>
    /// False for what bodies pass through. Rays and overlap tests meet it, so it can be an area to touch; <see cref="ITriggers3D"/> hears who is in it.
    /// </summary>
    public bool IsSolid { get; init; } = true;

    public Body3D? Body => Solid is null ? GameObject?.GetInParents<Body3D>() : Solid.Owner;

    internal Solid3D? Solid { get; set; }
    internal JitterShape? Shape { get; set; }

    /// <summary>Half the smallest width, in world units.</summary>
    internal float Thickness { get; private set; }

    protected internal override void OnEnabled() => World.Physics3D.Add(this);
    protected internal override void OnDisabled() => World.Physics3D.Remove(this);

    /// <summary>The shape around its own middle, scaled.</summary>
    private protected abstract (JitterShape Shape, float Thickness) Make(Vector3 scale);
    private protected void Reshape() => Solid?.Rebuild();

    /// <summary>The shape as it lies on a body whose centre of mass is at the given pose.</summary>
    internal JitterShape Build(Vector3 center, Quaternion turn)
    {
        (JitterShape shape, Thickness) = Make(Vector3.Max(Vector3.Abs(Transform.WorldScale), new(1e-3f)));
        Quaternion back = Quaternion.Conjugate(turn), own = back * Transform.Rotation;
        Vector3 place = Vector3.Transform(Transform.ToWorld(Offset) - center, back);
        bool isTurned = MathF.Abs(own.W) < .999999f, isMoved = place.LengthSquared() > 1e-10f;
        if (isTurned) shape = new TransformedShape(shape, place, JMatrix.CreateFromQuaternion(own));
        else if (isMoved) shape = new TransformedShape(shape, place);
        return Shape = shape;
    }

    internal static Collider3D? Of(JitterShape shape)
    {
        if (shape.RigidBody?.Tag is not Solid3D solid) return null;
        foreach (Collider3D c in solid.Colliders)
            if (c.Shape == shape) return c;
        return null;
    }
}
