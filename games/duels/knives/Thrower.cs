using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.KnifeTrunk;

/// <summary>One side: its knives of a round, thrown one after another along a straight line to the trunk.</summary>
public sealed class Thrower : Component
{
    /// <summary>After a miss the next knife takes its time, so that throwing blindly is not the quickest way to fill the trunk.</summary>
    private const float MissSeconds = 1.3f;
    private const float LeastBounce = 5, GreatestBounce = 8, GreatestSpin = 700, BounceSeconds = 1.2f;
    private GameObject? waiting;
    private int index, hits;
    private double clumsyUntil;

    public required Giocatore side { get; init; }

    /// <summary>A new knife of this side, anywhere.</summary>
    public required Func<GameObject> knifePrefab { get; init; }
    public required float knifeLength { get; init; }

    /// <summary>Distances from the trunk's middle to that of a knife: where it is made, where it waits, and where it sticks.</summary>
    public required float preSpawnPoint { get; init; }
    public required float spawnPoint { get; init; }
    public required float destinyPoint { get; init; }
    public required float spawnTime { get; init; }
    public required float flyTime { get; init; }

    /// <summary>Seconds from a throw until the next knife comes.</summary>
    public required float respawnCooldown { get; init; }

    /// <summary>What became of each knife of the round.</summary>
    public required IReadOnlyList<SpriteRenderer> dots { get; init; }
    public KnifeTrunkController game => field ??= GameObject.NeedInParents<KnifeTrunkController>();

    /// <summary>Knives that may still be thrown in this round.</summary>
    public int throws { get; private set; }

    /// <summary>A knife waits to be thrown.</summary>
    public bool canThrow { get; private set; }

    /// <summary>Where the trunk is hit, in degrees counter-clockwise from the right.</summary>
    public float angle => -90 * side.ToForward();

    public void Begin()
    {
        (index, hits, throws) = (0, 0, dots.Count);
        foreach (SpriteRenderer dot in dots) dot.Picture = KnivesArt.Dot(side);
        Run(SpawnCo(0));
    }

    public void Throw()
    {
        if (!canThrow || throws == 0) return;
        throws--;
        canThrow = false;
        Sounds.Swish.Play(volume: .75f);
        Run(ThrowCo(waiting!));
        Run(SpawnCo(respawnCooldown));
    }

    private IEnumerator SpawnCo(float delay)
    {
        if (delay > 0) yield return Wait.Seconds(delay);
        while (World.Clock.Time < clumsyUntil) yield return null;
        if (throws == 0) yield break;
        waiting = knifePrefab();
        for (float t = 0; t < 1; t += World.Clock.DeltaTime / spawnTime)
        {
            Place(waiting, float.Lerp(preSpawnPoint, spawnPoint, MathF.Sin(t * MathF.PI / 2)));
            yield return null;
        }
        Place(waiting, spawnPoint);
        canThrow = true;
    }

    /// <summary>A knife that grazes another one on its way bounces off at its end.</summary>
    private IEnumerator ThrowCo(GameObject knife)
    {
        Trunk trunk = game.trunk;
        trunk.face.Strike(KnivesArt.Fear(side), flyTime);
        bool hasCollided = false;
        for (float t = 0; ; t = MathF.Min(t + World.Clock.DeltaTime / flyTime, 1))
        {
            float distance = float.Lerp(spawnPoint, destinyPoint, t);
            Place(knife, distance);
            if (!hasCollided && trunk.Touches(angle, distance - knifeLength / 2, knifeLength))
            {
                hasCollided = true;
                clumsyUntil = World.Clock.Time + MissSeconds;
                game.Miss(knife.Transform.Position2);
            }
            if (t == 1) break;
            yield return null;
        }
        dots[index++].Picture = hasCollided ? KnivesArt.Missed : KnivesArt.Stuck;
        if (hasCollided)
        {
            float way = World.Random.NextSingle() < .5f ? -1 : 1;
            Vector2 speed = new(way * World.Random.Between(LeastBounce, GreatestBounce), -side.ToForward() * World.Random.Between(LeastBounce, GreatestBounce));
            knife.Add(new Debris { Velocity = speed, Spin = -way * GreatestSpin * World.Random.Between(.5f, 1), Seconds = BounceSeconds });
            yield break;
        }
        trunk.Parent(knife.Transform, angle);
        game.Hit(side, new(0, -side.ToForward() * trunk.depth), ++hits == dots.Count);
    }

    private void Place(GameObject knife, float distance) => knife.Transform.LocalPosition = new(0, -side.ToForward() * distance, 0);
}
