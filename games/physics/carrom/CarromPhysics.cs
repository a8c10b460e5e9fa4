using Doravix.Engine;

namespace Harrowmint.Doravix.Carrom;

/// <summary>How heavy and how smooth everything on the board is. Speeds are units a second, drags parts of the speed lost in a second.</summary>
public sealed class CarromPhysics : Component
{
    public required StrikerPhysics strikerPhysics { get; init; }
    public required PuckPhysics puckPhysics { get; init; }
    public required float boardFriction { get; init; }
    public required float boardBounciness { get; init; }
    public required Collider2D board { get; init; }

    public void ConfigureBoard() => (board.Friction, board.Bounciness) = (boardFriction, boardBounciness);
    public void ConfigureStriker(CarromStriker striker) => striker.ConfigurePhysics(strikerPhysics);
    public void ConfigurePuck(CarromPuck puck) => puck.ConfigurePhysics(puckPhysics);

    /// <summary>The drag at a speed: from the start's at full speed to the other near rest, along a curve.</summary>
    public static float DragAt(float speed, float fullSpeed, float atStart, float atRest, Curve curve)
    {
        float t = fullSpeed > 0 ? Math.Clamp(1 - speed / fullSpeed, 0, 1) : 0;
        return float.Lerp(atStart, atRest, Math.Clamp(curve.At(t), 0, 1));
    }

    public readonly record struct StrikerPhysics(
        float Mass, float Friction, float Bounciness, float VelocityMinValue, float VelocityMaxValue, float VelocityStopThreshold,
        float DragOnMovementStart, float DragOnMovementComplete, Curve DragCurveOnMinInputPower, Curve DragCurveOnMaxInputPower);

    public readonly record struct PuckPhysics(
        float Mass, float Friction, float Bounciness, float VelocityMaxValue, float VelocityStopThreshold,
        float DragAfterLowVelocityImpact, float DragAfterHighVelocityImpact, float DragOnMovementStart, float DragOnMovementComplete, Curve DragOnMovementCurve);
}
