using System.Collections;
using Doravix.Engine;

namespace Harrowmint.Doravix.Lumberjack;

/// <summary>One side of the race: a figure that steps from one side of its trunk to the other, and chops.</summary>
public sealed class Lumberjack : Component
{
    private const float ChopSeconds = .13f, Recoil = -.5f, Shake = .35f, ShakeSeconds = .2f;

    public required Giocatore side { get; init; }
    public required Figure figure { get; init; }
    public required Tree tree { get; init; }

    /// <summary>Chips that fly at a chop.</summary>
    public required ParticleEmitter hit { get; init; }
    public required Shaker view { get; init; }

    /// <summary>The birds round a stunned head, and how their pitch goes over the time of the stun.</summary>
    public required AudioSource source { get; init; }
    public required Curve pitchCurve { get; init; }
    public required float stunDuration { get; init; }

    /// <summary>False while stunned.</summary>
    public bool canHit { get; private set; } = true;

    /// <summary>On the left of the trunk, and so looking to the right.</summary>
    public bool standsLeft => !figure.FacesLeft;

    /// <summary>A branch at the foot of the trunk stops the axe; one that comes down on the head at least leaves the piece cut.</summary>
    public ChopOutcome Hit(bool left)
    {
        Stand(left);
        figure.Strike(LumberjackArt.Chop(side), ChopSeconds);
        figure.Squash(Recoil);
        hit.Play();
        ChopOutcome outcome = tree.sequence.Chop(tree.currentIndex, left);
        if (outcome != ChopOutcome.Blocked) tree.Fall(left);
        if (outcome != ChopOutcome.Clean) Run(StunCo());
        return outcome;
    }

    /// <summary>Whoever stands where a branch comes down next looks up in fear.</summary>
    public void Watch() => figure.Mood = tree.sequence.Chop(tree.currentIndex, standsLeft) == ChopOutcome.Clean ? Mood.Happy : Mood.Shocked;

    private IEnumerator StunCo()
    {
        canHit = false;
        Moment.Point(figure.Head, null, LumberjackSounds.Bonk);
        view.OneShot(Shake, ShakeSeconds);
        figure.Squash();
        figure.Daze(stunDuration);
        source.Play();
        for (float t = 0; t < stunDuration; t += World.Clock.DeltaTime)
        {
            source.Pitch = pitchCurve.At(t / stunDuration);
            yield return null;
        }
        source.Stop();
        Stand(!standsLeft);
        canHit = true;
    }

    private void Stand(bool left)
    {
        figure.FacesLeft = !left;
        Transform place = figure.Transform.Parent!;
        float x = MathF.Abs(place.LocalPosition.X);
        place.LocalPosition = place.LocalPosition with { X = left ? -x : x };
    }
}
