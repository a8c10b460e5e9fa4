using Doravix.Engine;
using static Harrowmint.Doravix.Basket.BasketballCourt;

namespace Harrowmint.Doravix.Basket;

/// <summary>
/// One side's keys. They take the ball in their own half; from then on their pointer may cross the line, to show where the ball shall fly.
/// </summary>
public sealed class BasketballKeys : Component
{
    private const float Deep = HalfLength - BallRadius, Taking = 1.8f, Aiming = 1;

    public ControllerBasket controller => field ??= GameObject.NeedInParents<ControllerBasket>();
    public required Giocatore giocatore { get; init; }
    public required SeatControl pointer { get; init; }

    protected override void Created() => Segui();
    protected override void Frame() => Segui();

    private void Segui()
    {
        bool carries = controller.pallaInMano && controller.possessoPalla == (giocatore == Giocatore.ROSSO ? PossessoPalla.Rosso : PossessoPalla.Blu);
        float forward = giocatore.ToForward();
        pointer.Quickness = carries ? Aiming : Taking;
        pointer.Offset = new(0, carries ? 0 : -forward * Deep / 2);
        pointer.Area = new((HalfWidth - BallRadius) * 2, carries ? Deep * 2 : Deep - .4f);
    }
}
