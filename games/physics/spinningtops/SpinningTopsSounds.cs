/*
 * Mixes the game's sounds from struck and noise layers, each in a function handed to its Sound.
 * TopLook drives Hum, setting volume and pitch every frame. When a top falls, TopLook.Fall plays
 * Teeter at once and Clatter 1.15 seconds later.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.SpinningTops;

internal static class SpinningTopsSounds
{
    /// <summary>
    /// Both the mix and the loop last this long. The second copy of each note starts at 1, half of
    /// it, so change the two together.
    /// </summary>
    private const float HumSeconds = 2;

    /// <summary>Two painted rims, and the bowl under them.</summary>
    public static readonly Sound Clash = new("SpinningTops/Clash", () => new Mix()
        .Add(Strike(Steel, 1480, .7f, .25f)).Add(Strike(Steel, 2230, .6f, .15f), .5f, .004f).Add(Strike(Wood, 520, .4f, .4f), .6f).Room(.1f, .4f), -19, .08f);

    /// <summary>What spins in a bowl makes it sing.</summary>
    public static readonly Sound Hum = new("SpinningTops/Hum", () => new Mix(HumSeconds)
        .Add(Noise(Swell(.7f, .6f, .7f), 587, 587, 5), 1, 0, -.2f).Add(Noise(Swell(.7f, .6f, .7f), 587, 587, 5), 1, 1, .2f)
        .Add(Noise(Swell(.7f, .6f, .7f), 880, 880, 6), .4f, 0, .2f).Add(Noise(Swell(.7f, .6f, .7f), 880, 880, 6), .4f, 1, -.2f), -29, loopSeconds: HumSeconds);

    /// <summary>The last rounds over the rim, slower and slower.</summary>
    public static readonly Sound Teeter = new("SpinningTops/Teeter", () =>
    {
        var mix = new Mix();
        // The square term widens the gaps from .078 to .142 seconds, while the pitch drops from
        // 900 to 600.
        for (int i = 0; i < 6; i++) mix.Add(Strike(Steel, 900 - i * 60, .4f, .2f), 1 - i * .12f, i * .07f + i * i * .008f);
        return mix.Room(.08f, .3f);
    }, -21);

    /// <summary>Far below, on floorboards.</summary>
    public static readonly Sound Clatter = new("SpinningTops/Clatter", () =>
    {
        var mix = new Mix();
        // Each hop lasts .74 of the one before, so the ninth knock comes at about .67 seconds.
        float at = 0, hop = .19f;
        for (int i = 0; i < 9; i++, at += hop, hop *= .74f)
            mix.Add(Strike(Board, 210 + i % 3 * 40, .35f), 1 - i * .09f, at).Add(Strike(Wood, 760 + i % 4 * 90, .4f, .3f), .5f - i * .04f, at);
        return mix.Room(.25f, .9f);
    }, -21);
}
