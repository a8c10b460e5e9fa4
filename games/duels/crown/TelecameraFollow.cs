using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.KingYard;

/// <summary>Leads one side's view after its figure, and never over the garden's fence.</summary>
public sealed class TelecameraFollow : Component
{
    public float velocitaLerp { get; init; } = 100;
    public required Transform target { get; init; }
    public required Camera camera { get; init; }

    /// <summary>From the garden's middle to its corner.</summary>
    public required Vector2 garden { get; init; }

    protected override void Started() => Transform.Position2 = Goal();

    protected override void LateFrame() =>
        Transform.Position2 = Vector2.Lerp(Transform.Position2, Goal(), Math.Clamp(World.Clock.DeltaTime * velocitaLerp, 0, 1));

    private Vector2 Goal()
    {
        Vector2 room = Vector2.Max(garden - camera.HalfSize, Vector2.Zero);
        return Vector2.Clamp(target.Position2, -room, room);
    }
}
