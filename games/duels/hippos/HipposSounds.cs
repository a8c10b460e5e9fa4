/*
 * Synthesises the two sounds of the hippo duel from layered voices, each built by a delegate.
 * HippoAte passes Munch on with every right ball, while Hippo plays Burp itself, once the lump of
 * a wrong ball has gone all the way down.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.HippoPool;

internal static class HipposSounds
{
    /// <summary>Rubber between big teeth.</summary>
    public static readonly Sound Munch = new("Hippos/Munch", () => new Mix()
        .Add(Strike(SoundMaterial.Wood, 480, .45f, .5f)).Add(Noise(Hit(.07f), 1500, 600), .7f).Add(Strike(SoundMaterial.Membrane, 340, .35f, .6f), .7f, .03f)
        .Add(Tone(760, 1180, .05f, Swell(.01f, .04f, .05f), .4f, .05f, 37), .35f, .05f).Room(.05f, .2f), -23, jitter: .06f);

    /// <summary>It comes from deep down, and ends in a bubble.</summary>
    public static readonly Sound Burp = new("Hippos/Burp", () => new Mix()
        .Add(Tone(125, 96, .3f, Swell(.04f, .22f, .12f), .95f, .22f, 29)).Add(Tone(290, 235, .3f, Swell(.05f, .2f, .1f), .7f, .2f, 31), .45f)
        .Add(Tone(420, 1050, .03f, Hit(.1f, .002f)), .7f, .42f).Room(.12f, .5f), -17, jitter: .05f);
}
