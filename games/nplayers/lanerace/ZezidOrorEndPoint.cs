using Doravix.Engine;

namespace Harrowmint.NPlayers.ZezidOror;

/// <summary>The finish. The first car that reaches its own view's one has won.</summary>
public sealed class ZezidOrorEndPoint : Component
{
    private bool hasTriggered;

    public ZezidOrorEntity? car { get; set; }
    public required float carPositionOffset { get; init; }

    protected override void Frame()
    {
        if (hasTriggered || car is null || car.controller.gameWon || Transform.LocalPosition.Y >= car.Transform.LocalPosition.Y + carPositionOffset) return;
        hasTriggered = true;
        car.controller.HandleWin(car.player);
        car.CreateEndParticles();
    }
}
