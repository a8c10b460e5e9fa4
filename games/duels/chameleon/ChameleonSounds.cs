/*
 * Builds the two sounds of the tongue by layering short parts into a Mix and closing each with
 * Room. Slurp puts noise under two rising tones; Gulp puts a falling and a rising tone on a
 * membrane strike. Each Mix comes from a function, so it is made when Sound calls that.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Camaleonti;

internal static class ChameleonSounds
{
    /// <summary>A wet tongue comes home with somebody on it.</summary>
    public static readonly Sound Slurp = new("Chameleon/Slurp", () => new Mix()
        .Add(Noise(Swell(.12f, .04f, .08f), 700, 2600, 2.2f), .8f).Add(Tone(240, 980, .16f, Swell(.05f, .1f, .06f), .5f, .08f, 31), .7f)
        .Add(Tone(520, 1300, .03f, Hit(.07f, .002f)), .6f, .2f).Room(.06f, .3f), -18, jitter: .05f);

    /// <summary>All of it goes down at once.</summary>
    public static readonly Sound Gulp = new("Chameleon/Gulp", () => new Mix()
        .Add(Strike(SoundMaterial.Membrane, 300, .3f, .5f), .6f).Add(Tone(330, 120, .05f, Hit(.16f), .4f)).Add(Tone(260, 620, .03f, Hit(.14f, .002f)), .9f, .12f)
        .Room(.07f, .35f), -17, jitter: .05f);
}
