/*
 * Mixes the looping patter of running mice: eight taps lie Round / 8 = .06 seconds apart, so the
 * last, at .42, leads into the next round without a break in the beat.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Topolini;

internal static class MiceSounds
{
    private const float Round = .48f;

    /// <summary>Eight little feet on tiles, or so it seems.</summary>
    public static readonly Sound Patter = new("Mice/Patter", () =>
    {
        var feet = new Mix(Round);
        for (int i = 0; i < 8; i++)
            feet.Add(Strike(SoundMaterial.Ceramic, i % 2 == 0 ? 1500 : 1750, .3f, .2f), i % 4 == 0 ? .9f : .6f, i * Round / 8)
                .Add(Noise(Hit(.02f), 2400, 1500), .3f, i * Round / 8);
        return feet;
    }, -25, loopSeconds: Round);
}
