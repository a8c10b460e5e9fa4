using System.Numerics;

namespace Doravix.Engine;

/// <summary>A touch as one of the two sees it.</summary>
/// <param name="Own">The collider of the component that is told, or of its body.</param>
/// <param name="Other">Whom it touches.</param>
/// <param name="Point">The first common point.</param>
/// <param name="Normal">Away from the other, towards the own collider.</param>
/// <param name="RelativeVelocity">Own minus other at the point, as it was before the impact changed it.</param>
public readonly record struct Contact3D(Collider3D Own, Collider3D Other, Vector3 Point, Vector3 Normal, Vector3 RelativeVelocity)
{
    /// <summary>How fast the two met, in units a second.</summary>
    public float Speed => RelativeVelocity.Length();
}
