using System.Numerics;
using Jitter2.Collision.Shapes;

namespace Doravix.Engine;

/// <summary>A can that stands along y.</summary>
public sealed class CylinderCollider3D : Collider3D
{
    public float Radius { get; set { field = value; Reshape(); } } = .5f;
    public float Height { get; set { field = value; Reshape(); } } = 2;

    private protected override (JitterShape, float) Make(Vector3 scale)
    {
        float radius = MathF.Max(Radius * MathF.Max(scale.X, scale.Z), 1e-3f), height = MathF.Max(Height * scale.Y, 2e-3f);
        return (new CylinderShape(height, radius), MathF.Min(radius, height / 2));
    }
}
