/*
 * Holds the duel's four sounds, made from code and not from recordings. Each is a Sound with a
 * lambda that layers struck materials, and for the two cuts noise, into a Mix; the unqualified
 * names come from the static usings.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Shuriken;

internal static class ShurikenSounds
{
    /// <summary>
    /// The only one of these sounds with jitter.
    /// </summary>
    public static readonly Sound Slice = new("Shuriken/Slice", () => new Mix()
        .Add(Noise(Swell(.012f, 0, .07f), 3400, 1500, 1)).Add(Strike(Wood, 1120, .6f, .4f), .7f, .008f).Room(.08f, .4f), -21, jitter: .08f);

    /// <summary>Steel that sings after a great cut, while nothing moves.</summary>
    public static readonly Sound Slash = new("Shuriken/Slash", () => new Mix()
        .Add(Noise(Swell(.02f, 0, .16f), 3600, 1200, 1)).Add(Strike(Chime, Pitch.Hz("D6"), .5f, 1), .6f, .02f).Room(.14f, .6f), -18);

    /// <summary>A hollow cane lands on others.</summary>
    public static readonly Sound Drop = new("Shuriken/Drop", () => new Mix()
        .Add(Strike(Marimba, 300, .5f, .5f)).Add(Strike(Wood, 640, .5f), .6f).Add(Strike(Wood, 520, .4f), .4f, .09f).Room(.08f, .35f), -20);
    /// <summary>
    /// Pairs a high Steel strike at 1500 with a low Membrane strike at 300.
    /// </summary>
    public static readonly Sound Catch = new("Shuriken/Catch", () => new Mix()
        .Add(Strike(Steel, 1500, .6f, .15f)).Add(Strike(Membrane, 300, .3f), .7f).Room(.06f, .3f), -23);
}
