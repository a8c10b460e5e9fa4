using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Doravix.Engine;

/// <summary>Drums do not care for the key. They are made anew for each song, since a musician keeps every note that was ever asked of him.</summary>
public static class DrumKit
{
    public static Musician Kick => new((_, _) => Together((Instruments.Drum(58), 1, 0), (Noise(Hit(.012f), 2600, 1200), .3f, 0)), .8f) { IsDrum = true };
    public static Musician Brush => new((_, _) => Together((Noise(Hit(.17f, .002f), 2600, 3600, .5f), 1, 0),
        (Strike(SoundMaterial.Membrane, 190, .3f), .45f, 0)), .36f, .08f) { IsDrum = true };
    public static Musician Clap => new((_, _) => Together(
        (Noise(Hit(.012f), 1300, 1100, 1.2f), .6f, 0), (Noise(Hit(.014f), 1400, 1100, 1.2f), .7f, .011f),
            (Noise(Hit(.12f), 1300, 1000, 1.1f), 1, .022f)), .46f, -.15f) { IsDrum = true };
    public static Musician Shaker => new((_, _) => Noise(Swell(.022f, 0, .045f), 6500, 7500, .9f), .15f, .5f) { IsDrum = true };
    public static Musician Rim => new((_, _) => Strike(SoundMaterial.Wood, 1240, .5f), .48f, -.45f) { IsDrum = true };
    public static Musician Tom => new((_, _) => Instruments.Drum(Pitch.Hz("E3") * .66f), .5f, -.2f) { IsDrum = true };
}
