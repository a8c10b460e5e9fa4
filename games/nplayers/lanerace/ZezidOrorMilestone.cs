using Doravix.Engine;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>A sign with a number that counts down to the finish. Who passes it has come so far.</summary>
public sealed class ZezidOrorMilestone : Component
{
    private ZezidOrorEntity? car;
    private int milestone;
    private bool hasBeenTriggered;

    public required float carPositionOffset { get; init; }

    public void SetMilestone(int milestone, ZezidOrorEntity car) => (this.milestone, this.car, hasBeenTriggered) = (milestone, car, false);

    protected override void Frame()
    {
        if (hasBeenTriggered || car is null || milestone == 0 || Transform.LocalPosition.Y >= car.Transform.LocalPosition.Y + carPositionOffset) return;
        hasBeenTriggered = true;
        car.PlayMilestoneEffect(milestone);
        car.controller.UpdateScore(car.player, milestone);
    }
}
