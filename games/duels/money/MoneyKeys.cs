/*
 * Offers one seat's keys the places they can jump to. SeatControl gets the list and the holding
 * test once, on creation; Frame then refills that same list, so it must be cleared and never
 * replaced.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Rubasoldi;

/// <summary>Lets one side's keys jump between all money on the counter; with some in hand, home to the safe.</summary>
public sealed class MoneyKeys : Component
{
    private readonly List<Vector2> choices = [];
    private Seat seat;
    private bool holds;

    private ControllerRubasoldi controller => field ??= GameObject.NeedInParents<ControllerRubasoldi>();
    public required Giocatore giocatore { get; init; }

    protected override void Created()
    {
        seat = giocatore.ToSeat();
        // The start lies halfway between the counter's middle and the side's safe.
        GameObject.Add(new SeatControl
        {
            Seat = seat,
            Kind = ControlKind.Pointer,
            Choices = choices,
            Carries = () => holds,
            Start = controller.Of(giocatore).Transform.Position2 / 2,
        });
    }

    protected override void Frame()
    {
        choices.Clear();
        holds = false;
        // Leaves no choices while tapping is not allowed.
        if (!controller.canTap) return;
        foreach (Trascinabile piece in controller.Pieces)
        {
            holds |= piece.IsHeldBy(seat);
            if (piece.IsFree) choices.Add(piece.Transform.Position2);
        }
        // One held piece is enough to drop all others, which leaves the safe as the only target.
        if (!holds) return;
        choices.Clear();
        choices.Add(controller.Of(giocatore).Transform.Position2);
    }
}
