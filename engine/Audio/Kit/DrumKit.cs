using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Doravix.Engine;

/// <summary>Drums do not care for the key. They are made anew for each song, since a musician keeps every note that was ever asked of him.</summary>
public static class DrumKit
{
    public static Musician Kick => new((_, _) => Together((Instruments.Drum(58), 1, 0), (Noise(Hit(.012f), 2600, 1200), .3f, 0)), .45f);
    public static Musician Brush => new((_, _) => Together((Noise(Hit(.17f, .002f), 2600, 3600, .5f), 1, 0), (Strike(SoundMaterial.Membrane, 190, .3f), .45f, 0)), .2f, .08f);
    public static Musician Clap => new((_, _) => Together(
        (Noise(Hit(.012f), 1300, 1100, 1.2f), .6f, 0), (Noise(Hit(.014f), 1400, 1100, 1.2f), .7f, .011f), (Noise(Hit(.12f), 1300, 1000, 1.1f), 1, .022f)), .26f, -.15f);
    public static Musician Shaker => new((_, _) => Noise(Swell(.022f, 0, .045f), 6500, 7500, .9f), .08f, .5f);
    public static Musician Rim => new((_, _) => Strike(SoundMaterial.Wood, 1240, .5f), .27f, -.45f);
    public static Musician Tom => new((_, _) => Instruments.Drum(Pitch.Hz("E3") * .66f), .24f, -.2f);
}
