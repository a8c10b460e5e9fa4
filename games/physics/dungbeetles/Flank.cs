using Doravix.Engine;

namespace Harrowmint.Doravix.Stercorari;

/// <summary>A waypoint beside the ball, on the side that has more room.</summary>
public sealed class Flank : Component
{
    public required Transform Ball { get; init; }
    public required float Distance { get; init; }

    protected override void Frame() => Transform.LocalPosition = Transform.LocalPosition with { X = Ball.Position.X > 0 ? -Distance : Distance };
}
