using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Tank;

internal static class TanksSounds
{
    /// <summary>A cork leaves a tin barrel. Over at once, for both fire all the time.</summary>
    public static readonly Sound Shot = new("Tanks/Shot", () => new Mix()
        .Add(Tone(420, 150, .025f, Hit(.12f, .001f), .4f)).Add(Noise(Hit(.09f, .0005f), 1500, 500, .7f), .8f)
        .Add(Strike(SoundMaterial.Steel, 520, .35f, .08f), .25f).Room(.06f, .25f), -24, jitter: .06f);
}
