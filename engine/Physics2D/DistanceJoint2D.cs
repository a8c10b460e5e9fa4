using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Doravix.Engine;

/// <summary>Keeps two bodies at a distance like a stick, or, with <see cref="IsRope"/>, within it.</summary>
public sealed class DistanceJoint2D : Joint2D
{
    private float begun;

    /// <summary>Null: as far as they are apart when the joint begins.</summary>
    public float? Distance { get; set; }
    public bool IsRope { get; init; }

    private protected override bool KeepsDistance => true;

    private protected override Joint Make(RawBody other, RawBody own, RawVector otherAnchor, RawVector ownAnchor)
    {
        begun = (other.GetWorldPoint(otherAnchor) - own.GetWorldPoint(ownAnchor)).Length();
        return IsRope ? new RopeJoint(other, own, otherAnchor, ownAnchor) : new DistanceJoint(other, own, otherAnchor, ownAnchor);
    }

    private protected override void Tune(Joint joint)
    {
        if (joint is RopeJoint rope) rope.MaxLength = Distance ?? begun;
        else ((DistanceJoint)joint).Length = Distance ?? begun;
    }
}
