/*
 * Keeps a SeatControl supplied with the points one side may jump to. Created hands over the
 * choices list once, and Frame then empties and refills that same list, so it must never be
 * replaced by a new one. While canTap is false the list stays empty.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pizza;

/// <summary>Lets one side's keys jump between the bowls, the places of its pizza and its bell; with something in hand, only between the places.</summary>
public sealed class PizzaKeys : Component
{
    private readonly List<Vector2> choices = [];
    private SeatControl pointer = null!;

    private ControllerPizza controller => field ??= GameObject.NeedInParents<ControllerPizza>();
    public required Pizza pizza { get; init; }

    protected override void Created()
    {
        Seat seat = pizza.giocatore.ToSeat();
        // Start takes the height of the first place but x 0, midway between the left and right
        // places. Carries is asked through a lambda, so it reports the hand as it is when called.
        pointer = GameObject.Add(new SeatControl
        {
            Seat = seat,
            Kind = ControlKind.Pointer,
            Choices = choices,
            Carries = () => controller.IsInHand(seat),
            Start = pizza.posizioni[0].Position2 with { X = 0 },
            Radius = .5f,
        });
    }

    protected override void Frame()
    {
        choices.Clear();
        if (!controller.canTap) return;
        foreach (Transform place in pizza.posizioni) choices.Add(place.Position2);
        // With empty hands the list grows from the 4 places to 11 choices: 6 bowls and the bell
        // are added.
        if (controller.IsInHand(pizza.giocatore.ToSeat())) return;
        foreach (ContenitoreIngrediente bowl in controller.contenitoriIngredienti) choices.Add(bowl.Transform.Position2);
        choices.Add(pizza.campanello.Transform.Position2);
    }
}
