/*
 * Mixes the two sounds of a blade from noise, strikes and tones. EffectsController plays Cut when
 * a fruit is cut and Hum when a blade is stopped. Each Sound is given a function that builds a new
 * Mix, not a finished one.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Duell;

internal static class SabersSounds
{
    /// <summary>Crisp through the skin, wet through the rest.</summary>
    public static readonly Sound Cut = new("Sabers/Cut", () => new Mix()
        .Add(Noise(Hit(.05f, .001f), 3200, 1500), .7f).Add(Strike(SoundMaterial.Wood, 640, .5f, .5f), .6f)
        .Add(Noise(Hit(.16f, .01f), 1500, 500, .7f), .7f, .02f).Add(Tone(300, 620, .05f, Hit(.08f, .004f)), .5f, .05f).Room(.07f, .3f), -18);

    /// <summary>Steel meets iron, and goes on trembling.</summary>
    public static readonly Sound Hum = new("Sabers/Hum", () => new Mix()
        .Add(Strike(SoundMaterial.Steel, 587, .9f, .7f)).Add(Strike(SoundMaterial.Steel, 1180, .9f, .4f), .4f)
        .Add(Tone(196, 175, .3f, Swell(.03f, .2f, .35f), .7f, .12f, 21), .6f, .04f).Room(.1f, .5f), -18);
}
