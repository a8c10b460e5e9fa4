/*
 * Makes a collider's box shape, scaled with its object.
 */
using System.Numerics;
using Jitter2.Collision.Shapes;

namespace Doravix.Engine;

public sealed class BoxCollider3D : Collider3D
{
    public Vector3 Size { get; set { field = value; Reshape(); } } = Vector3.One;

    private protected override (JitterShape, float) Make(Vector3 scale)
    {
        // Zero or negative sides become .002 wide.
        Vector3 size = Vector3.Max(Size * scale, new(2e-3f));
        // Sides 1, 4 and 2 give thickness .5.
        return (new BoxShape(size), MathF.Min(size.X, MathF.Min(size.Y, size.Z)) / 2);
    }
}
