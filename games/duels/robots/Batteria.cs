/*
 * Sets the sprite's fill to the robot's life over 100, so 40 gives .4, and at critical life dims
 * it for the latter half of every half second.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>Shows how much of a robot is left.</summary>
public sealed class Batteria : Component
{
    private const float Lampeggio = .5f;

    public required Robot robot { get; init; }
    public required SpriteRenderer carica { get; init; }

    protected override void Frame()
    {
        carica.Fill = Math.Clamp(robot.vita / 100f, 0, 1);
        bool isDim = robot.vita <= Robot.VitaCritica && World.Clock.Time % Lampeggio > Lampeggio / 2;
        carica.Color = carica.Color.WithAlpha(isDim ? .35f : 1);
    }
}
