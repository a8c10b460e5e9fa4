using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.NPlayers.SpikeAttacks;

/// <summary>One prong of a fork. It follows the handle until something stands in its way.</summary>
public sealed class SpikeTine : Component
{
    private float limit = float.PositiveInfinity;
    private ObstacleSpikeAttack? obstacle;

    public required Body2D body { get; init; }

    /// <summary>Half the length of the prong.</summary>
    public required float halfLength { get; init; }

    /// <summary>Looks for what it will hit, in the space of its fork.</summary>
    /// <param name="halfObstacle">How far obstacles reach from their middle.</param>
    public void Aim(IReadOnlyList<ObstacleSpikeAttack> obstacles, float halfObstacle)
    {
        (obstacle, limit) = (null, float.PositiveInfinity);
        Transform fork = Transform.Parent!;
        foreach (ObstacleSpikeAttack thing in obstacles)
        {
            Vector3 place = fork.ToLocal(thing.Transform.Position);
            if (MathF.Abs(place.X - Transform.LocalPosition.X) > halfObstacle || place.Y - halfObstacle >= limit) continue;
            (obstacle, limit) = (thing, place.Y - halfObstacle);
        }
    }

    /// <summary>Moves the tip, and tells what it has just bumped into.</summary>
    public ObstacleSpikeAttack? Follow(float tip)
    {
        body.MoveTo(Transform.Parent!.ToWorld(new(Transform.LocalPosition.X, MathF.Min(tip, limit) - halfLength, 0)).AsVector2());
        if (tip < limit) return null;
        ObstacleSpikeAttack? hit = obstacle;
        obstacle = null;
        return hit;
    }
}
