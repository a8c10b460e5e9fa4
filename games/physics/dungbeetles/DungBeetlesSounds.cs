/*
 * Mixes the beetles' footsteps as a sound whose loop is as long as its mix.
 */
using Doravix.Engine;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Stercorari;

internal static class DungBeetlesSounds
{
    private const float Seconds = .6f;
    private const int Feet = 12;

    /// <summary>Six feet on dry earth, again and again.</summary>
    public static readonly Sound Steps = new("DungBeetles/Steps", () =>
    {
        var mix = new Mix(Seconds);
        // Strikes fall .05 seconds apart, the last at .55, so the loop's return at .6 keeps the
        // beat.
        for (int i = 0; i < Feet; i++) mix.Add(Strike(i % 3 == 0 ? Board : Wood, 900 + i * 7 % 5 * 130, .25f, .3f), .5f + i % 2 * .3f, i * Seconds / Feet);
        return mix;
    }, -25, loopSeconds: Seconds);
}
