/*
 * Steers one robot like a player of varying attention. Created finds the arena and draws a care
 * between .55 and 1; Act then adds a pull towards the goal, the push from Fear and a brake against
 * the present speed, and steers along the sum. The goal outlives the call.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Robot;

/// <summary>Runs from blades when it notices them, and else after the other robot.</summary>
internal sealed class RobotsPerson : ScriptedPerson
{
    private const float Near = 3.4f, Line = 1.7f, Restless = .3f, Hunting = .3f, Braking = .22f, Weakest = .55f, Strongest = 1;
    private ControllerRobotArena game = null!;
    private Robot own = null!;
    private Vector2 goal;
    private float care;

    protected override (float Low, float High) Pace => (.08f, .25f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerRobotArena>();
        own = game.Of(Giocatore);
        care = Random.Between(Weakest, Strongest);
    }

    protected override void Act()
    {
        if (!game.canTap)
        {
            Steer(Vector2.Zero);
            return;
        }
        Vector2 here = own.Transform.Position2, enemy = game.Of(own.giocatore.Inverso()).Transform.Position2;
        // About 9 percent of calls aim at where the enemy is now, 21 percent at a random place,
        // and the others keep the goal.
        if (Random.NextSingle() < Restless) goal = Random.NextSingle() < Hunting ? enemy : new(Random.Between(-4, 4), Random.Between(-7, 7));
        Vector2 way = (goal - here).Cap(1);
        if (game.roundAttivo && Random.NextSingle() < care) way += Fear(here);
        way -= own.myRigid.Velocity * Braking;
        // The threshold stops jitter near the goal and keeps a zero vector out of Normalize.
        Steer(way.Length() < .3f ? Vector2.Zero : Vector2.Normalize(way));
    }

    /// <summary>Away from all blades that are near, and from the lines of lasers.</summary>
    private Vector2 Fear(Vector2 here)
    {
        Vector2 away = Vector2.Zero;
        foreach (ControllerRobotArena.SafeZone zone in game.listaSafeZone)
        {
            Vector2 from = here - zone.posizione.Position2;
            // At distance 1 the push is 2.4 * 1.6 = 3.84, well above the goal's pull of at most 1;
            // it fades to nothing at 3.4.
            if (!zone.sicura && from.Length() < Near) away += Vector2.Normalize(from) * (Near - from.Length()) * 1.6f;
        }
        foreach (GameObject turret in game.poolLaser.oggettiPool)
        {
            Vector2 from = here - turret.Transform.Position2, side = turret.Transform.Right.AsVector2();
            float gap = Vector2.Dot(from, side);
            if (turret.ActiveSelf && MathF.Abs(gap) < Line) away += side * (MathF.Sign(gap) * 3);
        }
        return away;
    }
}
