using nkast.Aether.Physics2D.Dynamics.Joints;

namespace Doravix.Engine;

/// <summary>Lets a body turn around a point, freely, by a motor, or between two angles.</summary>
public sealed class HingeJoint2D : Joint2D
{
    private RevoluteJoint? hinge;

    public bool HasMotor { get; set; }

    /// <summary>Degrees a second, counter-clockwise.</summary>
    public float MotorSpeed { get; set; }
    public float MotorTorque { get; set; } = 10000;
    public bool HasLimits { get; set; }

    /// <summary>Degrees from the angle at which the joint began.</summary>
    public float LowerAngle { get; set; }
    public float UpperAngle { get; set; } = 360;
    public float Angle => (hinge?.JointAngle ?? 0) * Library.Degrees;

    private protected override Joint Make(RawBody other, RawBody own, RawVector otherAnchor, RawVector ownAnchor) =>
        hinge = new(other, own, otherAnchor, ownAnchor);

    private protected override void Tune(Joint joint)
    {
        var to = (RevoluteJoint)joint;
        (to.MotorEnabled, to.MaxMotorTorque, to.LimitEnabled) = (HasMotor, MotorTorque, HasLimits);
        // Setting a speed wakes the bodies, even the same speed.
        float speed = MotorSpeed / Library.Degrees;
        if (to.MotorSpeed != speed) to.MotorSpeed = speed;
        (to.LowerLimit, to.UpperLimit) = (LowerAngle / Library.Degrees, UpperAngle / Library.Degrees);
    }
}
