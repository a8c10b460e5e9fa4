/*
 * Defines the game's two sounds, each mixed by a function handed to its Sound. Hooves layers two
 * wood strikes, 430 and 480, each with its own noise; Baa layers noise over a tone that goes from
 * 400 to 330.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.NPlayers.Mill;

internal static class MillSounds
{
    /// <summary>Small feet land on sand.</summary>
    public static readonly Sound Hooves = new("Mill/Hooves", () => new Mix()
        .Add(Strike(SoundMaterial.Wood, 430, .2f, .4f)).Add(Noise(Hit(.05f, .003f), 1500, 600), .5f)
        .Add(Strike(SoundMaterial.Wood, 480, .2f, .4f), .7f, .07f).Add(Noise(Hit(.04f, .003f), 1500, 600), .3f, .07f).Room(.06f, .3f), -20, jitter: .06f);

    /// <summary>A sheep complains.</summary>
    public static readonly Sound Baa = new("Mill/Baa", () => new Mix()
        .Add(Tone(400, 330, .3f, Swell(.04f, .24f, .16f), .75f, .09f, 9)).Add(Noise(Swell(.04f, .2f, .14f), 1100, 800, .7f), .25f).Room(.08f, .3f), -20, jitter: .06f);
}
