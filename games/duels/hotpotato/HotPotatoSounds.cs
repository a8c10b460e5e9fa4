/*
 * Builds the game's two sounds from tones, noise and filters, layered in a Mix inside a lambda.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.HotPotato;

internal static class HotPotatoSounds
{
    /// <summary>A muffled "ow!" out of quilted cotton, and a slap.</summary>
    public static readonly Sound Ouch = new("HotPotato/Ouch", () =>
    {
        float[] throat = Tone(340, 250, .1f, Swell(.012f, .05f, .09f), 1, .02f, 9);
        // The first filter gets a copy of the tone, so whatever it does to the samples, the second
        // still starts from the untouched throat. The two bands together make the vowel.
        return new Mix().Add(Filter([.. throat], 820, 430, 3), .8f).Add(Filter(throat, 1500, 900, 3), .45f)
            .Add(Strike(Membrane, 270, .3f), .9f).Add(Noise(Hit(.05f), 1500, 700), .5f).Room(.06f, .25f);
    }, -20);
    public static readonly Sound Mash = new("HotPotato/Mash", () => new Mix()
        .Add(Noise(Hit(.16f, .008f), 900, 260, .6f)).Add(Tone(260, 120, .04f, Hit(.14f), .4f), .9f).Add(Tone(230, 520, .05f, Hit(.1f, .01f), .3f), .5f, .11f).Room(.07f, .3f), -17);
}
