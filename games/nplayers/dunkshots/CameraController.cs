using Doravix.Engine;

namespace Harrowmint.Doravix.DunkShots;

/// <summary>Leads a view along with its ball.</summary>
public sealed class CameraController : Component
{
    public required Transform target { get; init; }

    /// <summary>How far the ball is behind the middle.</summary>
    public required float offset { get; init; }

    protected override void LateFrame() => Transform.LocalPosition = Transform.LocalPosition with { X = target.LocalPosition.X + offset };
}
