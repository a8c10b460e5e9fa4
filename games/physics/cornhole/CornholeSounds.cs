/*
 * Describes the sounds of the bean-bag game as layered mixes of strikes, noise and tones. Each
 * field gives Sound a key, a function that builds the mix, and two closing numbers; the layers are
 * joined inside that function, which runs only when Sound calls it. Scatter is likewise given a
 * function instead of a finished strike, so Chance draws a new value whenever that function is
 * called.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Cornhole;

/// <summary>
/// The field Board hides the imported material of that name in here, so the material has to be
/// written as SoundMaterial.Board; a bare Board would be the Sound.
/// </summary>
internal static class CornholeSounds
{
    /// <summary>Beans under cloth.</summary>
    public static readonly Sound Grab = new("Cornhole/Grab", () => new Mix()
        .Scatter(24, 0, .12f, () => Strike(Wood, Chance(900, 1700), .4f, .08f), .1f, .5f).Add(Noise(Swell(.03f, .03f, .08f), 1100, 700), .6f), -25, .08f);

    public static readonly Sound Throw = new("Cornhole/Throw", () => new Mix()
        .Add(Noise(Swell(.1f, .02f, .18f), 500, 1500, 1.1f)).Scatter(12, .05f, .2f, () => Strike(Wood, Chance(900, 1500), .3f, .06f), .05f, .2f), -22, .08f);

    /// <summary>A heavy bag on a hollow board.</summary>
    public static readonly Sound Board = new("Cornhole/Board", () => new Mix()
        .Add(Strike(SoundMaterial.Board, 185, .3f, 1.3f)).Add(Strike(Wood, 390, .3f, .5f), .5f)
        .Scatter(26, .01f, .16f, () => Strike(Wood, Chance(900, 1800), .45f, .07f), .08f, .4f).Room(.09f, .35f), -17, .06f);

    /// <summary>Into grass, where it counts for nothing.</summary>
    public static readonly Sound Grass = new("Cornhole/Grass", () => new Mix()
        .Add(Tone(150, 90, .03f, Hit(.12f), .4f)).Add(Noise(Hit(.14f), 900, 400), .8f)
            .Scatter(14, .01f, .12f, () => Strike(Wood, Chance(700, 1300), .3f, .05f), .05f, .2f), -22, .07f);

    public static readonly Sound Bags = new("Cornhole/Bags", () => new Mix()
        .Add(Noise(Hit(.06f), 1000, 500)).Scatter(22, 0, .09f, () => Strike(Wood, Chance(900, 1900), .45f, .07f), .1f, .6f)
            .Add(Strike(SoundMaterial.Board, 240, .2f, .5f), .4f), -21, .08f);

    /// <summary>What comes back when somebody eats beans in one piece.</summary>
    public static readonly Sound Burp = new("Cornhole/Burp", () => new Mix()
        .Add(Filter(Tone(105, 72, .3f, Swell(.03f, .2f, .16f), 1, .09f, 23), 520, 330, 1.6f)).Add(Strike(SoundMaterial.Board, 160, .2f, .8f), .5f, .04f).Room(.12f, .4f), -19, .1f);
}
