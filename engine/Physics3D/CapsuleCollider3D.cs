using System.Numerics;
using Jitter2.Collision.Shapes;

namespace Doravix.Engine;

/// <summary>A stick with round ends that stands along y.</summary>
public sealed class CapsuleCollider3D : Collider3D
{
    public float Radius { get; set { field = value; Reshape(); } } = .5f;

    /// <summary>With both ends.</summary>
    public float Height { get; set { field = value; Reshape(); } } = 2;

    private protected override (JitterShape, float) Make(Vector3 scale)
    {
        float radius = MathF.Max(Radius * MathF.Max(scale.X, scale.Z), 1e-3f);
        return (new CapsuleShape(radius, MathF.Max(Height * scale.Y - 2 * radius, 0)), radius);
    }
}
