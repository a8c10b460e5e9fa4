using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>A player of the bot: jumps and kicks when the ball comes into one of its circles, or when it has stood about for too long.</summary>
public sealed class OneButtonFootballBot(TubeMan man) : OneButtonFootballEntity(man)
{
    private BotSetting currentBotSetting;
    private float jumpCooldownCount, noJumpCooldown;
    private bool isKicking, canJump;

    /// <summary>Seconds of one swing.</summary>
    public required float kickingDuration { get; init; }

    /// <summary>After so many seconds it jumps without a reason.</summary>
    public required Vector2 maxTimeWithoutJump { get; init; }

    /// <summary>Middle of its circles, seen from its body.</summary>
    public required Vector2 centerPivot { get; init; }
    public override bool isBot => true;

    /// <summary>Takes the row of a difficulty; without one, the row of the strongest that is not stronger.</summary>
    public void SetBotSettings(IReadOnlyList<BotSetting> botSettings, Difficulty difficulty)
    {
        currentBotSetting = botSettings.Any(row => row.difficulty == difficulty)
            ? botSettings.First(row => row.difficulty == difficulty) : botSettings.Last(row => row.difficulty <= difficulty);
        jumpCooldown = currentBotSetting.jumpCooldown;
    }

    public void Jump()
    {
        if (!canJump) return;
        LeaveGround();
        (jumpCooldownCount, noJumpCooldown, isKicking, canJump) = (jumpCooldown, Idle(), true, false);
        Run(KickCo());
    }

    public override void Reset()
    {
        base.Reset();
        isKicking = false;
    }

    protected override void Started()
    {
        base.Started();
        noJumpCooldown = Idle();
    }

    protected override void Frame()
    {
        if (!oneButtonFootballController.canTap) return;
        float seconds = World.Clock.DeltaTime;
        jumpCooldownCount -= seconds;
        canJump = isGrounded && jumpCooldownCount < 0 && !isKicking && legAngle >= 0;
        if (!canJump) return;
        noJumpCooldown -= seconds;
        if (IsBallNear() || noJumpCooldown < 0) oneButtonFootballController.StartBotsJump();
    }

    private float Idle() => World.Random.Between(maxTimeWithoutJump.X, maxTimeWithoutJump.Y);

    private bool IsBallNear()
    {
        if (oneButtonFootballController.ball is not { } ball) return false;
        Vector2 place = ball.Transform.Position2;
        foreach (TriggerParameters circle in currentBotSetting.parameters)
        {
            Vector2 offset = centerPivot + circle.radiusCenterOffset with { X = circle.radiusCenterOffset.X * Forward };
            if (Vector2.Distance(myRigidbody.Transform.ToWorld(new(offset, 0)).AsVector2(), place) < circle.triggerRadius) return true;
        }
        return false;
    }

    private IEnumerator KickCo()
    {
        while (legAngle > -90)
        {
            yield return null;
            legAngle = MathF.Max(legAngle - 90 * World.Clock.DeltaTime / kickingDuration, -90);
        }
        isKicking = false;
        while (legAngle < 0)
        {
            yield return null;
            legAngle = MathF.Min(legAngle + 180 * World.Clock.DeltaTime / kickingDuration, 0);
        }
    }
}
