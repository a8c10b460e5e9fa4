/*
 * Builds the table's sounds from code: each recipe is a lambda that layers struck materials, tones
 * and noise in a Mix. PoolTemplate.Build hands Cushion to the Knocker of each ball and Roll to the
 * one RollingSound that watches all the bodies.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Pool;

/// <summary>
/// Roll is the only sound here with a loop length. Its Mix and its loopSeconds both carry the
/// number 2, so keep the two in step when changing either.
/// </summary>
internal static class PoolSounds
{
    /// <summary>A ball drops through the leather and rolls on below the wood.</summary>
    public static readonly Sound Pocket = new("pool/pocket", () => new Mix()
        .Add(Strike(Board, 170, .4f, 1.4f)).Add(Tone(230, 95, .03f, Hit(.16f), .3f), .8f)
        .Add(Strike(Wood, 430, .35f, .7f), .5f, .09f).Add(Strike(Wood, 380, .3f, .6f), .35f, .19f).Add(Noise(Swell(.03f, .1f, .25f), 320, 180, .9f), .4f, .1f)
            .Room(.1f, .4f), -17, .05f);

    /// <summary>Leather on ivory.</summary>
    public static readonly Sound Cue = new("pool/cue", () => new Mix()
        .Add(Strike(Wood, 960, .55f, .6f)).Add(Strike(Board, 310, .3f, .6f), .6f).Add(Noise(Hit(.018f), 2400, 1300), .4f).Room(.07f, .3f), -18, .05f);

    /// <summary>Rubber under cloth.</summary>
    public static readonly Sound Cushion = new("pool/cushion", () => new Mix()
        .Add(Tone(190, 120, .02f, Hit(.07f), .3f)).Add(Strike(Board, 240, .18f, .5f), .7f).Add(Noise(Hit(.03f), 700, 300), .35f).Room(.07f, .3f), -21, .05f);

    /// <summary>Ivory on cloth, for as long as something rolls.</summary>
    public static readonly Sound Roll = new("pool/roll", () => new Mix(2)
        .Add(Noise(Swell(.3f, 1.7f, .3f), 260, 260, .8f)).Add(Noise(Swell(.3f, 1.7f, .3f), 620, 620, .5f), .25f, 1), -25, loopSeconds: 2);
}
