using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.PullTheRope;

/// <summary>Quiet ones: they come ten times a second.</summary>
internal static class TugOfWarSounds
{
    /// <summary>A heel that digs into the grass.</summary>
    public static readonly Sound RedTap = new("TugOfWar/Red", () => new Mix()
        .Add(Strike(SoundMaterial.Membrane, 150, .35f, .5f)).Add(Noise(Hit(.05f), 900, 420), .6f).Room(.06f, .25f), -26, jitter: .08f);

    /// <summary>Hands that grip a creaking rope.</summary>
    public static readonly Sound BlueTap = new("TugOfWar/Blue", () => new Mix()
        .Add(Strike(SoundMaterial.Wood, 690, .35f, .6f)).Add(Noise(Hit(.03f), 2600, 1500), .4f).Add(Strike(SoundMaterial.Wood, 910, .3f, .4f), .5f, .03f)
        .Room(.06f, .25f), -26, jitter: .08f);
}
