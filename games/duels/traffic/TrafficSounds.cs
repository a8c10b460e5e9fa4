using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Traffico;

internal static class TrafficSounds
{
    /// <summary>Wheels dig into the beach: the road was better.</summary>
    public static readonly Sound Sand = new("Traffic/Sand", () => new Mix()
        .Add(Noise(Swell(.03f, .06f, .22f), 1500, 700, .8f)).Scatter(22, .02f, .26f, () => Noise(Hit(.012f), Chance(1200, 2400), 900, 1.1f), .1f, .4f), -21, jitter: .06f);
}
