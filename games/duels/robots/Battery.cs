/*
 * Turns life into a fill between 0 and 1 each frame; once life is critical, alpha switches between
 * 1 and .35 every quarter of a second.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>Shows how much of a robot is left.</summary>
public sealed class Battery : Component
{
    private const float Blink = .5f;

    public required Robot robot { get; init; }
    public required SpriteRenderer charge { get; init; }

    protected override void Frame()
    {
        charge.Fill = Math.Clamp(robot.vita / 100f, 0, 1);
        bool isDim = robot.vita <= Robot.CriticalLife && World.Clock.Time % Blink > Blink / 2;
        charge.Color = charge.Color.WithAlpha(isDim ? .35f : 1);
    }
}
