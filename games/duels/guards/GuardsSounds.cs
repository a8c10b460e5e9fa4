/*
 * Builds the duel's sounds from struck and scattered voices, each mixed by its own lambda; Tremble
 * is made to loop.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.GuardieLadri;

internal static class GuardsSounds
{
    private const float Round = .8f;

    public static readonly Sound Rustle = new("Guards/Rustle", () => new Mix()
        .Scatter(26, 0, .35f, () => Noise(Hit(.03f, .004f), Chance(1600, 3400), 1800, 1.2f), .15f, .7f).Room(.06f, .2f), -24, jitter: .1f);
    /// <summary>
    /// Two clacks, each steel over wood, the second .09 seconds later and softer.
    /// </summary>
    public static readonly Sound Shutter = new("Guards/Shutter", () => new Mix()
        .Add(Strike(Steel, 1900, .5f, .08f)).Add(Strike(Wood, 900, .5f, .5f), .8f)
        .Add(Strike(Steel, 2300, .5f, .08f), .8f, .09f).Add(Strike(Wood, 700, .45f, .5f), .6f, .09f).Room(.06f, .3f), -20);

    /// <summary>Knees that knock.</summary>
    public static readonly Sound Tremble = new("Guards/Tremble", () =>
    {
        // Eight knocks, .1 seconds apart, fill the .8 seconds of the loop exactly, so the next
        // round starts on the beat. The even count keeps high and low knocks alternating over the
        // seam.
        var knees = new Mix(Round);
        for (int i = 0; i < 8; i++) knees.Add(Strike(Wood, i % 2 == 0 ? 760 : 690, .4f, .3f), i % 2 == 0 ? 1 : .8f, i * Round / 8);
        return knees.Room(.05f, .2f);
    }, -23, loopSeconds: Round);
}
