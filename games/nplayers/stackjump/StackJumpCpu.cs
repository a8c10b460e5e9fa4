using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>Jumps for the bot as soon as a brick is near. Now and then it hesitates and tries again a moment later.</summary>
public sealed class StackJumpCpu : Component
{
    private StackJump lane = null!;
    private float cpuSpamTimeLeft;

    /// <summary>How near a brick has to be that slides for no time at all, and one that slides for a second or longer.</summary>
    public required Vector2 cpuJumpDistance { get; init; }

    /// <summary>Seconds between two tries.</summary>
    public required float cpuSpamProtectTime { get; init; }

    protected override void Created() => lane = GameObject.Need<StackJump>();

    protected override void Frame()
    {
        if (lane.lastBrick is not { } brick) return;
        cpuSpamTimeLeft -= World.Clock.DeltaTime;
        Vector2 bird = lane.character.Transform.Position2;
        float near = float.Lerp(cpuJumpDistance.X, cpuJumpDistance.Y, Math.Clamp(brick.speed, 0, 1));
        if (MathF.Min(Vector2.Distance(bird, brick.leftPoint), Vector2.Distance(bird, brick.rightPoint)) >= near) return;
        if (brick.isBrickPassed || cpuSpamTimeLeft > 0 || lane.isDead) return;
        Vector2 difficulty = lane.controller.GetDifficultyInterval();
        int chance = (int)(100 * float.Lerp(difficulty.X, difficulty.Y, Math.Clamp(lane.controller.difficultyCalculated, 0, 1)));
        if (World.Random.Next(100) < chance) lane.Jump();
        cpuSpamTimeLeft = cpuSpamProtectTime;
    }
}
