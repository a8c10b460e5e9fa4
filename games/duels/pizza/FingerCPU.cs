/*
 * Moves the bot's finger frame by frame and turns its arrival at a target into a virtual press,
 * release or tap. While blue's pizza has a gap it goes from the wanted bowl to the free place and
 * back again; once the pizza is full it heads for the bell. The flag inHand tells which half of a
 * trip it is on, and closed play sends it back to rest.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pizza;

/// <summary>The bot's finger. It knows the order by heart, and presses, drags and rings like anybody else.</summary>
public sealed class FingerCPU : Component
{
    private const float Reached = .4f;
    private Vector2 rest;
    private bool inHand;
    private int indicePosizione;

    public required ToccoVirtuale toccoCPU { get; init; }

    /// <summary>How quickly it approaches its target at full strength, per second.</summary>
    public required float velocitaToccoCPUIniziale { get; init; }
    public ControllerPizza controller => field ??= GameObject.NeedInParents<ControllerPizza>();

    private Pizza Own => controller.pizzaBlu;

    protected override void Started()
    {
        rest = Transform.Position2;
        GameObject.SetActive(controller.CPU);
    }

    protected override void Frame()
    {
        if (!controller.canTap)
        {
            if (toccoCPU.haPremuto && !toccoCPU.isTapping) toccoCPU.Cancel();
            inHand = false;
            Approach(rest);
            return;
        }
        if (Own.IsPizzaPiena())
        {
            // Somebody else has filled it meanwhile.
            if (inHand) toccoCPU.Cancel();
            inHand = false;
            if (!Approach(Own.campanello.Transform.Position2)) return;
            toccoCPU.Tap();
        }
        else if (inHand)
        {
            if (!Approach(Own.posizioni[indicePosizione].Position2)) return;
            toccoCPU.Release();
            inHand = false;
        }
        else
        {
            // Finds the first gap. There must be one, because a full pizza was dealt with above;
            // the index is kept for the trip back with the ingredient.
            indicePosizione = Array.IndexOf(Own.ingredientiSullaPizza, null);
            TipoIngredientePizza wanted = controller.ingredientiMemory[indicePosizione];
            if (!Approach(controller.contenitoriIngredienti.First(bowl => bowl.tipoIngrediente == wanted).Transform.Position2)) return;
            toccoCPU.Press();
            inHand = true;
        }
    }

    /// <summary>True once it is there.</summary>
    private bool Approach(Vector2 target)
    {
        // Covers a share of what is left, so it slows down as it nears. A speed of 5 at difficulty
        // 1 and .02 seconds gives a tenth; the clamp at 1 prevents overshooting.
        float part = Math.Clamp(velocitaToccoCPUIniziale * controller.difficoltaCalcolata * World.Clock.DeltaTime, 0, 1);
        Transform.Position2 = Vector2.Lerp(Transform.Position2, target, part);
        return Vector2.Distance(Transform.Position2, target) < Reached;
    }
}
