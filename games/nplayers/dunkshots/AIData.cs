using System.Numerics;

namespace Harrowmint.Doravix.DunkShots;

/// <summary>How the bot flaps. Lists go from easy to hard, ranges from the least to the most.</summary>
public sealed record AIData
{
    public IReadOnlyList<Vector2> DelayBetweenJumps { get; init; } = [new(.5f, .8f), new(.2f, .4f), new(.1f, .2f)];

    /// <summary>Over the next hoop.</summary>
    public IReadOnlyList<Vector2> HeightOffset { get; init; } = [new(-.15f, .3f), new(0, .2f), new(.15f, .2f)];

    /// <summary>To flap out of a hoop that it was about to fall into.</summary>
    public IReadOnlyList<float> ChanceToJumpOut { get; init; } = [.5f, .1f, 0];
    public IReadOnlyList<float> DistanceToStopJumping { get; init; } = [1.5f, 1.5f, 1.5f];
}
