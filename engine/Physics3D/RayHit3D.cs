using System.Numerics;

namespace Doravix.Engine;

/// <summary>What a ray met.</summary>
/// <param name="Normal">Away from the collider.</param>
public readonly record struct RayHit3D(Collider3D Collider, Vector3 Point, Vector3 Normal, float Distance)
{
    public Body3D? Body => Collider.Body;
}
