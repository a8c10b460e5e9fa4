/*
 * Holds the sushi game's sounds, each a name with a delegate that mixes a few synthesised voices.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.NPlayers.Sushi;

internal static class SushiSounds
{
    /// <summary>Two sticks meet around something soft.</summary>
    public static readonly Sound Preso = new("Sushi/Preso", () => new Mix()
        .Add(Strike(SoundMaterial.Wood, 1150, .5f, .5f)).Add(Strike(SoundMaterial.Wood, 1420, .5f, .5f), .8f, .03f)
        .Add(Tone(320, 520, .04f, Hit(.07f, .004f)), .6f, .03f).Room(.06f, .3f), -15);

    /// <summary>
    /// Both notes are divided by the same 1.2, which keeps the interval between them: about 653 and
    /// 979 Hz, still a fifth. Changing one divisor alone would put them out of tune with each
    /// other.
    /// </summary>
    public static readonly Sound Onigiri = new("Sushi/Onigiri", () => new Mix()
        .Add(Strike(SoundMaterial.Wood, 1150, .5f, .5f)).Add(Strike(SoundMaterial.Glass, Pitch.Hz("G5") / 1.2f, .5f, .5f), .6f, .05f)
        .Add(Strike(SoundMaterial.Glass, Pitch.Hz("D6") / 1.2f, .5f, .5f), .6f, .13f).Room(.09f, .4f), -13);

    /// <summary>A whole piece at once.</summary>
    public static readonly Sound Chomp = new("Sushi/Chomp", () => new Mix()
        .Add(Noise(Hit(.05f, .002f), 1300, 500, .8f)).Add(Tone(230, 130, .03f, Hit(.09f), .4f), .9f).Add(Noise(Hit(.05f, .002f), 1100, 500, .8f), .6f, .12f).Room(.06f, .3f), -20);

    /// <summary>
    /// The sound's own name is Sushi/Servito, unlike the field's, so a search for one won't find
    /// the other.
    /// </summary>
    public static readonly Sound Served = new("Sushi/Servito", () => new Mix()
        .Add(Strike(SoundMaterial.Board, 270, .4f)).Add(Strike(SoundMaterial.Wood, 690, .4f), .6f, .02f)
        .Add(Strike(SoundMaterial.Wood, 760, .35f), .5f, .09f).Room(.08f, .35f), -22);
}
