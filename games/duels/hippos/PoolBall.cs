using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.HippoPool;

/// <summary>A ball that floats in the pool.</summary>
public sealed class PoolBall : Component, IContacts2D
{
    private const float LoudSpeed = 9, Loudest = .4f, DropForce = .3f, DropSeconds = .28f, DropHeight = 2.2f;

    public required Giocatore color { get; init; }
    public required Body2D body { get; init; }
    public required GameObject look { get; init; }

    /// <summary>A hippo that comes back to its place may have pressed it over the rim.</summary>
    public void StayWithin(float radius)
    {
        if (body.Position.LengthSquared() <= radius * radius) return;
        Vector2 way = Vector2.Normalize(body.Position);
        body.Position = way * radius * .95f;
        body.Velocity -= 2 * MathF.Max(Vector2.Dot(body.Velocity, way), 0) * way;
    }

    void IContacts2D.ContactEnter(in Contact2D contact) => Sounds.Bounce.Knock(Loudest * contact.Speed / LoudSpeed, 1.3f);

    /// <summary>It drops in from above.</summary>
    protected override void Started()
    {
        VelmaroTween.Scala(look, 1, DropSeconds).SetFrom(new Vector3(DropHeight)).SetCurvaAnimazione(CurvaAnimazione.Esponenziale());
        Sounds.Plop.Knock(DropForce, 1.1f);
    }
}
