using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Traffico;

internal static class TrafficSounds
{
    /// <summary>A tin bumper, and the rubber duck inside.</summary>
    public static readonly Sound Dent = new("Traffic/Dent", () => new Mix()
        .Add(Strike(SoundMaterial.Steel, 420, .5f, .1f), .7f).Add(Strike(SoundMaterial.Membrane, 240, .4f)).Add(Noise(Hit(.06f), 1700, 600), .5f)
        .Add(Tone(760, 1180, .06f, Swell(.015f, .06f, .07f), .5f, .05f, 41), .4f, .09f).Room(.07f, .3f), -18, jitter: .05f);

    /// <summary>Wheels dig into the beach: the road was better.</summary>
    public static readonly Sound Sand = new("Traffic/Sand", () => new Mix()
        .Add(Noise(Swell(.03f, .06f, .22f), 1500, 700, .8f)).Scatter(22, .02f, .26f, () => Noise(Hit(.012f), Chance(1200, 2400), 900, 1.1f), .1f, .4f), -21, jitter: .06f);
}
