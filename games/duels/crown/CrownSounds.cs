/*
 * Mixes the game's own noises out of synthesised noise, tones and strikes. GiocatoreKingYard plays
 * them: mud on stepping into a patch, the drink on reaching the can, and the mower only when it
 * really catches somebody.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.KingYard;

internal static class CrownSounds
{
    public static readonly Sound Mud = new("Crown/Mud", () => new Mix()
        .Add(Noise(Hit(.11f, .01f), 700, 300, .7f)).Add(Tone(190, 420, .06f, Hit(.1f, .01f), .3f), .8f, .05f).Room(.06f, .25f), -20, jitter: .1f);
    /// <summary>
    /// A hiss opens it, then four chimes climb an octave from G5 to G6.
    /// </summary>
    public static readonly Sound Drink = new("Crown/Drink", () => new Mix()
        .Add(Noise(Swell(.01f, .04f, .16f), 4200, 2600, .8f), .5f).Notes("G5 B5 D6 G6", .06f, hz => Strike(Chime, hz, .5f, .6f), .7f, .1f).Room(.1f, .4f), -19);

    /// <summary>Teeth, and a motor that swallows.</summary>
    public static readonly Sound Mower = new("Crown/Mower", () => new Mix()
        .Scatter(16, 0, .35f, () => Noise(Hit(.018f), Chance(700, 2400), 600, 1), .15f, .9f).Add(Tone(150, 90, .2f, Swell(.02f, .15f, .2f), .8f, .1f, 28), .9f)
        .Add(Strike(Board, 230, .4f), .6f).Room(.08f, .3f), -18);
}
