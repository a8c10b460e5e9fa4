using Doravix.Engine;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Diamante;

internal static class DiamondSounds
{
    /// <summary>Two soft blows, with some wood so that small speakers have it too.</summary>
    public static readonly Sound Heartbeat = new("Diamond/Heartbeat", () => new Mix()
        .Add(Drum(72)).Add(Strike(SoundMaterial.Board, 205, .15f, .5f), .5f).Add(Drum(64), .7f, .16f).Add(Strike(SoundMaterial.Board, 190, .12f, .5f), .35f, .16f), -25);

    /// <summary>The case flies open: a gong, for an arm is only air.</summary>
    public static readonly Sound Open = new("Diamond/Open", () => new Mix()
        .Add(Strike(SoundMaterial.Steel, Pitch.Hz("G4"), .6f, .4f)).Notes("G5 D6", .01f, hz => Horn(hz, .08f), .7f).Room(.12f, .5f), -17);
}
