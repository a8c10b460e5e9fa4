/*
 * Builds the game's three sounds out of noise, tones and struck materials, each mixed in a lambda
 * that is handed to its Sound.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Spade;

internal static class SwordsSounds
{
    /// <summary>Out of the scabbard.</summary>
    public static readonly Sound Draw = new("Swords/Draw", () => new Mix()
        .Add(Noise(Swell(.09f, 0, .05f), 1500, 3800, 1.3f)).Add(Strike(Chime, Pitch.Hz("D6"), .5f, .5f), .3f, .1f).Room(.1f, .4f), -23, jitter: .05f);

    /// <summary>Two blades, and then there are none.</summary>
    public static readonly Sound Break = new("Swords/Break", () => new Mix()
        .Add(Strike(Steel, 640, .9f, .5f)).Add(Strike(Steel, 1510, .9f, .4f), .6f).Add(Noise(Hit(.05f), 3400, 1800), .6f)
        .Scatter(7, .15f, .8f, () => Strike(Steel, Chance(1300, 2800), .6f, .2f), .15f, .5f).Room(.12f, .6f), -17);
    /// <summary>
    /// The scattered strikes come from a lambda of their own, so that Chance can draw another pitch
    /// at each call; a finished strike would repeat a single one.
    /// </summary>
    public static readonly Sound Jug = new("Swords/Jug", () => new Mix()
        .Add(Noise(Hit(.05f), 2600, 900), .8f).Add(Strike(Ceramic, 520, .7f, .4f)).Add(Tone(210, 120, .02f, Hit(.1f), .4f), .6f)
        .Scatter(12, .02f, .45f, () => Strike(Ceramic, Chance(800, 2200), .6f, .3f), .15f, .7f).Room(.1f, .45f), -18, jitter: .07f);
}
