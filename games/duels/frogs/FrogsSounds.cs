/*
 * Holds the two synthesised sounds of the duel, each a recipe that layers several voices into one
 * mix. Rana plays Croak at the start of every jump, and hands Slurp to the effect that is shown
 * where an insect is eaten.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Rane;

internal static class FrogsSounds
{
    /// <summary>What a frog says when it jumps.</summary>
    public static readonly Sound Croak = new("Frogs/Croak", () => new Mix()
        .Add(Tone(190, 330, .06f, Swell(.015f, .05f, .05f), .9f, .1f, 46)).Add(Tone(520, 780, .06f, Swell(.02f, .03f, .05f), .3f, .05f, 46), .4f)
        .Add(Strike(SoundMaterial.Membrane, 320, .3f, .4f), .4f).Room(.06f, .25f), -23, jitter: .05f);

    /// <summary>A tongue, and a point.</summary>
    public static readonly Sound Slurp = new("Frogs/Slurp", () => new Mix()
        .Add(Noise(Hit(.05f), 2600, 1200), .6f).Add(Tone(380, 1250, .05f, Hit(.1f, .004f), .3f)).Add(Strike(SoundMaterial.Wood, 700, .35f, .3f), .5f, .08f)
        .Notes("G5 D6", .07f, hz => Instruments.Mallet(hz, .4f), .9f, .1f).Room(.06f, .25f), -20);
}
