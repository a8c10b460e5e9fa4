using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Turret;

/// <summary>How turrets and shells behave at one difficulty.</summary>
public sealed record TurretData
{
    /// <summary>Seconds between two shots of one turret.</summary>
    public required float reloadDuration { get; init; }

    /// <summary>Parts of the power bar a second.</summary>
    public required float gunPowerBarFillSpeed { get; init; }

    /// <summary>Swings of the barrel a second, and how many degrees they go to each side.</summary>
    public required float speed { get; init; }
    public required float towerMovementRange { get; init; }
    public required Curve animationCurve { get; init; }

    /// <summary>The force of a full bar. It acts for one physics step.</summary>
    public required float maxGunPower { get; init; }

    /// <summary>Widths in world units.</summary>
    public required float explosionSize { get; init; }
    public required float bigBulletsExplosionSize { get; init; }
    public required int bounceTimes { get; init; }

    /// <summary>The least and the most seconds that the bot rests after a shot.</summary>
    public required Vector2 delayBetweenShotsBot { get; init; }
}
