/*
 * Plays a snake by steering towards a wished way. Created draws how far this player sees, and Act
 * now and then picks a new wish, then lets the snake's Outlook choose the real way from wish and
 * sight. The wish stays until the next whim.
 */
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Snake;

/// <summary>Wanders, tries to cross before the other one, and turns away from bodies if it sees them in time.</summary>
internal sealed class SnakesPerson : ScriptedPerson
{
    private const float ShortSight = .5f, LongSight = 1.6f, Ahead = 4, Whim = .05f;
    private ControllerSnake game = null!;
    private Snake own = null!;
    private float sight;
    private Vector2 way;

    protected override (float Low, float High) Pace => (.08f, .22f);

    protected override void Created()
    {
        game = GameObject.Need<ControllerSnake>();
        own = game.Di(Giocatore);
        (sight, way) = (Random.Between(ShortSight, LongSight), own.Forward);
    }

    protected override void Act()
    {
        if (!game.canTap) return;
        // About one act in twenty changes the wish.
        if (Random.NextSingle() < Whim)
        {
            Snake rival = game.Di(own.giocatore.Inverso());
            Vector2 goal = rival.Transform.Position2 + rival.Forward * Ahead - own.Transform.Position2;
            // Half of the whims turn by up to 1.4 radians, about 80 degrees, to either side; the
            // others aim four units ahead of the rival. A zero goal also takes the random turn, as
            // it can't be normalized.
            way = Random.NextSingle() < .5f
                || goal == Vector2.Zero ? Vector2.Transform(own.Forward, Matrix3x2.CreateRotation(Random.Between(-1.4f, 1.4f))) : Vector2.Normalize(goal);
        }
        Steer(own.Outlook.Choose(way, sight));
    }
}
