using System.Numerics;

namespace Doravix.Engine;

/// <summary>Wind, water or a magnet: pushes the bodies that reach into the colliders of this object, as a rule triggers.</summary>
public sealed class AreaForce : Component
{
    private readonly List<Collider2D> inside = [];
    private readonly HashSet<Body2D> pushed = [];

    /// <summary>In world directions.</summary>
    public Vector2 Force { get; set; }

    /// <summary>Towards the object's place, equally strong everywhere; negative pushes away.</summary>
    public float Pull { get; set; }

    /// <summary>The layers that feel it, a bit for each.</summary>
    public int Mask { get; set; } = ~0;

    protected internal override void PhysicsStep()
    {
        pushed.Clear();
        for (int i = 0; i < GameObject.Components.Count; i++)
        {
            if (GameObject.Components[i] is not Collider2D { IsRunning: true } area) continue;
            World.Physics2D.Overlap(area, inside, Mask);
            foreach (Collider2D c in inside)
                if (c.Body is { Kind: BodyKind.Dynamic } body && pushed.Add(body)) Push(body);
        }
    }

    private void Push(Body2D body)
    {
        Vector2 way = Transform.Position2 - body.WorldCenter;
        float far = way.Length();
        body.Push(Force + (far > 1e-4f ? way * (Pull / far) : Vector2.Zero));
    }
}
