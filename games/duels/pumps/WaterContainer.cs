using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.WaterGame;

/// <summary>One side's tank. Down is down for whoever sits before it.</summary>
public sealed class WaterContainer : Component
{
    private readonly List<Collider2D> found = [];

    public required Giocatore giocatore { get; init; }
    public required Transform leftPumpPos { get; init; }
    public required Transform rightPumpPos { get; init; }

    /// <summary>Round these the water turns.</summary>
    public required Transform leftCenterPos { get; init; }
    public required Transform rightCenterPos { get; init; }

    /// <summary>Around each pump; balls in it are pulled along.</summary>
    public required Vector2 pumpStartAreaSize { get; init; }
    public required ParticleEmitter leftBubbles { get; init; }
    public required ParticleEmitter rightBubbles { get; init; }
    public required GameObject leftButton { get; init; }
    public required GameObject rightButton { get; init; }
    public required BallWaterGame[] balls { get; init; }

    /// <summary>Draws the balls of this side towards its baskets; only against the bot.</summary>
    public required AreaForce magnet { get; init; }

    /// <summary>-1 where the tank is turned to the upper edge.</summary>
    public float Up => Transform.Up.Y < 0 ? -1 : 1;

    /// <summary>The balls that a press of a pump pulls.</summary>
    public IReadOnlyList<Collider2D> AtPump(bool left)
    {
        World.Physics2D.OverlapBox((left ? leftPumpPos : rightPumpPos).Position2, pumpStartAreaSize, 0, found, 1 << balls[0].GameObject.Layer);
        return found;
    }
}
