/*
 * Plays one side through a simulated finger. Act picks the next move: the first empty place gets a
 * topping, and a full pizza gets a tap on the bell. A press in Act sets finger, and until it is
 * released Frame drags it towards goal and skips base.Frame. When canTap goes false, Act clears
 * isReady, so the next round is memorised anew.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pizza;

/// <summary>Drags one ingredient after the other, remembers most of the order, and rings when the pizza is full.</summary>
internal sealed class PizzaPerson : ScriptedPerson
{
    private const float WorstMemory = .6f, BestMemory = 1, SlowestHand = 4, QuickestHand = 10, Near = .3f;
    private readonly TipoIngredientePizza[] remembered = new TipoIngredientePizza[4];
    private ControllerPizza game = null!;
    private Pizza own = null!;
    private Finger? finger;
    private Vector2 place, goal;
    private float memory, speed;
    private bool isReady;

    protected override (float Low, float High) Pace => (.5f, 1.2f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerPizza>();
        own = game.Of(Giocatore);
        (memory, speed) = (Random.Between(WorstMemory, BestMemory), Random.Between(SlowestHand, QuickestHand));
    }

    protected override void Frame()
    {
        if (finger is null)
        {
            base.Frame();
            return;
        }
        // The last step snaps to the goal, which also keeps a zero-length way out of Normalize. At
        // speed 10 and a frame of .02 seconds the finger moves .2 units.
        Vector2 way = goal - place;
        float step = speed * World.Clock.DeltaTime;
        place = way.Length() <= step ? goal : place + Vector2.Normalize(way) * step;
        World.Input.Move(finger, Camera.Main(World)!.ToScreen(place));
        // Letting go within .3 of the goal is enough. If canTap ends during a drag, the finger is
        // released wherever it is.
        if (game.canTap && Vector2.Distance(place, goal) > Near) return;
        World.Input.Release(finger);
        finger = null;
    }

    protected override void Act()
    {
        if (!game.canTap)
        {
            isReady = false;
            return;
        }
        if (!isReady) Remember();
        int empty = Array.IndexOf(own.ingredientiSullaPizza, null);
        if (empty < 0)
        {
            Tap(own.campanello.Transform.Position2);
            return;
        }
        // The bowl follows memory, not the true order, so a misremembered topping is laid without
        // hesitation.
        place = game.contenitoriIngredienti.First(bowl => bowl.tipoIngrediente == remembered[empty]).Transform.Position2;
        goal = own.posizioni[empty].Position2;
        finger = World.Input.Press(Camera.Main(World)!.ToScreen(place), FingerSource.Bot, Seat);
    }

    private void Remember()
    {
        isReady = true;
        // Nessuno is the exclusive bound, so a guess is one of the six real kinds and may still be
        // right: with memory .6 a place is correct in .6 + .4 / 6, about 67 percent of cases.
        for (int i = 0; i < remembered.Length; i++)
            remembered[i] = Random.NextSingle() < memory ? game.ingredientiMemory[i] : (TipoIngredientePizza)Random.Next((int)TipoIngredientePizza.Nessuno);
    }
}
