using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Instruments;
using static Doravix.Engine.SoundMaterial;
using static Doravix.Engine.Voice;

namespace Doravix.Art;

/// <summary>What several effects are made of: bubbles, throats, blasts.</summary>
internal static class SoundParts
{
    public static float[] Air(float seconds, float from, float to) => Noise(Swell(seconds * .4f, 0, seconds * .6f), from, to, .9f);
    /// <summary>A bubble sings higher as it closes; without an end it rises by a third.</summary>
    public static float[] Bubble(float from, float to) => Tone(from, to == 0 ? from * 1.3f : to, .03f, Hit(.05f + 25 / from, .002f));
    public static Mix Count(Mix m, string notes) => m.Notes(notes, .004f, hz => Mallet(hz, .7f)).Notes(notes, .004f, hz => Horn(hz, .04f), .3f).Add(Drum(98), .7f)
        .Room(.12f, .5f);
    public static float[] Pea(float hz, float rattle) => Tone(hz * .9f, hz, .02f, Swell(.012f, .42f, .05f), .12f, .035f, rattle);

    public static Mix Dice(Mix m)
    {
        // Two dice: long hops first, then shorter and weaker ones until they lie.
        foreach (float pan in new[] { -.25f, .25f })
            for (float at = Chance(0, .05f), hop = Chance(.11f, .17f), force = 1; hop > .018f; at += hop, hop *= Chance(.62f, .82f), force *= .8f)
                m.Add(Strike(Ceramic, Chance(1500, 2300), .55f, .25f), force, at, pan).Add(Strike(Board, Chance(230, 330), .35f), force * .6f, at, pan);
        return m;
    }

    /// <summary>A crack, a ball of fire that darkens as it spreads, and the rumble that stays behind.</summary>
    public static Mix Blast(Mix m, float seconds, float pitch) => m
        .Add(Noise(Hit(.04f, .0003f), 3000, 1200), .8f).Add(Tone(230 * pitch, 62, .05f, Hit(seconds * .4f), .5f), .6f)
        .Add(Noise(Hit(seconds, .004f, seconds * .06f), 2600 * pitch, 260 * pitch, .6f, Band.Low)).Warm(2.5f)
        .Add(Noise(Swell(seconds * .1f, 0, seconds * .9f), 420 * pitch, 170, .7f), .35f, .03f, -.3f)
        .Add(Noise(Swell(seconds * .1f, 0, seconds * .9f), 380 * pitch, 170, .7f), .35f, .05f, .3f);

    /// <summary>A throat is a rich tone through the openings of a mouth.</summary>
    public static float[] Mouth(float[] throat, float first, float second, float focus = 4) =>
        Together((Filter([.. throat], first, first, focus), 1, 0), (Filter([.. throat], second, second, focus), .6f, 0),
            (Filter(throat, 2700, 2700, focus), .4f, 0));

    public static float[] Shout(float seconds)
    {
        float hz = Chance(0, 1) < .5f ? Chance(190, 280) : Chance(330, 470);
        return Mouth(Tone(hz * .75f, hz * Chance(1, 1.2f), .2f, Swell(.09f, seconds * .4f, seconds * .6f), 1, .025f, Chance(4, 7)), Chance(680, 860),
            Chance(1150, 1500));
    }

    /// <summary>An "ooh" that sinks: somebody who nearly saw something.</summary>
    public static float[] Sigh(float seconds)
    {
        float hz = Chance(0, 1) < .5f ? Chance(140, 200) : Chance(250, 330);
        return Mouth(Tone(hz * 1.15f, hz * .8f, seconds * .6f, Swell(.06f, seconds * .35f, seconds * .6f), 1, .015f, Chance(4, 6)), Chance(380, 460), Chance(760, 900));
    }

    public static float[] Murmur(float seconds) =>
        Mouth(Tone(Chance(110, 230), Chance(100, 210), seconds, Swell(seconds * .3f, 0, seconds * .7f), 1, .06f, Chance(3, 5)), Chance(350, 650),
            Chance(900, 1500), 3);

    public static Mix Applause(Mix m, int claps, float seconds)
    {
        float[][] hands = [.. Enumerable.Range(0, 12).Select(_ => Noise(Hit(.02f, .0005f), Chance(900, 2000), Chance(800, 1400), 1.3f))];
        for (int i = 0; i < claps; i++)
            m.Add(hands[i % 12], Chance(1, 3) * (1 - i / (float)claps * .7f), (i + Chance(0, 3)) * seconds / claps, Chance(-.8f, .8f));
        return m;
    }

    /// <summary>A tin car with a little engine: it putters where the music leaves room, for its bass would drown in that of the band.</summary>
    public static Mix Motor(Mix m, float seconds)
    {
        const float aSecond = 26;
        // Four cylinders, each with its own voice, fire in turn.
        float[][] cylinders = [.. Enumerable.Range(0, 4).Select(_ => Together(
            (Strike(Membrane, Chance(210, 240), .3f, .4f), .8f, 0), (Strike(Marimba, Chance(530, 640), .4f, .15f), 1, 0), (Noise(Hit(.03f, .002f), 620, 520, 3), .8f, 0)))];
        int bangs = (int)(aSecond * seconds);
        for (int i = 0; i < bangs; i++)
            m.Add(cylinders[i % 4], Chance(.85f, 1), (i + Chance(-.03f, .03f)) * seconds / bangs, i % 2 * .3f - .15f);
        return m.Warm(1.3f);
    }
}
