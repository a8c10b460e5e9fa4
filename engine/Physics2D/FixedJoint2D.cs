using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Doravix.Engine;

/// <summary>Holds two bodies together as they are when the joint begins, stiffly or with some give.</summary>
public sealed class FixedJoint2D : Joint2D
{
    /// <summary>Swings a second when turned out of place; 0 is stiff.</summary>
    public float Frequency { get; set; }
    public float Damping { get; set; }

    private protected override Joint Make(RawBody other, RawBody own, RawVector otherAnchor, RawVector ownAnchor) =>
        new WeldJoint(other, own, otherAnchor, ownAnchor);

    private protected override void Tune(Joint joint)
    {
        var to = (WeldJoint)joint;
        (to.FrequencyHz, to.DampingRatio) = (Frequency, Damping);
    }
}
