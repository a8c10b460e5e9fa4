using Doravix.Engine;

namespace Harrowmint.NPlayers.BallHit;

/// <summary>The water behind a goal line.</summary>
public sealed class GoalBehaviour : Component
{
    /// <summary>It is red's, at the bottom.</summary>
    public required bool isRed { get; init; }
}
