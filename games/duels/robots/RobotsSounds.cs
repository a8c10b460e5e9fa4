/*
 * Synthesises the laser's shot and the loop of its beam, which takes both its mix length and its
 * loop length from Round.
 */
using Doravix.Engine;
using static Doravix.Engine.Envelope;
using static Doravix.Engine.Voice;

namespace Harrowmint.Doravix.Robot;

internal static class RobotsSounds
{
    private const float Round = .8f;

    /// <summary>
    /// The second tone glides an octave below the first, 880 to 147 under 1760 to 294.
    /// </summary>
    public static readonly Sound Laser = new("Laser", () => new Mix()
        .Add(Tone(1760, 294, .09f, Hit(.24f, .002f), .3f)).Add(Tone(880, 147, .09f, Hit(.2f), .5f), .5f)
        .Room(.1f, .4f), -20, jitter: .06f);

    /// <summary>The beam hums for as long as it burns.</summary>
    public static readonly Sound Beam = new("Robots/Beam", () =>
    {
        // The two layers start .4 apart, so that their swells overlap instead of leaving the loop
        // with one audible pulse.
        const float half = Round / 2;
        var hum = new Mix(Round);
        for (int i = 0; i < 2; i++)
            hum.Add(Tone(Pitch.Hz("G3"), Pitch.Hz("G3"), 1, Swell(half, 0, half), .9f, .01f, 9), 1, i * half)
                .Add(Tone(Pitch.Hz("D5"), Pitch.Hz("D5"), 1, Swell(half, 0, half), .4f, .02f, 11), .35f, i * half);
        return hum.Scatter(16, 0, Round, () => Noise(Hit(.015f), Chance(1400, 2800), 1100, 1), .1f, .4f);
    }, -27, loopSeconds: Round);
}
