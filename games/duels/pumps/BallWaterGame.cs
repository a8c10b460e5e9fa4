using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.WaterGame;

/// <summary>A ball in the water. What it drags behind grows heavy with its speed, as water does.</summary>
public sealed class BallWaterGame : Component
{
    private const float NearMagnet = 1.5f, MostDrag = .5f, LeastReach = .5f, PumpReach = 2, Wild = 3.2f;
    private float timeLeftToReset;

    public required Body2D body { get; init; }
    public required Figure figure { get; init; }

    /// <summary>Seconds between two moves of the tether.</summary>
    public required float delayBetweenEachReset { get; init; }
    public required Curve speedToGravitationalWeightCurve { get; init; }
    public required float maxWeightGravitationalObject { get; init; }
    public required float maxSpeedGravitationalObject { get; init; }

    /// <summary>The part of a pump's flow that is lost in a physics step.</summary>
    public required float waterFlowDecreaseRatio { get; init; }

    /// <summary>The point that it drags along.</summary>
    public required Body2D gravitionalObject { get; init; }
    public WaterContainer container { get; set; } = null!;

    /// <summary>The bot plays it.</summary>
    public bool CPU { get; set; }
    public float leftFlowMultiplier { get; private set; }
    public float rightFlowMultiplier { get; private set; }

    public void AddFlow(bool left, float amount)
    {
        if (left) leftFlowMultiplier += amount;
        else rightFlowMultiplier += amount;
    }

    public void ResetGravitionalPoint(Vector2 place)
    {
        if (timeLeftToReset > 0) return;
        timeLeftToReset = delayBetweenEachReset;
        gravitionalObject.Position = place;
    }

    protected override void PhysicsStep()
    {
        timeLeftToReset -= World.Clock.PhysicsStep;
        float speed = body.Velocity.Length();
        gravitionalObject.Mass = speedToGravitationalWeightCurve.At(Math.Clamp(speed / maxSpeedGravitationalObject, 0, 1)) * maxWeightGravitationalObject;
        float kept = 1 - Math.Clamp(waterFlowDecreaseRatio, 0, 1);
        leftFlowMultiplier *= kept;
        rightFlowMultiplier *= kept;
        Vector2 left = body.Position - container.leftCenterPos.Position2, right = body.Position - container.rightCenterPos.Position2;
        Swirl(new(left.Y, -left.X), leftFlowMultiplier, container.leftPumpPos);
        Swirl(new(-right.Y, right.X), rightFlowMultiplier, container.rightPumpPos);
        if (CPU)
        {
            float distance = Vector2.Distance(body.Position, container.magnet.Transform.Position2);
            body.Drag = distance < NearMagnet ? Math.Clamp(NearMagnet - distance, 0, MostDrag) : 0;
        }
        figure.Mood = speed > Wild ? Mood.Shocked : Mood.Happy;
    }

    /// <summary>Round the middle of a swirl, the stronger the nearer its pump is.</summary>
    private void Swirl(Vector2 way, float flow, Transform pump)
    {
        way.Y = Math.Clamp(way.Y, -1, 1);
        body.Push(way * (World.Clock.PhysicsStep * flow * MathF.Max(LeastReach, PumpReach - Vector2.Distance(body.Position, pump.Position2))));
    }
}
