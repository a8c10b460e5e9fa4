using System.Numerics;
using Doravix.Engine;

namespace Harrowmint.Doravix.Pool;

/// <summary>A ball that rattled in the jaws of a pocket and stayed out: the room suffers with whoever shot it.</summary>
public sealed class NearMiss : Component
{
    /// <summary>From the middle of a pocket to that of a ball between its jaws.</summary>
    private const float Jaws = PoolTable.PocketRadius + PoolTable.BallRadius * .8f;
    private const float SlowestRoll = 1.5f, Seconds = .8f;
    private static readonly StringaTradotta soClose = new("hub.soclose");
    private bool isClose;

    public required TagPallaBiliardo[] balls { get; init; }
    public required Shout shout { get; init; }

    /// <summary>Looks after the balls that the shot was meant for, while they roll.</summary>
    public void Watch(TipoPallaBiliardo target)
    {
        if (isClose) return;
        foreach (TagPallaBiliardo ball in balls)
        {
            if (ball.tipoPalla != target || ball.myRigidbody.Velocity.Length() < SlowestRoll) continue;
            for (int i = 0; i < PoolTable.Pockets.Count; i++) isClose |= Vector2.DistanceSquared(ball.myRigidbody.Position, PoolTable.Pockets[i]) < Jaws * Jaws;
        }
    }

    /// <summary>The shot is over.</summary>
    /// <param name="isMissed">Nothing fell, and nothing worse happened.</param>
    public void Finish(bool isMissed)
    {
        if (isMissed && isClose)
        {
            Sounds.Groan.Play(volume: .7f);
            shout.Say(soClose, Seconds);
        }
        isClose = false;
    }
}
