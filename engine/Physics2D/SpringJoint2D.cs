using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Doravix.Engine;

/// <summary>Pulls two bodies softly to a distance.</summary>
public sealed class SpringJoint2D : Joint2D
{
    private float begun;

    /// <summary>Null: as far as they are apart when the joint begins.</summary>
    public float? Distance { get; set; }

    /// <summary>Swings a second; higher is stiffer. Must be above 0.</summary>
    public float Frequency { get; set; } = 1;

    /// <summary>0 swings on for long, 1 comes to rest without a swing.</summary>
    public float Damping { get; set; }

    private protected override bool KeepsDistance => true;

    private protected override Joint Make(RawBody other, RawBody own, RawVector otherAnchor, RawVector ownAnchor)
    {
        var spring = new DistanceJoint(other, own, otherAnchor, ownAnchor);
        begun = spring.Length;
        return spring;
    }

    private protected override void Tune(Joint joint)
    {
        var to = (DistanceJoint)joint;
        (to.Length, to.Frequency, to.DampingRatio) = (Distance ?? begun, MathF.Max(Frequency, .01f), Damping);
    }
}
