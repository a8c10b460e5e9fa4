/*
 * Plays the second ball in a game against the computer. Events of the HoopsManager keep a list of
 * the hoops meant for this ball, and each frame the first of them gives the height to reach. Below
 * that height the bot flaps, then waits a random delay before it looks again; close to the hoop it
 * mostly holds still so that the ball drops in.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.DunkShots;

/// <summary>Flaps for the bot: up to just above the next hoop, and not at all while it falls into it.</summary>
public sealed class AIController : Component
{
    private const float FarOff = 5;
    /// <summary>
    /// In the order of spawning, so the first is the next one to fly through.
    /// </summary>
    private readonly List<Hoop> hoops = [];
    private float jumpDelay;

    public required ControllerDunkShots controller { get; init; }
    public required BallController ball { get; init; }

    protected override void Created()
    {
        // ControllerDunkShots adds this component before it spawns the first batch, so those hoops
        // are heard of too.
        controller.HoopsManager.OnHoopSpawned += AddHoop;
        controller.HoopsManager.OnHoopDespawned += RemoveHoop;
        controller.HoopsManager.OnHoopMissed += RemoveHoop;
    }

    protected override void Frame()
    {
        if (!controller.canTap || controller.gameWon) return;
        if (jumpDelay > 0)
        {
            jumpDelay -= World.Clock.DeltaTime;
            return;
        }
        if (hoops.Count == 0)
        {
            // Without a hoop it just keeps the ball around the middle of the lane.
            if (ball.Height >= 0) return;
            ball.Jump();
            jumpDelay = controller.GetRandomDelay();
            return;
        }
        Hoop next = hoops[0];
        // Brings the angle into 0 to 360. A tilt of 14 adds 14 / 90 = .16 to the wanted height,
        // while -14 becomes 346 and adds the full 1.
        float angle = (next.Transform.LocalAngle + 360) % 360;
        if (ball.Height >= next.Transform.LocalPosition.Y + controller.GetHeightOffset() + MathF.Min(angle / 90, 1)) return;
        bool isNear = MathF.Abs(ball.Transform.LocalPosition.X - next.Transform.LocalPosition.X) <= controller.GetDistanceToStopJumping();
        // Far away it flaps without asking. Near the hoop one draw decides, and a failed draw also
        // costs a delay, or the chance would be taken again in every frame.
        if (!isNear || World.Random.NextSingle() <= controller.AIConfigs.ChanceToJumpOut[controller.Row]) Jump(next);
        else jumpDelay = controller.GetRandomDelay();
    }

    /// <summary>The further it is from the hoop's height, the sooner it flaps again.</summary>
    private void Jump(Hoop next)
    {
        ball.Jump();
        // At 2 units from the hoop's height the delay shrinks to 1 - 2 / 5 = .6 of itself, and
        // from 5 units on to nothing.
        jumpDelay = controller.GetRandomDelay() * (1 - MathF.Min(MathF.Abs(next.Transform.LocalPosition.Y - ball.Height) / FarOff, 1));
    }

    private void AddHoop(Hoop hoop)
    {
        if (hoop.Target == ball) hoops.Add(hoop);
    }

    /// <summary>
    /// Hoops that are not in the list, such as the other ball's, are passed over without an error.
    /// </summary>
    private void RemoveHoop(Hoop hoop) => hoops.Remove(hoop);
}
