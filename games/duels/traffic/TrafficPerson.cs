using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Traffico;

/// <summary>Looks for the lane that stays free longest, and is sometimes late.</summary>
internal sealed class TrafficPerson : ScriptedPerson
{
    private const float Home = 4.5f, Sluggish = .35f, Foresight = .3f;
    private ControllerTraffico game = null!;
    private MacchininaTraffico own = null!;
    private float sight;

    protected override (float Low, float High) Pace => (.15f, Sluggish);

    protected override void Created()
    {
        game = GameObject.Need<ControllerTraffico>();
        own = game.Of(Giocatore);
        sight = Random.Between(6, 12);
    }

    protected override void Act()
    {
        Vector2 here = own.Transform.Position2;
        // Up on the screen is along the road.
        Vector2 speed = own.myRigid.Velocity * Foresight, way = new((game.FreeLane(here, sight) - here.Y - speed.Y) * .5f, (here.X + speed.X - Home) * .2f);
        Steer(own.canMove ? way.Cap(1) : Vector2.Zero);
    }
}
