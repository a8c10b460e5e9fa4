/*
 * Steers a ship by script: Created finds the controller and its own ship and draws one effort for
 * the whole game, and Act turns the way to the goal into a push of the stick.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Astronavi;

/// <summary>Flies at the star, brakes too late and waits in the middle for the next one.</summary>
internal sealed class StarRacePerson : ScriptedPerson
{
    private const float Slowest = .2f, Fastest = .65f, Foresight = .35f, Wander = .3f, Near = 1.5f;
    private ControllerAstronavi game = null!;
    private Astronave own = null!;
    private float effort;

    protected override (float Low, float High) Pace => (.12f, .4f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerAstronavi>();
        own = game.Of(Giocatore);
        effort = Random.Between(Slowest, Fastest);
    }

    protected override void Act()
    {
        Vector2 goal = game.HasGoal ? game.stella.Transform.Position2 : Vector2.Zero;
        // Aims from where the ship will be in .35 seconds: at a speed of 2 to the right, it counts
        // as .7 further right.
        Vector2 way = goal - own.Transform.Position2 - own.rigid.Velocity * Foresight;
        if (!game.canTap || (!game.HasGoal && way.Length() < Near))
        {
            Steer(Vector2.Zero);
            return;
        }
        Steer(Stray(Vector2.Normalize(way) * effort, Wander));
    }
}
