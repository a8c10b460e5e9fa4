using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.BallHit;

/// <summary>Measures of the pool, in world units from its middle.</summary>
public static class BeachBallPool
{
    public const float HalfWidth = 5.2f, GoalHalfWidth = 3.7f, GoalLine = 7.1f, Corner = 5.3f;
    public const float BallRadius = 1.25f, SpongeRadius = .4f, CannonPlace = 8.55f, Muzzle = 1.45f;

    /// <summary>The ropes on both sides, which narrow towards the goals.</summary>
    public static readonly Vector2[] RightRope = [new(GoalHalfWidth, -GoalLine), new(HalfWidth, -Corner), new(HalfWidth, Corner), new(GoalHalfWidth, GoalLine)];

    /// <summary>Outside this nobody can reach the ball any more.</summary>
    public static readonly Bounds Water = Bounds.Around(Vector2.Zero, new(HalfWidth * 2 + .6f, GoalLine * 2 + 3));
}
