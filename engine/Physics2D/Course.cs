using System.Numerics;

namespace Doravix.Engine;

/// <summary>
/// The way of a body that the game places by hand or by a tween. The solver gets it as a velocity, so that the body pushes what it meets
/// and tells a true speed.
/// </summary>
internal struct Course
{
    /// <summary>A place further away than this speed explains is a jump.</summary>
    private const float Fastest = 100;
    private float lag;
    private long counted;
    private Vector2 ownVelocity;
    private float ownSpin;

    public Vector2 Target { get; private set; }
    public float TargetAngle { get; private set; }

    /// <summary>The target is not reached yet.</summary>
    public bool IsOpen { get; private set; }

    /// <summary>The last step went along this course; <see cref="Velocity"/> and <see cref="Spin"/> tell how fast.</summary>
    public bool Moved { get; private set; }
    public Vector2 Velocity { get; private set; }
    public float Spin { get; private set; }

    /// <summary>The game changed the object's pose. Frames and steps differ in length, so the time it took is counted to keep the speed even.</summary>
    public void Follow(Vector2 to, float angle, Clock clock)
    {
        if (clock.InPhysicsStep) lag = clock.PhysicsStep;
        else if (counted != clock.FrameCount) (lag, counted) = (lag + clock.DeltaTime, clock.FrameCount);
        (Target, TargetAngle, IsOpen) = (to, angle, true);
    }

    /// <summary>The game wants the body there after the next step.</summary>
    public void Reach(Vector2 to, float angle) => (Target, TargetAngle, IsOpen, lag) = (to, angle, true, 0);
    public void Drop() => (IsOpen, Moved, lag) = (false, false, 0);

    /// <summary>Gives the body the speed for a step. False: the target is too far for that.</summary>
    public bool Begin(RawBody body, Vector2 position, float angle, float seconds)
    {
        Moved = IsOpen;
        if (!IsOpen) return true;
        float time = MathF.Max(lag, seconds);
        (Velocity, Spin) = ((Target - position) / time, (TargetAngle - angle) / time);
        if (Velocity.LengthSquared() > Fastest * Fastest) return false;
        (ownVelocity, ownSpin) = (body.LinearVelocity.Ours(), body.AngularVelocity);
        (body.LinearVelocity, body.AngularVelocity) = (Velocity.Raw(), Spin);
        return true;
    }

    public void End(RawBody body, float seconds)
    {
        if (!Moved) return;
        (body.LinearVelocity, body.AngularVelocity) = (ownVelocity.Raw(), ownSpin);
        lag = MathF.Max(lag - seconds, 0);
        IsOpen = lag > 1e-5f;
    }
}
