/*
 * Plays a side by script: Created finds its figure and draws one effort from .6 to 1, and Act then
 * turns both figures' places and the nearest money into one steering vector.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.GuardieLadri;

/// <summary>Runs for the money and from the guard, or after the thief, and changes its mind a little late.</summary>
internal sealed class GuardsPerson : ScriptedPerson
{
    private const float Slowest = .6f, Fear = 3.2f, Wander = .7f;
    private ControllerGuardieLadri game = null!;
    private PersonaggioGuardieLadri own = null!;
    private float effort;

    protected override (float Low, float High) Pace => (.12f, .4f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerGuardieLadri>();
        own = game.Of(Giocatore);
        effort = Random.Between(Slowest, 1);
    }

    protected override void Act()
    {
        Vector2 here = own.Transform.Position2, away = here - game.Of(own.giocatore.Inverso()).Transform.Position2;
        // The yard's middle is the origin, so subtracting here * .3 bends the flight inwards, away
        // from the walls. A thief with no money to fetch keeps running from the guard.
        Vector2 way = !game.matchInCorso ? Vector2.Zero : !own.IsLadro() ? -away
            : away.Length() < Fear ? away - here * .3f : game.PrendiMonetaPiuVicina(here) is { } money ? money.Transform.Position2 - here : away;
        // Zero is passed on as it is, because normalising it would give NaN.
        Steer(way == Vector2.Zero ? way : Stray(Vector2.Normalize(way) * effort, Wander));
    }
}
