/*
 * Plays one roller by script, by choosing a goal on the floor and steering straight at it. Created
 * finds the controller and the roller and draws a keenness, which then decides how often Act goes
 * for power-ups, how often it drops a goal halfway and how many places Look tries.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pittura;

/// <summary>Runs for power-ups, and else looks about for a place that is not its own colour yet.</summary>
internal sealed class PaintPerson : ScriptedPerson
{
    private const float Arrived = 1, Laziest = .15f, Keenest = .9f;
    private const int MostLooks = 4;
    private ControllerPittura game = null!;
    private RulloPittura own = null!;
    private Vector2 goal;
    private float keen;

    protected override (float Low, float High) Pace => (.2f, .5f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerPittura>();
        own = game.Of(Giocatore);
        keen = Random.Between(Laziest, Keenest);
        goal = own.Transform.Position2;
    }

    protected override void Act()
    {
        Vector2 here = own.Transform.Position2;
        // With a keenness of .9 a power-up on the floor is chosen in 45% of the calls. Otherwise
        // the old goal stays until it is reached, or is dropped with a chance of 1 - keen, here
        // 10%.
        if (game.powerUpInCampo && Random.NextSingle() < keen * .5f) goal = game.powerUp.Transform.Position2;
        else if (Vector2.Distance(here, goal) < Arrived || Random.NextSingle() < 1 - keen) goal = Look();
        Steer(game.canTap ? Vector2.Normalize(goal - here) : Vector2.Zero);
    }

    private Vector2 Look()
    {
        Vector2 place = default;
        // A keenness of .15 gives one look and .9 gives four. If all of them hit its own colour,
        // the last place is used anyway.
        for (int i = 0; i < MostLooks * keen; i++)
        {
            place = new(Random.Between(-4.6f, 4.6f), Random.Between(-7.6f, 7.6f));
            if (game.scriptCheDisegna.ColorAt(place) != own.colore) break;
        }
        return place;
    }
}
