/*
 * Mixes the sounds of the duel from struck materials, tones and noise. Each one is handed over as
 * a function that makes the mix. Suspense is tied to the scene: its length comes from
 * HighStrikerTemplate.SlowSeconds, which also times the slow ride, so both end together when that
 * constant changes.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.HammerHit;

internal static class HighStrikerSounds
{
    public static readonly Sound Hammer = new("Striker/Hammer", () => new Mix()
        .Add(Drum(84)).Add(Strike(SoundMaterial.Wood, 410, .7f), .9f).Add(Strike(SoundMaterial.Steel, 690, .5f, .25f), .35f)
            .Add(Noise(Hit(.06f), 1800, 700), .6f).Room(.1f, .5f), -16, .08f);

    /// <summary>A quick ride up.</summary>
    public static readonly Sound Rise = new("Striker/Rise", () => new Mix()
        .Add(Tone(260, 720, .35f, Swell(.02f, .2f, .3f), .3f, .02f, 11), .7f).Add(Noise(Swell(.05f, .1f, .3f), 700, 2200), .4f).Room(.08f, .35f), -21, .08f);

    /// <summary>A drum roll that gets tighter and louder for as long as the capsule climbs.</summary>
    public static readonly Sound Suspense = new("Striker/Suspense", () =>
    {
        var roll = new Mix();
        // The step has no place in the loop's head because it shrinks as the roll goes on.
        for (float t = 0; t < HighStrikerTemplate.SlowSeconds;)
        {
            float part = t / HighStrikerTemplate.SlowSeconds;
            // From start to end the pitch goes from 185 to 245 and the loudness from .25 to 1.
            roll.Add(Strike(SoundMaterial.Membrane, 185 + part * 60, .35f, .5f), .25f + part * .75f, t, MathF.Sin(t * 19) * .2f);
            // The gap falls from .1 to nearly .038 seconds. It has to stay above 0, or the loop
            // would not end.
            t += .1f - part * .062f;
        }
        return roll.Add(Tone(147, 294, 1.6f, Swell(HighStrikerTemplate.SlowSeconds * .8f, 0, .3f), .5f, .02f, 6), .22f).Room(.1f, .4f);
    }, -19);

    /// <summary>The capsule passes a lamp.</summary>
    public static readonly Sound Pass = new("Striker/Pass", () => new Mix()
        .Add(Strike(SoundMaterial.Wood, 900, .5f, .6f)).Add(Strike(SoundMaterial.Steel, 1900, .4f, .06f), .25f), -24);

    /// <summary>
    /// The calls to Bell in here reach the imported instrument and not this field, since C# passes
    /// over a field that can't be called.
    /// </summary>
    public static readonly Sound Bell = new("Striker/Bell", () => new Mix()
        .Add(Strike(SoundMaterial.Steel, 1400, .9f, .1f), .6f).Notes("G5 D6 B6", .015f, hz => Bell(hz, 2.2f))
            .Notes("G6 B6 D7", .09f, hz => Bell(hz, .8f), .5f, .1f).Room(.16f, .7f), -15);
}
