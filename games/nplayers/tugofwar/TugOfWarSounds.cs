using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.PullTheRope;

/// <summary>Quiet ones: they come ten times a second.</summary>
internal static class TugOfWarSounds
{
    /// <summary>A heel in the grass and a creak of rope.</summary>
    public static readonly Sound RedTap = Tap("Red", 150), BlueTap = Tap("Blue", 195);

    private static Sound Tap(string name, float hz) => new($"TugOfWar/{name}", () => new Mix()
        .Add(Strike(SoundMaterial.Membrane, hz, .35f, .5f)).Add(Noise(Hit(.05f), 900, 420), .6f).Add(Strike(SoundMaterial.Wood, hz * 3.4f, .25f, .25f), .3f, .012f).Room(.06f, .25f), -25, jitter: .08f);
}
