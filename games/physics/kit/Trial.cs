using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Shots;

/// <summary>
/// Tries a shot on a copy of the table, to the end. What a bot learns from it depends on the table alone, so that a match stays a function of
/// its seed; a try takes a few milliseconds, so spread many of them over frames.
/// </summary>
public sealed class Trial
{
    private const float SlowSpeed = .7f, Step = Clock.DefaultPhysicsStep;

    public required PhysicsWorld2D Physics { get; init; }

    /// <summary>The layers of whatever moves or stands in the way, a bit for each.</summary>
    public required int Mask { get; init; }
    public required IReadOnlyList<Body2D> Bodies { get; init; }
    public required Vector2[] Holes { get; init; }

    /// <summary>A body falls when its middle is this near to the middle of a hole.</summary>
    public required float HoleRadius { get; init; }

    /// <summary>The drag of a body at a speed, where it changes while playing.</summary>
    public Func<Body2D, float, float>? Drag { get; init; }
    public float LongestSeconds { get; init; } = 8;

    public Outcome Shoot(Body2D thing, Vector2 velocity)
    {
        var table = new Rehearsal2D(Physics, Mask);
        List<Body2D> moving = [.. Bodies.Where(b => b.Kind == BodyKind.Dynamic)], sunk = [];
        Body2D? first = null;
        table.Met += (a, b) =>
        {
            if (first is null && (a.Body == thing || b.Body == thing)) first = a.Body == thing ? b.Body : a.Body;
        };
        table.SetVelocity(thing, velocity);
        for (float t = 0; t < LongestSeconds; t += Step)
        {
            bool rests = true;
            for (int i = moving.Count - 1; i >= 0; i--)
            {
                Body2D body = moving[i];
                float speed = table.VelocityOf(body).Length();
                rests &= speed <= SlowSpeed;
                if (Drag is not null) table.SetDrag(body, Drag(body, speed));
                if (!IsOverHole(table.PositionOf(body))) continue;
                table.Remove(body);
                moving.RemoveAt(i);
                sunk.Add(body);
            }
            if (rests) break;
            table.Step(Step);
        }
        return new(first, sunk, moving.Contains(thing) ? table.PositionOf(thing) : null);
    }

    private bool IsOverHole(Vector2 place)
    {
        foreach (Vector2 hole in Holes)
            if (Vector2.DistanceSquared(hole, place) < HoleRadius * HoleRadius) return true;
        return false;
    }

    /// <param name="First">The first body that the shot thing met.</param>
    /// <param name="Sunk">What fell, in that order.</param>
    /// <param name="Rest">Where the shot thing came to rest; null if it fell.</param>
    public readonly record struct Outcome(Body2D? First, IReadOnlyList<Body2D> Sunk, Vector2? Rest);
}
