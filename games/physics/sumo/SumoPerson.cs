using Doravix.Engine;

namespace Harrowmint.Doravix.Sumo;

/// <summary>Hammers on its button, now faster, now slower, as an arm gets tired and recovers, and mostly holds still under the fan.</summary>
internal sealed class SumoPerson : ScriptedPerson
{
    private const float Slow = .2f, Fast = .12f, TiringSeconds = 5, Weakest = .75f, Strongest = 1.3f;
    private const float Slip = .03f, Quickest = .25f, Slowest = .6f;
    private Fan fan = null!;
    private float phase, strength, reaction;

    protected override (float Low, float High) Pace
    {
        get
        {
            float rest = (1 + MathF.Sin((float)World.Clock.Time / TiringSeconds * MathF.Tau + phase)) / 2, pace = float.Lerp(Fast, Slow, rest) / strength;
            return (pace * .9f, pace * 1.1f);
        }
    }

    protected override void Created()
    {
        fan = GameObject.Need<Fan>();
        (phase, strength, reaction) = (Random.Between(0, MathF.Tau), Random.Between(Weakest, Strongest), Random.Between(Quickest, Slowest));
    }

    protected override void Act()
    {
        bool waits = fan.phase == Fan.Phase.Up || (fan.phase == Fan.Phase.Open && fan.age < reaction);
        if (!waits || Random.NextSingle() < Slip) Tap(Control);
    }
}
