/*
 * Plays one side by moving its two sticks. Created picks the tank and an aiming error that stays
 * the same from then on; each Act steers towards a goal, picks a new one on arrival or by chance,
 * and points the second stick at the enemy. While canTap is false both sticks get zero.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Tank;

/// <summary>Drives about behind its cover, and shoots roughly at the enemy.</summary>
internal sealed class TanksPerson : ScriptedPerson
{
    private const int Looks = 8;
    private const float Restless = .12f, Arrived = 1, Least = .06f, Worst = .34f;
    private ControllerTank game = null!;
    private Tank own = null!;
    private Vector2 goal;
    private float trembling;

    protected override (float Low, float High) Pace => (.15f, .35f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerTank>();
        own = game.Of(Giocatore);
        trembling = Random.Between(Least, Worst);
        goal = own.Transform.Position2;
    }

    protected override void Act()
    {
        Vector2 here = own.Transform.Position2, aim = game.Of(own.giocatore.Inverso()).Transform.Position2 - here;
        if (Vector2.Distance(here, goal) < Arrived || Random.NextSingle() < Restless) goal = FindGoal(here + aim);
        Steer(game.canTap ? Vector2.Normalize(goal - here) : Vector2.Zero);
        aim = Vector2.Normalize(Stray(aim, trembling));
        Steer(game.canTap ? aim : Vector2.Zero, 1);
    }

    /// <summary>A place, if possible one from which the enemy can be seen.</summary>
    private Vector2 FindGoal(Vector2 enemy)
    {
        Vector2 place = default;
        for (int i = 0; i < Looks; i++)
        {
            // Within 4.6 a tank of radius .68 still fits beside the planks, which begin at 5.285.
            place = new(Random.Between(-4.6f, 4.6f), -own.giocatore.ToForward() * Random.Between(-6, 8.5f));
            // If all 8 tries fail, the last place is kept, though it has no free sight.
            if (World.Physics2D.Raycast(place, enemy - place, Vector2.Distance(place, enemy), 1 << TanksTemplate.Walls) is null) break;
        }
        return place;
    }
}
