using System.Numerics;
using Jitter2.Collision.Shapes;

namespace Doravix.Engine;

public sealed class SphereCollider3D : Collider3D
{
    public float Radius { get; set { field = value; Reshape(); } } = .5f;

    private protected override (JitterShape, float) Make(Vector3 scale)
    {
        float radius = MathF.Max(Radius * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z)), 1e-3f);
        return (new SphereShape(radius), radius);
    }
}
