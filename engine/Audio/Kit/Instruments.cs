/*
 * Builds the samples of each instrument from a pitch in hertz. Simple ones are a single voice; the
 * others hand Together several layers, each with its level and start. Where a method takes a
 * length, it goes into the envelopes, so that the note's hold or fade grows with it.
 */
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Doravix.Engine;

/// <summary>The house instruments: what answers a tap also plays the tunes.</summary>
public static class Instruments
{
    public static float[] Mallet(float hz, float ring = 1) => Strike(SoundMaterial.Marimba, hz, .42f, ring);
    public static float[] Thumb(float hz, float ring = 1) => Together((Strike(SoundMaterial.Kalimba, hz, .42f, ring), 1, 0), (Strike(SoundMaterial.Board, 235, .25f, .6f), .3f, 0));
    public static float[] Bell(float hz, float ring = 1) => Strike(SoundMaterial.Chime, hz, .55f, ring);
    public static float[] Drum(float hz) => Tone(hz * 2.6f, hz, .022f, Hit(.26f, .001f), .45f);

    public static float[] Horn(float hz, float hold) => Together(
        (Tone(hz * .97f, hz * 1.001f, .012f, Hit(.28f, .018f, hold), .75f, .006f), 1, 0),
        (Tone(hz * .98f, hz * .9995f, .02f, Hit(.3f, .026f, hold), .6f, .007f, 4.9f), .7f, 0));

    /// <summary>What sings the melody: bars, with a touch of everything that rings.</summary>
    public static float[] Lead(float hz, float seconds) => Together(
        (Mallet(hz, 1.3f), 1, 0), (Thumb(hz * 2, .6f), .3f, 0), (Bell(hz, .5f), .3f, 0),
        (Voice.Bend(hz, Hit(.15f + seconds * .5f, .004f, seconds * .5f), 2, .9f, .4f), .22f, 0));

    /// <summary>
    /// The first layer outlasts the note: for 1 second its envelope takes .003 + .9 + .6 = 1.503
    /// seconds. The second keeps its short fade at any length, so it colours only the beginning.
    /// </summary>
    public static float[] Keys(float hz, float seconds) => Together(
        (Voice.Bend(hz, Hit(.3f + seconds * .3f, .003f, seconds * .9f), 1, 1.9f, 1), 1, 0), (Voice.Bend(hz, Hit(.3f), 7, .8f, .15f), .3f, 0));

    public static float[] Bass(float hz, float seconds) => Together(
        (Voice.Bend(hz, Hit(.12f + seconds * .5f, .004f, seconds * .6f), 1, 1.7f, .4f), 1, 0), (Pluck(hz * 2, .5f, .5f), .3f, 0));

    public static float[] Nylon(float hz) => Pluck(hz, .9f, .65f);

    public static float[] Flute(float hz, float seconds) => Together(
        (Tone(hz * .985f, hz, .02f, Hit(.16f, .035f, seconds * .85f), .35f, .007f), 1, 0),
        (Noise(Swell(.03f, seconds * .6f, .1f), hz * 3, hz * 3, 1.5f), .08f, 0));

    public static float[] Strings(float hz, float seconds)
    {
        // The envelope lasts .6 seconds longer than the note, so neighbouring notes overlap. Max
        // keeps the hold from going negative below .2 seconds; such notes all last .8 seconds.
        Envelope bow = Swell(.3f, MathF.Max(0, seconds - .2f), .5f);
        // Both layers lie a little beside the pitch: 440 becomes 441.32 and 438.68, and the
        // difference makes them beat against each other.
        return Together((Tone(hz * 1.003f, hz * 1.003f, 1, bow, 1.15f, .004f), 1, 0), (Tone(hz * .997f, hz * .997f, 1, bow, 1.15f, .005f, 4.7f), 1, 0));
    }
}
