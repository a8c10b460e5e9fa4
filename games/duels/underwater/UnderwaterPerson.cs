/*
 * Steers a fish as a scripted player. Created has to run before Act: it finds the controller and
 * the fish, and draws one wobble and one sight that this player then keeps.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sottacqua;

/// <summary>Finds the way through, but swims it with a wobble, and sometimes looks at the bubbles.</summary>
internal sealed class UnderwaterPerson : ScriptedPerson
{
    private const float Calm = .03f, Wild = .27f, Dream = .04f, ShortSight = .5f, LongSight = 1;
    private ControllerSottacqua game = null!;
    private PesceSottacqua own = null!;
    private float wobble, sight;

    protected override (float Low, float High) Pace => (.06f, .18f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerSottacqua>();
        own = game.Of(Giocatore);
        (wobble, sight) = (Random.Between(Calm, Wild), Random.Between(ShortSight, LongSight));
    }

    protected override void Act()
    {
        // One act in 25 on average ends here, without any new steering.
        if (Random.NextSingle() < Dream) return;
        Vector2 way = own.FindWay(sight);
        way = Stray(DownView.ToScreen(way.Cap(1)), wobble);
        // While canTap is false a zero is steered, not nothing, so the last direction does not
        // stay on the stick.
        Steer(game.canTap ? way : Vector2.Zero);
    }
}
