using System.Collections;
using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Lumberjack;

/// <summary>A piece of trunk, with its branch if it has one. Cut, it flies off.</summary>
public sealed class TrunkPiece : Component
{
    public required SpriteGroup spriteGroup { get; init; }

    /// <summary>Speed at which it leaves, when it was cut from the left.</summary>
    public required Vector2 force { get; init; }
    public required float gravity { get; init; }

    /// <summary>Least and greatest speed of the spin, in degrees a second.</summary>
    public required Vector2 rotation { get; init; }

    /// <summary>Seconds after which nothing is left to see.</summary>
    public required float timeToFadeOut { get; init; }
    public bool isCut { get; private set; }

    /// <param name="tree">Takes the piece: it no longer slides with the trunk.</param>
    public void Cut(bool fromLeft, Transform tree)
    {
        if (isCut) return;
        isCut = true;
        Transform.SetParent(tree);
        float way = fromLeft ? 1 : -1;
        Run(CutRoutine(force with { X = way * force.X }, -way * World.Random.Between(rotation.X, rotation.Y)));
    }

    private IEnumerator CutRoutine(Vector2 speed, float spin)
    {
        for (float t = 0; t < timeToFadeOut; t += World.Clock.DeltaTime)
        {
            float step = World.Clock.DeltaTime;
            Transform.LocalPosition += new Vector3(speed * step, 0);
            Transform.LocalAngle += spin * step;
            speed.Y -= gravity * step;
            spriteGroup.SetAlfa(MathF.Min(timeToFadeOut - t, 1));
            yield return null;
        }
        GameObject.Destroy();
    }
}
