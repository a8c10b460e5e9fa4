using System.Numerics;

namespace Harrowmint.Doravix.DunkShots;

/// <summary>How balls fly. Lists go from easy to hard.</summary>
public sealed record BallData
{
    public float Size { get; init; } = 1;

    /// <summary>Forward and up, after each tap.</summary>
    public IReadOnlyList<Vector2> Speed { get; init; } = [new(2.5f, 7), new(3.5f, 7), new(4, 7)];

    /// <summary>Nobody flaps any higher.</summary>
    public float MaxBallHeight { get; init; } = 6;
    public bool AllowScoreFromBelow { get; init; } = true;
}
