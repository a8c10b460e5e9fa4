using Doravix.Engine;

namespace Harrowmint.NPlayers.OneButtonFootball;

/// <summary>A person's player: a press makes it jump, and as long as the button is held its leg swings out.</summary>
public sealed class OneButtonFootballKicker(TubeMan man) : OneButtonFootballEntity(man)
{
    private float jumpCooldownCount;

    /// <summary>Degrees a second in which the leg swings out; it comes back twice as fast.</summary>
    public required float kickVelocity { get; init; }
    public bool isPressingButton { get; private set; }
    public override bool isBot => false;

    /// <summary>In the air the leg swings all the same.</summary>
    public void PressButton()
    {
        if (jumpCooldownCount < 0 && isGrounded) isJumping = true;
        isPressingButton = true;
    }

    public void ReleaseButton() => isPressingButton = false;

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
        if (!isJumping || !isGrounded || jumpCooldownCount > 0) return;
        LeaveGround();
        jumpCooldownCount = jumpCooldown;
    }
}
