using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Archery;

internal static class ArcherySounds
{
    /// <summary>A point goes through packed straw.</summary>
    public static readonly Sound Straw = new("Archery/Straw", () => new Mix()
        .Add(Strike(Board, 330, .35f, .7f)).Add(Noise(Hit(.09f), 1800, 700), .8f)
            .Scatter(12, .01f, .14f, () => Noise(Hit(.012f), Chance(2500, 4500), 1800), .1f, .4f).Room(.07f, .3f), -23, .07f);

    /// <summary>Wood bends and the string creaks.</summary>
    public static readonly Sound Draw = new("Archery/Draw", () => new Mix()
        .Scatter(14, 0, .2f, () => Strike(Wood, Chance(500, 700), .3f, .12f), .15f, .5f).Add(Noise(Swell(.08f, .08f, .06f), 500, 900, 1.2f), .4f), -25, .06f);

    /// <summary>A string without an arrow.</summary>
    public static readonly Sound Empty = new("Archery/Empty", () => new Mix().Add(Pluck(196, .35f, .3f)).Add(Strike(Wood, 480, .3f, .3f), .4f).Room(.06f, .3f), -23, .05f);

    /// <summary>The string lets go, and the arrow is away.</summary>
    public static readonly Sound Arrow = new("Arrow", () => new Mix()
        .Add(Pluck(Pitch.Hz("D3"), .25f, .5f)).Add(Strike(Wood, 430, .35f), .5f)
        .Add(Noise(Swell(.03f, .02f, .2f), 3200, 1100, 1.3f), .5f, .015f), -22, jitter: .06f);
}
