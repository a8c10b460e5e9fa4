using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>Tunes the match: what comes, how fast, how often, and what counts.</summary>
internal static class StackJumpTemplate
{
    public const float BrickHeight = .6f;

    /// <summary>How far from the middle of the lane a brick may lie to score.</summary>
    public const float PerfectScoreDistance = .22f;

    public const float CpuSpamProtectTime = .09f;
    public static readonly Vector2 CpuJumpDistance = new(3.2f, 1.3f);

    /// <summary>Points that win: a minute or two.</summary>
    private const int PointsToWin = 25;

    public static void Build(GameObject game) => game.Add(new ControllerStackJump
    {
        bothDecide = true,
        scoreToWin = PointsToWin,
        // Long bricks are harder: they take longer to come under the bird, which has to wait for the very last moment.
        brickSizes = [new(2.2f, BrickHeight), new(2.6f, BrickHeight), new(3, BrickHeight)],
        brickMovementTimes = [new(1.4f, 2), new(1.1f, 1.55f), new(.85f, 1.25f)],
        // At least a second lies between two arrivals, or nobody could clear both.
        brickSpawnDelays = [new(1.8f, 2.8f), new(1.6f, 2.6f), new(1.7f, 2.5f)],
        jumpPowers = [11.6f, 12, 12.4f],
        fallSpeeds = [2.85f, 3.15f, 3.45f],
        doubleSpawnChance = 20,
        difficultyInvervalEasy = new(.35f, .62f),
        difficultyInvervalMedium = new(.42f, .74f),
        difficultyInvervalHard = new(.63f, .91f),
        difficultyInvervalOnline = new(.42f, .78f),
        stackJumpGamePrefab = LaneTemplate.Build,
    });
}
