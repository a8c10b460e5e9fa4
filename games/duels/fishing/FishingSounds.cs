/*
 * Builds the loop of the reel from twelve clicks, .05 seconds apart, each steel over wood; the
 * steel alternates between two pitches, and an even count keeps that going across the seam.
 */
using Doravix.Engine;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Fishing;

internal static class FishingSounds
{
    private const float Round = .6f;

    /// <summary>The ratchet of a reel.</summary>
    public static readonly Sound Reel = new("Fishing/Reel", () =>
    {
        var clicks = new Mix(Round);
        for (int i = 0; i < 12; i++)
            clicks.Add(Strike(SoundMaterial.Steel, i % 2 == 0 ? 1760 : 1975, .45f, .03f), .6f, i * Round / 12).Add(Strike(SoundMaterial.Wood, 900, .4f, .3f), .6f, i * Round / 12);
        return clicks;
    }, -29, loopSeconds: Round);
}
