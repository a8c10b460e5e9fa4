/*
 * Composes the sounds of the ice game in code from struck materials, tones and noise.
 * BrokenTilesTile plays two of them: IceCrack whenever a step starts a new crack, at pitch 1, 1.12
 * and 1.24 for states 0 to 2, and Break when the slab gives way.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.NPlayers.BrokenTiles;

/// <summary>
/// Every recipe is passed as a function, so nothing is mixed until Sound calls it. The random
/// pitches in IceCrack are drawn inside that function, not when this class is loaded.
/// </summary>
internal static class IceTilesSounds
{
    /// <summary>A slab tips over and goes under.</summary>
    public static readonly Sound Break = new("IceTiles/Break", () => new Mix()
        .Add(Strike(SoundMaterial.Glass, 620, .8f, .12f)).Add(Noise(Hit(.09f), 2400, 700), .6f)
        .Add(Strike(SoundMaterial.Board, 230, .4f), .7f, .02f).Add(Tone(220, 520, .05f, Hit(.09f, .004f)), .6f, .11f).Room(.08f, .35f), -21);

    /// <summary>A penguin that has just understood.</summary>
    public static readonly Sound Fall = new("IceTiles/Fall", () => new Mix()
        .Add(Tone(620, 840, .05f, Swell(.02f, .06f, .06f), .3f, .04f, 31)).Add(Tone(800, 260, .35f, Swell(.03f, .2f, .25f), .3f, .05f, 11), .9f, .16f)
        .Room(.1f, .4f), -19);

    public static readonly Sound Arrive = new("IceTiles/Arrive", () => new Mix()
        .Add(Tone(260, 620, .06f, Hit(.1f, .004f))).Add(Noise(Swell(.05f, .02f, .1f), 700, 1900), .4f).Room(.07f, .3f), -23);

    /// <summary>A slab bears somebody once less.</summary>
    public static readonly Sound IceCrack = new("IceCrack", () => new Mix()
        .Add(Strike(SoundMaterial.Glass, 1650, .85f, .09f)).Add(Tone(3600, 640, .012f, Hit(.09f, .0004f), .2f), .6f)
        .Scatter(16, .02f, .2f, () => Strike(SoundMaterial.Glass, Chance(1500, 4500), .85f, .05f), .08f, .5f).Room(.12f, .6f), -20, jitter: .06f);
}
