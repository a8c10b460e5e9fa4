/*
 * Builds the sounds of the rockets duel from noise, tones, filters and struck materials. Each
 * field hands its Sound a name and a recipe that layers parts into a Mix, with gains and start
 * times in seconds, and closes with Room. The two voices are made alike: a falling tone serves as
 * the throat, and two filters shape it into a mouth.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Fireworks;

internal static class RocketsSounds
{
    /// <summary>A match, and away it whistles.</summary>
    public static readonly Sound Launch = new("Rockets/Launch", () => new Mix()
        .Add(Noise(Swell(.02f, .1f, .45f), 1200, 2600, .8f)).Add(Tone(620, 1500, .5f, Swell(.05f, .12f, .4f), .25f, .02f, 17), .3f, .04f).Room(.07f, .3f), -26, jitter: .05f);
    /// <summary>
    /// The pitch of a crackle is drawn inside the lambda, so each call of it gives another one
    /// between 1800 and 3600.
    /// </summary>
    public static readonly Sound Bang = new("Rockets/Bang", () => new Mix()
        .Add(Noise(Hit(.12f), 2200, 700, .6f)).Add(Tone(230, 110, .02f, Hit(.14f), .4f), .8f)
        .Scatter(14, .08f, .5f, () => Noise(Hit(.02f), Chance(1800, 3600), 1400, 1), .1f, .4f).Room(.1f, .4f), -21, jitter: .08f);

    /// <summary>A shutter flies open, and somebody is awake.</summary>
    public static readonly Sound Wall = new("Rockets/Wall", () => new Mix()
        .Add(Noise(Hit(.2f, .001f), 1900, 350, .6f, Band.Low)).Add(Tone(240, 90, .03f, Hit(.16f), .5f), .8f).Add(Strike(Board, 250, .5f), .7f)
        .Add(Strike(Wood, 520, .5f, .6f), .4f, .09f).Room(.08f, .35f), -18, jitter: .06f);

    public static readonly Sound Gong = new("Rockets/Gong", () => new Mix()
        .Add(Strike(Steel, Pitch.Hz("G3"), .35f, .6f)).Add(Strike(Chime, Pitch.Hz("D5"), .4f, .6f), .35f).Add(Strike(Chime, Pitch.Hz("G4"), .4f, .7f), .5f).Room(.14f, .6f), -18);

    /// <summary>Ho, ho, ho, inside a paper head.</summary>
    public static readonly Sound Laugh = new("Rockets/Laugh", () =>
    {
        var laugh = new Mix();
        for (int i = 0; i < 4; i++)
        {
            // Four syllables, each 9 Hz lower than the one before: 165, 156, 147 and 138, starting
            // .14 seconds apart.
            float hz = 165 - i * 9;
            float[] throat = Tone(hz * 1.15f, hz, .05f, Swell(.02f, .05f, .07f), 1, .02f, 8);
            // The first filter gets a copy of the samples, so whatever it does to them, the second
            // band still starts from the raw tone.
            laugh.Add(Filter([.. throat], 520, 460, 3), 1, i * .14f).Add(Filter(throat, 980, 900, 3), .6f, i * .14f);
        }
        return laugh.Add(Strike(Board, 230, .2f), .3f).Room(.1f, .4f);
    }, -20);

    /// <summary>Somebody at a window who had been asleep.</summary>
    public static readonly Sound Grumble = new("Rockets/Grumble", () =>
    {
        var grumble = new Mix();
        // Pitch, start and mouth of three syllables. The middle one is highest in pitch but has
        // the most closed mouth.
        foreach ((float hz, float at, float mouth) in new[] { (210f, 0f, 640f), (250f, .13f, 420f), (190f, .24f, 700f) })
        {
            float[] throat = Tone(hz, hz * .85f, .1f, Swell(.02f, .05f, .06f), 1, .03f, 9);
            // The second band follows the mouth at about twice its frequency: for 640 it runs from
            // 1344 to 1152. Here too the first filter works on a copy.
            grumble.Add(Filter([.. throat], mouth, mouth * .8f, 3.5f), 1, at).Add(Filter(throat, mouth * 2.1f, mouth * 1.8f, 3.5f), .5f, at);
        }
        return grumble.Room(.08f, .3f);
    }, -22);
}
