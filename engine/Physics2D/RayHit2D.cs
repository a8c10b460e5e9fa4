using System.Numerics;

namespace Doravix.Engine;

/// <summary>What a ray or a thrown circle met.</summary>
/// <param name="Point">On the collider's surface.</param>
/// <param name="Normal">Away from the collider.</param>
/// <param name="Distance">How far the ray, or the circle's centre, came.</param>
public readonly record struct RayHit2D(Collider2D Collider, Vector2 Point, Vector2 Normal, float Distance)
{
    public Body2D? Body => Collider.Body;
}
