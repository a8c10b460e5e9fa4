using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Lumberjack;

/// <summary>One side's tree. It grows as fast as it is cut down, and slides after each cut.</summary>
public sealed class Tree : Component
{
    private const float ToppleAngle = 80, ToppleSeconds = .9f;
    private readonly List<GameObject> pieces = [];
    private float velocity;

    /// <summary>Builds a piece on an empty object: a branch on the left (-1), on the right (1) or none.</summary>
    public required Action<GameObject, int> trunkPiecePrefab { get; init; }

    /// <summary>Holds the standing pieces.</summary>
    public required Transform parent { get; init; }
    public required float trunkVerticalSize { get; init; }

    /// <summary>Seconds that the slide takes, about.</summary>
    public float fallDuration { get; init; } = .2f;

    /// <summary>Speed at which a piece leaves that was cut from the left, and least and greatest speed of its spin in degrees a second.</summary>
    public required Vector2 force { get; init; }
    public required Vector2 rotation { get; init; }

    /// <summary>Height up to which pieces are needed.</summary>
    public required float reach { get; init; }
    public ChopSequence sequence { get; private set; } = null!;

    /// <summary>The bottom piece that still stands.</summary>
    public int currentIndex { get; private set; }

    public void Setup(ChopSequence sequence)
    {
        this.sequence = sequence;
        Grow();
    }

    public void Fall(bool fromLeft)
    {
        GameObject piece = pieces[currentIndex++];
        // It no longer slides with the trunk.
        piece.Transform.SetParent(Transform);
        float way = fromLeft ? 1 : -1;
        piece.Add(new Debris { Velocity = force with { X = way * force.X }, Spin = -way * World.Random.Between(rotation.X, rotation.Y) });
        Grow();
    }

    /// <summary>All that is left comes down, away from whoever cut it.</summary>
    public void Topple(bool fromLeft)
    {
        VelmaroTween.RuotaZ(GameObject, fromLeft ? -ToppleAngle : ToppleAngle, ToppleSeconds).SetCurvaAnimazione(CurvaAnimazione.Esponenziale());
        LumberjackSounds.Timber.Play();
    }

    protected override void Frame()
    {
        // A spring that never overshoots.
        float time = World.Clock.DeltaTime, pull = 2 / fallDuration, goal = -trunkVerticalSize * currentIndex, way = parent.LocalPosition.Y - goal;
        float kept = MathF.Exp(-pull * time), push = (velocity + pull * way) * time;
        velocity = (velocity - pull * push) * kept;
        parent.LocalPosition = new(0, goal + (way + push) * kept, 0);
        Grow();
    }

    private void Grow()
    {
        while (pieces.Count <= currentIndex || pieces.Count * trunkVerticalSize + parent.LocalPosition.Y < reach)
        {
            GameObject thing = parent.GameObject.Child("Piece");
            thing.Transform.LocalPosition = new(0, pieces.Count * trunkVerticalSize, 0);
            trunkPiecePrefab(thing, sequence[pieces.Count]);
            pieces.Add(thing);
        }
    }
}
