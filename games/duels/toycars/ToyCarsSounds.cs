using Doravix.Engine;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Macchinina;

internal static class ToyCarsSounds
{
    /// <summary>The key is wound up again, and the flag has a bell.</summary>
    public static readonly Sound Lap = new("ToyCars/Lap", () => new Mix()
        .Notes("A6 B6 A6 B6", .035f, _ => Strike(SoundMaterial.Wood, 980, .5f, .4f), .5f).Notes("G5 B5 D6", .07f, hz => Mallet(hz, .6f), 1, .1f)
        .Notes("G6", 0, hz => Bell(hz, .7f), .45f, .24f).Room(.1f, .4f), -18);
}
