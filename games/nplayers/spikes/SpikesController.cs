using System.Numerics;
using Doravix.Engine;
using Harrowmint.NPlayers.SpikeAttacks.PathFinder;

namespace Harrowmint.NPlayers.SpikeAttacks;

/// <summary>A giant fork in the hedge. Its lamp warns, its tips peep out, and then it strikes.</summary>
public sealed class SpikesController : Component
{
    private const float PeepSeconds = .12f;

    public required GameObject warningObject { get; init; }

    /// <summary>Moves along the fork's own y, into the lawn. The tines follow it.</summary>
    public required GameObject spikesHandle { get; init; }
    public required SpikeTine[] tines { get; init; }

    // Places of the tips.
    public required float defaultSpikePos { get; init; }
    public required float peepSpikePos { get; init; }
    public required float targetSpikePos { get; init; }

    /// <summary>How far obstacles reach from their middle.</summary>
    public required float halfObstacle { get; init; }

    /// <summary>Where nobody is hit by this fork.</summary>
    public IReadOnlyList<PathFinderNode> safeNodes { get; set; } = [];
    public ControllerSpikeAttacks gameController => field ??= GameObject.NeedInParents<ControllerSpikeAttacks>();
    public bool isRetreating { get; private set; }

    public void StartWarning(float duration, bool stayOn)
    {
        warningObject.SetActive(true);
        Sounds.Tick.Play(stayOn ? 1.5f : 1.2f);
        if (stayOn) Move(peepSpikePos, PeepSeconds);
        else VelmaroTween.DelayedCall(GameObject, () => warningObject.SetActive(false), duration);
    }

    public void Attack(float moveTime, float resetAfter, float resetTime, Action callback)
    {
        isRetreating = false;
        foreach (SpikeTine tine in tines) tine.Aim(gameController.obstacles, halfObstacle);
        SpikesSounds.Attack.Play(channel: 3);
        Move(targetSpikePos, moveTime);
        VelmaroTween.DelayedCall(GameObject, () =>
        {
            warningObject.SetActive(false);
            isRetreating = true;
            SpikesSounds.Retreat.Play(channel: 3);
            Move(defaultSpikePos, resetTime).SetOnComplete(callback);
        }, moveTime + resetAfter);
    }

    protected override void PhysicsStep()
    {
        float tip = spikesHandle.Transform.LocalPosition.Y;
        foreach (SpikeTine tine in tines) tine.Follow(tip)?.Hit(tine.Transform.ToWorld(new(0, tine.halfLength, 0)).AsVector2());
    }

    private Tween Move(float place, float seconds) =>
        VelmaroTween.MuoviY(spikesHandle, place, seconds).SetLocalCoordinate(true).SetCancellaTweenSimili(true).SetRunOnPhysicsStep(true);
}
