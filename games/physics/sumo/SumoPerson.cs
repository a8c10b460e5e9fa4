/*
 * Gives a scripted player a tapping pace that drifts along a sine wave, from a phase and strength
 * drawn in Created.
 */
using Doravix.Engine;

namespace Harrowmint.Doravix.Sumo;

/// <summary>Hammers on its button, now faster, now slower, as an arm gets tired and recovers.</summary>
internal sealed class SumoPerson : ScriptedPerson
{
    private const float Slow = .2f, Fast = .12f, TiringSeconds = 5, Weakest = .75f, Strongest = 1.3f;
    private float phase, strength;

    protected override (float Low, float High) Pace
    {
        get
        {
            // Dividing by strength shortens the pace: rest 0 at strength 1.3 gives about .09, rest
            // 1 at .75 about .27.
            float rest = (1 + MathF.Sin((float)World.Clock.Time / TiringSeconds * MathF.Tau + phase)) / 2, pace = float.Lerp(Fast, Slow, rest) / strength;
            return (pace * .9f, pace * 1.1f);
        }
    }

    protected override void Created() => (phase, strength) = (Random.Between(0, MathF.Tau), Random.Between(Weakest, Strongest));

    protected override void Act() => Tap(Control);
}
