using System.Numerics;

namespace Doravix.Engine;

/// <summary>A half-line in space. The direction has length 1.</summary>
public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + Direction * distance;

    /// <summary>Distance to a plane, given by one of its points and its normal; null if the ray never meets it. Negative behind the origin.</summary>
    public float? To(Vector3 planePoint, Vector3 normal)
    {
        float approach = Vector3.Dot(Direction, normal);
        return MathF.Abs(approach) < 1e-6f ? null : Vector3.Dot(planePoint - Origin, normal) / approach;
    }
}
