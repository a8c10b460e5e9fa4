using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>Shows how much of a robot is left.</summary>
public sealed class Batteria : Component
{
    public required Robot robot { get; init; }
    public required SpriteRenderer carica { get; init; }

    protected override void Frame() => carica.Fill = Math.Clamp(robot.vita / 100f, 0, 1);
}
