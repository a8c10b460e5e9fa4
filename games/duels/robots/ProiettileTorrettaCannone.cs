using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>A cannon ball. It rolls straight on until it finds a robot, or is out of sight.</summary>
public sealed class ProiettileTorrettaCannone : Component
{
    private const float LifeSeconds = 5;
    private float timerVita;

    /// <summary>Units a second.</summary>
    public required float velocita { get; init; }
    public required Transform ombra { get; init; }
    public required Vector3 offset { get; init; }

    protected override void OnEnabled() => timerVita = 0;

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        Transform.Position += Transform.Up * (velocita * seconds);
        ombra.Position = Transform.Position + offset;
        timerVita += seconds;
        if (timerVita > LifeSeconds) GameObject.SetActive(false);
    }
}
