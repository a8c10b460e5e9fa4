/*
 * Plays a figure by steering its stick. Each Act picks a way, to the crown or from the enemy, and
 * bends it by some sway or a detour. A wearer is also drawn to the centre by .09 per unit, at 10
 * units almost as strongly as it flees.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.KingYard;

/// <summary>Runs after the crown, or away with it, and steps aside when it gets stuck.</summary>
internal sealed class CrownPerson : ScriptedPerson
{
    private const float Laziest = .42f, Stuck = 1.2f, Detour = 75, Sway = 25;
    private ControllerKingYard game = null!;
    private GiocatoreKingYard own = null!;
    private float effort, turn;
    private double turnsUntil;

    protected override (float Low, float High) Pace => (.12f, .35f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerKingYard>();
        own = game.Of(Giocatore);
        // Drawn once, so one person runs with the same effort throughout.
        effort = Random.Between(Laziest, 1);
    }

    protected override void Act()
    {
        if (!game.canTap) return;
        Vector2 here = own.Transform.Position2, enemy = game.Of(own.giocatore.Inverso()).Transform.Position2;
        // With the crown it keeps out of the corners.
        Vector2 way = own.hasCorona ? Vector2.Normalize(here - enemy) - here * .09f : game.corona.Transform.Position2 - here;
        double now = World.Clock.Time;
        if (now > turnsUntil)
        {
            // Slow although running means an obstacle, unless a knock explains it. It then turns
            // 75 degrees left or right for .6 seconds.
            bool isStuck = own.personaggio.isRunning && own.personaggio.velocitaAttuale < Stuck && !own.isPrendendoDanno;
            (turn, turnsUntil) = isStuck ? (Random.Next(2) == 0 ? Detour : -Detour, now + .6) : (0, now);
        }
        Steer(own.half.ToField(Rotations.Rotate(Vector2.Normalize(way) * effort, turn + Random.Between(-Sway, Sway))));
    }
}
