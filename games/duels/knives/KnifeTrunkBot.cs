using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.KnifeTrunk;

/// <summary>
/// Throws when the part of the trunk that is about to come is free. A weak bot often hesitates then, and the gap passes.
/// </summary>
public sealed class KnifeTrunkBot : Component
{
    private const float FirstWait = .5f, Patience = 3, LeastHesitation = .5f, GreatestHesitation = 1.2f;
    private const float SlowSpeed = 100, FastSpeed = 200;
    private double armedAt = double.PositiveInfinity;

    public required Thrower thrower { get; init; }

    /// <summary>The part of the trunk that is watched: degrees ahead of where its knives hit, and half its width.</summary>
    public required float zone { get; init; }
    public required float zoneReach { get; init; }

    /// <summary>Seconds in which that part comes round, less the flight: at 100 degrees a second or slower, and at 200 or faster.</summary>
    public required float delayAtSpeed100 { get; init; }
    public required float delayAtSpeed200 { get; init; }

    private float Speed => thrower.game.currentRotator.speed;

    public void StartRound()
    {
        StopAllRoutines();
        armedAt = double.PositiveInfinity;
        Run(PlayRoutine());
    }

    protected override void Frame()
    {
        float fast = Math.Clamp((MathF.Abs(Speed) - SlowSpeed) / (FastSpeed - SlowSpeed), 0, 1);
        if (World.Clock.Time < armedAt + float.Lerp(delayAtSpeed100, delayAtSpeed200, fast)) return;
        armedAt = double.PositiveInfinity;
        thrower.game.ThrowBlue();
    }

    private IEnumerator PlayRoutine()
    {
        yield return Wait.Seconds(FirstWait);
        while (thrower.throws > 0)
        {
            double begin = World.Clock.Time;
            bool isPrompt = World.Random.NextSingle() <= thrower.game.difficoltaCalcolata;
            yield return Wait.Until(() => thrower.canThrow);
            yield return Wait.Until(() => IsFree() || World.Clock.Time > begin + Patience);
            if (IsFree())
            {
                if (!isPrompt) yield return Wait.Seconds(World.Random.Between(LeastHesitation, GreatestHesitation));
                armedAt = World.Clock.Time;
                yield return Wait.Until(() => double.IsPositiveInfinity(armedAt));
            }
            else thrower.game.ThrowBlue();
            yield return null;
        }
    }

    private bool IsFree() => Speed != 0 && thrower.game.trunk.IsFree(thrower.angle - MathF.Sign(Speed) * zone, zoneReach);
}
