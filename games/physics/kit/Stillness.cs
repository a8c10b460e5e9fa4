using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>
/// Tells when the bodies of a table have come to rest after a shot. It always comes to that: what still creeps when the time is up is stopped.
/// </summary>
public sealed class Stillness : Component
{
    private float resting, rolling;

    public required IReadOnlyList<Body2D> Bodies { get; init; }

    /// <summary>Up to this speed, in units a second, a body counts as lying still.</summary>
    public float SlowSpeed { get; init; } = .7f;

    /// <summary>Seconds for which all of them have to lie still.</summary>
    public float RestSeconds { get; init; } = 1;

    /// <summary>Seconds from a shot until everything is stopped.</summary>
    public float LongestSeconds { get; init; } = 14;

    public bool IsStill { get; private set; }

    /// <summary>A shot was made: wait anew.</summary>
    public void Restart() => (IsStill, resting, rolling) = (false, 0, 0);

    public void Stop()
    {
        foreach (Body2D body in Bodies) (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
    }

    protected override void PhysicsStep()
    {
        float step = World.Clock.PhysicsStep;
        if ((rolling += step) > LongestSeconds) Stop();
        resting = AnyMoves() ? 0 : resting + step;
        if (resting == 0) IsStill = false;
        else if (resting > RestSeconds) (IsStill, rolling) = (true, 0);
    }

    private bool AnyMoves()
    {
        for (int i = 0; i < Bodies.Count; i++)
            if (Bodies[i].Velocity.LengthSquared() > SlowSpeed * SlowSpeed) return true;
        return false;
    }
}
