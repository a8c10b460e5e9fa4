using Doravix.Engine;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>A person's player: a press makes it jump, and as long as the button is held its leg swings out.</summary>
public sealed class OneButtonFootballKicker(TubeMan man) : OneButtonFootballEntity(man)
{
    /// <summary>Whoever has not jumped for so long runs out of air, and the ball gets past: nobody just stands in a goal.</summary>
    private const float SecondsOfAir = 6;

    /// <summary>A jump takes air, which needs so long to come back. Whoever jumps all the time hardly leaves the ground.</summary>
    private const float SecondsToRefill = 1.2f, LeastAir = .5f;
    private float jumpCooldownCount, idle;

    /// <summary>Degrees a second in which the leg swings out; it comes back twice as fast.</summary>
    public required float kickVelocity { get; init; }
    public bool isPressingButton { get; private set; }

    /// <summary>Out of air: the ball goes past it, and past its leg.</summary>
    public bool isLimp
    {
        get => GameObject.Layer != 0;
        private set => GameObject.Layer = Man.Leg.GameObject.Layer = value ? World.Layers[ArenaTemplate.Fence] : 0;
    }

    public override bool isBot => false;

    /// <summary>In the air the leg swings all the same.</summary>
    public void PressButton()
    {
        if (jumpCooldownCount < 0 && isGrounded) isJumping = true;
        isPressingButton = true;
    }

    public void ReleaseButton() => isPressingButton = false;

    public override void Reset()
    {
        base.Reset();
        (idle, isLimp) = (SecondsToRefill, false);
    }

    protected override void Started()
    {
        base.Started();
        oneButtonFootballController.OnButtonPress[myPlayer].Wire(PressButton);
        oneButtonFootballController.OnButtonRelease[myPlayer].Wire(ReleaseButton);
    }

    protected override void Frame()
    {
        float seconds = World.Clock.DeltaTime;
        jumpCooldownCount -= seconds;
        if (oneButtonFootballController.canTap) legAngle = Math.Clamp(legAngle + (isPressingButton ? -1 : 2) * kickVelocity * seconds, -90, 0);
    }

    protected override void PhysicsStep()
    {
        base.PhysicsStep();
        if (oneButtonFootballController.canTap) idle += World.Clock.PhysicsStep;
        if (idle > SecondsOfAir && !isLimp) Slump();
        if (!isJumping || !isGrounded || jumpCooldownCount > 0) return;
        LeaveGround(float.Lerp(LeastAir, 1, MathF.Min(idle / SecondsToRefill, 1)));
        (jumpCooldownCount, idle) = (jumpCooldown, 0);
        if (!isLimp) return;
        isLimp = false;
        Man.Look.Inflate();
    }

    private void Slump()
    {
        isLimp = true;
        Man.Look.Deflate();
    }
}
