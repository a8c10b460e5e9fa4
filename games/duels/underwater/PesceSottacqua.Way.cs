using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Sottacqua;

// How one finds through: to the next gate, but a fish drifts on while it turns, and so swims round what it would drift into.
public sealed partial class PesceSottacqua
{
    private const float Step = .05f, Around = 6;
    private readonly List<Collider2D> near = [];

    /// <summary>How near its middle comes to that of a coral, with a little water between.</summary>
    public required float berth { get; init; }

    /// <summary>Towards the next gate, or beside it if that hurts within some seconds.</summary>
    public Vector2 FindWay(float seconds)
    {
        Vector2 way = (PrendiCheckPoint(distanzaMassimaCheckpoint) ?? checkpointSenzaMeta).Position2 - Transform.Position2;
        World.Physics2D.OverlapCircle(Transform.Position2, Around, near);
        near.RemoveAll(static thing => thing.GameObject.Tag is not (Pirana or Corallo));
        return Detour.Around(way, seconds, Drift, turnsBack: true);
    }

    /// <summary>Seconds until it touches something if it swims this way from now on.</summary>
    private float Drift(Vector2 way, float seconds)
    {
        (Vector2 place, Vector2 speed, Vector2 thrust) = (rigidbodyPesce.Position, rigidbodyPesce.Velocity, way.Cap(1) * velocitaAccelerazione);
        for (float time = 0; time < seconds; time += Step)
        {
            speed = (speed + (thrust - speed * rigidbodyPesce.Drag) * Step).Cap(velocitaMassima);
            Vector2 next = place + speed * Step;
            foreach (Collider2D thing in near)
            {
                Vector2 gap = thing.Transform.Position2 - next;
                // What it already moves away from does no harm.
                if (gap.LengthSquared() < berth * berth && Vector2.Dot(gap, speed) > 0) return time;
            }
            place = next;
        }
        return seconds;
    }
}
