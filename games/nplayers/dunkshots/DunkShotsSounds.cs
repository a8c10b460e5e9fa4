using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.DunkShots;

internal static class DunkShotsSounds
{
    /// <summary>Two short wings that carry too much.</summary>
    public static readonly Sound Flap = new("DunkShots/Flap", () => new Mix()
        .Add(Noise(Swell(.015f, 0, .06f), 700, 1300)).Add(Noise(Swell(.012f, 0, .05f), 600, 1000), .6f, .06f)
        .Add(Tone(240, 330, .05f, Hit(.06f, .002f)), .35f).Room(.05f, .2f), -25, jitter: .1f);

    /// <summary>A ball through a net, and a bell for it.</summary>
    public static readonly Sound Score = new("DunkShots/Score", () => new Mix()
        .Add(Noise(Swell(.03f, .02f, .14f), 2400, 900), .8f).Add(Mallet(Pitch.Hz("D5")), .8f, .03f)
        .Add(Mallet(Pitch.Hz("G5")), .9f, .1f).Add(Bell(Pitch.Hz("B5"), .6f), .4f, .17f).Room(.09f, .35f), -18);
}
