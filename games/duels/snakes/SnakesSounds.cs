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
}
