using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Snake;

internal static class SnakesSounds
{
    /// <summary>A wooden head bumps, and what is left of its breath goes out.</summary>
    public static readonly Sound Hiss = new("Snakes/Hiss", () => new Mix()
        .Add(Strike(SoundMaterial.Wood, 430, .5f, .6f)).Add(Strike(SoundMaterial.Board, 250, .4f), .8f)
        .Add(Noise(Swell(.04f, .12f, .3f), 4600, 3000, .9f), .35f, .05f).Room(.08f, .4f), -17, jitter: .05f);

    /// <summary>Two wooden heads, and both are hollow.</summary>
    public static readonly Sound Heads = new("Snakes/Heads", () => new Mix()
        .Add(Strike(SoundMaterial.Wood, 310, .5f)).Add(Strike(SoundMaterial.Wood, 390, .5f), .9f, .035f).Add(Strike(SoundMaterial.Marimba, 220, .4f, .3f), .6f)
        .Room(.08f, .4f), -18, jitter: .05f);
}
