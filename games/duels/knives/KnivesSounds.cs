using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.KnifeTrunk;

internal static class KnivesSounds
{
    /// <summary>A blade goes into the trunk, and its handle trembles.</summary>
    public static readonly Sound Stuck = new("Stuck", () => new Mix()
        .Add(Strike(SoundMaterial.Wood, 640, .6f)).Add(Strike(SoundMaterial.Board, 260, .4f), .6f)
        .Add(Tone(205, 190, .1f, Hit(.28f, .003f, .06f), .9f, .05f, 24), .4f, .01f), -20, jitter: .06f);
}
