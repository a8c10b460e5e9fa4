using Doravix.Engine;
using Harrowmint.Doravix;

namespace Harrowmint.NPlayers.StackJump;

/// <summary>Waits until a brick is near and jumps, now too early, now too late.</summary>
internal sealed class StackJumpPerson : ScriptedPerson
{
    // Seconds between the jump and the moment at which the brick would hit the bird.
    private const float BestLead = .17f, Steadiest = .06f, Shakiest = .13f;
    private ControllerStackJump game = null!;
    private SeatControl button = null!;
    private BrickStackJump? seen;
    private float lead, shake;

    protected override (float Low, float High) Pace => (0, 0);

    protected override void Created()
    {
        game = GameObject.Need<ControllerStackJump>();
        shake = Random.Between(Steadiest, Shakiest);
    }

    protected override void Act()
    {
        StackJump? lane = game.Lanes.FirstOrDefault(l => l.player == Player);
        if (lane?.lastBrick is not { isBrickPassed: false } brick) return;
        button ??= lane.touchInput.Need<SeatControl>();
        if (seen != brick)
        {
            seen = brick;
            // The sum of three draws is close to how people miss a moment.
            lead = BestLead + shake * (Random.Between(-1, 1) + Random.Between(-1, 1) + Random.Between(-1, 1));
        }
        if (lane.character.canJump && SecondsUntilHit(lane, brick) <= lead) Tap(button);
    }

    private static float SecondsUntilHit(StackJump lane, BrickStackJump brick)
    {
        float way = MathF.Abs(brick.Transform.Position2.X - lane.character.Transform.Position2.X) - (brick.size.X + BirdTemplate.Width) / 2;
        return way * brick.speed / LaneTemplate.BrickStart;
    }
}
